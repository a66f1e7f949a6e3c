namespace Lanternvale.Roads;

[Excused("is covered by AuctionView/buyView/screeningTips/mask", Because = "a click beside a list that has dropped down only puts it away")]
[Excused("is covered by AuctionView/buyView/professionTips/mask", Because = "a click beside a list that has dropped down only puts it away")]
public sealed partial class AuctionRoads : Road
{
    private const uint SunStone = AuctionRules.SunStone, Coat = 22003, WardensPole = 37121, CallersWand = 37221;
    private const string Offers = "items/1/grid/";

    private static AuctionMode Mode => AuctionMode.Instance;
    private AuctionHouse House => AuctionHouse.Of(Server.World);

    public void Whoever_is_short_of_diamonds_is_led_to_the_prices()
    {
        AsVeteran();
        Open(UIGuideConst.UI_PAIMAI_XY);
        See("Rubies");
        Click("btnRecharge");
        Closed<AuctionView>();
        See("0_30");
        See("MoneyView/huangjin");
    }

    public void Offers_are_narrowed_ordered_and_paged()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_paimai");
        Opened<AuctionView>();
        Reads("page/page", "1/2");
        Station("listing");
        Rises(() => FirstPrice(), () => Click("btnRight"));
        Reads("page/page", "2/2");
        Click("btnRight");
        NotSent("71_1");
        Falls(() => FirstPrice(), () => Drag(Offers + "item0", 0, -230));
        Reads("page/page", "1/2");
        Wait(1);
        Drag(Offers + "item0", 0, 60); // not far enough
        Wait(1);
        Reads("page/page", "1/2");
        Scroll(Offers + "item0", 1);
        Reads("page/page", "2/2");
        Click("btnLeft");
        Reads("page/page", "1/2");
        Rises(() => FirstPrice(), () => Click("grid/price"));

        Click("Weapons");
        Click("grid/profession");
        Station("callings");
        Click("professionTips/items/item2");
        Click("grid/itemName");
        Click("Purple");
        Offer(WardensPole, 900);
        var wand = Offer(CallersWand, 901);
        Click("grid/price");
        Expect(() => Mode.listAuction.LastOrDefault()?.id, wand.Id);
        Expect(() => Mode.listAuction.TrueForAll(static offer => Traded.Of(offer.goodsId) is { SubType: 1, Color: 4, Job: 2 }));
        Station("narrowed");

        Click("Materials");
        Gone("grid/profession");
        Reads("grid/itemName", "SubBuyView_2000");
        Click("Gems");
        Gone("grid/itemName");
        Click("toggles/sell");
        Click("toggles/buy");
        See("Rubies");
        Click("Gems");
        Gone("grid/price");
        Reads("page/page", "1/3");
        Click("rule");
        See("stay up for a day");
    }

    public void An_offer_is_watched_and_bought_and_cannot_be_sold_at_once()
    {
        AsVeteran(stage: static hero => hero.Set(SunStone, 0));
        Offer(SunStone, 1);
        OpenOn("Materials");
        Reads(Offers + "item0/name", "Sun Stone");
        Click(Offers + "item0/iconAttention");
        Reads(Offers + "item0/attentionNum", "1");
        NotSent("71_1");
        Click("AuctionView/btn_close");

        Open(UIGuideConst.AUCTION_BUY_LIMIT);
        See("Auction.Watched");
        NotSent("71_1");
        Gone("grid/price");
        Station("watched");
        Click("btnBuy");
        Toast("Auction.ChooseFirst");
        NotSent("71_5");
        Click(Offers + "item0/name");
        Hero.Set(Currency.Diamonds, 0);
        Click("btnBuy");
        Refused(No.Diamonds);
        Hero.Set(Currency.Diamonds, 10);
        Click("btnBuy");
        Toast("Sold to you: Sun Stone");
        Reads("buyView/money", "9");
        Reads("buyLimit", $"{AuctionRules.DailyLimit - 1}");
        See("Auction.NoOffers");

        Click("toggles/sell");
        Click(CellOf(SunStone) + "mask");
        Toast("it may be sold again");
        Station("locked");
        Hero.Give(Item(SunStone));
        Expect(() => Mode.GetEquipsSellFromBag().Count(static goods => goods.goodsId == SunStone && AuctionMode.LockLeft(goods) == 0), 1);
    }

    public void The_open_house_follows_the_day_and_the_link()
    {
        AsVeteran();
        var lot = Offer(SunStone, 1);
        Hero.Record<AuctionRules.Account>().SpentToday = 1000;
        OpenOn("Materials");
        Reads("buyLimit", "4000");
        Advance(TimeSpan.FromHours(15));
        Reads("buyLimit", "5000");
        Click(Offers + "item0/name");
        LoseAnswer<AuctionHouseAmountMsg_71_22>(() => Click("btnBuy"));
        Reads("buyLimit", "4999");
        Expect(() => !Mode.listAuction.Exists(offer => offer.id == lot.Id));
    }

    public void A_search_is_paged_without_the_server()
    {
        AsVeteran();
        House.Lots.RemoveAll(static lot => lot.Goods.goodsId == WardensPole);
        for (var i = 0u; i < 9; i++) Offer(WardensPole, 300 + i).Goods.prefix = 1;
        Open(UIGuideConst.UI_PAIMAI_XY);
        See("Rubies");
        Click("search");
        Station("empty");
        Type("searchInput", "Wa");
        See("Moth Caller's Wand");
        Station("found");
        Click("toggles/job");
        Gone("Moth Caller's Wand");
        Click("Bridge Warden's Pole");
        Closed<AuctionSearchView>();
        Reads("page/page", "1/2");
        Reads(Offers + "item0/name", "Sturdy Bridge Warden's Pole");
        Reads("grid/itemName", "Purple");
        Station("result");
        Click("btnRight");
        Reads("page/page", "2/2");
        Reads(Offers + "item0/money", "308");
        Gone(Offers + "item1");
        Click("grid/price");
        NotSent("71_1");
        Drag(Offers + "item0", 0, -230);
        Reads(Offers + "item0/money", "300");
        Click(Offers + "item0/name");
        Click("btnBuy");
        Reads("page/page", "1/1");
        Reads(Offers + "item0/money", "301"); // and the next of its kind stands ready

        Offer(SunStone, 5);
        Open(static () => AuctionControl.Instance.Search((byte)AuctionMode.Tag.Buy, SunStone));
        Reads(Offers + "item0/name", "Sun Stone");
        Click("grid/itemName");
        Click("screeningTips/items/item0");
        Sent("71_1");
        See("grid/profession");
        Click("Gems");
        Gone("grid/profession");
    }

    public void An_offers_time_stops_at_nothing()
    {
        AsVeteran();
        OpenOn("Gems");
        Push(new AuctionHouseInfoMsg_71_1 { page = 5, pageSum = 3, items = [new() { id = 1, goodsId = Coat, remainTime = 2, attentionNum = 150, durability = 9 }] });
        Reads("page/page", "3/3");
        Reads(Offers + "item0/attentionNum", "99");
        Wait(6);
        Expect(() => Mode.listAuction[0].remainTime, 0u);
        Expect(() => Find<AuctionItemView>(Offers + "item0").Get<Label>("time").Text, "");

        Click("toggles/sell");
        Wait(1);
        Push(new AuctionHouseBoothMsg_71_2 { items = [new() { id = 1, goodsId = Coat, remainTime = 2, status = (byte)AuctionMode.GoodsStatus.Forsale }] });
        Gone(Stall + "item0/off");
        Wait(4);
        Click(Stall + "item0");
        Reads("btnOK", "AuctionSellView_600"); // it can be put up again
    }

    public void The_first_visit_has_a_guide()
    {
        WithGuides();
        AsVeteran();
        Open(UIGuideConst.AUCTION_BUY_LIMIT);
        See("What you can spare");
        Wait(1);
        Click(GuideView.Instance.GetGuideItemTf()!.Object);
        Opened<SubSellView>();
        Click("AuctionView/btn_close");
        Open(UIGuideConst.AUCTION_BUY_LIMIT);
        Opened<AuctionView>();
        Wait(2);
        Gone("What you can spare");
    }

    private static void Opens(AuctionSellView view) => view.Open(SunStone, 0, AuctionMode.Opr.On, 0);

    private static uint FirstPrice() => Mode.listAuction[0].price;

    private static string CellOf(uint goodsId) => $"itemsMy/item{Mode.GetEquipsSellFromBag().FindIndex(goods => goods.goodsId == goodsId)}/";

    private Lot Offer(uint goodsId, uint price) => House.Add(Cast["Odette"], Cast["Odette"].Goods.Make(goodsId), price);

    private void OpenOn(string category)
    {
        Open(UIGuideConst.AUCTION_BUY_LIMIT);
        Opened<AuctionView>();
        Click(category);
        Wait(0.5f);
    }
}
