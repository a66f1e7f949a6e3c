namespace com.game.module.Elf;

// What an elf gives and what that is worth. It is for showing; the server has its own sums.
public sealed partial class ElfMode
{
    public static void AddProperty(Dictionary<PropertyConst, int> dic, PropertyConst p, float v)
    {
        if (v != 0) GoodsConst.AddProperyDic(dic, p, (int)v);
    }

    /// <summary>Of a kind that need not be owned: one level's growth is counted in.</summary>
    public static Dictionary<PropertyConst, int> ClaceElfBaseProperty(SysElfVo? sysElfvo) => Grown(sysElfvo, levels: 1);

    public static Dictionary<PropertyConst, int> ClaceElfBaseProperty(PElf? pElfvo) => pElfvo == null ? [] : AttributesOf(KindOf(pElfvo.elfId), pElfvo);

    public static Dictionary<PropertyConst, int> ClaceElfProperty(PElf? pElfvo) => ClaceElfBaseProperty(pElfvo);

    public static Dictionary<PropertyConst, int> ClaceElfLvlProperty(PElf? pElfvo) => pElfvo == null ? [] : Grown(KindOf(pElfvo.elfId), pElfvo.lvl - 1);

    public static Dictionary<PropertyConst, int> ClaceElfStarProperty(PElf? pElfvo) => pElfvo == null ? [] : Starred(KindOf(pElfvo.elfId), pElfvo.star);

    /// <summary>Without the pieces' stars.</summary>
    public static Dictionary<PropertyConst, int> ClaceElfEquipProperty(PElf? pElfvo) =>
        Sum((pElfvo?.equipList ?? []).Select(static piece => GoodsConst.GetSysEquipProperty(BaseDataMgr.instance.getEquipVo(piece.id))));

    /// <summary>What level and stars give.</summary>
    public static Dictionary<PropertyConst, int> AttributesOf(SysElfVo? kind, PElf elf) => Sum([Grown(kind, elf.lvl - 1), Starred(kind, elf.star)]);

    public static Dictionary<PropertyConst, int> Sum(IEnumerable<Dictionary<PropertyConst, int>> parts)
    {
        Dictionary<PropertyConst, int> sum = [];
        foreach (var (attribute, value) in parts.SelectMany(static part => part)) AddProperty(sum, attribute, value);
        return sum;
    }

    /// <summary>What pieces of equipment are compared by.</summary>
    public static double getAtt(uint goodsId, byte star) => TrackPiece.Worth(new() { goodsId = goodsId, star = star });

    /// <param name="attrDicValue">The kind's own skill is added to it.</param>
    public string FightValueCC(Dictionary<PropertyConst, int> attrDicValue, SysElfVo? m_CurSelectPElfVo) => $"{Power(attrDicValue, m_CurSelectPElfVo, [])}";

    /// <param name="attrDicValue">The elf's own skill and its equipment are added to it.</param>
    public string FightValueCC(Dictionary<PropertyConst, int> attrDicValue, PElf m_CurSelectPElfVo) =>
        $"{Power(attrDicValue, KindOf(m_CurSelectPElfVo.elfId), m_CurSelectPElfVo.equipList)}";

    public static long PowerOf(PElf elf) => Power(ClaceElfBaseProperty(elf), KindOf(elf.elfId), elf.equipList);

    /// <summary>By quality, then by power, then the newest.</summary>
    public static IEnumerable<PElf> BestFirst(IEnumerable<PElf> elves) =>
        elves.OrderByDescending(QualityOf).ThenByDescending(PowerOf).ThenByDescending(static elf => elf.id);

    /// <summary>Within the team and the rest, the order stays.</summary>
    public List<PElf> MembersFirst(IEnumerable<PElf> elves) => [.. elves.OrderByDescending(IsMember)];

    private static uint Power(Dictionary<PropertyConst, int> attributes, SysElfVo? kind, List<PElfEquip> worn)
    {
        if (SkillOf(kind) is { } skill) ElfTalent.Apply(skill, ElfTalent.Measure(skill.spcID, GuildMode.Instance.Devotion), attributes);
        foreach (var piece in worn) GoodsConst.AddProperyDic(attributes, GoodsConst.GetAdvanceEquipProperty(piece.id, piece.star));
        return GoodsConst.CalcFightPoint(attributes, VoUtils.getAttType(MeVo.instance.job), MeVo.instance.Level);
    }

    private static Dictionary<PropertyConst, int> Grown(SysElfVo? kind, uint levels)
    {
        Dictionary<PropertyConst, int> attributes = [];
        foreach (var att in kind?.att ?? []) AddProperty(attributes, (PropertyConst)att[0], att[1] + att[2] * levels);
        return attributes;
    }

    /// <summary>The table begins with the second star, and only the first pair of a star counts.</summary>
    private static Dictionary<PropertyConst, int> Starred(SysElfVo? kind, int star)
    {
        Dictionary<PropertyConst, int> attributes = [];
        if (kind?.star.ElementAtOrDefault(star - 2) is [[var attribute, var value, ..], ..]) AddProperty(attributes, (PropertyConst)attribute, value);
        return attributes;
    }
}
