using com.game.manager;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.Framework;

public class PanelTests
{
    /// <summary>A panel that gets its instance handed over, and notes what happens to it.</summary>
    private abstract class Noted<T> : BaseView<T> where T : Noted<T>, new()
    {
        public readonly List<string> Calls = [];
        public override ViewLayer layerType => ViewLayer.BaseLayer;

        public T Stand()
        {
            var root = new SceneObject(typeof(T).Name, ViewTree.go);
            root.Add<Panel>();
            gameObject = root;
            isInited = false; // there is one instance for all tests
            Calls.Clear();
            return (T)this;
        }

        protected override void Init() => Calls.Add("init");
        public override void RegisterUpdateHandler() => Calls.Add("listen");
        protected override void HandleAfterOpenView() => Calls.Add("open");
        protected override void HandleBeforeCloseView() => Calls.Add("close");
        public override void CancelUpdateHandler() => Calls.Add("deaf");
    }

    private sealed class Small : Noted<Small>;
    private sealed class Front : Noted<Front> { public override ViewLayer layerType => ViewLayer.TopLayer; }
    private sealed class Stuck : Noted<Stuck> { protected override void HandleBeforeCloseView() => throw new InvalidOperationException("It sticks."); }
    private sealed class Full : Noted<Full> { public override bool IsFullUI => true; }

    [Fact]
    public void Opens_and_closes_in_order_and_keeps_its_instance()
    {
        using var game = new Game();
        var view = Singleton<Small>.Instance.Stand();

        view.OpenView();
        view.CloseView();
        Assert.False(view.gameObject!.ActiveSelf);
        view.OpenView();

        Assert.Equal(["init", "listen", "open", "close", "deaf", "listen", "open"], view.Calls);
        view.CloseView();
        view.Clear();
    }

    [Fact]
    public void Newer_panels_lie_before_older_ones_of_their_band_and_behind_the_next_band()
    {
        using var game = new Game();
        ViewManager.resetAllDepth(); // other tests have opened panels before
        var small = Singleton<Small>.Instance.Stand();
        var full = Singleton<Full>.Instance.Stand();
        var front = Singleton<Front>.Instance.Stand();
        front.OpenView();
        small.OpenView();
        full.OpenView();

        int Depth(IView view) => view.gameObject!.Get<Panel>()!.Depth;
        Assert.InRange(Depth(small), 40100, 49999); // how far into its band depends on what was open before
        Assert.True(Depth(small) < Depth(full) && Depth(full) < Depth(front));

        Assert.False(small.gameObject!.ActiveSelf); // covered by the full-screen panel
        full.CloseView();
        Assert.True(small.gameObject.ActiveSelf);
        ViewManager.CloseAllView(force: true);
        small.Clear();
        full.Clear();
        front.Clear();
    }

    [Fact]
    public void A_hundred_openings_keep_the_order()
    {
        using var game = new Game();
        var small = Singleton<Small>.Instance.Stand();
        var full = Singleton<Front>.Instance.Stand();
        full.OpenView();
        for (var i = 0; i < 100; i++) small.OpenView();

        Assert.True(small.transform!.Position.Z is > 5 and < 6 && full.transform!.Position.Z is > 1 and < 2);
        ViewManager.CloseAllView(force: true);
        small.Clear();
        full.Clear();
    }

    [Fact]
    public void A_panel_wanted_in_another_place_moves_there_with_its_instance()
    {
        using var game = new Game();
        var small = Singleton<Small>.Instance.Stand();
        var (instance, opened) = (small.gameObject, 0);
        SceneObject[] places = [new("first", ViewTree.go), new("second", ViewTree.go)];
        foreach (var place in places)
        {
            small.LoadToParent(place, () => opened++);
            Assert.Same(place, small.gameObject!.Parent);
        }

        Assert.Same(instance, small.gameObject);
        Assert.Equal(2, opened);
        small.CloseView();
        small.DestoryHelp();
        small.Clear();
    }

    /// <summary>Otherwise not even the sign-in would open.</summary>
    [Fact]
    public void A_panel_that_fails_to_close_keeps_neither_others_open_nor_the_next_player_out()
    {
        using var game = new Game();
        game.Connect();
        game.StepUntil(() => game.Main.connected, "the link");
        var (stuck, small) = (Singleton<Stuck>.Instance.Stand(), Singleton<Small>.Instance.Stand());
        stuck.OpenView();
        small.OpenView();

        game.Main.ClearData();
        Assert.False(small.IsOpened);
        Assert.Empty(ViewManager.openViewList);
        Assert.False(ViewManager.RefusesOpening(Singleton<Small>.Instance));
    }
}
