namespace com.game.module.Elf;

/// <summary>An elf's own skill. Most grow, tier by tier, with something that the player has done elsewhere; the numbers are its spcID.</summary>
public static class ElfTalent
{
    public const int
        Charm = 39,
        Tower = 40,
        Devotion = 41,
        Credit = 42,
        Achievements = 43,
        Fixed = 44;

    /// <summary>The form of a fixed bonus that is a share of what the elf has.</summary>
    public const int Percent = 1;

    /// <param name="devotion">The power counts what the player holds, the tip all that was ever earned.</param>
    public static long Measure(int kind, uint devotion) => kind switch
    {
        Charm => FlowerMode.Instance.MyCharm,
        Tower => ClimbTowerMode.Instance.LastMapId,
        Devotion => devotion,
        Credit => CampMode.Instance.m_CampInfo?.credit ?? 0,
        Achievements => AchievementMode.Instance.MyPoint,
        _ => 0,
    };

    public static IEnumerable<(int Threshold, int Attribute, int Value)> Tiers(SysSkillBaseVo skill) => Triples(skill);

    public static IEnumerable<(int Attribute, int Form, int Value)> Bonuses(SysSkillBaseVo skill) => Triples(skill);

    public static void Apply(SysSkillBaseVo skill, long measure, Dictionary<PropertyConst, int> attributes)
    {
        if (skill.spcID == Fixed)
            foreach (var (attribute, form, value) in Bonuses(skill))
                Add(attribute, form == Percent ? (int)((long)value * attributes.GetValueOrDefault((PropertyConst)attribute) / 100) : value);
        else
            foreach (var tier in Tiers(skill).Where(tier => measure >= tier.Threshold)) Add(tier.Attribute, tier.Value);

        void Add(int attribute, int value) => GoodsConst.AddProperyDic(attributes, (PropertyConst)attribute, value);
    }

    private static IEnumerable<(int, int, int)> Triples(SysSkillBaseVo skill) =>
        skill.spcArg.Chunk(3).Where(static numbers => numbers.Length == 3).Select(static numbers => (numbers[0], numbers[1], numbers[2]));
}
