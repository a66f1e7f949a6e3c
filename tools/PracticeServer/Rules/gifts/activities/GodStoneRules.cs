namespace Lanternvale.PracticeServer.Rules;

/// <summary>All liveness feeds the god stone. Whoever raises it gets the bonus that was shown beside the button.</summary>
public static class GodStoneRules
{
    private static readonly Refusal NotFedEnough = new(5302), Finished = new(5303);

    public sealed class Stone
    {
        public ushort Level = 1;
        public uint Points;
    }

    [State]
    public static LivenessGodStoneMsg_53_4 Fed(Hero hero) => new() { id = hero.Record<Stone>().Level, value = hero.Record<Stone>().Points };

    public static object On(Hero hero, Request_53_5 _)
    {
        var stone = hero.Record<Stone>();
        var next = FindRow<SysGodStoneVo>(stone.Level + 1) ?? throw Finished;
        Need(stone.Points >= next.liveness, NotFedEnough);
        hero.Present(Items(Row<SysGodStoneVo>(stone.Level).bonus));
        stone.Level = (ushort)next.id;
        stone.Points -= next.liveness;
        return new LivenessGodStoneUpgradeMsg_53_5();
    }

    public static void On(Hero hero, Enlivened gain) => hero.Record<Stone>().Points += (uint)gain.Times;

    public static void On(Hero hero, Attributes sum) => sum.Add(Row<SysGodStoneVo>(hero.Record<Stone>().Level).attr);

    public static void On(Hero hero, NewVeteran _)
    {
        var stone = hero.Record<Stone>();
        stone.Level = 12;
        stone.Points = Row<SysGodStoneVo>(13).liveness + 30;
    }
}
