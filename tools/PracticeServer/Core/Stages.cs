namespace Lanternvale.PracticeServer;

/// <summary>A timed event that passes through stages, each of which ends at a share of its time.</summary>
public sealed class Stages(Timetable hours, params double[] ends)
{
    /// <summary>From 1; 0 between two rounds.</summary>
    public (int Stage, uint Ends) In(World world)
    {
        var round = hours.In(world);
        var stage = round.IsOpen ? Array.FindIndex(ends, share => world.Clock.Now < EndOf(round, share)) : -1;
        return (stage + 1, stage < 0 ? round.Opens : EndOf(round, ends[stage]));
    }

    /// <summary>
    /// Tells of each stage once, as it begins, and of the end as 0. What came while no game was running is told at the next start, in order: the rest of the
    /// round that was on, and the present one so far.
    /// </summary>
    /// <param name="goesOnUnseen">Also the round after that, though no game saw any of it: who was away may have a part in it.</param>
    public void Keep(World world, Action<int> begun, bool goesOnUnseen = false)
    {
        var (last, present) = (hours.In(world, world.KeptUntil), hours.In(world));
        Round[] rounds = goesOnUnseen ? [last, hours.In(world, last.Closes), present] : last.IsOpen ? [last, present] : [present];
        foreach (var (stage, begins) in rounds.DistinctBy(static round => round.Opens).SelectMany(StagesOf))
            if (begins >= world.KeptUntil && begins <= world.Clock.Now) world.Guard(() => begun(stage));
        Await(world, begun);
    }

    private void Await(World world, Action<int> begun)
    {
        var (stage, turn) = In(world);
        if (stage == 0) turn = hours.PassOver(world, turn);
        world.Clock.After(turn - world.Clock.Seconds, () =>
        {
            var next = In(world).Stage;
            world.KeptUntil = world.Clock.Now + 1;
            Await(world, begun);
            begun(next);
        });
    }

    private IEnumerable<(int Stage, uint Begins)> StagesOf(Round round) =>
        [(1, round.Opens), .. ends.Select((share, i) => ((i + 2) % (ends.Length + 1), EndOf(round, share)))];

    private static uint EndOf(Round round, double share) => round.Opens + (uint)((round.Closes - round.Opens) * share);
}
