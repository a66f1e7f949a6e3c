/*
 * Checks what App.Draw draws and in which order, and that a copied renderer has its own tint. The
 * constructor starts the engine, empties the shared list and sets up a camera that sees 5 units up
 * and down and 100 ahead. Marks placed by Add then write their names into that list when drawn, so
 * the list shows both choice and order.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Drawing;

public class PainterTests
{
    /// <summary>
    /// Static because the marks write to it from inside Draw; it outlives a test, so the
    /// constructor must clear it.
    /// </summary>
    private static readonly List<string> Drawn = [];

    private sealed class Mark : Renderer
    {
        public bool Solid;
        public override (Vector3 Center, float Radius) Reach => (Transform.Position, 0.5f);
        protected internal override bool IsSolid => Solid;
        protected override void Draw(IGraphics graphics, Camera camera) => Drawn.Add(Name);
    }

    public PainterTests()
    {
        Headless.Start();
        Drawn.Clear();
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Size = 5;
        camera.Far = 100;
    }

    private static Mark Add(string name, Vector3 at, int order = 0, bool solid = false)
    {
        var mark = new SceneObject(name).Add<Mark>();
        mark.Transform.Position = at;
        mark.SortingOrder = order;
        mark.Solid = solid;
        return mark;
    }

    [Fact]
    public void Draws_by_order_then_solid_ones_then_from_far_to_near()
    {
        Add("near", new(0, 0, 5));
        Add("far", new(0, 0, 50));
        Add("solid", new(0, 0, 2), solid: true);
        Add("before all", new(0, 0, 1), order: 1);
        Add("map", new(0, 0, 90), order: -1000);
        App.Draw();
        // The sorting order decides first, so "map" at -1000 leads and "before all" at 1 ends.
        // Among those at 0 the solid one comes first although it is nearest, then 50 before 5.
        Assert.Equal(["map", "solid", "far", "near", "before all"], Drawn);
    }

    [Theory]
    [InlineData(0, 0, 10, true), InlineData(0, 5.4f, 10, true), InlineData(0, 5.6f, 10, false), InlineData(7.9f, 0, 10, true)]
    [InlineData(8.1f, 0, 10, false), InlineData(0, 0, -1, false), InlineData(0, 0, 101, false)]
    public void Skips_what_lies_beyond_the_edges(float x, float y, float z, bool seen)
    {
        // The radius of 0.5 counts: upwards the limit is 5 + 0.5 = 5.5, and sideways, at 960 by
        // 640, 7.5 + 0.5 = 8.
        var mark = Add("mark", new(x, y, z));
        App.Draw();
        Assert.Equal((seen, seen ? 1 : 0), (mark.IsSeen, Drawn.Count));
    }

    [Fact]
    public void No_camera_draws_the_layer_for_hidden_things()
    {
        Add("hidden", new(0, 0, 10)).Object.Layer = Layers.Transparent;
        App.Draw();
        Assert.Empty(Drawn);
    }

    [Fact]
    public void A_copy_flashes_alone()
    {
        var original = new SceneObject("actor").Add<MeshRenderer>();
        original.Tint = new(1, 0.5f, 0.5f);
        var copy = SceneObject.Copy(original.Object).Get<MeshRenderer>()!;
        Assert.Equal(original.Tint, copy.Tint);
        copy.Material.Tint = Color.White;
        Assert.Equal(0.5f, original.Tint.G);
    }
}
