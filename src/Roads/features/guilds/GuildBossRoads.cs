namespace Lanternvale.Roads;

public sealed class GuildBossRoads : Road
{
    private static GuildBossMode Mode => GuildBossMode.Instance;
    private static GuildBossControl Control => GuildBossControl.Instance;

    public void A_lair_is_opened_and_its_boss_beaten()
    {
        AsVeteran();
        var home = Hero.Map;
        Open(Control.RequestGuildBossInfo);
        Expect(() => Mode is { bossInfos.Count: 5, IsOpen: false });
        Open(() => Control.GuildBossOpen(1));
        Expect(() => Mode is { bossSeq: 1, IsOpen: true });
        Open(() => Control.GuildBossOpen(1));
        Refused(GuildBossRules.OpenAlready);
        Open(() => MapMode.Instance.changeScene(Mode.MapId));
        Arrive(GuildBossRules.FirstLair);
        Open(() => Hero.Place!.Beasts[0].Hurt(Hero, 120_000));
        Reads("GuildBossTips/over", "GuildBossTipsView_500");
        Wait(0.5f);
        Station("over");
        Arrive(home);
        Reads("Damage/Value", "120000");
        Reads("RemainTime/Value", "2");
        Station("reward");

        Open(() => Control.RequestGuildBossRank(1));
        Expect(() => Mode.bossRank is { rankList: [{ damage: 120_000 }] });
        Open(() => Control.RequestGuildBossRank(1));
        NotSent("31_28");
        Open(() => Control.RequestGuildBossRank(2));
        Expect(() => Mode.bossRank is { seqId: 2, rankList: [] });
    }

    public void Later_loops_make_a_boss_stronger_but_no_healthier()
    {
        AsVeteran();
        foreach (var (loop, defence) in new (byte, uint)[] { (1, 1000), (2, 1050), (60, 3000) })
        {
            Push(new GuildBossLoopAndTimeMsg_31_33 { loop = loop });
            var boss = Mode.MonsterAttrAdapt(new() { DefP = 1000, Hp = 500 });
            Expect(() => (boss.DefP, boss.Hp), (defence, 500ul));
        }
    }

    private static void Opens(GuildBossRewardView view) => view.OpenView(new() { myDamge = 18_400, goldReward = 10, restEnterTimes = 2 });
}
