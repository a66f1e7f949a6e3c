namespace com.game.account;

/// <summary>The players' portraits, as the core asks for them.</summary>
public sealed class PlayerPictures : IAvatars
{
    /// <summary>The player's own portrait has been stored; somebody's has come. The character sheet listens.</summary>
    public static event Action<string>? HasSent, HasCome;

    public string Folder => PictureNames.Folder;

    public string PathOf(string fileName) => PictureNames.PathOf(fileName) ?? throw new ArgumentException($"'{fileName}' names no picture");

    public void Send(string path, Action<string> answer) => AliyunHelper.Instance.AsyncPutObject(path, tag => answer(tag ?? ""));

    public void Fetch(string roleId, Action<string> answer) => AliyunHelper.Instance.AsyncGetObject(PathOf(roleId), result => answer(result ?? ""), 0, 0);

    public void Sent(string tag) => HasSent?.Invoke(tag);

    public void Fetched(string roleId) => HasCome?.Invoke(roleId);

    [At(Moment.Ready)]
    private static void Install() => Main.Avatars = new PlayerPictures();
}
