using com.game.module.StarLottery;

namespace Lanternvale.Roads;

[Spared("LotteryControl", Because = "the game never makes it, and its number is the exchange's")]
[Excused("a new sign-in with LotteryMainView", Because = "a script fills the grades in anew after each")]
public sealed class StarLotteryRoads : Road
{
    private const uint Token = 100887;

    public void A_script_fills_in_a_grade_and_its_buttons_follow_tokens_and_draws()
    {
        AsBeginner(stage: static hero => hero.Give(Item(Token, 24)));
        FillIn(4);
        Open<LotteryMainView>();
        Reads("btn4/count", "24");
        Station("grades");

        Click("btn4");
        Dead("lottery_ten");
        LotteryMode.Instance.SetLotteryRemain(4, 200);
        Click("lottery_ten");
        Dead("lottery_hundred");
        Station("grade");
        Click("btn_reward");
        Expect(() => Find<ItemContainer>("1/grid/item3").GoodsId, 100002u);
        Station("prizes");
        Drag("1/grid/item5", -400, 0);
        Expect(() => Find<PageIndex>("fanye").current, 2);
        Drag("2/grid/item1", 400, 0);
        Click("btn_close");

        LotteryMode.Instance.SetCurRewardList(4, [100163]);
        See("LotteryView.GetReward");
        Expect(() => Find<ItemContainer>("1/grid/item3").GoodsId, 0u);
    }

    private static void FillIn(uint id)
    {
        var grade = LotteryMode.Instance.LotteryData[id];
        grade.StarId = (int)Token;
        grade.StarNeeds = 2;
        grade.LotteryRemain = 5;
        grade.HighRewardList = [100095, 100165, 100163];
        grade.RewardList = [.. "{100095, 1, 5}; {100165, 1, 5} ;{100163,1,20};{100002,3,300}".Split(';').Select(LotteryMode.Instance.GetRewardItem)];
    }

    private static void Opens(LotteryView view)
    {
        FillIn(4);
        view.ShowWindow(4);
    }

    private static void Opens(LotteryRewardView view)
    {
        FillIn(4);
        view.ShowWindow(4, com.game.module.StarLottery.RewardType.RewardPreview);
    }
}
