using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>The device's side of a render target: a picture with its own depth.</summary>
internal sealed unsafe class DeviceTarget : DeviceObject
{
    private readonly uint _depth;

    private DeviceTarget(RenderTarget target)
    {
        Framebuffer = Rlgl.LoadFramebuffer();
        Texture = Rlgl.LoadTexture(null, target.Width, target.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        _depth = Rlgl.LoadTextureDepth(target.Width, target.Height, true);
        Rlgl.FramebufferAttach(Framebuffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(Framebuffer, _depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        if (!Rlgl.FramebufferComplete(Framebuffer))
            Log.Error($"the graphics device cannot draw on a picture of {target.Width}x{target.Height} ('{target.Name}')");
    }

    public uint Framebuffer { get; }
    public uint Texture { get; }

    public static DeviceTarget Of(RenderTarget target)
    {
        if (target.DeviceData is not DeviceTarget device) target.DeviceData = device = new(target);
        return device;
    }

    protected override void Release()
    {
        Rlgl.UnloadFramebuffer(Framebuffer); // takes the depth with it
        Rlgl.UnloadTexture(Texture);
    }
}
