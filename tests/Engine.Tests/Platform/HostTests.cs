/*
 * Checks the bridge by which game and host call each other by name. An object registered under a
 * name receives Host.Call, and its Host.Answer reaches a component on the named scene object one
 * frame later. The last test checks that the desktop refuses addresses that are not on the web.
 */
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class HostTests
{
    public HostTests() => Headless.Start();

    public sealed class Activity
    {
        /// <summary>
        /// Its methods are found by the strings in the tests, so renaming one breaks the call at
        /// run time, not at compile time.
        /// </summary>
        public string Copied = "";
        public void CopyToClipboard(string text) => Copied = text;
        public int Pay(string item, int count, float money, bool sandbox) => sandbox ? count : throw new InvalidOperationException("no money");
        public void getSDKType() => Host.Answer("driver", "SetSDKType", "000401");
    }

    private sealed class Start : Component
    {
        public string Channel = "";
        public void SetSDKType(string value) => Channel = value;
    }

    [Fact]
    public void The_game_calls_by_name_and_is_answered_by_name()
    {
        var activity = new Activity();
        var start = new SceneObject("driver").Add<Start>();
        Host.Register("com.game.Activity", activity);

        Host.Call("com.game.Activity", "CopyToClipboard", "code");
        Host.Call("com.game.Activity", "getSDKType");
        // The answer has been sent but not delivered: Channel stays empty until a frame has
        // passed.
        Assert.Equal(("code", 3, ""), (activity.Copied, Host.Call<int>("com.game.Activity", "Pay", "sword", 3, 0.5f, true), start.Channel));
        Frames.Pass();
        Assert.Equal("000401", start.Channel);

        // The method's own exception arrives, not one wrapped by the call.
        Assert.Throws<InvalidOperationException>(() => Host.Call("com.game.Activity", "Pay", "sword", 3, 0.5f, false));
        Assert.Null(Host.Call("com.game.Nobody", "Pay"));
    }

    [Theory]
    [InlineData("file:///etc/hostname")]
    [InlineData("javascript:alert(1)")]
    [InlineData("calc.exe")]
    public void Only_web_addresses_are_opened(string address)
    {
        var errors = new List<string>();
        void Note(string text, string stack, LogKind kind) => errors.Add(text);
        // The event is static, so the handler must be taken off again or it would hear later
        // tests.
        Log.Written += Note;
        new Desktop().OpenAddress(address);
        Log.Written -= Note;
        Assert.Contains("not opened", Assert.Single(errors));
    }
}
