/*
 * Checks where layout components put objects, with positions worked out by hand from sizes, pivots
 * and padding. Tests build children under a parent, let the component run and compare local
 * positions. What triggers the run differs: the grid waits for Reposition, the table reacts to
 * being activated, the label resizes its collider when its text is set, and the stack, anchor
 * after a resize and follower need a frame from App.Step.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class LayoutTests
{
    private readonly Stage _stage = new();

    private Sprite Row(string name, SceneObject parent, int width, int height, Pivot pivot = Pivot.Center)
    {
        var row = _stage.Add(name, parent: parent).Add<Sprite>();
        row.Width = width;
        row.Height = height;
        row.Pivot = pivot;
        return row;
    }

    /// <summary>
    /// Lists the children in their order under the parent, hidden ones included, and leaves out Z.
    /// </summary>
    private static Vector2[] Places(SceneObject parent) =>
        [.. parent.Children.Select(child => new Vector2(child.Transform.LocalPosition.X, child.Transform.LocalPosition.Y))];

    [Fact]
    public void A_grid_fills_rows_or_columns_and_skips_hidden_children()
    {
        var grid = _stage.Add("grid").Add<Grid>();
        grid.CellWidth = 10;
        grid.CellHeight = 20;
        grid.MaxPerLine = 2;
        for (var i = 0; i < 4; i++) Row(i.ToString(), grid.Object, 10, 10);
        grid.Object.Children[1].SetActive(false);
        var told = 0;
        grid.OnReposition.Add(() => told++);
        grid.Reposition();
        // The hidden child keeps its untouched (0, 0) and takes no cell, so the third child gets
        // the second cell and the fourth begins a new row, 20 lower.
        Assert.Equal([new(0, 0), new(0, 0), new(10, 0), new(0, -20)], Places(grid.Object));

        grid.HideInactive = false;
        grid.Arrangement = GridArrangement.Columns;
        grid.Pivot = Pivot.Center;
        grid.Reposition();
        // Columns fill downwards. The centres of the 2 by 2 cells span 10 by 20, and the centre
        // pivot shifts them by half of that, so the first lands on (-5, 10).
        Assert.Equal([new(-5, 10), new(-5, -10), new(5, 10), new(5, -10)], Places(grid.Object));
        Assert.Equal(2, told);
    }

    [Fact]
    public void A_table_gives_each_child_its_room_also_one_that_is_a_table_itself()
    {
        var table = _stage.Add("table");
        Row("title", table, 100, 20, Pivot.TopLeft);
        var inner = _stage.Add("inner", parent: table);
        inner.SetActive(false);
        Row("a", inner, 50, 10);
        Row("b", inner, 50, 30);
        inner.Add<Table>();
        Row("end", table, 60, 20, Pivot.Left);
        // Hidden while it is being built, so that the table lays itself out on activation with its
        // padding already set and the inner table awake.
        table.SetActive(false);
        inner.SetActive(true);
        table.Add<Table>().Padding = new(0, 2);
        table.SetActive(true);
        // Padding of 2 applies above and below a child. The title takes 2 + 20 + 2 = 24, so the
        // inner table starts at -26; its rows of 10 and 30 bring the next top to -70, and the left
        // pivot puts "end" half its height lower, at -80.
        Assert.Equal([new(0, -2), new(0, -26), new(0, -80)], Places(table));
        Assert.Equal([new(25, -5), new(25, -25)], Places(inner));
    }

    /// <summary>
    /// Going down, the rows span 0 to -40, -55 to -115 and -125 to -145, so the gaps are 15 and
    /// then 10. Up mirrors this, and a top pivot adds half of each height: 20 + 20, 85 + 30 and 135
    /// + 10.
    /// </summary>
    [Theory]
    [InlineData(UIVerticalLayout.Direction.Down, Pivot.Center, -20, -85, -135)]
    [InlineData(UIVerticalLayout.Direction.Up, Pivot.Center, 20, 85, 135)]
    [InlineData(UIVerticalLayout.Direction.Up, Pivot.Top, 40, 115, 145)]
    public void Rows_are_stacked_by_their_heights(UIVerticalLayout.Direction direction, Pivot pivot, float a, float b, float c)
    {
        var list = _stage.Add("list");
        var layout = list.Add<UIVerticalLayout>();
        layout.direction = direction;
        layout.padding = 5;
        // This child keeps the place it was given, and its height of 500 takes no room in the
        // stack.
        Row("bg", list, 10, 500).Transform.LocalPosition = new(1, 1, 0);
        foreach (var height in (int[])[40, 60, 20]) Row("row", list, 10, height, pivot);
        App.Step();
        Assert.Equal([1, a, b, c], Places(list).Select(place => place.Y));
        // The layout runs once and then switches itself off.
        Assert.False(layout.Enabled);
    }

    [Fact]
    public void Anchors_keep_to_the_window_whatever_its_shape()
    {
        var corner = _stage.Add("corner");
        corner.SetActive(false);
        corner.Transform.Parent!.LocalScale = new(0.01f); // a window that is just growing open
        var anchor = corner.Add<Anchor>();
        anchor.Side = Pivot.TopRight;
        anchor.Offset = new(-10, -20);
        corner.SetActive(true);
        // The screen of 960 by 640 has its top right corner at (480, 320), and the offset leads to
        // (470, 300). The parent's scale of 0.01 must not enter into it.
        Assert.Equal(new(470, 300, 0), corner.Transform.LocalPosition);
        _stage.Platform.Graphics.Width = 1280;
        _stage.Platform.Graphics.Height = 640;
        App.Step();
        Assert.Equal(new(630, 300, 0), corner.Transform.LocalPosition);
        // narrow: more fits in above and below
        _stage.Platform.Graphics.Width = 960;
        _stage.Platform.Graphics.Height = 960;
        App.Step();
        // Half of 960 is 480 in both directions, less 10 and 20.
        Assert.Equal(new(470, 460, 0), corner.Transform.LocalPosition);
        Assert.Equal(1, UIRoot.PixelsPerUnit);
    }

    [Fact]
    public void A_collider_grows_with_its_text()
    {
        var label = _stage.Add("label").Add<Label>();
        label.Width = 100;
        label.Overflow = Overflow.Height;
        // Set before the collider exists, which shows that the collider is looked up when the text
        // changes.
        label.ResizesCollider = true;
        var collider = label.Object.Add<BoxCollider>();
        label.Text = "one line";
        var line = collider.Size.Y;
        label.Text = "one\ntwo\nthree";
        Assert.Equal((label.Height, 100), ((int)collider.Size.Y, (int)collider.Size.X));
        Assert.True(collider.Size.Y > 2 * line);
    }

    [Fact]
    public void A_follower_stands_where_its_target_is_seen_and_leaves_with_it()
    {
        // A perspective camera at the origin sees the actor at Z 10 in its middle, so the plate
        // has to move from (30, 30) to the centre.
        var camera = new SceneObject("eye").Add<Camera>();
        camera.Orthographic = false;
        var actor = new SceneObject("actor");
        actor.Transform.Position = new(0, 0, 10);
        var plate = _stage.Add("plate", 30, 30);
        var text = _stage.Add("text", parent: plate);
        var follower = plate.Add<UIFollowTarget>();
        follower.target = actor.Transform;
        var placed = 0;
        follower.handler = _ => placed++;
        App.Step();
        Assert.True(plate.Transform.LocalPosition.Length() < 0.01f);
        Assert.Equal((true, 1), (text.ActiveSelf, placed));

        // Behind the camera the child is hidden, the plate is parked at X -1000 and the handler is
        // not called, so the count stays at 1.
        actor.Transform.Position = new(0, 0, -10);
        App.Step();
        Assert.Equal((false, 1), (text.ActiveSelf, placed));
        Assert.Equal(-1000, plate.Transform.Position.X, 0.01f);
        actor.Destroy();
        App.Step();
        Assert.False(plate.Exists);
    }
}
