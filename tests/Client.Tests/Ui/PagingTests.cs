/*
 * Checks where a dragged strip of pages comes to rest, in the plain pager, its tmp_ variant and
 * the pager with a loop. Each test builds a strip, moves it by hand between a press and a release,
 * and lets time pass until it settles. A page n rests at minus n times the page width, so
 * positions and page numbers can be checked against each other.
 */
using System.Numerics;
using com.game.Public.core;
using com.game.Public.UICommon;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class PagingTests
{
    /// <summary>
    /// Seconds between press and release. The same distance is a slow drag or a flick depending on
    /// these alone.
    /// </summary>
    private const float Slow = 2, Fast = 0.2f;

    /// <summary>What other components of a strip hear.</summary>
    private sealed class Listener : Component
    {
        public readonly List<int> Stops = [];
        /// <summary>
        /// It overrides nothing and no test calls it: the strip's components are told by this name
        /// and parameter, so renaming it would leave Stops empty.
        /// </summary>
        public void OnTurnStop(int page) => Stops.Add(page);
    }

    /// <summary>
    /// The index is the name, and the tests look pages up by it.
    /// </summary>
    private static SceneObject[] Pages(SceneObject strip, int count) => [.. Enumerable.Range(0, count).Select(i => new SceneObject($"{i}", strip))];

    /// <summary>
    /// With a width of 400, -500 is page 1.25 and rests on 1 when slow, but a flick to the left
    /// takes it to 2. -600 is 1.5 and goes on to 2. -900 is past the last page and 30 is before the
    /// first, so they return to 2 and 0.
    /// </summary>
    [Theory]
    [InlineData(-400, -500, Slow, 1)]
    [InlineData(-400, -500, Fast, 2)] // a flick goes on
    [InlineData(-700, -500, Fast, 1)]
    [InlineData(-500, -600, Slow, 2)] // half way
    [InlineData(-800, -900, Fast, 2)] // beyond the ends it springs back
    [InlineData(0, 30, Fast, 0)]
    public void A_strip_comes_to_rest_on_a_page(float from, float to, float seconds, int page)
    {
        using var game = new Game();
        var strip = new SceneObject("strip", ViewTree.go);
        var controller = new SceneObject("pages", ViewTree.go).Add<UIDragPageController>();
        controller.target = strip.Transform;
        controller.width = 400;
        foreach (var one in Pages(strip, 3)) controller.addPage(one);
        var surface = new SceneObject("surface", controller.Object).Add<UIDragPageX>();

        Drag(game, surface.OnPress, strip, from, to, seconds);
        Assert.Equal(page, controller.lastPage);
        game.Pass(3);
        Assert.Equal(-400 * page, strip.Transform.LocalPosition.X, 0.5f);
    }

    [Fact]
    public void Pages_tell_which_of_them_is_passing_by()
    {
        using var game = new Game();
        var strip = new SceneObject("strip", ViewTree.go);
        var controller = (com.game.ui.tmp.UIDragPageController)new SceneObject("pages", ViewTree.go).Add(ComponentType.Find("tmp_UIDragPageController")!);
        controller.target = strip.Transform;
        controller.width = 400;
        strip.Transform.LocalPosition = new(-790, 0, 0);
        // -790 is page 1.975 and still counts as 1: the page is cut down, not rounded to the
        // nearest.
        Assert.Equal(1, controller.getCurrentPage());
        // The surface finds the controller on its parent as it is added, so the controller has to
        // be there first.
        Assert.Same(controller, new SceneObject("surface", controller.Object).Add<com.game.ui.tmp.UIDragPageX>().controller);
    }

    [Fact]
    public void Only_the_present_page_is_shown_once_the_strip_rests()
    {
        using var game = new Game();
        var (strip, surface, listener) = Paged(isLoop: false);
        // The surface is a child of the strip too; a name of one character picks out the pages.
        string Shown() => string.Concat(strip.Children.Where(child => child.ActiveSelf && child.Name.Length == 1).Select(child => child.Name));
        App.Step();
        Assert.Equal("0", Shown());

        // While the strip moves all pages have to be visible. -200 of 300 is nearer to page 1, so
        // the others are hidden again once it rests there.
        Drag(game, surface.OnPress, strip, 0, -200, Slow);
        App.Step();
        Assert.Equal("0123", Shown());
        game.Pass(3);
        Assert.Equal("1", Shown());
        strip.Get<UIPageController>()!.OnTurnToPage(3);
        game.Pass(3);
        Assert.Equal(("3", -900f), (Shown(), strip.Transform.LocalPosition.X));
        // Each turn is reported once, when it has come to rest; being shown at first is no turn.
        Assert.Equal([1, 3], listener.Stops);
    }

    /// <summary>
    /// Four pages of 300 make a round of 1200. Pulled to 40 before page 0, the strip jumps to 40 -
    /// 1200 = -1160 and page 0 is carried to 1200, behind page 3, so the view stays the same. In
    /// the other direction -950 becomes 250 and page 3 goes to -300.
    /// </summary>
    [Theory]
    [InlineData(0, 40, -1160, 3, 0, 1200)]
    [InlineData(-900, -950, 250, 0, 3, -300)]
    public void A_flick_beyond_the_end_of_a_loop_comes_round(float from, float to, float jumpsTo, int page, int carried, float carriedTo)
    {
        using var game = new Game();
        var (strip, surface, listener) = Paged(isLoop: true);
        Drag(game, surface.OnPress, strip, from, to, 0.1f);
        // Read straight after the release, before a frame passes, because the jump has to be done
        // before the strip starts to glide.
        Assert.Equal((jumpsTo, carriedTo), (strip.Transform.LocalPosition.X, strip.Find($"{carried}")!.Transform.LocalPosition.X));
        game.Pass(3);
        Assert.Equal(-300 * page, strip.Transform.LocalPosition.X, 0.5f);
        Assert.Equal([page], listener.Stops);
    }

    private static (SceneObject Strip, UIDragXPage Surface, Listener Listener) Paged(bool isLoop)
    {
        var strip = new SceneObject("strip", ViewTree.go);
        var listener = strip.Add<Listener>();
        var controller = strip.Add<UIPageController>();
        controller.pages = [.. Pages(strip, 4)];
        var surface = new SceneObject("surface", strip).Add<UIDragXPage>();
        surface.target = strip.Transform;
        surface.pageSize = 300;
        surface.Loop = isLoop;
        controller.firstPage = surface.Object;
        // Adding the component enabled it before it had any pages, so it is switched off and on
        // once everything is set.
        controller.Enabled = false;
        controller.Enabled = true; // as when its panel appears
        return (strip, surface, listener);
    }

    /// <summary>
    /// Stands in for a finger: the strip is placed before the press, so that the start is read
    /// there, and moved before the release. Only the distance and the time between the two count,
    /// not the path.
    /// </summary>
    private static void Drag(Game game, Action<bool> press, SceneObject strip, float from, float to, float seconds)
    {
        strip.Transform.LocalPosition = new(from, 0, 0);
        press(true);
        game.Pass(seconds);
        strip.Transform.LocalPosition = new(to, 0, 0);
        press(false);
    }
}
