namespace com.game.account;

// The account service's operations as scripts know them.
public sealed partial class EngAndroidSDKManager
{
    public static string API_LOGIN_URL => OwnAccountService.AddressOf("login");
    public static string API_FAST_LOGIN_URL => OwnAccountService.AddressOf("quickRegister");
    public static string API_REGISTER_URL => OwnAccountService.AddressOf("register");
    public static string API_CHG_PSW_URL => OwnAccountService.AddressOf("changePwd");
    public static string API_CHOOSE_SERVER_URL => OwnAccountService.AddressOf("chooseServer");
    public static string API_CREATE_ROLE_URL => OwnAccountService.AddressOf("createRole");
    public static string API_BIND_USER_URL => OwnAccountService.AddressOf("bindUser");

    public static string? GetMd5Hash(string? text) => text == null ? null : Digest.Md5(text);
}
