namespace com.game.module.Survive;

/// <summary>The dungeon that cannot be won, only endured.</summary>
public sealed partial class SurviveDungeonMode : BaseMode<SurviveDungeonMode>
{
    public const int UPDATE_INFO = 0, UPDATE_RANK = 1;

    /// <summary>In seconds.</summary>
    public ushort BestTime { get; private set; }
    public uint EnterTimes { get; private set; }
    public uint TimesFree { get; private set; }
    public List<PDungeonLiveRank>? ListRank { get; private set; }

    public bool IsInDungeon() => MapParser.Instance.MapId == MapTypeConst.ID_SURVIVE_DUNGEON;

    public bool HasFreeCount() => EnterTimes < TimesFree;

    public void UpdateInfo(ushort bestTime, uint enterCount)
    {
        BestTime = bestTime;
        EnterTimes = enterCount;
        TimesFree = (uint)(BaseDataMgr.instance.GetMapVo(MapTypeConst.ID_SURVIVE_DUNGEON)?.enter_count ?? 0);
        DataUpdate(UPDATE_INFO);
    }

    public void UpdateRank(List<PDungeonLiveRank> list)
    {
        ListRank = list;
        DataUpdate(UPDATE_RANK);
    }
}
