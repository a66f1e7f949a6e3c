/*
 * Checks how pointer and key input reaches widgets, by running whole frames on a headless
 * platform. The stage moves the pointer and steps the app, handlers append words to _told, and
 * each test compares that list, so the order of the calls counts as much as the calls themselves.
 * xUnit makes a new instance for each test, which gives it a fresh stage and list, while the hooks
 * on UIWidgetContainer and UIEvents are static and belong to no instance.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class EventTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _told = [];

    /// <summary>
    /// Gives the widget an onClick that logs its name, so a test that assigns onClick again
    /// replaces that log line. Without a parent the widget lands in the stage's window.
    /// </summary>
    private UIWidgetContainer Touchable(string name, float x = 0, float y = 0, SceneObject? parent = null)
    {
        var container = _stage.AddTouchable<UIWidgetContainer>(name, x, y, parent: parent);
        container.onClick = go => _told.Add("click " + go.Name);
        return container;
    }

    [Fact]
    public void A_click_runs_the_hooks_and_handlers_in_order()
    {
        var button = Touchable("ok");
        button.guideBeforeClickDelegate = () => _told.Add("before");
        button.guideAfterClickDelegate = () => _told.Add("after");
        button.clickDelegate += () => _told.Add("delegate " + UIWidgetContainer.current!.Name);
        UIWidgetContainer.OnClickStatic = go => _told.Add("sound");
        // Next serves a single click and runs ahead of the handlers from Add, so "once" is missing
        // after the second click.
        UIEvents.Clicks.Next = go => _told.Add("once " + go?.Name);
        UIEvents.Clicks.Add(go => _told.Add("tap " + go?.Name));

        _stage.Click(button.Object);
        Assert.Equal(["once ok", "tap ok", "before", "sound", "click ok", "delegate ok", "after"], _told);
        Assert.Null(UIWidgetContainer.current);

        _told.Clear();
        // The flag silences the two guide hooks along with the static sound, while onClick and
        // clickDelegate still run.
        button.NotNotifyClickStatic = true;
        _stage.Click(button.Object);
        // Cleared ahead of the assertion, because a failure there would otherwise leave the static
        // hook set for other tests.
        UIWidgetContainer.OnClickStatic = null;
        Assert.Equal(["tap ok", "click ok", "delegate ok"], _told);
    }

    [Fact]
    public void A_hook_that_is_pushed_out_is_told_so()
    {
        UIEvents.Clicks.Next = go => _told.Add("first " + (go?.Name ?? "none"));
        // Assigning Next again calls the waiting handler with null, which logs "first none" before
        // the click reaches its successor.
        UIEvents.Clicks.Next = go => _told.Add("second " + (go?.Name ?? "none"));
        _stage.Click(Touchable("ok").Object);
        Assert.Equal(["first none", "second ok", "click ok"], _told);
    }

    /// <summary>
    /// The clicks all go to the same spot. At equal depth the widget added later wins, depth 3 then
    /// lifts the other one, and the popup button wins through its panel's depth of 5 without its
    /// own sprite being raised.
    /// </summary>
    [Fact]
    public void The_pointer_finds_what_a_person_sees_on_top()
    {
        var behind = Touchable("behind");
        var inFront = Touchable("in front");
        _stage.Click(behind.Object);
        behind.Get<Sprite>()!.Depth = 3;
        _stage.Click(behind.Object);
        var popup = _stage.AddPanel("popup", _stage.Window.Object, depth: 5);
        Touchable("popup button", parent: popup.Object);
        _stage.Click(behind.Object);
        popup.Object.SetLayer(Layers.Default); // no camera of the interface draws it there
        behind.Get<BoxCollider>()!.Enabled = false;
        _stage.Click(behind.Object);
        Assert.Equal(["click in front", "click behind", "click popup button", "click in front"], _told);

        Assert.True(Input.IsPointerOverInterface);
        // A pixel in the corner of the screen, away from the widgets around the centre.
        _stage.Point(new(5, 5));
        Assert.False(Input.IsPointerOverInterface);
    }

    [Fact]
    public void What_a_panel_cuts_off_cannot_be_touched()
    {
        _stage.Window.Clipped = true;
        _stage.Window.ClipSize = new(100, 100);
        var inside = Touchable("inside");
        // This widget is 100 wide and so spans 150 to 250, beyond a clipped region of 100 by 100.
        var outside = Touchable("outside", x: 200);
        _stage.Click(outside.Object);
        _stage.Click(inside.Object);
        Assert.Equal(["click inside"], _told);
    }

    [Fact]
    public void A_press_that_ends_elsewhere_is_no_click_and_two_quick_ones_are_a_double_click()
    {
        var button = Touchable("ok");
        button.onPress = (_, pressed) => _told.Add(pressed ? "down" : "up");
        button.onDoubleClick = _ => _told.Add("double");
        // The widget reaches 50 units to the right of its centre, so after 200 the pointer has
        // left it and letting go gives "up" without a click.
        _stage.Drag(button.Object, 200, 0);
        _stage.Release();
        Assert.Equal(["down", "up"], _told);

        _told.Clear();
        _stage.Click(button.Object);
        _stage.Click(button.Object);
        Assert.Equal(["down", "up", "click ok", "down", "up", "click ok", "double"], _told);
    }

    [Fact]
    public void Drags_reach_whoever_takes_them_and_drops_what_lies_below()
    {
        var (from, to) = (Touchable("from", -150), Touchable("to", 150));
        var way = Vector2.Zero;
        from.onDrag = (_, delta) => way += delta;
        to.onDrop = (_, dragged) => _told.Add("drop " + dragged.Name);
        // The path of 300 leads from -150 to the centre of the other widget at 150, and the deltas
        // of the single steps must add up to it.
        _stage.Drag(from.Object, 300, 0);
        _stage.Release();
        Assert.Equal(["drop from"], _told);
        Assert.Equal(300, way.X, 0.01f);
    }

    [Fact]
    public void The_pressed_object_gets_the_keys()
    {
        var field = Touchable("field");
        field.onInput = (_, text) => _told.Add(text);
        field.onKey = (_, key) => _told.Add(key.ToString());
        field.onSubmit = _ => _told.Add("submit");
        field.onSelect = (_, selected) => _told.Add("selected " + selected);
        _stage.Press(Stage.PixelOf(field.Object));
        // Set before the release, so the click and the text arrive in the same frame, the click
        // first. It is emptied afterwards so that the next frame does not type it again.
        _stage.Platform.Input.TypedText = "héllo";
        _stage.Release();
        _stage.Platform.Input.TypedText = "";
        _stage.Platform.Input.Held.Add(Key.Enter);
        App.Step();
        _stage.Platform.Input.Held.Clear();
        // Pressing where there is no widget takes the selection away from the field.
        _stage.Press(new(5, 5));
        Assert.Equal(["selected True", "click field", "héllo", "Enter", "submit", "selected False"], _told);
    }

    [Fact]
    public void An_error_in_a_handler_does_not_stop_the_interface()
    {
        var broken = Touchable("broken");
        broken.onClick = _ => throw new InvalidOperationException("no");
        _stage.Click(broken.Object);
        // Placed 200 units aside so that it does not overlap the broken widget; the exception must
        // not escape from the frame that raised it.
        _stage.Click(Touchable("fine", x: 200).Object);
        Assert.Equal(["click fine"], _told);
    }
}
