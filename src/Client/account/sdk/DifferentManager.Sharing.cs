/*
 * Lets a player share a new level or a treasure and asks the server for the reward. FacebookShare
 * chooses title, picture and text by edition, and Share hands them to the current SDK manager. The
 * kind is kept in currType, because FacebookShareCallBack gets no arguments and has to tell the
 * server what was shared.
 */
namespace com.game.account;

/// <summary>
/// The numbers go to the server as a byte when the reward is asked for, so they must stay as the
/// server knows them.
/// </summary>
public enum FacebookShareType { LEVEL_UP = 1, TRUMP = 2 }

// Telling friends of a level or a treasure, for a reward.
public sealed partial class DifferentManager
{
    private const int FirstSharedLevel = 20;
    private const string LevelText = "Level up again, wow! My combat power is outrageous, seems play low is impossible! Come and play with me right now.",
        TreasureText = "Fantastic! Another talisman, Lady luck is with me, come and try our luck together!";

    /// <summary>English channels that share one page have one name here.</summary>
    private static readonly Dictionary<string, string> EnglishGroups = new()
    {
        ["001001"] = "share1", ["001010"] = "share1", ["001012"] = "share1", ["001013"] = "share1", ["001004"] = "share2", ["001003"] = "share3", ["001007"] = "share4",
    };

    public FacebookShareType currType { get; private set; } = FacebookShareType.LEVEL_UP;

    /// <summary>
    /// Does nothing below level 20, in an edition that is neither of the two, or on an English
    /// channel that has no entry in EnglishGroups.
    /// </summary>
    public void FacebookShare(FacebookShareType type)
    {
        if (MeVo.instance.Level < FirstSharedLevel) return;
        if (GameConst.IsFantiVer)
        {
            // Set before the share begins, so that its success finds the way to the reward.
            ZVRQShareSdk.ShareCallback = FacebookShareCallBack;
            Share(type, LanguageManager.GetWord("DifferentManager_800"), AccountSettings.Of("share-picture"),
                LanguageManager.GetWord(type == FacebookShareType.LEVEL_UP ? "DifferentManager_900" : "DifferentManager_1000"));
        }
        else if (GameConst.IsEnglishVer && EnglishGroups.TryGetValue(SDKType.GetValue() ?? "", out var group))
            Share(type, AccountSettings.Of(group + "-title"), $"{AccountSettings.Of(group + "-page")}|{AccountSettings.Of(group + "-picture")}",
                type == FacebookShareType.LEVEL_UP ? LevelText : TreasureText);
    }

    /// <summary>
    /// The url is handed on as it comes: one setting for the picture in the first branch, page and
    /// picture joined by a bar in the English one.
    /// </summary>
    private void Share(FacebookShareType type, string title, string url, string content)
    {
        Main.MySDKManager.FacebookShare(title, url, content);
        currType = type;
    }

    /// <summary>Something was shared: the server gives the reward.</summary>
    public void FacebookShareCallBack() => InvestPlanControl.Instance.GetFacebookReward((byte)currType);
}
