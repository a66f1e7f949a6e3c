using System.Numerics;
using com.game.Public.UICommon;
using com.game.utils;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Model;

public class SceneObjectTests
{
    public SceneObjectTests() => Headless.Start();

    [Fact]
    public void Children_are_placed_by_depth()
    {
        var parent = new SceneObject("parent") { Layer = Layers.Model };
        var child = Tools.addChild(parent, 5);
        var copy = Tools.addChild(parent, child, 6);
        Assert.Equal((new(0, 0, 6), Layers.Model), (copy.Transform.LocalPosition, copy.Layer));
        Assert.Null(Tools.addChild(null, 5).Parent);

        Tools.SetLocalPos(child.Transform, 7, float.MaxValue, float.MaxValue);
        Assert.Equal(new(7, 0, 5), child.Transform.LocalPosition);
        child.SetActive(false);
        Assert.Equal((1, 2), (Tools.getActiveChildCount(parent), Tools.getChildren(parent).Count));
        Tools.clearChildren(parent);
        Assert.Empty(parent.Children);
    }

    [Fact]
    public void Motions_are_reused_but_fades_are_new()
    {
        var thing = new SceneObject("thing");
        var move = TweenUtils.AddTweenPositionComponent(thing, Vector3.Zero, Vector3.One, 1, true);
        Assert.Same(move, TweenUtils.AddTweenPositionComponent(thing, Vector3.Zero, Vector3.One, 2, false));
        var fade = TweenUtils.AddTweenAlphaComponent(thing, 0, 1, 1, false);
        Assert.NotSame(fade, TweenUtils.AddTweenAlphaComponent(thing, 0, 1, 1, false));
        Assert.Single(thing.Components.OfType<AlphaTween>());

        TweenUtils.AddClickTween(thing, out var click);
        Assert.Equal((0.3f, false), (click.Duration, click.Enabled));
        var clicked = thing.Get<TweenAlphas>()!;
        TweenUtils.AddTweenAlphaComponent(thing, 0, 1, 1, false);
        Assert.Equal((0, clicked), (clicked.From, thing.Get<TweenAlphas>()));
    }
}
