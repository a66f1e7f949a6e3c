namespace Lanternvale.PracticeServer.Rules;

/// <summary>A dish gives its buff in the place of the last one.</summary>
public static class CanteenRules
{
    public static readonly Refusal OtherCanteen = new(11504);

    private const int Food = 23;

    public static object On(Hero hero, Request_115_20 request)
    {
        var dish = Row<SysSideFoodVo>(request.id);
        Need(dish.side == hero.NeedCamp(), OtherCanteen);
        hero.Pay(Item(dish.cost[0], dish.cost[1]));
        foreach (var eaten in Eaten(hero).ToList()) hero.TakeBuff((uint)eaten.id);
        var buff = dish.side == hero.World.Record<Rivalry>().LastWinner ? dish.buff_win : dish.buff;
        hero.GiveBuff(buff[0], buff[1]);
        return new CampShopBuyMsg_115_20();
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var dish in Eaten(hero)) sum.Add((PropertyConst)dish.valueArray[0], dish.valueArray[2]);
    }

    private static IEnumerable<SysBuffVo> Eaten(Hero hero) => hero.Buffs.Rows().Where(static row => row.type == Food);
}
