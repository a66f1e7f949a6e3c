using com.game.module.Elf;
using com.game.module.Ranks;
using com.game.utils;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>What elves give, and what that is worth.</summary>
public static class ElfPower
{
    private const float MorePerStar = 0.2f;

    public static long Of(Hero hero, PElf elf) => GoodsConst.CalcFightPoint(Gives(hero, elf), VoUtils.getAttType(hero.Job), hero.Level);

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var member in hero.ElfTeam())
        {
            sum.Add(Gives(hero, member));
            foreach (var soul in hero.Elves().Where(elf => member.list.Exists(soul => soul.id == elf.id))) sum.Add(ElfMode.AttributesOf(soul.Kind(), soul));
        }
    }

    public static void On(Hero hero, RankValue asked)
    {
        if (asked.Type == RankMode.SPRITES && hero.ElfTeam() is [var leader, ..] team)
        {
            asked.Value = team.Sum(elf => Of(hero, elf));
            asked.Shown = leader.elfId;
        }
    }

    /// <summary>What an elf's own skill grows with.</summary>
    private static long Measure(Hero hero, int talent) => talent switch
    {
        ElfTalent.Charm => hero.Record<FlowerRules.Vase>().Charm,
        ElfTalent.Tower => hero.Record<TowerRules.Climb>().Last,
        ElfTalent.Devotion => hero.Count(DevotionRules.Devotion),
        ElfTalent.Credit => hero.Record<Allegiance>().Credit,
        ElfTalent.Achievements => AchievementRules.Points(hero),
        _ => 0,
    };

    private static Dictionary<PropertyConst, int> Gives(Hero hero, PElf elf)
    {
        var gives = ElfMode.AttributesOf(elf.Kind(), elf);
        if (FindRow<SysSkillBaseVo>(elf.Kind().skill) is { } skill) ElfTalent.Apply(skill, Measure(hero, skill.spcID), gives);
        foreach (var piece in elf.equipList)
            foreach (var (attribute, value) in GoodsConst.GetSysEquipProperty(Row<SysEquipVo>(piece.id)))
                GoodsConst.AddProperyDic(gives, attribute, (int)((piece.star * MorePerStar + 1) * value));
        return gives;
    }
}
