using com.game.module.Camp;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>On the town's common stand the strongest of all, and the first of each camp. Whoever stands there as a day begins has the title, too.</summary>
public static class StatueRules
{
    private const byte Strongest = 1, OfSugar = 2, OfSalt = 3;

    public static void On(Hero hero, Arrived arrived)
    {
        if (arrived.Place.Map != Hero.Town) return;
        hero.Send(new MapMonumentInfoMsg_4_35 { list = [.. Firsts(hero.World).Select(static one => Statue(one.Kind, one.First))] });
    }

    public static void On(Hero hero, NewDay _)
    {
        if (hero.IsInvented) return;
        foreach (var (_, title, first) in Firsts(hero.World))
            if (first == hero) TitleRules.Grant(hero, title);
    }

    private static (byte Kind, uint Title, Hero First)[] Firsts(World world) =>
    [
        (Strongest, TitleConst.RANK_FIRST, world.Everybody.MaxBy(static one => one.Power)!),
        (OfSugar, TitleConst.SUGAR, Allegiances.Ranking(world, Camps.Sugar)[0]),
        (OfSalt, TitleConst.SALT, Allegiances.Ranking(world, Camps.Salt)[0]),
    ];

    private static PMonument Statue(byte kind, Hero first)
    {
        var looks = first.Portrait();
        return new()
        {
            type = kind, id = looks.id, name = looks.name, sex = looks.sex, job = looks.job, level = looks.level, vip = looks.vip, fightPoint = looks.fightPoint,
            weapon = looks.weapon, weaponStar = looks.weaponStar, fashion = looks.fashion, fashionStar = looks.fashionStar, suitRefine = looks.suitRefine,
            wing = looks.wing, wingAwakeLevel = looks.wingAwakeLevel, guard = looks.guard, rebirthMaskLvl = looks.rebirthMaskLvl,
            loveState = looks.loveState, loveId = looks.loveId, loveName = looks.loveName, guildName = looks.guildName, guildPosition = looks.guildPosition,
            stageLevel = looks.stageLevel, medal = looks.medal,
        };
    }
}
