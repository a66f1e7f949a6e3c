/*
 * Checks toggles, the debug button, sliders, pop-up lists, buttons and check boxes by sending
 * pointer input through a Stage and stepping the app. Change callbacks write to _told, so the
 * assertions cover the order and number of reports as well as the final state. Several controls
 * report their initial state in the first step, which is why some tests clear the list before they
 * click.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class ControlTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _told = [];

    private Toggle Tab(string name, int group, bool startsOn = false, SceneObject? parent = null)
    {
        // Nothing has been told yet when the tests create their tabs, so each one starts at x 0. A
        // test that clicks has to move them apart first.
        var toggle = _stage.AddTouchable<Toggle>(name, x: 150 * _told.Count, parent: parent);
        toggle.Group = group;
        toggle.StartsOn = startsOn;
        // Toggle.Current is the toggle whose callback is running.
        toggle.OnChange.Add(() => _told.Add($"{Toggle.Current!.Name} {toggle.Value}"));
        return toggle;
    }

    [Fact]
    public void One_toggle_of_a_group_is_on_and_each_reports_its_first_state()
    {
        var (bag, map) = (Tab("bag", 1, startsOn: true), Tab("map", 1));
        map.Transform.LocalPosition = new(200, 0, 0);
        // It has the same group number but lies under another panel. Groups are kept apart by
        // panel, so it can be on together with "bag".
        var other = Tab("other window", 1, startsOn: true, _stage.AddPanel("other", _stage.Root.Object).Object);
        other.Transform.LocalPosition = new(0, 200, 0);
        App.Step();
        Assert.Equal(["bag True", "map False", "other window True"], _told);

        _told.Clear();
        _stage.Click(map.Object);
        _stage.Click(map.Object); // stays on
        // The toggle that loses its place reports before the one that was clicked, and the second
        // click reports nothing.
        Assert.Equal(["bag False", "map True"], _told);

        map.CanBeNone = true;
        _stage.Click(map.Object);
        Assert.False(map.Value);
        Assert.True(other.Value);
    }

    [Fact]
    public void A_tab_chosen_before_the_window_shows_wins_over_the_template()
    {
        _stage.Window.Object.SetActive(false);
        Tab("bag", 1, startsOn: true);
        // Set before the toggles have started, this choice must outlast the StartsOn of "bag", and
        // each toggle still reports just once.
        Tab("map", 1).Value = true;
        _stage.Window.Object.SetActive(true);
        App.Step();
        Assert.Equal(["bag False", "map True"], _told);
    }

    [Fact]
    public void A_developers_button_is_there_as_long_as_it_is_asked_for()
    {
        var clicks = 0;
        // The button exists only while it is asked for, so it has to be requested again before
        // every step.
        void Frame()
        {
            if (DebugScreen.Button("again", 10, 10, 100, 20)) clicks++;
            App.Step();
        }
        Frame();
        // The button is placed from the top and the pointer from the bottom of a 640 pixel high
        // screen, so this is the button's middle, 20 below the top edge.
        _stage.Platform.Input.Pointer = new(60, 640 - 20);
        // Press, release and one idle frame must count as a single click.
        foreach (var held in (bool[])[true, false, false]) { _stage.Platform.Input.PointerHeld = held; Frame(); }
        Assert.Equal(1, clicks);

        App.Step();
        Assert.False(World.Find("debug screen/item")!.ActiveSelf);
    }

    [Fact]
    public void A_slider_follows_the_pointer_in_steps()
    {
        var slider = _stage.AddTouchable<Slider>("slider", width: 200);
        slider.Foreground = slider.Get<Sprite>();
        var thumb = _stage.Add("thumb", parent: slider.Object);
        slider.Thumb = thumb.Transform;
        slider.Value = 0.5f;
        // Five steps allow the values 0, 0.25, 0.5, 0.75 and 1.
        slider.Steps = 5;
        slider.OnChange.Add(() => _told.Add(slider.Value.ToString()));
        App.Step();
        // Fifty left of the middle is 50 of 200 units along, which gives 0.25. The next point lies
        // beyond the right end and is held at 1.
        _stage.Press(Stage.PixelOf(slider.Object, unitsRight: -50));
        _stage.Point(Stage.PixelOf(slider.Object, unitsRight: 300));
        _stage.Release();
        // This is NaN, which the slider turns into 0.
        slider.Value = 0f / 0;
        Assert.Equal(["0.5", "0.25", "1", "0"], _told);
        Assert.Equal(-100, thumb.Transform.LocalPosition.X, 0.01f);

        slider.Direction = BarDirection.RightToLeft;
        _stage.Press(Stage.PixelOf(slider.Object, unitsRight: -50));
        // The same spot now counts from the right, 150 of 200 units, while the thumb still sits
        // under the pointer.
        Assert.Equal(0.75f, slider.Value);
        Assert.Equal(-50, thumb.Transform.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void A_pop_up_list_offers_its_entries_until_something_else_is_pressed()
    {
        var list = _stage.AddTouchable<PopupList>("list");
        list.Items = ["red", "green", "blue"];
        list.Value = "red";
        list.OnChange.Add(() => _told.Add(list.Value));
        _stage.Click(list.Object);
        // The opened list is the window's last child, and its entries are named by index from
        // zero, so "2" is "blue".
        _stage.Click(_stage.Window.Object.Children[^1].Find("2")!);
        Assert.Equal(["blue"], _told);
        Assert.False(list.IsOpen);

        _stage.Click(list.Object);
        Assert.True(list.IsOpen);
        _stage.Press(new(5, 5));
        Assert.False(list.IsOpen);
    }

    [Fact]
    public void A_button_wears_the_look_of_its_state()
    {
        var button = _stage.AddTouchable<Button>("ok");
        button.Object.SetActive(false);
        // The button finds its parts by child name, so this spelling has to stay as it is.
        var highlight = _stage.Add("hightlight", parent: button.Object).Add<Sprite>();
        var overlay = _stage.Add("disable", parent: button.Object).Add<Sprite>();
        var label = _stage.Add("label", parent: button.Object).Add<Label>();
        var fresh = button.Object;
        // The button is removed and added again because it has to start with its children already
        // present.
        button.Destroy();
        fresh.SetActive(true);
        button = fresh.Add<Button>();
        Assert.Equal((highlight, false, false), (button.highLight, highlight.Object.ActiveSelf, overlay.Object.ActiveSelf));

        _stage.Press(Stage.PixelOf(fresh));
        Assert.Equal((true, WidgetColorConst.Gray), (highlight.Object.ActiveSelf, label.Color));
        button.isEnabled = false;
        // Disabling does not clear the highlight of a held button. The overlay and the label
        // colour are added to it.
        Assert.Equal((true, true, button.disableLabelColor), (highlight.Object.ActiveSelf, overlay.Object.ActiveSelf, label.Color));
        button.SetHighLightState(false);
        Assert.Equal((false, button.disableLabelColor), (highlight.Object.ActiveSelf, label.Color));
        _stage.Release();

        button.isEnabled = true;
        button.buttonType = ButtonType.HoldHighlight;
        _stage.Click(fresh);
        // Assigning the type it already has must not switch off the highlight that the click left
        // on.
        button.buttonType = ButtonType.HoldHighlight;
        Assert.True(highlight.Object.ActiveSelf);

        fresh.Get<BoxCollider>()!.Destroy();
        // Without a collider the button reads as disabled, yet setting the state must still update
        // its look.
        Assert.False(button.isEnabled);
        button.isEnabled = false;
        Assert.True(overlay.Object.ActiveSelf);
    }

    [Fact]
    public void A_delayed_button_counts_down()
    {
        var go = _stage.AddTouchable<Slider>("wait").Object;
        var label = _stage.Add("label", parent: go).Add<Label>();
        // Set before the countdown is added, because the counter is appended to this text and
        // removed at the end.
        label.Text = "OK";
        var button = go.Add<ButtonDelay>();
        var seen = new List<string>();
        for (var i = 0; i < 100; i++)
        {
            App.Step();
            if (seen.Count == 0 || seen[^1] != label.Text) seen.Add(label.Text);
        }
        Assert.Equal(["OK(3)", "OK(2)", "OK(1)", "OK"], seen);
        Assert.True(button.isEnabled);
    }

    [Fact]
    public void Check_boxes_under_one_parent_are_a_radio_group()
    {
        UICheckboxX Box(string name, float x, bool isChecked)
        {
            var go = _stage.AddTouchable<BoxCollider>(name, x).Object;
            // Inactive while it is set up, so that the box starts with its initial state and
            // callback in place.
            go.SetActive(false);
            var box = go.Add<UICheckboxX>();
            box.startsChecked = isChecked;
            box.onStateChange = state => _told.Add($"{UICheckboxX.current!.Name} {state}");
            go.SetActive(true);
            return box;
        }
        var (a, b) = (Box("a", -100, true), Box("b", 100, false));
        App.Step();
        Assert.Equal(["a True", "b False"], _told);
        _told.Clear();
        _stage.Click(a.Object); // the checked one cannot be unchecked by itself
        _stage.Click(b.Object);
        Assert.Equal(["a False", "b True"], _told);
        b.optionCanBeNone = true;
        _stage.Click(b.Object);
        Assert.False(b.isChecked);
    }
}
