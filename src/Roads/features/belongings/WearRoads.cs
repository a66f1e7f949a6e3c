namespace Lanternvale.Roads;

public sealed partial class WearRoads : Road
{
    private const uint
        PlainPole = 20000,
        BluePole = 37101,
        PurplePole = 37111,
        TwoStarPole = 37121,
        BlueCoat = 37103,
        OrangeCoat = 37133,
        BlueWand = 37201;
    private const uint BlueRing = 22006, BlueHood = 22002, UnknownCoat = 23003, ThreeStarCoat = 23103;

    public void A_better_piece_is_put_on_after_three_seconds_and_then_the_next()
    {
        Undressed();
        Hero.Give(Item(BlueCoat));
        Hero.Give(Item(PlainPole), Item(BluePole), Item(PlainPole), Item(BlueWand));
        Reads("EquipPutOnView/name", "Gatekeeper's Pole");
        Expect(() => EquipPutOnMode.Instance.tipsEquipList.Count, 2);
        Reads("btn_equip/label", "(2)");
        var (before, gain) = (Me.FightPoint, Find<Label>("anchor/att").Text);
        Station("better");
        Reads("EquipPutOnView/name", "Gatekeeper's Coat");
        Expect(() => Hero.Goods.WornAt(GoodsConst.POS_WEAPON)?.goodsId == BluePole && $"{Me.FightPoint - before}" == gain);
        Click("btn_equip");
        Closed<EquipPutOnView>();
        Expect(() => Hero.Goods.Worn.Count, 2);

        Open(() => Equip1Control.Instance.requestTakeOffEquip(Hero.Goods.WornAt(GoodsConst.POS_WEAPON)!.id, Me.EquipSet));
        Toast("ClosetControl_100");
        Click("EquipPutOnView/btn_close");
        Wait(4);
        NotSent("5_6");
    }

    public void A_card_that_has_waited_offers_nothing_that_is_worn_by_now()
    {
        Undressed();
        Open<MailView>();
        Hero.Give(Item(BluePole));
        Expect(() => EquipPutOnMode.Instance.tipsEquipList.Count, 1);
        var pole = EquipPutOnMode.Instance.tipsEquipList[0];
        Open(() => Equip1Control.Instance.requestTakeOnEquip(pole.id, GoodsMode.EQUIP_BAG_REPOS, Me.EquipSet));
        Expect(() => RoleMode.Instance.getEquipById(pole.id) != null);
        Click("MailView/btn_close");
        Until(() => EquipPutOnMode.Instance.tipsEquipList is [], 6);
        var leftBehind = UIEvents.At(new Vector2(App.Graphics.Width / 2f - 125 * UIRoot.PixelsPerUnit, App.Graphics.Height / 2f));
        Expect(() => leftBehind == null); // nobody has seen the card
        NotSent("5_6");
    }

    public void What_a_piece_would_make_of_the_power_grows_with_the_hero()
    {
        AsVeteran(level: 60);
        Hero.Give(Item(BluePole));
        var piece = Hero.Goods.InBag.First(static piece => piece.goodsId == BluePole).id;
        Expect(() => GoodsMode.Instance.GetUpdateEquipFight(piece) > 0);
        Rises(() => GoodsMode.Instance.GetUpdateEquipFight(piece), () => Hero.SetLevel(Hero.Level + 1));
    }

    public void Better_gear_comes_in_a_dungeon_also_while_an_offer_waits_outside()
    {
        const uint casket = 410021, cellars = 20011;
        Undressed();
        Hero.Give(Item(casket));
        See("GoodsMindUseView/btn_use");
        Hero.SendTo(new PracticeServer.Map.Spot(cellars));
        Arrive(cellars);
        Gone("GoodsMindUseView/btn_use");
        Hero.Give(Item(BluePole));
        Opened<EquipPutOnView>();
    }

    public void Nothing_is_put_on_that_is_broken_or_comes_while_the_bag_is_open()
    {
        Undressed();
        Hero.Give(Item(BluePole));
        Opened<EquipPutOnView>();
        Hero.Give(Item(PurplePole));
        Hero.Goods.InBag.Single(static piece => piece.goodsId == PurplePole).durability = 0;
        Closed<EquipPutOnView>();
        Expect(() => Hero.Goods.WornAt(GoodsConst.POS_WEAPON)?.goodsId == BluePole);

        OpenBag();
        Hero.Give(Item(BlueCoat));
        Wait(5);
        NotSent("5_6");
        Expect(() => EquipPutOnMode.Instance.tipsEquipList.Count, 0);
    }

    public void An_unknown_piece_leads_to_the_appraiser_until_the_player_has_had_enough()
    {
        Undressed();
        Hero.Give(Item(UnknownCoat));
        Reads("EquipIdentifyView/name", "Stargazer's Coat");
        Station("unknown");
        Click("btn_equip");
        Opened<IdentifyMainView>().CloseView();

        Hero.Give(Item(UnknownCoat));
        Click("ckb_danxuan_gou");
        Until(() => !IsOpen<EquipIdentifyView>(), 11);
        Hero.Give(Item(UnknownCoat));
        Wait(1);
        Expect(() => !IsOpen<EquipIdentifyView>());
    }

    public void What_comes_back_from_the_body_is_not_new()
    {
        Undressed();
        Hero.Give(Item(UnknownCoat));
        Click("EquipIdentifyView/btn_close");
        var coat = Hero.Goods.InBag.Single(static piece => piece.goodsId == UnknownCoat).id;
        Open(() => Equip1Control.Instance.requestTakeOnEquip(coat, GoodsMode.EQUIP_BAG_REPOS, Me.EquipSet));
        Expect(() => RoleMode.Instance.getEquipById(coat) != null);
        Open(() => Equip1Control.Instance.requestTakeOffEquip(coat, Me.EquipSet));
        Toast("ClosetControl_100");
        Wait(4);
        Expect(() => !IsOpen<EquipIdentifyView>());
    }

    public void A_leap_of_levels_tells_the_first_four_things_that_it_opens()
    {
        WithAdvice();
        AsBeginner(level: 9);
        Hero.SetLevel(20);
        Reads("RoleUpgradeTip/name", "Strengthening\n");
        StartLoadingView.Instance.OpenView();
        Gone("RoleUpgradeTip/name");
        StartLoadingView.Instance.CloseView();
        Station("level");
        foreach (var next in (string[])["Pets", "Mounts", "Guilds"])
        {
            Click("btn_know");
            Reads("RoleUpgradeTip/name", next);
        }
        Click("btn_know");
        Closed<RoleUpgradeTip>();
    }

    public void A_card_does_not_hide_the_hero_at_the_left_side_of_a_map_and_counts_on_to_the_next()
    {
        WithAdvice();
        AsBeginner(map: 10000, level: 9, stage: static hero => (hero.X, hero.Y) = (36, 19));
        Hero.SetLevel(10);
        See("RoleUpgradeTip/btn_know");
        Station("left");
        var head = Camera.Main!.WorldToScreen(Here + Vector3.UnitY);
        Expect(() => UIEvents.At(new(head.X, head.Y)) == null);
        Wait(6);
        Hero.SendTo(new PracticeServer.Map.Spot(10001));
        Arrive(10001);
        See("RoleUpgradeTip/btn_know");
        Closed<RoleUpgradeTip>();
    }

    public void A_card_and_the_offer_to_wake_something_take_turns()
    {
        WithAdvice();
        AsBeginner(level: 41);
        Hero.SetLevel(42);
        var (hadCard, hadOffer) = (false, false);
        for (var seconds = 0f; seconds < 30 && !(hadCard && hadOffer); seconds += 0.1f)
        {
            Wait(0.1f);
            if (IsShown("RoleUpgradeTip/name") && IsOpen<MainActiveThingView>()) Fail("the card lies over the offer");
            hadCard |= IsShown("RoleUpgradeTip/name");
            hadOffer |= IsOpen<MainActiveThingView>();
        }
        Expect(() => hadCard && hadOffer);
    }

    public void What_a_level_has_opened_is_told_outside_the_dungeon()
    {
        WithAdvice();
        AsBeginner(map: 20001, level: 9);
        Hero.SetLevel(10);
        Wait(5);
        Expect(() => !IsOpen<RoleUpgradeTip>());
        Hero.SendBack();
        Reads("RoleUpgradeTip/name", "Strengthening");
        Open<ChatView>();
        Gone("RoleUpgradeTip/name");
        Wait(11);
        Click("ChatView/btn_close");
        Reads("RoleUpgradeTip/name", "Strengthening");
    }

    public void Blue_loot_vanishes_while_the_hero_fights_alone_but_rings_stay()
    {
        AsVeteran(map: 10001, stage: EmptyBag);
        SystemSettingMode.Instance.sysAutoDestroy1 = true;
        Hero.Give(Item(BlueHood), Item(BlueRing), Item(PurplePole));
        Wait(3);
        NotSent("14_5");
        Click("btn_daguai");
        Until(() => BattleMode.Instance.IsHalfAutoSystem);
        Hero.Give(Item(BlueWand));
        Until(() => InBag(BlueHood) == 0, 20);
        Expect(() => InBag(BlueWand) == 0 && InBag(BlueRing) > 0 && InBag(PurplePole) > 0 && !IsOpen<CommonNewItemsAlertView>());
    }

    public void What_is_offered_is_not_taken_apart()
    {
        Undressed();
        var settings = SystemSettingMode.Instance;
        settings.sysAutoDestroy1 = settings.sysAutoDestroy2 = settings.sysAutoDestroy3 = settings.sysAutoDestroy4 = true;
        Hero.SendTo(Hero.World.Places[10001]);
        Arrive(10001);
        Click("btn_daguai");
        Until(() => BattleMode.Instance.IsHalfAutoSystem);
        Hero.Give(Item(UnknownCoat), Item(BluePole), Item(BlueCoat));
        Wait(6);
        Expect(() => (InBag(UnknownCoat), InBag(BluePole), InBag(BlueCoat)), (1, 1, 1));
        Until(() => Hero.Goods.Worn.Count == 2, 20); // one card after the other
    }

    private void Undressed()
    {
        WithAdvice();
        AsBeginner(job: 1, level: 50, stage: static hero =>
        {
            EmptyBag(hero);
            foreach (var piece in hero.Goods.Worn.ToList()) hero.Goods.Remove(piece);
        });
    }

    private static void EmptyBag(Hero hero)
    {
        foreach (var piece in hero.Goods.InBag.Where(static goods => GoodsConst.IsEquip(goods.goodsId)).ToList()) hero.Goods.Remove(piece);
    }

    private void Opens(RoleUpgradeTip view)
    {
        WithAdvice();
        view.CheckAndOpenTip(9, 20);
    }

    private static void Opens(EquipDestroyView view) => view.OpenView(isOpenBag: false);

    private void Opens(EquipIdentifyView view) => view.OpenView(Gain(UnknownCoat));

    private void Opens(EquipPutOnView _)
    {
        if (Hero.Goods.WornAt(GoodsConst.POS_WEAPON) is { } finer) Hero.Goods.Remove(finer);
        EquipPutOnMode.Instance.AddBetterEquip(Gain(BluePole)); // a purple one would have to be appraised first
    }

    private PGoods Gain(uint kind)
    {
        WithAdvice();
        Hero.Give(Item(kind));
        Expect(() => InBag(kind) > 0);
        return GoodsMode.Instance.GetSameGoodsIdListByGoodsId(kind)[^1];
    }
}
