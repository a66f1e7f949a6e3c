using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Map;

// In a contest the cast goes for the nearest foe. It is gentler with players than with its own kind.
public sealed partial class Invented
{
    private const int BlowsToFellAPlayer = 60, BlowsToFellItsKind = 14;
    private const double BetweenThrusts = 1.1;

    /// <summary>Whom it may strike at the moment; with nobody it stands still.</summary>
    public Func<IEnumerable<Hero>>? Foes
    {
        get;
        set
        {
            field = value;
            _restsUntil = 0;
        }
    }

    private void Spar(IEnumerable<Hero> foes, double now)
    {
        _restsUntil = now + Glance;
        if (foes.Where(static foe => foe is { IsFallen: false, IsOutOfReach: false }).MinBy(foe => Beast.Apart(_at, new(foe.X, foe.Y))) is not { } nearest) return;
        var there = new Vector2(nearest.X, nearest.Y);
        if (Beast.Apart(_at, there) <= 2 * StrikesWithin) Thrust(nearest, there, now);
        else if (_place.Near(there, 2) is { } beside) WalkTo(beside);
    }

    private void Thrust(Hero foe, Vector2 there, double now)
    {
        _restsUntil = now + BetweenThrusts;
        if (Hero.IsSilenced) return;
        Show(SkillSynType.Player, Numbers(Row<SysRoleBaseInfoVo>(Hero.Job).SkillList)[0], _at, there, 0);
        foe.TakeBlow((ulong)(foe.Health * (0.7 + 0.6 * _place.World.Chance.NextDouble()) / (foe.IsInvented ? BlowsToFellItsKind : BlowsToFellAPlayer)), Hero);
    }
}
