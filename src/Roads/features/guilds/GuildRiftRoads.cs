namespace Lanternvale.Roads;

public sealed class GuildRiftRoads : FightingRoad
{
    private static GuildRiftMode Mode => GuildRiftMode.Instance;

    private static PlayerDisplay? Opponent => AppMap.Instance.playerList.FirstOrDefault(static player => player.GetVo() is PlayerVo { isMachine: true, CurHp: > 0 });

    public void A_win_brings_the_next_opponent_and_a_loss_the_result()
    {
        AsVeteran();
        Click("btn_act_guildrift");
        Reads("myjf", "3/3");
        Reads("myinfo/top", "GuildRiftView_300");
        Station("window");
        Click("btn_start");
        Arrive(RiftRules.Rift);
        Reads("GuildRiftTips/point", "0/10");
        Until(() => Opponent != null, 10);
        var first = Opponent!;
        first.GetVo()!.CurHp = 1;
        Station("fight");
        StrikeUntil(() => Mode.KillNum == 1);
        Reads("GuildRiftTips/point", "Points: 30");
        Reads("GuildRiftTips/point", "1/10");
        Until(() => Opponent is { } next && next != first, 10);

        var second = Opponent!.GetVo()!;
        second.Hp = 1_000_000_000;
        second.CurHp = 1_000_000_000;
        Me.CurHp = 0; // so weak an opponent would take long
        Opened<GuildRiftResultView>(seconds: 40);
        Reads("lab_1", "1 of 10");
        Station("result");
        Open(ArenaControl.Instance.ChallengeFail);
        NotSent("103_7");
        Click("btn_back");
        Opened<GuildRiftView>(seconds: 30);
        Reads("myjf", "2/3");
        Reads("myinfo/txt1", "30");
        Expect(() => Me.CurHp > 0 && !Mode.IsStarted);
    }

    public void Who_walks_out_is_paid_for_the_wins_so_far()
    {
        AsVeteran();
        Click("btn_act_guildrift");
        Click("btn_start");
        Arrive(RiftRules.Rift);
        Until(() => Opponent != null, 10);
        Opponent!.GetVo()!.CurHp = 1;
        StrikeUntil(() => Mode.KillNum == 1);
        var devotion = Hero.Count(DevotionRules.Devotion);
        Rises(() => Me.gold, () =>
        {
            Click("container/btn_exit");
            Confirm();
            Opened<CommonNewItemsAlertView>(seconds: 30);
        });
        Expect(() => Hero.Count(DevotionRules.Devotion) > devotion);
    }

    public void Ten_wins_end_the_visit_and_the_prizes_come_by_post()
    {
        AsVeteran();
        Click("btn_act_guildrift");
        Click("btn_start");
        Arrive(RiftRules.Rift);
        for (var fight = 1; fight <= GuildRiftMode.MaxKillNum; fight++)
        {
            Until(() => Opponent != null, 10);
            Opponent!.GetVo()!.CurHp = 1;
            Me.CurHp = Me.Hp;
            StrikeUntil(() => Mode.KillNum == fight);
        }
        Reads("lab_1", "10 of 10");
        Opened<GuildRiftView>(seconds: 30); // its countdown leads out by itself
        Reads("myinfo/txt1", "300");
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(RiftRules.Hours.In(Hero.World).Closes) + 1));
        var posted = Hero.Record<Mailbox>().Letters.Where(static letter => letter.Title == "The rift has closed").SelectMany(static letter => letter.Goods);
        Expect(() => posted.Count(static goods => goods.id == DevotionRules.Devotion), 2); // for the own place and for the guild's
    }

    public void A_round_that_ended_while_no_game_was_running_is_paid_at_the_next_start()
    {
        AsVeteran();
        AdvanceToClosing(RiftRules.Hours);
        var ladder = Hero.World.Record<RiftRules.Ladder>();
        ladder.Points[Hero.Id] = RiftRules.PointsAWin;
        ladder.IsOwed = true;
        Hero.World.KeptUntil -= WorldClock.Minute;
        RiftRules.On(Hero.World, new Started());
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "The rift has closed"));
    }

    public void Ranks_and_rewards_show_and_outside_its_hours_nobody_steps_in()
    {
        AsVeteran();
        Hero.World.Record<RiftRules.Ladder>().Visited[Hero.Id] = RiftRules.Visits;
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(RiftRules.Hours.In(Hero.World).Closes) + 1));
        Gone("btn_act_guildrift");
        Open(UIGuideConst.UI_GUILD_RIFT);
        Reads("myjf", "3/3");
        Dead("btn_start");
        Expect(() => Find("Points/item4").Transform.LocalPosition.Y, 215f);
        Click("btn_rank");
        Reads("tb/item0/server", "World 1");
        Station("guilds");
        Click("GuildRiftRank/btn_close");
        Click("btn_reward");
        Reads("tb/item2/num", "3");
        Reads("tb/item3/num", "4-10");
        Station("rewards");
    }

    private static void Opens(GuildRiftResultView view) => view.OpenView(new() { num = 4, max = 10, score = 120, reward = [new() { key = 900013, val = 50 }] }, null);
}
