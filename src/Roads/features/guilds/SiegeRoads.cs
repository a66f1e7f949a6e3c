namespace Lanternvale.Roads;

public sealed class SiegeRoads : Road
{
    private const uint Field = MapTypeConst.SIEGE_BATTLE, Keep = MapTypeConst.SIEGE_KING, DefendersTitle = 20415, StormersTitle = 20417;

    private static SiegeMode Mode => SiegeMode.Instance;

    public void The_holders_officers_mend_the_flag_between_sieges()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUILD_SIEGEVIEW);
        Reads("SiegeView/name", "Kettle");
        Reads("rewardView/badges", "badges");
        Reads("SiegeView/time", "6.5");
        Station("holder");
        Click("btn_repair");
        Reads("subNum", "0/4");
        Click("repairView/add");
        Click("repairView/add");
        Reads("repairView/tip", "85%");
        Station("mending");
        Click("repairView/btn");
        Toast("SiegeControl_200");
        Closed<SiegeConfirmView>();
        Expect(() => Mode is { flagHp: 85_000, badgeNum: 7 });

        Me.guildPosition = (byte)GuildPosition.EliteMember;
        Click("btn_repair");
        Toast("SiegeRewardView_300");
        AdvanceToOpening(SiegeRules.Hours, secondsLater: -30);
        Expect(() => Mode.state, SiegeMode.Muster);
        Click("btn_repair");
        Toast("SiegeRewardView_200");
    }

    public void Where_no_player_is_an_officer_the_flag_is_mended_at_the_muster()
    {
        AsVeteran();
        var club = Hero.Guild()!;
        Hero.LeaveGuild();
        club.Admit(Member.Of(Hero));
        AdvanceToOpening(SiegeRules.Hours, secondsLater: -30);
        Expect(() => Castle.In(Hero.World).FlagHp, Castle.FullFlag);
    }

    public void A_change_of_holder_swaps_the_pages_and_only_one_of_them_asks()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUILD_SIEGEVIEW);
        Opened<SiegeRewardView>();
        Castle.In(Hero.World).HolderId = Cast["Odette"].Guild()!.Id;
        Open(Mode.RefreshSiegeGuild);
        Opened<SiegeAttackView>();
        Closed<SiegeRewardView>();
        See("Kettle");
        Gone("btn_attack");
        Station("challenger");

        Open(() => SiegeAttackView.Instance.FindChild("btn_attack")!.SetActive(true)); // as a script would
        Click("btn_attack");
        Slide("repairView/zhi", 1);
        Click("repairView/btn");
        Toast("SiegeControl_100");
        Expect(() => Mode.badgeNum, 5u);
        Click("SiegeView/btn_close");
        Wait(6);
        Open(static () => { });
        Wait(3);
        NotSent("116_2");
    }

    public void The_defenders_are_called_guard_the_flag_and_count_their_kills()
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours, secondsLater: -50);
        Open(UIGuideConst.UI_GUILD_SIEGEVIEW);
        Reads("SiegeReadyView/downTime", "The gates open in");
        Dead("SiegeReadyView/btn");
        Station("muster");
        Click("SiegeReadyView/btn_close");
        AdvanceToOpening(SiegeRules.Hours);
        Click("siegeTips");
        Confirm("SiegeMode_200");
        Reads("SiegeReadyView/des", "SiegeReadyView_600");
        Reads("rightView/battle", "3 on the field");
        Click("SiegeReadyView/btn");
        Arrive(Field);
        Reads("btn_qizi/label", "SiegeBattleView_200");
        Expect(() => Row<SysTitleVo>(DefendersTitle).type != TitleConst.TYPE_LUANDOU && Row<SysTitleVo>(StormersTitle).type != TitleConst.TYPE_LUANDOU);
        Station("field");
        Click("btn_qizi");
        Until(() => BattleMode.Instance.IsHalfAutoSystem, 20);
        Expect(static () => AppMap.Instance.monsterList.Find(static one => one.MonsterVo?.id == SiegeMode.FlagMonster)!.Monster!.isMyGuildMonster(MeVo.instance));
        Until(() => Text("1/kill") != "0", 30);
        Station("flag");
        Click("btn_city");
        Arrive(Keep);
        Click("btn_city");
        Toast("SiegeBattleView_100");
        Hero.Fall();
        Reads("1/die", "1");
        Until(() => !Hero.IsFallen, 12);
        Station("keep");
        Open(static () => AppMap.Instance.me!.Controller!.AiController!.SetHalfAi(false));
        foreach (var rival in Hero.Place!.Folk.ToList()) rival.Hero.SendBack();
        Wait(3);
        Click("btn_qizi");
        Arrive(Field);
        AdvanceToClosing(SiegeRules.Hours);
        Arrive(Hero.Town);
        Expect(() => Hero.Record<TitleRules.Titles>().Owned.ContainsKey(20612));
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Text.Contains("Part of the Masonry")));
    }

    public void Who_loses_the_castle_reads_how_the_siege_went()
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours);
        Open(static () => MapMode.Instance.changeScene(Field)); // as who signs in there, he has not seen the gate
        Arrive(Field);
        Reads("btn_qizi/label", "SiegeBattleView_200");
        Hero.Record<SiegeRules.Tally>().Kills = 3;
        Castle.In(Hero.World).HasFallen = true;
        AdvanceToClosing(SiegeRules.Hours);
        Arrive(Hero.Town);
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "The castle is not ours" && letter.Text.Contains("you: 3")));
    }

    public void From_the_field_a_walk_elsewhere_leads_out_of_the_siege()
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours);
        Open(static () => MapMode.Instance.changeScene(Field));
        Arrive(Field);
        Open(static () => AutoRoad.moveTo(new RunPathVo(10001)));
        Confirm("BattleView_600");
        Arrive(10001, seconds: 60);
    }

    public void Whoever_is_sent_to_the_flag_fights_again_when_he_is_there()
    {
        IsSentToTheFlag();
        Expect(static () => Vector3.Distance(Here, new(TileConstant.ToWorld(Mode.flagX), 0, TileConstant.ToWorld(Mode.flagY))) < 3);
    }

    public void Whoever_is_held_up_on_the_way_to_the_flag_fights_again_there() => IsSentToTheFlag(() => Press(Key.J));

    public void Stormers_who_cut_down_the_flag_take_the_castle()
    {
        AsVeteran();
        Castle.In(Hero.World).HolderId = Cast["Odette"].Guild()!.Id;
        Hero.Guild()!.Record<Badges>().Held = 50;
        AdvanceToOpening(SiegeRules.Hours);
        See("siegeTips");
        Open(Mode.ForgetCall);
        Gone("siegeTips");
        Hero.Raise(new Came()); // late
        See("siegeTips");
        Click("btn_siege");
        Reads("SiegeReadyView/des", "SiegeReadyView_700");
        Click("SiegeReadyView/btn");
        Arrive(Field);
        Click("btn_qizi");
        Until(() => Mode.siegeFlagHp < 65_000, 60);
        Station("storm");
        Hero.Place!.Beasts[0].Hurt(Hero, Castle.FullFlag);
        See("holdAtt");
        AdvanceToClosing(SiegeRules.Hours);
        Arrive(Hero.Town);
        Gone("siegeTips");
        Open(UIGuideConst.UI_GUILD_SIEGEVIEW);
        Reads("SiegeView/name", "Kettle");
        Gone("rewardView/gridtitle/1");
    }

    public void Badges_that_were_outbid_come_back_after_the_siege()
    {
        AsVeteran();
        Castle.In(Hero.World).HolderId = Cast["Odette"].Guild()!.Id;
        var badges = Hero.Guild()!.Record<Badges>();
        badges.Held = 1;
        AdvanceToOpening(SiegeRules.Hours);
        Expect(() => badges.Held, 0u);
        AdvanceToClosing(SiegeRules.Hours);
        Expect(() => badges.Held, 1u);
    }

    private void IsSentToTheFlag(Action? onTheWay = null)
    {
        AsVeteran();
        AdvanceToOpening(SiegeRules.Hours);
        Click("siegeTips");
        Confirm();
        Click("SiegeReadyView/btn");
        Arrive(Field);
        Until(static () => ActionState.IsAttack(AppMap.Hero!.ACTControler!.State), 30);
        Click("btn_qizi");
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
        Until(static () => AppMap.Hero is { IsWalking: true });
        onTheWay?.Invoke();
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 20);
    }
}
