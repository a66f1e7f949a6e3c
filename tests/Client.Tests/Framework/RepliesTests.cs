using com.game;
using com.game.module.Waiting;
using com.game.Public.core;
using com.net;
using Lanternvale.Tests.Ui;
using Proto;

namespace Lanternvale.Tests.Framework;

public class RepliesTests
{
    /// <summary>What happens, and what goes out, what the asker hears ("+", "-"), and what the feature hears.</summary>
    [Theory]
    [InlineData("ask ask", "1")]
    [InlineData("ask other", "1 2")]
    [InlineData("ask grant ask", "1 feature + 1")]
    [InlineData("ask refuse ask", "1 feature - 1")]
    [InlineData("ask other refuse grant", "1 2 feature - feature +")]
    [InlineData("ask close grant", "1 feature")]
    [InlineData("ask close ask grant", "1 feature +")]
    [InlineData("ask lose ask", "1 - 1")]
    [InlineData("ask close lose ask", "1 1")]
    [InlineData("ask silence ask grant", "1 - 1 feature +")]
    [InlineData("grant ask", "feature 1")]
    [InlineData("ask look rest rest look grant look", "1 free waiting feature + free")]
    [InlineData("unbidden rest rest look grant", "1 free feature +")]
    [InlineData("script ask look grant look", "1 waiting feature + free")]
    public void A_reply_comes_once_to_who_asked(string deeds, string expected)
    {
        using var game = Screen.Open();
        var (heard, panel) = (new List<string>(), new Lifetime());
        AppNet.gameNet = new Line(heard);
        game.Main.addCMD(Main.Code(3, 8), _ => heard.Add("feature"));

        foreach (var deed in deeds.Split(' '))
            switch (deed)
            {
                case "ask": Ask("1"); break;
                case "other": Ask("2"); break;
                case "unbidden": game.Main.Replies.AskUnbidden(() => Ask("1")); break;
                case "script": WaitingView.Instance.OpenView(true, null); break;
                case "rest": game.Pass(0.35f); break;
                case "look": heard.Add(WaitingView.Existing is { IsOpened: true } ? "waiting" : "free"); break;
                case "close": panel.End(); break;
                case "lose": Lifetimes.Link.End(); break;
                case "silence": game.Pass(11); break;
                default: Receive(3, 8, 0, (byte)(deed == "grant" ? 0 : 7)); break;
            }
        Assert.Equal(expected, string.Join(' ', heard));

        void Ask(string name) => panel.Ask<RoleCheckChnameMsg_3_8>(Module_3.write_3_8(name), _ => heard.Add("+"), () => heard.Add("-"));

        void Receive(params byte[] bytes)
        {
            var message = new NetData(bytes.Length);
            bytes.CopyTo(message.GetBuffer(), 0);
            game.Main.receiveNetMsg(message);
            game.Main.doHandler();
        }
    }

    private sealed class Line(List<string> sent) : SilentSocket
    {
        public override void send(ProtoStream request)
        {
            request.Position = 2;
            sent.Add(proto_util.readString(request));
        }
    }
}
