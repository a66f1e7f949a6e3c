namespace com.game.module.Identify;

/// <summary>Finds out what equipment hides. Every roll after the first only proposes: its candidates wait here until one is kept.</summary>
public sealed partial class IdentifyMode : BaseMode<IdentifyMode>
{
    public const byte UPDATE_IDENTIFY_SUCC = 24, UPDATE_APPRAISE_INFO = 25;
    public const uint Lens = 100019, SecondOpinion = 100020;
    public bool AutoBuyTips = true, AutoBuyItem;

    /// <summary>By instance id, in the server's order.</summary>
    public readonly Dictionary<uint, List<PEquipAppraiseArray>> NewAppraiseAttrs = [];

    /// <summary>By instance id, where the best candidate stands in the server's list, from 1.</summary>
    public readonly Dictionary<uint, int> MaxAttrsIndex = [];

    public void onIdentify(uint equipId) => DataUpdateWithParam(UPDATE_IDENTIFY_SUCC, equipId);

    public void UpdateAppraiseInfo(List<PEquipAppraiseList> list)
    {
        foreach (var piece in list) NewAppraiseAttrs[piece.id] = piece.attr;
        DataUpdate(UPDATE_APPRAISE_INFO);
    }

    public void UpdateAppraiseSave(uint id)
    {
        NewAppraiseAttrs.Remove(id);
        onIdentify(id);
        DataUpdate(UPDATE_APPRAISE_INFO);
    }

    public uint GetItemCost(PGoods pGoods) => 1;

    public uint GetGoldCost(PGoods pGoods, IdentifyViewType type) =>
        BaseDataMgr.instance.GetDataById<SysPriceVo>(type == IdentifyViewType.first ? PriceConst.EQUIP_IDENTIFY : PriceConst.EQUIP_IDENTIFY_MORE)!.gold[0];

    public List<PEquipAppraiseArray> CandidatesOf(uint equipId) => NewAppraiseAttrs.GetValueOrDefault(equipId) ?? [];

    /// <summary>Best first; equals keep the server's order. The best one's position is remembered.</summary>
    public List<EquipAppraiseArray> Rank(List<PEquipAppraiseArray> candidates, uint equipId)
    {
        List<EquipAppraiseArray> ranked =
            [.. candidates.Select(static (one, at) => new EquipAppraiseArray(one.list, (byte)(at + 1))).OrderByDescending(static one => one.Worth)];
        if (ranked is [var best, ..]) MaxAttrsIndex[equipId] = best.index;
        return ranked;
    }
}
