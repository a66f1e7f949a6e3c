using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Http;

// PracticeServer [game port [web port]]: runs until it is stopped.
using var server = new GameServer(args is [var port, ..] ? int.Parse(port) : 8900);
using var web = new WebServer(args is [_, var webPort, ..] ? int.Parse(webPort) : 8901) { GamePort = server.Port };
FirstNews.PutOn(web.Shelf);
Console.WriteLine($"practice server on port {server.Port}, its web services on {web.Address}");
Thread.Sleep(Timeout.Infinite);
