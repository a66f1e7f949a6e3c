namespace com.game.module.Strengthen;

/// <summary>What strengthening a place costs and brings. After every 150 levels it must break through to the next grade.</summary>
public sealed class StrengthenMode : BaseMode<StrengthenMode>
{
    public const int UPDATE_SHOW_TIPS = 10000, UPDATE_STREN = 10001, LevelsOfAGrade = 150;

    /// <summary>Missing stones are bought with the request.</summary>
    public bool AutoBuyItem { get; set; }

    public bool hasStrengthenTask { get; set; }

    public bool IsStrenMax(uint stren) => stren >= BaseDataMgr.instance.CountOf<SysStrenthVo>();

    public bool isCurStrenMax(uint stren, int maxStren) => stren >= maxStren;

    /// <summary>A breakthrough is due.</summary>
    public bool IsUp(PEquipPos? equipPos) => equipPos != null && equipPos.stren >= EndOfGrade(equipPos);

    /// <summary>Gold first, then the material.</summary>
    public int[][] GetUpCost(PEquipPos equipPos) => Level(EndOfGrade(equipPos))?.goods_tu ?? [];

    public ulong GetStrenGoldCost(PGoods pGoods, PEquipPos equipPos) => ForPlace(Level(equipPos.stren + 1u)?.silver, pGoods.pos);

    public ulong GetStrenGoldCost10(PGoods pGoods, PEquipPos equipPos) =>
        (ulong)Enumerable.Range(equipPos.stren + 1, 10).Sum(level => (long)ForPlace(Level((uint)level)?.silver, pGoods.pos));

    /// <summary>The gold that a run is likely to take, until the piece allows no more or the stones run out. Failures cost as much as successes.</summary>
    public ulong GoldForRun(PGoods worn, PEquipPos place)
    {
        var (gold, stones) = (0.0, new Dictionary<uint, double>());
        var top = Math.Min(EndOfGrade(place), (uint)(VoUtils.GetEquiptVo(worn)?.max_stren ?? 0));
        for (var level = place.stren + 1u; level <= top && Level(level) is { } step; level++)
        {
            var tries = Math.Max(1, 10_000.0 / Math.Max(1, step.success));
            if (!AutoBuyItem && !GlobalBuffMode.Instance.HavStrengStoneBuff())
            {
                var stone = (uint)step.use_id;
                var left = stones.GetValueOrDefault(stone, Holdings.Count(stone));
                var need = Math.Max(1, ForPlace(step.solid, worn.pos));
                tries = Math.Min(tries, Math.Floor(left / need));
                stones[stone] = left - tries * need;
                if (tries < 1) break;
            }
            gold += tries * ForPlace(step.silver, worn.pos);
        }
        return (ulong)gold;
    }

    public ulong GetStrenItemCost(PGoods pGoods, PEquipPos equipPos) => ForPlace(Level(equipPos.stren + 1u)?.solid, pGoods.pos);

    /// <summary>The stone for the step after this level.</summary>
    public uint getUseId(uint strenLvl) => (uint)(Level(strenLvl + 1)?.use_id ?? 0);

    /// <summary>Under the stone buff none are needed.</summary>
    public bool HasStones(PGoods worn, PEquipPos place) =>
        GlobalBuffMode.Instance.HavStrengStoneBuff() || (ulong)Holdings.Count(getUseId(place.stren)) >= GetStrenItemCost(worn, place);

    /// <summary>In hundredths of a percent.</summary>
    public int GetRate(PEquipPos equipPos) => Level(equipPos.stren + 1u)?.success ?? 0;

    public int getStrenIncrement(uint strenLvl, uint pos) => Level(strenLvl)?.increment.ElementAtOrDefault((int)pos - 1) ?? 0;

    /// <param name="baseAttr">For a script's own formula.</param>
    public int ComputeByStrengthFormular(int baseAttr, uint strenLvl, uint pos) => getStrenIncrement(strenLvl, pos);

    /// <summary>What a piece has by itself of the attribute that strengthening raises.</summary>
    public int getStrenValue(SysEquipVo? vo) => vo?.stren_type is not [var raised, ..] ? 0 : (int)((PropertyConst)raised switch
    {
        PropertyConst.hp => vo.hp,
        PropertyConst.att_p_max => vo.att_p_max,
        PropertyConst.att_m_max => vo.att_m_max,
        PropertyConst.def_p => vo.def_p,
        PropertyConst.def_m => vo.def_m,
        _ => 0u,
    });

    public int GetEquipStrenAdd(PGoods pGoods, PEquipPos? equipPos) => getStrenValue(VoUtils.GetEquiptVo(pGoods));

    public int GetStrenProperty(PGoods pGoods, PEquipPos? equipPos) => equipPos is { stren: > 0 } ? BonusAt(equipPos.stren, pGoods, equipPos) : 0;

    public int GetNextStrenProperty(PGoods pGoods, PEquipPos? equipPos) => BonusAt((equipPos?.stren ?? 0u) + 1, pGoods, equipPos);

    public int getNextStrenAdd(PGoods pGoods, PEquipPos equipPos) =>
        GetNextStrenProperty(pGoods, equipPos) - (equipPos.stren == 0 ? GetEquipStrenAdd(pGoods, equipPos) : GetStrenProperty(pGoods, equipPos));

    public int GetStrengthLvTotal() => WornPlaces.All.Where(static place => GoodsConst.IsCommonEquip(place.pos)).Sum(static place => place.grade);

    /// <summary>The total grants nothing, unless a script says so.</summary>
    public Dictionary<PropertyConst, int> GetTargetProperty() => [];

    public void OnStren(bool isOk) => DataUpdateWithParam(UPDATE_STREN, isOk);

    private int BonusAt(uint level, PGoods worn, PEquipPos? place) => ComputeByStrengthFormular(GetEquipStrenAdd(worn, place), level, place?.pos ?? worn.pos);

    private static uint EndOfGrade(PEquipPos place) => (place.grade + 1u) * LevelsOfAGrade;

    private static SysStrenthVo? Level(uint level) => BaseDataMgr.instance.Find<SysStrenthVo>(level);

    private static ulong ForPlace(string? values, byte place) => (ulong)StringUtils.GetStringToInt(values).ElementAtOrDefault(place - 1);
}
