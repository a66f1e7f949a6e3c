/*
 * Times one step of a town scene with 150 actors. Run starts the client headless, lays random
 * ground, sets up a camera and creates the actors, then lets 200 frames pass untimed before it
 * measures 400. Ahead of each measured step, whoever stands still is sent to a new place; those
 * orders and the drawing stay outside the clock. The median time is printed, with the number of
 * actors still walking at the end.
 */
using System.Diagnostics;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using com.world.path;
using Lanternvale.Engine;
using Lanternvale.Looks;

namespace Lanternvale.Bench;

/// <summary>A full town: 100 players and 50 monsters in sight, all on their way somewhere.</summary>
public static class SceneBench
{
    private const int Players = 100, Monsters = 50, Side = 80, Frames = 400;
    private const float Width = Side * TileConstant.TILE_SIZE;

    public static void Run()
    {
        // The fixed seed repeats the same ground and starting places, as long as the order of the
        // draws stays the same.
        var dice = new Random(3);
        Headless.Start(ContentBuilder.Content.Folder);
        LiveClient.Start();
        CommonModelAssetManager.Instance.Init();
        LayGround(dice);
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Size = Width; // it sees them all, so all of them move their limbs
        camera.Mask = Layers.Mask(Layers.Default);
        camera.Transform.LocalEuler = new(38, -45, 0);
        camera.Transform.Position = new System.Numerics.Vector3(Width / 2, 0, Width / 2) - camera.Transform.Forward * 60;
        Frame();
        var actors = new List<BaseDisplay?>();
        for (var i = 0; i < Players; i++)
            actors.Add(DisplayCreater.CreatePlayer(new() { Id = 2000u + (ulong)i, job = (byte)(i % 3 + 1), Name = $"{i}", X = Place(), Y = Place() }));
        for (var i = 0; i < Monsters; i++)
            actors.Add(DisplayCreater.CreateMonster(new MonsterVo { Id = 9000u + (ulong)i, monsterId = (uint)(1001 + i % 3), X = Place(), Y = Place() }));
        for (var frame = 0; frame < 200; frame++)
        {
            Frame();
            App.Draw();
        }

        var times = new List<double>();
        for (var frame = 0; frame < Frames; frame++)
        {
            foreach (var actor in actors)
                if (actor?.Controller is ActionControler { IsWalking: false } walker) AutoRoad.moveTo(walker, new(Place(), 0, Place()), 0, null, false);
            var start = Stopwatch.GetTimestamp();
            Frame();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            App.Draw();
        }
        // Once sorted, index 200 of 400 is the upper of the two middle values, which a few slow
        // frames hardly move.
        times.Sort();
        Figure.Print("scene.step", times[Frames / 2], "ms");
        Figure.Print("scene.walking", actors.Count(static actor => actor?.Controller is ActionControler { IsWalking: true }));

        // Keeps 5 percent clear at each edge: the result runs from 0.05 to 0.95 of Width, or tiles
        // 4 to 76.
        float Place() => (0.05f + dice.NextSingle() * 0.9f) * Width;
    }

    /// <summary>Ground with something in the way here and there.</summary>
    private static void LayGround(Random dice)
    {
        var map = new MapDataVo { map_id = 1, tileRow = Side, tileCol = Side, tiles = new byte[Side, Side] };
        // Row first, then column. About 8 tiles in 100 are blocked, some 512 of the 6400.
        for (var z = 0; z < Side; z++)
            for (var x = 0; x < Side; x++) map.tiles[z, x] = (byte)(dice.Next(100) < 8 ? TileConstant.BLOCK_TYPE : TileConstant.ROAD_TYPE);
        AutoRoad.GetAstar().Init(map);
    }

    private static void Frame() => App.Step();
}
