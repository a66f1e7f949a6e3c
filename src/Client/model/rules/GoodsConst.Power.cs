/*
 * Weighs attributes, pieces of equipment and polish as combat power, and uses that to judge
 * whether one piece beats another. The longest CalcFightPoint holds the formula; the other methods
 * gather attributes into a dictionary and pass it on with an attack type and a level. For a whole
 * piece, bonuses given as a share are first turned into numbers by Worth, from the player's
 * present attributes. Results thus depend on the state of MeVo and RoleMode at the time of the
 * call.
 */
using com.game.module.Goods;
using com.game.module.Role;
using static com.game.consts.PropertyConst;

namespace com.game.consts;

// Combat power: any set of attributes as one number. The player's own total comes from the server; this is for looking ahead.
public static partial class GoodsConst
{
    /// <summary>Worked out with the precision that the server uses, in this order.</summary>
    public static uint CalcFightPoint(Dictionary<PropertyConst, int> attrDic, AttType attType, int lvl, bool useMyWx = true)
    {
        // Missing attributes count as 0, so an empty set would come to 0 anyway; this spares the
        // work.
        if (attrDic.Count == 0) return 0;
        // Any type other than phy is weighed with the magic attributes.
        var (low, high, typedHurt, typedAdd) = attType == AttType.phy
            ? (att_p_min, att_p_max, hurt_p, hurt_add_p)
            : (att_m_min, att_m_max, hurt_m, hurt_add_m);
        var least = V(low) + V(att_min);
        var most = V(high) + V(att_max);
        // The general element attributes count three times, once for each of the three elements.
        // With the factor 2/3 below, 10 of hurt_element add 20 and 10 of hurt_thunder add about
        // 6.7.
        var elements = V(hurt_fire_wall) + V(hurt_thunder) + V(hurt_ice_frost) + 3 * V(hurt_element)
            + V(def_fire_wall) + V(def_thunder) + V(def_ice_frost) + 3 * V(def_element);

        // Luck adds a share of the attack span: least 100, most 200 and luck 10 give 10 + 300 =
        // 310. From here on the sum is a float that rounds as it grows, so joining or moving terms
        // can change the result.
        var power = (float)((most - least) * V(luck)) / 100 + (least + most);
        // General defence is added here and again with def_m, since it works against both kinds of
        // attack: 10 of def add 20.
        power += V(def_p) + V(def);
        power += V(def_m) + V(def);
        power += V(hp) * 0.2f;
        power += V(hurt_final) * 2.5f;
        power += 2 * (V(typedHurt) + V(hurt));
        // These four grow with the level: 50 of hit at level 10 add 0.5 * 10 * 3 = 15.
        power += (V(hit) / 100f + V(dodge) / 100f + V(crit) / 100f + V(flex) / 100f) * lvl * 3;
        power += V(hurt_re_p) * lvl / 100f;
        power += V(hurt_re_m) * lvl / 100f;
        power += (V(typedAdd) + V(hurt_add)) * lvl / 100f;
        power += V(crit_hurt) * lvl * 0.5f / 100;
        power += 2 * elements / 3f;
        // Halves go up, 2.5 to 3; the default rounding of .NET would go to the even 2.
        return (uint)Math.Round((double)power, MidpointRounding.AwayFromZero);

        // Widened to long so that sums and products with luck or level do not overflow an int.
        long V(PropertyConst attribute) => attrDic.GetValueOrDefault(attribute);
    }

    /// <summary>As the player's job would use it.</summary>
    public static uint CalcFightPoint(Dictionary<PropertyConst, int> attrDic, bool useMyWX) =>
        CalcFightPoint(attrDic, VoUtils.getAttType(MeVo.instance.job), 1, useMyWX);

    public static uint CalcTrumpFightPoint(Dictionary<PropertyConst, int> attrDic, bool useMyWX) => CalcFightPoint(attrDic, useMyWX);

    /// <summary>
    /// The attack type comes from the piece, not from the player's job.
    /// </summary>
    public static uint CalcEquipFightPoint(Dictionary<PropertyConst, int> attrDic, SysEquipVo? _equipVo, int lvl) =>
        CalcFightPoint(attrDic, VoUtils.getAttType(_equipVo), lvl);

    /// <summary>What a piece is worth in a place, with all that was done to both.</summary>
    public static uint CalcEquipFightPoint(PGoods _pGoodsInfo, PEquipPos? _pEquipPos, int lvl)
    {
        var equip = Equip(_pGoodsInfo.goodsId);
        // The additions below write into this dictionary, so it must not be one that others share.
        var attributes = BaseAttributes(equip);
        foreach (var bonus in EquipBonuses.OfPlace(_pGoodsInfo.goodsId, _pEquipPos))
            AddProperyDic(attributes, bonus.Attribute, Worth(bonus));
        // Each row holds attribute, kind of value and value, in that order; the kind decides
        // whether Worth reads the value as a share.
        foreach (var extra in equip?.extra_attr ?? [])
            AddProperyDic(attributes, (PropertyConst)extra[0], Worth(new((PropertyConst)extra[0], extra[2], extra[1] == Percentage)));
        foreach (var found in Appraised(_pGoodsInfo)) AddProperyDic(attributes, (PropertyConst)found.type, (int)found.val);
        AddProperyDic(attributes, GetPolishAttrSum(_pEquipPos));
        // Luck of the place is weighed apart, with the player's own attack span; without a place
        // it is 0.
        return CalcLuckFightPoint(_pEquipPos?.luck ?? 0) + CalcEquipFightPoint(attributes, equip, lvl);
    }

    /// <summary>
    /// A span of 200 and luck 3 give 200 / 10 * 3 * 0.5 = 30; fractions are cut off, not rounded.
    /// </summary>
    public static uint CalcLuckFightPoint(int luck) => (uint)((float)(MeVo.instance.AttMax - MeVo.instance.AttMin) / 10 * luck * 0.5f);

    /// <summary>What the worn equipment is worth.</summary>
    public static uint GetEquipStrenFightPoint()
    {
        var role = RoleMode.Instance;
        // A piece without an equipment record or without a place record counts 0. The level is
        // fixed at 1 here, unlike in the comparisons below.
        return (uint)role.GetCurEquipSetList(0).Sum(goods =>
            goods.equip is [var equip, ..] && role.GetEquipPos(equip.pos) is { } place ? CalcEquipFightPoint(goods, place, 1) : 0);
    }

    public static uint GetAllEquipPolishFightPoint()
    {
        var polish = new Dictionary<PropertyConst, int>();
        foreach (var place in RoleMode.Instance.equipPos) AddProperyDic(polish, GetPolishAttrSum(place));
        // The polish of the places is summed before it is weighed, so it is rounded once; the
        // target property is weighed and rounded by itself.
        return CalcFightPoint(polish, true) + CalcFightPoint(PolishMode.Instance.GetTargetProperty(), true);
    }

    /// <summary>What identifying has brought out is worth.</summary>
    public static uint getEquipAppraisePower(PGoods? goodsInfo) => goodsInfo == null ? 0 : getEquipAppraisePower(Appraised(goodsInfo), goodsInfo);

    public static uint getEquipAppraisePower(List<PEquipAppraise> attrs, PGoods _equipVo)
    {
        var attributes = new Dictionary<PropertyConst, int>();
        foreach (var attr in attrs) AddProperyDic(attributes, (PropertyConst)attr.type, (int)attr.val);
        return CalcEquipFightPoint(attributes, Equip(_equipVo.goodsId), MeVo.instance.Level);
    }

    /// <summary>Elements are not weighed piece by piece.</summary>
    public static double getEquipPower(SysEquipVo? equipVo, PEquip? equip, PEquipPos? pEquipPos, bool useColor) => 0;

    public static uint GetMountFight() => EquipBonuses.OfMounts();

    // ---- better or worse ------------------------------------------------------------------------------------------

    /// <summary>Whether a piece of the bag is better than what is worn. The server knows exactly and will be asked about it.</summary>
    public static bool CompareOnBodyEquipt(PGoods? bagSrc)
    {
        if (bagSrc == null || Equip(bagSrc) is not { } kind) return false;
        var bag = GoodsMode.Instance;
        // The known number is compared with the player's whole FightPoint, so it stands for a
        // total and not for the worth of the piece. It settles the matter before any estimate.
        if (bag.m_EquipFight.TryGetValue(bagSrc.id, out var known)) return MeVo.instance.FightPoint < known;
        if (GetEquipByPos((byte)kind.pos) is not { } worn) return true;
        // Worn equipment of another job gives no basis for comparing, and a piece is not better
        // than itself.
        if (worn.id == bagSrc.id || Equip(worn.goodsId)?.job != kind.job) return false;

        var place = RoleMode.Instance.GetEquipPos(worn.pos);
        var level = MeVo.instance.Level;
        // Noted before the durability check, so a piece with durability 0 is listed too; the
        // Contains test keeps an id from being listed twice.
        if (!bag.equipIdList.Contains(bagSrc.id)) bag.equipIdList.Add(bagSrc.id);
        // Both are weighed in the same place and at the same level, so the difference comes from
        // the pieces. A tie is not better.
        return bagSrc.durability != 0 && CalcEquipFightPoint(bagSrc, place, level) > CalcEquipFightPoint(worn, place, level);
    }

    /// <summary>Whether the bag holds a better precious piece for the same place.</summary>
    public static bool CompareOnBagEquip(PGoods? bagSrc)
    {
        if (bagSrc == null || Equip(bagSrc) is not { } kind) return false;
        var place = RoleMode.Instance.GetEquipPos((byte)kind.pos);
        var level = MeVo.instance.Level;
        var power = CalcEquipFightPoint(bagSrc, place, level);
        // Quality must be exactly PURPLE, and the other piece must be identified. The piece itself
        // may be among the values but cannot exceed its own power.
        return GoodsMode.Instance.EquipDic.Values.Any(other => Equip(other.goodsId) is { color: PURPLE } otherKind
            && RoleMode.Instance.GetEquipPos((byte)otherKind.pos) == place && EquipBonuses.IsIdentified(other)
            && CalcEquipFightPoint(other, place, level) > power);
    }

    /// <summary>
    /// Checks the id range before the table, which the overload that takes an id does not.
    /// </summary>
    private static SysEquipVo? Equip(PGoods goods) => IsEquip(goods.goodsId) ? Equip(goods.goodsId) : null;

    /// <summary>A bonus for the player as a number.</summary>
    private static int Worth(AttrBonus bonus) => bonus.IsPercent
        ? (int)((float)((long)MeVo.instance.GetAttrValueById(bonus.Attribute) * bonus.Value) / GameConst.PROB_FULL_F)
        : (int)bonus.Value;
}
