using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>A texture in the device's memory, brought up to date when it is used.</summary>
internal sealed unsafe class DeviceTexture : DeviceObject
{
    private readonly uint _id;
    private int _version;

    private DeviceTexture(Texture texture)
    {
        fixed (byte* pixels = texture.Pixels)
            _id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var filter = texture.Filter == TextureFilter.Smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        var wrap = texture.Repeat ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(_id, Rlgl.TEXTURE_WRAP_T, wrap);
        texture.MarkTaken();
        _version = texture.Version;
    }

    /// <summary>The device's number of a texture, up to date.</summary>
    public static uint Of(Texture texture)
    {
        if (texture is RenderTarget target) return DeviceTarget.Of(target).Texture;
        if (texture.DeviceData is not DeviceTexture device) texture.DeviceData = device = new(texture);
        if (device._version != texture.Version) device.Update(texture);
        return device._id;
    }

    protected override void Release() => Rlgl.UnloadTexture(_id);

    private void Update(Texture texture)
    {
        var from = Math.Clamp(texture.ChangedRows.From, 0, texture.Height);
        var to = Math.Clamp(texture.ChangedRows.To, from, texture.Height);
        if (to > from)
            fixed (byte* pixels = &texture.Pixels[from * texture.Width * 4])
                Rlgl.UpdateTexture(_id, 0, from, texture.Width, to - from, PixelFormat.UncompressedR8G8B8A8, pixels);
        texture.MarkTaken();
        _version = texture.Version;
    }
}
