using static com.game.module.FightAwake.ImpressControl;

namespace Lanternvale.PracticeServer.Rules;

// One pool, which never ends. Each draw brings an imprint, the finer the rarer, and a few chips.
public static partial class ImprintRules
{
    private const uint
        Pool = 1,
        CostOfOne = 1,
        CostOfTen = 9,
        FewestChips = 2,
        MostChips = 5,
        FreeEvery = 8 * WorldClock.Hour;

    /// <summary>What the lucky draw brought in earlier days lies among the goods, where it is of no use.</summary>
    public static void On(Hero hero, Came _)
    {
        hero.Clock.Shorten(ref hero.Record<Imprints>().NextFree, FreeEvery);
        foreach (var stray in hero.Goods[GoodsConst.REPOS_BAG].FindAll(static goods => FindRow<SysImprinting>(goods.goodsId) != null))
        {
            hero.Goods.Remove(stray);
            Stow(hero, stray.goodsId, count: stray.count);
        }
    }

    public static object On(Hero hero, Request_130_8 _) => new ImprintActivityMsg_130_8
    {
        list =
        [
            new()
            {
                id = Pool, costGoods = GoodsConst.IMPRESS_TICKET, costSingle = CostOfOne, costTen = CostOfTen, itemId = GoodsConst.IMPRESS_CHIP,
                itemMin = FewestChips, itemMax = MostChips, nextFreeTime = hero.Record<Imprints>().NextFree, endTime = int.MaxValue,
                reward = [.. Rows<SysImprinting>().Reverse().Select(static kind => Item(kind.id))],
            },
        ],
    };

    public static object On(Hero hero, Request_130_9 request)
    {
        var record = hero.Record<Imprints>();
        hero.NeedGate(UIGuideConst.UI_IMPRESS);
        Need(request is { id: Pool, type: FreeDraw or OneDraw or TenDraws }, No.SuchThing);
        if (request.type == FreeDraw)
        {
            Need(record.NextFree <= hero.Clock.Now, No.TooSoon);
            record.NextFree = hero.Clock.Now + FreeEvery;
        }
        else hero.Pay(Item(GoodsConst.IMPRESS_TICKET, request.type == TenDraws ? CostOfTen : CostOfOne));

        var kinds = Rows<SysImprinting>().Select(static kind => kind.id).ToList();
        var drawn = Enumerable.Range(0, request.type == TenDraws ? 10 : 1).Select(_ => hero.Chance.Pick(kinds, Odds)).ToList();
        var chips = (uint)drawn.Sum(_ => FewestChips + hero.Chance.Next((int)(MostChips - FewestChips) + 1));
        drawn.ForEach(kind => Stow(hero, kind));
        Gain(hero, chips: chips);
        return new ImprintDrawMsg_130_9
        {
            id = Pool, type = request.type, itemId = GoodsConst.IMPRESS_CHIP, itemNum = chips, nextFreeTime = record.NextFree,
            rewardList = [.. drawn.CountBy(static kind => kind).Select(static same => Item(same.Key, same.Value))],
        };
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(GoodsConst.IMPRESS_TICKET, 30, Shelves.Companions);

    private static long Odds(uint kind) => 64 >> Row<SysItemVo>(kind).color;
}
