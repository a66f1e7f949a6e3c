using com.game.module.Map;

namespace com.game;

// The back key, and the end of the program.
public sealed partial class Main
{
    [At(EveryFrame.QuitKey)]
    private static void checkQuitClick()
    {
        if (!Input.WentDown(Key.Back) || AppNet.main == null) return;
        if (AppStart.IsDebug()) AppNet.main.ShowQuitView("");
        else MySDKManager.SDKExitGame(PlayerReports.Leaving);
    }

    public void ShowQuitView(string msg) => AskWhetherToQuit(QuitClick);

    /// <summary>Asks whether the player wants to go. Staying while the connection is lost takes it up again.</summary>
    public void AskWhetherToQuit(Action quit)
    {
        MapView.Existing?.CloseView();
        ConfirmMgr.Instance.ShowSelectOneAlert(LanguageManager.GetWord("QuitAlertView.Message"), ConfirmCommands.SELECT_ONE,
            quit, LanguageManager.GetWord("QuitAlertView.Quit"),
            () => { if (!connected && !isAutoReconnecting && isShowReconnectWin) showCommonNetFailDialog(); },
            LanguageManager.GetWord("QuitAlertView.Continue"));
    }

    public void QuitClick()
    {
        MySDKManager.BeforeQuit();
        QuitGame();
    }

    public void QuitGame()
    {
        if (SDKType.Is("000015", "000011"))
        {
            MySDKManager.SDKExitGame(PlayerReports.Leaving); // the host ends the program
            return;
        }
        Log.Info("用户确认退出游戏");
        if (SDKType.Isrwpm || GameConst.IsFennicRWPM) MySDKManager.SDKKillGame(); else App.Quit();
    }

    public void QuitNow() => ConfirmMgr.Instance.ShowOkAlert(LanguageManager.GetWord("Main_2200"), "OK", QuitGame);

    public void BeforeQuitGameCallBack(string msg) => App.Quit();
}
