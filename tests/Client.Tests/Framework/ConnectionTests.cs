/*
 * Runs the client's network layer against a practice server in the same process, from framing and
 * dispatch to a lost link. Game holds both ends, and StepUntil runs frames until a condition
 * holds, so the tests wait for states and not for fixed times. Messages either come over the
 * socket or are put straight into Main with receiveNetMsg; addCMD ties handlers to a code made of
 * two numbers. Queued messages wait for doHandler, which a frame step reaches as well.
 */
using com.game;
using com.game.module.Confirm;
using com.game.Public.core;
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
        // Request 1_9 names key 7, and index 6 holds it because the table counts from 0. The key
        // may change only after that request; the heartbeats are then framed with it, and a
        // mismatch would show up in Complaints.
        NetSocket.crypto = ChecksumKeys.Table[6];
        AppNet.gameNet.send(Module_1.write_1_0());
        AppNet.gameNet.send(Module_1.write_1_0());
        game.StepUntil(() => times.Count == 2, "two heartbeat replies");

        Assert.Empty(game.Server.Complaints);
        Assert.Equal(102, AppNet.uniq);
        Assert.Equal(["1_9", "1_0", "1_0"], game.Server.Requests);
    }

    /// <summary>
    /// One call to doHandler takes five messages from the queue and leaves the sixth for the next.
    /// Both handlers read the same number, so each of them gets the stream at the first field, not
    /// where the other stopped. They run in the order they were added.
    /// </summary>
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

    /// <summary>
    /// With a limit of 4 a poll, ten messages arrive as 4, 8 and 10. Empty frames are limited even
    /// when the owner sets no limit: 3000 of them take up the first two updates, and the messages
    /// behind them come in the third.
    /// </summary>
    [Theory]
    [InlineData(4, 0, new[] { 4, 8, 10 })]
    [InlineData(int.MaxValue, 0, new[] { 10 })]
    [InlineData(int.MaxValue, 3000, new[] { 0, 0, 10 })] // after so many empty frames
    public void A_burst_is_spread_over_frames(int messagesPerPoll, int emptyFrames, int[] expected)
    {
        using var game = new Game();
        // This socket is the server's one client, since game.Connect is not called; Single below
        // relies on that.
        var (socket, heard) = (new NetSocket(new Taker(messagesPerPoll)), 0);
        socket.msgListenner(_ => heard++);
        socket.connect("127.0.0.1", game.Server.Port);
        game.StepUntil(() => socket.connected() && game.Server.Sessions.Any(), "the connection");

        // The first two bytes are the length, high byte first, and the two after them the content.
        // Two zero bytes therefore make an empty frame.
        var message = new byte[] { 0, 2, 200, 1 };
        game.Server.Sessions.Single().SendGarbage([.. new byte[2 * emptyFrames], .. Enumerable.Repeat(message, 10).SelectMany(static bytes => bytes)]);
        Thread.Sleep(200); // until all of it has come
        // Select is lazy, so Update runs once per expected entry, at the moment the comparison
        // asks for it.
        Assert.Equal(expected, expected.Select(_ =>
        {
            socket.Update();
            return heard;
        }));
        socket.close();
    }

    [Fact]
    public void A_message_that_always_fails_leaves_the_world_alive()
    {
        using var game = new Game();
        game.Connect();
        game.StepUntil(() => game.Main.connected, "the connection");
        App.Step();
        var heard = 0;
        foreach (var code in (uint[])[Main.Code(3, 8), Main.Code(13, 11)]) // the second waits for no queue
        {
            // The handlers already registered go first, so the throwing one heads its list. The
            // counter added behind it shows that a failure does not stop later handlers of the
            // same code.
            game.Main.removeCMD(code);
            game.Main.addCMD(code, static _ => throw new InvalidOperationException("nonsense"));
        }
        game.Main.addCMD(Main.Code(3, 8), _ => heard++);
        var panel = new Counted();
        ViewManager.openViewList.Add(panel);
        for (var i = 0; i < 20; i++)
        {
            game.Main.receiveNetMsg(Message(3, 8));
            game.Main.receiveNetMsg(Message(13, 11));
            App.Step();
        }
        // Twenty rounds with two failing codes make the 40 logged errors. The open view is updated
        // in every second step, so 10 of 20 is its full share.
        Assert.Equal((20, 10, true), (heard, panel.Steps, game.Main.connected));
        Assert.Equal(40, game.Errors.Count(static error => error.Contains("nonsense")));
    }

    private sealed class Counted : BaseView<Counted>
    {
        public int Steps;

        public override void Update() => Steps++;
    }

    /// <summary>
    /// Sets how many messages the socket may take in one poll, whatever number of bytes is waiting.
    /// </summary>
    private sealed class Taker(int messagesPerPoll) : ISocketOwner
    {
        public int MessagesPerPoll(int bytesWaiting) => messagesPerPoll;
        public bool IsWaitingForServer => false;
    }

    [Fact]
    public void A_lost_link_is_made_again_by_itself_once()
    {
        using var game = new Game();
        game.Connect();
        game.StepUntil(() => game.Main.connected && game.Server.Sessions.Any(), "the connection");

        game.Server.DropAll();
        game.StepUntil(() => !game.Main.connected, "the loss");
        game.Main.ReConnectClick();
        // The link is down at this point, so sending must neither throw nor spoil the attempt to
        // reconnect.
        AppNet.gameNet.send(Module_1.write_1_0()); // as a fight that goes on does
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
        // The view is kept because ShowQuitView reuses it: the quit question changes its text, and
        // refusing brings the reconnect question back into the same view.
        var question = ConfirmMgr.Instance.CurrentConfirmView!;
        Assert.EndsWith("(2)", question.labTips.Text);

        game.Main.ShowQuitView("");
        Assert.DoesNotContain("(2)", question.labTips.Text);
        Questions.Current!.Refuse(); // who stays is asked again
        Assert.EndsWith("(2)", question.labTips.Text);

        // The new server has to listen on the old port, since the client tries the address it
        // knows. It must be up before the button is tapped.
        using var back = new GameServer(game.Server.Port);
        back.World.FollowFrames();
        game.Tap(question.btnOk);
        game.StepUntil(() => game.Main.connected, "the new connection");
        Assert.False(question.visible);
    }

    /// <summary>
    /// The first two bytes are the two numbers of the code, as in Main.Code(3, 8); what follows is
    /// what a handler reads.
    /// </summary>
    private static NetData Message(params byte[] bytes)
    {
        var message = new NetData(bytes.Length);
        bytes.CopyTo(message.GetBuffer(), 0);
        return message;
    }
}
