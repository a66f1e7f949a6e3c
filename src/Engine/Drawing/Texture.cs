namespace Lanternvale.Engine;

public enum TextureFilter { Smooth, Pixelated }

/// <summary>
/// A picture of four bytes a pixel (r, g, b, a, with the alpha multiplied in), rows from the top. The drawing device
/// takes it over when it is first drawn; a changed part is sent again.
/// </summary>
public class Texture : Asset
{
    private readonly Func<byte[]>? _unpack;

    public Texture(string name, int width, int height, byte[]? pixels = null)
    {
        Name = name;
        Width = width;
        Height = height;
        Pixels = pixels ?? new byte[width * height * 4];
        if (Pixels.Length != width * height * 4 && this is not RenderTarget)
            throw new ArgumentException($"texture '{name}' of {width}x{height} has {Pixels.Length} bytes");
    }

    /// <summary>Takes little memory until it is drawn, and again when the device has it.</summary>
    internal Texture(string name, int width, int height, Func<byte[]> unpack)
    {
        Name = name;
        Width = width;
        Height = height;
        _unpack = unpack;
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get => field ??= _unpack!(); private set; }
    public TextureFilter Filter { get; set; }
    public bool Repeat { get; set; }

    /// <summary>A large painting without holes: bundles keep it small, with losses that no eye sees.</summary>
    public bool IsPainting { get; set; }

    /// <summary>Goes up with every change of the pixels; the device compares it with what it has.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>The rows changed since the device last took them; the second is the first unchanged one.</summary>
    public (int From, int To) ChangedRows { get; private set; }

    /// <summary>Free for the drawing device; disposed when the texture is unloaded.</summary>
    public IDisposable? DeviceData { get; set; }

    public void MarkChanged(int fromRow, int toRow)
    {
        ChangedRows = ChangedRows == default ? (fromRow, toRow) : (Math.Min(ChangedRows.From, fromRow), Math.Max(ChangedRows.To, toRow));
        Version++;
    }

    public void MarkTaken()
    {
        ChangedRows = default;
        if (_unpack != null) Pixels = null!;
    }

    protected override void Released()
    {
        DeviceData?.Dispose();
        DeviceData = null;
    }
}
