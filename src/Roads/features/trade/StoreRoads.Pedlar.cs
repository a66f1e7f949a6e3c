namespace Lanternvale.Roads;

public sealed partial class StoreRoads
{
    private const uint Soup = 100125, FineSoup = 100128, BorrowedSoup = 200004;

    public void A_task_leads_to_the_pedlar_who_marks_what_it_needs()
    {
        AsBeginner(level: 12, stage: static hero =>
        {
            TaskRules.StartAt(hero, TaskModel.EndOfTheLine);
            TaskRules.StartAt(hero, BorrowedSoup);
            hero.Set(Currency.Gold, 1250);
        });
        Click($"panel/task/{(int)TaskType.ZhiXian}/btn_renwu");
        Opened<FastBuyView>(seconds: 90);
        Until(() => InBag(FineSoup) == 1, seconds: 10); // by itself
        See(Rows + "item3/task");
        Station("cart");
        Click(Rows + "item3/mz");
        for (var i = 0; i < 4; i++) Click("btn_a");
        Click("btn_buy");
        Toast("ShopControl_100");
        Expect(() => InBag(FineSoup), 6);
        Gone(Rows + "item3/task");
    }

    public void Potions_restock_themselves_as_far_as_the_gold_reaches()
    {
        AsBeginner(level: 12, stage: static hero =>
        {
            hero.Set(Soup, 0);
            hero.Set(Currency.Gold, 750);
            hero.Record<BottleRules.Bottles>().Health = 0;
        });
        Open(static () =>
        {
            SystemSettingMode.Instance.AutoBuyHp = true;
            GoodsConst.GetAutoEatGoodsId(isHp: true);
            SystemSettingMode.Instance.AutoBuyHp = false;
        });
        Expect(() => InBag(Soup), 37);
        Open(UIGuideConst.UI_SHOP);
        Click(Rows + "item0/mz");
        Click("btn_buy");
        Refused(No.Gold);
    }
}
