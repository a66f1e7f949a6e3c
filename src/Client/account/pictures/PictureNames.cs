namespace com.game.account;

/// <summary>
/// Names of pictures come from other players. Only a plain file name is ever used: nothing that leads to another folder, another drive or
/// to what is no file at all.
/// </summary>
public static class PictureNames
{
    private const string Extension = ".png";

    public static string Folder => Files.PersistentFolder + "/Photo/";

    public static bool IsPlain(string name) =>
        name is not ("" or "." or "..") && !name.Contains("..")
            && !name.Any(static letter => char.IsControl(letter) || letter is '/' or '\\' or ':' or '*' or '?' or '"' or '<' or '>' or '|');

    /// <summary>Where a picture is kept on this machine; nothing for a name that is none.</summary>
    public static string? PathOf(string name)
    {
        if (!IsPlain(name)) return null;
        var prefix = string.IsNullOrEmpty(GameConfig.HeadIconSt) ? "" : GameConfig.HeadIconSt + "_";
        return IsPlain(prefix + name) ? $"{Folder}{prefix}{name}{Extension}" : null;
    }
}
