/*
 * Declares the rows for adventure buildings, elves and robberies, which the generated Read fills
 * one by one from the design stream.
 */
namespace com.game.data;

/// <summary>Adventure building levels.</summary>
public partial class SysAdventureBuildVo
{
    public uint unikey, lvl;
    public int exp;
    public int[] function;
    public int[][] function_all;
}

/// <summary>Adventure elves.</summary>
public partial class SysAdventureElfVo
{
    public uint unikey, id;
    public string name;
    public uint icon;
    public byte qlty;
    public int request, type, time;
    public int[][] reward;
    public int exp;
}

/// <summary>Adventure robberies.</summary>
public partial class SysAdventureRobVo
{
    public uint unikey, id;
    /// <summary>
    /// Several numbers here, while an elf's request is just one.
    /// </summary>
    public int[] request;
    public int[][] reward;
}
