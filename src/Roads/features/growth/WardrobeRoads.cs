namespace Lanternvale.Roads;

[Spared("RoleView/btn_totals", "RoleView/btn_maxStar", Because = "their windows lie over the tabs by which the sweep finds back; the roads press them")]
public sealed class WardrobeRoads : Road
{
    private const uint
        Outfit = TailorRules.HarvestOutfit,
        DuskWings = TailorRules.DuskWings,
        DawnWings = 3021,
        Frame = 4111,
        Bubble = 4211,
        Feather = 420002;

    private static ClosetMode Mode => ClosetMode.Instance;
    private static PWardrobe Look => Mode.getMyWardrobe(Outfit)!;
    private static ClosetView Closet => ClosetView.Instance;
    private static PGoods? Token => GoodsMode.Instance.GetPGoodsByGoodsId(TailorRules.TokenOf(Frame));

    public void Looks_of_every_kind_are_activated_and_worn()
    {
        AsVeteran(job: 1, stage: static hero => hero.Give(Item(TailorRules.TokenOf(Frame)), Item(TailorRules.TokenOf(Bubble))));
        ClickInMenu("btn_renwu");
        Click("RoleView/ckb_soul");
        See("ckb_soul/hhhd");
        Click("btn_operate");
        Toast("ClosetControl_400");
        Expect(() => Me.fashionId == Outfit && Look.isEquip);
        Reads("btn_operate/label", "ClosetChangeView_800");
        Station("outfit");

        Click("worn_fashion");
        Gone("ckb_qianghua");
        Open(() => Hero.Give(Diamonds(1)));
        Wait(0.5f);
        Gone("ckb_qianghua");

        Click("kinds/wing");
        Click("btn_operate");
        Expect(() => Me.WingId, DuskWings);
        Station("wings");
        Click("btn_operate");
        Toast("ClosetControl_500");
        Expect(() => Me.WingId != DuskWings);
        Drag("Panel1/stage", 100, 0);
        var angle = Find<ModelStage>("Panel1/stage").Angle;
        ClickPicture("slot", beside: "Dawn Plumes");
        Gone("ckb_qianghua");
        Expect(() => Find<ModelStage>("Panel1/stage").Display is { GoCloth.ActiveInWorld: true } && Find<ModelStage>("Panel1/stage").Angle == angle && angle != 180);
        Station("turned");
        Expect(() => Find<ModelStage>("Panel1/stage").Display?.Vo?.WingId == DawnWings);
        Click("btn_operate");
        Opened<GoodsGuideToGetView>();
        Expect(() => Rows<SysWardrobeVo>().Count(static look => look.piece != 0 && GoodsGuideToGetView.GetGoodsData(look.piece).Count == 0), 0);
        Click("GoodsGuideToGetView/btn_close");

        Click("kinds/photoframe");
        ActivateAndWear(Frame);
        Expect(() => Me.photoFrameID == Frame);
        Station("frame");
        Click("kinds/bubbles");
        ActivateAndWear(Bubble);
        Expect(() => Hero.Record<ChatRules.Voice>().Bubble == Bubble);
        Station("bubble");

        Click("btn_totals");
        See($"{Mode.GetTotalAttrDic()[PropertyConst.hp]}");
        Station("totals");
        Click("totals/btn_close");
        Open<ClosetSuitView>();
        See("ClosetSuitView_100");
        Station("suits");
    }

    public void What_is_about_to_fade_is_offered_for_renewal_in_town()
    {
        AsVeteran(job: 1, map: 10001, stage: static hero =>
        {
            foreach (var id in (uint[])[Outfit, DawnWings, Frame]) hero.GiveLook(id).expire = hero.Clock.Now + 1800 + id / 10;
        });
        Until(() => Mode.IsOwn(Frame), 5);
        Push(new WardrobeRenewMsg_72_4 { id = Frame }); // it has come to last while it waited
        Hero.SendTo(Hero.World.Places[10000]);
        Arrive(10000);
        Rises(() => Look.expire, () => Confirm("Harvest Coat"));
        Hero.Set(Currency.Diamonds, 0);
        Stays(() => Mode.getMyWardrobe(DawnWings)!.expire, () => Confirm("Dawn Plumes"));
        Refused(No.Diamonds);
        Gone("ClosetMode_300");
    }

    public void Renewal_is_offered_on_signing_in_and_when_the_last_hour_begins()
    {
        AsVeteran(job: 1, stage: static hero => (hero.NeedLook(Outfit).expire, hero.GiveLook(Frame).expire) = (hero.Clock.Now + 1800, hero.Clock.Now + 3630));
        Cancel("Harvest Coat");
        Gone("ClosetMode_300");
        Until(() => IsShown("ClosetMode_300"), 40);
        Rises(() => Mode.getMyWardrobe(Frame)!.expire, () => Confirm(ClosetMode.RowOf(Frame)!.name));
    }

    public void Enchanting_waits_for_its_level()
    {
        AsBeginner(level: 20, stage: static hero => hero.GiveLook(DuskWings + hero.Job - 1));
        Open(UIGuideConst.UI_CLOSET_HUANHUA);
        Click("kinds/wing");
        Click("ckb_qianghua");
        Click("ckb_fumo");
        Toast("30");
        Closed<ClosetFumoView>();
        See("btn_once");
    }

    public void The_mask_comes_off_in_the_fitting_room_and_stays_off()
    {
        AsVeteran(job: 1, stage: static hero =>
        {
            RebirthRules.BeginLife(hero);
            hero.Record<RebirthRules.Lives>().Masks[0].state = 1;
            hero.Record<RebirthRules.Lives>().Masks[0].isOn = 1;
        });
        Open(UIGuideConst.UI_CLOSET_HUANHUA);
        Expect(() => Figure() is { GoMask.ActiveSelf: true });
        Click("ckb_mask");
        Expect(() => Figure() is { GoMask: null or { ActiveSelf: false } });
        Click("RoleView/btn_close");
        Open(UIGuideConst.UI_CLOSET_HUANHUA);
        Wait(1);
        Expect(() => Figure() is { GoMask: null or { ActiveSelf: false } });
        Click("ckb_mask");
        Expect(() => Figure() is { GoMask.ActiveSelf: true });

        RoleDisplay? Figure() => Find<ModelStage>("Panel1/stage").Display as RoleDisplay;
    }

    public void A_faded_look_is_renewed_in_the_fitting_room()
    {
        AsVeteran(job: 1, stage: static hero => hero.NeedLook(Outfit).expire = hero.Clock.Now - 60);
        Open(UIGuideConst.UI_CLOSET_HUANHUA);
        See("ClosetView_3500");
        Click("btn_operate");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("Harvest Coat"));
        Reads("btn_operate/label", "ClosetChangeView_700");
    }

    public void A_look_that_came_as_the_link_broke_is_there()
    {
        AsVeteran(job: 1, stage: static hero => hero.Give(Item(TailorRules.TokenOf(Frame))));
        Until(static () => Token != null, 5);
        LoseAnswer<WardrobeInfoMsg_72_1>(() => Open(static () => GoodsControl.Instance.UseGoods(Token!.id)));
        Expect(() => Mode.IsOwn(Frame));
    }

    public void Stars_raise_a_look_until_it_lasts_and_is_perfect()
    {
        AsVeteran(job: 1, stage: static hero => (hero.NeedLook(Outfit).strenLvl, hero.NeedLook(Outfit).strenExp) = (6, 40));
        Open(UIGuideConst.UI_CLOSET_QIANGHUA);
        Gone("qianghua/desc");
        Push(new GiftStormDayMsg_29_103 { list = [new() { id = 10007, name = "Outfits", time = 600 }] });
        Rises(() => Look.strenExp, () => Click("btn_once"));
        See("qianghua/desc");
        Station("stars");
        Rises(() => Mode.GetClosetBaseAttr(Outfit), () => Click("btn_ten"));
        Toast("ClosetMode_400");
        Expect(() => Mode.isForeverCloset(Outfit));
        See("stars/7/light");
        Click("btn_maxStar");
        Reads("lab_attr1", $"{Mode.GetClosetBaseAttr(Outfit, LookRules.TopStar)}");
        Station("top-star");
        Click("maxStar/btn_close");

        Hero.Set(TailorRules.Thread, 1);
        Reads("cost/count", "1/");
        Click("btn_ten");
        Refused(TailorRules.NoTries);
        Hero.NeedLook(Outfit).strenLvl = 11;
        Hero.NeedLook(Outfit).strenExp = 130;
        Click("ckb_autoBuy");
        Click("btn_once");
        Confirm();
        See("part2/full");
        Dead("btn_once");
        Station("perfect");

        Click("kinds/wing");
        Click("ckb_qianghua");
        Hero.Set(Currency.Gold, 0);
        Expect(() => Me.gold == 0);
        Click("btn_once");
        NotSent("72_5");
    }

    public void Enchanting_keeps_what_is_locked_and_what_is_chosen()
    {
        AsVeteran(job: 1, stage: static hero => hero.Set(Feather, 2));
        Open(UIGuideConst.UI_CLOSET_FUMO);
        Click("btn_enchant");
        Toast("ClosetFumoView_100");
        foreach (var row in (int[])[1, 2, 3, 4]) Click($"fumo/{row}/lock");
        Toast("ClosetFumoView_300");
        Reads("bar/label", "0/5");
        Click("fumo/3/lock");
        ClickPicture("slot", beside: "Paper Feather");
        Click("Enchanting Dust");
        Reads("bar/label", "3/3");
        Click("btn_less", beside: "Paper Feather");
        Click("Paper Feather"); // a second press fills up again
        Reads("bar/label", "3/3");
        Station("chosen");

        var (before, power) = (Look.enchantAttr.ConvertAll(static one => (one.type, one.val)), Mode.GetFightPoint(Look));
        Expect(() => Text("fumo/before"), "");
        Click("btn_enchant");
        Reads("fumo/before", $"was {power}");
        Station("enchanted");
        Expect(() => !Look.enchantAttr.Select(static one => (one.type, one.val)).SequenceEqual(before));
        Expect(() => Look.enchantAttr.Take(2).Select(static one => (one.type, one.val)).SequenceEqual(before.Take(2)));
        Reads("bar/label", "1/3"); // the feathers are used up
        Click("ckb_diamonds");
        Click("Enchanting Dust");
        Toast("ClosetFumoView_800");
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_enchant"));
    }

    public void Infusing_raises_enchantments_and_needs_some()
    {
        AsVeteran(job: 1);
        Open(UIGuideConst.UI_CLOSET_HUANHUA);
        Click("ckb_guanzhu");
        Reads("range", "0.1%~0.5%");
        Click("togs/4");
        Reads("range", "0.5%~3%");
        Rises(() => Mode.GetFightPoint(Look), () => Click("btn_infuse"));
        Reads("rows/0/rate", "%");
        Reads("togs/4/value", "4/2");
        Station("infused");
        Click("kinds/wing");
        Click("ckb_guanzhu");
        Wait(0.5f);
        Click("btn_infuse");
        Toast("ClosetInfuseView_200");
        NotSent("72_7");
    }

    public void What_suits_every_calling_is_activated_here_too()
    {
        const uint goodRobe = 1002;
        AsVeteran(job: 2);
        ClickInMenu("btn_renwu");
        Click("RoleView/ckb_soul");
        ClickPicture("slot", beside: "Good Robe");
        Click("btn_operate");
        Expect(() => Mode.IsOwn(goodRobe));
    }

    private void ActivateAndWear(uint id)
    {
        Expect(() => Closet.curSelectId, id);
        Click("btn_operate");
        Opened<CommonGetTreasureView>();
        Open(() => CommonGetTreasureView.Instance.CloseView());
        Reads("btn_operate/label", "ClosetChangeView_700");
        Click("btn_operate");
    }
}
