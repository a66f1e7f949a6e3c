namespace com.game.module.Love;

/// <summary>What the player and a partner share: their closeness and its rewards, calls, mounts, faith and the dungeon for two.</summary>
public sealed partial class LoveMode : BaseMode<LoveMode>
{
    /// <summary>The lovers' home.</summary>
    public const uint ID_MAP = 43000;

    /// <summary>These go to the plain listeners; a claimed reward goes to both kinds.</summary>
    public const int
        UPDATE_MESSAGE = 1,
        UPDATE_REQ_LOVE = 5,
        UPDATE_LOVE_LOG = 6,
        UPDATE_SET_FRILIMIT = 8,
        UPDATE_INTIMATE_REWARD = 12,
        UPDATE_INTIMATE_REWARD_SUCCED = 13,
        UPDATE_CALLCOUNT = 17,
        UPDATE_ZONE_LOG = 20,
        UPDATE_SKILL_SHOW = 27,
        UPDATE_LoveFaith = 30,
        UPDATE_LoveDonate = 31,
        UPDATE_LoveDonateRefused = 32,
        UPDATE_COPY_INFO = 33,
        UPDATE_COPY_RANK = 34,
        UPDATE_COPY_TIME = 35;

    /// <summary>These go to the listeners with a parameter.</summary>
    public const int
        UPDATE_INFO = 0,
        UPDATE_POPULARITY = 2,
        UPDATE_GIFT = 3,
        UPDATE_SIGN = 4,
        UPDATE_DEL_MSG = 7,
        UPDATE_MOUNT_INFO = 18,
        UPDATE_MOUNT = 19,
        UPDATE_CITY = 21,
        UPDATE_SEX = 22,
        UPDATE_SKILL_LIST = 24,
        UPDATE_SKILL_FEED_SUM = 25,
        UPDATE_SKILL_ITEM = 26,
        UPDATE_COPY_FIGHT = 36;

    /// <summary>The states of the dungeon: not entered today, and with its time running.</summary>
    public const byte CopyWaits = 0, CopyRuns = 1;

    public List<PLoveLog> listLog = [];
    public LoveFaithInfoMsg_77_30? lfmsg;
    public LoveDonateMsg_77_31? ldmsg;
    public LoveLoveDungeonInfoMsg_77_33? copyInfo;
    public List<PLoveDungeonRank> rankList = [];
    public int copyTime;
    public bool isLoveCopyTips;

    /// <summary>The mounts for two that the player has, and until when.</summary>
    public readonly List<uint> mountInfo = [];
    public readonly Dictionary<uint, uint> mountTimeInfo = [];

    /// <summary>How often the lover may still be called today.</summary>
    public byte CallCount { get; set; }

    public override bool ShowTips => (ShowLoveHomeTips || ShowRewardTips || LoveMissionMode.Instance.ShowTips) && Me.loveId != 0 || ZoneMsgTip;

    public bool ShowLoveHomeTips => BabyMode.Instance.ShowTips && Me.loveId != 0;

    /// <summary>The partner's entry in the list of friends, which has their closeness.</summary>
    public static PRelationInfo? Lover => FriendMode.Instance.findFriend(Me.loveId);

    /// <summary>What partners call each other.</summary>
    public string GetLoveCallName(LoveState state) => state switch
    {
        LoveState.Married => Word("LoveMode_400"),
        LoveState.Love => Word("LoveMode_300"),
        _ => "",
    };

    public string GetStateName(LoveState state) => state is LoveState.Love or LoveState.Married ? Word("LoveMode_500") : "";

    public string GetLoveState(LoveState state, string name) =>
        state == LoveState.SingleDog ? Word("LoveMode_100") : name + Word("LoveMode_200") + GetLoveCallName(state);

    public string GetIntimateDesc(uint intimate) =>
        BaseDataMgr.instance.GetDataListByType<SysIntimateTargetVo>().Find(step => step.intimate >= intimate)?.relationship ?? "";

    public bool InLoveScene() => MapParser.Instance.MapId == ID_MAP;

    public void EnterLoveScene()
    {
        if (InLoveScene()) MessageManager.Show(Word("LoveMode_700"));
        else MapMode.Instance.changeScene(ID_MAP, toX: 5, toY: 1.8f);
    }

    public void UpdateLoveLog(List<PLoveLog> list)
    {
        listLog = list;
        DataUpdate(UPDATE_LOVE_LOG);
    }

    public void UpdateCallCount(byte leftCount)
    {
        CallCount = leftCount;
        DataUpdate(UPDATE_CALLCOUNT);
    }

    public void UpdateLoveFaith(LoveFaithInfoMsg_77_30 msg)
    {
        lfmsg = msg;
        DataUpdate(UPDATE_LoveFaith);
    }

    public void UpdateLoveDonate(LoveDonateMsg_77_31 msg)
    {
        ldmsg = msg;
        DataUpdate(UPDATE_LoveDonate);
    }

    // ---- mounts ---------------------------------------------------------------------------------------------------

    public void UpdateMountInfo(List<PKeyValue> list)
    {
        mountInfo.Clear();
        mountTimeInfo.Clear();
        foreach (var mount in list) AddMount(mount);
        UpdateMountInfo();
    }

    public void UpdateMountInfo(PKeyValue mount)
    {
        if (!AddMount(mount)) return;
        UpdateMountInfo();
        DataUpdateWithParam(UPDATE_MOUNT, mount.key);
    }

    public void UpdateMountInfo() => DataUpdateWithParam(UPDATE_MOUNT_INFO, mountInfo);

    private bool AddMount(PKeyValue mount)
    {
        if (!mountTimeInfo.TryAdd(mount.key, mount.val)) return false;
        mountInfo.Add(mount.key);
        return true;
    }

    // ---- the dungeon ----------------------------------------------------------------------------------------------

    public void UpdateCopyInfo(LoveLoveDungeonInfoMsg_77_33 msg)
    {
        copyInfo = msg;
        SetLoveCopyTips();
        DataUpdate(UPDATE_COPY_INFO);
    }

    public void SetLoveCopyTips() => isLoveCopyTips = !Me.IsSingleDog && copyInfo is { state: CopyWaits } or { state: CopyRuns, time: not 0 };

    public void UpdateCopyRank(LoveLoveDungeonRankMsg_77_34 msg)
    {
        rankList = msg.list;
        DataUpdate(UPDATE_COPY_RANK);
    }

    public void UpdateCopyTime(ushort time)
    {
        copyTime = time;
        DataUpdate(UPDATE_COPY_TIME);
    }

    public void UpdateFightInfo(LoveLoveDungeonScoreMsg_77_36 msg) => DataUpdateWithParam(UPDATE_COPY_FIGHT, msg);
}
