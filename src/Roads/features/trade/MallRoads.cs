using static com.game.module.Mall.MallShopView;

namespace Lanternvale.Roads;

[Quiet("45_1")]
public sealed class MallRoads : Road
{
    private const int Mall = UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM;

    public void A_typed_count_is_bought_and_diamonds_are_asked_for_first()
    {
        AsVeteran();
        Click("btn_shangcheng");
        Click("0btn_menu_item");
        Reads("buyMall/name", "Grandmother's Soup");
        Station("goods");
        Click("buyMall/num/input/background");
        Type("1");
        Click("buttoms/2");
        Type("3");
        Press(Key.Backspace);
        Station("keypad");
        Click("buttoms/11");
        Reads("buyMall/need/value", "60");
        Click("buyMall/btn_buy");
        Rises(() => Hero.Count(100127), () => Confirm("MallPuyView_500"));
        Opened<CommonNewItemsAlertView>();
        Station("bought");
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 6);

        Click("2btn_menu_bind");
        Click("Broom");
        Hold("buyMall/num/btn_a", 1);
        Expect(() => MallView.Instance.buyView.BuyNum > 4);
        Falls(() => Me.bindingDiamond, () => Click("buyMall/btn_buy"));
    }

    public void Finery_and_companions_are_shown_on_the_hero()
    {
        const uint runningInk = 100259;
        AsVeteran(job: 3);
        Open(Mall);
        Click("Finery");
        Expect(() => Find<ModelStage>("modelpreview").Model != null);
        Expect(static () => MallMode.Instance.getListPlimitgoods(MallMode.ItemPage, Shelves.Finery).Count(static entry => entry.name.Contains("Dawn Plumes")), 1);
        Station("costume");
        Click("Rainbow Ink");
        Expect(() => Find<Label>("labelpreview/name").Color, Color.Bytes(0, 209, 36));
        Click("Lantern Ink");
        Expect(() => Find<Label>("labelPreViewGo3").Text.StartsWith('['));
        Station("shining name");
        Click("Running Ink");
        Reads("labelpreviewpos/name", Me.Name!);
        Wait(2);
        Station("name-card");
        Click("buyMall/btn_buy");
        Rises(() => InBag(runningInk), () => Confirm());
        PopUpPasses();
        Open(static () => GoodsControl.Instance.UseGoods(GoodsMode.Instance.GetPGoodsByGoodsId(runningInk)!.id));
        Expect(() => Me.nameColorChange == 2);
        Click("Companions");
        Expect(() => Find<ModelStage>("modelpreview").Model != null);
        Expect(static () => !MallMode.Instance.getListPlimitgoods(MallMode.ItemPage, Shelves.Companions)
            .Exists(static entry => entry.id == HalidomMode.ItemOffset + RelicRules.FirstLantern));
        Station("mount");
        Click("Pipkin's Basket");
        Expect(() => Find<ModelStage>("modelpreview").Display is PetDisplay);
        Station("pet");
    }

    public void Limited_goods_sell_out()
    {
        AsVeteran(stage: hero => hero.Vip = 1);
        Open(UIGuideConst.UI_GUIDE_SHANGCHENG_LIMIT);
        Click("Armful of Roses");
        Station("limited");
        Click("buyMall/btn_buy");
        Confirm();
        See("sq");
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 6);
        Dead("buyMall/btn_buy");
        Station("sold-out");
        Advance(TimeSpan.FromDays(1));
        Gone("sq");

        Click("For patrons");
        Click("buyMall/num/btn_a");
        Toast("This is for VIP 2");
        Click("4btn_menu_vip");
        See("Patron's Parcel 1");
        Station("vip");
    }

    public void A_money_bag_is_emptied_as_it_is_bought()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_SHANGCHENG_LIMIT);
        Click("Money Bag");
        Click("buyMall/btn_buy");
        Rises(() => Me.gold, () => Confirm("Money Bag"));
        Reads("buyMall/num/input", "1/19");
    }

    public void Money_bags_are_on_sale_again_on_the_next_day()
    {
        AsVeteran(stage: static hero => hero.Daily("mall.201", 20).Use(20));
        Until(static () => MallMode.Instance.GetLimitGoods(MallMode.LimitPage, 201) != null, 5);
        Open(static () => CommonMode.Instance.OpenPanel(UIGuideConst.UI_FAST_BUY));
        Reads("num/input", "0/0");
        Click("FastBuyView/window/btn_close");
        Advance(TimeSpan.FromDays(1));
        Wait(1);
        Open(static () => CommonMode.Instance.OpenPanel(UIGuideConst.UI_FAST_BUY));
        Reads("num/input", "1/20");
    }

    public void A_discounted_card_is_bought_once_and_offered_for_use()
    {
        AsVeteran();
        Open(static () => MallMode.Instance.ApplyMallDiscountGoodsBuyMsg(MallMode.vipLeveUpitem));
        Opened<GoodsMindUseView>();
        Stays(() => Me.diamond, static () => MallMode.Instance.ApplyMallDiscountGoodsBuyMsg(MallMode.vipLeveUpitem));
        Refused(No.AlreadyYours);
    }

    public void What_the_player_has_for_good_is_not_sold_again()
    {
        const uint suit = 70;
        AsVeteran(stage: static hero => hero.GiveLook(1001).expire = 0);
        Stays(() => Me.diamond, static () => MallMode.Instance.ApplyBuyGoods(Shelves.Goods, suit, 1));
        Refused(No.AlreadyYours);
    }

    public void A_sub_tab_changes_the_goods_and_those_with_an_end_count_down()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_SHANGCHENG_LIMIT);
        See("Firework");
        Falls(() => TimeSpan.Parse(Text("time", beside: "Firework")), () => Wait(2));
        Click("tab/scrollview/Grid/2");
        See("Second Opinion");
        Gone("Firework");
    }

    public void Page_dots_are_centred_stay_within_the_pages_and_follow_a_list()
    {
        AsVeteran();
        Open(UIGuideConst.AUCTION_BUY_LIMIT);
        var window = Opened<AuctionView>().gameObject!;
        var dots = new SceneObject("dots", window) { Layer = window.Layer }.Add<PageIndex>();
        dots.Transform.LocalPosition = new(0, 180, 0);
        dots.InitPage(1, 5);
        dots.InitPage(1, 4);
        dots.TurnTo(9);
        dots.TurnRight();
        dots.TurnLeft();
        Expect(Shown, "-61 -25 [11] 47");
        Station("dots");
        dots.RegisterOnCenter(Find<CenterOnChild>("itemView/items"));
        Drag("items/1/grid/item0", 0, 60);
        Expect(Shown, "[-25] 11");

        string Shown() => string.Join(' ', dots.Object.GetAllBelow<Sprite>(includeInactive: false)
            .Select(dot => dot.SpriteName == dots.hightligthSprite ? $"[{dot.Transform.LocalPosition.X}]" : $"{dot.Transform.LocalPosition.X}"));
    }

    public void A_patrons_gift_fills_a_row_of_its_own()
    {
        AsVeteran();
        Open(static () => MallShopView.Instance.OpenView(OpenType.VIP));
        See("Patron's Parcel 1");
        var page = MallView.Instance.gameObject!;
        var row = page.Find("vip_scrollView/grid/0")!;
        Open(() =>
        {
            page.Find("scrollView")!.SetActive(false);
            MallView.Instance.buyView.CloseView();
            row.SetActive(true);
            MallView.Instance.SetVipItem(row, 2);
        });
        Reads("itemBig_Label", "Patron's Parcel 2");
        Station("row");
        var level = Me.vip;
        Me.vip = 1;
        Click("btn_get");
        Toast("MallVipView_300");
        NotSent("15_1");
        Me.vip = level;
        Push(new VipInfoMsg_32_1 { vip = Me.vip, exp = 0 });
        Click("btn_get");
        Toast("MallView_1500");
        Push(new VipInfoMsg_32_1 { vip = Me.vip, exp = 1 });
        Falls(() => Me.diamond, () => Click("btn_get"));
    }

    public void A_gift_reaches_the_chosen_friend()
    {
        AsVeteran(stage: hero => hero.Vip = 7);
        var corin = Cast["Corin"];
        Open(Mall);
        Click("btnGift");
        Toast("MallPuyView_300");

        Hero.Vip = Me.vip = 8;
        Wait(0.5f); // for the server's own word about the power
        Me.FightPoint = Math.Max(Me.FightPoint, 30000);
        Click("btnGift");
        Click("gift/btn_buy");
        Toast("MallGiftView_200");
        Click("gift/friend");
        Station("friends");
        FriendMode.Instance.friendsList.Reverse(); // the rows keep their friends
        Click(corin.Name);
        Click("gift/num/btn_m");
        Reads("gift/num/input", "10");
        Station("gift");
        Rises(() => corin.Record<Mailbox>().Letters.Count, () => Click("gift/btn_buy"));
        Toast("MallControl_200");
        Gone("window/btnGift"); // that was the last one of the day
        Toast("has sent you a gift");
        Expect(() => Hero.Record<Mailbox>().Letters[^1].Title, "Thanks from Corin");
    }

    public void A_missing_item_is_offered_and_nothing_is_bought_without_a_yes()
    {
        AsVeteran();
        var agreed = 0;
        Until(() => MallMode.Instance.GetPLimitgoods(MallMode.BoundPage, 100238) != null, 5);
        Open(() => MallMode.Instance.ShowAutoBuyView(100238, "road", true, () => agreed++));
        See("5 bound diamonds");
        Station("automatic");
        Cancel();
        Open(() => MallMode.Instance.ShowAutoBuyView(100238, "road", true, () => agreed++));
        Confirm();
        Expect(() => agreed, 1);
    }

    public void A_pushed_offer_opens_on_its_entry()
    {
        AsVeteran();
        MallRules.Offer(Hero, Shelves.Limited, MallStock.Bargain);
        Until(() => MallMode.Instance is { PushGoodsID: MallStock.Bargain } mode && mode.getPlimitgoods(MallMode.LimitPage).Count > 0, 5);
        Click("btn_pushgoods");
        Reads("buyMall/name", "Fine Whetstone");
        Station("bargain");
        Hero.Set(Currency.Diamonds, 1);
        Click("buyMall/btn_buy");
        Confirm();
        Refused(No.Diamonds);

        Hero.Set(Currency.Diamonds, 100);
        Advance(TimeSpan.FromMinutes(11));
        Click("buyMall/btn_buy");
        Stays(() => Me.diamond, () => Confirm());
        Refused(No.Over);
    }

    public void A_pushed_offer_is_there_again_after_the_sign_in()
    {
        AsBeginner(level: 20);
        MallRules.Offer(Hero, Shelves.Limited, MallStock.Bargain);
        See("btn_pushgoods");
        SignInAgain();
        See("btn_pushgoods");
        Hero.Set(Currency.Diamonds, 100);
        Open(static () => MallMode.Instance.ApplyBuyGoods(Shelves.Limited, MallStock.Bargain, 1));
        Gone("btn_pushgoods");
        SignInAgain();
        Gone("btn_pushgoods");
    }

    public void The_purchase_names_the_price_of_the_day()
    {
        AsVeteran();
        Until(() => MallMode.Instance.GetLimitGoods(MallMode.ItemPage, MallStock.Soup) != null, 5);
        var wares = Shelves.Of(Hero.World).Wares;
        var soup = wares.FindIndex(static ware => ware.Id == MallStock.Soup);
        wares[soup] = wares[soup] with { Price = 77 };
        Open(Mall);
        Reads("buyMall/price/value", "77");
    }

    public void Real_diamonds_do_not_make_up_for_bound_ones_unasked()
    {
        AsVeteran(stage: static hero => hero.Set(Currency.BoundDiamonds, 1));
        Open(Mall);
        Click("2btn_menu_bind");
        Click("Broom");
        Stays(() => Me.diamond, () => Click("buyMall/btn_buy"));
        Refused(No.BoundDiamonds);
    }

    public void A_source_leads_to_the_goods_in_their_list()
    {
        const uint dust = 113758;
        AsVeteran();
        Open(static () => GoodsGuideToGetView.Instance.OpenTheView(dust));
        Click("btn_go");
        Reads("buyMall/name", "Starlight Dust");
        See($"0:{dust}/selected");
        Station("from a source");
        Click("Star Net");
        Falls(() => Me.bindingDiamond, () => Click("buyMall/btn_buy"));
        Opened<CommonNewItemsAlertView>();
        Reads("buyMall/name", "Star Net"); // from now on the player chooses
    }

    public void A_payment_is_told_and_opens_the_first_charge()
    {
        AsBeginner();
        Rises(() => Me.diamond, () => PaymentRules.Credit(Hero, amount: 6, diamonds: 60));
        See("60 diamonds have arrived");
        Expect(() => MallMode.Instance is { IsPay: true, ShowTips: true });
        Confirm();
        Rises(() => Me.bindingDiamond, () => MallControl.Instance.Send29_77(1));
        Expect(() => !MallMode.Instance.ShowTips);

        Stays(() => Me.diamond, () => MallMode.Instance.ApplyPayOrderInfo(new() { amount = 0 }));
        Refused(No.SuchThing);
    }

    private static void Opens(MallShopView view) => view.OpenView(OpenType.Item);
}
