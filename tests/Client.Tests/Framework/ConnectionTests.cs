using com.game;
using com.game.module.Confirm;
using com.net;
using Lanternvale.Engine;
using Lanternvale.PracticeServer;
using Lanternvale.Tests.Ui;
using Proto;

namespace Lanternvale.Tests.Framework;

public class ConnectionTests
{
    [Fact]
    public void Requests_are_framed_as_the_server_expects_and_replies_reach_their_handler()
    {
        using var game = new Game();
        var times = new List<uint>();
        game.Main.addCMD(Main.Code(1, 0), message =>
        {
            var reply = new LoginHeartMsg_1_0();
            reply.read(message.GetMemoryStream());
            times.Add(reply.serverTime);
        });
        game.Server.Faults.PieceLength = 1; // every byte on its own
        game.Connect();
        game.StepUntil(() => game.Main.connected, "the connection");
        App.Step();
        game.Main.removeCMD(Main.Code(1, 9)); // nobody goes on to sign in

        AppNet.gameNet.send(Module_1.write_1_9(7));
        NetSocket.crypto = ChecksumKeys.Table[6];
        AppNet.gameNet.send(Module_1.write_1_0());
        AppNet.gameNet.send(Module_1.write_1_0());
        game.StepUntil(() => times.Count == 2, "two heartbeat replies");

        Assert.Empty(game.Server.Complaints);
        Assert.Equal(102, AppNet.uniq);
        Assert.Equal(["1_9", "1_0", "1_0"], game.Server.Requests);
    }

    [Fact]
    public void Five_messages_a_frame_reach_every_handler_from_their_first_field()
    {
        using var game = new Game();
        var heard = new List<string>();
        NetMsgCallback Hear(string name) => message => heard.Add(name + proto_util.readUByte(message.GetMemoryStream()));
        game.Main.addCMD(Main.Code(3, 8), Hear("a"));
        game.Main.addCMD(Main.Code(3, 8), Hear("b"));
        for (byte i = 1; i <= 6; i++) game.Main.receiveNetMsg(Message(3, 8, i));

        game.Main.doHandler();
        Assert.Equal(["a1", "b1", "a2", "b2", "a3", "b3", "a4", "b4", "a5", "b5"], heard);
        game.Main.doHandler();
        Assert.Equal("b6", heard[^1]);
    }

    [Fact]
    public void A_burst_is_spread_over_frames_where_the_map_asks_for_it()
    {
        using var game = new Game();
        game.Connect();
        game.StepUntil(() => game.Main.connected && game.Server.Sessions.Any(), "the connection");
        App.Step();
        var (usual, heard) = (NetSocket.MessagesPerPoll, 0);
        NetSocket.MessagesPerPoll = static () => 4;
        game.Main.removeCMD(Main.Code(13, 11)); // one of those that wait for no queue
        game.Main.addCMD(Main.Code(13, 11), _ => heard++);

        var frame = new byte[] { 0, 2, 13, 11 };
        game.Server.Sessions.Single().SendGarbage([.. Enumerable.Repeat(frame, 10).SelectMany(static bytes => bytes)]);
        game.StepUntil(() => heard > 0, "the burst");
        List<int> counts = [heard];
        for (var i = 0; i < 2; i++)
        {
            App.Step();
            counts.Add(heard);
        }
        NetSocket.MessagesPerPoll = usual;
        Assert.Equal([4, 8, 10], counts);
    }

    [Fact]
    public void A_lost_link_is_made_again_by_itself_once()
    {
        using var game = new Game();
        game.Connect();
        game.StepUntil(() => game.Main.connected && game.Server.Sessions.Any(), "the connection");

        game.Server.DropAll();
        game.StepUntil(() => !game.Main.connected, "the loss");
        game.StepUntil(() => game.Main.connected, "the new connection", frames: 3000);

        Assert.True(Main.isReConnect);
    }

    [Fact]
    public void When_the_server_stays_away_the_player_decides()
    {
        using var game = Screen.Open();
        game.Connect();
        game.StepUntil(() => game.Main.connected, "the connection");

        game.Server.Dispose();
        game.StepUntil(() => game.Main.isShowReconnectWin, "the question", frames: 3000);
        game.Pass(0.3f);
        var question = ConfirmMgr.Instance.CurrentConfirmView!;
        Assert.EndsWith("(2)", question.labTips.Text);

        game.Main.ShowQuitView("");
        Assert.DoesNotContain("(2)", question.labTips.Text);
        Questions.Current!.Refuse(); // who stays is asked again
        Assert.EndsWith("(2)", question.labTips.Text);

        using var back = new GameServer(game.Server.Port);
        back.World.FollowFrames();
        game.Tap(question.btnOk);
        game.StepUntil(() => game.Main.connected, "the new connection");
        Assert.False(question.visible);
    }

    private static NetData Message(params byte[] bytes)
    {
        var message = new NetData(bytes.Length);
        bytes.CopyTo(message.GetBuffer(), 0);
        return message;
    }
}
