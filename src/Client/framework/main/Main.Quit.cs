using com.game.module.Map;
using com.game.module.Rules;

namespace com.game;

// The back key, and the end of the program.
public sealed partial class Main
{
    /// <summary>
    /// The back key says no to the question on the screen, goes on in a story, closes the rules or the window in front, lowers the menu or leaves
    /// the place; only with nothing to leave does it ask whether to quit. What was meant for something that has just gone by itself does nothing.
    /// </summary>
    [At(EveryFrame.QuitKey)]
    private static void checkQuitClick()
    {
        if (!Input.WentDown(Key.Back) || AppNet.main == null || ViewManager.HasJustLost) return;
        if (Questions.Current is { } question ? question.Dismiss() : GoOnInStory() || CloseRules() || ViewManager.GoBack() || MainBottomRightView.GoBack()) return;
        if (UIEvents.PassesAnythingBy || GuideModel.Instance.IsShowGuide) return; // it was meant for what is just coming up, or for the lesson
        if (AppStart.IsDebug()) AppNet.main.ShowQuitView("");
        else MySDKManager.SDKExitGame(PlayerReports.Leaving);
    }

    private static bool GoOnInStory()
    {
        if (MapMode.InStory) StoryView.Existing?.FullOnClick(null);
        return MapMode.InStory;
    }

    private static bool CloseRules()
    {
        if (!RulesView.instance.visible) return false;
        RulesView.instance.CloseView();
        return true;
    }

    public void ShowQuitView(string msg) => AskWhetherToQuit(QuitClick);

    /// <summary>Asks whether the player wants to go, until the hero leaves the map. A story waits meanwhile.</summary>
    public void AskWhetherToQuit(Action quit)
    {
        MapView.Existing?.CloseView();
        UIEvents.Selected = null; // Enter is for this question now, not for a text
        var question = Lifetimes.Player.Choose(
            LanguageManager.GetWord("QuitAlertView.Message"), quit, LanguageManager.GetWord("QuitAlertView.Quit"),
            GoOnSigningIn, LanguageManager.GetWord("QuitAlertView.Continue"), takesEnter: true);
        question.While(static () => !MapMode.IsChangingScene);
        if (MapMode.InStory) question.WhileAsked.StopTime();

        static void GoOnSigningIn()
        {
            if (LoginView.Existing is { IsOpened: true } signIn) signIn.GoOnTyping();
        }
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

    public void QuitNow() => Lifetimes.Player.Tell(LanguageManager.GetWord("Main_2200"), QuitGame);

    public void BeforeQuitGameCallBack(string msg) => App.Quit();
}
