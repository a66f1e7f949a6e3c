/*
 * Builds a clipped list by hand, with a grid of rows and two arrow buttons beside it, then sends
 * the list to an item and checks where it rests and which arrows stay active.
 */
using com.game.Public.core;
using com.game.Public.UICommon;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class ScrollArrowTests
{
    /// <summary>Eight cells of 100 in a window for four and a half.</summary>
    [Theory]
    [InlineData(0, 0, "right")]
    [InlineData(1, 0, "right")]
    [InlineData(3, -200, "left right")]
    [InlineData(20, -350, "left")]
    public void A_list_scrolls_to_an_item_and_shows_where_there_is_more(int item, float x, string arrows)
    {
        using var game = new Game();
        var list = new SceneObject("list", ViewTree.go);
        var panel = list.Add<Panel>();
        panel.Clipped = true;
        panel.ClipSize = new(450, 100);
        var creater = new SceneObject("grid", list).Add<ItemAsynCreater>();
        creater.Object.Add<Grid>().CellWidth = 100;
        for (var i = 0; i < 10; i++)
        {
            creater.itemList.Add(new($"{i}", creater.Object));
            creater.itemList[i].SetActive(i < 8); // spare rows do not count
        }
        var holder = new SceneObject("arrows", ViewTree.go);
        foreach (var name in (string[])["btn_left", "btn_right"]) new SceneObject(name, holder).Add<Button>();
        var move = holder.Add<UIArrowScrollMove>().Init(list, creater);

        move.AutoMoveAppointedPosion(item);
        game.Pass(2);
        Assert.Equal(x, list.Transform.LocalPosition.X, 0.5f);
        // Cuts "btn_" off the names, which leaves "left" and "right".
        Assert.Equal(arrows, string.Join(' ', holder.Children.Where(arrow => arrow.ActiveSelf).Select(arrow => arrow.Name[4..])));
    }
}
