namespace com.game.module.FightAwake;

// What is waiting for the player: an imprint to wear, one to raise, or chips to spend.
public sealed partial class ImpressMode
{
    private bool hasNews;

    public static bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_IMPRESS, false);

    /// <summary>For each slot, the stage that the spirit must have reached.</summary>
    public static IEnumerable<int> SlotStages => BaseDataMgr.instance.GetDataListByType<SysImprintingOpen>().Select(static slot => slot.lvl);

    /// <summary>The level is asked at each look: a new one may open the feature when nothing else has changed.</summary>
    public bool isShowHHHD => hasNews && IsOpen;

    public bool HasSlotNews => isCanUp() || getCurNum() < GetOpenNum() && IsHasCanEquipInBag();
    public bool HasChipNews => ChipNum > GetMinExchange();

    public void GetShowHHHD() => hasNews = HasSlotNews || HasChipNews;

    public int getCurNum() => FightIdList.Sum(static stage => stage.list.Count);

    public int GetOpenNum() => FightIdList is [.., var highest] ? FightIdList.Count * SlotStages.Count(stage => stage <= highest.fsLvl) : 0;

    public bool isCanUp() => FightIdList.Exists(stage => stage.list.Exists(CanRaise));

    public bool IsHasCanEquipInBag() => FightIdList.Exists(stage => Candidates(stage).Any());

    public uint GetMinExchange() => BaseDataMgr.instance.GetDataListByType<SysImprintingExchange>().Min(static offer => (uint?)offer.material) ?? 0;

    public bool CanRaise(PImprint worn) => EssenceNum >= Imprint.CostOf(worn);

    /// <summary>A stage wears each kind once.</summary>
    public IEnumerable<PGoods> Candidates(PImprintList stage) => BagList.Where(goods => !stage.list.Exists(worn => worn.goodsId == goods.goodsId));
}
