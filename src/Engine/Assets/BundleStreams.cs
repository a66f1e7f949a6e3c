using System.Runtime.InteropServices;
using System.Text;

namespace Lanternvale.Engine;

/// <summary>Where an asset writes itself. A name that comes again costs one or two bytes.</summary>
public sealed class BundleOutput() : BinaryWriter(new MemoryStream(), Encoding.UTF8)
{
    private readonly Dictionary<string, int> _names = new(StringComparer.Ordinal);

    public void WriteName(string name)
    {
        if (_names.TryGetValue(name, out var number)) { Write7BitEncodedInt(number); return; }
        Write7BitEncodedInt(_names.Count);
        Write(name);
        _names.Add(name, _names.Count);
    }

    /// <summary>The values as they lie in memory, with their count.</summary>
    public void WriteRaw<T>(ReadOnlySpan<T> values) where T : unmanaged
    {
        Write7BitEncodedInt(values.Length);
        Write(MemoryMarshal.AsBytes(values));
    }

    public byte[] ToArray()
    {
        Flush();
        return ((MemoryStream)OutStream).ToArray();
    }
}

/// <summary>Where an asset reads itself from; <see cref="Bundle"/> gives it the others of its file.</summary>
public sealed class BundleInput(ReadOnlyMemory<byte> data, Bundle bundle) : BinaryReader(ToStream(data), Encoding.UTF8)
{
    private readonly List<string> _names = [];

    public Bundle Bundle => bundle;

    public ReadOnlyMemory<byte> All => data;

    public string ReadName()
    {
        var number = Read7BitEncodedInt();
        if (number == _names.Count) _names.Add(ReadString());
        return _names[number];
    }

    public T[] ReadRaw<T>() where T : unmanaged
    {
        var values = new T[Read7BitEncodedInt()];
        BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }

    private static MemoryStream ToStream(ReadOnlyMemory<byte> data) =>
        MemoryMarshal.TryGetArray(data, out var part) ? new(part.Array!, part.Offset, part.Count, writable: false) : new(data.ToArray());
}
