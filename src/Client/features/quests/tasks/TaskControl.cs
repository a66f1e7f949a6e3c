namespace com.game.module.Tasks;

/// <summary>Hears the server about tasks, and sees to what follows: a story first, else a guide, else the walk to the next task.</summary>
public sealed partial class TaskControl : BaseControl<TaskControl>
{
    private const ushort HandedInAlready = 619;
    private const int GuideOnAccept = 1, GuideOnHandIn = 2, GuideOnFirstOfType = 7;
    private const uint WithoutIntroduction = 1;
    private const byte GuildChannel = 3;
    private const string AcceptSound = "3008";
    private const float TimeToArrive = 0.7f;

    /// <summary>Made progress in a dungeon: it goes on when the player is back in the open.</summary>
    public uint autoTaskId;

    private bool _finishTaskStoryPlaying;

    private static TaskModel Tasks => TaskModel.Instance;

    private static bool WasOutside =>
        BaseDataMgr.instance.GetMapVo(MeVo.instance.preMapId)?.type is MapTypeConst.WILD_BOSS_MAP or MapTypeConst.CITY_MAP;

    public void ShowMainView() => MainView.Instance.OpenView();

    public void ReceiveTaskStoryCallback(uint taskId)
    {
        ShowMainView();
        if (!GuideScriptManager.Instance.TriggerGuide(taskId, GuideOnAccept) && !IntroduceType(taskId)) Tasks.AutoFindTask(false);
    }

    public void FinishTaskStoryCallback(uint taskId)
    {
        if (!_finishTaskStoryPlaying) return;
        _finishTaskStoryPlaying = false;
        ShowMainView();
        GoOnAfter(taskId);
    }

    [At(EnterCity.Tasks, EnterWild.Tasks)]
    public void EnterCityAutoTask()
    {
        AppMap.HeroAi?.ResetAutoTaskTime(0);
        if (!WasOutside) AutoRoad.ForgetErrand(); // where he was sent in there is behind him
        var isSent = AutoRoad.LastTargetPoint is { isTask: true };
        Lifetimes.Map.After(TimeToArrive, () => GoOnHere(isSent));
    }

    /// <summary>At once where a task has led the hero, or after a dungeon; where the player has sent him he stays for a while.</summary>
    /// <param name="isSent">To a task that the player has chosen in the dungeon.</param>
    private void GoOnHere(bool isSent)
    {
        var last = MeVo.instance.preMapId;
        foreach (var task in Tasks.TaskList.Values)
            if (TaskUtil.TraceOf(task) is { Kind: TaskAction.MapEnter or TaskAction.FBT } way && way.Map == last) task.IsLeftToPlayer = true; // he has left it half-way

        var isLedHere = AutoRoad.targetPoint is { isTask: true } goal && goal.MapId == MeVo.instance.mapId;
        TaskNavigator.Instance.flyType = 0;
        if (isSent && !WasOutside)
        {
            if (AutoRoad.isRoading && !AutoRoad.IsOnErrand) TaskUtil.DoTask(TaskUtil.m_CurrTask); // from here he may fly
        }
        else if (autoTaskId != 0 && !WasOutside) TaskUtil.AutoTask(autoTaskId, true);
        else if (isLedHere || !WasOutside && !AutoRoad.IsWhereSent) AppMap.HeroAi?.ResetAutoTaskTime(1);
    }

    private void Fun_6_1(INetData data)
    {
        var message = data.Read<TaskInfoMsg_6_1>();
        if (Refused(message.code)) return;
        Tasks.UpdateTaskInfo(message);
        TaskNavigator.Instance.UpdateNpcTaskEffect();
        MainView.Instance.InitTaskInfo();
        ChapterMode.Instance.UpdateTips();
    }

    private void Fun_6_2(INetData data)
    {
        var message = data.Read<TaskAcceptMsg_6_2>();
        if (Refused(message.code)) return;
        Tasks.UpdateTaskInfo(message);
        TaskNavigator.Instance.UpdateNpcTaskEffect();
        AppMap.HeroAi?.ResetAutoTaskTime(0);
        if (!MapMode.InStory) Begin(message.taskId);
        SoundMgr.Instance.PlayUIAudio(AcceptSound);
        ChapterMode.Instance.UpdateTips();
    }

    private void Begin(uint taskId)
    {
        if (StoryControl.Instance.PlayReceiveTaskStory(taskId, () => ReceiveTaskStoryCallback(taskId))) MainView.Instance.CloseView();
        else ReceiveTaskStoryCallback(taskId);
    }

    /// <summary>The first task of a type may come with a guide; the server's settings remember that it was shown.</summary>
    private static bool IntroduceType(uint taskId)
    {
        if (BaseDataMgr.instance.GetSysTaskVo(taskId) is not { talk: not WithoutIntroduction } row) return false;
        var (settings, type) = (SystemSettingMode.Instance, (uint)row.type);
        if (settings.AllSeting.ContainsKey(type) || !GuideScriptManager.Instance.TriggerGuide(type, GuideOnFirstOfType)) return false;
        settings.SetAllSystemSetting(type, GuideOnFirstOfType);
        return true;
    }

    private void Fun_6_3(INetData data)
    {
        var message = data.Read<TaskGiveUpMsg_6_3>();
        if (Refused(message.code)) return;
        TaskNavigator.Instance.showZhiXianTime(null, null, isStop: true);
        Tasks.UpdataTaskInfo(message);
    }

    private void Fun_6_4(INetData data)
    {
        var message = data.Read<TaskCommitMsg_6_4>();
        if (message.code == HandedInAlready || Refused(message.code) || Tasks.GetTaskVoById(message.taskId) is not { } task) return;
        Tasks.UpdateTaskInfo(message);
        if (task.IsMain)
        {
            TaskNavigator.Instance.UpdateNpcTaskEffect();
            ChapterMode.Instance.UpdateTips();
        }
        else
        {
            if (task.SubType == TaskSubType.zs) ViewManager.CloseAllView(false);
            ShowTaskReward(message.reward, task.type);
        }
        TaskUtil.DoCancelChangeBody();
        TaskSteps.Run(task.TaskId, HandIn.Confirmed);
        AppMap.HeroAi?.ResetAutoTaskTime(0);
        if (StoryControl.Instance.PlayFinishTaskStory(task.TaskId, () => FinishTaskStoryCallback(task.TaskId))) _finishTaskStoryPlaying = true;
        else GoOnAfter(task.TaskId);
        MainTrailer.Instance.UpdateTrailer();
    }

    private static void GoOnAfter(uint taskId)
    {
        if (!GuideScriptManager.Instance.TriggerGuide(taskId, GuideOnHandIn)) Tasks.AutoFindTask(false);
    }

    private void Fun_6_5(INetData data)
    {
        var message = data.Read<TaskTrackInfoMsg_6_5>();
        var (task, isReady) = (Tasks.GetTaskVoById(message.taskId), message.state == TaskVoFactory.Ready);
        var isCurrent = TaskUtil.m_CurrTask?.TaskId == message.taskId;
        if (isReady && (isCurrent || task is { IsMain: true })) // the hero goes on with it; for any other he hunts on
        {
            AppMap.HeroAi?.SetAi(false);
            AppMap.HeroAi?.SetHalfAi(false);
        }
        autoTaskId = 0;
        var stepBefore = TaskUtil.m_CurrTask?.NpcTalkNum ?? 0;
        Tasks.UpdateTaskTrack(message);
        if (task is { IsMain: true }) TaskNavigator.Instance.UpdateNpcTaskEffect();
        if (MapParser.Instance.MapVo is not { } map || task is { type: TaskType.SilkRoad } or { IsZhiXian: true }) return;

        var goesOn = isCurrent && (isReady || TaskUtil.m_CurrTask!.NpcTalkNum != stepBefore);
        if (map.type is not (MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP)) autoTaskId = message.taskId;
        else if (goesOn && !TaskUtil.m_IsNoAutoTask) TaskUtil.AutoTask(message.taskId, true);
        TaskUtil.m_IsNoAutoTask = false;
        Tasks.CreatConvoy(task);
        MainTrailer.Instance.UpdateTrailer();
    }

    private void Fun_6_6(INetData data) => Tasks.UpdateCanTakeList(data.Read<TaskVisibleMsg_6_6>());

    private void Fun_6_8(INetData data)
    {
        var message = data.Read<TaskFinishMsg_6_8>();
        if (Refused(message.code)) return;
        Tasks.OnQuicklyFinishTask(message);
        ShowTaskReward(message.reward, (TaskType)message.taskType);
    }

    private void Fun_6_9(INetData data) => Tasks.UpdateTaskLoopInfo(data.Read<TaskTaskCountMsg_6_9>().list);
    private void Fun_6_10(INetData data) => Refused(data.Read<TaskNpcTalkMsg_6_10>().code);
    private void Fun_6_20(INetData data) => DrawData = data.Read<TaskDrawRewardMsg_6_20>();
    private void Fun_6_21(INetData data) => Refused(data.Read<TaskGetDrawRewardMsg_6_21>().code);
    private void Fun_6_22(INetData data) => Refused(data.Read<TaskEnterTaskDungeonMsg_6_22>().code);

    /// <summary>A guild mate calls for help in the dungeon of a task.</summary>
    private void Fun_6_23(INetData data)
    {
        var call = data.Read<TaskTaskDungeonForHelpMsg_6_23>();
        if (Refused(call.code)) return;
        var text = Word("TaskControl_100", call.roleId, call.taskId, TaskUtil.NpcName(call.npcId));
        ChatMode.Instance.AddMsg(
            call.roleId, call.name, call.sex, call.job, call.lvl, call.vip, text, GuildChannel, call.customIcon, true, call.chatBeautify, call.photoFrame,
            call.chatBubble);
    }

    private void Fun_6_24(INetData data) => IfGranted(data.Read<TaskRefreshStarMsg_6_24>(), Tasks.UpdateTaskStar);
    private void Fun_6_25(INetData data) => Tasks.UpdateTaskTimes(data.Read<TaskFreeRefreshTimesMsg_6_25>());

    private void Fun_6_26(INetData data) => Refused(data.Read<TaskPlayActionMsg_6_26>().code);
    private void Fun_6_28(INetData data) => Tasks.UpdateTaskChapter(data.Read<TaskChapterMsg_6_28>().rewardList);
    private void Fun_6_29(INetData data) => IfGranted(data.Read<TaskGetChapterRewardMsg_6_29>(), message => Tasks.UpdateTaskChapter(message.id));
    private void Fun_6_30(INetData data) => Tasks.UpdateAwardsId(data.Read<TaskFunctionTrailerMsg_6_30>().list);
    private void Fun_6_31(INetData data) => IfGranted(data.Read<TaskFunctionTrailerRewardMsg_6_31>(), message => Tasks.rewardsId.Remove(message.id));
}
