namespace com.game.module.FightAwake;

/// <summary>The imprints that are worn and those in their bag, the essence that raises them, the chips that buy them, and the draw.</summary>
public sealed partial class ImpressMode : BaseMode<ImpressMode>
{
    public const int
        UPDATE_EQUIP_IMPRESS = 1,
        UPDATE_BAG_IMPRESS = 2,
        UPDATE_RESOLVE = 3,
        UPDATE_CHIP = 4,
        UPDATE_BUY = 5,
        UPDATE_BUY_LIST = 6,
        UPDATE_ESSENCENUM = 7;

    public List<PGoods> BagList { get; } = [];

    /// <summary>What each stage reached wears. The stage that was asked for last is the last, and that is the highest.</summary>
    public List<PImprintList> FightIdList { get; } = [];

    /// <summary>The stage on show. It follows when the server sends that stage's list anew.</summary>
    public PImprintList CurPFightSpirit { get => WornBy(field.fsLvl) ?? field; set; } = new() { list = [] };

    /// <summary>The slot that is selected, counted from 1.</summary>
    public int currentPos { get; set; } = 1;

    public int EssenceNum { get; private set; }
    public int ChipNum { get; private set; }
    public List<PImprintFind> ImpressFindList { get; private set; } = [];
    public ImprintDrawMsg_130_9? FindRewardList { get; private set; }

    /// <summary>Seconds until a draw is free; the draw's panel counts them down.</summary>
    public float nextFreeTime { get; set; }

    public PImprintList? WornBy(uint stage) => FightIdList.Find(entry => entry.fsLvl == stage);

    /// <summary>A stack keeps its place; a count of 0 takes it away.</summary>
    public void UpdateBagListInfo(List<PGoods> goodsInfo)
    {
        foreach (var goods in goodsInfo)
        {
            var place = BagList.FindIndex(held => held.id == goods.id);
            if (place >= 0) BagList.RemoveAt(place);
            if (goods.count != 0) BagList.Insert(place >= 0 ? place : BagList.Count, goods);
        }
        Tell(UPDATE_BAG_IMPRESS);
    }

    public void DeletBagList(List<uint> id)
    {
        BagList.RemoveAll(held => id.Contains(held.id));
        Tell(UPDATE_BAG_IMPRESS);
    }

    public void UpdateFightIdList(List<PImprintList> list)
    {
        foreach (var stage in list)
        {
            FightIdList.RemoveAll(known => known.fsLvl == stage.fsLvl);
            FightIdList.Add(stage);
        }
        GetShowHHHD();
    }

    public void UpdateEssenceNum(int num)
    {
        EssenceNum = num;
        Tell(UPDATE_RESOLVE);
    }

    public void UpdateChipNum(int num)
    {
        ChipNum = num;
        Tell(UPDATE_CHIP);
    }

    /// <summary>The essence gained comes by itself.</summary>
    public void UpdateResolve(ImprintResolveMsg_130_3 msg) => Tell(UPDATE_RESOLVE);

    public void UpdateUpGrade(ImprintUpgradeMsg_130_4 msg)
    {
        WornBy(msg.fsLvl)?.list.Find(worn => worn.pos == msg.pos)?.lvl = msg.lvl;
        Tell(UPDATE_EQUIP_IMPRESS);
    }

    public void UpdatePuton(ImprintPutonMsg_130_6 msg)
    {
        WornBy(msg.fsLvl)?.list = msg.imprint;
        Tell(UPDATE_EQUIP_IMPRESS);
    }

    public void UpdateExchange(ImprintExchangeMsg_130_5 msg)
    {
        Present([new() { id = msg.goodsId, count = 1 }]);
        GetShowHHHD();
    }

    public void UpdateImpressFindList(ImprintActivityMsg_130_8 msg)
    {
        ImpressFindList = msg.list;
        if (msg.list is [var pool, ..]) nextFreeTime = SecondsUntil(pool.nextFreeTime);
        Tell(UPDATE_BUY_LIST);
    }

    public void updateImprssInfo(ImprintDrawMsg_130_9 msg)
    {
        FindRewardList = msg;
        nextFreeTime = SecondsUntil(msg.nextFreeTime);
        Present([new() { id = msg.itemId, count = msg.itemNum }, .. msg.rewardList]);
        Tell(UPDATE_BUY);
    }

    private static long SecondsUntil(uint time) => (long)time - ServerTime.Instance.Timestamp;

    private static void Present(List<PGoodsSimple> gains)
    {
        foreach (var gain in gains) CommonNewItemsAlertView.Instance.addOneGoods(gain.id, gain.count, tbind: 1);
        CommonNewItemsAlertView.Instance.addComplete();
    }

    [At(Moment.Ready)]
    private static void KeepBag() =>
        FeatureStores.Keep(FeatureStore.ImpressMode, static list => Instance.UpdateBagListInfo(list), static ids => Instance.DeletBagList(ids));

    private void Tell(int code)
    {
        GetShowHHHD();
        DataUpdate(code);
    }
}
