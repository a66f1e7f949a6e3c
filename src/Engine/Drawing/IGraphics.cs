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

/// <summary>What a clipped panel lets through: a rectangle in the space that <see cref="ToPanel"/> leads to, fading out over the soft edge.</summary>
public record struct ClipArea(Matrix4x4 ToPanel, Vector2 Center, Vector2 Size, Vector2 Softness);

public enum ClearKind { None, DepthOnly, ColorAndDepth }

/// <summary>One camera's drawing. View and projection are the engine's left-handed ones; the device does the mirroring.</summary>
public record struct Pass(
    Matrix4x4 View, Matrix4x4 Projection, RenderTarget? Target, Vector4 Viewport, ClearKind Clear, Color ClearColor, Lighting Lighting);

/// <summary>The drawing device. The headless one counts and forgets; the window's one draws.</summary>
public interface IGraphics
{
    int Width { get; }
    int Height { get; }

    IGeometry CreateGeometry();

    /// <summary>Takes a body over to the device; drawn by <see cref="DrawBody"/>.</summary>
    IDisposable CreateBody(ReadOnlySpan<BodyVertex> vertices, ReadOnlySpan<ushort> indices);

    /// <summary>Takes a picture over to the device ahead of its first use, which then costs no time.</summary>
    void Prepare(Texture picture);

    void Begin(in Pass pass);
    void DrawGeometry(IGeometry geometry, int firstIndex, int indexCount, in Matrix4x4 world, Material material, in ClipArea? clip = null);

    /// <summary>The matrices lead from the body's space into the world, one a bone.</summary>
    void DrawBody(IDisposable body, ReadOnlySpan<Matrix4x4> bones, Material material);

    /// <summary>What is drawn from now on lies before all that this pass has drawn so far.</summary>
    void ForgetDepth();
    void End();
}
