using static com.game.module.Advance.AdvancetipsView;

namespace Lanternvale.Roads;

public sealed class AdvanceRoads : TrackRoad
{
    private const uint
        Noon = 500004,
        KeenDrop = 500142,
        IronRation = 500143,
        Remarks = 500144,
        PlainEdge = 44301,
        SilverEdge = 44302,
        SilverWrap = 44002,
        BottledNoon = 2001;

    private static ShenBingMode Mode => ShenBingMode.Instance;
    private static Track Weapon => WeaponTrack.One;

    public void The_weapon_wakes_for_whoever_has_a_dancer()
    {
        AsVeteran(stage: WithoutWeaponAndDancer);
        ClickInMenu("btn_shenbing");
        foreach (var button in (string[])["btn_up", "btn_upauto", "aptitude", "growup"]) Dead(button);
        Gone("btn_rightthing");
        Reads("btn_FirstDay/label", "ShenBingView_2100");
        Click("btn_FirstDay");
        Refused(WeaponTrack.NoDancer);

        GiveDancer();
        See("btn_FirstDay/diam");
        Station("asleep");
        Falls(() => Me.diamond, () => Click("btn_FirstDay"));
        Gone("btn_FirstDay");
        Expect(() => Me.WeaponId, 1u);
        Closed<AdvancetipsView>();
        Rises(() => Mode.Now.Wish, () => Click("btn_up"));
    }

    public void The_main_screen_offers_the_weapon_for_nothing_on_the_next_day()
    {
        AsVeteran(stage: WithoutWeaponAndDancer);
        Gone("btn_ShenBingActive");
        GiveDancer();
        Reads("btn_ShenBingActive/ok", "ShenBingView_2000");
        Advance(TimeSpan.FromDays(1));
        Until(() => Mode.isFree, 20);
        See("btn_ShenBingActive/hhhd");
        Click("btn_ShenBingActive");
        Stays(() => Me.diamond, () => Click("ShenBingView_1700"));
        Expect(() => Mode.Stage, 1u);
        Gone("btn_ShenBingActive");
    }

    public void A_refusal_too_ends_the_waiting_that_a_script_began()
    {
        AsVeteran();
        var code = Track.TooEarly.Code;
        foreach (var reply in (object[])
        [
            new DancerGetAdvanceRewardMsg_124_7 { code = code }, new DancerPutonEquipMsg_124_8 { code = code }, new DancerPutoffEquipMsg_124_9 { code = code },
            new SpellbookGetAdvanceRewardMsg_125_7 { code = code }, new SpellbookPutonEquipMsg_125_8 { code = code }, new SpellbookPutoffEquipMsg_125_9 { code = code },
            new TrumpGrowUpMsg_38_52 { code = code }, new TrumpGetAdvanceRewardMsg_38_54 { code = code },
            new TrumpPutonEquipMsg_38_55 { code = code }, new TrumpPutoffEquipMsg_38_56 { code = code },
        ])
        {
            Open(static () => WaitingView.Instance.OpenView(true, null));
            Push(reply);
            Closed<WaitingView>();
        }
    }

    public void Attempts_fill_the_bar_until_the_items_run_out()
    {
        AsVeteran();
        ClickInMenu("btn_shenbing");
        Station("opened");
        AdvanceOn(Mode);
        Expect(() => Find<Sprite>("stars/1").SpriteName == "star02" && Find<Sprite>("stars/2").SpriteName == "star01");

        Hero.Set(Noon, 5);
        Reads("use/Label", "5/2");
        Click("btn_upauto");
        Reads("use/Label", "1/2");
        See("btn_up");
        Click("btn_up");
        Opened<GoodsGuideToGetView>();
        NotSent("69_2");
    }

    public void Missing_items_are_bought_until_a_new_stage_or_a_refusal_stops_it()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Set(Noon, 0);
            hero.Set(Currency.BoundDiamonds, 0);
        });
        Open(UIGuideConst.UI_ShenBing);
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Falls(() => Me.diamond, () => Confirm("Lump of Noon"));
        Cancel();
        See("btn_up");

        Click("btn_upauto");
        ConfirmForGood("Lump of Noon");
        Until(IsOpen<AdvancetipsView>, 30);
        TakeStageReward(Mode, "stage 4");
        Expect(() => Mode.Now is { Stage: 4, Star: 1, Wish: 0 });
        See("btn_up");

        Hero.Set(Currency.Diamonds, 30);
        Click("btn_upauto");
        Refused(No.Diamonds);
        See("btn_up");
        Gone("btn_stop");
    }

    public void A_pill_that_was_taken_as_the_link_broke_is_counted()
    {
        AsVeteran(stage: static hero => hero.Give(Item(KeenDrop, 5)));
        ClickInMenu("btn_shenbing");
        var taken = Mode.Now.Talent;
        Click("aptitude");
        Click("use");
        Reads("touxiang/zhi/txt", $"{taken + 1}/");
        LoseAnswer<WeaponTalentUpMsg_69_3>(() => Click("use"));
        Reads("touxiang/zhi/txt", $"{taken + 2}/");
    }

    public void A_reward_that_was_taken_while_the_link_was_lost_comes_after_all()
    {
        AsVeteran(stage: static hero => AtTheBrink(hero, Weapon, 3));
        ClickInMenu("btn_shenbing");
        Click("btn_up");
        Opened<AdvancetipsView>();
        var reward = (uint)Mode.StageAt(3)!.Rewards[0][0];
        Rises(() => InBag(reward), () =>
        {
            Hero.Session!.Drop();
            Until(static () => !AppNet.main.connected, Soon);
            Open(static () => AdvancetipsView.Instance.OnUseClick(null));
            Until(static () => AppNet.main.connected, 20);
            Wait(15);
        });
    }

    public void Every_run_is_slow_enough_to_be_stopped()
    {
        const int stage = 6, most = 7;
        (int Panel, Track Track)[] runs =
        [
            (UIGuideConst.UI_GUIDE_WING, WingTrack.One), (UIGuideConst.UI_GUIDE_MOUNT_ADVANCE, MountTrack.One), (UIGuideConst.UI_ShenBing, Weapon),
            (UIGuideConst.UI_GUIDE_Guard, GuardTrack.One), (UIGuideConst.UI_DANCER, DancerTrack.One), (UIGuideConst.UI_SPELLBOOK, SpellbookTrack.One),
            (UIGuideConst.UI_GUIDE_TRUMP_MAIN, TreasureTrack.One),
        ];
        AsVeteran(stage: hero =>
        {
            foreach (var (_, track) in runs)
            {
                Place(hero, track, stage);
                hero.Set(track.StageAt(stage)!.Item, 900);
            }
        });
        foreach (var (panel, track) in runs)
        {
            var (item, need) = (track.StageAt(stage)!.Item, track.StageAt(stage)!.Need);
            Open(panel);
            Click("btn_upauto");
            Wait(1);
            if ((900 - InBag(item)) / need is > most and var made) Fail($"{track.GetType().Name}: {made} attempts in a second");
            Open(static () => ViewManager.CloseAllView(force: true));
            Open(static () => AdvancewishvaluetipsView.Existing?.CloseView());
        }
    }

    public void An_item_that_nobody_sells_stops_the_loop()
    {
        AsVeteran(stage: static hero => hero.Set(Noon, 0));
        Open(UIGuideConst.UI_ShenBing);
        foreach (var page in (byte[])[MallMode.ItemPage, MallMode.BoundPage]) MallMode.Instance.RemoveLimitGoods(page, Noon);
        Click("ckb_danxuan_gou");
        Click("btn_upauto");
        Opened<GoodsGuideToGetView>().CloseView();
        See("btn_up");
    }

    public void No_stage_reward_is_lost()
    {
        AsVeteran(stage: static hero => AtTheBrink(hero, Weapon, 3));
        Open(UIGuideConst.UI_ShenBing);
        Click("btn_up");
        Opened<AdvancetipsView>();

        Weapon.Reach(Hero, 5);
        Push(Weapon.InfoOf(Hero));
        Reads("touxiang/name", "stage 5");
        Expect(() => Weapon.Of(Hero).Claimed is [1, 2, 3]);
        Until(() => Weapon.Of(Hero).Claimed is [1, 2, 3, 4], 17);
        Closed<AdvancetipsView>();

        Weapon.Reach(Hero, 6);
        Push(Weapon.InfoOf(Hero));
        Opened<AdvancetipsView>().CloseView();
        Until(() => Weapon.Of(Hero).Claimed.Contains(5), 17);
    }

    public void What_was_not_claimed_before_leaving_is_paid_on_coming_back()
    {
        AsVeteran(stage: static hero => Place(hero, Weapon, 5));
        Expect(() => Weapon.Of(Hero).Claimed is [1, 2, 3, 4]);
        Expect(() => Mode.StageAt(4)!.Rewards.All(static reward => InBag((uint)reward[0]) >= reward[1]));
    }

    public void Stages_are_browsed_and_a_reached_look_is_worn()
    {
        AsVeteran(stage: static hero => hero.GiveLook(BottledNoon).isEquip = true);
        Open(UIGuideConst.UI_ShenBing);
        Click("btn_rightthing");
        Reads("jieshu", "Mossy");
        Expect(() => Text("row0/addnum"), "253.2");
        foreach (var hidden in (string[])["btn_rightthing", "btn_equip", "row0/linshinum"]) Gone(hidden);
        Station("ahead");

        Click("btn_leftthing");
        Click("btn_leftthing");
        Gone("row0/addnum");
        Click("btn_equip");
        Expect(() => Me.WeaponId == 2 && Me.weaponUrl!.Contains($"{Me.job}0102"));
        Reads("btn_equip/label", "ShenBingView_1300");
        Click("btn_equip");
        Expect(() => Me.WeaponId, Hero.Goods.WornAt(GoodsConst.POS_WEAPON)!.goodsId);
        Click("btn_leftthing");
        Gone("btn_leftthing");
    }

    public void The_last_stage_has_nothing_to_advance()
    {
        AsVeteran(job: 1, stage: static hero => Place(hero, Weapon, 10));
        Open(UIGuideConst.UI_ShenBing);
        See("none");
        foreach (var hidden in (string[])["btn_up", "advancejiangli", "btn_rightthing"]) Gone(hidden);
        Station("highest");
    }

    public void Pills_are_taken_up_to_the_cap()
    {
        AsVeteran(stage: static hero => hero.Give(Item(KeenDrop, 2), Item(IronRation)));
        Open(UIGuideConst.UI_ShenBing);
        TakePills(Mode);

        Click("growup");
        Click("use");
        Opened<GoodsGuideToGetView>().CloseView();
        Click("close");

        Hero.Set(KeenDrop, 2);
        Weapon.Of(Hero).Talent = 14;
        Click("aptitude");
        Click("use");
        Reads("touxiang/zhi/txt", "15/15");
        Click("use");
        Toast("ShenBingTalentTipsView_300");
        NotSent("69_3");
    }

    public void A_skill_is_learned_and_raised_to_the_top()
    {
        AsVeteran(stage: static hero => hero.Give(Item(Remarks, 20)));
        Open(UIGuideConst.UI_ShenBing);
        var health = Value(3);
        See("item4/uptips");
        Click("item4");
        Reads("use/label", "SkilltipsView_1200");
        Station("asleep");
        for (var level = 1; level <= 5; level++)
        {
            Rises(() => Me.Hp, () => Click("use"));
            Reads("grade", $"{level}");
        }
        Click("use");
        Toast("SkilltipsView_1100");
        Click("close");
        Expect(() => Value(3), health + 1000);

        Click("item1");
        Weapon.Of(Hero).Skills[0].val += 4;
        Click("use");
        Refused(Track.Mastered);
    }

    public void Equipment_is_worn_from_the_slot_if_the_stage_allows()
    {
        AsVeteran(stage: static hero => hero.Give(Item(PlainEdge), Item(SilverWrap)));
        Open(UIGuideConst.UI_ShenBing);
        See("Grid/4/jia");
        Gone("Grid/1/jia");
        var attack = Value(0);
        Click("equip/Grid/4");
        Click("btn_wear");
        Reads("btn_wear/label", "ChoiceequipView_200");
        Click("right/btn_close");
        Expect(() => Value(0), attack + 25);
        Gone("Grid/4/jia");

        Click("equip/Grid/1");
        Click("grid/0001");
        Click("btn_wear");
        Refused(Track.TooEarly);
        Click("grid/0000");
        Wait(1);
        Click("btn_wear");
        Expect(() => Mode.Worn.Select(static piece => (int)piece.pos).Order().SequenceEqual([2, 4]));
    }

    public void An_empty_slot_leads_to_where_its_piece_is_sold()
    {
        AsVeteran();
        Open(UIGuideConst.UI_ShenBing);
        Click("equip/Grid/4");
        Click("more");
        Opened<GoodsGuideToGetView>();
        Station("sources");
        Click("Go", beside: "Market");
        Opened<MallShopView>();
        See("For making a point.");
        Station("market");
    }

    public void The_tip_of_a_piece_wears_shows_and_smelts_it()
    {
        AsVeteran(stage: static hero =>
        {
            hero.Give(Item(SilverEdge));
            hero.Goods.Put(hero.Goods.Make(PlainEdge), GoodsConst.REPOS_BAGEQUIP).star = 3;
        });
        ClickInBag(PlainEdge);
        Reads("baseattr/lab_value", "25");
        Reads("addattr/Grid/2", "5");
        Gone("addattr/Grid/3");
        Station("tip");
        Click("Grid/show");
        Confirm("TrumpInfoView_1700");
        Sent("10_50");
        ClickInBag(PlainEdge);
        Click("Grid/use");
        Expect(() => Mode.Worn.Exists(static piece => piece.goodsId == PlainEdge));
        Closed<WingEquipView>();

        ClickInBag(SilverEdge);
        Click("Grid/use");
        Refused(Track.TooEarly);

        ClickInBag(SilverEdge);
        Click("Tidy");
        Closed<WingEquipView>();

        ClickInBag(SilverEdge);
        Click("ronglian");
        Opened<EquipDestroyView>();
    }

    public void A_wish_that_fades_is_counted_down()
    {
        AsVeteran(stage: static hero => Place(hero, Weapon, 5));
        Open(UIGuideConst.UI_ShenBing);
        Reads("advance/Label", "ShenBingView_900");
        Click("btn_up");
        Reads("advance/Label", "23:59:5");
        Click("btn_close");
        Reads("value/time", "23：59：");
        Station("warning");
        Click("use");
        Opened<ShenBingView>();

        Advance(TimeSpan.FromHours(25));
        Reads("advance/Label", "ShenBingView_900");
        Until(() => Find<ProgressBar>("zhi").Value == 0, 30); // a whole day's news comes first
        Click("btn_close");
        Closed<AdvancewishvaluetipsView>();
    }

    private static void WithoutWeaponAndDancer(Hero hero)
    {
        Forget(hero, "weapon");
        Forget(hero, WeaponTrack.Dancer);
    }

    private void GiveDancer()
    {
        DancerControl.Instance.Send_124_10();
        Expect(() => DancerMode.Instance.Stage, 1u);
    }

    private static void Opens(AdvancetipsView view) => view.OpenView(new ShenBingAdvancetipsMode(new WeaponInfoMsg_69_1 { lvl = 2 }));
    private static void Opens(AdvancewishvaluetipsView view) => view.OpenView(30, 120, ServerTime.Instance.Timestamp + 90_000, Tipstype.Wing);
    private static void Opens(WingEquipView view) => view.OpenView(new() { id = 1, goodsId = SilverEdge, star = 5 }, true);
    private static void Opens(ShenBingTalentTipsView view) => view.OpenView(Mode.StageAt(3)!.TalentPill);
    private static void Opens(ShenBingGrowupTipsView view) => view.OpenView(Mode.StageAt(3)!.GrowthPill, (int)KeenDrop);
    private static void Opens(ShenBingSkillTipsView view) => view.OpenView(62411, 1);
    private static void Opens(MountTalentTipsView view) => view.OpenView([500122, 15], Tipstype.Mount);
    private static void Opens(MountGrowupTipsView view) => view.OpenView([500123, 6], 500122, Tipstype.Mount);
    private static void Opens(MountSkillTipsView view) => view.OpenView(62211, 1, Tipstype.Mount);
}
