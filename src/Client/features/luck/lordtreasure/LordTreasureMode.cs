namespace com.game.module.LordTreasure;

public sealed record GambleLogVO(string playerName, uint goodsID, uint num);

/// <summary>The machines with three reels that are running, and the results that wait to be shown. It tells its updates with a parameter.</summary>
public sealed partial class LordTreasureMode : BaseMode<LordTreasureMode>
{
    public const int INFO_LIST_UPDATE = 1, TREASURE_OPEN = 2, UPDATE_TREASURE_GET = 3, STORAGE_LIST_UPDATE = 4;

    /// <summary>What a machine takes: diamonds, or bound ones.</summary>
    public const byte Iiamond = 1, BindIiamond = 2;
    public const int LOG_NUM_MAX = 3;

    public readonly List<GiftDoGambleMsg_29_94> GambleList = [];
    public List<PGamble> infoList = [];

    /// <summary>All that the chosen machine can give.</summary>
    public List<uint> StorageList = [];

    /// <summary>The latest end that was ever told.</summary>
    public int timeExpire;
    public PGamble? currGambleVO;
    public GiftDoGambleMsg_29_94? currGamble;
    public bool isJumpAnima;

    /// <summary>The place in the storage that was drawn last.</summary>
    public int index;

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_LordTreasure, false) && ActivityNum > 0 && timeExpire >= ServerTime.Instance.Timestamp;

    public int ActivityNum => infoList.Count;

    public uint DefaultID() => infoList.FirstOrDefault()?.id ?? 0;

    /// <summary>Any but the last; 0 when there is none.</summary>
    public uint RandomStorageDataId() => StorageList is [] ? 0 : StorageList[index = Randomizer.Range(0, Math.Max(1, StorageList.Count - 1))];

    public GiftDoGambleMsg_29_94? GetNextReward()
    {
        if (GambleList is not [var next, ..]) return null;
        GambleList.RemoveAt(0);
        return currGamble = next;
    }

    public static void Tell(GiftDoGambleMsg_29_94 won) =>
        CommonNewItemsAlertView.Instance.Show(won.goodsList.Select(static goods => Rewards.One(goods.id, goods.count)));

    /// <summary>For results that the reels can no longer show.</summary>
    public void TellTheRest()
    {
        while (GetNextReward() is { } won) Tell(won);
    }

    public List<PGambleLog>? Curlog() => infoList.Find(machine => machine.id == currGambleVO?.id) is { } found ? found.log = [.. found.log.Take(LOG_NUM_MAX)] : null;
}
