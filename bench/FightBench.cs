/*
 * Plays a fight in a window and prints the time, memory and frame rate of the client. Play clears
 * the meadow, brings in the players and switches on the hero's AI, then runs warming, measured and
 * drawn frames in that order. Each of them goes through Frame, which first lets KeepItGoing and
 * the server do their part and only then starts the clock. The list of casters filled by Invite is
 * what KeepItGoing later picks from.
 */
using System.Diagnostics;
using System.Numerics;
using com.world.bases;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Roads;
using Proto;

namespace Lanternvale.Bench;

/// <summary>
/// The hero fights by itself among 50 monsters and 30 players, each of whom casts once in two seconds. It is the whole game against the practice
/// server, whose own work is not counted.
/// </summary>
public sealed class FightBench(GameWindow window) : Road
{
    private const int
        Monsters = 50,
        Players = 30,
        FramesBetweenCasts = 60,
        BoarsLevel = 8,
        Warming = 600,
        Measured = 1800,
        Drawn = 300;
    private const uint Meadow = 10001, Boar = 1004, FirstPlayer = 7_000_000;

    /// <summary>
    /// Added to ten thousand times the job to form a skill id: job 2 with 1001 gives 21001.
    /// </summary>
    private static readonly uint[] Casts = [1, 2, 1001, 3, 1, 2001, 1, 2, 3001, 1, 4001];

    private readonly Random _dice = new(3);
    private readonly List<(ulong Id, byte Job, Vector2 Tile)> _casters = [];
    private Vector2 _middle;
    private int _frame;

    public static void Run()
    {
        using var window = new GameWindow(1280, 720);
        using var theatre = new Theatre(Content.Folder, new(window.Graphics, window.SaveShot));
        // A failed road comes back as an outcome and not as an exception, so it has to be thrown
        // here for the process to end with an error.
        var outcome = theatre.Play(new("fight", () => new FightBench(window), static road => ((FightBench)road).Play()), Environment.GetEnvironmentVariable("PICTURES"));
        if (!outcome.Passed) throw new InvalidOperationException(outcome.ToString());
    }

    private void Play()
    {
        AsBeginner(map: Meadow, level: BoarsLevel, stage: static hero => (hero.X, hero.Y) = (44, 34));
        // Spot searches around this point, so it must be set before the first Invite.
        _middle = new(Hero.X, Hero.Y);
        // The leave messages take their ids from the list, so they go out before it is cleared.
        Hero.Place!.Beasts.ForEach(beast => Push(new MapMonLeaveMsg_4_8 { ids = [beast.Id] }));
        Hero.Place.Beasts.Clear();
        for (var i = 0; i < Players; i++) Invite(FirstPlayer + (ulong)i);
        Me.Controller!.AiController!.SetAi(true);
        // Monsters come one per frame, so the warming of 600 frames also gives the field time to
        // fill up to 50.
        for (var i = 0; i < Warming; i++) Frame();
        Strip("fight", 1, 3);

        var times = new List<double>();
        var bytes = 0L;
        var monsters = 0;
        for (var i = 0; i < Measured; i++)
        {
            var (time, allocated) = Frame();
            times.Add(time);
            (bytes, monsters) = (bytes + allocated, monsters + AppMap.Instance.MonsterNumber);
        }
        Figure.Print("fight.step", times.Average(), "ms");
        // In ascending order this is index 1782 of 1800, with 17 frames after it.
        Figure.Print("fight.step.p99", times.Order().ElementAt(Measured * 99 / 100), "ms");
        Figure.Print("fight.allocated", (double)bytes / Measured, "bytes");
        Figure.Print("fight.monsters", (double)monsters / Measured);
        Figure.Print("fight.players", AppMap.Instance.playerList.Count - 1);

        var total = 0.0;
        // Adds the step and the drawing but not the server's work, so 3,000 ms for the 300 frames
        // would print as 100 fps.
        for (var i = 0; i < Drawn; i++) total += Frame().Time + Figure.BestOf(1, window.ShowFrame);
        Figure.Print("fight.drawn", Drawn * 1000 / total, "fps");
    }

    private (double Time, long Bytes) Frame()
    {
        KeepItGoing();
        Server.World.Step();
        var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        App.Step();
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Portraits are handed out in turn and start over when there are more players than portraits;
    /// the id, map and place are then overwritten so that each copy stands as a player of its own.
    /// </summary>
    private void Invite(ulong id)
    {
        var portrait = Server.World.Cast.ElementAt(_casters.Count % Server.World.Cast.Count()).Portrait();
        var tile = Spot();
        portrait.id = id;
        portrait.mapId = Meadow;
        portrait.x = (ushort)tile.X;
        portrait.y = (ushort)tile.Y;
        Hero.Send(new MapRoleEnterMsg_4_4 { roles = [portrait] });
        _casters.Add((id, portrait.job, tile));
    }

    /// <summary>Fallen monsters are replaced, the hero does not tire, and the next player casts.</summary>
    private void KeepItGoing()
    {
        var place = Hero.Place!;
        place.Beasts.RemoveAll(static beast => !beast.IsAlive);
        // At most one monster is added per frame, so after several fall at once the number stays
        // below 50 for a while.
        if (place.Beasts.Count < Monsters) place.Spawn(Boar, Spot());
        if (++_frame % 30 == 0)
        {
            Hero.Heal(Hero.Health);
            Me.CurMp = Me.Mp;
        }
        // 60 / 30 makes a pause of 2: one player casts on every second frame, and the same one
        // again after 60 frames.
        const int pause = FramesBetweenCasts / Players;
        if (_frame % pause != 0) return;
        var turn = _frame / pause;
        // With 30 players and 11 casts the pairing shifts each round: player 0 uses index 8 at
        // turn 30 and index 5 at turn 60.
        var (id, job, tile) = _casters[turn % Players];
        Hero.Send(new SkillUseSyncMsg_13_11
        {
            id = id, type = (byte)SkillSynType.Player, skillId = job * 10000u + Casts[turn % Casts.Length], x = Hundredths(tile.X), y = Hundredths(tile.Y),
            angle = (ushort)_dice.Next(36000),
        });
    }

    /// <summary>
    /// Falls back to the middle itself when Near finds no place.
    /// </summary>
    private Vector2 Spot() => Hero.Place!.Near(_middle, 10) ?? _middle;

    /// <summary>
    /// The fraction of the tile is dropped first; the result fits its 16 bits only while the world
    /// value stays below 655.36.
    /// </summary>
    private static ushort Hundredths(float tile) => (ushort)(TileConstant.ToWorld((int)tile) * 100);
}
