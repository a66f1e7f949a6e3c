using com.game.module.StarLottery;

namespace Lanternvale.Roads;

[Spared("LotteryControl", Because = "the game never makes it, and its number is the exchange's")]
public sealed class StarLotteryRoads : Road
{
    public void A_script_fills_in_a_grade_and_its_buttons_follow_tokens_and_draws()
    {
        const uint token = 100887;
        AsBeginner(stage: static hero => hero.Give(Item(token, 24)));
        var (mode, grade) = (LotteryMode.Instance, LotteryMode.Instance.LotteryData[4]);
        (grade.StarId, grade.StarNeeds, grade.LotteryRemain, grade.HighRewardList) = ((int)token, 2, 5, [100095, 100165, 100163]);
        grade.RewardList = [.. "{100095, 1, 5}; {100165, 1, 5} ;{100163,1,20};{100002,3,300}".Split(';').Select(mode.GetRewardItem)];
        Open<LotteryMainView>();
        Reads("btn4/count", "24");
        Station("grades");

        Click("btn4");
        Dead("lottery_ten");
        mode.SetLotteryRemain(4, 200);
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

        mode.SetCurRewardList(4, [100163]);
        See("LotteryView.GetReward");
        Expect(() => Find<ItemContainer>("1/grid/item3").GoodsId, 0u);
    }
}
