/*
 * Pins the bytes that proto_util writes and accepts for single fields and lists. Each vector pairs
 * a hex form with a write and a check of what is read back, and one test runs the vectors in both
 * directions and once more with the last byte cut off. The remaining tests cover what a vector
 * cannot show: appending to a list, impossible counts, broken UTF-8, over-long texts, checksums
 * and jumps past the end.
 */
namespace Lanternvale.Tests;

public class FieldCodecTests
{
    /// <summary>
    /// ReadsRight both reads and compares: a wrong value gives false, while missing bytes throw,
    /// and the test relies on that difference.
    /// </summary>
    private sealed record Vector(string Kind, string Hex, Func<ProtoStream, bool> ReadsRight, Action<ProtoStream> Write);

    /// <summary>
    /// Numbers go high byte first, and counted texts, blocks and lists start with a two-byte count.
    /// A text counts its UTF-8 bytes: three characters of three bytes each give 0009. A u8 drops
    /// what does not fit, so 300, which is 0x12C, leaves 2C.
    /// </summary>
    private static readonly Vector[] Vectors =
    [
        new("u8", "FF", s => proto_util.readUByte(s) == 255, s => proto_util.writeUByte(s, 255)),
        new("u8 keeps the low byte", "2C", s => proto_util.readUByte(s) == 0x2C, s => proto_util.writeUByte(s, 300)),
        new("i8", "80", s => proto_util.readByte(s) == -128, s => proto_util.writeByte(s, -128)),
        new("u16", "FFFE", s => proto_util.readUShort(s) == 65534, s => proto_util.writeUShort(s, 65534)),
        new("i16", "FFFE", s => proto_util.readShort(s) == -2, s => proto_util.writeShort(s, -2)),
        new("u32", "80000001", s => proto_util.readUInt(s) == 0x80000001, s => proto_util.writeUInt(s, 0x80000001)),
        new("i32", "FFFFFFF0", s => proto_util.readInt(s) == -16, s => proto_util.writeInt(s, -16)),
        new("u64, all bits", "FFFFFFFFFFFFFFFF", s => proto_util.readULong(s) == ulong.MaxValue, s => proto_util.writeULong(s, ulong.MaxValue)),
        new("u64, 56 bits", "00FFFFFFFFFFFFFF", s => proto_util.readULong(s) == (1ul << 56) - 1, s => proto_util.writeULong(s, (1ul << 56) - 1)),
        new("bool", "01", s => proto_util.readBool(s), s => proto_util.writeBool(s, true)),
        new("text counts bytes", "0009E781AFE7ACBCE8B0B7", s => proto_util.readString(s) == "灯笼谷", s => proto_util.writeString(s, "灯笼谷")),
        new("empty text", "0000", s => proto_util.readString(s) == "", s => proto_util.writeString(s, "")),
        new("text without count", "4869", s => s.Take(2).SequenceEqual("Hi"u8), s => proto_util.writeStringWithOutLength(s, "Hi")),
        new("block", "0002AB00", s => proto_util.readBinary(s)!.SequenceEqual(new byte[] { 0xAB, 0 }), s => proto_util.writeBinary(s, [0xAB, 0])),
        new("empty block is none", "0000", s => proto_util.readBinary(s) is null, s => proto_util.writeBinary(s, [])),
        new("absent list", "0000", s => ReadList<uint>(s, proto_util.readLoopUInt) is [], s => proto_util.writeLoopUInt(s, null)),
        new("list of bool", "00020001", s => ReadList<bool>(s, proto_util.readLoopBool) is [false, true], s => proto_util.writeLoopBool(s, [false, true])),
        new("list of u8", "000207FF", s => ReadList<byte>(s, proto_util.readLoopUByte) is [7, 255], s => proto_util.writeLoopUByte(s, [7, 255])),
        new("list of i8", "000207FF", s => ReadList<sbyte>(s, proto_util.readLoopByte) is [7, -1], s => proto_util.writeLoopByte(s, [7, -1])),
        new("list of u16", "00020102FFFF", s => ReadList<ushort>(s, proto_util.readLoopUShort) is [0x102, 0xFFFF], s => proto_util.writeLoopUShort(s, [0x102, 0xFFFF])),
        new("list of i16", "00020102FFFF", s => ReadList<short>(s, proto_util.readLoopShort) is [0x102, -1], s => proto_util.writeLoopShort(s, [0x102, -1])),
        new("list of u32", "000101020304", s => ReadList<uint>(s, proto_util.readLoopUInt) is [0x01020304], s => proto_util.writeLoopUInt(s, [0x01020304])),
        new("list of i32", "0001FFFFFFFE", s => ReadList<int>(s, proto_util.readLoopInt) is [-2], s => proto_util.writeLoopInt(s, [-2])),
        new("list of u64", "00010102030405060708", s => ReadList<ulong>(s, proto_util.readLoopULong) is [0x0102030405060708], s => proto_util.writeLoopULong(s, [0x0102030405060708])),
        new("list of texts", "0002000141" + "0000", s => ReadList<string>(s, proto_util.readLoopString) is ["A", ""], s => proto_util.writeLoopString(s, ["A", ""])),
    ];

    [Fact]
    public void Every_kind_has_its_bytes()
    {
        foreach (var (kind, hex, readsRight, write) in Vectors)
        {
            byte[] bytes = Convert.FromHexString(hex);
            var written = new ProtoStream();
            write(written);
            // The kind stands on both sides so that a mismatch says which vector failed.
            Assert.Equal($"{kind}: {hex}", $"{kind}: {Convert.ToHexString(written.Data)}");

            var received = new ProtoStream(bytes);
            Assert.True(readsRight(received), kind);
            Assert.Equal(bytes.Length, received.Position);
            // One byte short must throw rather than yield some value. This holds for empty texts
            // and lists too, whose two-byte count is then cut in half.
            Assert.Throws<ProtoException>(() => readsRight(new ProtoStream(bytes[..^1])));
        }
    }

    [Fact]
    public void Lists_append_and_a_negative_count_is_empty()
    {
        List<uint> list = [1, 2];
        // Three parts: a count of 1 with the value 3, a count of FFFF, which is -1 when signed,
        // and the byte 05. The second read adds nothing and takes just its two count bytes, so 05
        // is next in line.
        var stream = new ProtoStream(Convert.FromHexString("000100000003" + "FFFF" + "05"));
        proto_util.readLoopUInt(stream, list);
        proto_util.readLoopUInt(stream, list);

        Assert.Equal([1, 2, 3], list);
        Assert.Equal(5, proto_util.readUByte(stream));
    }

    /// <summary>
    /// Unlike a list, a text does not take a negative count as empty. In the second case 7FFF asks
    /// for 32767 bytes, but after the two count bytes only 41 is left.
    /// </summary>
    [Theory]
    [InlineData("FFFF", "count -1")]
    [InlineData("7FFF41", "needs 32767 bytes at offset 2, but only 1 are left")]
    public void A_text_with_an_impossible_count_names_its_field(string hex, string problem)
    {
        var stream = new ProtoStream(Convert.FromHexString(hex));
        var error = Assert.Throws<ProtoException>(() => proto_util.readString(stream, "PRole.name"));

        Assert.Equal("PRole.name", error.Field);
        Assert.Contains(problem, error.Message);
    }

    /// <summary>
    /// FF never occurs in valid UTF-8. It is replaced by U+FFFD, while the letters around it are
    /// kept and no error is raised.
    /// </summary>
    [Fact]
    public void Broken_utf8_reads_as_the_replacement_character() =>
        Assert.Equal("A\uFFFDB", proto_util.readString(new ProtoStream(Convert.FromHexString("000341FF42"))));

    /// <summary>
    /// The count is a signed two-byte number, so 32767 is the limit; 32768 would be written as 8000
    /// and read back as -32768.
    /// </summary>
    [Fact]
    public void A_text_longer_than_its_count_can_say_is_refused() =>
        Assert.Throws<ProtoException>(() => proto_util.writeString(new ProtoStream(), new string('a', 32768)));

    [Fact]
    public void A_leading_checksum_is_compared_only_where_it_opens_the_stream()
    {
        byte[] body = [0, 0, 0, 0, 1, 2, 3];
        Assert.False(proto_util.IsChecksumValid(new ProtoStream(body)));

        // The sum is taken from offset 4 on, so the four bytes that store it do not enter into it
        // and can be filled in afterwards.
        uint right = proto_util.CalcChecksum(body, 4, ChecksumKeys.Body);
        ByteUtil.Number2Bytes(right, 4).CopyTo(body, 0);
        Assert.True(proto_util.IsChecksumValid(new ProtoStream(body)));

        // Away from the start the four bytes 9 are not compared, yet they are still consumed: 2 +
        // 4 = 6, which leaves the last byte to the reader of the body.
        var received = new ProtoStream([3, 4, 9, 9, 9, 9, 1], position: 2);
        Assert.True(proto_util.IsChecksumValid(received));
        Assert.Equal(6, received.Position);
    }

    [Fact]
    public void Reading_after_a_jump_past_the_end_fails()
    {
        var stream = new ProtoStream([1, 2, 3]);
        // The jump itself does not throw, however far it goes; the error comes with the next read.
        proto_util.readStream(stream, uint.MaxValue);
        Assert.Throws<ProtoException>(() => proto_util.readUByte(stream));
    }

    /// <summary>
    /// The list readers add to a list that the caller owns, so each call gets a fresh one. The null
    /// is the field name for error messages, which the vectors do not look at.
    /// </summary>
    private static List<T> ReadList<T>(ProtoStream stream, Action<ProtoStream, List<T>, string?> read)
    {
        var list = new List<T>();
        read(stream, list, null);
        return list;
    }
}
