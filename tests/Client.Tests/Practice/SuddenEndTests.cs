using System.Diagnostics;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

/// <summary>Servers in processes of their own do nothing but save, and are killed while they do.</summary>
public sealed class SuddenEndTests : IDisposable
{
    private const string FolderSetting = "SAVE_WITHOUT_END_IN", Told = "saved ";
    private const int Servers = 3, Kills = 2, Heroes = 4;
    private static readonly TimeSpan LongestLife = TimeSpan.FromMinutes(1); // should nobody be left to kill it

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    private sealed class Diary
    {
        public int Pages;
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task Heroes_are_whole_whenever_the_server_is_killed()
    {
        _ = ContentBuilder.Content.Folder;
        await Task.WhenAll(Enumerable.Range(0, Servers).Select(async number =>
        {
            var folder = Directory.CreateDirectory(Path.Combine(_folder, $"{number}")).FullName;
            for (var kill = 0; kill < Kills; kill++)
            {
                var saved = await SaveAndDie(folder);

                using var world = Open(folder);
                Assert.Equal(Heroes, world.Players.Count());
                // What it told of is on the disk; the next saving may be too.
                Assert.InRange(Assert.Single(world.Players.Select(static hero => hero.Record<Diary>().Pages).Distinct()), saved, saved + 1);
                Assert.All(world.Players, static hero => Assert.NotEmpty(hero.Goods.ByLocation));
            }
        }));
    }

    /// <summary>What the server's process runs.</summary>
    [Fact(Explicit = true)]
    public void Save_without_end()
    {
        if (Environment.GetEnvironmentVariable(FolderSetting) is not { } folder) return;
        var world = Open(folder);
        for (var i = world.Players.Count(); i < Heroes; i++) world.Create($"{i}", $"Hero {i}", job: 1, sex: 1, server: 1);
        var pages = world.Players.Max(static hero => hero.Record<Diary>().Pages);
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < LongestLife;)
        {
            pages++;
            foreach (var hero in world.Players) hero.Record<Diary>().Pages = pages;
            world.Save();
            Console.WriteLine(Told + pages);
        }
    }

    /// <summary>The last number that the server told before its end.</summary>
    private static async Task<int> SaveAndDie(string folder)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(SuddenEndTests).Assembly.Location, "-explicit", "only", "-method", $"*.{nameof(Save_without_end)}"])
        {
            RedirectStandardOutput = true, Environment = { [FolderSetting] = folder },
        };
        using var server = Process.Start(start)!;
        var saved = 0;
        while (await server.StandardOutput.ReadLineAsync() is { } line)
        {
            if (!line.StartsWith(Told, StringComparison.Ordinal)) continue;
            if (saved == 0) _ = Task.Delay(Random.Shared.Next(100)).ContinueWith(_ => server.Kill(), TaskScheduler.Default);
            saved = int.Parse(line[Told.Length..]);
        }
        await server.WaitForExitAsync();
        return saved > 0 ? saved : throw new InvalidOperationException("the server has saved nothing");
    }

    private static World Open(string folder) => new(forVeterans: true, Path.Combine(folder, "veterans.json"));
}
