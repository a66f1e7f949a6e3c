using System.Text;

namespace Lanternvale.Engine;

internal sealed record BundleEntry(string Name, AssetKind Kind)
{
    public ReadOnlyMemory<byte> Data { get; set; }
}

/// <summary>
/// Collects assets and writes them as one file. The first one is the main asset and bears the name of the file, as in
/// "UI/Bag/BagView.object"; the others bear their own names, by which templates of the bundle refer to them.
/// </summary>
public sealed class BundleWriter(string address)
{
    private readonly List<(string Name, string Kind, byte[] Data)> _entries = [];

    public BundleWriter Add(EngineObject asset)
    {
        var entry = Pack(asset);
        if (_entries.Count == 0) entry.Name = Path.ChangeExtension(address, entry.Kind);
        _entries.Add(entry);
        return this;
    }

    /// <summary>Adds many behind the main asset. They are made and packed side by side, so that none waits in memory for the others.</summary>
    public BundleWriter Add(int count, Func<int, EngineObject> make)
    {
        var entries = new (string Name, string Kind, byte[] Data)[count];
        Parallel.For(0, count, i => entries[i] = Pack(make(i)));
        _entries.AddRange(entries);
        return this;
    }

    public byte[] ToArray()
    {
        using var output = new BundleOutput();
        output.Write(BundleFile.Mark);
        output.Write(address);
        output.Write7BitEncodedInt(_entries.Count);
        foreach (var (name, kind, data) in _entries)
        {
            output.Write(name);
            output.Write(kind);
            output.Write7BitEncodedInt(data.Length);
        }
        foreach (var (_, _, data) in _entries) output.Write(data);
        return output.ToArray();
    }

    private static (string Name, string Kind, byte[] Data) Pack(EngineObject asset)
    {
        var kind = AssetKind.Of(asset);
        using var output = new BundleOutput();
        kind.Write(asset, output);
        return (asset.Name, kind.Name, output.ToArray());
    }
}

internal static class BundleFile
{
    /// <summary>"LVB" and the version of the form.</summary>
    public const uint Mark = 'L' | 'V' << 8 | 'B' << 16 | 1 << 24;

    public static (string Address, BundleEntry[] Entries) Read(byte[] bytes, string shownAs)
    {
        try
        {
            using var input = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
            if (input.ReadUInt32() != Mark) throw new InvalidDataException("it does not begin like one");
            var address = input.ReadString();
            var entries = new BundleEntry[input.Read7BitEncodedInt()];
            var lengths = new int[entries.Length];
            for (var i = 0; i < entries.Length; i++)
            {
                entries[i] = new(input.ReadString(), AssetKind.Find(input.ReadString()));
                lengths[i] = input.Read7BitEncodedInt();
            }
            var at = (int)input.BaseStream.Position;
            for (var i = 0; i < entries.Length; at += lengths[i++]) entries[i].Data = bytes.AsMemory(at, lengths[i]);
            return (address, entries);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or ArgumentException or FormatException or OverflowException)
        {
            throw new InvalidDataException($"{shownAs} is no sound bundle: {error.Message}", error);
        }
    }
}
