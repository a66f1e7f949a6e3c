using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>
/// Blows. The client works out their damage. On synchronised maps the server keeps the health and decides who falls; on the others it believes
/// the client's word of each kill, once.
/// </summary>
public static class FightRules
{
    private const byte Monster = 1, Player = 2, Shielded = 4, Fairy = 9, RanOff = MapMode.DIE_TYPE_RUN_END;
    private const int LifeSteal = 1011, MostStolenPerLevel = 1000;

    /// <summary>Tiles. The longest skill, and what both may have walked since the server last heard of them.</summary>
    private const int Reach = 26;

    /// <summary>What is left of a hero's crystal shield.</summary>
    private sealed class Crystal { public ulong Left; }

    public static void On(Hero hero, Request_13_11 cast) => hero.Place?.Tell(new SkillUseSyncMsg_13_11
    {
        id = hero.Id, type = cast.type, petId = cast.petId, skillId = cast.skillId, x = cast.x, y = cast.y, angle = cast.angle,
        targetX = cast.targetX, targetY = cast.targetY,
    }, except: hero);

    /// <summary>A victim that has fallen or left meanwhile is no fault of the client's.</summary>
    public static void On(Hero hero, Request_13_12 request)
    {
        if (hero.Place is not { IsSynchronised: true } place) return;
        foreach (var hit in request.damage)
        {
            if (!Knows(hero, hit.skillId) && hit.id != hero.Id) hero.World.Complaints.Enqueue($"{hero} strikes with the unknown skill {hit.skillId}");
            else if (hit.type == Monster && Living(hero, hit.id) is { } beast && IsNear(hero, beast.Tile)) beast.Hurt(hero, hit.hurt);
            else if (hit.type is Player or Shielded && hero.World.Find(hit.id) is { } victim && victim.Place == place && IsNear(hero, (victim.X, victim.Y)))
            {
                if (hit.type == Shielded) Dent(victim, hit.hurt);
                else victim.Hurt(hit.hurt, hero.World.Find(hit.actorId) ?? hero, reporter: hero);
                if (victim != hero) victim.Raise(new Attacked(hero));
            }
            else if (hit.type == Fairy && hero.World.Find(hit.id) is { } owner && owner.Place == place) ConvoyRules.Strike(hero, owner, hit.hurt);
            if (hit is { actorType: Player, type: not Shielded, hurt: > 0 } && hit.id != hero.Id) Drink(hero, hit.hurt);
        }
    }

    /// <summary>A buff may give a part of each blow back as health. The client shows that, and leaves it to the server to count.</summary>
    private static void Drink(Hero hero, ulong dealt)
    {
        foreach (var row in hero.Buffs.Rows())
            if (row.valueArray is [LifeSteal, _, var share, ..])
                hero.Heal(Math.Clamp(dealt * (ulong)share / 10_000, 1, (ulong)row.lvl * MostStolenPerLevel), reporter: hero);
    }

    /// <summary>What monsters have done to the hero, whose id is 0 here. Pets never run out of health.</summary>
    public static void On(Hero hero, Request_13_28 request)
    {
        foreach (var sum in request.damage.Where(static sum => sum.id == 0)) hero.Hurt(sum.hurt, reporter: hero);
    }

    public static void On(Hero hero, Request_4_12 request)
    {
        if (hero.Place is not { IsSynchronised: false } place || Living(hero, request.id) is not { } beast) return;
        // all that is heard of its steps here
        hero.X = request.roleX;
        hero.Y = request.roleY;
        beast.StandAt(new(request.x, request.y));
        beast.HasRunOff = request.dieType == RanOff;
        hero.Give(SpoilRules.Shed(beast.Kind, request.goods));
        place.Fell(beast, hero);
    }

    public static void On(Hero hero, Request_13_29 request)
    {
        foreach (var pulled in request.list)
        {
            var tile = new Vector2(TileConstant.ToTile(pulled.x / 100f), TileConstant.ToTile(pulled.y / 100f));
            if (pulled.type == Monster) Living(hero, pulled.id)?.StandAt(tile);
            else if (pulled.type == Player) hero.Place?.Folk.Find(one => one.Hero.Id == pulled.id)?.Stand(tile);
        }
        hero.Place?.Tell(new SkillPullToMySideMsg_13_29 { list = request.list });
    }

    // ---- beside the blows --------------------------------------------------------------------------------------------------

    public static void On(Hero hero, Request_13_15 request)
    {
        hero.Heal(request.addHp, reporter: hero);
        hero.Place?.Tell(new SkillAbsorbHpMsg_13_15 { type = request.type, rid = hero.Id, addHp = request.addHp }, except: hero);
    }

    public static void On(Hero hero, Request_13_19 request) =>
        hero.Place?.Tell(new SkillChangeOtherMpMsg_13_19 { rid = request.rid, op = request.op, mp = request.mp }, except: hero);

    public static void On(Hero hero, Request_13_16 shield)
    {
        hero.Note<Crystal>().Left = shield.hp;
        hero.Place?.Tell(new SkillAddShieldMsg_13_16 { id = hero.Id, skillId = shield.skillId, x = shield.x, y = shield.y, hp = shield.hp }, except: hero);
    }

    public static void On(Hero hero, Request_13_17 _) => Dent(hero, ulong.MaxValue);

    private static void Dent(Hero hero, ulong amount)
    {
        var shield = hero.Note<Crystal>();
        shield.Left -= Math.Min(amount, shield.Left);
        hero.Show(MapTypeConst.CrystalShieldHpChange, shield.Left);
    }

    public static Beast? Living(Hero hero, ulong id) => hero.Place?.Beasts.Find(beast => beast.Id == id && beast.IsAlive);

    /// <summary>Talents name no skill, and a reflection names the monster's.</summary>
    private static bool Knows(Hero hero, uint skill) => skill == 0 || FindRow<SysSkillBaseVo>(skill) is { } row && (row.job == 0 || row.job == hero.Job);

    private static bool IsNear(Hero hero, (ushort X, ushort Y) tile) => Vector2.Distance(new(hero.X, hero.Y), new(tile.X, tile.Y)) <= Reach;
}
