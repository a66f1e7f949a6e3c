/*
 * Tells the publisher's platform about the player as JSON texts. HasEntered sends the entry report
 * through Main.MySDKManager unless the run is a debug one, while Leaving only builds its text for
 * a caller to pass on.
 */
namespace com.game.account;

/// <summary>What the platform hears of the player on the way in and out of the world.</summary>
public static class PlayerReports
{
    /// <summary>
    /// Built anew at each read, so it holds the level and name of that moment.
    /// </summary>
    public static string Leaving => new Json
    {
        ["roleId"] = $"{Me.Id}", ["serverId"] = Me.serverId, ["serverName"] = LoginMode.Instance.serverName, ["roleName"] = Me.Name, ["level"] = Me.Level,
    }.ToString();

    [At(NewVisit.TellPlatform)]
    private static void HasEntered()
    {
        if (!AppStart.IsDebug()) TellOfEntry();
        // Stands outside the debug check, so it runs in debug runs too.
        AppNet.main.DoCommitTecentMidInfo();
    }

    private static void TellOfEntry()
    {
        if (SDKType.Is("000011")) Main.MySDKManager.SDKUploadScore("0", $"{Me.Level}");
        Main.MySDKManager.SDKEnterScene(new Json
        {
            ["roleName"] = Me.Name, ["level"] = Me.Level, ["roleId"] = $"{Me.Id}", ["diamond"] = (double)Me.diamond, ["vipLevel"] = (int)Me.vip,
            ["serverId"] = Me.serverId, ["loginServerId"] = LoginMode.Instance.serverId, ["serverName"] = LoginMode.Instance.serverName,
            ["gold"] = (double)Me.gold, ["guildName"] = Me.guildName, ["regTime"] = Me.regTime,
        }.ToString());
    }
}
