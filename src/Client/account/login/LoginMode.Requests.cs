using System.Globalization;

namespace com.game.manager;

// The requests of the sign-in that carry account data.
public sealed partial class LoginMode
{
    /// <summary>Told to the server as the last of the channel's extras.</summary>
    private const string CodeModule = "Lanternvale";

    /// <summary>Two channels whose servers count the extras, also when there are none.</summary>
    private static readonly string[] FourExtras = ["000028", "000184"];

    private PLoginInfo? asked;

    /// <summary>Signs in; the answer brings the roles.</summary>
    public void getRoleList()
    {
        PrepareTestLogin();
        if (!AppStart.IsDebug() && VerifyToken != "") AskWithPlatform(); else AskWithoutToken();
    }

    private void AskWithPlatform()
    {
        _ = uint.TryParse(_timestamp, NumberStyles.None, CultureInfo.InvariantCulture, out var timestamp);
        Ask(Suid, VerifyToken, timestamp, GameConst.IsYingYongBao ? [_qqPayToken, _qqPf, _qqPfKey, _qqPlat] : ChannelInfo);
    }

    /// <summary>An own account has an id; without one the name typed in the login panel is the account.</summary>
    private void AskWithoutToken()
    {
        if (!AppStart.IsDebug()) platformName = Main.MySDKManager.SDKType;
        Ask(IsAccountTyped ? userName : Suid, "", 0, FourExtras.Contains(platformName) ? ["aaaa", "aaaa", "aaaa", "aaaa"] : []);
    }

    private void Ask(string account, string token, uint timestamp, List<string> extras) => AppNet.gameNet.send(Module_1.write_1_1(
        account, commonAuthKey, (byte)_fcm, platformName, token, timestamp, [.. extras, CodeModule], ServerUpdateVersion));

    /// <summary>Tells the server what the game runs on.</summary>
    public void SendClientInfo() => AppNet.gameNet.send(Module_1.write_1_6(
        App.Device.System, "2.3.4", App.Device.Model, App.Device.Id, $"{App.Graphics.Width}*{App.Graphics.Height}",
        LanguageManager.GetWord("LoginMode_200"), "wifi", platformName, (uint)serverId));

    public void createRole(byte carser, byte sex, string roleName)
    {
        asked = new() { name = roleName, job = carser, sex = sex, level = 1, serverId = (uint)serverId };
        AppNet.gameNet.send(Module_1.write_1_3(roleName, carser, sex, (uint)serverId));
        TalkingDataAPI.tkCreateRole(userName, $"{serverId}", roleName);
    }

    /// <summary>The role asked for exists: should the way in fail, it can be chosen.</summary>
    public void AddCreatedRole(ulong id)
    {
        if (asked == null) return;
        asked.id = id;
        LoginInfos = [.. LoginInfos, asked];
        asked = null;
    }
}
