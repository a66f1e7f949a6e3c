using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Proto;

/// <summary>A growable buffer with a position: one received message, one request, or a packed data file.</summary>
[com.game.module.Hotfix.NoSlots]
public sealed class ProtoStream
{
    private const int FirstCapacity = 64;

    private byte[] buffer;
    private int position;
    private int length;

    /// <summary>An empty stream to write into.</summary>
    public ProtoStream() : this(FirstCapacity, 0) { }

    /// <summary>A stream over the whole of <paramref name="data"/>, which is not copied.</summary>
    public ProtoStream(byte[] data, int position = 0)
    {
        buffer = data;
        length = data.Length;
        Position = position;
    }

    private ProtoStream(int capacity, int length)
    {
        buffer = new byte[capacity];
        this.length = length;
    }

    /// <summary>A stream of zero bytes whose buffer is exactly <paramref name="length"/> long, for a message about to arrive.</summary>
    public static ProtoStream OfLength(int length) => new(length, length);

    /// <summary>Where the next read or write happens. It may lie past the end: the next read then fails.</summary>
    public int Position
    {
        get => position;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            position = value;
        }
    }

    public int Length => length;

    public int Remaining => Math.Max(0, length - position);

    /// <summary>The buffer behind the data; it may be longer than the data.</summary>
    public byte[] GetBuffer() => buffer;

    public ReadOnlySpan<byte> Data => buffer.AsSpan(0, length);

    public byte[] ToArray() => Data.ToArray();

    /// <summary>Empties the stream but keeps its buffer for the next use.</summary>
    public void Clear()
    {
        buffer.AsSpan(0, length).Clear();
        position = length = 0;
    }

    /// <summary>The next bytes; fails when fewer than <paramref name="count"/> are left.</summary>
    public ReadOnlySpan<byte> Take(int count, string? field = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        return MemoryMarshal.CreateReadOnlySpan(ref Next(count, field), count);
    }

    /// <summary>Makes room at the position and moves past it; the caller fills the span.</summary>
    public Span<byte> Append(int count)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        return MemoryMarshal.CreateSpan(ref Room(count), count);
    }

    internal T Read<T>(string? field) where T : unmanaged =>
        Unsafe.ReadUnaligned<T>(ref Next(Unsafe.SizeOf<T>(), field));

    internal void Write<T>(T value) where T : unmanaged =>
        Unsafe.WriteUnaligned(ref Room(Unsafe.SizeOf<T>()), value);

    // The one bounds check of every read. Both sides are signed: a position past the end leaves a negative rest.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ref byte Next(int count, string? field)
    {
        int start = position;
        if (length - start < count)
            throw ProtoException.TooShort(this, count, field);
        position = start + count;
        return ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(buffer), start);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ref byte Room(int count)
    {
        int start = position;
        int end = start + count;
        // Compared without sign, an end beyond the range of int is too long as well.
        if ((uint)end > (uint)length)
        {
            if ((uint)end > (uint)buffer.Length)
                Grow(end);
            length = end;
        }
        position = end;
        return ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(buffer), start);
    }

    private void Grow(int least)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(least);
        Array.Resize(ref buffer, (int)Math.Min(Array.MaxLength, Math.Max(least, buffer.Length * 2L)));
    }
}
