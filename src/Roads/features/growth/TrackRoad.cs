namespace Lanternvale.Roads;

/// <summary>What the roads of all tracks share.</summary>
public abstract class TrackRoad : Road
{
    protected static Progress Place(Hero hero, Track track, int stage, int star = 1, uint wish = 0)
    {
        var progress = track.Reach(hero, stage);
        progress.Star = (byte)star;
        progress.Wish = wish;
        return progress;
    }

    protected static void Forget(Hero hero, string track) => hero.Record<Tracks>().ByName.Remove(track);

    /// <summary>The next attempt reaches the next stage.</summary>
    protected static void AtTheBrink(Hero hero, Track track, int stage)
    {
        var caps = track.StageAt(stage)!.WishCaps;
        Place(hero, track, stage, caps.Length, (uint)caps[^1] - 1);
    }

    /// <summary>Says yes to the purchase prompt, and to all that would follow.</summary>
    protected void ConfirmForGood(string item)
    {
        Click("ckb_danxuan_gou");
        Confirm(item);
    }

    protected long Power() => long.Parse(Text("zhanlisprite/zhanli"));

    protected float Value(int row) => float.Parse(Text($"row{row}/num"), System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>One attempt, and attempts until the star or the stage rises, on the open panel.</summary>
    protected void AdvanceOn(IAdvanceTrack track)
    {
        var (item, before, power, mine) = (track.StageAt(track.Now.Stage)!.Item, (track.Now.Stage, track.Now.Star), Power(), Me.FightPoint);
        Falls(() => InBag(item), () => Rises(() => Find<ProgressBar>("zhi").Value, () => Click("btn_up")));
        Station("advanced");
        Expect(() => Me.FightPoint > mine); // the wish value itself gives something
        while ((track.Now.Stage, track.Now.Star) == before && !track.HasRisen)
            Falls(() => InBag(item), () => Click("btn_up"));
        Expect(() => track.Power > power && Me.FightPoint > mine);
        if (track.Now.Stage == before.Stage) Expect(Power, track.Power);
    }

    protected void TakeStageReward(IAdvanceTrack track, string name)
    {
        Opened<AdvancetipsView>();
        Reads("touxiang/name", name);
        Expect(() => Find<ModelStage>("touxiang").Model != null);
        Station("reached");
        var reward = (uint)track.StageAt(track.Now.Stage - 1)!.Rewards[0][0];
        Rises(() => InBag(reward), () => Click("use"));
        Closed<AdvancetipsView>();
    }

    /// <summary>A pill of each kind, from an open panel; the bag holds some.</summary>
    protected void TakePills(IAdvanceTrack track)
    {
        foreach (var (button, taken) in (ReadOnlySpan<(string, Func<uint>)>)[("aptitude", () => track.Now.Talent), ("growup", () => track.Now.Grow)])
        {
            var (health, count) = (Value(3), taken());
            See($"{button}/tips");
            Click(button);
            Rises(() => Me.Hp, () => Click("use"));
            Reads("touxiang/zhi/txt", $"{count + 1}/");
            Station(button);
            Click("close");
            Expect(() => taken() == count + 1 && Value(3) > health);
        }
    }
}
