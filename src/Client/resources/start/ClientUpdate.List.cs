using System.Globalization;

namespace com.game.start;

/// <summary>One file that the update server offers.</summary>
public sealed record AssetFileDes(string fileName, string md5, int length);

/// <summary>The update server's list: what it offers, and under it the versions with their files, oldest first.</summary>
internal sealed record UpdateList(XMLNode Root, Versions Offered)
{
    /// <summary>The folder of the files below the server's base.</summary>
    public string Folder => Root.Attribute("dir") ?? "a";
}

// The update list, and which of its versions are newer than what is installed.
public static partial class ClientUpdate
{
    /// <summary>The server's version as it writes it; the settings show it.</summary>
    public static string localVersionStr { get; private set; } = "";

    /// <summary>Where the announcement of the update can be read.</summary>
    public static string announceUrl { get; private set; } = "";

    private static UpdateList? ReadList(string text)
    {
        if (XMLParser.Parse(text)?.First("root") is not { } root) return null;
        announceUrl = root.Attribute("announce") ?? announceUrl;
        UpdateDataManager.Instance?.SetPkgConfig(root);
        if (root.Attribute("assetVersion") is not { } version) return null;
        localVersionStr = version;
        if (version.Split('.', StringSplitOptions.RemoveEmptyEntries) is not [var first, var second, ..]) return null;
        return TryNumber(first[1..], out var apk) && TryNumber(second, out var asset) ? new(root, new(apk, asset)) : null;
    }

    private static bool TryNumber(string text, out uint number) =>
        uint.TryParse(text.Trim(), NumberStyles.None, CultureInfo.InvariantCulture, out number);

    /// <summary>How a version of the list stands to the installed one: 1 the same, 2 newer, 0 older. A higher branch is always newer.</summary>
    public static int CheckUpdateVersion(string str, uint localAssetVersion, int localBranchVer, ref int resultBranchVer)
    {
        var parts = str.Split('.', StringSplitOptions.RemoveEmptyEntries);
        if (localBranchVer >= 0 && parts.Length > 3)
        {
            resultBranchVer = GetInLocalBranchVersion(GameConfig.Number(parts[2]), GameConfig.Number(parts[3]));
            if (localBranchVer < resultBranchVer)
            {
                Log.Info($"large branch:{localBranchVer},{resultBranchVer}");
                return 2;
            }
        }
        if (parts.Length < 2) return 0;
        return uint.Parse(parts[1], CultureInfo.InvariantCulture).CompareTo(localAssetVersion) switch { 0 => 1, > 0 => 2, _ => 0 };
    }
}
