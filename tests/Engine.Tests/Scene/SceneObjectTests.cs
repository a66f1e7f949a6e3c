/*
 * Checks the life of scene objects and their components: waking, stepping, destruction, copying
 * and changing parents. Probe writes its callbacks into a static list, so a test that reads the
 * list clears it first. Keeper and Thrower misbehave on purpose, in OnDestroy and in OnStep, to
 * show that the engine carries on. Changes of activity and destruction call back at once, while
 * start, step and late wait for App.Step.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public class SceneObjectTests
{
    public SceneObjectTests() => Headless.Start();

    private sealed class Probe : Component
    {
        public static readonly List<string> Calls = [];
        public string Label = "";
        /// <summary>
        /// Friend and Friends exist for the copy test, as references to scene objects, single and
        /// in a list.
        /// </summary>
        public SceneObject? Friend;
        public List<SceneObject> Friends = [];
        protected override void OnCreate() => Calls.Add("create" + Label);
        protected override void OnEnable() => Calls.Add("enable" + Label);
        protected override void OnStart() => Calls.Add("start" + Label);
        protected override void OnStep() => Calls.Add("step" + Label);
        protected override void OnLateStep() => Calls.Add("late" + Label);
        protected override void OnDisable() => Calls.Add("disable" + Label);
        protected override void OnDestroy() => Calls.Add("destroy" + Label);
    }

    [Fact]
    public void A_component_lives_through_its_steps_in_order()
    {
        Probe.Calls.Clear();
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        var child = new SceneObject("child", parent);
        child.Add<Probe>();
        Assert.Empty(Probe.Calls); // nothing wakes below an inactive object

        parent.SetActive(true);
        App.Step();
        parent.SetActive(false);
        App.Step();
        parent.SetActive(true);
        parent.Destroy();

        // The first five come from waking and one step. The step while inactive adds nothing, and
        // waking again brings enable without a second create. Destroying an active object disables
        // it first.
        Assert.Equal(["create", "enable", "start", "step", "late", "disable", "enable", "disable", "destroy"], Probe.Calls);
        Assert.False(child.Exists);
    }

    private sealed class Keeper : Component
    {
        public SceneObject? Saved;

        protected override void OnDestroy()
        {
            // Runs while the object is being destroyed, so the child must leave before the
            // children are taken down. Saved has to be set by then.
            Saved!.SetParent(null);
            // Asks for a destruction already under way, which must neither run in circles nor
            // fail.
            Object.Destroy();
        }
    }

    [Fact]
    public void A_component_may_save_a_child_from_the_end_and_ask_for_the_end_again()
    {
        var actor = new SceneObject("actor");
        var (lost, saved) = (new SceneObject("lost", actor), new SceneObject("saved", actor));
        // A probe on either side of Keeper, so the walk over the components goes on past the one
        // that interferes.
        actor.Add<Probe>();
        actor.Add<Keeper>().Saved = saved;
        actor.Add<Probe>();
        actor.Destroy();
        // The child left behind goes with its parent; the saved one stays and is active as a root.
        Assert.Equal((false, false, true), (actor.Exists, lost.Exists, saved.Exists && saved.ActiveInWorld));
    }

    [Fact]
    public void A_copy_refers_to_its_own_parts_and_shares_the_rest()
    {
        var outside = new SceneObject("outside");
        var template = SceneObject.CreateTemplate("slot");
        var part = SceneObject.CreateTemplate("part");
        // Makes part belong to what is copied, while outside does not; the copy must treat
        // references to the two differently.
        part.SetParent(template);
        var probe = template.Add<Probe>();
        probe.Label = "x";
        probe.Friend = part;
        probe.Friends = [part, outside];

        var copy = SceneObject.Copy(template, new SceneObject("grid") { Layer = Layers.UI });

        var copied = copy.Get<Probe>()!;
        // The copy takes the layer of its new parent, down to its children.
        Assert.Equal(("slot(Clone)", "x", Layers.UI), (copy.Name, copied.Label, copy.Children[0].Layer));
        Assert.Same(copy.Find("part"), copied.Friend);
        // The list is judged item by item: the inner part is replaced by its copy, the outer
        // object is shared.
        Assert.Equal([copy.Find("part")!, outside], copied.Friends);
        Assert.True(copy.ActiveInWorld);
        Assert.False(template.ActiveInWorld);
    }

    [Fact]
    public void Moving_under_another_parent_keeps_the_world_pose_when_asked()
    {
        var old = new SceneObject("old");
        old.Transform.LocalPosition = new(5, 0, 0);
        old.Transform.LocalEuler = new(0, 90, 0);
        var child = new SceneObject("child", old);
        child.Transform.LocalPosition = new(0, 0, 2); // forward of something that faces +x
        // Turned by 90 degrees, the parent's forward is +x, so 2 ahead of (5, 0, 0) is (7, 0, 0).
        Assert.True(Vector3.Distance(new(7, 0, 0), child.Transform.Position) < 1e-5f);

        var scaled = new SceneObject("new");
        scaled.Transform.LocalScale = new(2, 2, 2);
        child.SetParent(scaled, keepWorldPose: true);

        Assert.True(Vector3.Distance(new(7, 0, 0), child.Transform.Position) < 1e-5f);
        Assert.Equal(90, child.Transform.Euler.Y, 0.01f);
        // Under a parent of scale 2, a local scale of 0.5 keeps the world size at 1.
        Assert.True(Vector3.Distance(new(0.5f), child.Transform.LocalScale) < 1e-5f);

        child.Transform.Rotation = default; // all zero: no turn, rather than a broken place
        Assert.Equal(Vector3.UnitZ, child.Transform.Forward);
    }

    [Fact]
    public void An_error_in_one_step_is_logged_and_the_others_run()
    {
        var lines = new List<string>();
        void Note(string text, string stack, LogKind kind) => lines.Add(kind + text);
        Log.Written += Note;
        // Added before the good one, so an error that ended the step would keep the probe from
        // running.
        new SceneObject("bad").Add<Thrower>();
        Probe.Calls.Clear();
        new SceneObject("good").Add<Probe>();
        App.Step();
        Log.Written -= Note;

        Assert.Contains("step", Probe.Calls);
        // The kind is joined to the text without a blank; the line names the component, its object
        // and the error, and comes once for one step.
        Assert.Equal("ExceptionThrower 'bad': InvalidOperationException: broken", Assert.Single(lines));
    }

    private sealed class Thrower : Component
    {
        protected override void OnStep() => throw new InvalidOperationException("broken");
    }
}
