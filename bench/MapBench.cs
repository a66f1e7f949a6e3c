
using com.world.bases;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Looks;

namespace Lanternvale.Bench;

/// <summary>From the order to load a map to the moment when the player can be placed on it.</summary>
public static class MapBench
{
    public static void Run()
    {
        Headless.Start(Content.Folder);
        LiveClient.Start();
        for (var i = 0; i < 30; i++) App.Step();
        foreach (var map in (uint[])[10001, 10000]) // the first one also warms up
        {
            var isThere = false;
            var time = Figure.BestOf(1, () =>
            {
                MapParser.Instance.LoadMap(map, 1, null, _ => isThere = true);
                while (!isThere) App.Step();
            });
            if (map == 10000) Figure.Print("map.enter", time, "ms");
        }
    }
}
