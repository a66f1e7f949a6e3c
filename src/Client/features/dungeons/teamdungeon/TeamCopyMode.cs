namespace com.game.module.TeamDungeon;

/// <summary>Dungeons for three, which robots may fill up: which there are, the entries left, matching and praise.</summary>
public sealed partial class TeamCopyMode : BaseMode<TeamCopyMode>
{
    public const int
        UPDATE_TEAMCOPY_INFO = 1,
        UPDATE_MATCH_SINGLE = 2,
        UPDATE_MATCH_CANCEL = 3,
        UPDATE_TEAM_INFO = 4,
        UPDATE_MEMBER_DAMAGE = 5,
        UPDATE_QUIT_TEAM = 6,
        UPDATE_MATCH_MULTI = 7,
        UPDATE_CAN_INVITE = 8,
        UPDATE_STATE = 9,
        UPDATE_ZAN = 10,
        UPDATE_RECEIVEZAN = 11,
        UPDATE_CHANGECOPY = 18,
        UPDATE_TeamDungeonQuitFlag = 30;

    public const byte MATCH_TYPE_SINGLE = 1, MATCH_TYPE_MULTI = 2;

    /// <summary>Where a team runs its task.</summary>
    public const uint TeamTaskMap = 63000;

    private const int Feature = UIGuideConst.UI_GUIDE_TEAMCOPY, SecondsToFollow = 5;
    private const byte DoubleRewards = 1;
    private const uint MapWithoutTeamEntry = 60011;

    private byte _state;

    /// <summary>By id.</summary>
    public List<PTeamDungeon> dungeonList { get; private set; } = [];

    /// <summary>By group.</summary>
    public Dictionary<int, List<PTeamDungeon>> dungeonDic { get; } = [];

    /// <summary>The group that the list shows.</summary>
    public int group { get; set; } = 1;

    public byte maxTime { get; private set; } = 6;
    public byte remainTime { get; private set; } = 6;
    public uint zanNum { get; private set; }

    /// <summary>Of the running dungeon, the highest first.</summary>
    public List<PMemberDamage> damageList { get; private set; } = [];

    /// <summary>Of the last dungeon, the highest damage first.</summary>
    public List<PMemberGrade> teamCopyRateList { get; set; } = [];

    public TeamDungeonTaskCountMsg_49_27? teamDungeonTaskCount { get; private set; }
    public bool TeamDungeonQuitFlag { get; private set; }

    public bool IsTeamCopyMap => MapParser.Instance.isTeamCopy;

    /// <summary>The map of the team task.</summary>
    public bool IsXiaoLingShi => MapParser.Instance.isTeamDungeon;

    public bool IsDoubleTime => _state == DoubleRewards;

    public override bool ShowTips => IsDoubleTime && ShowTeamCopyTips();

    [At(MainDot.TeamDungeons)]
    public bool ShowTeamCopyTips() => OpenLevelLimitManager.CheckOpenState(Feature, false) && HasEntries();

    [At(DungeonsWaiting.TeamDungeon)]
    private bool HasEntries() => remainTime > 0;

    public void GetTeamCopyInfo()
    {
        if (!OpenLevelLimitManager.CheckOpenState(Feature, false)) return;
        SendAndWait(Module_49.write_49_1());
    }

    public void Match(byte type, uint mapId) => MapMode.LeaveFor(() => Search(type, mapId));

    /// <summary>For whoever has agreed to leave.</summary>
    internal void Search(byte type, uint mapId) => SendAndWait(Module_49.write_49_2(type, mapId));

    public void CancelMatch() => Send(Module_49.write_49_3());
    public void FirstKillerInfo(uint mapId) =>
        Lifetimes.Map.Ask<TeamDungeonFirstKillerMsg_49_11>(Module_49.write_49_11(mapId), TeamCopyFirstKillView.Instance.OpenView);

    /// <summary>Praises a member.</summary>
    public void Request49_15(ulong playerId) => Send(Module_49.write_49_15(playerId));

    /// <summary>Asks how often the player has been praised.</summary>
    public void Request49_16() => Send(Module_49.write_49_16());

    /// <summary>Joins the team in the dungeon that it has begun.</summary>
    public void Request49_29() => MapMode.LeaveFor(() => Send(Module_49.write_49_29()));

    public void RequestTeamDungeonQuitFlag() => Send(Module_49.write_49_30());

    public void CallIntoCopy()
    {
        MessageManager.Show(Word("TeamControl_300"));
        Send(Module_49.write_49_28());
    }

    public void UpdateTeamCopyInfo(List<PTeamDungeon> list, byte max, byte use)
    {
        dungeonList = [.. list.OrderBy(static dungeon => dungeon.id)];
        dungeonDic.Clear();
        foreach (var dungeon in dungeonList)
        {
            if (BaseDataMgr.instance.GetDataById<SysTeamDungeonVo>(dungeon.id) is not { } row) continue;
            dungeonDic.TryAdd(row.group, []);
            dungeonDic[row.group].Add(dungeon);
        }
        maxTime = max;
        remainTime = (byte)Math.Max(0, max - use);
        DataUpdate(UPDATE_TEAMCOPY_INFO);
    }

    public void UpdateMatchOK(byte matchType) => DataUpdate(matchType == MATCH_TYPE_SINGLE ? UPDATE_MATCH_SINGLE : UPDATE_MATCH_MULTI);

    public void UpdateMatchCancel() => DataUpdate(UPDATE_MATCH_CANCEL);

    public void UpdateMemberDamage(List<PMemberDamage> list)
    {
        damageList = [.. list.OrderByDescending(static member => member.damage)];
        DataUpdate(UPDATE_MEMBER_DAMAGE);
    }

    public void UpdateActivityState(byte state)
    {
        _state = state;
        DataUpdate(UPDATE_STATE);
        ExperienceMode.Instance.Watch(Feature, () => ShowTips);
    }

    public void UpdatePraise(uint count, int code)
    {
        zanNum = count;
        DataUpdate(code);
    }

    public void UpdateTeamDungeonTaskCount(TeamDungeonTaskCountMsg_49_27 msg) => teamDungeonTaskCount = msg;

    public void UpdateTeamDungeonQuitFlag(byte b)
    {
        TeamDungeonQuitFlag = b != 0;
        DataUpdate(UPDATE_TeamDungeonQuitFlag);
    }

    /// <summary>The leader calls. Into a dream one follows unless one says no, so that call does not come while another question counts down.</summary>
    public void ShowIntoCopyTips(uint id)
    {
        if (BaseDataMgr.instance.GetMapVo(id) is not { } map) return;
        var isDream = id != MapWithoutTeamEntry && map is { type: 4, subtype: 4 };
        if (isDream && ConfirmMgr.Instance.isDowtTime) return;
        Lifetimes.Map.Ask(new(Word("TeamCopyMode_1200", map.name))
        {
            Yes = isDream || id == MapWithoutTeamEntry ? Go : Request49_29, Seconds = isDream ? SecondsToFollow : 0, Late = Go,
        }).While(static () => TeamMode.Instance.HasTeam);

        void Go() => MapMode.Instance.changeScene(id);
    }
}
