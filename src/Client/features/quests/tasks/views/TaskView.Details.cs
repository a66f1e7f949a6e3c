namespace com.game.module.Tasks;

// The right side of the quest log, and its buttons.
public sealed partial class TaskView
{
    [Child("window/right")] private SceneObject rightGo;
    [Child("window/right/name")] private Label txtTaskName;
    [Child("window/right/title1")] private Label title1;
    [Child("window/right/txt1")] private Label txt1;
    [Child("window/right/offer")] private SceneObject offer;
    [Child("window/right/offer/txt2")] private Label txt2;
    [Child("window/right/offer/txt3")] private Label txt3;
    [Child("window/right/snacksNum")] private Label snacksNum;
    [Child("window/right/reward")] private SceneObject reward;
    [Child("window/right/reward/grid")] private RewardStrip rewardGrid;
    [Child("window/right/stage")] private ModelStage stage;
    [Child("window/right/btn_go")] private Button btnGo;
    [Child("window/right/btn_giveup")] private Button btnGiveup;
    [Child("window/right/btn_one")] private Button btn_one;
    [Child("window/right/btn_QuickFinish")] private Button btn_QuickFinish;

    public void ShowTaskDetails(TaskVo taskVo)
    {
        ShowButtons(mayGiveUp: isTakenTog && !taskVo.IsOfALine, mayHurry: isTakenTog && taskVo.SysDailyTask is { finish: true });
        ShowRewards(isTakenTog ? TaskRewards.Of(taskVo) : []);
        snacksNum.Text = "";
        ShowWhom(taskVo);
        if (isTakenTog)
        {
            txtTaskName.Text = TaskUtil.GetTaskTypeDesc(taskVo, AddSuffix: true, addDesc: false);
            title1.Text = Word("TaskView_200");
            txt1.Text = TaskUtil.GetTaskDescribe(taskVo);
            return;
        }
        var npc = BaseDataMgr.instance.GetNpcVoById(taskVo.TargetNpcId);
        var level = Tasks.GetTaskTypeOpenLv(taskVo.type);
        txtTaskName.Text = TaskUtil.GetTaskTypeDesc(taskVo.type, AddSuffix: true, addDesc: false);
        title1.Text = Word("TaskView_400");
        txt1.Text = npc != null ? $"[5b3818]{npc.name}[-]" : Word("TaskView_700") + taskVo.TargetNpcId;
        txt2.Text = "[5b3818]" + (taskVo.type == TaskType.Guild ? Word("TaskView_800") : "")
            + Word("TaskView_900", MeVo.instance.Level < level ? $"[FF0001]{level}[-]" : $"[5b3818]{level}[-]");
        txt3.Text = taskVo.SysDailyTask?.desc ?? taskVo.SysTaskVo?.name ?? "";
    }

    private void InitDetails()
    {
        btnGo.onClick = txt1.Object.GetOrAdd<UIWidgetContainer>().onClick = OnBtnGoClick;
        btnGiveup.onClick = OnBtnGiveupClick;
        btn_one.onClick = OnClickBtnOne;
        btn_QuickFinish.onClick = OnQuickFinishClick;
    }

    private void ShowDetails()
    {
        rightGo.SetActive(selectTask != null);
        noneGo.SetActive(selectTask == null && !isTakenTog); // there, an empty page is no news
        offer.SetActive(!isTakenTog);
        if (selectTask is { sysDailyTaskVo: { } daily }) ShowActivity(daily);
        else if (selectTask != null) ShowTaskDetails(selectTask);
    }

    private void ShowActivity(SysDailyTaskVo daily)
    {
        var (id, level) = (daily.unikey, OpenLevelLimitManager.GetOpenLevel((int)daily.unikey));
        var activity = BaseDataMgr.instance.Find<SysDailyActivityVo>(id);
        txtTaskName.Text = activity?.name ?? daily.name;
        title1.Text = Word("TaskView_200");
        txt1.Text = daily.desc;
        txt2.Text = Word(MeVo.instance.Level < level ? "TaskView_1900" : "TaskView_2000") + level;
        txt3.Text = activity?.des ?? "";
        snacksNum.Text = Word("TaskView.DoneToday", RecordOf(id)?.count ?? 0);
        ShowButtons(mayGiveUp: false, mayHurry: false);
        ShowRewards(isTakenTog ? Rewards.OfIds((uint[])[GoodsConst.EXP_GOODS_ID, GoodsConst.GOLD_GOODS_ID]) : []);
        stage.ShowNpc(null);
    }

    private void ShowButtons(bool mayGiveUp, bool mayHurry)
    {
        btnGiveup.SetActive(mayGiveUp);
        btn_one.SetActive(mayHurry);
        btn_QuickFinish.SetActive(mayHurry);
    }

    private void ShowRewards(List<PGoodsSimple> rewards)
    {
        reward.SetActive(rewards.Count > 0);
        rewardGrid.Show(rewards);
    }

    /// <summary>Whom the task leads to: its monster, or its NPC.</summary>
    private void ShowWhom(TaskVo task)
    {
        var tables = BaseDataMgr.instance;
        stage.Object.SetActive(true);
        if (TaskUtil.TraceOf(task) is { Kind: TaskAction.MONSTER } hunt && tables.getSysMonsterVo(hunt.Target) is { } prey)
            stage.ShowMonster(prey.res, prey.print);
        else stage.ShowNpc(tables.GetNpcVoById(task.TargetNpcId) ?? tables.GetNpcVoById(task.SysTaskVo?.npcEnd ?? 0));
    }

    private void OnBtnGoClick(SceneObject? go)
    {
        if (selectTask is { sysDailyTaskVo: not null } activity)
        {
            ExperienceMode.Instance.OpenExperieItem((int)activity.TaskId);
            return;
        }
        TaskUtil.ChooseTask(selectTask, CloseView);
    }

    private void OnBtnGiveupClick(SceneObject? go)
    {
        var taskId = selectTask!.TaskId;
        WhileOpen.Ask(Word("TaskView_1200"), () => Tasks.GiveUpTask(taskId));
    }

    private void OnClickBtnOne(SceneObject? go)
    {
        var finish = new QuickFinish(selectTask!);
        var (question, command) = Brooms.Held > 0
            ? (Word("TaskView_1800"), ConfirmCommands.TaskQuickFinishUseItem)
            : (Word("TaskView_1700", QuickFinish.DiamondsARound), ConfirmCommands.TaskQuickFinishUseDiam);
        WhileOpen.Ask(question, () =>
        {
            finish.Send(QuickFinish.Once);
            TaskUtil.m_CurrTask = finish.Task;
        }, tick: command).While(finish.IsThisRound());
    }

    private void OnQuickFinishClick(SceneObject? go)
    {
        var finish = new QuickFinish(selectTask!);
        if (!finish.BroomsSuffice) finish.AskToPayForAll();
        else WhileOpen.Ask(
            Word("TaskView_1100", finish.RoundsLeft, finish.LoopName), () => finish.Send(QuickFinish.All), tick: "TaskQuickFinishAllUseItem").While(finish.IsThisRound());
    }
}
