global using com.game.consts;
global using com.game.data;
global using Lanternvale.PracticeServer.Map;
global using Lanternvale.ProtocolMirror;
global using PCustomDataType;
global using Proto;
global using static Lanternvale.PracticeServer.Verbs;
