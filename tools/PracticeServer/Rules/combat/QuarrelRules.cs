using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Another player has struck the hero.</summary>
public sealed record Attacked(Hero By);

/// <summary>Who is attacked may hit back, whatever the own mode of fighting says. The cast does.</summary>
public static class QuarrelRules
{
    private const byte MayHitBack = 1, Forgotten = 2, AsPlayer = 2;
    private const double BetweenBlows = 1.1, BlowLands = 0.4, Grudge = 10, LiesFor = 8;
    private const int ArmsLength = 7;

    private sealed class Quarrel
    {
        public Hero? With;
        public double Until;
    }

    public static void On(Hero hero, Attacked attack)
    {
        if (hero.Place is Contest or SiegeGround) return; // all came there to fight
        var quarrel = hero.Note<Quarrel>();
        quarrel.Until = hero.Clock.Seconds + Grudge;
        if (quarrel.With != null) return;
        quarrel.With = attack.By;
        hero.Send(new SkillBackKillFlagMsg_13_34 { type = MayHitBack, id = attack.By.Id });
        GoOn(hero, quarrel, attack.By);
    }

    public static void On(Hero hero, Fallen fallen)
    {
        if (fallen.Killer is { } killer && killer != hero)
        {
            var notice = new MapKillNoticeMsg_4_39 { killerId = killer.Id, killerName = killer.Name, bekilledId = hero.Id, bekilledName = hero.Name };
            hero.Send(notice);
            killer.Send(notice);
        }
        if (hero is { IsInvented: true, Place: not Instance }) hero.After(LiesFor, () => HealthRules.Raise(hero));
    }

    private static void GoOn(Hero hero, Quarrel quarrel, Hero enemy) => hero.After(BetweenBlows, () =>
    {
        if (hero.IsFallen || enemy.IsFallen || enemy.Place != hero.Place || hero.Clock.Seconds > quarrel.Until)
        {
            quarrel.With = null;
            hero.Send(new SkillBackKillFlagMsg_13_34 { type = Forgotten, id = enemy.Id });
            if (hero.IsInvented) hero.Heal(hero.Health);
            return;
        }
        if (hero.IsInvented) HitBack(hero, enemy);
        GoOn(hero, quarrel, enemy);
    });

    private static void HitBack(Hero hero, Hero enemy)
    {
        hero.Place?.Folk.Find(one => one.Hero == hero)?.Stay(2 * BetweenBlows);
        var way = new Vector2(enemy.X - hero.X, enemy.Y - hero.Y);
        if (way.Length() > ArmsLength || enemy.IsOutOfReach || hero.IsSilenced) return;
        hero.Place?.Tell(new SkillUseSyncMsg_13_11
        {
            id = hero.Id, type = AsPlayer, skillId = hero.Job * 10000u + 1, x = Hundredths(hero.X), y = Hundredths(hero.Y),
            angle = (ushort)((MathF.Atan2(way.X, way.Y) * 180 / MathF.PI + 360) % 360 * 100), targetX = Hundredths(enemy.X), targetY = Hundredths(enemy.Y),
        });
        double attack = hero.Attributes.Blow, defence = enemy.Attributes[hero.Job == GameConst.JOB_FASHI ? PropertyConst.def_m : PropertyConst.def_p];
        hero.After(BlowLands, () =>
        {
            if (hero.IsFallen || enemy.Place != hero.Place) return;
            enemy.TakeBlow((ulong)(attack * attack / (attack + defence) * (0.8 + hero.Chance.NextDouble() * 0.2)), hero);
        });
    }

    private static ushort Hundredths(ushort tile) => (ushort)(TileConstant.ToWorld(tile) * 100);
}
