namespace com.game.module.Role;

// Portraits: that of the calling, or a picture of the player's own, which the picture store knows by a tag.
public sealed partial class RoleMode
{
    /// <summary>An own picture needs this level or this VIP level, and changes at most once in so many seconds.</summary>
    public const int UploadAvatarLevelLimit = 40, UploadAvatarVipLevelLimit = 2, UploadAvatarCDLimit = 3600;

    /// <summary>What stands in the place of a tag while a picture waits for its review, and when it has failed it.</summary>
    public const string UnderReview = "1", Rejected = "2";

    public string GetPlayerHeadSpriteName(byte job) => job switch { 2 => "21", 3 => "31", _ => "11" };

    /// <summary>The tag, if it names a picture.</summary>
    public string HeadIconCheck(string? icon) => icon is null or UnderReview or Rejected ? "" : icon;

    public string GetAvatarImagePath() => PictureNames.Folder;

    public string GetAvatarImageSingleFilePath(string roleID) =>
        string.IsNullOrEmpty(GameConfig.HeadIconSt) ? roleID : $"{GameConfig.HeadIconSt}_{roleID}";

    /// <summary>Nothing for a name that would lead out of the pictures' folder.</summary>
    public string? GetAvatarImageFilePath(string roleID) => PictureNames.PathOf(roleID);

    public void UploadAvatarSucc(string etag)
    {
        MeVo.instance.custom_icon = etag;
        Send(Module_11.write_11_4(etag));
    }

    public void DeleteMyAvatar()
    {
        UploadAvatarSucc("");
        DataUpdateWithParam(UPDATE_AVATAR_DELETE, $"{MeVo.instance.Id}");
    }

    /// <summary>Whether the player may put up pictures. Who may not is told what it takes.</summary>
    public static bool CheckMayUpload()
    {
        if (MeVo.instance.Level >= UploadAvatarLevelLimit || MeVo.instance.vip >= UploadAvatarVipLevelLimit) return true;
        MessageManager.Show(Word("PersonalZoneView_1000", UploadAvatarVipLevelLimit, UploadAvatarLevelLimit));
        return false;
    }
}
