namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the games of chance share.</summary>
public static class Luck
{
    public const int Purple = 4;

    private sealed class Scenery { public readonly Random Dice = new(7); }

    /// <summary>For what is only made up to be looked at, so that merely signing in does not change what chance does next.</summary>
    public static Random Backdrop(this World world) => world.Note<Scenery>().Dice;

    public static Random Dice(this Hero hero) => hero.IsInvented ? hero.World.Backdrop() : hero.Chance;

    public static int QualityOf(uint goodsId) => FindRow<SysItemVo>(goodsId)?.color ?? FindRow<SysEquipVo>(goodsId)?.color ?? Purple;

    /// <summary>Each quality is half as likely as the one below.</summary>
    public static T Draw<T>(this Random chance, IReadOnlyList<T> among, Func<T, uint> goodsId) => chance.Pick(among, one => 128 >> QualityOf(goodsId(one)));

    /// <summary>A log, the latest first, in which invented players have been lucky before anybody else.</summary>
    public static List<T> Begun<T>(this List<T> log, World world, int lines, Func<Hero, T> win)
    {
        while (log.Count < lines) log.Add(win(world.Backdrop().Pick(world.Cast)));
        return log;
    }

    /// <summary>The oldest line makes room.</summary>
    public static void Enter<T>(this List<T> log, T line)
    {
        log.Insert(0, line);
        log.RemoveAt(log.Count - 1);
    }
}
