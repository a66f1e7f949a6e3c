/*
 * Fills a scrolling grid with one slot for each row of the goods tables, and shows a reward strip
 * and three cost lines beside it. Show starts the client and copies the view, and Fill runs half a
 * second later on a timer. Try then reads the sprites of the slots, relying on the order in which
 * Fill added them.
 */
using System.Collections;
using com.game.data;
using com.game.manager;
using com.game.module.Goods;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>Everything that can lie in a slot, as the design data has it. What lacks its picture shows a question mark.</summary>
public sealed class GoodsLook : Look
{
    private const byte Treasure = 2, Wardrobe = 4;

    private SceneObject _view = null!;
    private Grid _grid = null!;

    public override void Show()
    {
        LiveClient.Start();
        _view = SceneObject.Copy(InterfaceArt.Template("Look/GoodsView"), ViewTree.go);
        _grid = _view.Get<Grid>("list/grid")!;
        Timers.After(0.5f, Fill); // by then the atlases are there
    }

    public override IEnumerable Try(Visitor visitor)
    {
        // Has to outlast the half second before Fill, or the grid would still be empty.
        yield return Enumerable.Range(0, 30);
        string Shown(int place, string part) => _grid.Object.Children[place].Get<Sprite>(part)!.SpriteName;
        visitor.Expect(Shown(0, SlotParts.Icon) == "frame_menu_Lock" && Shown(1, SlotParts.Icon) == "" && Shown(2, SlotParts.Icon) == "jiahao_g");
        visitor.Expect(_grid.Object.Children.Count(slot => slot.Get<Sprite>(SlotParts.Icon)!.Shown == null) == 1); // the empty one
    }

    private void Fill()
    {
        var data = BaseDataMgr.instance;
        // These come first because Try looks for the lock, the empty slot and the plus sign at
        // places 0, 1 and 2.
        Add([ItemManager.LOCK_ICON, ItemManager.EMPTY_ICON, ItemManager.ADD_ICON]);
        Add(data.GetDataListByType<SysItemVo>().Select(row => row.unikey));
        Add(data.GetDataListByType<SysEquipVo>().Select(row => row.unikey));
        Add(data.GetDataListByType<SysMedal>().Select(row => row.unikey));
        Add(data.GetDataListByType<SysTrumpVo>().Select(row => row.unikey), Treasure);
        Add(data.GetDataListByType<SysWardrobeVo>().Select(row => row.unikey), Wardrobe);
        // Arranged once, after the last slot is in; only then is the scroll view set back to its
        // start.
        _grid.Reposition();
        _grid.Object.GetAbove<ScrollView>()!.ResetPosition();
        _view.Get<RewardStrip>("rewards")!.Show("[[900003,2500000],[100002,5,1],[22014],[100178,2],[440006]]");
        // Brings its own amount owned, 3,400,000 against a price of 25,000; the two lines below
        // pass none.
        _view.Get<CostLine>("gold")!.Show(900003, 25_000, have: static () => 3_400_000);
        _view.Get<CostLine>("stones")!.Show(100001, 12);
        _view.Get<CostLine>("cloth")!.Show(100012, 3);
    }

    private void Add(IEnumerable<uint> goods, byte kind = 0)
    {
        foreach (var id in goods) ItemManager.Instance.InitItemToObj(SceneObject.Copy(InterfaceArt.Template("Icon/ItemContainer"), _grid.Object), id, kind);
    }
}
