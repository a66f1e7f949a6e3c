/*
 * Checks the views that block touches while the client waits, with game time passed by hand.
 * WaitingView can be opened at once, after a delay, for a holder or with a callback, and it closes
 * by itself after a time; TopMaskView belongs to the panel that opened it last. Both are shared
 * instances, so the order of calls within a test matters.
 */
using com.game.module.Waiting;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Ui;

public class WaitingTests
{
    private static Button NewButton()
    {
        var button = new SceneObject("button", ViewTree.go).Add<Button>();
        button.Object.Add<BoxCollider>();
        return button;
    }

    /// <summary>
    /// Also false while the view has no object yet.
    /// </summary>
    private static bool IsShown => WaitingView.Instance.gameObject is { ActiveInWorld: true };

    [Fact]
    public void A_quick_reply_shows_nothing_and_a_lost_one_gives_the_buttons_back()
    {
        using var game = Screen.Open();
        var (first, second) = (NewButton(), NewButton());
        WaitingView.Instance.DelayOpenView(first);
        game.Pass(0.3f);
        WaitingView.Instance.CloseView();
        Assert.True(first.isEnabled);
        // Goes well past the delay, so an opening that was not cancelled would show here.
        game.Pass(1);
        Assert.False(IsShown);

        WaitingView.Instance.DelayOpenView(first);
        WaitingView.Instance.DelayOpenView(second);
        // The second request gives the first button back and takes its own.
        Assert.Equal((true, false), (first.isEnabled, second.isEnabled));
        game.Pass(0.8f);
        Assert.True(IsShown);
        game.Pass(9);
        WaitingView.Instance.OpenView(true, "still there?"); // begins the time anew
        // 18 s since the first opening but 9 since the second, so the view is still up. The next
        // 1.5 s make 10.5 and end it.
        game.Pass(9);
        Assert.Equal((true, false), (IsShown, second.isEnabled));
        game.Pass(1.5f);
        Assert.Equal((false, true), (IsShown, second.isEnabled));
    }

    [Fact]
    public void Nobody_ends_the_waiting_of_another()
    {
        using var game = Screen.Open();
        var view = WaitingView.Instance;
        var first = new object();
        var second = new object();
        view.Hold(first);
        game.Pass(0.1f);
        view.OpenView(true, null);
        view.Hold(second);
        // Ends the plain opening, but the two holders keep the view up until both have let go.
        view.CloseView();
        view.Release(second);
        Assert.True(IsShown);
        view.Release(first);
        Assert.False(IsShown);

        view.Hold(first);
        Assert.Equal((true, false), (IsShown, view.FindChild("lantern")!.ActiveSelf)); // it takes touches before there is anything to see
        game.Pass(1);
        Assert.True(view.FindChild("lantern")!.ActiveSelf);
        game.Pass(10);
        // A hold that is never released ends as well, here after 11 s.
        Assert.False(IsShown);
    }

    [Fact]
    public void A_quiet_mask_explains_itself_before_it_calls()
    {
        using var game = Screen.Open();
        var calls = 0;
        WaitingView.Instance.OpenView2(() => calls++);
        // Longer than the time after which the other openings end; this one must still take taps.
        game.Pass(12);
        var mask = WaitingView.Instance.FindInChild<UIWidgetContainer>("mask")!;
        var tips = WaitingView.Instance.FindChild("tips")!;
        game.Tap(mask);
        Assert.Equal((0, true), (calls, tips.ActiveSelf));
        game.Tap(mask);
        game.Tap(mask);
        // The first tap shows the tips, the second calls, and the third adds nothing.
        Assert.Equal(1, calls);
        WaitingView.Instance.CloseView();
    }

    [Fact]
    public void The_top_mask_belongs_to_its_last_panel()
    {
        using var game = Screen.Open();
        var (a, b) = (new SceneObject("a"), new SceneObject("b"));
        bool IsUp() => TopMaskView.Instance.gameObject is { ActiveInWorld: true };
        TopMaskView.Instance.OpenView(a);
        game.Pass(6);
        TopMaskView.Instance.OpenView(b);
        // The mask has passed to b, so a can no longer close it.
        TopMaskView.Instance.CloseView(a);
        game.Pass(6); // the first opening's time is over by now
        Assert.True(IsUp());
        TopMaskView.Instance.CloseView(b);
        Assert.False(IsUp());
    }
}
