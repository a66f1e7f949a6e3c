using com.game;
using com.game.module.SystemSetting;
using com.game.Public.core;
using com.net;

namespace Lanternvale.Tests.Framework;

public class SignInAgainTests
{
    [Fact]
    public void Closes_the_old_link_without_a_word_and_makes_the_controls_anew()
    {
        using var game = new Game();
        SystemSettingControl.Existing?.Clear(); // it belongs to an earlier game
        game.Connect();
        game.StepUntil(() => game.Main.connected && SystemSettingControl.Existing != null, "the controls");
        var (control, socket) = (SystemSettingControl.Existing, AppNet.gameNet);

        game.Main.ClearData();
        Assert.False(game.Main.connected || socket.connected());
        Assert.NotSame(control, SystemSettingControl.Existing);
        game.StepUntil(() => !game.Server.Sessions.Any(), "the end of the old link");
        Assert.False(game.Main.isShowReconnectWin);

        game.Connect();
        game.StepUntil(() => game.Main.connected, "the new link");
        Assert.False(Main.isReConnect);
    }
}
