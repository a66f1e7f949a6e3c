namespace com.game.module.Hotfix;

/// <summary>Finds the script of a module: downloaded ones first, then those that came with the program.</summary>
[NoSlots]
internal static class ScriptFiles
{
    public const string Folder = "LuaScripts/";

    /// <summary>What the loader answers for a script that is not found: it runs as an empty one.</summary>
    private static readonly byte[] emptyBytes = [];

    public static LuaFunction Load(LuaEnv env, string module)
    {
        var path = Folder + module.Replace('.', '/');
        var (bytes, name) = CustomLoader(path);
        return env.Load(bytes, "@" + name);
    }

    private static (byte[] Bytes, string Name) CustomLoader(string path)
    {
        foreach (var file in (string[])[path + ".bytes", path + ".lua"])
            if (Files.Exists(file) && ReadDownloaded(file) is { } downloaded) return (downloaded, file);
        if (BuiltIn.Text(path) is { } asset)
        {
            var bytes = asset.Bytes;
            asset.Unload();
            return (bytes, path);
        }
        Log.Warning("Resources加载lua文件失败:" + path);
        return (emptyBytes, path);
    }

    /// <summary>Only what the resource update has brought may run: it noted the digest of every file. Where none may come now, none of before runs either.</summary>
    private static byte[]? ReadDownloaded(string file)
    {
        if (!ClientUpdate.TakesScripts) return null;
        try
        {
            var bytes = Files.ReadBytes(file);
            if (Digest.Md5(bytes).Equals(App.Settings.GetText("md5_" + file), StringComparison.OrdinalIgnoreCase)) return bytes;
        }
        catch (IOException) { } // gone since it was found
        Log.Warning("加载lua文件失败:" + file);
        return null;
    }
}
