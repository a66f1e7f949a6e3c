/*
 * Follows one player through the game's own accounts against a practice server: registering,
 * signing in after a new start, and changing the password. It is a single test because each stage
 * uses the account that the stage before has left. Press, Type and Find work on the panel by path,
 * while the settings window has a local helper of its own.
 */
using com.game.account;
using com.game.manager;
using com.game.module.SystemSetting;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Resources;

namespace Lanternvale.Tests.Account;

public class OwnAccountTests
{
    [Fact]
    public void A_player_registers_and_signs_in_again()
    {
        using var launch = new Launch(channel: "001003");
        // The service's address is static, so it is kept here and put back at the end.
        var before = OwnAccountService.Base;
        OwnAccountService.Base = launch.Server.Address;
        launch.Start().Until(() => EngLoginView.Instance.IsOpen(), "the account panel");
        Press("login/btn_register");
        Type("register/inp_username", "wanda");
        Type("register/inp_psw", "secret");
        // Differs from the password only in the case of one letter, which must be enough to stop
        // the request.
        Type("register/inp_psw_confirm", "secreT");
        Press("register/btn_register");
        Assert.Equal(0, launch.Server.Count("api.php")); // the passwords differ
        // Only this field is typed again; the name and the first password are still in the form.
        Type("register/inp_psw_confirm", "secret");
        Press("register/btn_register");
        launch.Until(() => LoginView.Instance.IsOpened, "the login panel");
        // The new account's id is a number of four digits or more without a leading zero.
        Assert.Matches("^[1-9][0-9]{3,}$", LoginMode.Instance.Suid);

        LoginView.Instance.Clear();
        launch.Start().Until(() => EngLoginView.Instance.IsOpen(), "the account panel");
        Assert.Equal("wanda", Find<TextInput>("login/inp_account").Text);
        Type("login/inp_psw", "wrong");
        Press("login/btn_login");
        // A refusal opens nothing that could be waited for, so the request itself is.
        launch.Until(() => launch.Server.Count("a=login") == 1, "the refusal");
        Assert.False(LoginView.Instance.IsOpened);
        Type("login/inp_psw", "secret");
        Press("login/btn_login");
        launch.Until(() => LoginView.Instance.IsOpened, "the login panel");
        // The name is remembered between starts, but the password must not stand readable in the
        // settings.
        Assert.DoesNotContain("secret", File.ReadAllText(launch.Downloads + ".settings.json"));

        SystemSettingNewView.Instance.OpenView();
        launch.Until(() => SystemSettingNewView.Instance.gameObject != null, "the settings");
        // Puts "window/" before each path, so "window/BtnChangePassword" is found at
        // window/window/BtnChangePassword.
        T Setting<T>(string path) where T : Component => SystemSettingNewView.Instance.FindInChild<T>("window/" + path)!;
        Setting<Button>("window/BtnChangePassword").OnClick();
        Setting<TextInput>("password/inp_oldpsw").Text = "secret";
        Setting<TextInput>("password/inp_psw").Text = Setting<TextInput>("password/inp_psw_confirm").Text = "brighter";
        Setting<Button>("password/btn_change").OnClick();
        launch.Until(() => launch.Server.Count("a=changePwd") == 1, "the new password");
        SystemSettingNewView.Instance.CloseView();

        OwnAccountService.Base = before;
        LoginView.Instance.Clear();
        LoginMode.Instance.Clear();
    }

    private static void Press(string path) => Find<Button>(path).OnClick();

    private static void Type(string path, string text) => Find<TextInput>(path).Text = text;

    /// <summary>
    /// Looks the panel up anew at each call, as a second start may have built another one.
    /// </summary>
    private static T Find<T>(string path) where T : class => World.Find("EngLoginView(Clone)")!.Get<T>(path)!;
}
