/*
 * Checks messages whose fields are described by a script instead of by a C# class. The
 * descriptions come from GetProtoDescribe in the main script of Scripts, and HandleProptoMsg there
 * leaves the last message in the global "heard", which the tests read back. The BaseLuaControl
 * must exist before messages can be handled: connecting creates it, and the tests without a server
 * ask for its Instance. Bytes are written and compared in the order of the described fields.
 */
using com.game;
using com.game.module.Hotfix;
using com.game.module.test;
using com.net;
using Lanternvale.Tests.Framework;
using Proto;

namespace Lanternvale.Tests.Script;

public class ScriptMessageTests
{
    [Fact]
    public void A_described_request_is_answered_by_the_server()
    {
        using var game = new Game();
        Scripts.Start();
        // The runtime outlives each test, so an older message could otherwise pass for the reply.
        Scripts.Run("heard = nil");
        game.Connect();
        game.StepUntil(() => BaseLuaControl.Existing != null, "the script control");

        Scripts.Run("class 'LuaRuntime'.SendMessage('3_7', { newName = '灯笼' })");
        game.Answer("3_7", new Proto.RoleChangeNameMsg_3_7 { id = 7, newName = "灯笼" });
        game.StepUntil(() => Scripts.Eval("heard and heard.cmd") is "3_7", "the reply");

        Assert.Equal(["3_7"], game.Server.Requests);
        Assert.Empty(game.Server.Complaints);
        Assert.Equal("integer integer string", Scripts.Eval("table.concat({ math.type(heard.msg.code), math.type(heard.msg.id), type(heard.msg.newName) }, ' ')"));
    }

    [Fact]
    public void A_message_arrives_as_a_table_with_lists_structures_and_exact_ids()
    {
        using var game = new Game();
        Scripts.Start();
        _ = BaseLuaControl.Instance;
        // The writes below follow the description of 200_5 step by step: where it says "true" a
        // checksum comes first, and each list starts with its count. A field added there needs its
        // bytes here at the same place.
        var message = proto_util.newRequest(200, 5);
        proto_util.writeUInt(message, 0); // the checksum
        proto_util.writeULong(message, 0xF000_0000_0000_0001);
        proto_util.writeShort(message, 1);
        proto_util.writeUByte(message, 9);
        proto_util.writeUInt(message, 0); // the structure's checksum
        proto_util.writeString(message, "Ada");
        proto_util.writeBool(message, true);
        proto_util.writeShort(message, 2);
        // A count of -1 stands for a row without entries, so the script sees a length of 0 and
        // reading goes on with the next row.
        proto_util.writeShort(message, -1);
        proto_util.writeLoopInt(message, [4, 5]);
        proto_util.writeUByte(message, 1);
        proto_util.writeInt(message, 6);

        var received = new NetData(message.Length);
        message.Data.CopyTo(received.GetBuffer());
        game.Main.receiveNetMsg(received);
        game.Main.doHandler();

        // Lists arrive as tables counted from one, so rows[2][2] is 5, while the int[] field is
        // read from position 0. %x shows the id's 64 bits, which a floating-point number could not
        // hold exactly.
        Assert.Equal("200_5 f000000000000001 1 9 Ada true 0 5 6", Scripts.Eval("""
            (function()
              local m = heard.msg
              local seat = m.seats[1]
              return ("%s %x %d %d %s %s %d %d %d"):format(heard.cmd, m.id, #m.seats, seat.place, seat.guest.name, seat.guest.isHost, #m.rows[1], m.rows[2][2], m.marks[0])
            end)()
            """));
    }

    [Fact]
    public void Requests_take_a_table_or_one_value_for_all_fields()
    {
        using var game = new Game();
        Scripts.Start();
        _ = BaseLuaControl.Instance;
        // The single 7 is written to both uint fields after the two bytes of the command.
        Assert.Equal([200, 5, 0, 0, 0, 7, 0, 0, 0, 7], DataUtil.WriteSendMsg("200_5", 7L)!.ToArray());
        // The id -2 becomes eight bytes ending in 254. Each list has a two-byte count, and the
        // text a two-byte length.
        Assert.Equal([200, 6, 255, 255, 255, 255, 255, 255, 255, 254, 0, 1, 0, 0, 0, 3, 0, 1, 0, 1, (byte)'x'],
            DataUtil.WriteSendMsg("200_6", Scripts.Eval("{ id = -2, marks = { 3 }, names = { 'x' } }"))!.ToArray());
        // A field missing from the table is an error that names it, not a silent zero.
        Assert.Contains("'marks'", Assert.Throws<InvalidCastException>(() => DataUtil.WriteSendMsg("200_6", Scripts.Eval("{ id = 1 }"))).Message);
        Assert.Null(DataUtil.WriteSendMsg("200_7", Scripts.Eval("{ id = 1, seats = {} }"))); // structures cannot be sent
        Assert.Equal(["send协议异常 200_7 seats"], game.Errors);
    }

    [Fact]
    public void A_built_in_message_gets_further_fields()
    {
        Assert.SkipUnless(HotFix.IsWoven, "this build has no places for replacements; ./test.sh makes them");
        using var game = new Game();
        Scripts.Start();
        _ = BaseLuaControl.Instance;
        var stream = new ProtoStream();
        proto_util.writeUShort(stream, 3);
        proto_util.writeBool(stream, true);
        proto_util.writeULong(stream, ulong.MaxValue);
        stream.Position = 0;

        // The replacement reads in the order of the writes above: the built-in field through
        // readFields, then one field of PGuest, then the owner. Starting at 1 skips "name", which
        // is not in the stream. The further values have no C# fields and are fetched with
        // GetExData.
        Scripts.Run("""
            hotfix.replace('RoleCheckChnameMsg_3_8', 'read', function(self, stream)
              self:readFields(stream)
              class 'LuaRuntime'.ReadForPType(self, stream, 'PGuest', 1, -1)
              class 'LuaRuntime'.ReadForProto(self, stream, 'owner', 'ulong')
            end)
            """);
        var message = new RoleCheckChnameMsg_3_8();
        message.read(stream);
        Scripts.Run("hotfix.restore('RoleCheckChnameMsg_3_8', 'read')");
        Assert.Equal([(ushort)3, true, ulong.MaxValue], new[] { message.code, message.GetExData("isHost"), message.GetExData("owner") });
    }
}
