/*
 * Turns the engine's passes into settings and draws on the graphics device. Begin chooses target,
 * viewport, clearing and clip matrix and keeps them in fields that the draws rely on, so draws
 * belong between Begin and End. Each draw lets Prepare set depth, blending, culling and picture
 * from its material, then loads a shader, then sends its triangles. End leaves the device with
 * blending on, depth test and culling off, and the whole window as viewport.
 */
using System.Numerics;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>Draws on the window. All colours carry their alpha multiplied in, so one blending serves normal and additive drawing.</summary>
internal sealed class WindowGraphics : IGraphics, IDisposable
{
    private const int FrontFaces = 0, BackFaces = 1;

    private readonly FlatShader _flat = new();
    private readonly SpecialFlatShader _special = new();
    private readonly BodyShader _body = new();
    private readonly Texture _white = new("white", 1, 1, [255, 255, 255, 255]);
    private int _width = GameWindow.MinWidth, _height = GameWindow.MinHeight;
    private Matrix4x4 _toClip;
    private readonly BodyEdges? _edges;
    private readonly EarlyPainting? _early;
    private Pass _pass;

    /// <summary>Most passes are flat and never ask for the depth, so it is cleared only for the next thing that does.</summary>
    private bool _depthIsOld;
    /// <summary>
    /// In pixels of the target, from its lower left corner. Clear and CutTo both confine themselves
    /// to it.
    /// </summary>
    private (Vector2 Corner, Vector2 Size) _viewport;

    /// <param name="isSmooth">The window smooths all edges itself.</param>
    public WindowGraphics(bool isSmooth)
    {
        // In a window that smooths by itself both helpers stay null, and the calls to them are
        // skipped.
        if (!isSmooth)
        {
            _edges = new(_body);
            _early = new();
        }
    }

    public void NextFrame()
    {
        _edges?.NextFrame();
        _early?.NextFrame();
    }

    /// <summary>A minimised window has no size: it keeps the last one, so that nothing is laid out anew.</summary>
    public int Width => Raylib.GetRenderWidth() is > 0 and var now ? _width = now : _width;
    public int Height => Raylib.GetRenderHeight() is > 0 and var now ? _height = now : _height;

    public IGeometry CreateGeometry() => new DeviceGeometry();

    public IDisposable CreateBody(ReadOnlySpan<BodyVertex> vertices, ReadOnlySpan<ushort> indices)
    {
        var body = new DeviceGeometry();
        body.SetBody(vertices, indices);
        return body;
    }

    public void Prepare(Texture picture) => DeviceTexture.Of(picture);

    public void Begin(in Pass pass)
    {
        DeviceObject.ReleaseForgotten();
        _pass = pass;
        var onScreen = pass.Target == null;
        // Turning a target's picture over also reverses the order of a triangle's corners, so the
        // culled face is swapped further down.
        _toClip = ToDevice(pass.View * pass.Projection, upsideDown: !onScreen);
        if (pass.Target != null) Rlgl.EnableFramebuffer(DeviceTarget.Of(pass.Target).Framebuffer);
        var (width, height) = (pass.Target?.Width ?? Width, pass.Target?.Height ?? Height);
        // The viewport is given in fractions of the target: (0.5, 0, 0.5, 1) on 1280 by 720 starts
        // at 640, 0 and is 640 wide and 720 high.
        var (left, bottom) = ((int)(pass.Viewport.X * width), (int)(pass.Viewport.Y * height));
        var (wide, high) = ((int)(pass.Viewport.Z * width), (int)(pass.Viewport.W * height));
        _edges?.Begin(pass, wide, high);
        Rlgl.Viewport(left, bottom, wide, high);
        _viewport = (new(left, bottom), new(wide, high));
        if (pass.Clear == ClearKind.ColorAndDepth) Clear(withColor: true);
        // Must follow the clear above, which resets the mark. DepthOnly clears nothing yet: the
        // first draw that tests depth does.
        _depthIsOld = pass.Clear == ClearKind.DepthOnly;

        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        // The world is left-handed and so is the device's clip space; only the sense of a triangle's corners differs.
        Rlgl.SetCullFace(onScreen ? FrontFaces : BackFaces);
        _body.Begin(pass, _toClip);
    }

    public void DrawGeometry(IGeometry geometry, int firstIndex, int indexCount, in Matrix4x4 world, Material material, in ClipArea? clip = null)
    {
        if (indexCount <= 0) return;
        Prepare(material, writeDepth: material.Blend == Blend.Solid, twoSided: true);
        // Only a draw without clip and grey, whose shader is not plain, takes the flat shader. The
        // special one gets the clip area with the world matrix put in front, so that it leads from
        // the geometry's own coordinates to the panel.
        if (clip == null && material is { Grey: 0, Shader.IsPlain: false }) _flat.Use(world * _toClip, material);
        else _special.Use(world * _toClip, material, clip is { } area ? area with { ToPanel = world * area.ToPanel } : null);
        var isCut = clip is { } window && CutTo(window);
        ((DeviceGeometry)geometry).Draw(firstIndex, indexCount);
        if (isCut) Rlgl.DisableScissorTest();
    }

    public void DrawBody(IDisposable body, ReadOnlySpan<Matrix4x4> bones, Material material)
    {
        var geometry = (DeviceGeometry)body;
        // Three indices make a triangle: 300 of them count as 100.
        _early?.BeforeBody(geometry.IndexCount / 3);
        Prepare(material, writeDepth: material.Blend != Blend.Add, twoSided: false);
        _body.Use(bones, material);
        geometry.Draw(0, geometry.IndexCount);
        _edges?.Smooth(geometry, material);
    }

    public void ForgetDepth() => _depthIsOld = true;

    public void End()
    {
        _early?.AfterPass();
        Rlgl.DisableShader();
        if (_pass.Target != null) Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Width, Height);
        Rlgl.EnableColorBlend();
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
    }

    public void Dispose()
    {
        _flat.Dispose();
        _special.Dispose();
        _body.Dispose();
        _white.Unload();
    }

    private void Prepare(Material material, bool writeDepth, bool twoSided)
    {
        // Comes before the settings below because Clear switches depth writing on. A draw that
        // does not test depth leaves the clearing pending, and the device writes no depth for it
        // either.
        if (material.DepthTest && _depthIsOld) Clear(withColor: false);
        // A solid material with a tint alpha below 1 is still blended, though it may write depth.
        if (material.Blend == Blend.Solid && material.Tint.A >= 1) Rlgl.DisableColorBlend(); else Rlgl.EnableColorBlend();
        if (material.DepthTest) Rlgl.EnableDepthTest(); else Rlgl.DisableDepthTest();
        if (writeDepth) Rlgl.EnableDepthMask(); else Rlgl.DisableDepthMask();
        if (twoSided) Rlgl.DisableBackfaceCulling(); else Rlgl.EnableBackfaceCulling();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(DeviceTexture.Of(material.Texture.Exists ? material.Texture : _white));
    }

    /// <summary>The shader would paint all of a long list, most of it invisibly. Without a graphics card that is dear.</summary>
    private bool CutTo(in ClipArea area)
    {
        // Giving up here loses only speed, since the shader has the area too.
        if (!Matrix4x4.Invert(area.ToPanel, out var toWorld)) return false;
        var toClip = toWorld * _toClip;
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            // Corners 0 to 3 lie at (-0.5, -0.5), (0.5, -0.5), (-0.5, 0.5) and (0.5, 0.5) of the
            // size; the halving of the corner's number drops the remainder.
            var at = Vector4.Transform(area.Center + area.Size * new Vector2(corner % 2 - 0.5f, corner / 2 - 0.5f), toClip);
            if (MathF.Abs(at.W - 1) > 1e-3f) return false; // seen in perspective
            var pixel = _viewport.Corner + Vector2.Clamp(at.AsVector2() / 2 + new Vector2(0.5f), Vector2.Zero, Vector2.One) * _viewport.Size;
            least = Vector2.Min(least, pixel);
            most = Vector2.Max(most, pixel);
        }
        Rlgl.EnableScissorTest();
        // The box around all four corners, so a turned area is cut too wide, not too tight. The 1
        // keeps the last pixel touched: from 10.2 to 20.7 gives 10 to 20, which is 11 pixels.
        Rlgl.Scissor((int)least.X, (int)least.Y, (int)most.X - (int)least.X + 1, (int)most.Y - (int)least.Y + 1);
        return true;
    }

    private void Clear(bool withColor)
    {
        _depthIsOld = false;
        // Clearing ignores the viewport but obeys the scissor and the write masks, so all of them
        // are set first.
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)_viewport.Corner.X, (int)_viewport.Corner.Y, (int)_viewport.Size.X, (int)_viewport.Size.Y);
        Rlgl.EnableDepthMask();
        var color = _pass.ClearColor.Pack();
        // The lowest byte is red: 0xFF332211 gives red 0x11, green 0x22, blue 0x33 and alpha 0xFF.
        Rlgl.ClearColor((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
        // The call below clears colour and depth together; the mask spares the picture already
        // drawn.
        if (!withColor) Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableScissorTest();
    }

    /// <summary>The engine's depth runs from 0 to 1, the device's from -1 to 1; pictures drawn upon have their first row at the top.</summary>
    private static Matrix4x4 ToDevice(Matrix4x4 m, bool upsideDown)
    {
        // Vectors are rows here, so the third column makes the depth z and the fourth makes w. The
        // new depth is 2z - w: with w at 1, 0 becomes -1, 0.25 becomes -0.5 and 1 stays 1.
        m.M13 = 2 * m.M13 - m.M14;
        m.M23 = 2 * m.M23 - m.M24;
        m.M33 = 2 * m.M33 - m.M34;
        m.M43 = 2 * m.M43 - m.M44;
        if (upsideDown)
        {
            m.M12 = -m.M12;
            m.M22 = -m.M22;
            m.M32 = -m.M32;
            m.M42 = -m.M42;
        }
        return m;
    }
}
