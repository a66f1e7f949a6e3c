using com.game.data;

namespace com.game.consts;

/// <summary>Kinds of monsters and how they are called.</summary>
public static class MonsterConst
{
    public const int TypeMonster = 1, TypeElite = 2, TypeBoss = 3, TypeFlash = 4;
    public const uint GoldTree = 980001, DIGGER_BOX = 980002;

    private const int NamedQuality = 3;

    public enum MonsterElementType { AttPhy = 1, AttMag, AttAll, DefPhy, DefMag, Dodge, Crit }

    public static string GetTypeName(MonsterElementType type) => GetTypeName((int)type);

    /// <summary>What a strong monster is good at; empty for one without a bent.</summary>
    public static string GetTypeName(int type) => Enum.IsDefined((MonsterElementType)type) ? LanguageManager.GetWord($"MonsterConst_{100 * type}") : "";

    /// <summary>Level and name; the strongest ones tell their nature too.</summary>
    public static string MonsterName(SysMonsterVo monster) =>
        monster.quality == NamedQuality && GetTypeName(monster.element) is { Length: > 0 } nature
            ? $"[{nature}]  Lv.{monster.lvl}  {monster.name}"
            : $"Lv.{monster.lvl} {monster.name}";

    /// <summary>Lists of a dungeon's monsters leave out bosses, friends and whatever need not die.</summary>
    public static bool IsFilteredMonster(SysMonsterVo? mon) =>
        mon is null || mon.type == TypeBoss || mon.camp == GameConst.CAMP_ROLE || !mon.must_kill;
}
