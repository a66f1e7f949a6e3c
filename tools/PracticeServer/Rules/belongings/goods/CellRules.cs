using com.game.module.Warehouse;
using com.game.module.Goods;
using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>More cells for bag and warehouse, for diamonds. Those of the bag also open by themselves while the player is here.</summary>
public static class CellRules
{
    public static readonly Refusal AllOpen = new(503);

    private const int BagMost = 150, StoreMost = 140;

    /// <summary>Seconds between two looks at the clock.</summary>
    private const int Glance = 10;

    public sealed class NextCell
    {
        public uint OpensAt;
    }

    public static void On(Hero hero, Entered _)
    {
        var (next, due) = (hero.Record<NextCell>(), hero.Record<NextCell>().OpensAt);
        Await(hero);
        if (due != 0) next.OpensAt = Math.Min(due, next.OpensAt); // the device's clock may have been ahead
        hero.Send(BagCells(hero));
        hero.Every(Glance, () => OpenWhenDue(hero));
    }

    [Late]
    public static object On(Hero hero, Request_5_16 request)
    {
        if (request.repos == REPOS_STORE)
        {
            hero.Goods.StoreCells = Buy(hero, PriceConst.OPEN_LOCK_WAREHOUSE, WarehouseMode.CapacityStart, hero.Goods.StoreCells, request.num, StoreMost);
            return new GoodsOpenPosMsg_5_16 { repos = REPOS_STORE, count = hero.Goods.StoreCells };
        }
        Need(request.repos == REPOS_BAG, No.SuchThing);
        hero.Goods.BagCells = Buy(hero, PriceConst.OPEN_LOCK_BAG, GoodsMode.CapacityStart, hero.Goods.BagCells, request.num, BagMost);
        Await(hero);
        return BagCells(hero);
    }

    private static byte Buy(Hero hero, uint row, int start, int open, int more, int most)
    {
        Need(more > 0 && open + more <= most, AllOpen);
        var price = Row<SysPriceVo>(row).diam;
        hero.Pay(Diamonds(Enumerable.Range(open - start, more).Sum(bought => Math.Min(price[0] + (long)price[1] * bought, price[2]))));
        return (byte)(open + more);
    }

    private static void OpenWhenDue(Hero hero)
    {
        if (hero.Record<NextCell>().OpensAt is var due && (due == 0 || due > hero.Clock.Now)) return;
        hero.Goods.BagCells++;
        Await(hero);
        hero.Send(BagCells(hero));
    }

    private static void Await(Hero hero)
    {
        var (wait, open) = (Row<SysPriceVo>(PriceConst.OPEN_LOCK_BAGCD).diam, hero.Goods.BagCells);
        hero.Record<NextCell>().OpensAt = open >= BagMost ? 0 : hero.Clock.Now + (uint)Math.Min((long)wait[1] * Math.Max(open + 1 - GoodsMode.CapacityStart, 1), wait[2]);
    }

    private static GoodsOpenPosMsg_5_16 BagCells(Hero hero) =>
        new() { repos = REPOS_BAG, count = hero.Goods.BagCells, bagCd = hero.Record<NextCell>().OpensAt };
}
