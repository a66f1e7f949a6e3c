namespace Lanternvale.Roads;

/// <summary>The panels about goods that other features open.</summary>
[Excused("GoodsDetailView/background/Grid/btn_compound is lost: GoodsDetailView/", Because = "each opening begins with a full stack")]
public sealed class GoodsRoads : Road
{
    private const uint Whetstone = 100001, Draught = 101030, BellSliver = 420005, Cellars = 20011;

    public void Sources_lead_to_where_a_thing_is_found()
    {
        AsBeginner(level: 10);
        Open(() => GoodsGuideToGetView.Instance.OpenTheView(Whetstone));
        See("Hard Dungeons");
        Expect(() => Count("btn_go"), 2); // two of the four are above the hero's level
        Station("sources");
        Click("btn_go", beside: "Chapter Dungeons");
        Closed<GoodsGuideToGetView>();
        Opened<CopyView>();

        Open(() => GoodsGuideToGetView.Instance.OpenTheView(Whetstone));
        Click("btn_go", beside: "Market");
        Opened<MallView>();
        Expect(() => MallView.Instance.buyView.plGoods?.id, Whetstone);
        Station("offer");
        Expect(() => string.Join(' ', Rows<SysGuideProduct>().Select(static row => row.unikey)
            .Where(static id => id >= 1000 && !IsCutForOthers(id) && IsPromisedButNotSold(id))), "");

        Open(() => GoodsGuideToGetView.Instance.OpenTheView(100022));
        See("GoodsGuideToGetView_600");
        Station("none");
    }

    public void A_gem_leads_to_the_lesser_ones_that_it_is_made_of()
    {
        const uint chipped = 100156, rough = 100161, polished = 100162;
        AsBeginner(stage: static hero => hero.Give(Item(chipped, 3)));
        Open(() => GoodsGuideToGetView.Instance.OpenTheView(polished));
        Click("btn_go", beside: "Combine Lesser Ones");
        Toast("CommonMode_100");

        Open(() => GoodsGuideToGetView.Instance.OpenTheView(rough));
        Click("btn_go", beside: "Combine Lesser Ones");
        See("btn_compound/Arrow");
        Station("material");
        Rises(() => InBag(rough), () => Click("btn_compound"));
    }

    public void A_fragment_lists_its_dungeons()
    {
        AsVeteran();
        Hero.Give(Item(BellSliver));
        Click("GoodsMindUseView/btn_use");
        Opened<GoodsSourceView>();
        Expect(() => Count("gr_list/fbicn"), 2);
        Station("dungeons");
        Click("btn_fight", nth: 0);
        Opened<CopyDetailView>();
        Station("details");
        Click("CopyDetailView/btn_close");
    }

    public void A_fragment_that_no_dungeon_leaves_speaks_for_itself()
    {
        AsVeteran();
        Open(() => GoodsSourceView.Instance.OpenView(420002));
        See("Festivals give them away.");
        Station("none");
        Click("GoodsSourceView/btn_close");
        Closed<GoodsSourceView>();
    }

    public void A_quick_purchase_is_counted_or_makes_itself()
    {
        AsBeginner(stage: static hero => hero.Set(Currency.Gold, 2000));
        Open(() => Offer(byItself: 0));
        Click("btn_m");
        Reads("num/input", "11/99");
        Station("eleven");
        Click("btn_buy");
        Expect(() => (InBag(Whetstone), Me.gold), (11, 1120ul));

        Open(() => Offer(byItself: 3));
        Reads("btn_buy", "FastBuyView_100");
        Station("by itself");
        Wait(4);
        Expect(() => InBag(Whetstone), 14);

        Open(() => Offer(byItself: 1));
        Click("btn_d");
        Stays(() => InBag(Whetstone), () => Wait(6));
        Opened<FastBuyView>();
    }

    public void Each_kind_of_treasure_is_put_on_show()
    {
        AsVeteran();
        (byte Kind, uint Id, string Line)[] kinds =
        [
            (1, 201, "200"), (2, 70001, "1100"), (2, 1, "1100"), (3, 50011, "1000"), (4, First<SysGuardAdvance>(), "1500"), (5, 1001, "1600"),
            (6, 1, "1200"), (7, First<SysElfVo>(), "400"), (8, 1, "500"), (9, First<SysDancerAdvanceVo>(), "1300"), (10, First<SysSpellbook>(), "1400"),
            (11, 22014, "600"), (12, 3, "900"), (12, 10002, "900"), (13, 4101, "700"), (14, 4201, "800"),
        ];
        foreach (var (kind, id, line) in kinds)
        {
            Push(new GoodsTreasurePopUpMsg_5_28 { type = kind, id = id });
            Reads("lab_type", $"CommonGetTreasure_{line}");
            Expect(() => Text("info/name") != "");
            Wait(1);
            Expect(() => CommonGetTreasureView.Instance.FindChild("info/pet/modelContainer")!.Children.Count, kind <= 10 ? 1 : 0);
            Station($"{kind}-{id}");
            Click("CommonGetTreasureView/btn");
            Closed<CommonGetTreasureView>();
        }

        foreach (var (kind, id, _) in kinds[..2]) Push(new GoodsTreasurePopUpMsg_5_28 { type = kind, id = id });
        Reads("lab_type", "CommonGetTreasure_200");
        Click("CommonGetTreasureView/btn");
        Reads("lab_type", "CommonGetTreasure_1100"); // it has waited for its turn
        Closed<CommonGetTreasureView>(seconds: 16);

        var told = 0;
        Open(() => CommonGetTreasureView.Instance.OpenGetSpecialFromChoujiang(new() { id = 100095 }, 3, () => told++, true, true));
        Station("prize");
        Click("CommonGetTreasureView/btn");
        Expect(() => told, 1);
        Open(() => CommonGetTreasureView.Instance.OpenGodWeapon(null));
        Reads("info/name", Row<SysWardrobeVo>(1001).name); // the gift is shown before anybody has looked at the offer
        Wait(1);
        Station("first purchase");
        Stays(() => told, () => Click("CommonGetTreasureView/btn"));
    }

    public void The_shade_of_a_growing_alert_covers_the_screen_from_the_start()
    {
        AsBeginner();
        var alert = CommonNewItemsAlertView.Instance;
        Opens(alert);
        Until(() => alert is { IsOpened: true, transform.LocalScale.X: > 0.1f and < 0.6f }, Soon);
        var shade = alert.gameObject!.Get<Sprite>("mask")!;
        Expect(() => shade.Alpha < 1 && MathF.Abs(shade.Transform.LocalScale.X * alert.transform!.LocalScale.X - 1) < 0.01f);
        Strip("coming", 0.5f);
        Expect(() => shade.Alpha, 1f);
    }

    public void Rewards_are_told_as_the_server_wants_them_told()
    {
        AsBeginner();
        Push(new RoleExpBuffMsg_3_52 { worldLvl = 40, addPercent = 5000 });
        Reward(3, Exp(100), Item(Whetstone, 2));
        Toast("×150,Whetstone×2");
        Reward(4, Item(Whetstone, 2));
        Toast("WhetstoneX1");
        Closed<CommonNewItemsAlertView>();

        Reward(1, Item(Whetstone));
        Reads("win/title", "GoodsControl_900");
        Gone("win/LoveTask");
        Station("guild");
        Closed<CommonNewItemsAlertView>();
        Reward(5, Item(Whetstone));
        See("win/LoveTask");
        Gone("win/title");
        Station("love");

        void Reward(ushort type, params PGoodsSimple[] goods) => Push(new GoodsRewardPopUpMsg_5_21 { type = type, reward = [.. goods] });
    }

    public void Rewards_that_follow_each_other_have_titles_of_their_own()
    {
        AsBeginner();
        Push(new GoodsRewardPopUpMsg_5_21 { type = 1, reward = [Item(Whetstone, 2)] });
        Reads("CommonNewItemsAlertView/win/title", "Guild task");
        Push(new GoodsRewardPopUpMsg_5_21 { reward = [Item(Draught)] });
        Wait(0.6f);
        Click("CommonNewItemsAlertView/mask");
        Wait(0.3f);
        See("CommonNewItemsAlertView/mask");
        Gone("CommonNewItemsAlertView/win/title", seconds: 0);
    }

    public void The_list_of_rewards_waits_for_a_new_pet()
    {
        AsBeginner(level: 20, stage: static hero => hero.Give(Item(410008)));
        ClickInBag(410008);
        Click("btn_use");
        Opened<CommonGetTreasureView>();
        Expect(() => !IsOpen<CommonNewItemsAlertView>());
        Click("CommonGetTreasureView/btn");
        See("Lamp Egg");
        Closed<CommonNewItemsAlertView>();
        Opened<GoodsView>();
    }

    public void Prizes_do_not_wait_for_a_pet_that_the_draw_does_not_show()
    {
        AsBeginner(level: 20);
        Open<LuckDrawView>();
        Open(static () => CommonNewItemsAlertView.Instance.Show([Rewards.One(430003, 1)]));
        See("Lamp Egg");
    }

    public void A_pet_an_outfit_and_a_mount_are_turned()
    {
        AsBeginner(job: 2, stage: static hero => hero.Give(Item(420003), Item(430002), Item(420004)));
        foreach (var goodsId in (uint[])[420003, 420004, 430002])
        {
            ClickInBag(goodsId);
            Click("btn_sell");
            var stage = Find<ModelStage>("rolebackgroundl");
            Expect(() => stage.Model != null);
            var before = stage.Model!.Transform.Rotation;
            Drag("rolebackgroundl", 40, 0);
            Expect(() => stage.Model!.Transform.Rotation != before);
            Station($"{goodsId}");
            Expect(() => stage.Display!.GoCloth!.Children.Any(static part => part.ActiveSelf), goodsId != 420004);
            Click("GoodsDetailView/btn_close");
            Closed<ModelPreview>();
        }
    }

    public void Five_cheers_are_bought_and_a_draught_is_drunk()
    {
        AsVeteran(map: Cellars);
        Open(() => Opens(GoodsUseView1.Instance));
        for (var times = 1; times <= 5; times++)
        {
            Falls(() => Me.gold, () => Click("btn_guwu"));
            Reads("toggle1/num", $"{times} of 5");
            Wait(0.5f);
        }
        Expect(() => MapMode.Instance.hurtAdd == 5000 && Find<Toggle>("toggle2").Value);
        Click("toggleAuto");
        Station("cheered");
        Click("toggle1");
        Click("btn_guwu");
        Toast("GoodsUseView_200");
        NotSent("4_31");
        Click("GoodsUseView1/btn_close");
        Expect(() => LocalVarManager.GetBool("ExpCopyGuWu"));

        Open<GoodsUseView1>();
        Station("draughts");
        Falls(() => InBag(Draught), () => Click("item1/btn_use"));
        Click("item2/btn_use");
        Confirm("GoodsUseView_700");
        Opened<GoodsGuideToGetView>();
    }

    private static bool IsPromisedButNotSold(uint goodsId) => GoodsGuideToGetView.GetGoodsData(goodsId).Exists(source =>
        source is { id: UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM, parm1: > 0 }
        && !MallMode.Instance.getListPlimitgoods((byte)source.parm1, (byte)source.parm2).Exists(entry => entry.Face.id == goodsId));

    private static bool IsCutForOthers(uint goodsId) => Rows<SysWardrobeVo>().Any(piece => piece.piece == goodsId && piece.job != 0 && piece.job != Me.job);

    private static uint First<T>() where T : class, IDesignRow => Rows<T>().First().Key;

    private static void Offer(byte byItself) => FastBuyView.Instance.Open(Whetstone, 99, BagRules.Markup * 20, StoreShopConst.MoneyType.Gold,
        static count => GoodsControl.Instance.RequestQuicklyBuy(Whetstone, count), byItself);

    private static void Opens(FastBuyView _) => Offer(byItself: 0);
    private static void Opens(GoodsUseView1 view) => view.OpenView(new GuWuVO(Cellars, [], false), "ExpCopyGuWu");
    private static void Opens(GoodsGuideToGetView view) => view.OpenTheView(Whetstone);
    private static void Opens(GoodsSourceView view) => view.OpenView(420001);
    private static void Opens(GiftBagPreviewView view) => view.OpenView(410002);
    private static void Opens(ModelPreview view) => view.OpenView(201, true, true);
    private static void Opens(CommonGetTreasureView view) => view.OpenGetTrump(201, null);
    private static void Opens(GetItemView view) => view.Float([.. Enumerable.Repeat(Item(Whetstone, 3), 8)]);
    private void Opens(GoodsDetailView view) => view.OpenView(Stack(Whetstone, 12));
    private void Opens(GoodsSellView view) => view.OpenView(Stack(Whetstone, 12));
    private void Opens(AutoUseMoneyItem view) => view.OpenView([Stack(440001, 2), Stack(440002, 1)]);
    private void Opens(SelectGiftView view) => view.RequestGiftContent(410005, Stack(410005, 1).id, GoodsNames.Plain(410005));

    private static void Opens(CommonNewItemsAlertView view)
    {
        view.addAllGoods([[Whetstone, 5], [22014, 1], [GoodsConst.GOLD_GOODS_ID, 2_000_000]]);
        view.addComplete(0);
    }

    private PGoods Stack(uint goodsId, int count)
    {
        Hero.Set(goodsId, count);
        Expect(() => InBag(goodsId), count);
        return GoodsMode.Instance.GetPGoodsByGoodsId(goodsId)!;
    }
}
