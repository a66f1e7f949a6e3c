using com.game;
using com.game.data;
using com.game.manager;
using com.game.module.Goods;
using com.game.Public.core;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Data;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Ui;
using PCustomDataType;
using static com.game.module.Goods.GoodsMode;

namespace Lanternvale.Tests.Goods;

public sealed class BagTests : IDisposable
{
    private const uint Soup = 100125, Sapphire = 100176, FoldedMap = 400043;

    private readonly Game _game = Screen.Open();
    private readonly Outbox _outbox = new();

    public BagTests()
    {
        RealTables.Load();
        AppNet.gameNet = _outbox;
    }

    private static GoodsMode Bag => GoodsMode.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Totals_follow_the_stacks_and_a_record_that_a_panel_holds_stays_as_it_was()
    {
        var held = Stack(1, Soup, 3);
        Bag.UpdateGoodsInfo([held, Stack(2, Soup, 4, bind: 1)]);
        Bag.UpdateGoodsInfo([Stack(1, Soup, 10)]);
        Assert.Equal((3, 14, 10, 4), (held.count, Bag.getGoodsCountInBag(Soup, -2), Bag.getGoodsCountInBag(Soup, 0), Bag.getGoodsCountInBag(Soup, 1)));

        Bag.DeleteGoods([1], repos: 3);
        Bag.UpdateGoodsInfo([Stack(2, Soup, 0), Stack(9, Soup, 0)]);
        Assert.Equal((10, 1), (Bag.getGoodsCountInBag(Soup), Bag.AllDic.Count));
    }

    [Fact]
    public void An_updated_stack_keeps_its_place_and_a_new_one_takes_the_place_freed_last()
    {
        Bag.UpdateGoodsInfo([Stack(1, 100156), Stack(2, 100223), Stack(3, Sapphire), Stack(4, 100156)]);
        Bag.UpdateGoodsInfo([Stack(2, 100223, 5)]);
        Bag.DeleteGoods([1, 3], GEM_BAG_REPOS);
        Bag.UpdateGoodsInfo([Stack(5, Sapphire), Stack(6, 100156)]);
        Assert.Equal([6u, 2, 5, 4], Cells(BagCategory.Gem));

        Bag.SortGem();
        Assert.Equal([2u, 5, 6, 4], Cells(BagCategory.Gem));
    }

    [Fact]
    public void Neither_a_folded_map_nor_an_unknown_item_is_kept_and_the_rest_of_the_list_is()
    {
        Bag.UpdateGoodsInfo([Stack(1, FoldedMap, 2), Stack(1, FoldedMap, 0), Stack(2, 777777), Stack(3, Soup)]);
        Assert.Equal([3u], Bag.AllDic.Keys);
        Assert.Equal(2, Assert.IsType<Request_5_4>(Assert.Single(_outbox.Sent)).count);
        Assert.Contains("777777", Assert.Single(_game.Errors));
    }

    [Fact]
    public void Composing_all_asks_once_for_each_binding()
    {
        Bag.UpdateGoodsInfo([Stack(1, Sapphire, 4), Stack(2, Sapphire, 3), Stack(3, Sapphire, 3, bind: 1), Stack(4, 100177, 2)]);
        Bag.compositeAllDebris();
        Assert.Equal([(100177u, 2, false), (100177u, 1, true)], _outbox.Sent.Cast<Request_5_8>().Select(static asked => (asked.goodsId, (int)asked.num, asked.isBind)));
    }

    [Theory]
    [InlineData(55, 56, 5)]
    [InlineData(55, 58, 5 + 10 + 15)]
    [InlineData(63, 66, 45 + 50 + 50)]
    public void Each_cell_costs_more_than_the_one_before_up_to_a_limit(int open, int tapped, int diamonds) => Assert.Equal(diamonds, CellPrice.Bag.UpTo(open, tapped));

    [Theory]
    [InlineData(100, 30, 1, true, 14000)] // three tenths of 100 are a hair above 30
    [InlineData(1000, 300, 5, false, 28000)]
    [InlineData(200_000, 1, 6, true, 39999)] // more than 32 bits on the way
    public void Wear_is_warned_of_and_priced(int whole, ushort left, int quality, bool isDue, long gold)
    {
        var piece = new PGoods { durability = left };
        var row = new SysEquipVo { durability = whole, grade = 2, color = quality };
        Assert.Equal((isDue, gold), (Repair.IsDue(piece, row), Repair.Gold(piece, row)));
    }

    [Fact]
    public void A_reward_that_is_added_meanwhile_takes_no_page_from_a_long_batch()
    {
        var alert = CommonNewItemsAlertView.Instance;
        alert.addPKeyValueList(Enumerable.Repeat(Rewards.One(Soup), 11));
        RewardBatches.Instance.Complete();
        Assert.Equal(8, RewardBatches.Instance.NextPage().Length);
        alert.addOneGoods(Sapphire, 1);
        RewardBatches.Instance.Complete();
        Assert.Equal([3, 1, 0], Enumerable.Range(0, 3).Select(static _ => RewardBatches.Instance.NextPage().Length));
    }

    private static PGoods Stack(uint id, uint goodsId, ushort count = 1, byte bind = 0) => new() { id = id, goodsId = goodsId, count = count, bind = bind, pos = (byte)id };

    private static IEnumerable<uint> Cells(BagCategory tab) => Bag.GetPGoodsByCategory(tab).OrderBy(static cell => cell.Key).Select(static cell => cell.Value.id);
}
