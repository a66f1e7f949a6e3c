/*
 * Checks how a health bar with several layers plays back its losses. SetValue hands over the new
 * and the old fraction with the layer count, and the following steps animate the change. The tests
 * follow it through Shown, the filled part of the foreground, and IsFading, which tells whether
 * the thumb covering the lost part is visible.
 */
using System.Numerics;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Tests.UI;

public class BloodBarTests
{
    private readonly Stage _stage = new();
    private readonly UIBloodBar _bar;

    public BloodBarTests()
    {
        var go = _stage.Add("bar");
        // Kept inactive until every part is assigned, so that the bar does not start without them.
        go.SetActive(false);
        _bar = go.Add<UIBloodBar>();
        _bar.backgroundWidget = Part("bg");
        _bar.foregroundWidget = Part("fg");
        _bar.thumb = Part("thumb");
        _bar.thumb!.Pivot = Pivot.Left;
        _bar.CountLabel = _stage.Add("count", parent: go).Add<Label>();
        go.SetActive(true);
        App.Step();
    }

    private Sprite Part(string name)
    {
        var sprite = _stage.Add(name, parent: _bar.Object).Add<Sprite>();
        sprite.Width = 200;
        sprite.Height = 20;
        return sprite;
    }

    /// <summary>
    /// A hidden foreground counts as empty, whatever its draw region says.
    /// </summary>
    private float Shown => _bar.foregroundWidget!.Object.ActiveSelf ? _bar.foregroundWidget.DrawRegion.Z : 0;
    private bool IsFading => _bar.thumb!.Object.ActiveSelf;

    [Fact]
    public void A_loss_fades_before_the_bar_drops()
    {
        _bar.SetValue("Gloom", "40%", 0.4f, 0.7f, 1, 30);
        App.Step();
        // The bar stays at the old 0.7 while the thumb shows the lost 0.3.
        Assert.Equal((0.7f, true), (Shown, IsFading));
        Assert.Equal(0.3f, _bar.thumb!.DrawRegion.Z, 0.001f);
        Assert.Equal(-20, _bar.thumb.Transform.LocalPosition.X); // 40% along the 200 units from -100
        _stage.Wait(0.2f);
        Assert.InRange(_bar.thumb.Alpha, 0.3f, 0.6f);
        _stage.Wait(0.1f);
        Assert.Equal((0.4f, false), (Shown, IsFading));
    }

    [Fact]
    public void A_used_up_layer_drains_before_the_next_one_drops()
    {
        _bar.SetValue("Gloom", "", 0.9f, 0.2f, 2, 30);
        Assert.Equal(("hp2", "hp1", "x2"), (_bar.foregroundWidget!.SpriteName, _bar.backgroundWidget!.SpriteName, _bar.CountLabel!.Text));
        App.Step();
        Assert.Equal(0.2f, Shown);
        var seen = new List<float>();
        for (var i = 0; i < 30; i++)
        {
            if (seen.Count == 0 || seen[^1] != Shown) seen.Add(Shown);
            App.Step();
        }
        // The front layer drains from 0.2 to 0, the next appears full at 1 and then drops to 0.9.
        Assert.Equal([0.2f, 0, 1, 0.9f], seen);

        _bar.SetValue("Gloom", "", 0.9f, 0.9f, 7, 30);
        Assert.Equal(("hp2", "x7"), (_bar.foregroundWidget.SpriteName, _bar.CountLabel.Text));
    }

    [Fact]
    public void The_oldest_of_too_many_changes_is_dropped()
    {
        // Queues five drops, from 0.9 to 0.8 down to 0.5 to 0.4. Playback starts at 0.7, so only
        // the last three were kept.
        for (var left = 9; left > 4; left--) _bar.SetValue("", "", (left - 1) / 10f, left / 10f, 1, 1);
        App.Step();
        Assert.Equal(0.7f, _bar.lastValue); // those from 0.9 and 0.8 are gone
        _bar.duration = 2;
        // A duration above 1 is cut to 1.
        Assert.Equal(1, _bar.duration);
    }
}
