global using Lanternvale.ProtocolMirror;
global using PCustomDataType;
global using Proto;
