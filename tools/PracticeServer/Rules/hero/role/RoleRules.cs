namespace Lanternvale.PracticeServer.Rules;

/// <summary>Looking at others, whom to fight, and how the hero stands to the world's level.</summary>
public static class RoleRules
{
    private const byte Peace = 1, LastMode = 8;
    private const int HurtAGrade = 4;

    public sealed class Stance
    {
        public byte PkMode = Peace;
    }

    public static object On(Hero hero, Request_3_3 request)
    {
        var other = hero.World.Find(request.id) ?? throw No.SuchPerson;
        return new RoleInfoOtherMsg_3_3 { role = [other.Sheet()], goodsList = other.Goods.Worn, equipList = other.Record<PlaceRules.Places>().All };
    }

    public static object On(Hero hero, Request_3_5 _) => hero.Fortune();

    /// <summary>A map may offer a choice of modes, or force one.</summary>
    public static object On(Hero hero, Request_3_53 request)
    {
        Need(request.pkMode <= LastMode, No.SuchThing);
        Need(hero.Place?.Row?.choice_pk is not { Length: > 0 } offered || offered.Contains(request.pkMode), No.NotNow);
        return new RoleChangePkModeMsg_3_53 { pkMode = hero.Record<Stance>().PkMode = request.pkMode };
    }

    public static void On(Hero hero, PRoleAttr sheet) => sheet.pkMode = hero.Record<Stance>().PkMode;

    /// <summary>A choice rests where the map does not offer it: there nobody could see it, or take it back.</summary>
    public static void On(Hero hero, Arrived arrived)
    {
        var chosen = hero.Record<Stance>().PkMode;
        var isOffered = arrived.Place.Row?.choice_pk is { } offered && offered.Contains(chosen);
        if (chosen != Peace) hero.Send(new RoleChangePkModeMsg_3_53 { pkMode = isOffered ? chosen : Peace });
    }

    /// <summary>Each element counts once, and once more for every worn piece of it. The piece adds to its damage, too.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        (PropertyConst Ratio, PropertyConst Hurt)[] elements =
        [
            (PropertyConst.ratio_fire_wall, PropertyConst.hurt_fire_wall), (PropertyConst.ratio_thunder, PropertyConst.hurt_thunder),
            (PropertyConst.ratio_ice_frost, PropertyConst.hurt_ice_frost),
        ];
        var worn = elements.Select((_, index) => hero.Goods.Worn.FindAll(piece => piece.equip is [var gear, ..] && gear.elemType == index + 1)).ToList();
        var all = elements.Length + worn.Sum(static pieces => pieces.Count);
        foreach (var ((ratio, hurt), pieces) in elements.Zip(worn))
        {
            sum.Add(ratio, 10_000 * (1 + pieces.Count) / all);
            sum.Add(hurt, pieces.Where(static piece => piece.durability > 0).Sum(static piece => HurtAGrade * Row<SysEquipVo>(piece.goodsId).grade));
        }
    }

    [State(IsToldAtEntering = true)]
    public static RoleExpBuffMsg_3_52 LevelOfTheWorld(Hero hero) => new() { worldLvl = (ushort)Hero.LevelOfTheWorld, addPercent = (uint)hero.WorldBonus };
}
