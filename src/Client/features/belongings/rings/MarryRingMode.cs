namespace com.game.module.Rings;

/// <summary>The player's marriage rings: those of the ring store, and the one that is worn.</summary>
public sealed partial class MarryRingMode : BaseMode<MarryRingMode>
{
    public const int UPDATE_INFO = 1, STRAIN = 2;

    public List<PGoods> MarryRingList { get; } = [];

    /// <summary>The ring that the page has last asked to wear.</summary>
    public PGoods? currentPGoods { get; set; }

    /// <summary>The ring that the server has changed last.</summary>
    public PGoods? currentTrain { get; private set; }

    /// <summary>A step has succeeded, and the page has not yet taken the changed ring over.</summary>
    public bool isTrain { get; set; }

    /// <summary>Goes by the kind, so a spare of the worn ring counts too.</summary>
    public static bool IsWorn(uint goodsId) => RoleMode.Instance.getEquipByGoodsId(goodsId) != null;

    public void UpdateMarryRingList(GoodsInfoMsg_5_1 msg)
    {
        if (msg.goodsInfo.Count == 0) return;
        currentTrain = msg.goodsInfo[0];
        foreach (var ring in msg.goodsInfo)
        {
            if (MarryRingList.FindIndex(known => known.id == ring.id) is >= 0 and var index) MarryRingList[index] = ring;
            else MarryRingList.Add(ring);
        }
        MarryRingList.Sort(sortList);
        DataUpdate(UPDATE_INFO);
    }

    /// <summary>A ring that has left the store may be worn by now.</summary>
    public void UpdateMarryRingList(GoodsDeleteMsg_5_2 msg)
    {
        MarryRingList.RemoveAll(ring => msg.id.Contains(ring.id) && RoleMode.Instance.getEquipById(ring.id) == null);
        DataUpdate(UPDATE_INFO);
    }

    public bool CheckRingStrengthFull(PGoods? goods, SysRingVo? ringVo) =>
        goods != null && (ringVo ?? BaseDataMgr.instance.Find<SysRingVo>(goods.goodsId)) is { } row
        && RingAttribute.Base(row, goods).IsFull && RingAttribute.Special(row, goods).IsFull;

    public bool HaveRingCanStrength()
    {
        foreach (var ring in MarryRingList)
            if (!CheckRingStrengthFull(ring, null)) return true;
        return false;
    }

    /// <summary>The worn kind first. Twins keep an order too, so that they do not change places in training.</summary>
    public int sortList(PGoods a, PGoods b) => (!IsWorn(a.goodsId), GetWeight(a), a.id).CompareTo((!IsWorn(b.goodsId), GetWeight(b), b.id));

    public int GetWeight(PGoods p) => (int)p.goodsId;

    [At(MainDot.WeddingRing)]
    private bool CanTrain() => GoodsMode.Instance.HavLove_Strength_Stone && HaveRingCanStrength();
}
