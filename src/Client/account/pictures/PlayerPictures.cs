/*
 * Adapts the core's portrait requests to AliyunHelper and PictureNames, and passes finished
 * transfers on to the role and community modes.
 */
namespace com.game.account;

/// <summary>The players' portraits, as the core asks for them.</summary>
public sealed class PlayerPictures : IAvatars
{
    public string Folder => PictureNames.Folder;

    /// <summary>
    /// Throws for a name that is no plain file name, so Fetch stops before a download is queued.
    /// </summary>
    public string PathOf(string fileName) => PictureNames.PathOf(fileName) ?? throw new ArgumentException($"'{fileName}' names no picture");

    public void Send(string path, Action<string> answer) => AliyunHelper.Instance.AsyncPutObject(path, tag => answer(tag ?? ""));

    /// <summary>
    /// Width and height 0 ask for the unscaled picture, stored without a size in its name.
    /// </summary>
    public void Fetch(string roleId, Action<string> answer) => AliyunHelper.Instance.AsyncGetObject(PathOf(roleId), result => answer(result ?? ""), 0, 0);

    public void Sent(string tag)
    {
        RoleMode.Instance.UploadAvatarSucc(tag);
        CommunityMode.Instance.DataUpdate(CommunityMode.UPDATE_HEADICON_AFTER_SET);
    }

    public void Fetched(string roleId) => RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_AVATAR_IMAGE, roleId);

    [At(Moment.Ready)]
    private static void Install() => Main.Avatars = new PlayerPictures();
}
