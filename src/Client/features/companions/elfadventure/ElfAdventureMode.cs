namespace com.game.module.ElfAdventure;

/// <summary>The tasks that the player's elves are sent on, and those of others that they may rob. Every update comes with a parameter.</summary>
public sealed class ElfAdventureMode : BaseMode<ElfAdventureMode>
{
    public const int ElvesInAParty = 3;
    public const byte UPDATE_TASK = 1, UPDATE_ROBTASK = 2, UPDATE_LVL_AND_EXP = 3, UPDATE_REFRESHTIME = 4;

    /// <summary>What a level of adventure may bring.</summary>
    public const int TaskCount = 1, TaskGrade = 2, TeamCount = 3, RobCount = 4;

    private const uint LongAgo = 1;
    private const int TeamsEntry = 2;

    private Reminder TaskDot => field ??= new(this, UpdateTaskTips) { IsStale = false };
    private Reminder RobDot => field ??= new(this, UpdateRobTaskTips) { IsStale = false };

    public ElfAdventureLvlMsg_110_30? msg { get; private set; }
    public ElfAdventureTaskMsg_110_31? taskMsg { get; private set; }
    public ElfAdventureRobTaskMsg_110_36? robTaskMsg { get; private set; }

    /// <summary>Those that have robbed already.</summary>
    public List<uint> usedElfId { get; private set; } = [];

    public bool isNeedUpdateTaskTips { get => TaskDot.IsStale; set => TaskDot.IsStale = value; }
    public bool isNeedUpdateRobTaskTips { get => RobDot.IsStale; set => RobDot.IsStale = value; }

    public bool ShowTaskTips => TaskDot.IsLit;
    public bool ShowRobTaskTips => RobDot.IsLit;

    private static bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_ELFADVENTURE, false);

    public static long SecondsLeft(PElfAdventureTask task) => task.time - (long)ServerTime.Instance.Timestamp;

    public static bool IsRunning(PElfAdventureTask task) => task.time != 0 && SecondsLeft(task) > 0;

    public static bool IsOver(PElfAdventureTask task) => task.time != 0 && !IsRunning(task);

    /// <summary>How many teams may be out at once; none for a level without a row.</summary>
    public static int? TeamLimit(uint level) =>
        BaseDataMgr.instance.GetDataById<SysAdventureBuildVo>(level)?.function_all.ElementAtOrDefault(TeamsEntry) is [_, var teams, ..] ? teams : null;

    [At(MainDot.ElfAdventure)]
    public bool HasNews() => ShowRobTaskTips || ShowTaskTips;

    /// <summary>A reward waits, or a team is free and not all is done.</summary>
    public bool UpdateTaskTips()
    {
        if (taskMsg?.list is not { } tasks || !IsOpen || msg == null || TeamLimit(msg.lvl) is not { } teams) return false;
        if (tasks.Exists(static task => IsOver(task) && task.isReward != 1)) return true;
        return tasks.Count(IsRunning) < teams && !tasks.TrueForAll(IsOver);
    }

    public bool UpdateRobTaskTips() => robTaskMsg is { count: not 0 } && IsOpen;

    public void OnAdventureLvl(ElfAdventureLvlMsg_110_30 message)
    {
        msg = message;
        DataUpdateWithParam(UPDATE_LVL_AND_EXP, message);
    }

    public void OnTask(ElfAdventureTaskMsg_110_31 message)
    {
        taskMsg = message;
        DataUpdateWithParam(UPDATE_TASK, message);
        DataUpdateWithParam(UPDATE_REFRESHTIME, message.refreshTime);
    }

    /// <summary>This reply tells how long it takes; the list tells when each ends.</summary>
    public void OnExplore(ElfAdventureMsg_110_32 message) => SetEnd(message.id, (uint)ServerTime.Instance.Timestamp + message.time);

    public void OnCancel(ElfAdventureCancelMsg_110_34 message) => SetEnd(message.id, 0);

    public void OnFinish(ElfAdventureFinishMsg_110_35 message) => SetEnd(message.id, LongAgo);

    public void OnRobTask(ElfAdventureRobTaskMsg_110_36 message)
    {
        robTaskMsg = message;
        foreach (var target in message.list.Where(static target => string.IsNullOrEmpty(target.name)))
            target.name = RoleRandomNameMode.Instance.getRandomName(target.job == 2 ? GameConst.SEX_WUMAN : GameConst.SEX_MAN, 0);
        DataUpdateWithParam(UPDATE_ROBTASK, message);
    }

    public void OnRob(ElfAdventureRobMsg_110_37 message)
    {
        if (robTaskMsg?.list.Find(target => (target.roleId, target.id) == (message.roleId, message.id)) is not { } robbed) return;
        robbed.beRob = 1;
        if (robTaskMsg.count > 0) robTaskMsg.count--;
        DataUpdateWithParam(UPDATE_ROBTASK, robTaskMsg);
    }

    public void UpdateUsedElf(ElfAdventureRobElfMsg_110_40 message) => usedElfId = message.list;

    private void SetEnd(byte slot, uint time)
    {
        if (taskMsg?.list.Find(task => task.id == slot) is not { } task) return;
        task.time = time;
        DataUpdateWithParam(UPDATE_TASK, taskMsg);
    }
}
