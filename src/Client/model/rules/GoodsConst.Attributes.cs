/*
 * Works out which attributes a piece of equipment gives, copies pieces and puts their attributes
 * into words. The sums start from the table row of the item's kind: BaseAttributes takes it as it
 * stands, Advanced lets it grow with stars, and AddProperyDic merges further amounts into the same
 * dictionary. What identifying brought out does not enter these sums; it is read from the piece
 * itself and goes through Lines to become coloured text. A missing table row leads to an empty
 * dictionary, not to an error.
 */
using static com.game.consts.PropertyConst;

namespace com.game.consts;

// What equipment gives. Attributes are passed on in dictionaries, in the order in which they were named.
public static partial class GoodsConst
{
    private const uint Percentage = 1;
    /// <summary>
    /// Added to a factor of 1 for each star: 0 stars leave a value as it is, 5 stars double it.
    /// </summary>
    private const float MorePerStar = 0.2f;

    /// <summary>
    /// Changes srcDic itself. A missing key counts as 0, so the first amount creates the entry;
    /// later ones add to it and keep its place in the order.
    /// </summary>
    public static void AddProperyDic(Dictionary<PropertyConst, int> srcDic, PropertyConst key, int value) =>
        srcDic[key] = srcDic.GetValueOrDefault(key) + value;

    public static void AddProperyDic(Dictionary<PropertyConst, int> srcDic, Dictionary<PropertyConst, int> addDic)
    {
        foreach (var (key, value) in addDic) AddProperyDic(srcDic, key, value);
    }

    /// <summary>The luck among the extra attributes of a piece.</summary>
    public static int calcuEquipExtraAttr(uint[][]? extraAttr, PGoods? _pGoodsInfo = null) =>
        (int)(extraAttr?.FirstOrDefault(static row => row[0] == (uint)luck)?[2] ?? 0);

    /// <summary>
    /// Polishes of the same attribute are merged over all slots: 30 and 20 of hp give one entry of
    /// 50. Ids without a table row are skipped, and a null place gives an empty result.
    /// </summary>
    public static Dictionary<PropertyConst, int> GetPolishAttrSum(PEquipPos? pEquipPos)
    {
        var sum = new Dictionary<PropertyConst, int>();
        foreach (var id in pEquipPos?.polishAttrs.SelectMany(static slot => slot.polish) ?? [])
            if (BaseDataMgr.instance.GetDataById<SysPolishVo>(id) is { } polish) AddProperyDic(sum, (PropertyConst)polish.attr, (int)polish.value);
        return sum;
    }

    /// <summary>A share of what an actor has, in ten-thousandths, rounded up.</summary>
    public static int ConverAttrByRate(BaseRoleVo vo, PropertyConst type, int rateVal) =>
        (int)Math.Ceiling((double)(rateVal / GameConst.PROB_FULL_F) * vo.GetAttrValueById(type));

    public static Dictionary<PropertyConst, int> GetEquipProperty(PGoods _pGoodsInfo) => BaseAttributes(Equip(_pGoodsInfo.goodsId));

    /// <summary>
    /// Gives the same as GetEquipProperty, whatever the place; what developing a place adds is
    /// gathered in EquipBonuses.OfPlace.
    /// </summary>
    public static Dictionary<PropertyConst, int> GetEquipPropertyInt(PGoods _pGoodsInfo, PEquipPos? _pEquipPos) => GetEquipProperty(_pGoodsInfo);

    /// <summary>All that a kind of equipment gives; its luck counts twice.</summary>
    public static Dictionary<PropertyConst, int> GetSysEquipProperty(SysEquipVo? _equipVo)
    {
        // The luck is already in here, taken from the first luck row of extra_attr. The loop then
        // goes through all rows and adds that one again, so a single luck row of 3 ends as 6.
        var attributes = BaseAttributes(_equipVo);
        foreach (var extra in _equipVo?.extra_attr ?? []) AddProperyDic(attributes, (PropertyConst)extra[0], (int)extra[2]);
        return attributes;
    }

    /// <summary>The equipment of companions grows by a fifth with each star; its own luck does not.</summary>
    public static Dictionary<PropertyConst, int> GetAdvanceEquipProperty(PGoods _pGoodsInfo) =>
        Advanced(Equip(_pGoodsInfo.goodsId), _pGoodsInfo.star, withLuck: true);

    /// <summary>
    /// Without the preset luck, a luck row counts only once, grown by the stars. With 5 stars and a
    /// luck of 3 this gives 6, where the overload for a piece gives 3 + 6 = 9.
    /// </summary>
    public static Dictionary<PropertyConst, int> GetAdvanceEquipProperty(uint goodsid, byte star) => Advanced(Equip(goodsid), star, withLuck: false);

    /// <summary>
    /// Luck is not a column of its own and yields 0 here, which is why Advanced fetches it from
    /// extra_attr.
    /// </summary>
    public static uint GetEquipPropertyToInt(SysEquipVo equipVo, PropertyConst py) => py switch
    {
        hp => equipVo.hp,
        att_p_min => equipVo.att_p_min,
        att_p_max => equipVo.att_p_max,
        att_m_min => equipVo.att_m_min,
        att_m_max => equipVo.att_m_max,
        def_p => equipVo.def_p,
        def_m => equipVo.def_m,
        _ => 0,
    };

    /// <summary>Shown together with its least value.</summary>
    public static bool isEquipPropertyTwo(PropertyConst property) => property is att_p_max or att_m_max;

    /// <summary>What strengthening this piece raises.</summary>
    public static string GetEquipPropertyName(uint goodsId, bool isMergeAtkName) =>
        Equip(goodsId)?.stren_type is [var raised, ..] ? PlayerConst.getPropertyNameById((PropertyConst)raised, isMergeAtkName) : "";

    /// <summary>What strengthening has added to a place.</summary>
    public static uint getEquipAdditionProperty(SysEquipVo? equipVo, PEquip? equip, PEquipPos pEquipPos, bool useColor) =>
        equip == null ? 0
        : (uint)(BaseDataMgr.instance.GetDataById<SysStrenthVo>(pEquipPos.stren)?.increment.ElementAtOrDefault(pEquipPos.pos - 1) ?? 0);

    /// <summary>Copies what makes a piece this one; place and count stay.</summary>
    public static void CopyEquipAttr(PGoods target, PGoods src)
    {
        target.id = src.id;
        target.bind = src.bind;
        target.goodsId = src.goodsId;
        target.praise = src.praise;
        target.prefix = src.prefix;
        target.durability = src.durability;
        target.durabilityName = src.durabilityName;
        target.durabilityTime = src.durabilityTime;
        // A source without equipment data stops here: the target has taken over the general fields
        // but keeps the equipment data it had.
        if (src.equip is not [var from, ..]) return;
        // The target needs a list, though it may be empty; the entry made here is what the lines
        // below fill.
        if (target.equip.Count == 0) target.equip.Add(new());
        var to = target.equip[0];
        to.appraiseAttr = from.appraiseAttr;
        to.transLvl = from.transLvl;
        to.transExp = from.transExp;
        to.elemType = from.elemType;
    }

    // ---- as text --------------------------------------------------------------------------------------------------

    public static string GetAmuletPropertyDesc(SysEquipVo equip, string format) =>
        string.Concat((equip.extra_attr ?? []).Select(extra =>
            StringUtils.Format(format, VoUtils.GetRoleAttr((int)extra[0]), VoUtils.GetAttrValue(extra[0], extra[1], extra[2]))));

    /// <summary>What identifying has brought out, a line each in the colour of its quality: all of it, the names, or the values.</summary>
    public static string getEquipAttrStr(List<PEquipAppraise> attrs) => Lines(attrs, static attr => AttrName(attr) + AttrValue(attr));
    public static string getEquipAttrStr(PGoods goodsInfo) => getEquipAttrStr(Appraised(goodsInfo));
    /// <summary>
    /// Names and values run through the same list in the same order, so line n here belongs to line
    /// n of getEquipAttrValue.
    /// </summary>
    public static string getEquipAttrName(List<PEquipAppraise> attrs) => Lines(attrs, AttrName);
    public static string getEquipAttrValue(List<PEquipAppraise> attrs) => Lines(attrs, AttrValue);

    /// <summary>
    /// The line break stands outside the coloured part and follows the last line too; an empty list
    /// gives an empty string.
    /// </summary>
    private static string Lines(List<PEquipAppraise> attrs, Func<PEquipAppraise, string> text) =>
        string.Concat(attrs.Select(attr => ColorUtils.GetEquipColor(attr.color, text(attr)) + "\n"));

    private static string AttrName(PEquipAppraise attr) => PlayerConst.getPropertyNameById((PropertyConst)attr.type, false) + "：";

    private static string AttrValue(PEquipAppraise attr) => attr.isPerc ? VoUtils.GetAttrPercent(attr.val) : $"{attr.val}";

    /// <summary>
    /// Reads only the first entry; a missing or empty list counts as a piece with nothing
    /// identified.
    /// </summary>
    private static List<PEquipAppraise> Appraised(PGoods goods) => goods.equip is [var equip, ..] ? equip.appraiseAttr : [];

    /// <summary>
    /// For a known kind all eight keys are present, even those with value 0, so a reader that shows
    /// the entries must leave out zeros itself.
    /// </summary>
    private static Dictionary<PropertyConst, int> BaseAttributes(SysEquipVo? equip) => equip == null ? [] : new()
    {
        [hp] = (int)equip.hp,
        [def_p] = (int)equip.def_p,
        [def_m] = (int)equip.def_m,
        [att_p_max] = (int)equip.att_p_max,
        [att_m_max] = (int)equip.att_m_max,
        [luck] = calcuEquipExtraAttr(equip.extra_attr),
        [att_p_min] = (int)equip.att_p_min,
        [att_m_min] = (int)equip.att_m_min,
    };

    private static Dictionary<PropertyConst, int> Advanced(SysEquipVo? equip, byte star, bool withLuck)
    {
        if (equip == null) return [];
        var factor = star * MorePerStar + 1;
        var attributes = new Dictionary<PropertyConst, int>();
        // The cast cuts the fraction off: with 1 star the factor is 1.2, and 7 becomes 8.4 and
        // then 8.
        foreach (var attribute in (ReadOnlySpan<PropertyConst>)[hp, def_p, def_m, att_p_max, att_m_max, att_p_min, att_m_min])
            attributes[attribute] = (int)(factor * GetEquipPropertyToInt(equip, attribute));
        // Must come before the loop: this assigns while the loop adds, so placed afterwards it
        // would wipe out the grown luck.
        if (withLuck) attributes[luck] = calcuEquipExtraAttr(equip.extra_attr);
        foreach (var extra in equip.extra_attr ?? []) AddProperyDic(attributes, (PropertyConst)extra[0], (int)(factor * extra[2]));
        return attributes;
    }
}
