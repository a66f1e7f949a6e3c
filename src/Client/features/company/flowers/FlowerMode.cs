namespace com.game.module.Flowers;

public enum FlowerType : byte { one = 1, two, three, eggs }

/// <summary>The pages of the gift log: what was received of each kind, and all that was given.</summary>
public enum LogType : byte { flower9 = 1, flower99, flower999, giveFlower, eggs }

/// <summary>Flowers raise the charm of who gives and who gets them; eggs do not.</summary>
public sealed partial class FlowerMode : BaseMode<FlowerMode>
{
    /// <summary>
    /// Flowers received; charm; a gift accepted; the target; unread gifts; the gift being read; the own history; the world's;
    /// an effect queued; a catch confirmed; a page of the log.
    /// </summary>
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6,
        UPDATE_CODE_7 = 7,
        UPDATE_CODE_8 = 8,
        UPDATE_CODE_9 = 9,
        UPDATE_CODE_10 = 10,
        UPDATE_CODE_11 = 11;

    /// <summary>The item of each kind.</summary>
    public static readonly IReadOnlyDictionary<FlowerType, uint> FlowerDic = new Dictionary<FlowerType, uint>
    {
        [FlowerType.one] = 100043, [FlowerType.two] = 100044, [FlowerType.three] = 100045, [FlowerType.eggs] = 100097,
    };

    public byte logType = (byte)LogType.flower9, page = 1;

    public uint MyFlowerCount { get; private set; }
    public uint MyCharm { get; private set; }
    public uint UnReadFlowerMsgCount { get; private set; }
    public uint UnReadEggsMsgCount { get; private set; }
    public bool ShowMainViewTips => UnReadFlowerMsgCount != 0;
    public bool ShowMainViewEggTips => UnReadEggsMsgCount != 0;
    public bool isShowLogRed { get; set; }

    public FlowerRoleFlowerInfoMsg_52_4 TargetFlowerInfo { get; private set; } = new();
    public FlowerReadMsg_52_6? ReceiveFlowerMsg { get; private set; }
    public FlowerSelfHistoryMsg_52_7? SelfFlowerHistory { get; private set; }
    public FlowerGlobalHistoryMsg_52_8? GlobalFlowerHistory { get; private set; }

    /// <summary>The effects that wait for their turn.</summary>
    public List<FlowerEffectMsg_52_9> FlowerEffectList { get; } = [];

    public byte totalPage { get; private set; }
    public List<PFlowerLog> listFlowerLog { get; private set; } = [];

    /// <summary>All pages so far, by <see cref="LogType"/>.</summary>
    public Dictionary<byte, List<PFlowerLog>> dictFlowerLog { get; } = [];

    /// <summary>A kind that this client does not know is shown as the smallest.</summary>
    public static SysItemVo getSysFlowerByType(FlowerType type) =>
        BaseDataMgr.instance.getGoodsVo(FlowerDic.GetValueOrDefault(type, FlowerDic[FlowerType.one]))!;

    public int getFlowerCharmValue(uint flowerId, bool isTarget) =>
        BaseDataMgr.instance.GetDataById<SysFlower>(flowerId) is not { } row ? 0 : isTarget ? row.receive : (int)row.give;

    public uint getFlowerPrice(FlowerType type) => BaseDataMgr.instance.GetDataById<SysFlower>((uint)type)!.cost;

    public List<PFlowerLog> GetFlowerLogList() => dictFlowerLog.GetValueOrDefault(logType) ?? [];

    public void ClearDictFlowerLog() => dictFlowerLog.Clear();

    public void UpdateMyFlower(uint count)
    {
        MyFlowerCount = count;
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateMyCharm(uint charm)
    {
        MyCharm = charm;
        Me.charm = charm;
        DataUpdate(UPDATE_CODE_2);
    }

    public void FlowerPresentSuccsed() => DataUpdate(UPDATE_CODE_3);

    public void UpdateTargetFlowerInfo(FlowerRoleFlowerInfoMsg_52_4 msg)
    {
        TargetFlowerInfo = msg;
        DataUpdate(UPDATE_CODE_4);
    }

    public void UpdateUnReadFlowerMsgCount(uint flowers, uint eggs)
    {
        UnReadFlowerMsgCount = flowers;
        UnReadEggsMsgCount = eggs;
        DataUpdate(UPDATE_CODE_5);
    }

    public void UpdateReceiveFlowerInfo(FlowerReadMsg_52_6 msg)
    {
        ReceiveFlowerMsg = msg;
        DataUpdate(UPDATE_CODE_6);
    }

    public void UpdateSelfHistory(FlowerSelfHistoryMsg_52_7 msg)
    {
        SelfFlowerHistory = msg;
        DataUpdate(UPDATE_CODE_7);
    }

    public void UpdateGlobalHistory(FlowerGlobalHistoryMsg_52_8 msg)
    {
        GlobalFlowerHistory = msg;
        DataUpdate(UPDATE_CODE_8);
    }

    public void CatchFlowerSuccsed() => DataUpdate(UPDATE_CODE_10);

    public void UpdateFlowerEffectData(FlowerEffectMsg_52_9 msg)
    {
        if (FlowerEffectList.Exists(waiting => waiting.effectId == msg.effectId)) return;
        FlowerEffectList.Add(msg);
        DataUpdate(UPDATE_CODE_9);
    }

    /// <summary>Takes a page of the log.</summary>
    public void GetFlowerLogList(FlowerFlowerLogMsg_52_11 msg)
    {
        listFlowerLog = msg.list;
        page = msg.page;
        totalPage = msg.totalPage;
        logType = msg.type;
        dictFlowerLog[logType] = page == 1 ? msg.list : [.. GetFlowerLogList(), .. msg.list];
        DataUpdate(UPDATE_CODE_11);
    }

    [At(MainDot.Flowers)]
    private bool HasUnreadLog() => isShowLogRed;
}
