using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Http;

// PracticeServer [game port [web port]]: runs until it is stopped. It keeps the players' heroes in a small file of its own.
var folder = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
var world = new World(Path.Combine(folder, "Lanternvale", "practice-heroes.json"));
using var server = new GameServer(args is [var port, ..] ? int.Parse(port) : 8900, world);
using var crowded = new GameServer(0, world) { Queue = 9, QueueStep = TimeSpan.FromSeconds(1) };
using var web = new WebServer(args is [_, var webPort, ..] ? int.Parse(webPort) : 8901) { GamePort = server.Port, CrowdedPort = crowded.Port, World = world };
FirstNews.PutOn(web.Shelf);
Console.WriteLine($"practice server on port {server.Port}, its web services on {web.Address}");
while (true)
{
    while (server.Complaints.TryDequeue(out var complaint)) Console.Error.WriteLine($"error: {complaint}");
    Thread.Sleep(500);
}
