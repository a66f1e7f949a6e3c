global using System.Numerics;
global using Lanternvale.PracticeServer;
global using Lanternvale.PracticeServer.Rules;
global using static Lanternvale.PracticeServer.Verbs;
global using World = Lanternvale.PracticeServer.World;
