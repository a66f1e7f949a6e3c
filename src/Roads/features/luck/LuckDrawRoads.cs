namespace Lanternvale.Roads;

public sealed partial class LuckDrawRoads : Road
{
    private static LuckDrawMode Mode => LuckDrawMode.Instance;

    public void The_armoury_draws_for_free_by_ticket_and_ten_at_the_special_price()
    {
        AsVeteran();
        See("btn_zhenbaoge/hhhd");
        Reads("btn_zhenbaoge/value", "01:59");
        Click("btn_zhenbaoge");
        Station("elves");
        Click("function/2");
        Reads("freetime", "LuckDrawView_600");
        Reads("specialPrice", "54");
        Station("armoury");

        Stays(() => Hero.Count(Currency.Diamonds), () => Click("btn_one"));
        Strip("single", 3.2f);
        SitThrough(() => IsShown("btn_ok"));
        Expect(() => Find<ItemContainer>("once/item").GoodsId, Mode.RewardList[0].id);
        Reads("onePrice", "X1");
        Reads("freetime", "23:59");
        Station("single");

        Falls(() => Hero.Count(LuckDrawRules.TrunkTicket), () => Click("btn_again"));
        SitThrough(() => IsShown("btn_ok"));
        Press(Key.Back);
        Reads("zhenbaoquan", "1");

        var diamonds = Hero.Count(Currency.Diamonds);
        Click("btn_ten"); // asks nothing
        Strip("ten", 5.5f);
        SitThroughRing();
        Expect(() => diamonds - Hero.Count(Currency.Diamonds) == 54);
        Station("ten");
        Click("btn_ok");
        Gone("specialPrice");
    }

    public void Quick_clicks_on_another_ten_pay_once()
    {
        AsVeteran();
        Click("btn_zhenbaoge");
        Click("btn_ten");
        Click("ckb_danxuan_gou");
        var diamonds = Hero.Count(Currency.Diamonds);
        Confirm();
        var price = diamonds - Hero.Count(Currency.Diamonds);
        SitThroughRing();
        DoubleClick("btn_again");
        Click("btn_again");
        Click("btn_ok"); // too early
        Expect(() => diamonds - Hero.Count(Currency.Diamonds), 2 * price);
        SitThroughRing();
    }

    public void While_one_draw_waits_no_other_is_paid_for()
    {
        AsVeteran();
        Click("btn_zhenbaoge");
        Click("function/2");
        var (free, ten) = (Trip.Hand.Reach(new Wanted("btn_one")), Trip.Hand.Reach(new Wanted("btn_ten")));
        Trip.Practice.IsStalled = true;
        Stays(() => Hero.Count(Currency.Diamonds), () =>
        {
            Trip.Hand.Click(free);
            Trip.Hand.Click(ten);
            Trip.Practice.IsStalled = false;
            SitThrough(() => IsShown("btn_ok"));
        });
    }

    public void The_prizes_can_be_looked_at_and_the_score_is_spent()
    {
        AsVeteran();
        Click("btn_zhenbaoge");
        Click("btn_rule");
        Expect(() => Find<Toggle>("toggleMoney/elf").Value);
        Click("toggleMoney/equip");
        See("Radiant Ruby");
        Station("preview");
        Click("btnClose");

        Click("btn_exchange");
        Reads("myScore", "260");
        Station("shop");
        Click("items/grid/4");
        Stays(() => Mode.ChoujiangScore, () => Confirm("Sun Stone"));
        Refused(LuckDrawRules.LowScore);
        Click("items/grid/3");
        Rises(() => Hero.Count(LuckDrawRules.StumpTicket), () => Confirm());
        Reads("myScore", "110");
        Click("btnClose");
        Click("btn_close");

        Open(() => CommonMode.Instance.OpenGoodsGuidePanel(UIGuideConst.UI_TaoBaoJiFen, null, LuckDrawRules.TrunkTicket, new(0, 0)));
        Confirm("Trunk Ticket");
        Push(new ChoujiangShopMsg_33_7 { list = Mode.listExchangeInfo });
        Gone("Spend your score");
    }

    public void After_a_free_elf_draw_the_next_is_paid_and_needs_the_diamonds()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.Diamonds, 59));
        Click("btn_zhenbaoge");
        Reads("freetime", "3/3");
        Click("btn_one");
        SitThrough(() => IsShown("btn_ok"));
        Click("btn_again");
        Confirm("MallPuyView_500");
        See("GoodsConst_800");
        NotSent("33_2");
        Cancel();
        Reads("freetime", "00:09:");

        Click("function/4");
        Station("imprints");
        Click("ckb_jumpanima");
        Rises(static () => ImpressMode.Instance.BagList.Sum(static goods => goods.count), () => Click("btn_one"));
        Opened<CommonNewItemsAlertView>();
        Closed<LuckDrawTipsView>();
    }

    public void Another_elf_can_be_bought_although_a_free_one_is_due()
    {
        AsVeteran();
        Click("btn_zhenbaoge");
        Click("btn_one");
        SitThrough(() => IsShown("btn_ok"));
        Advance(TimeSpan.FromMinutes(10));
        Until(static () => DrawPool.Elf.IsFree, 10);
        Click("btn_again");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("MallPuyView_500"));
    }

    public void The_free_elves_of_a_new_day_are_known_in_the_open_window()
    {
        AsVeteran(stage: static hero => hero.Daily("luckdraw.3", 3).Use(3));
        Click("btn_zhenbaoge");
        Gone("3/3");
        Advance(TimeSpan.FromHours(24));
        Reads("freetime", "3/3");
        Stays(() => Hero.Count(Currency.Diamonds), () => Click("btn_one"));
    }

    public void A_new_day_asks_how_the_free_draws_stand()
    {
        AsVeteran();
        Advance(TimeSpan.FromHours(24));
        Sent("33_1");
    }

    public void The_soul_chest_fills_the_ring_while_it_is_open()
    {
        AsVeteran();
        Click("btn_zhenbaoge");
        Click("function/5");
        Reads("onePrice", "80");
        Station("chest");
        Click("btn_ten");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm());
        Click("btn_ok"); // too early
        SitThrough(() => IsShown("icon/0"));
        Station("ring");
        SitThrough(() => IsOpen<MoneyView>() && Find<RotationTween>("pic2").Duration == 1);
        Click("btn_ok");
        Click("btn_close");

        Hero.Record<LuckDrawRules.Draws>().IsChestShut = true;
        Click("btn_zhenbaoge");
        Click("function/5/5");
        Toast("LuckDrawView_1500");
    }

    public void Another_soul_chest_shows_its_prizes_in_the_open_window_and_none_closes_the_tab()
    {
        AsVeteran();
        Click("btn_zhenbaoge");
        Click("function/5");
        var chests = Mode.HunXiaInfo;
        chests.list.ForEach(static chest => chest.todayHot = [RadiantRuby]);
        Push(chests);
        Expect(() => Find<ItemContainer>("right/items/0").GoodsId, RadiantRuby);
        Gone("right/items/1");
        Push(new ChoujiangSoulChestInfoMsg_33_3 { list = [] });
        Expect(() => Find<Toggle>("function/3").Value);
    }

    public void A_pool_asks_once_when_its_free_draw_is_due()
    {
        AsBeginner();
        for (var i = 0; i < 3; i++) Push(new ChoujiangInfoMsg_33_1 { diamFreeCd = 2 });
        var answers = 0;
        Mode.dataUpdated += (_, code) => answers += code == LuckDrawMode.UPDATE_LUCKDRAW_INFO ? 1 : 0;
        Wait(4);
        Expect(() => answers, 1);
    }

    public void A_script_shows_the_ranking()
    {
        AsVeteran();
        Open(() => Opens(LuckDrawRankView.Instance));
        Reads("rank2/money", "2400");
        Gone("rank3");
        Reads("lbl_time", "01：02：0");
        Station("ranking");
        Wait(10);
        Reads("lbl_time", "01：01：5");
    }

    private static void Opens(LuckDrawRankView view)
    {
        view.LoadedCallBackFunc = static () => Mode.GetRankData(433021, 3725, 2400, "Odette",
            [new() { pos = 1, name = "Odette", diam = 5200 }, new() { pos = 2, name = MeVo.instance.Name!, diam = 2400 }]);
        view.OpenView();
    }

    private void Opens(LuckDrawTipsView view)
    {
        Mode.RewardList = [new() { id = 100163, num = 1 }];
        view.OpenView((byte)LuckDrawMode.Type.Equip);
        Wait(3);
    }

    private void Opens(HunXiaRewardView view)
    {
        view.OpenView([new() { id = 100163, num = 1 }, new() { id = 100002, num = 3 }]);
        Wait(4);
    }

    private void SitThroughRing()
    {
        SitThrough(() => IsShown("icon/0") && Find<RotationTween>("pic2").Duration == 1);
        for (var i = 0; i < Mode.RewardList.Count; i++) Expect(() => Find<ItemContainer>($"icon/{i}").GoodsId, Mode.RewardList[i].id);
    }

    /// <summary>Waits for the end of a reveal, and sends its showcases away.</summary>
    private void SitThrough(Func<bool> isOver) => Until(() =>
    {
        if (CommonGetTreasureView.Existing is { IsOpened: true, gameObject: not null } showcase) showcase.CloseView();
        return isOver();
    }, 20);
}
