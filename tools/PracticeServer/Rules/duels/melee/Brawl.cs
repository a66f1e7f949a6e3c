namespace Lanternvale.PracticeServer.Rules;

/// <summary>A player among some of the cast. The fallen get up again, and it lasts as long as its event.</summary>
public abstract class Brawl(Hero player, uint map) : Contest(player, map)
{
    public const ushort PointsAKill = 20, PointsAnAssist = 5;

    /// <summary>The kinds of change in a record.</summary>
    protected const byte
        Floored = 1,
        Assists = 2,
        Deaths = 3,
        Title = 5,
        Score = 6,
        Bonus = 7;

    private const int RisesAfter = 6, Spread = 9;

    private readonly HashSet<Hero> _struck = [];

    /// <summary>What the player's blows gain, in ten-thousandths.</summary>
    protected abstract int HurtAdd { get; }

    protected byte Heads => (byte)(Folk.Count + 1);

    public static void On(Hero hero, Attacked attack)
    {
        if (hero.Place is Brawl brawl && attack.By == brawl.Player && !hero.IsFallen) brawl._struck.Add(hero);
    }

    public static void On(Hero hero, Fallen fall)
    {
        if (hero.Place is not Brawl { IsOver: false } brawl) return;
        if (hero == brawl.Player) brawl.OnFloored(fall.Killer);
        else brawl.Floor(hero, fall.Killer);
    }

    public static void On(Hero hero, Attributes sum)
    {
        if (hero.Place is not Brawl brawl || hero != brawl.Player) return;
        sum.Add(PropertyConst.hurt_add_p, brawl.HurtAdd);
        sum.Add(PropertyConst.hurt_add_m, brawl.HurtAdd);
    }

    /// <summary>Five, each for himself.</summary>
    protected virtual IEnumerable<(Hero Who, byte Camp)> Rivals => RivalsFor(Player, 5).Select(static (rival, i) => (rival, (byte)(Away + i)));

    protected abstract void OnKill(Hero victim);

    protected abstract void OnAssist(Hero victim);

    protected abstract void OnFloored(Hero? by);

    protected override void OnEntered(Hero hero)
    {
        if (Folk.Count > 0) return;
        var (x, y) = CornerOf(Away);
        foreach (var (rival, camp) in Rivals)
            Call(rival, camp, Near(new(x, y), Spread) is { } spot ? ((ushort)spot.X, (ushort)spot.Y) : null);
        IsFought = true;
    }

    protected override void OnTimeUp() => Finish();

    private void Floor(Hero victim, Hero? killer)
    {
        After(RisesAfter, () => HealthRules.Raise(victim));
        var hasHelped = _struck.Remove(victim);
        if (killer == Player) OnKill(victim);
        else if (hasHelped) OnAssist(victim);
    }
}
