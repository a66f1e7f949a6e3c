namespace com.game.module.Contracts;

/// <summary>Each type of contract has levels, each level a row of slots, and every signed slot adds the level's bonus.</summary>
public sealed partial class ContractMode : BaseMode<ContractMode>
{
    public const int UPDATE_CONTRACT_INFO = 1000;

    /// <summary>From this VIP level on, diamonds may sign in the item's place.</summary>
    public const int VipLimit = 6;

    private Reminder Dot => field ??= new(this, CheckRedPoint);

    /// <summary>What is signed, by type and level.</summary>
    public Dictionary<ContractType, Dictionary<int, PContract>> dic { get; } = [];

    /// <summary>The level of each type whose next slot carries the dot; 0 for none.</summary>
    public Dictionary<ContractType, uint> redPointDic { get; } = [];

    public bool IsNeedUpdateTips { get => Dot.IsStale; set => Dot.IsStale = value; }

    public override bool ShowTips => GameConfig.isFuncOpen(UIGuideConst.UI_Contract) && Dot.IsLit;

    public static List<SysContractVo> LevelsOf(ContractType type) => BaseDataMgr.instance.GetContractDic().GetValueOrDefault(type) ?? [];

    public PContract? RecordOf(SysContractVo level) => dic.GetValueOrDefault((ContractType)level.type)?.GetValueOrDefault((int)level.lvl);

    public void SetContracts(List<PContract> list)
    {
        dic.Clear();
        list.ForEach(Keep);
        TellChanged();
    }

    public void SetSigned(PContract contract)
    {
        Keep(contract);
        TellChanged();
    }

    public bool CheckRedPoint()
    {
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_Contract, false)) return false;
        foreach (var (type, levels) in BaseDataMgr.instance.GetContractDic()) redPointDic[type] = levels.Find(CanSign)?.lvl ?? 0;
        return redPointDic.Values.Any(static level => level != 0);
    }

    private bool CanSign(SysContractVo level)
    {
        if (RecordOf(level)?.n >= level.number) return false;
        CalcCompMatNeed(level.goods[0], out var missing, out var fee);
        return missing == 0 && MeVo.instance.gold >= fee;
    }

    private void Keep(PContract contract)
    {
        dic.TryAdd((ContractType)contract.type, []);
        dic[(ContractType)contract.type][contract.lvl] = contract;
    }

    private void TellChanged()
    {
        IsNeedUpdateTips = true;
        _ = ShowTips; // the page draws its dots from what this works out
        DataUpdateWithParam(UPDATE_CONTRACT_INFO, null);
    }

    [At(MainDot.Contracts)]
    private bool HasSlotToSign() => ShowTips;
}
