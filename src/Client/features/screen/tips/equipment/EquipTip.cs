using static com.game.consts.PropertyConst;

namespace com.game.module.Tips;

/// <summary>The lines that a tip tells of a piece of equipment, alone or in its place on the body.</summary>
public sealed record EquipTip(PGoods Goods, SysEquipVo Row, PEquipPos? Place)
{
    public const int StarsAGrade = 12, RingPlace = 13;
    private const int
        Wing = 4,
        Ring = 5,
        Amulet = 6,
        WeaponPlace = 1,
        LevelsALife = 150;
    private const string AttrGap = "：";

    /// <summary>An attribute's name, and what stands beside it.</summary>
    public readonly record struct Line(string Name, string Value);

    public bool IsWing => Row.type == Wing;
    public bool IsRing => Row.type == Ring;
    public bool IsAmulet => Row.type == Amulet;
    public bool IsOrdinary => !IsWing && !IsRing && !IsAmulet;

    private PEquip First => Goods.equip.FirstOrDefault() ?? new();
    private SysRingVo? RingRow => BaseDataMgr.instance.GetDataById<SysRingVo>(Goods.goodsId);
    private SysSuitVo? Suit => VoUtils.GetSuitVo(Goods);

    private Dictionary<PropertyConst, int> Attributes =>
        IsWing ? First.wingAttr.DistinctBy(static pair => pair.key).ToDictionary(static pair => (PropertyConst)pair.key, static pair => (int)pair.val)
        : !IsRing ? GoodsConst.GetEquipProperty(Goods)
        : RingRow?.base_attr is [var type, var value, ..] ? new() { [(PropertyConst)type] = (int)(value + First.ringStrenAttr.FirstOrDefault()) } : [];

    /// <summary>A weapon shows its attack and nothing else.</summary>
    private (PropertyConst Type, int Min, int Max)? Attack =>
        !IsOrdinary ? null
        : Row.att_p_min + Row.att_p_max != 0 ? (att_p_max, (int)Row.att_p_min, (int)Row.att_p_max)
        : Row.att_m_min + Row.att_m_max != 0 ? (att_m_max, (int)Row.att_m_min, (int)Row.att_m_max) : null;

    private IEnumerable<KeyValuePair<PropertyConst, int>> Plain =>
        Attributes.Where(static attribute => attribute is { Key: not (att_p_min or att_p_max or att_m_min or att_m_max), Value: not 0 });

    /// <summary>A full row that has not been turned into a grade yet is all lit.</summary>
    public int LitStars => Place is not { } place || IsWing || First.pos == 0 || !GoodsConst.IsCommonEquip(First) ? 0
        : place.refine % StarsAGrade is not 0 and var lit ? lit : place.refineGrade * StarsAGrade < place.refine ? StarsAGrade : 0;

    public IEnumerable<Line> Base => Attack is var (type, min, max)
        ? [new(Name(type, merged: true), Green($"{min}-{max}{SuitBonus(min, max)}"))]
        : Plain.Select(attribute => new Line(Name(attribute.Key), Green($"{attribute.Value}{SuitBonus(attribute.Value, 0)}")));

    public string AmuletText => "[9d7354]" + GoodsConst.GetAmuletPropertyDesc(Row, "{0}" + AttrGap + "[09C600]{1}[-]\n").TrimEnd('\n');

    public IEnumerable<Line> Strengthening
    {
        get
        {
            if (Place == null) return [];
            var gain = Gain((long)StrengthenMode.Instance.GetStrenProperty(Goods, Place));
            return Attack is var (type, _, _) ? [new(Name(type), gain)] : Plain.Select(attribute => new Line(Name(attribute.Key), gain));
        }
    }

    public IEnumerable<Line> Refining => Place == null ? [] : RefineMode.Instance.GetAttrAddByPGoods(Goods.goodsId, Place)
        .Where(added => Attributes.GetValueOrDefault(added.Key) >= 1).Select(added => new Line(Name(added.Key), Gain(added.Value)));

    public IEnumerable<Line> Extra =>
        (Row.extra_attr ?? []).Select(static extra => new Line(Name((PropertyConst)extra[0]), Green(extra[1] == 1 ? $"+{extra[2] / 100m}%" : $"+{extra[2]}")));

    public string Luck => Place is { pos: WeaponPlace } ? ColorConst.Color4Text(Word("EquiptTipsView_6200")) + Green($"{Place.luck}") : "";

    public string Appraisal =>
        Row.pos == RingPlace ? ""
        : !IdentifyPGoods.CanIdentify(Goods) ? "[a0a0a0]" + Word("EquiptTipsView_5100")
        : !IdentifyPGoods.IsIdentify(Goods) ? "[a0a0a0]" + Word("EquiptTipsView_5200")
        : string.Join('\n', First.appraiseAttr.Select(static found =>
            ColorUtils.GetEquipColor(found.color, Name((PropertyConst)found.type) + (found.isPerc ? $"{found.val / 100m}%" : $"{found.val}"))));

    public string RingSpecial => IsRing && Row.pos == RingPlace && RingRow?.special_attr is [var type, var value, ..]
        ? VoUtils.RoleAttrFormat((int)type, value + First.ringStrenAttr.ElementAtOrDefault(1),
            useColorFormat: true, needAttrName: true, needHitBase: false, AttrGap, "[9d7354]{0}[-]", "[09C600]{0}[-]", needSpace: false) : "";

    public string Skill => Row.pos == RingPlace ? ""
        : BaseDataMgr.instance.GetDataById<SysSkillBaseVo>((uint)VoUtils.GetEquiptSkillID(Goods)) is { } skill ? skill.name + AttrGap + skill.desc
        : "[a0a0a0]" + Word("EquiptTipsView_5300");

    public string Gems => Place == null ? "" : string.Join('\n',
        RuneMode.Instance.getEquiptGemProperDic(Place).Where(static gem => gem.Value != 0).Select(static gem => Name(gem.Key) + gem.Value));

    public string Polish(uint id)
    {
        if (BaseDataMgr.instance.GetDataById<SysPolishVo>(id) is not { } polish) return " ";
        var attribute = VoUtils.PlainAttribute((int)polish.attr, polish.value, AttrGap, needHitBase: true);
        var line = Word("EquiptTipsView_6100", attribute, polish.star, ColorUtils.ColorStrings.ElementAtOrDefault((int)polish.color - 1));
        return Suit is { } suit ? line + "[09C600]" + Share((long)(suit.att / 100f * polish.value), suit) : line;
    }

    /// <summary>Levels beyond a first life count anew.</summary>
    public static string LevelText(int level) =>
        level <= LevelsALife ? LanguageManager.WithUnit($"{level}", "EquiptTipsView_7100")
        : level % LevelsALife == 0 ? level / LevelsALife - 1 + Word("EquiptTipsView_7000")
        : level / LevelsALife + Word("EquiptTipsView_6800") + LanguageManager.WithUnit($"{level % LevelsALife}", "EquiptTipsView_6900");

    /// <summary>The percents that so many worn pieces of a suit add. Beyond its last step there are none.</summary>
    public static int SuitPercent(int[][] steps, int worn) => Array.FindIndex(steps, step => step[0] >= worn) switch
    {
        < 0 => 0,
        var at when steps[at][0] == worn => steps[at][1],
        var at => at == 0 ? 0 : steps[at - 1][1],
    };

    /// <summary>What the suit that the hero wears adds to a value, or to a range, of a piece of his own.</summary>
    private string SuitBonus(int value, int upper)
    {
        var isOwn = RoleMode.Instance.getEquipById(Goods.id) != null || GoodsMode.Instance.GetPGoodsById(Goods.id) != null
            || WarehouseMode.Instance.AllGoods.ContainsKey(Goods.id);
        if (!isOwn || RoleMode.Instance.GetSuitInfo() is not [var prefix, var worn]) return "";
        if (Goods.prefix == 0 || Goods.prefix > prefix || BaseDataMgr.instance.GetDataById<SysSuitVo>((uint)prefix) is not { } suit) return "";
        var share = SuitPercent(suit.suit_att, worn) / 100f;
        return share == 0 ? "" : upper == 0 ? $"(+{(int)(share * value)})【{suit.name}】" : $"\n+({(int)(share * value)}-{(int)(share * upper)})【{suit.name}】";
    }

    /// <summary>A gain, with the share that the piece's own suit puts on top.</summary>
    private string Gain(long amount) => Green($"+{amount}{(Suit is { } suit ? Share(amount * suit.att / 100, suit) : "")}");

    private static string Share(long amount, SysSuitVo suit) => $"(+{amount}) {Word("ForgingView_100", suit.name)}";

    private static string Name(PropertyConst type, bool merged = false) => PlayerConst.getPropertyNameById(type, merged) + AttrGap;

    private static string Green(string value) => $"[09C600]{value}[-]";
}
