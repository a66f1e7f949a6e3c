namespace com.game.account;

/// <summary>
/// The own accounts of the English edition: sign in, register, play as a guest, and bind a guest's account to a name. It is there before
/// the game's panels and stands outside their management.
/// </summary>
[InTemplate(url)]
public sealed partial class EngLoginView
{
    public const string url = "UI/Login/EngLoginView.assetbundle";

    private SceneObject? obj;

    [Child("login")] private SceneObject loginObj;
    [Child("register")] private SceneObject registerObj;
    [Child("tip")] private SceneObject _tipObj;
    [Child("login/inp_account")] private TextInput inpUserName;
    [Child("login/inp_psw")] private TextInput inpPassword;
    [Child("login/btn_login")] private Button btnLogin;
    [Child("login/btn_register")] private Button btnToRegister;
    [Child("login/btn_fastlogin")] private Button btnFastLogin;
    [Child("login/btn_facebookLogin")] private Button btnFbLogin;
    [Child("login/bg/btn_close")] private Button btnCloseLogin;
    [Child("register/bg/biaoti/title_bg/title")] private Label regTitle;
    [Child("register/inp_username")] private TextInput inpRegUserName;
    [Child("register/inp_psw")] private TextInput inpRegNewPsw;
    [Child("register/inp_psw_confirm")] private TextInput inpRegNewPsw1;
    [Child("register/btn_register")] private Button btnRegister;
    [Child("register/bg/btn_close")] private Button btnCloseReg;
    [Child("tip/tanchuang1/btn_one")] private Button btnTipOk;
    [Child("tip/tanchuang1/btn_two")] private Button btnTipCancel;

    public static EngLoginView Instance { get; } = new();

    /// <summary>A guest has an account but is not in the game yet.</summary>
    public bool IsFastLogin { get; private set; }

    private bool isBinding;

    private static EngAndroidSDKManager Accounts => EngAndroidSDKManager.GetInstance();

    public bool IsOpen() => obj.Exists && obj.ActiveInWorld;

    public void openView(SceneObject view)
    {
        IsFastLogin = false;
        obj = SceneObject.Copy(view, ViewTree.go);
        BindWidgets();
        ShowPage(loginObj);
        btnLogin.onClick = inpPassword.onSubmit = _ => LoginOnClick();
        btnToRegister.onClick = _ => OpenRegister("Register", "Register immediately", binding: false);
        btnFastLogin.onClick = _ => Accounts.CallFastLoginApi(App.Device.Id);
        btnFbLogin.onClick = _ => Accounts.FacebookLogin();
        btnCloseLogin.onClick = _ => { if (LoginMode.Instance.loginSuc) closeView(); else App.Quit(); };
        btnRegister.onClick = inpRegNewPsw1.onSubmit = _ => RegisterOnClick();
        btnCloseReg.onClick = _ => CloseRegister();
        btnTipOk.onClick = _ => OpenRegister("Bind User", "Bind immediately", binding: true);
        btnTipCancel.onClick = _ => TipCancelOnClick();
        obj.SetLayer(Layers.TopUI);
        SetLastLogin();
    }

    public void closeView()
    {
        obj?.Destroy();
        obj = null;
    }

    /// <summary>Who has an account needs none of a guest.</summary>
    public void SetLastLogin()
    {
        inpUserName.Text = EngAndroidSDKManager.GetLastAccount();
        btnFastLogin.SetActive(inpUserName.Text == "");
    }

    /// <summary>Offers a guest to keep the account for good.</summary>
    public void ShowBindTip()
    {
        if (obj == null) return;
        _tipObj.SetActive(true);
        IsFastLogin = true;
    }

    private void LoginOnClick()
    {
        if (IsMissing(inpUserName, "username is empty") || IsMissing(inpPassword, "password is empty")) return;
        Accounts.CallLoginApi(inpUserName.Text, inpPassword.Text);
    }

    private void OpenRegister(string title, string button, bool binding)
    {
        isBinding = binding;
        regTitle.Text = title;
        btnRegister.FindInChild<Label>("label")!.Text = button;
        ShowPage(registerObj);
    }

    private void RegisterOnClick()
    {
        if (IsMissing(inpRegUserName, "new username is empty") || IsMissing(inpRegNewPsw, "new password is empty")
            || IsMissing(inpRegNewPsw1, "new password is empty")) return;
        var (name, password) = (inpRegUserName.Text, inpRegNewPsw1.Text);
        if (inpRegNewPsw.Text != password) Accounts.ShowTip("two new password is not same");
        else if (isBinding) Accounts.CallBindUserApi(name, password);
        else Accounts.CallRegisterApi(name, password);
    }

    private void CloseRegister()
    {
        ShowPage(loginObj);
        if (IsFastLogin) Accounts.CallLoginCallback();
    }

    private void TipCancelOnClick()
    {
        _tipObj.SetActive(false);
        Accounts.CallLoginCallback();
    }

    private void ShowPage(SceneObject page)
    {
        foreach (var one in (SceneObject[])[loginObj, registerObj, _tipObj]) one.SetActive(one == page);
    }

    private static bool IsMissing(TextInput input, string complaint)
    {
        if (input.Text != "") return false;
        Accounts.ShowTip(complaint);
        return true;
    }

    private SceneObject? FindChild(string path) => obj!.Find(path);

    private C? FindInChild<C>(string path) where C : class => obj!.Get<C>(path);
}
