using com.game.account;
using com.game.module.LoginAward;

namespace com.game.module.SystemSetting;

// The account: what can be done here depends on the publisher.
public sealed partial class SystemSettingView
{
    /// <summary>Publishers whose platform has no page for the account.</summary>
    private static readonly string[] WithoutUserCentre =
        ["000011", "000064", "009999", "000013", "000018", "000104", "000026", "000019", "000017", "000016", "000015", "000501", "000502", "000014"];

    [Child("window/BtnChangeAccount")] private Button btnChangeAccount;
    [Child("window/BtnChangeRole")] private Button btnChangeRole;
    [Child("window/btn_customer")] private Button btnCustomer;
    [Child("window/BtnTwBind")] private Button btnTwBind;
    [Child("window/BtnChangePassword")] private Button btnChangePassword;
    [Child("password")] private SceneObject passwordObj;
    [Child("password/inp_oldpsw")] private TextInput inpOldPsw;
    [Child("password/inp_psw")] private TextInput inpNewPsw;
    [Child("password/inp_psw_confirm")] private TextInput inpNewPsw1;
    [Child("password/btn_change")] private Button btnConfirmChgPsw;
    [Child("password/bg/btn_close")] private Button btnClosePsw;

    /// <summary>Only accounts of the game's own service have a password that can be changed here.</summary>
    private static EngAndroidSDKManager? OwnAccounts => SDKManager.instance is EngAndroidSDKManager { IsFacebook: false } own ? own : null;

    private void InitAccount()
    {
        var isVantor = GameConst.IsVantorTw;
        btnChangeRole.SetActive(false);
        btnCustomer.SetActive(false);
        btnTwBind.SetActive(isVantor);
        btnChangeAccount.SetActive(isVantor || HasUserCentre);
        btnChangeAccount.onClick = _ => ChangeAccountOnClick();
        btnCustomer.onClick = _ => SDKManager.instance?.extFunc("CustomerService", "");
        btnChangeAccount.label!.Text = LanguageManager.GetWord(
            GameConst.IsYingYongBao || isVantor || GameConst.IsKr ? "SystemSettingView_400" : "SystemSettingView.ChangeAccount");
        if (isVantor) InitBinding();

        passwordObj.SetActive(false);
        btnChangePassword.SetActive(OwnAccounts != null);
        btnChangePassword.onClick = _ => passwordObj.SetActive(true);
        btnClosePsw.onClick = _ => passwordObj.SetActive(false);
        btnConfirmChgPsw.onClick = _ => ConfirmPassword();
    }

    private static bool HasUserCentre =>
        !AppStart.IsDebug() && !SDKType.Is(WithoutUserCentre) && !GameConst.IsEngMob && !GameConst.IsFantiVer;

    private void InitBinding()
    {
        var isFree = RoleMode.Instance.TwCheckNeedBind();
        btnTwBind.label!.Text = LanguageManager.GetWord(isFree ? "SystemSettingView_600" : "SystemSettingView_700");
        btnTwBind.isEnabled = isFree;
        btnTwBind.onClick = _ => RoleMode.Instance.TwBindUser(Word("ActivityItem_1400"));
    }

    /// <summary>For scripts: the page for gift codes has no button here.</summary>
    public static void CDKeyOnClick() => CdKeyView.Instance.OpenView();

    private static void ChangeAccountOnClick()
    {
        if (GameConst.IsYingYongBao) AppNet.main.TecentLogined = false; // the next answer of the platform counts as new
        if (GameConst.IsKr) SDKManager.instance?.SDKLogout();
        if (GameConst.IsVantorTw || GameConst.IsKr) AppNet.main.ShowSDKLoginView(true);
        else SDKManager.instance?.SDKUserCenter();
    }

    private void ConfirmPassword()
    {
        var problem = inpOldPsw.Text == "" ? "old password is empty"
            : inpNewPsw.Text == "" || inpNewPsw1.Text == "" ? "new password is empty"
            : inpNewPsw.Text != inpNewPsw1.Text ? "two new password is not same" : null;
        if (problem == null) OwnAccounts?.CallChgPswApi(inpOldPsw.Text, inpNewPsw.Text);
        else MessageManager.Show(problem);
    }
}
