/*
 * Sets literal hex and body lengths against what the request writers and ServerWriter produce.
 * Requests are compared byte for byte, messages and structures by the length of an empty body. Two
 * more tests read back what was written: one for a field that is wider in memory than on the wire,
 * one for the checksum at the head of a stream.
 */
namespace Lanternvale.Tests;

/// <summary>Known bytes of single requests and messages, against widths and orders that a round trip cannot catch.</summary>
public class WireFormTests
{
    /// <summary>
    /// The first two bytes are the module and sub number, and the arguments follow:
    /// write_13_18(300) gives 0D 12 and then 300 as 012C. The blanks only set the fields apart and
    /// are removed before the comparison.
    /// </summary>
    private static readonly (ProtoStream Request, string Hex)[] Requests =
    [
        (Module_1.write_1_0(), "0100"),
        (Module_1.write_1_3("Ada", 1, 2, 3), "0103 0003416461 01 02 00000003 0000"),
        (Module_3.write_3_63([]), "033F 0000"),
        (Module_11.write_11_2(5, 1), "0B02 00000005 00000001"),
        (Module_12.write_12_3([1, 2]), "0C03 0002 00000001 00000002"),
        (Module_13.write_13_18(300), "0D12 012C"),
        (Module_14.write_14_47([], 2), "0E2F 0000 02"),
        (Module_16.write_16_2(3, 2), "1002 0003 0002"),
        (Module_21.write_21_10(1, 2, 3), "150A 00000001 00000002 03"),
        (Module_26.write_26_12(1, 5), "1A0C 01 0000000000000005"),
        (Module_29.write_29_109(20001, 3), "1D6D 00004E21 0003"),
        (Module_35.write_35_2(1, 2, 3, 4, 5, 6, 7), "2302 01 0000000000000002 00000003 0004 00000005 06 0000000000000007"),
        (Module_58.write_58_8(300, 1), "3A08 012C 01"),
        (Module_61.write_61_2(2, false), "3D02 02 00"),
        (Module_61.write_61_46(7, ""), "3D2E 0007 0000"),
        (Module_77.write_77_25(3, 1), "4D19 03 00000001"),
    ];

    [Fact]
    public void Requests_have_their_bytes()
    {
        foreach (var (request, hex) in Requests)
            Assert.Equal(hex.Replace(" ", ""), Convert.ToHexString(request.Data));
    }

    [Fact]
    public void Writers_of_module_30_add_to_the_given_stream_without_a_header()
    {
        // The leading 9 shows that the writers append instead of starting afresh. After it
        // write_30_1 adds nothing, and write_30_13 adds 7 in four bytes and 2 and 1 in one byte
        // each.
        var stream = new ProtoStream();
        proto_util.writeUByte(stream, 9);
        Module_30.write_30_1(stream);
        Module_30.write_30_13(stream, 7, 2, 1);

        Assert.Equal("09000000070201", Convert.ToHexString(stream.Data));
    }

    /// <summary>Bytes of a body whose fields are 0 and whose texts and lists are empty.</summary>
    private static readonly (object Empty, int Bytes)[] Sizes =
    [
        (new RoleHpMpChangeMsg_3_6(), 0),
        (new MapRoleUpdateMsg_4_10(), 14),
        (new MapKillNoticeMsg_4_39(), 20),
        (new MapWhereIsTheEnemyMsg_4_50(), 5),
        (new SkillUseSyncMsg_13_11(), 27),
        (new SkillDropHpMsg_13_13(), 35),
        (new SmeltRefineMsg_14_3(), 13),
        (new SmeltStarSoulEnchantMsg_14_57(), 13),
        (new MallPushGoodsMsg_15_5(), 9),
        (new HeroesPanelMsg_19_0(), 16),
        (new WandInfoMsg_25_1(), 11),
        (new TreasTakeMsg_27_1(), 10),
        (new GiftInitalChargeRewardMsg_29_77(), 3),
        (new GuildHandleApproveMsg_31_13(), 11),
        (new PMailAttach(), 9),
        (new PLand(), 16),
        (new PInvestment(), 5),
        (new PGuildWarVsInfo(), 15),
        (new PFieldBoss(), 10),
    ];

    [Fact]
    public void Bodies_have_their_sizes()
    {
        // In an empty body a number still takes its full width and a text or list just its
        // two-byte count, so a field that is one byte too wide changes the total by one.
        foreach (var (empty, bytes) in Sizes)
        {
            var stream = new ProtoStream();
            ServerWriter.Write(stream, empty);
            Assert.Equal($"{empty.GetType().Name}: {bytes}", $"{empty.GetType().Name}: {stream.Length}");
        }
    }

    [Fact]
    public void A_limited_offer_carries_its_closed_flag_in_one_byte_both_ways()
    {
        // A value of 200 sets the top bit of the byte, so reading it as signed would change it.
        // The structure's own write is used here instead of ServerWriter, and the end position
        // must match the length, so both directions agree on the width.
        var offer = new PLimitGoods { is_close = 200 };
        var stream = new ProtoStream();
        offer.write(stream);

        var copy = new PLimitGoods();
        stream.Position = 0;
        copy.read(stream);
        Assert.Equal((200u, stream.Length), (copy.is_close, stream.Position));
    }

    [Fact]
    public void A_body_that_opens_the_stream_is_read_only_with_the_right_checksum()
    {
        var stream = new ProtoStream();
        ServerWriter.Write(stream, new PTrump { trumpId = 7 });
        Assert.Equal(7u, Read().trumpId);

        // GetBuffer gives the array behind the stream, so the flipped bit lands in the stored
        // checksum itself. With a wrong sum read does not throw; it returns early and trumpId
        // stays 0.
        stream.GetBuffer()[0] ^= 1;
        Assert.Equal(0u, Read().trumpId);

        // The rewind puts the body at the opening of the stream for each read; from any other
        // position the checksum would be passed over and the flipped bit would go unnoticed.
        PTrump Read()
        {
            var trump = new PTrump();
            stream.Position = 0;
            trump.read(stream);
            return trump;
        }
    }
}
