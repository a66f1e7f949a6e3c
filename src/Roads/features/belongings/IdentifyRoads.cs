namespace Lanternvale.Roads;

public sealed class IdentifyRoads : CraftRoad
{
    private const uint
        EmberBand = 28611,
        StormBand = 28612,
        LearnedStormBand = 28622,
        Lens = 100019,
        Stone = 100080,
        Ribbon = 100092;

    private static PGoods Band => GoodsMode.Instance.EquipDic.Values.First(static piece => piece.goodsId == EmberBand);
    private static string Attributes => GoodsConst.getEquipAttrStr(GoodsConst.GetEquipPGoodsInfoById(IdentifyView.Instance.curEquip!.id)!);

    public void A_piece_is_appraised_and_a_second_opinion_kept()
    {
        AsVeteran(job: 1);
        OpenHub("chb_menu_identify");
        Reads("identify/left/item/num", "0/0");
        Pick(EmberBand);
        Station("first");
        Rises(() => GoodsMode.Instance.GetUpdateEquipFight(Band.id), () => Falls(() => Me.gold, () => Click("identify/left/btn")));
        Opened<EquiptTipsView>();
        Station("appraised");
        CloseTip();
        Click("identify/left/btn");
        Toast("IdentifyView_100");

        Click("chb_menu_gaoji_identify");
        Click("onbag");
        Pick(EmberBand);
        Gone("btn_save");
        Click("identify/left/btn");
        See("btn_save");
        Station("again");
        var proposed = Find<Label>("newAttr/label").Text;
        Expect(() => Attributes != proposed);
        Click("btn_save");
        Expect(() => Attributes, proposed);
        Gone("btn_save");
        Click("left/rm");
        Gone("curAttr/label");
    }

    public void A_missing_lens_is_sought_or_bought()
    {
        AsVeteran(job: 1, stage: static hero =>
        {
            hero.Set(Lens, 0);
            foreach (var other in hero.Goods.InBag.Where(static goods => GoodsConst.IsEquip(goods.goodsId) && goods.goodsId != EmberBand).ToList())
                hero.Goods.Remove(other);
        });
        OpenHub("chb_menu_identify");
        Pick(EmberBand);
        Gone("wanting/btn_get"); // the only piece has left the list, and is there
        Click("identify/left/btn");
        Opened<GoodsGuideToGetView>();
        NotSent("14_20");
        GoodsGuideToGetView.Instance.CloseView();
        Click("left/autoBuy");
        Click("identify/left/btn");
        Confirm("Lens");
        Expect(() => IdentifyPGoods.IsIdentify(Band));
    }

    public void The_best_of_five_brings_the_power_it_promised()
    {
        AsVeteran(job: 1, stage: static hero => hero.Goods.Wear(hero.Goods.InBag.First(static piece => piece.goodsId == SkyCoat)));
        OpenHub("chb_menu_gaoji_identify");
        Expect(() => IdentifyView.Instance.curEquip?.goodsId == SkyCoat);
        Click("btnMulti");
        Click("btnSubmit");
        NotSent("14_34");
        do
        {
            Hero.Give(Item(IdentifyMode.SecondOpinion, 5));
            Falls(() => Me.gold, () => Click("btnIdentify"));
            Wait(0.5f);
        }
        while (IdentifyMode.Instance.MaxAttrsIndex[IdentifyView.Instance.curEquip!.id] == 1 || !IsShown("grid/1/power")); // until rank and position differ
        Click("grid/1");
        Station("five");
        var best = Find<Label>("grid/1/attr").Text;
        var promised = Find<Label>("grid/1/power").Text;
        var before = (long)Me.FightPoint;
        Click("btnSubmit");
        Expect(() => Find<Label>("grid/0/attr").Text, best);
        Expect(() => ((long)Me.FightPoint > before ? WorkCosts.Plenty : WorkCosts.Lacking) + Math.Abs((long)Me.FightPoint - before), promised);
        Gone("grid/1/power");
        Click("btnClose");
        Expect(() => Find<Label>("curAttr/label").Text, best);
    }

    public void What_five_rolls_found_is_kept_when_the_answer_comes_late_or_not_at_all()
    {
        AsVeteran(job: 1, stage: static hero => hero.Goods.Wear(hero.Goods.InBag.First(static piece => piece.goodsId == SkyCoat)));
        var coat = RoleMode.Instance.equipList.Find(static piece => piece.goodsId == SkyCoat)!;
        Open(() => IdentifyControl.Instance.Identify(coat, false, 5));
        Expect(() => IdentifyMode.Instance.CandidatesOf(coat.id).Count, 5);

        OpenHub("chb_menu_gaoji_identify");
        Expect(() => IdentifyView.Instance.curEquip?.id == coat.id);
        var before = IdentifyMode.Instance.CandidatesOf(coat.id);
        Server.Faults.CutsBefore = static message => message is SmeltAppraiseMsg_14_20; // paid, and the answer is lost
        Open(() => IdentifyControl.Instance.Identify(coat, false, 5));
        Until(static () => !AppNet.main.connected, Soon);
        Until(() => IdentifyMode.Instance.CandidatesOf(coat.id) is { Count: 5 } now && now != before && !now[0].list.SequenceEqual(before[0].list), 20);
    }

    public void A_piece_changes_its_element_and_then_its_calling()
    {
        AsVeteran(job: 1, stage: static hero => hero.Give(Item(Stone), Item(Ribbon, 2)));
        OpenHub("chb_menu_equip_zhuanxi");
        Reads("title_bg/title", "IdentifyMainView.Attune");
        Pick(EmberBand);
        Station("element");
        DoubleClick("changejob/left/btn");
        Opened<EquiptTipsView>();
        Expect(() => EquipZhuanXiView.Instance.curEquip!.goodsId, StormBand);
        CloseTip();

        Click("chb_menu_zhuanzhi");
        Pick(StormBand);
        Click("changeCalling/left/btn");
        Opened<EquiptTipsView>();
        Expect(() => EquipZhuanZhiView.Instance.curEquip!.goodsId, LearnedStormBand);
        CloseTip();
        Hero.Set(GoodsConst.GOLD_GOODS_ID, 29_999);
        Expect(() => Me.gold == 29_999);
        Station("calling");
        Click("changeCalling/left/btn");
        NotSent("14_36");
    }

    public void A_locked_tab_springs_back()
    {
        AsVeteran(job: 1, level: 45);
        OpenHub("chb_menu_identify");
        Click("chb_menu_zhuanzhi");
        Toast("50");
        Opened<IdentifyView>();
        Reads("title_bg/title", "IdentifyMainView_100");
    }

    public void A_bound_piece_is_freed()
    {
        AsVeteran(job: 1,
            stage: static hero => hero.Goods.InBag.First(static piece => piece.goodsId == EmberBand).equip[0].appraiseAttr = [new() { type = 1, val = 90, color = 2 }]);
        Open(() => EquiptTipsView.Instance.OpenViewByVo(Band, EquiptTipsState.BagShow, PopupRule.B_ManualRule));
        Click("btn_unbundling");
        Reads("tanchuang1/tip", "Ember Band");
        Station("unbind");
        Falls(() => Holdings.Count(Lens), () => Click("btn_queding"));
        Closed<SmeltUnbindView>();
        Expect(() => Band.bind == 0);
        Open(() => SmeltUnbindView.Instance.OpenView(Band));
        Click("btn_queding"); // a moment after the last one
        NotSent("14_50");
    }

    private static void Opens(SmeltUnbindView view) => view.OpenView(AnyPiece());
    private static void Opens(MultiIdentifyView view) => view.OpenView(AnyPiece());

    private static PGoods AnyPiece() =>
        GoodsMode.Instance.EquipDic.Values.Concat(RoleMode.Instance.equipList).OrderByDescending(IdentifyPGoods.IsIdentify).First();

    private void OpenHub(string tab)
    {
        ClickInMenu("btn_hecheng");
        Click(tab);
        Opened<SimpleBagView>();
    }

    private void CloseTip()
    {
        EquiptTipsView.Instance.CloseView();
        Closed<EquiptTipsView>();
    }
}
