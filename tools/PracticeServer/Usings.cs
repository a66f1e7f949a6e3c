global using PCustomDataType;
global using Proto;
