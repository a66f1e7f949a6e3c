/*
 * Checks changing scenes, pools of copies and components that leave while waking. The tests share
 * one template, from which a scene or a pool makes its objects.
 */
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public class ScenesTests
{
    /// <summary>
    /// Made before the constructor body starts the engine, so a template has to outlive that start.
    /// </summary>
    private readonly SceneObject _template = SceneObject.CreateTemplate("item");

    public ScenesTests() => Headless.Start();

    [Fact]
    public void Entering_a_scene_takes_the_old_one_away_and_keeps_what_is_marked()
    {
        var hero = new SceneObject("hero") { SurvivesSceneChange = true };
        var old = new SceneObject("old");
        Frames.PassSeconds(1);

        var entry = Scenes.Enter("10001", _template);
        // Enter merely asks for the change; the old scene stays until frames have passed.
        Assert.True(old.Exists);
        Frames.Pass(3);

        Assert.Equal((true, false, true), (hero.Exists, old.Exists, entry.IsDone));
        Assert.NotNull(World.Find("item"));
    }

    [Fact]
    public void A_pool_grows_or_takes_the_oldest_back()
    {
        var growing = new TemplatePool("toasts", _template, prepared: 1);
        var first = growing.Take();
        var second = growing.Take();
        Assert.NotSame(first, second);
        growing.Return(first);
        Assert.False(first.ActiveInWorld);
        // A returned object is switched off and given out again before a new one is made.
        Assert.Same(first, growing.Take());

        var limited = new TemplatePool("floats", _template, prepared: 2, limit: 2);
        SceneObject[] taken = [limited.Take(), limited.Take(), limited.Take()];
        // At the limit of 2, the third call takes back the object that has been out longest.
        Assert.Same(taken[0], taken[2]);
        taken[1].Destroy();
        // The destroyed one is now the oldest; the pool must replace it with a new copy, not hand
        // it out or take the other back early.
        Assert.True(limited.Take() is { ActiveInWorld: true } fresh && fresh != taken[2]);
        Assert.Same(limited, TemplatePool.Find("floats"));
    }

    [Fact]
    public void Components_may_leave_while_their_object_wakes()
    {
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        var child = new SceneObject("child", parent);
        // Added while the parent is inactive, so both components wake in the same pass and Guest
        // removes itself in the middle of it.
        child.Add<Guest>();
        var stays = child.Add<Stays>();
        parent.SetActive(true);
        // Stays comes after Guest and must not be skipped when the list shrinks.
        Assert.Equal((null, true), (child.Get<Guest>(), stays.IsRunning));
    }

    private sealed class Guest : Component { protected override void OnCreate() => Destroy(); }

    private sealed class Stays : Component;
}
