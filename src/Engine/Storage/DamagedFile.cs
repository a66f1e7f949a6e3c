namespace Lanternvale.Engine;

/// <summary>What cannot be read may still be mended by hand, so it is never thrown away.</summary>
public static class DamagedFile
{
    /// <summary>Makes room for a fresh file.</summary>
    /// <returns>Where the damaged one is now.</returns>
    public static string PutAside(string file)
    {
        var aside = file + ".damaged";
        for (var number = 2; Path.Exists(aside); number++) aside = $"{file}.damaged{number}";
        File.Move(file, aside); // needs no room on the disk
        return aside;
    }
}
