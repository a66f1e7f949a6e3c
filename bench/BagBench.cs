/*
 * Prints two figures for the bag of a client that runs without a window. Run starts the engine and
 * the client, lets 60 frames pass and fills the goods store, which has to happen before OpenAgain
 * first shows the view. OpenAgain leaves the bag open, so its next call has something to close and
 * the updates at the end meet a bag that is on show.
 */
using com.game;
using com.game.data;
using com.game.manager;
using com.game.module.Equipment;
using com.game.module.Goods;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.Looks;
using PCustomDataType;
using Stopwatch = System.Diagnostics.Stopwatch;

namespace Lanternvale.Bench;

/// <summary>A bag of 150 stacks, without a window: opening it again until its first page and the worn equipment stand, and one stack changing while
/// all pages stand.</summary>
public static class BagBench
{
    private const int Stacks = 150, Runs = 30;

    public static void Run()
    {
        Headless.Start(ContentBuilder.Content.Folder);
        LiveClient.Start();
        MeVo.instance.job = 1;
        for (var i = 0; i < 60; i++) Frame();
        var kinds = BaseDataMgr.instance.GetDataListByType<SysItemVo>().FindAll(static row =>
            row.type is 1 or 2 or 4 or 18 && row is { mind_use: false, id: not 400043 });
        // Kinds repeat once i passes their number, while id and pos stay unique: i = 3 gives id 4
        // and pos 4.
        PGoods Stack(int i, int count) => new() { id = (uint)i + 1, goodsId = kinds[i % kinds.Count].unikey, count = (ushort)count, pos = (byte)(i + 1) };
        GoodsMode.Instance.capacity = Stacks;
        GoodsMode.Instance.UpdateGoodsInfo([.. Enumerable.Range(0, Stacks).Select(i => Stack(i, i + 2))]);

        Figure.Print("bag.open", Enumerable.Range(0, Runs).Min(static _ => OpenAgain()), "ms");

        for (var page = 0; page < GoodsView.Instance.PageNumMax; page++) GoodsView.Instance.InitPageGrid(page, isAsyn: false);
        for (var i = 0; i < 30; i++) Frame();
        // The count rises before each call, so the 300 updates of stack 4 carry 2 to 301 and no
        // two in a row are alike.
        var count = 1;
        Figure.Print("bag.update", Figure.BestOf(Runs * 10, () => GoodsMode.Instance.UpdateGoodsInfo([Stack(3, ++count)])), "ms");
    }

    private static double OpenAgain()
    {
        // Closing gets a frame of its own before the clock starts, so only the opening is timed.
        GoodsView.Instance.CloseView();
        Frame();
        var (bag, start) = (GoodsView.Instance, Stopwatch.GetTimestamp());
        bag.OpenView(GoodsMode.BagCategory.Item);
        // While the grid is null the comparison is false, and the negation keeps the loop waiting;
        // a plain < would not.
        for (var frames = 0; !(bag.itemGrid?.itemList.Count >= bag.PageItemNum) || EquipList.Instance.gameObject == null; frames++)
        {
            if (frames > 100) throw new InvalidOperationException("the bag does not open");
            Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Frame()
    {
        App.Step();
        App.Draw();
    }
}
