using Lanternvale.PracticeServer;

// PracticeServer [port]: runs until it is stopped.
using var server = new GameServer(args is [var port, ..] ? int.Parse(port) : 8900);
Console.WriteLine($"practice server on port {server.Port}");
Thread.Sleep(Timeout.Infinite);
