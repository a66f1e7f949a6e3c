using System.Numerics;
using System.Runtime.InteropServices;

namespace Lanternvale.Engine;

/// <summary>Interface and world sprites, particles: a place, a spot on the picture, a packed colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex(Vector3 Position, Vector2 Uv, uint Color);

/// <summary>Bodies: up to two bones pull a corner; the weight is the first one's share.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct BodyVertex(Vector3 Position, Vector3 Normal, Vector2 Uv, uint Color, byte Bone0, byte Bone1, byte Weight, byte Glow);

/// <summary>Triangles that stay on the device until they are changed.</summary>
public interface IGeometry : IDisposable
{
    void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices);
}

/// <summary>How one instance looks: each renderer has its own.</summary>
public sealed class Material
{
    public Texture? Texture;
    public Color Tint = Color.White;
    public Vector2 TextureOffset, TextureScale = Vector2.One;
    /// <summary>0 is coloured, 1 is all grey.</summary>
    public float Grey;
    public Blend Blend;
    /// <summary>Higher ones are drawn later.</summary>
    public int Queue;
}

public enum Blend { Normal, Add, Solid }

/// <summary>What a clipped panel lets through: a rectangle in the space that <see cref="ToPanel"/> leads to, fading out over the soft edge.</summary>
public record struct ClipArea(Matrix4x4 ToPanel, Vector2 Center, Vector2 Size, Vector2 Softness);

public enum ClearKind { None, DepthOnly, ColorAndDepth }

/// <summary>One camera's drawing. View and projection are the engine's left-handed ones; the device does the mirroring.</summary>
public record struct Pass(
    Matrix4x4 View, Matrix4x4 Projection, RenderTarget? Target, Vector4 Viewport, ClearKind Clear, Color ClearColor, Lighting Lighting);

public record struct Lighting(Vector3 SunDirection, Color Sun, Color Sky, Color Ground)
{
    public static readonly Lighting Soft = new(
        Vector3.Normalize(new(0.35f, -1, 0.45f)), new(0.95f, 0.88f, 0.75f), new(0.50f, 0.56f, 0.68f), new(0.36f, 0.32f, 0.30f));
}

public sealed class RenderTarget(string name, int width, int height) : Asset
{
    public override string Name { get; set; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;
    public object? DeviceData { get; set; }
}

/// <summary>The drawing device. The headless one counts and forgets; the window's one draws.</summary>
public interface IGraphics
{
    int Width { get; }
    int Height { get; }

    IGeometry CreateGeometry();

    /// <summary>Takes a body over to the device; drawn by <see cref="DrawBody"/>.</summary>
    IDisposable CreateBody(ReadOnlySpan<BodyVertex> vertices, ReadOnlySpan<ushort> indices);

    void Begin(in Pass pass);
    void DrawGeometry(IGeometry geometry, int firstIndex, int indexCount, in Matrix4x4 world, Material material, in ClipArea? clip = null);
    void DrawBody(IDisposable body, in Matrix4x4 world, ReadOnlySpan<Matrix4x4> bones, Material material);
    void End();
}
