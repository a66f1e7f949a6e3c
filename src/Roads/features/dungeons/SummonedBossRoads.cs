namespace Lanternvale.Roads;

[Excused("a new sign-in with BossHistoryView", "a new sign-in with BossRandomView", Because = "veterans find new summonings at each")]
public sealed class SummonedBossRoads : Road
{
    private const uint Mothwood = 10002;

    private static BossRandomMode Mode => BossRandomMode.Instance;

    public void A_bet_is_placed_the_boss_fought_and_both_rewards_claimed()
    {
        AsVeteran();
        Expect(() => Mode.List_RandomBossInfo?.Count, 3);
        OpenBosses("randboss");
        See("bossinfo"); // one is being fought
        Click("left/ScrolView/grid/2");
        Click("btn_buy");
        Toast("BossRandomView_900");
        foreach (var place in (int[])[1, 2, 3, 3, 3, 4, 5]) Click($"guessinfo/{place}/bossItem(Clone)");
        Click("btn_left");
        Reads("lblxiaohao/num", "1150");
        Click("btn_right");
        Click("btn_right");
        Reads("lblxiaohao/num", "230");
        Station("choosing");
        Click("btn_buy");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("230"));
        Dead("btn_buy");
        Click("guessinfo/1/bossItem(Clone)");
        Toast("BossRightItem_100");
        Open(Mode.RequestBet);
        Refused(SummoningRules.BetStands);
        Station("placed");

        Advance(TimeSpan.FromMinutes(15));
        See("isOKsprite");
        Reads("lbl_wintxt/rewardimg", "2");
        Reads("lbl_failtxt/rewardimg", "8");
        Expect(() => Mode.ShowTips);
        Station("born");
        Click("btn_history");
        See("Comforts: 8");
        Station("history");
        Click("BossHistoryView/btn_close");
        Claim("lbl_wintxt", SummoningRules.Prize, 2);
        Claim("lbl_failtxt", SummoningRules.Comfort, 8);

        var born = Mode.CureentRandomBossInfo!.bornBoss;
        Click("btn_into");
        Arrive(SummoningRules.Map);
        MeetBoss(born);
        Push(new SummonBossDamageInfoMsg_47_7 { damageRate = 1234, awardRate = 500 });
        Reads("lab_myHUrt", "12.34%");
        Wait(2);
        Station("fight");
        Open(() => Hero.Fall());
        See("9 s until you are back");
        Until(() => !Hero.IsFallen, 11);
        Gone("s until you are back");
        FellBoss(born);
        Arrive(10000);
        Reads("Damage/Value", "52000");
        Station("spoils");
        Click("SummonBossRewardView/mask");

        OpenBosses("randboss", "left/ScrolView/grid/2");
        Reads("progress_value", "BossRandomView_400");
        Dead("btn_into");
    }

    public void The_window_of_its_own_leads_into_the_fight_too()
    {
        AsVeteran();
        Expect(() => Mode.List_RandomBossInfo != null);
        Open<BossRandomView>();
        See("bossinfo");
        Gone("btn_history");
        Station("window");
        Click("btn_into");
        Closed<BossRandomView>();
        Arrive(SummoningRules.Map);
    }

    public void Who_comes_back_to_a_field_from_the_fight_can_be_stopped()
    {
        AsVeteran(map: Mothwood);
        EnterTheRing();
        Until(static () => BattleMode.Instance.IsHalfAutoSystem, 20);
        FellBoss(Hero.Place!.Beasts[^1].Kind);
        Arrive(Mothwood);
        Click("SummonBossRewardView/mask");
        if (!BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
        Wait(5); // others are born in place of the fallen
        Click("btn_daguai");
        Wait(5);
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);
    }

    public void A_helper_of_the_boss_lights_Auto_neither_for_who_walks_nor_for_who_has_stopped()
    {
        AsVeteran(map: Mothwood);
        Click("btn_daguai");
        EnterTheRing();
        Until(static () => BattleMode.Instance.IsHalfAutoSystem);
        Tap(Here - Vector3.UnitX * 6);
        MeetHelper();
        Expect(static () => AppMap.HeroAi!.IsShouDong);

        Click("btn_daguai");
        MeetHelper();
        Expect(static () => !BattleMode.Instance.IsHalfAutoSystem);

        void MeetHelper()
        {
            const uint wolf = 1006;
            Open(() => Hero.Place!.Spawn(wolf, Hero.Place.Beasts[0].At + Vector2.UnitX));
            Wait(1.5f);
        }
    }

    public void The_bosses_are_asked_for_when_the_level_for_them_is_reached()
    {
        AsBeginner(level: 34);
        Expect(() => Mode.List_RandomBossInfo == null);
        Open(() => Hero.SetLevel(35));
        Expect(() => Mode.List_RandomBossInfo is [{ bornHour: 12, bornMin: 30 }, _, _]);
        Expect(() => !Mode.isShowBossIcon());
        Advance(TimeSpan.FromHours(3.1)); // six past nine in the zone by which that icon goes
        Until(Mode.isShowBossIcon, 70);
    }

    private void EnterTheRing()
    {
        Open<BossRandomView>();
        Click("btn_into");
        Arrive(SummoningRules.Map);
    }

    private static void Opens(SummonBossRewardView view) => view.OpenView(new() { myDamge = 41_200, reward = [Item(100002, 3), Gold(9000), Item(100701)] });

    private void Claim(string prize, uint goods, int count)
    {
        var before = InBag(goods);
        Click($"{prize}/rewardimg");
        Expect(() => InBag(goods), before + count);
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 8);
        Gone($"{prize}/rewardimg");
    }
}
