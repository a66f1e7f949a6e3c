using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Looks along its object's forward axis and draws the layers of its mask. Viewport places run from (0,0) at the bottom left
/// to (1,1), screen places in pixels likewise; both carry the distance in front of the camera as z.
/// </summary>
public sealed class Camera : Component
{
    internal static readonly List<Camera> Live = [];

    public bool Orthographic = true;
    /// <summary>Half the height of what an orthographic camera sees, in world units.</summary>
    public float Size = 1;
    public float FieldOfView = 40;
    public float Near = 0.1f, Far = 1000;
    /// <summary>Cameras with a higher depth draw later, over the others.</summary>
    public int Depth;
    /// <summary>The layers it draws, a bit each: at first all but the interface's, which has cameras of its own.</summary>
    public uint Mask = ~Layers.Mask(Layers.Transparent, Layers.UI, Layers.Viewport, Layers.TopUI, Layers.Mode, Layers.UIEffect, Layers.LowUI);
    public ClearKind Clear = ClearKind.DepthOnly;
    public Color ClearColor = Color.Black;
    /// <summary>The part of the screen it fills: left, bottom, width and height in fractions.</summary>
    public Vector4 Viewport = new(0, 0, 1, 1);
    public RenderTarget? Target;
    [NotStored] public Lighting Lighting = Lighting.Soft;

    /// <summary>The running camera tagged "MainCamera".</summary>
    public static Camera? Main => Live.Find(static camera => camera.Object.Tag == "MainCamera");

    /// <summary>The first running camera that draws a layer; those that draw on the screen come before those that draw on pictures.</summary>
    public static Camera? ForLayer(int layer)
    {
        Camera? onPicture = null;
        foreach (var camera in Live)
        {
            if (!camera.Sees(layer)) continue;
            if (camera.Target == null) return camera;
            onPicture ??= camera;
        }
        return onPicture;
    }

    public bool Sees(int layer) => (Mask & 1u << layer) != 0;

    public float PixelWidth => (Target?.Width ?? App.Graphics.Width) * Viewport.Z;
    public float PixelHeight => (Target?.Height ?? App.Graphics.Height) * Viewport.W;
    public float Aspect => PixelHeight <= 0 ? 1 : PixelWidth / PixelHeight;

    public Matrix4x4 View
    {
        get
        {
            var at = Transform.Position;
            return Matrix4x4.CreateLookToLeftHanded(at, Transform.Forward, Transform.Up);
        }
    }

    public Matrix4x4 Projection => Orthographic
        ? Matrix4x4.CreateOrthographicLeftHanded(2 * Size * Aspect, 2 * Size, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * Angles.ToRadians, Aspect, Near, Far);

    public Vector3 WorldToViewport(Vector3 world)
    {
        var seen = Vector3.Transform(world, View);
        var flat = Vector4.Transform(new Vector4(seen, 1), Projection);
        var w = flat.W == 0 ? 1 : flat.W;
        return new(flat.X / w / 2 + 0.5f, flat.Y / w / 2 + 0.5f, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 place)
    {
        var halfHeight = Orthographic ? Size : MathF.Tan(FieldOfView * Angles.ToRadians / 2) * place.Z;
        var seen = new Vector3((place.X * 2 - 1) * halfHeight * Aspect, (place.Y * 2 - 1) * halfHeight, place.Z);
        return Vector3.Transform(seen, Angles.InverseOrFlat(View));
    }

    public Vector3 WorldToScreen(Vector3 world) => ToPixels(WorldToViewport(world));

    public Vector3 ScreenToWorld(Vector3 pixels) => ViewportToWorld(FromPixels(pixels));

    public Ray ScreenRay(Vector2 pixels)
    {
        var from = ScreenToWorld(new(pixels, Near));
        var to = ScreenToWorld(new(pixels, Far));
        return new(from, Vector3.Normalize(to - from));
    }

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);

    private Vector3 ToPixels(Vector3 place) =>
        new((Viewport.X * ScreenWidth) + place.X * PixelWidth, (Viewport.Y * ScreenHeight) + place.Y * PixelHeight, place.Z);

    private Vector3 FromPixels(Vector3 pixels) =>
        new((pixels.X - Viewport.X * ScreenWidth) / PixelWidth, (pixels.Y - Viewport.Y * ScreenHeight) / PixelHeight, pixels.Z);

    private float ScreenWidth => Target?.Width ?? App.Graphics.Width;
    private float ScreenHeight => Target?.Height ?? App.Graphics.Height;
}

public readonly record struct Ray(Vector3 From, Vector3 Way)
{
    public Vector3 At(float distance) => From + Way * distance;

    /// <summary>Whether the ray reaches a plane, from either side, and where.</summary>
    public bool Meets(Vector3 planePoint, Vector3 planeNormal, out Vector3 hit)
    {
        var approach = Vector3.Dot(Way, planeNormal);
        var distance = Math.Abs(approach) < 1e-6f ? -1 : Vector3.Dot(planePoint - From, planeNormal) / approach;
        hit = At(distance);
        return distance >= 0;
    }
}
