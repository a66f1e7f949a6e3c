namespace com.game.module.Refine;

/// <summary>Refining lights a place's stars one by one. When all twelve burn, its grade must be raised before it goes on.</summary>
public sealed class RefineMode : BaseMode<RefineMode>
{
    public const int UPDATE_ADD_RATE = 1, RefineUpdate = 100, StarsOfAGrade = 12;

    public bool AutoBuyItem { get; set; }

    /// <summary>For each place the chance that failures have added, in hundredths of a percent.</summary>
    public List<PKeyValue>? ListAddRate { get; private set; }

    public static bool IsAtTop(PEquipPos place) => place.refine >= BaseDataMgr.instance.GetPurifyMaxLv();

    public static bool IsAtGradeStep(PEquipPos place) => place.refine % StarsOfAGrade == 0 && place.refineGrade * StarsOfAGrade < place.refine;

    public static int LitStars(PEquipPos place) => IsAtGradeStep(place) ? StarsOfAGrade : place.refine % StarsOfAGrade;

    /// <summary>The row of the step that leads to a level.</summary>
    public static SysPurify? Step(int star) => BaseDataMgr.instance.Find<SysPurify>((uint)star);

    public int GetRate(int star) => Step(star)?.chance ?? 0;

    public int GetCostMoney(int star) => Step(star)?.gold ?? 0;

    public uint[][]? GetItemCost(int star) => Step(star)?.goods_re;

    /// <summary>Of what comes next, be it a star or a grade.</summary>
    public (ulong Gold, uint[][] Items) CostOf(PEquipPos place) =>
        !IsAtGradeStep(place) ? ((ulong)GetCostMoney(place.refine + 1), GetItemCost(place.refine + 1) ?? [])
        : Step(place.refine)?.goods_tu is [[_, var gold], .. var items] ? (gold, items) : (0, []);

    /// <summary>The level that the next grade asks of the player.</summary>
    public int LevelForGrade(PEquipPos place) => Step(place.refine + 1)?.level ?? 0;

    public bool CanGoOn(PEquipPos? place, bool buysMissing)
    {
        if (place == null || IsAtTop(place)) return false;
        var (gold, items) = CostOf(place);
        if (IsAtGradeStep(place) && MeVo.instance.Level < LevelForGrade(place) || MeVo.instance.gold < gold) return false;
        return buysMissing && !IsAtGradeStep(place) || items.All(static item => Holdings.Count(item[0]) >= item[1]);
    }

    public uint AddRateOf(byte place) => ListAddRate?.Find(entry => entry.key == place)?.val ?? 0;

    /// <summary>The same bonus for every attribute that strengthening raises in the piece.</summary>
    public Dictionary<PropertyConst, int> GetAttrAddByPGoods(uint equipId, PEquipPos? equipPos)
    {
        if (equipPos == null || Step(equipPos.refine) is not { } row || equipPos.pos < 1 || equipPos.pos > row.effect.Length) return [];
        return (BaseDataMgr.instance.getEquipVo(equipId)?.stren_type ?? []).Distinct()
            .ToDictionary(static kind => (PropertyConst)kind, _ => (int)row.effect[equipPos.pos - 1]);
    }

    public uint GetEquipStrenPowerAdd(PGoods goods) => 0;

    public void UpdateAddRateList(List<PKeyValue> list)
    {
        ListAddRate = list;
        DataUpdate(UPDATE_ADD_RATE);
    }

    internal void Refined(uint place, uint addRate)
    {
        ListAddRate?.RemoveAll(entry => entry.key == place);
        ListAddRate?.Add(new() { key = place, val = addRate });
        DataUpdate(RefineUpdate);
    }
}
