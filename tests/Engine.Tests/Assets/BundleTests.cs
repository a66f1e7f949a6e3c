/*
 * Writes assets with BundleWriter, opens the bytes again and checks what arrives. Templates are
 * compared through a copy, since that is where references between objects have to be right. Other
 * tests follow an atlas that lives in a bundle of its own, a scene that depends on its open
 * bundle, and files that cannot be read. The constructor starts the engine and registers this
 * assembly's components, among them Sample, before any bundle is used.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Assets;

public sealed class BundleTests
{
    public BundleTests()
    {
        Headless.Start();
        ComponentType.Register(typeof(BundleTests).Assembly);
    }

    public enum Mood { Calm, Merry }

    /// <summary>
    /// Has a field for each kind of value to be stored. Count starts at 1, so the -5 read back can
    /// only come from the bundle.
    /// </summary>
    public sealed class Sample : Component
    {
        public int Count = 1;
        public float Speed;
        public ulong Id;
        public string? Text;
        public Mood Mood;
        public Color Color;
        public Vector3 Place;
        public SceneObject? Friend;
        public Sample? Other;
        public List<SceneObject> Pages = [];
        public int[] Steps = [];
        public Texture? Picture;
        public Atlas? Atlas;
    }

    [Fact]
    public void A_template_keeps_every_kind_of_value()
    {
        var root = SceneObject.CreateTemplate("root");
        var child = new SceneObject("child", root) { Layer = Layers.TopUI, Tag = "x" };
        child.SetActive(false);
        child.Transform.LocalPosition = new(1, 2, 3);
        child.Transform.LocalScale = new(-1, 2, 1);
        child.Transform.LocalEuler = new(0, 90, 0);
        var picture = new Texture("dot", 1, 1, [10, 20, 30, 40]);
        var other = child.Add<Sample>();
        var sample = root.Add<Sample>();
        sample.Count = -5;
        sample.Speed = 1.5f;
        // The largest value would be lost on the way through a signed or floating-point number.
        sample.Id = ulong.MaxValue;
        sample.Text = "Grüße";
        sample.Mood = Mood.Merry;
        sample.Color = new(1, 0.5f, 0);
        sample.Place = new(4, 5, 6);
        sample.Steps = [1, 2];
        // These references stay inside the template. In the copy they must lead to the copy's own
        // child and root, not back to the template.
        sample.Friend = child;
        sample.Other = other;
        sample.Pages = [child, root];
        sample.Picture = picture;

        // The object added first becomes Main and is named after the bundle's address; the texture
        // keeps its own name.
        var bundle = Bundle.Open(new BundleWriter("UI/Sample/SampleView.assetbundle").Add(root).Add(picture).ToArray());
        var copy = SceneObject.Copy((SceneObject)bundle.Main!);

        Assert.Equal(["UI/Sample/SampleView.object", "dot"], bundle.Names);
        var (read, below) = (copy.Get<Sample>()!, copy.Find("child")!);
        Assert.Equal((-5, 1.5f, ulong.MaxValue, "Grüße", Mood.Merry), (read.Count, read.Speed, read.Id, read.Text, read.Mood));
        Assert.Equal((new Color(1, 0.5f, 0), new Vector3(4, 5, 6)), (read.Color, read.Place));
        Assert.Equal([1, 2], read.Steps);
        Assert.Equal([below, copy], read.Pages);
        Assert.Same(below, read.Friend);
        Assert.Same(below.Get<Sample>(), read.Other);
        Assert.Equal([10, 20, 30, 40], read.Picture!.Pixels);
        Assert.Equal((false, Layers.TopUI, "x"), (below.ActiveSelf, below.Layer, below.Tag));
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(-1, 2, 1)), (below.Transform.LocalPosition, below.Transform.LocalScale));
        Assert.Equal(90, below.Transform.LocalEuler.Y, 0.01);
    }

    [Fact]
    public void An_atlas_of_another_bundle_comes_late_goes_and_comes_again()
    {
        var panel = SceneObject.CreateTemplate("panel");
        // Only the address of the other bundle is stored, so the field is null until that bundle
        // is opened.
        SharedAssets.Link(panel.Add<Sample>(), nameof(Sample.Atlas), "UI/Late/late.assetbundle");
        var template = (SceneObject)Bundle.Open(new BundleWriter("UI/P.assetbundle").Add(panel).ToArray()).Main!;
        var copy = SceneObject.Copy(template).Get<Sample>()!;
        Assert.Null(copy.Atlas);

        var source = SceneObject.CreateTemplate("late");
        source.Add<Atlas>().Sprites = [new("star", 1, 2, 3, 4, new(1, 2, 3, 4))];
        var file = new BundleWriter("UI/Late/late.assetbundle").Add(source).ToArray();
        // The second round shows that a copy whose atlas was destroyed receives the new one when
        // the bundle is opened again.
        for (var round = 0; round < 2; round++)
        {
            var bundle = Bundle.Open(file);
            _ = bundle.Main;
            App.Step();
            Assert.Equal(new(1, 2, 3, 4), copy.Atlas!.Find("star")!.Border);

            // The same file is opened twice. Closing the second opening, even with its assets,
            // must leave the first one's atlas in use for old and new copies.
            var again = Bundle.Open(file);
            _ = again.Main;
            again.Close(destroyAssets: true);
            Assert.Same(copy.Atlas, SceneObject.Copy(template).Get<Sample>()!.Atlas);

            bundle.Close(destroyAssets: true);
            Assert.True(copy.Atlas.IsDestroyed);
        }
    }

    [Fact]
    public void A_scene_bundle_can_be_entered_until_it_is_closed()
    {
        var content = SceneObject.CreateTemplate("1001");
        _ = new SceneObject("ground", content);
        var bundle = Bundle.Open(new BundleWriter("Scene/1001.assetbundle").Add(new SceneAsset("1001", content)).ToArray());
        // Entering the scene must clear this object away, so that ground is the only root left.
        _ = new SceneObject("left over");

        var entry = Scenes.Enter("1001");
        while (!entry.IsDone) App.Step();

        Assert.Equal("ground", Assert.Single(World.Roots).Name);
        bundle.Close();
        // The bundle is closed now. Entering still comes to an end, but it leaves the world empty.
        entry = Scenes.Enter("1001");
        while (!entry.IsDone) App.Step();
        Assert.Empty(World.Roots);
    }

    [Fact]
    public void Loading_reports_what_is_missing_or_damaged()
    {
        // One path serves all four loads and is rewritten between them before any step, so Load
        // must have taken the bytes by the time it returns.
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, new BundleWriter("a.assetbundle").Add(new TextAsset("a", [65, 66])).ToArray());
        var good = Bundle.Load(file);
        File.WriteAllText(file, "<html>not found</html>");
        var damaged = Bundle.Load(file);
        var clip = new BundleWriter("b.assetbundle").Add(new Clip("run", 1, WrapMode.Loop, [])).ToArray();
        clip[^1] = 9; // events, but none follow
        File.WriteAllBytes(file, clip);
        var damagedInside = Bundle.Load(file);
        File.Delete(file);
        var missing = Bundle.Load(file);
        App.Step();

        Assert.Equal("AB", ((TextAsset)good.Result!.Main!).Text);
        Assert.Contains("no sound bundle", damaged.Error);
        // The bundle itself opens here, and the fault lies in one asset, so the message names
        // both.
        Assert.StartsWith("'b.clip' in the bundle b.assetbundle is damaged", damagedInside.Error);
        Assert.Contains(file, missing.Error);
        // A failed load does not throw: it is done, with a null Result and its reason in Error.
        Assert.Equal((null, null, true, true), (damaged.Result, missing.Result, damaged.IsDone, missing.IsDone));
    }
}
