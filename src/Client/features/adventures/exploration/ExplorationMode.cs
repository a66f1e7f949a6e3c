namespace com.game.module.Exploration;

/// <summary>Three journeys are on offer at a time, ten may be made a day, and there is a rest between them.</summary>
public sealed partial class ExplorationMode : BaseMode<ExplorationMode>
{
    public const int BroomsASweep = 5;
    public const int SweepsFrom = 42;
    public const int UPDATE_INFO = 1, UPDATE_LIST = 1, UPDATE_SWEEP = 11, enterCountMax = 10;

    /// <summary>This and the id of an offer make its map.</summary>
    public const uint Maps = 95000;

    public DungeonExplorationMsg_8_30? data { get; private set; }
    public DungeonMopUpMsg_8_15? SweepMsg { get; private set; }

    /// <summary>The end of the rest, by the server's clock.</summary>
    public int endTimestamp { get; private set; }

    public bool IsRested => endTimestamp - ServerTime.Instance.Timestamp < 1;

    public override bool ShowTips =>
        data?.enterCounter < enterCountMax && IsRested && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_EXPLORATION, false);

    public bool isExplorationCopy(uint mapId) => BaseDataMgr.instance.Find<SysMapVo>(mapId)
        is { type: MapTypeConst.COPY_MAP, subtype: >= MapTypeConst.EXPLORATION_COPY_MIN and <= MapTypeConst.EXPLORATION_COPY_MAX };

    [At(RoleEntered.Exploration)]
    public void ApplyExplorationInfo() => Send(Module_8.write_8_30());

    public void ApplyExplorationRefresh() => SendOnce(Module_8.write_8_31());

    public void updateAllData(DungeonExplorationMsg_8_30 msg)
    {
        data = msg;
        endTimestamp = ServerTime.Instance.Timestamp + msg.coolTime;
        DataUpdate(UPDATE_INFO);
    }

    public void updateList(DungeonRefreshExplorationMsg_8_31 msg)
    {
        if (data == null) return;
        data.price = msg.price;
        data.id = msg.id;
        DataUpdate(UPDATE_LIST);
    }

    public void updateSweep(DungeonMopUpMsg_8_15 msg)
    {
        SweepMsg = msg;
        DataUpdate(UPDATE_SWEEP);
    }
}
