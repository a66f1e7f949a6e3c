/*
 * Gathers what a new veteran hero carries, what the market sells and what the pedlar offers in a
 * practice world, and hands it to Fit.Problems together with the content project. The test passes
 * only if no problem comes back, and otherwise lists them all.
 */
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Tables;
using Lanternvale.PracticeServer.Rules;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Tests;

public sealed class FitTests
{
    /// <summary>What a veteran finds in the bag is there to be spent, so it counts among the costs.</summary>
    [Fact]
    public void The_content_fits_together()
    {
        using var world = new PracticeServer.World(forVeterans: true);
        var hero = world.Create("ada", "Ada", job: 1, sex: 1, server: 1);
        var bag = hero.Goods.InBag.Select(static goods => goods.goodsId);
        var market = Shelves.Of(world).Wares.SelectMany(static ware => ware.Goods.Select(goods => (goods.id, Shelf: new Shelf(UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM, ware.Page, ware.Tab))));
        var pedlar = ((GoodsNpcShopInfoMsg_5_18)PedlarRules.On(hero, new Request_5_18())).list.Select(static ware => (ware.goodsId, new Shelf(UIGuideConst.UI_SHOP)));
        // Both sources are pairs of goods id and shelf, so one lookup can hold several shelves for
        // goods that are sold in more than one place.
        var shelves = market.Concat(pedlar).ToLookup(static sold => sold.Item1, static sold => sold.Item2);

        var problems = Fit.Problems(Content.Project, new([.. shelves.Select(static sold => sold.Key), StarMazeMode.Stone], bag, shelves)).ToList();

        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
