/*
 * Checks that work bound to a Lifetime stops with its owner, and that fillings and countdowns
 * bound to one run when they should. The first test starts a timer, a listener, a routine and a
 * load on several kinds of view, ends the view, and looks for anything that still reports. The
 * others write to the hero's record, or run a deadline on the game, real and server clocks while
 * time is halted or frames are missing.
 */
using System.Collections;
using com.game;
using com.game.Public.core;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class LifetimeTests
{
    private sealed class Weather : BaseMode<Weather>;
    private sealed class Window : BaseView<Window>;
    private sealed class Part : SimpleView;
    private sealed class Section : BaseSubView<Section>;

    [Theory]
    [InlineData("panel closes"), InlineData("part hides"), InlineData("section hides"), InlineData("root is destroyed")]
    public void What_a_view_has_started_ends_with_it(string how)
    {
        using var game = Screen.Open();
        var root = new SceneObject("root", ViewTree.go);
        var (life, end) = Open(how, root);
        var (weather, heard) = (new Weather(), new List<string>());
        // Kept in variables so that both rounds below register the very same delegates. A view
        // that opens twice then still hears each of them once.
        Action tick = () => heard.Add("tick"), rain = () => heard.Add("rain");
        for (var opening = 0; opening < 2; opening++)
        {
            life.Every(1, tick);
            life.Listen(weather, rain, 7);
        }
        life.Run(Later());
        weather.DataUpdate(7);
        // Another code than the one listened to, so it must add no second "rain".
        weather.DataUpdate(8);
        game.Pass(1.1f);
        // Begun right before the end, so the load is still under way when the view goes; its
        // callback must not run any more.
        life.Load<SceneObject>("UI/Rules/RulesView.assetbundle", _ => heard.Add("loaded"));

        end();
        weather.DataUpdate(7);
        // Long enough for another tick, for the routine's two seconds and for the load, had any of
        // them survived.
        game.Pass(3);
        Assert.Equal(["rain", "tick"], heard);

        IEnumerator Later()
        {
            yield return Wait.Seconds(2);
            heard.Add("later");
        }
    }

    [Fact]
    public void What_is_filled_from_the_hero_follows_whoever_writes_the_record()
    {
        using var game = new Game();
        var life = new Lifetime();
        var fills = 0;
        var me = MeVo.instance;
        // Reading MeVo.instance inside the filling is what ties it to the record; the count only
        // shows how often it ran.
        life.Fill(() => (_, fills) = (MeVo.instance, fills + 1));
        (int Times, Action Write)[] news =
        [
            (1, () => me.vip++), (1, () => me.Name += "Wren"), (1, () => me.guildId++), (1, () => me.gold++), (1, () => me.Hp++), (1, () => me.WingStar++),
            (0, () => me.CurHp++), (0, () => me.X++), (0, () => me.Name += ""),
        ];
        foreach (var (times, write) in news)
        {
            fills = 0;
            write();
            // Three rounds, since a write should fill once in the next round and not again in
            // those after it.
            for (var tick = 0; tick < 3; tick++) Moments.Run(EveryTick.Fillings);
            Assert.Equal(times, fills);
        }
        life.End();
    }

    [Theory]
    [InlineData(ClockKind.Game, "00:00:03", 0), InlineData(ClockKind.Real, "00:00:00", 1), InlineData(ClockKind.Server, "00:00:00", 1)]
    public void A_countdown_follows_its_own_clock(ClockKind kind, string shown, int ends)
    {
        using var game = new Game();
        var life = new Lifetime();
        var label = new SceneObject("time").Add<Label>();
        var ended = 0;
        // Would add 10 if it still ran out, so an end count of exactly 1 proves that only the
        // second countdown was left on the label.
        life.CountDown(label, Deadline.In(1, kind), over: () => ended += 10); // replaced by the next
        life.CountDown(label, Deadline.In(3, kind), over: () => ended++);
        Assert.Equal("00:00:03", label.Text);

        // Halts the game clock alone: after five seconds of frames its countdown still shows 3,
        // while the real and server ones have run out.
        Clock.Scale = 0;
        ServerTime.Instance.StartTick();
        for (var frame = 0; frame < 5 * Clock.FramesPerSecond; frame++) App.Step();
        Assert.Equal((shown, ends), (label.Text, ended));
    }

    /// <summary>
    /// Of 30 seconds the game clock loses only the 2.5 that were stepped: 27.5, shown as 28. The
    /// others also lose the 5 without frames: 22.5, shown as 23. A gap of 300 seconds is left out
    /// altogether, which gives 28 again.
    /// </summary>
    [Theory]
    [InlineData(ClockKind.Game, 5, 28), InlineData(ClockKind.Real, 5, 23), InlineData(ClockKind.Server, 5, 23)]
    [InlineData(ClockKind.Real, 300, 28), InlineData(ClockKind.Server, 300, 28)] // nobody plays while the machine sleeps
    public void What_others_count_goes_on_while_a_picture_takes_long(ClockKind kind, double withoutSteps, int left)
    {
        using var game = new Game();
        ServerTime.Instance.StartTick();
        var end = Deadline.In(30, kind);
        Clock.PassOver(withoutSteps);
        for (var frame = 0; frame < 2.5 * Clock.FramesPerSecond; frame++) App.Step();
        Assert.Equal(left, end.SecondsLeft);
    }

    /// <summary>
    /// Opens the kind of view that the row names and returns its lifetime with the action that ends
    /// it. A panel can end in two ways, by closing or by the loss of its root, so both share the
    /// last case.
    /// </summary>
    private static (Lifetime, Action) Open(string how, SceneObject root)
    {
        switch (how)
        {
            case "part hides":
                var part = new Part();
                part.buildView(root);
                return (part.WhileOpen, part.Hide);
            case "section hides":
                var section = new Section { Go = root };
                section.show();
                return (section.WhileOpen, section.hide);
            default:
                var window = new Window();
                window.HostIn(root);
                window.OpenView();
                return (window.WhileOpen, how == "panel closes" ? window.CloseView : root.Destroy);
        }
    }
}
