namespace Lanternvale.Roads;

[Quiet("130_7")]
[Excused("after every press, LostLink with ImpressTreasureView: ImpressTreasure/timeLabel", Because = "its minutes are counted from the last draw")]
public sealed class ImprintsRoads : Road
{
    private const uint Ticket = GoodsConst.IMPRESS_TICKET, Crumb = 620101, Oak = 620107, Crown = 620110;

    private static ImpressMode Mode => ImpressMode.Instance;

    public void An_imprint_is_pressed_in_raised_and_replaced()
    {
        AsVeteran();
        ClickInMenu("btn_change");
        See("chb_Impress/hhhd");
        Click("chb_Impress");
        Reads("FightAwakeLvl", "Stage 4");
        See("ItemAll/7/suo");
        See("ItemAll/4/up");
        Wait(2);
        Station("slots");

        Click("ItemAll/4/icon");
        Reads("lab_page", "1/2");
        Station("bag");
        Click("next");
        Expect(() => Count("bagScrollView/Grid/lv"), 1);
        Click("pre");
        Open(() => Hero.Give(Item(Crumb))); // leaves the chosen slot alone
        Rises(() => Me.FightPoint, () => Click("Grid/bagItem0"));
        Toast("ImpressControl_300");
        Expect(() => Mode.WornBy(1)!.list.Exists(static worn => worn is { pos: 4, goodsId: Crown, lvl: 1 }));

        Click("btn_Up");
        Reads("ItemAll/4/lvl", "Lv2");
        Reads("needExpLabel", "240/120");
        Click("btn_Up");
        Reads("needExpLabel", "120/180");
        Click("btn_Up");
        NotSent("130_4");
        Opened<GoodsGuideToGetView>().CloseView();

        Click("btn_Replace");
        Click("Oak Imprint");
        Expect(() => Mode.BagList.Exists(static goods => goods is { goodsId: Crown, imprintLvl: 3 }) && !Mode.BagList.Exists(static goods => goods.goodsId == Oak));

        Click("Blue Fury");
        Toast("ImpressView_900");
        Expect(() => Mode.CurPFightSpirit.fsLvl, 1);
        Click("Harvest Knight");
        Click("btn_Up");
        Toast("ImpressView_700");
        Station("empty");
        Push(new ImprintPutonMsg_130_6 { fsLvl = 3, pos = 1, imprint = [new() { pos = 1, goodsId = Crumb, lvl = 1 }] });
        Expect(() => Mode.WornBy(2)!.list.Count == 0 && Mode.WornBy(3)!.list.Count == 1);

        Click("btn_ShowAll");
        See("Hearth Imprint");
        Station("kinds");
        Click("AllImpressView/btn_close");
        Open(UIGuideConst.UI_IMPRESSRESOLVE);
        Opened<ImpressResolveView>();
    }

    public void With_every_slot_open_none_is_announced()
    {
        AsVeteran(stage: static hero =>
        {
            SpiritTrack.One.Reach(hero, 5);
            hero.Record<ImprintRules.Imprints>().On(1)[0].lvl = 10;
        });
        Open(UIGuideConst.UI_IMPRESS);
        Reads("Nextproperty", "ImpressView_800");
        Dead("btn_Up");
        Gone("FightAwakeLvl");
        Gone("ItemAll/8/suo");
    }

    public void Spare_imprints_melt_into_essence()
    {
        AsVeteran();
        Open(UIGuideConst.UI_IMPRESSRESOLVE);
        Click("btn_AllResolve");
        Toast("ImpressResolveView_100");
        Click("Grid/resolveItem0");
        Reads("nextFragmentNum", "+20");
        Click("White");
        Click("Green");
        Reads("nextFragmentNum", "+120");
        Station("ticked");
        Click("White");
        Reads("nextFragmentNum", "+80");
        Click("btn_AllResolve");
        Toast("ImpressControl_100");
        Reads("currentFragmentNum", "380");
        Reads("nextFragmentNum", "+0");
        Gone("Fern Imprint");
    }

    public void Chips_buy_an_imprint()
    {
        AsVeteran();
        Open(UIGuideConst.UI_IMPRESS);
        See("chb_exchange/hhhd");
        Click("chb_exchange");
        Station("exchange");
        Click("btn_exchange", beside: "Oak Imprint");
        Opened<CommonNewItemsAlertView>().CloseView();
        Reads("FragmentNum", "20");
        Gone("chb_exchange/hhhd");
        Expect(() => Mode.BagList.Find(static goods => goods.goodsId == Oak)!.count, 2);
        Click("btn_exchange", beside: "Oak Imprint");
        Refused(ImprintRules.NoChips);
        Reads("FragmentNum", "20");
    }

    public void A_guided_draw_closes_by_itself()
    {
        AsVeteran();
        Open<ImpressTreasureView>();
        See("btn_one");
        GuideModel.Instance.IsShowGuide = true;
        Click("btn_one");
        Wait(4);
        Expect(IsOpen<ImpressTreasureView>);
        Closed<ImpressTreasureView>(seconds: 2);
    }

    public void One_draw_is_free_and_ten_take_tickets()
    {
        AsVeteran(stage: static hero => hero.Set(Ticket, 9));
        Expect(() => !GoodsMode.Instance.GetEquipListInBag().Exists(static goods => goods.goodsId == Ticket));
        Open(UIGuideConst.UI_IMPRESS);
        Click("btn_draw");
        Reads("btn_one/label", "ImpressTreasureView_300");
        Station("free");
        Stays(() => InBag(Ticket), () => Rises(() => Mode.ChipNum, () => Click("btn_one")));
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>(seconds: 8);
        Reads("timeLabel", "07:59");
        Station("counting");

        var held = Mode.BagList.Sum(static goods => goods.count);
        Click("btn_ten");
        Opened<CommonNewItemsAlertView>();
        Reads("item_name_1", "Imprint Chip");
        Strip("drawn", 1);
        Closed<CommonNewItemsAlertView>(seconds: 12);
        Expect(() => Mode.BagList.Sum(static goods => goods.count), held + 10);
        Reads("numLabel", "0");
        Click("btn_one");
        Opened<GoodsGuideToGetView>();
        NotSent("130_9");
        Click("Go", beside: "Market");
        See("Good for one draw");
    }
}
