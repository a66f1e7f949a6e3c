using com.game.utils;
using static com.game.consts.PropertyConst;

namespace Lanternvale.PracticeServer;

/// <summary>A sum of attributes. Shares, in ten-thousandths, apply to the whole sum, whoever adds first.</summary>
public sealed partial class Attributes(int job, int level)
{
    private const int Share = 1, PerLevel = 2, Whole = 10_000, UsualSpeed = 3900;
    private readonly Dictionary<PropertyConst, (long Amount, long Share)> _parts = [];

    public long this[PropertyConst attribute] =>
        _parts.TryGetValue(attribute, out var part) ? Math.Max(0, part.Amount * (Whole + part.Share) / Whole) : 0;

    /// <summary>The hardest blow, by weapon or by spell as the calling has it.</summary>
    public long Blow => this[VoUtils.getAttType(job) == AttType.phy ? att_p_max : att_m_max];

    /// <summary>The chance to throw a part of a blow back, that part, both in ten-thousandths, and the most of it. Of several skills the first counts.</summary>
    public int[]? Reflection { get; private set; }

    /// <summary>Combat power that comes from no attribute, such as a skill's.</summary>
    public long ExtraPower { get; set; }

    /// <summary>By the client's own formula, so that what a panel promises comes true.</summary>
    public ulong Power => (ulong)ExtraPower
        + GoodsConst.CalcFightPoint(_parts.Keys.ToDictionary(static id => id, id => (int)Math.Min(this[id], int.MaxValue)), VoUtils.getAttType(job), level);

    public void Add(PropertyConst attribute, long amount) => Add(attribute, amount, 0);

    public void AddShare(PropertyConst attribute, long tenThousandths) => Add(attribute, 0, tenThousandths);

    /// <summary>A table's rows: [attribute, amount], or [attribute, kind, value] with kind 0 an amount, 1 a share, 2 an amount a level.</summary>
    public void Add(IEnumerable<uint[]> rows, long times = 1)
    {
        foreach (var row in rows.Where(static row => row.Length >= 2))
        {
            var attribute = (PropertyConst)row[0];
            var kind = row.Length > 2 ? row[1] : 0;
            var value = row[Math.Min(2, row.Length - 1)] * times;
            if (kind == Share && !VoUtils.isPercentAttr((int)attribute)) AddShare(attribute, value);
            else Add(attribute, kind == PerLevel ? value * level : value);
        }
    }

    public void Add(IEnumerable<int[]> rows, long times = 1) => Add(rows.Select(static row => Array.ConvertAll(row, static n => (uint)n)), times);

    /// <summary>What the client's own helpers work out.</summary>
    public void Add(Dictionary<PropertyConst, int> amounts)
    {
        foreach (var (attribute, amount) in amounts) Add(attribute, amount);
    }

    public void AddFound(List<PEquipAppraise> found)
    {
        foreach (var one in found) Add((PropertyConst)one.type, one.isPerc ? 0 : one.val, one.isPerc ? one.val : 0);
    }

    /// <summary>A piece that counts although the hero does not wear it.</summary>
    public void AddSpare(PGoods piece)
    {
        AddBase(Row<SysEquipVo>(piece.goodsId));
        AddFound(piece.equip[0].appraiseAttr);
    }

    /// <summary>One kind of passive skill defends by being there, and one throws blows back. The others act in the client's fight.</summary>
    public void AddPassive(long skill)
    {
        if (FindRow<SysSkillBaseVo>(skill) is not { } row) return;
        if (row is { spcID: SkillConst.PassiveSkill_reDef, spcArg: [var defence, ..] }) Add(def, defence);
        if (row.spcID == SkillConst.PassiveSkill_Reflect) Reflection ??= row.spcArg;
    }

    /// <summary>What level and unbroken worn equipment give.</summary>
    internal static Attributes BornWith(Hero hero)
    {
        var (sum, level) = (new Attributes(hero.Job, hero.Level), hero.Level);
        sum.Add(new()
        {
            [hp] = 500 + 60 * level, [mp] = 190 + 10 * level, [att_min] = 20 + 4 * level, [att_max] = 30 + 5 * level, [def] = 5 + 2 * level,
            [hit] = 100, [dodge] = 100, [crit] = 500, [speed] = UsualSpeed,
        });
        foreach (var piece in hero.Goods.Worn)
        {
            if (FindRow<SysEquipVo>(piece.goodsId) is not { } kind || kind.durability > 0 && piece.durability == 0) continue;
            sum.AddBase(kind);
            sum.Add(kind.extra_attr);
            sum.AddPassive(kind.equip_skill);
        }
        return sum;
    }

    private void AddBase(SysEquipVo kind)
    {
        foreach (var attribute in (ReadOnlySpan<PropertyConst>)[hp, att_p_min, att_p_max, att_m_min, att_m_max, def_p, def_m])
            Add(attribute, GoodsConst.GetEquipPropertyToInt(kind, attribute));
    }

    private void Add(PropertyConst attribute, long amount, long share)
    {
        foreach (var one in Meant(attribute))
        {
            var part = _parts.GetValueOrDefault(one);
            _parts[one] = (part.Amount + amount, part.Share + share);
        }
    }

    /// <summary>Some attributes of the tables stand for several.</summary>
    private static PropertyConst[] Meant(PropertyConst attribute) => attribute switch
    {
        att_min => [att_p_min, att_m_min],
        att_max => [att_p_max, att_m_max],
        att => [att_p_min, att_m_min, att_p_max, att_m_max],
        def => [def_p, def_m],
        hurt => [hurt_p, hurt_m],
        hurt_re => [hurt_re_p, hurt_re_m],
        hurt_add => [hurt_add_p, hurt_add_m],
        hurt_element => [hurt_fire_wall, hurt_thunder, hurt_ice_frost],
        def_element => [def_fire_wall, def_thunder, def_ice_frost],
        ratio_element => [ratio_fire_wall, ratio_thunder, ratio_ice_frost],
        _ => [attribute],
    };
}
