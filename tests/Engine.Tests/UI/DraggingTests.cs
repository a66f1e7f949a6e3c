/*
 * Checks scrolling lists, centring, carried items, paged panels and model spinning by dragging
 * with a simulated pointer. A test usually drags, checks the position while the pointer is still
 * held, then releases and waits for momentum or a spring to settle. Positions reached by easing
 * are compared with a tolerance. Callbacks write to _told, which also shows that a drag does not
 * count as a click.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class DraggingTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _told = [];

    /// <summary>Ten rows of 50 units in a window of 200.</summary>
    private ScrollView List(int rows = 10)
    {
        var panel = _stage.AddPanel("list", _stage.Window.Object, depth: 1);
        panel.Clipped = true;
        panel.ClipSize = new(100, 200);
        // Row 0 is centred at 75, so its top edge meets the window's top at 100. Ten rows take up
        // 500 units, which leaves 300 to scroll in a window of 200.
        for (var i = 0; i < rows; i++)
            _stage.AddTouchable<UIWidgetContainer>(i.ToString(), y: 75 - 50 * i, height: 50, parent: panel.Object).onClick = go => _told.Add("click " + go.Name);
        return panel.Object.Add<ScrollView>();
    }

    [Fact]
    public void A_list_scrolls_with_its_rows_and_stops_at_its_end()
    {
        var list = List();
        // Notes only the first report, since a single drag can raise this more than once.
        list.OnDragged.Add(() => { if (_told.Count == 0) _told.Add("dragged"); });
        list.OnDragFinished.Add(() => _told.Add("let go"));
        list.OnEndReached.Add(() => _told.Add("end"));
        App.Step();
        _stage.Drag(list.Object.Find("1")!, 0, 150);
        Assert.Equal(150, list.Transform.LocalPosition.Y, 0.01f);
        Assert.Equal(-150, list.Panel!.ClipOffset.Y, 0.01f); // the window has stayed
        _stage.Release();
        // After the release the list runs on by itself from 150 to its end at 300.
        _stage.Wait(3);
        Assert.Equal(["dragged", "let go", "end"], _told);
        Assert.Equal(1, list.Position.Y, 0.01f);

        _stage.Drag(list.Object.Find("8")!, 0, 150);
        // The list can be pulled past its end of 300 while it is held.
        Assert.True(list.Transform.LocalPosition.Y > 310);
        _stage.Release();
        _stage.Wait(2);
        Assert.Equal(300, list.Transform.LocalPosition.Y, 0.6f); // sprang back
        list.ResetPosition();
        Assert.Equal(0, list.Transform.LocalPosition.Y, 0.01f);
    }

    [Fact]
    public void The_wheel_and_a_scroll_bar_move_the_list_too()
    {
        var list = List();
        var bar = _stage.AddTouchable<ScrollBar>("bar", x: 100, width: 10, height: 200);
        bar.Foreground = bar.Get<Sprite>();
        bar.Direction = BarDirection.TopToBottom;
        // The list is switched off and on around the assignment so that it takes up the bar when
        // it is enabled.
        list.Enabled = false;
        list.VerticalBar = bar;
        list.Enabled = true;
        App.Step();
        // The window shows 200 of 500 units, so the bar fills 0.4 of its height, from 0.6 to 1 at
        // the top.
        Assert.Equal(new(0, 0.6f, 1, 1), bar.Foreground!.DrawRegion);

        _stage.Platform.Input.Pointer = Stage.PixelOf(list.Object);
        _stage.Platform.Input.Wheel = -1;
        App.Step();
        // The wheel is reset after one step, or each later step would scroll again.
        _stage.Platform.Input.Wheel = 0;
        Assert.True(list.IsSpringing);
        _stage.Wait(1);
        // A value of 0.3 stands for 90 of the 300 units.
        Assert.Equal(0.3f, bar.Value, 0.01f);

        _stage.Press(Stage.PixelOf(bar.Object, unitsUp: -99));
        Assert.Equal(300, list.Transform.LocalPosition.Y, 0.5f);
    }

    [Fact]
    public void A_list_that_fits_goes_back_to_its_start()
    {
        // Two rows need 100 of the 200 units, so there is nothing to scroll and the list returns
        // to 0.
        var list = List(rows: 2);
        _stage.Drag(list.Object.Find("0")!, 0, -80);
        _stage.Release();
        _stage.Wait(2);
        Assert.Equal(0, list.Transform.LocalPosition.Y, 0.6f);
    }

    [Fact]
    public void The_nearest_row_moves_to_the_middle()
    {
        var list = List();
        var rows = _stage.Add("rows", parent: list.Object);
        // Loops over a copy, because SetParent changes the list of children on the way.
        foreach (var row in list.Object.Children.ToArray())
            if (row != rows) row.SetParent(rows);
        var center = rows.Add<CenterOnChild>();
        center.OnCentered.Add(() => _told.Add(center.CenteredObject!.Name));
        _stage.Wait(1);
        _stage.Drag(rows.Find("2")!, 0, 95);
        _stage.Release();
        _stage.Wait(1);
        center.CenterOn(rows.Find("7")!);
        _stage.Wait(2);
        // Only the last entry counts, since earlier centring may have added others.
        Assert.Equal("7", _told[^1]);
        // Row 7 is centred at -275, so it can reach the middle without passing the end at 300. The
        // distance is converted from world space into interface units.
        Assert.Equal(0, Vector3.Distance(rows.Find("7")!.Transform.Position, _stage.Window.Transform.Position) / UIRoot.UnitSize, 0.6f);
    }

    [Fact]
    public void An_item_is_carried_to_another_or_goes_home()
    {
        var item = _stage.AddTouchable<DragItem>("item", x: -200);
        var slot = _stage.AddTouchable<UIWidgetContainer>("slot", x: 200);
        slot.onDrop = (go, dragged) => _told.Add($"{dragged.Name} on {go.Name}");
        _stage.Drag(item.Object, 100, 0);
        Assert.True(item.IsCarried);
        // The item follows the pointer from -200 by 100. Nothing lies there to take it, so the
        // release sends it back.
        Assert.Equal(-100, item.Transform.Position.X / UIRoot.UnitSize, 0.1f);
        _stage.Release();
        Assert.Equal(-200, item.Transform.LocalPosition.X);
        Assert.Empty(_told);

        // The second handler runs after the first and makes the slot the new parent, which keeps
        // the item from going home.
        slot.onDrop += (go, dragged) => dragged.SetParent(go);
        _stage.Drag(item.Object, 400, 0);
        _stage.Release();
        Assert.Equal(["item on slot"], _told);
        Assert.Same(slot.Object, item.Object.Parent);
        Assert.Null(_stage.Window.Object.Find("carried"));
    }

    [Fact]
    public void Pages_are_eased_to_and_content_that_lies_well_stays()
    {
        var panel = _stage.AddPanel("pages", _stage.Window.Object, depth: 1);
        panel.Clipped = true;
        panel.ClipSize = new(100, 40);
        panel.Object.Add<BoxCollider>().Size = new(300, 40, 0);
        _stage.Add("picture", parent: panel.Object).Add<Sprite>().Width = 300;
        var drag = panel.Object.Add<DragPanel>();
        drag.dragType = DragType.Horizontal;
        drag.scrollByPage = true;
        drag.pages = 3;
        _stage.Drag(panel.Object, 120, 30);
        // The upward part of the drag is ignored because the panel moves only horizontally.
        Assert.Equal(new(120, 0, 0), new Vector3(MathF.Round(panel.Transform.LocalPosition.X), panel.Transform.LocalPosition.Y, 0));
        _stage.Release();
        _stage.Wait(4);
        // Three pages of 100 units rest at 100, 0 and -100, and 120 is nearest to the first.
        Assert.Equal(100, panel.Transform.LocalPosition.X, 0.1f);

        drag.scrollByPage = false;
        _stage.Drag(_stage.Window.Object, -60, 0); // in the middle of the panel's window
        _stage.Release();
        _stage.Wait(1);
        // At 40 the content spans -110 to 190 and still covers the window from -50 to 50, so
        // nothing pulls it back.
        Assert.Equal(40, panel.Transform.LocalPosition.X, 0.1f);
    }

    [Fact]
    public void Dragging_spins_a_model_without_clicking_it()
    {
        var model = new SceneObject("model");
        var area = _stage.AddTouchable<UIWidgetContainer>("area", width: 400);
        area.onClick = _ => _told.Add("click");
        var spin = area.Object.Add<DragToRotate>();
        spin.Target = model.Transform;
        spin.Speed = 2;
        _stage.Drag(area.Object, -30, 0);
        _stage.Release();
        // A drag of 30 to the left at speed 2 turns the model by plus 30 degrees, half a degree
        // per unit and speed, with the sign reversed.
        Assert.Equal(30, model.Transform.Euler.Y, 0.01f);
        // The pointer was released over the same wide area, but the movement made it a drag and
        // not a click.
        Assert.Empty(_told);
    }
}
