using com.game.consts;
using com.game.manager;
using com.game.module.Goods;
using com.game.Public.core;
using com.game.Public.UICommon;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Data;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Ui;

namespace Lanternvale.Tests.Goods;

public sealed class SlotTests : IDisposable
{
    private const uint Soup = 100125, Wand = 20001, SmallStar = 440006;

    private readonly Game _game = Screen.Open();

    public SlotTests()
    {
        RealTables.Load();
        AtlasManager.Instance.Init();
        ItemManager.Init();
        MeVo.instance.job = 1;
        _game.StepUntil(static () => World.Find("ItemContainerPool") != null && AtlasManager.Instance.GetAtlas(AtlasUrl.CommonIcon) != null, "the slots' parts");
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, false, "")]
    [InlineData(0, true, "0")]
    [InlineData(999_999, false, "999999")]
    [InlineData(1_234_567, true, "1.23M")]
    public void Counts_are_written_short(uint count, bool always, string written)
    {
        var slot = Slot();
        slot.setItemCount(count, checkEmpty: false, always);
        Assert.Equal(written, slot.labelNumber.Text);
    }

    [Fact]
    public void A_slot_shows_what_it_holds_and_nothing_of_what_it_held()
    {
        var slot = Slot();
        slot.setGoods(Wand);
        Assert.Equal("", slot.spriteIcon.SpriteName);
        slot.updateGoodsSprite();
        Assert.Equal(("20001", ColorConst.OtherJobEquipmentMask, true), (slot.spriteIcon.SpriteName, slot.spriteIcon.Color, slot.stars.ActiveSelf));

        slot.Show(SmallStar, 2, bind: 1);
        Assert.Equal(("440006_1", Color.White, false), (slot.spriteIcon.SpriteName, slot.spriteIcon.Color, slot.stars.ActiveSelf));
        Assert.Equal(3, slot.FindChild("SoulStar")!.Children.Count);

        ItemManager.Instance.InitItem(slot, Soup, bType: 4); // the hint for the wardrobe is not for items
        Assert.Equal("100125", slot.spriteIcon.SpriteName);

        slot.Clear();
        Assert.Equal(("", "", false), (slot.spriteIcon.SpriteName, slot.labelNumber.Text, slot.spriteBind.Object.ActiveSelf));
    }

    [Fact]
    public void Borrowed_parts_keep_their_order_and_go_back_as_they_came()
    {
        var (pool, lent) = (World.Find("ItemContainerPool")!, World.Find("ItemContainerUsePool")!);
        var parts = pool.Children[0].Children.Select(static part => (part.Name, part.Transform.LocalPosition)).ToList();
        var root = new SceneObject("slot", ViewTree.go);
        new SceneObject("icon", root).Add<Sprite>();
        _ = new SceneObject("stamp", root);
        root.Add<ItemContainer>().Show(Soup, 5);
        Assert.Equal([.. parts.Select(static part => part.Name), "stamp"], root.Children.Select(static part => part.Name));
        Assert.Equal(("0", false), (Assert.Single(lent.Children).Name, lent.ActiveSelf));

        root.Find("num")!.Transform.LocalPosition = new(99, 0, 0);
        root.Destroy();
        Assert.Equal(parts, pool.Find("0")!.Children.Select(static part => (part.Name, part.Transform.LocalPosition)));
        Assert.Equal("", pool.Get<Label>("0/num")!.Text);
        Assert.Equal("50", Enumerable.Range(0, 51).Select(static _ => ItemManager.Instance.GetItemContainer()).ToList()[^1]!.Name);
    }

    [Theory]
    [InlineData(3, "")]
    [InlineData(4, "30045")]
    [InlineData(13, "30049")]
    [InlineData(20, "30050")]
    public void Only_the_glow_asked_for_last_arrives(byte grade, string glow)
    {
        var slot = Slot();
        slot.Show(Soup);
        slot.setEffect("30047");
        slot.setEquipEffect(new() { grade = grade });
        _game.Pass(1);
        Assert.Equal((glow, glow == "" ? 0 : 1), (slot.strenEffectId, slot.Object.Children.Count(static part => part.Name == "effect")));
    }

    [Fact]
    public void A_glow_that_found_the_slot_empty_is_tried_again()
    {
        var slot = Slot();
        slot.setEffect("30045");
        _game.Pass(1);
        slot.GoodsId = Soup;
        slot.setEffect("30045");
        _game.StepUntil(() => slot.effect != null, "the glow");
    }

    [Fact]
    public void Too_many_rewards_shrink_to_their_strip_and_surplus_slots_hide()
    {
        var strip = new SceneObject("rewards", ViewTree.go).Add<RewardStrip>();
        var room = strip.Object.Add<Sprite>();
        room.Width = 116;
        room.Height = 72;
        new SceneObject("0", strip.Object).Add<ItemContainer>();
        strip.Show("[[100125,5],[20001],[900003,70,1]]");
        Assert.Equal([(Soup, 5u, -40f, 0.5f), (Wand, 1u, 0f, 0.5f), (900003u, 70u, 40f, 0.5f)],
            strip.Slots.Select(static slot => (slot.GoodsId, slot.itemCount(), slot.Transform.LocalPosition.X, slot.Transform.LocalScale.X)));

        strip.Show("[[100002,4]]");
        Assert.Equal(100002u, Assert.Single(strip.Object.GetAllBelow<ItemContainer>()).GoodsId);
    }

    [Fact]
    public void A_cost_follows_the_bag()
    {
        var cost = new SceneObject("cost", ViewTree.go).Add<CostLine>();
        var amount = new SceneObject("amount", cost.Object).Add<Label>();
        cost.Show(Soup, 3);
        Assert.Equal(("[FF001E]0[-]/3", false, Soup), (amount.Text, cost.Check(), GoodsGuideToGetView.Instance.goodsId));
        GoodsMode.Instance.AddGoods(new() { id = 1, goodsId = Soup, count = 3 });
        _game.Pass(0.1f);
        Assert.Equal(("[09C600]3[-]/3", true), (amount.Text, cost.Check()));
    }

    [Fact]
    public void Waiting_rows_are_made_by_the_budget_of_their_list()
    {
        var list = new SceneObject("list").Add<ItemAsynCreater>();
        var (made, done) = (new List<int>(), 0);
        list.itemTemplete = new SceneObject("row");
        list.interval = 2;
        list.asynCount = 30;
        list.createCompleteCallBack = () => done++;
        for (var i = 0; i < 45; i++) list.AddAsyn(null);
        for (var frame = 0; frame < 6; frame++)
        {
            App.Step();
            made.Add(list.itemList.Count);
        }
        Assert.Equal([0, 30, 30, 45, 45, 45], made);
        Assert.Equal(1, done);
    }

    private static ItemContainer Slot() => new SceneObject("slot", ViewTree.go).Add<ItemContainer>().initContainer();
}
