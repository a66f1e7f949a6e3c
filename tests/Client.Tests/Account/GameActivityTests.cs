/*
 * Plays the phone's side of the game on a desktop: the tests call the platform classes through
 * Host by class and method name, and a component on the "driver" object notes what comes back.
 * Answers are looked for only after App.Step has run, so each test steps before it asserts.
 */
using com.game.account;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class GameActivityTests
{
    /// <summary>
    /// Its method names are the messages that the platform sends, so renaming one would lose its
    /// answer. A message that comes twice overwrites the first.
    /// </summary>
    public sealed class Root : Component
    {
        public readonly Dictionary<string, string> Heard = [];
        public void SetSDKType(string value) => Heard["channel"] = value;
        public void SetApkInfo(string value) => Heard["version"] = value;
        public void SetBattery(string value) => Heard["battery"] = value;
        public void SetRecognizer(string value) => Heard["voice"] = value;
        public void SDKKitOnResponse(string value) => Heard["kit"] = value;
        public void OnSelectAvatarComplete(string value) => Heard["photo"] = value;
    }

    [Fact]
    public void The_desktop_answers_what_the_game_asks_its_phone()
    {
        var platform = Headless.Start();
        platform.Device.Battery = 0.4f;
        platform.Device.Voice = [1, 2, 3, 4];
        platform.Device.Picture = PictureFile.EncodePng(new Texture("face", 300, 200));
        var root = new SceneObject("driver").Add<Root>();
        GameActivity.Install("000401", "1.2.5");

        Call("getSDKType");
        Call("RegisterBattery");
        Call("CopyToClipboard", "code");
        Call("StartSound");
        Call("StopSound", "voice/1.pcm");
        Call("TakePhoto", "TakePhoto", "Photo/12.png", "Photo", 128, 40);
        // Gives the answers three frames in which to arrive.
        for (var i = 0; i < 3; i++) App.Step();

        // The whole dictionary is compared, so an unexpected message fails as well. A battery of
        // 0.4 is told as "40-100", and the four bytes of voice as "4-".
        Assert.Equal(new() { ["channel"] = "000401", ["version"] = "1.2.5", ["battery"] = "40-100", ["voice"] = "4-", ["photo"] = "Photo/12.png" }, root.Heard);
        Assert.Equal(("code", 4), (platform.Input.Clipboard, Files.Length("voice/1.pcm")));
        // The picture went in 300 wide and is stored at the 128 that was asked for.
        Assert.Equal(128, PictureFile.Decode("photo", Files.ReadBytes("Photo/12.png")).Width);
    }

    [Fact]
    public void The_publishers_kit_signs_the_device_in()
    {
        Headless.Start().Device.Id = "me";
        var root = new SceneObject("driver").Add<Root>();
        GameActivity.Install("000401", "1.2.5");

        Host.Call(GameSDKManager.ClassName, "init");
        App.Step();
        Assert.Equal("1_0", root.Heard["kit"]);
        Host.Call(GameSDKManager.ClassName, "login");
        App.Step();
        // The answer is a kind, "2_", followed directly by JSON, hence the cut after two
        // characters; the user is the device's Id.
        Assert.Equal(("2_", "me"), (root.Heard["kit"][..2], Json.Parse(root.Heard["kit"][2..])["userid"]!.Text));
    }

    /// <summary>
    /// Class and method are looked up by text, so a misspelt name is not caught when compiling.
    /// </summary>
    private static void Call(string method, params object[] arguments) => Host.Call(GameActivity.ClassName, method, arguments);
}
