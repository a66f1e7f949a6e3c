namespace Lanternvale.Roads;

public sealed class GiftLotteryRoads : Road
{
    public void Numbers_are_bought_and_the_participants_come_in_pages()
    {
        AsVeteran();
        Click("btn_GiftLottery");
        Expect(() => Find<Toggle>("toggle/1").Value);
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_ten"));
        Closed<CommonNewItemsAlertView>();
        Reads("me_mantime", "10");
        Reads("NumScrollView/num", $"{GiftLotteryRules.RoundOf(Hero.World, 2).Owners.Count}");
        Expect(() => (Find<RowList>("LeftGrid").Count, Find<RowList>("RightGrid").Count), (5, 7));
        Station("all");
        Hold("ShowTips");
        Opened<GoodsTipsView>();
        Release();
        Closed<GoodsTipsView>();

        Click("btn_participant");
        Expect(() => Find<RowList>("ScrollView/Grid").Count, GiftLotteryRules.PageSize);
        Station("participants");
        Find<RowList>("ScrollView/Grid").ScrollTo(GiftLotteryRules.PageSize - 1);
        Expect(() => Find<RowList>("ScrollView/Grid").Count, 17);
        Click("btn_hide");

        Click("toggle/0");
        Reads("bigGift", "Mossback");
        Expect(() => Find<ModelStage>("middle/model").Display is LoneMount);
        Station("local");
    }

    public void A_round_that_is_sold_out_is_drawn_and_the_buttons_come_back()
    {
        AsVeteran();
        var round = GiftLotteryRules.RoundOf(Hero.World, 2);
        round.Owners = [.. Enumerable.Repeat(Hero.Id, GiftLotteryRules.Numbers - 1)];
        Click("btn_GiftLottery");
        Stays(() => Hero.Count(Currency.Diamonds), () => Click("btn_ten"));
        Refused(GiftLotteryRules.SoldOut);
        Scroll("NumScrollView/num", 40);
        Click("toggle/0");
        Reads("NumScrollView/num", "GiftLotteryView.NoNumber");
        Expect(() => Find("NumScrollView/num") is var none && !Screen.IsEmpty(Screen.Cut(Screen.AreaOf(none), Screen.WindowOf(none))));
        Click("toggle/1");
        Click("btn_one");
        Closed<CommonNewItemsAlertView>();
        Dead("btn_one");
        Reads("Grid/time", "GiftLotteryView_1200");
        Wait(GiftLotteryRules.SecondsToDraw);
        Reads("RightGrid/item0", Hero.Name);
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_one"));
    }
}
