/*
 * A component that clicks its way into the game. On each step it handles the first of sign-in,
 * hero creation and cartoon that is open, and it destroys its object once the login has succeeded
 * and none of them is open.
 */
using com.game.account;
using com.game.manager;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Desktop;

/// <summary>Signs in by itself, with a first hero if there is none yet: for pictures of the world.</summary>
internal sealed class Guest : Component
{
    private const double Patience = 2;
    private double _next;

    public string Account { get; set; } = "";

    public static void Invite(string account) => new SceneObject("guest") { SurvivesSceneChange = true }.Add<Guest>().Account = account;

    protected override void OnStep()
    {
        if (Clock.RealTime < _next) return;
        if (LoginView.Existing is { IsOpened: true, Info: not null } login)
        {
            login.FindInChild<TextInput>("denglu/inp_account")!.Text = Account;
            Press(login.FindInChild<Button>("denglu/btn_daanniu2"));
        }
        else if (RoleCreateView.Existing is { IsOpened: true } heroes) Press(heroes.FindInChild<Button>("anchor/btn_enter"));
        else if (CartoonView.Existing is { IsOpened: true, gameObject: not null } comic) comic.OnClick();
        else if (LoginMode.Existing is { loginSuc: true }) Object.Destroy();
    }

    private void Press(Button? button)
    {
        // Set even if the button is missing, so that the next try comes two seconds later and not
        // on the next step.
        _next = Clock.RealTime + Patience;
        button?.OnClick();
    }
}
