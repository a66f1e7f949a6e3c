namespace com.game.account;

// The game's own accounts. A password is sent when the player signs in, and kept nowhere.
public sealed partial class EngAndroidSDKManager
{
    private const string LastAccount = "EngUserName";

    /// <summary>What the service's refusals mean, from code 1 on.</summary>
    private static readonly string[] Refusals =
    [
        "receive data failed",
        "validation fields cannot be empty",
        "validation fields is not correct",
        "missing the unique ID of one-key-registered user",
        "the unique ID of one-key-registered user does not exist",
        "user name must be a combination of English letters, Numbers, and Underscores between 2 to 20 characters",
        "user password must be a combination of English letters, Numbers, and Special symbols between 5 to 20 characters",
        "user name has been registered, please re-enter the user name",
        "user name was not found, please re-enter the user name",
        "third-party user ID must be a combination of English letters, Numbers, and Underscores between 2 to 20 characters",
        "third-party user ID has been registered successfully, do not register constantly",
        "user account or password is wrong, please check them",
        "quick registered user ID does not exist, please check them",
        "Lack of server ID, please re-enter",
        "user ID does not exist, please check the user ID",
        "third party registered user ID does not exist, please check the user ID",
        "role name cannot be empty, please re-enter the role name again",
        "role name has already existed, please re-enter the role name again",
        "user old password is wrong, please contact customer service if necessary",
        "order ID cannot be empty",
        "recharge amount cannot be empty",
        "recharge channel cannot be empty",
        "recharge order information has been recorded, do not repeat it",
        "third-party registered user ID does not exist, please check the third party user registration ID",
        "user IMEI unavailable",
    ];

    /// <summary>The account signed in; "unknown" before.</summary>
    public string userid { get; private set; } = "unknown";

    public bool IsFacebook { get; private set; }

    public void CallLoginApi(string name, string password) => Ask("login", name, "login fail", reply =>
    {
        ShowTip("login success");
        SignIn(reply, name);
    }, ("uName", name), ("uPwd", password));

    /// <summary>A guest's account, tied to the device.</summary>
    public void CallFastLoginApi(string deviceId) => Ask("quickRegister", "", "fast login fail", reply =>
    {
        TakeId(reply);
        EngLoginView.Instance.ShowBindTip();
    }, ("IMEI", deviceId));

    public void CallRegisterApi(string name, string password) => Ask("register", name, "register fail", reply =>
    {
        ShowTip("register success");
        SignIn(reply, name);
        CallHost(SDK_IMP_JAVA_CLASS, "completeRegistration");
    }, ("uName", name), ("uPwd", password));

    /// <summary>Gives a guest's account a name and a password.</summary>
    public void CallBindUserApi(string name, string password) => Ask("bindUser", name, "bind user fail", reply =>
    {
        ShowTip("bind user success");
        SignIn(reply, name);
    }, ("uid", userid), ("uName", name), ("uPwd", password));

    public void CallChgPswApi(string oldPassword, string newPassword) => Ask("changePwd", "", "change password fail", _ =>
        ShowTip("change password success"), ("uid", userid), ("uOldPwd", oldPassword), ("uNewPwd", newPassword));

    public void CallChooseServerApi(int server) => OwnAccountService.Tell("chooseServer", ("uid", userid), ("uType", AccountKind), ("serverID", server));

    public void CallCreateRoleApi(int server, string roleName) =>
        OwnAccountService.Tell("createRole", ("uid", userid), ("uType", AccountKind), ("serverID", server), ("roleName", roleName));

    /// <summary>Hands the account on to the game; one of its own has no token.</summary>
    public void CallLoginCallback(string token = "") => _loginCallback?.Invoke(new() { ["userid"] = userid, ["token"] = token });

    public static void SaveLastAccount(string name)
    {
        if (name != "") App.Settings.SetText(LastAccount, name);
        App.Settings.Save();
    }

    public static string GetLastAccount() => App.Settings.GetText(LastAccount);

    public void ShowCodeTip(int code)
    {
        if (code >= 1 && code <= Refusals.Length) ShowTip(Refusals[code - 1]);
    }

    private string AccountKind => IsFacebook ? "fb" : "";

    private void SignIn(Json reply, string name)
    {
        TakeId(reply);
        SaveLastAccount(name);
        CallLoginCallback();
    }

    private void TakeId(Json reply)
    {
        userid = reply["id"]?.Text ?? userid;
        IsFacebook = false;
    }

    private void Ask(string operation, string signedName, string failure, Action<Json> done, params ReadOnlySpan<(string, Json)> members)
    {
        StartProgress("processing");
        OwnAccountService.Ask(operation, signedName, text =>
        {
            DimssProgress();
            if (text == "") ShowTip(failure);
            else if (Json.TryParse(text) is { IsObject: true } reply) Take(reply, done);
        }, members);
    }

    private void Take(Json reply, Action<Json> done)
    {
        if (!int.TryParse(reply["code"]?.Text, out var code)) return;
        if (code == 0) done(reply); else ShowCodeTip(code);
    }
}
