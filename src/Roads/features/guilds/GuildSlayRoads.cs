namespace Lanternvale.Roads;

public sealed class GuildSlayRoads : Road
{
    private static GuildSlayMode Mode => GuildSlayMode.Instance;

    public void A_round_of_links_wounds_the_beast_and_is_paid()
    {
        AsVeteran();
        OpenHunt();
        Reads("rounds/value", "3/3");
        Click("btn_reward");
        Refused(SlayRules.TooLittleHarm);
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_stren"));
        Dead("btn_stren");
        Click("btn_att");
        Reads("countdown", "s left");
        Reads("rounds/value", "2/3");

        Deal("21111", "22111", "33233", "33323", "11112");
        var health = Text("start/hp/label");
        Draw(0, 11, 22, 23, 33, 22, 44); // another kind and a step back are passed over
        See("link/1122");
        See("link/3344");
        Gone("23/select");
        Reads("bonus", "Blow 798");
        Station("link");
        Release();
        Reads("damage/value", "798(0.4%)");
        Strip("blow", seconds: 0.5f);

        Deal("11111", "11111", "11111", "11111", "11111");
        Draw(0, 2, 1, 2, 3, 4, 14, 13, 12, 11, 10); // nor does it leap
        Release();
        Reads("damage/value", "2888");
        Expect(() => Text("start/hp/label") != health);

        Advance(TimeSpan.FromSeconds(SlayRules.RoundSeconds));
        Opened<GuildSlayGetRewardView>();
        Expect(() => Find<Sprite>("rating").SpriteName, "C");
        Wait(1);
        Station("rating");
        Trip.Hand.Click(new(20, 20));
        Closed<GuildSlayGetRewardView>();
        Reads("earned/value", "16");
        Draw(0);
        Release();
        NotSent("98_7");
        Rises(() => InBag(100002), () => Click("btn_reward"));
    }

    public void A_round_goes_on_behind_other_tabs_and_its_rating_comes_wherever_the_player_is()
    {
        AsVeteran();
        OpenHunt();
        Click("btn_att");
        Blow();
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_stren"));
        Reads("damage/value", "1900"); // although the server counts the round only when it is over
        Reads("earned/value", "10");
        Click("GuildSlayView/btn_close");
        Rises(() => InBag(100002) + Hero.Count(900013), () => Advance(TimeSpan.FromSeconds(SlayRules.RoundSeconds)));
        Opened<GuildSlayGetRewardView>();
        Trip.Hand.Click(new(20, 20));

        Click("btn_open", beside: "Guild Hunt");
        Click("btn_att");
        Blow();
        Click("ckb_rank");
        Advance(TimeSpan.FromSeconds(SlayRules.RoundSeconds));
        Opened<GuildSlayGetRewardView>();
        Trip.Hand.Click(new(20, 20));
        Hero.Guild()!.Record<SlayRules.Hunt>().Harm[Hero.Id] = 1_000_000;
        Expect(() => !Mode.BossIsLive);
        Click("ckb_fight");
        See("start/none");
        Reads("start/hp/label", "GuildSlayFightView_1300");
        Dead("btn_att");

        void Blow()
        {
            Reads("countdown", "s left");
            Deal("11111", "11111", "11111", "11111", "11111");
            Draw(0, 1, 2, 3, 4, 14, 13, 12, 11, 10);
            Release();
        }
    }

    public void The_rankings_come_in_pages_and_the_own_band_is_marked()
    {
        AsVeteran();
        OpenHunt();
        NotSent("98_3");
        Gone("btn_members");
        Click("ckb_rank");
        Sent("98_3");
        Reads("bottom/place", "1");
        Station("guilds");
        var firstPage = Mode.rankList.Count;
        Scroll("grid/item1", 40);
        Expect(() => Mode.rankList.Count > firstPage && Mode.flashIndex == firstPage);
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("98_9"); // which would begin the list anew
        Click("ckb_reward");
        See("item0/mine");
        Gone("item1/mine");
        Station("bands");
        Click("btn_members");
        See("GuildSlayPersonalRankView/item0/post");
        Station("members");
        Scroll("GuildSlayPersonalRankView/item1", 40);
        Expect(() => Mode.PersonalRankList.Count > firstPage);
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("98_12");
        Click("GuildSlayPersonalRankView/btn_close");
        Click("ckb_rank");
        Expect(() => Mode.rankList.Count, firstPage);
    }

    public void Without_a_free_round_it_costs_and_a_dead_beast_is_left_alone()
    {
        AsVeteran(stage: hero => hero.Daily("slay.rounds").Use(3));
        OpenHunt();
        Click("Attack for 10");
        NotSent("98_11");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("10"));
        Reads("countdown", "s left");
        Hero.Guild()!.Record<SlayRules.Hunt>().Harm[Hero.Id] = 1_000_000;
        Open(GuildSlayControl.Instance.GetBossHp);
        Reads("start/hp/label", "GuildSlayFightView_1300");
        Dead("btn_att");
        Dead("btn_stren");

        Click("GuildSlayView/btn_close");
        Hero.LeaveGuild();
        Expect(() => Me.guildId, 0u);
        Open(UIGuideConst.UI_GUILD_SLAY);
        Toast("ExperienceMode_100");
    }

    public void The_hint_runs_once_and_the_hidden_layer_sells_a_round()
    {
        AsVeteran();
        OpenHunt();
        var board = new GuildSlayBattleInfoMsg_98_6
        {
            map = [.. new[] { 1, 10, 12, 22 }.Select(static key => new PGuildSlayElem { x = (byte)(key / 10), y = (byte)(key % 10), type = 1 })],
        };
        Push(board);
        var marker = Find("start/help");
        Gone("start/help", seconds: 1);
        Expect(() => Vector3.Distance(marker.Transform.Position, Find("skills/10").Transform.Position) < 0.01f); // not the longer way over 12
        Push(board);
        Wait(0.2f);
        Expect(() => !marker.ActiveSelf && !Tweens.IsRunning(marker));

        GuildSlayFightView.Instance.FindChild("ready")!.SetActive(true);
        Click("ready/btn_add");
        Confirm("number 1 for 10");
        Reads("rounds/value", "4/3");
    }

    public void An_early_blow_needs_no_effect_and_cells_keep_their_reach_in_another_window()
    {
        AsVeteran();
        GuildSlayView.Instance.OpenView();
        Until(() => GuildSlayFightView.Existing is { IsOpened: true });
        var fight = GuildSlayFightView.Instance;
        Expect(() => fight.FindChild("start/stage/mode/2") == null);
        Mode.OnHurt(new() { type = 2, hurt = 250 });
        Expect(() => fight.FindInChild<Label>("start/hurt/num")!.Text, "1_-1_21_51_0");

        Click("btn_att");
        Reads("countdown", "s left");
        if (Trip.Graphics is HeadlessGraphics window)
        {
            window.Width = 2560;
            window.Height = 1080;
        }
        Wait(0.5f);
        var icon = Screen.AreaOf(Find("skills/22/icon"));
        Trip.Hand.Down(new Vector2(icon.Z, (icon.Y + icon.W) / 2));
        See("22/select");
        Trip.Hand.Down(new Vector2(icon.Z, icon.W)); // its corner is free for diagonals
        Gone("22/select");
        Release();
    }

    private static void Opens(GuildSlayGetRewardView view) => view.OpenView(new() { damage = 12_400, star = 1, reward = [new() { key = 900013, val = 68 }] });

    private void OpenHunt()
    {
        RaiseMenu();
        Click("btn_zongpai");
        Click("ckb_activity");
        Click("btn_open", beside: "Guild Hunt");
        Reads("start/hp/label", "%");
    }

    /// <summary>The kinds of the board, column by column.</summary>
    private void Deal(params string[] columns)
    {
        foreach (var cell in Hero.Note<SlayRules.Turn>().Board) cell.type = (byte)(columns[cell.x][cell.y] - '0');
        Open(GuildSlayControl.Instance.GetBattleInfo);
        Wait(0.5f);
    }

    /// <summary>Puts the finger down and moves it from cell to cell.</summary>
    private void Draw(params int[] cells)
    {
        foreach (var (i, cell) in cells.Index())
        {
            var area = Screen.AreaOf(Find($"skills/{cell}/icon"));
            System.Numerics.Vector2 middle = new((area.X + area.Z) / 2, (area.Y + area.W) / 2);
            if (i == 0) Trip.Hand.Down(middle);
            else Trip.Hand.Move(middle);
        }
    }
}
