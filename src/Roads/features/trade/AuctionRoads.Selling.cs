using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed partial class AuctionRoads
{
    private const string Stall = "itemsStall/";

    public void Goods_are_put_up_taken_off_and_sold()
    {
        AsVeteran(stage: static hero => hero.Give(Item(SunStone, 2), Item(Coat)));
        OpenOn("toggles/sell");
        Reads("sellView/count", "Places taken: 2 of");
        Station("stall");
        Click(CellOf(SunStone) + "slot");
        Station("tip");
        Click("Put up");
        Reads("priceStall", "1490");
        Station("price");
        foreach (var (typed, fee) in (ReadOnlySpan<(string, string)>)[("49", "1480"), ("9999999999", "0")])
        {
            Type("priceSell", typed);
            Expect(() => Text("priceStall"), fee);
            Click("btnOK");
            Toast("at least 50");
            NotSent("71_4");
        }
        Type("priceSell", "429496730"); // ten times as much wraps around in 32 bits
        Reads("priceStall", "100000");
        Type("priceSell", "500");
        Falls(() => InBag(SunStone), () => Click("btnOK"));
        Reads(Stall + "item2/money", "500");

        Click(Stall + "item2");
        Reads("btnOK", "AuctionSellView_400");
        Reads("priceSell", "500");
        Station("off sale");
        Click("btnOK");
        See(Stall + "item2/off");
        Click(Stall + "item2");
        Reads("priceStall", "5990"); // at the old price
        Type("priceSell", "50");
        Click("btnOK");
        Toast("AuctionControl_600");
        Reads(Stall + "item2/money", "50");
        Click(Stall + "item1");
        Rises(() => InBag(AuctionRules.RiverWhetstone), () => Click("btnCancel"));

        Click(CellOf(Coat) + "slot");
        Station("gear");
        Click("Put up");
        Reads("priceStall", "1090");
        Falls(() => InBag(Coat), () => Click("btnOK"));

        Advance(TimeSpan.FromSeconds(AuctionHouse.BargainGoesAfter + 5));
        Click("btnRecord");
        See("Coat of Many Pockets");
        Expect(() => Mode.listRecordSell.Count, 4);
        Station("records");
        Click("btnClear");
        Confirm("AuctionRecordView_100");
        Expect(() => Count("Auction.NoRecords"), 2);
    }

    public void The_password_is_asked_for_until_a_trade_has_proved_it()
    {
        AsVeteran();
        for (var i = 0; i < 4; i++) Offer(SunStone, 1);
        OpenOn("Materials");
        Click("psw");
        Opened<AuctionPasswordSetting>();
        Station("set");
        Click("confirm");
        Toast("AuctionMode_200");
        Fill("abc", "abd");
        Toast("AuctionPasswordSetting_100");
        Fill("abc-12", "abc 12");
        Toast("AuctionPasswordSetting_200"); // the dash and the blank were not taken
        Reads("inp_1/label", "•••••");
        Fill("moth1234", "moth12345");
        Toast("AuctionControl_700");

        BuyFirst();
        Wait(1);
        Expect(() => !IsOpen<WaitingView>());
        Click("ckb_danxuan_gou");
        Station("verify");
        Fill("wrong1");
        Refused(TradePassword.Wrong);
        BuyFirst();
        Click("ckb_danxuan_gou");
        Falls(() => Me.diamond, () => Fill("moth1234"));
        Falls(() => Me.diamond, BuyFirst);

        Click("psw");
        See("Auction.HasPassword");
        Station("choice");
        Click("btn_update");
        Type("inp_0", "moth1234");
        Station("change");
        Fill("lamp99", "lamp99");
        Toast("AuctionControl_900");
        BuyFirst();
        Falls(() => Me.diamond, () => Fill("lamp99"));

        Click("psw");
        Click("btn_cancel");
        See("Auction.RemoveNote");
        Station("remove");
        Fill("lamp99");
        Toast("AuctionControl_800");
        Falls(() => Me.diamond, BuyFirst); // the server refuses a password from one who has none
    }

    public void Selling_from_the_bag_asks_for_a_password_set_on_another_day()
    {
        var kept = AuctionControl.encrypt("moth1234");
        AsVeteran(stage: hero =>
        {
            hero.Give(Item(SunStone));
            hero.Ask(new Request_71_31 { passwd1 = kept, passwd2 = kept });
        });
        OpenBag();
        ClickInBag(SunStone);
        Click("btn_paimai");
        Reads("priceStall", "1490");
        Click("btnOK");
        Falls(() => InBag(SunStone), () => Fill("moth1234"));
    }

    private void BuyFirst()
    {
        Wait(0.5f);
        Click(Offers + "item0/name");
        Click("btnBuy");
    }

    private void Fill(params string[] passwords)
    {
        if (passwords.Length > 1) Type("inp_1", passwords[0]);
        Type("inp_2", passwords[^1]);
        Click("confirm");
    }
}
