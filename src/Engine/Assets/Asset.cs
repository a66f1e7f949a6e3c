using System.Buffers.Binary;

namespace Lanternvale.Engine;

/// <summary>Data that came out of a bundle or was made at run time. Whoever still holds an unloaded one draws or plays nothing.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>Gives the memory back; the asset then tests as destroyed.</summary>
    public void Unload()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        Released();
    }

    protected virtual void Released() { }
}

public sealed class TextAsset(string name, byte[] bytes) : Asset
{
    public override string Name { get; set; } = name;
    public byte[] Bytes { get; } = bytes;
    public string Text => field ??= System.Text.Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');
}

/// <summary>Sound samples from -1 to 1; several channels lie side by side.</summary>
public sealed class AudioClip(string name, float[] samples, int rate, int channels = 1) : Asset
{
    public override string Name { get; set; } = name;
    public float[] Samples { get; } = samples;
    public int Rate { get; } = rate;
    public int Channels { get; } = channels;
    public float Length => (float)Samples.Length / Channels / Rate;

    /// <summary>From recorded data: 16 bits a sample, the low byte first, one channel.</summary>
    public static AudioClip FromPcm16(string name, ReadOnlySpan<byte> data, int rate)
    {
        var samples = new float[data.Length / 2];
        for (var i = 0; i < samples.Length; i++) samples[i] = BinaryPrimitives.ReadInt16LittleEndian(data[(2 * i)..]) / 32768f;
        return new(name, samples, rate);
    }
}
