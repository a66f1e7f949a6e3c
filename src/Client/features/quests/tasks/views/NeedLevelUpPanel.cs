namespace com.game.module.Tasks;

/// <summary>Tells which level the main line waits for, and where experience is to be had; once the story is told, also what else there is.</summary>
public sealed partial class NeedLevelUpPanel : WindowView<NeedLevelUpPanel>
{
    /// <summary>Its sources are all that an evening can be spent with.</summary>
    private const uint AfterTheStory = 2;

    private const int HighestLevel = 999, AnyLevel = 10000, Lesson = 42, ExperienceLoop = TaskModel.TypeGates + (int)TaskType.Exp;

    [Child] private Label msg;
    [Child("main/grid")] private RowList grid;

    private int needLv = AnyLevel;

    public override string url => "UI/LevelUp/NeedLevelUpPanel.assetbundle";

    public void ShowPanel(int needLv)
    {
        this.needLv = needLv;
        OpenView();
    }

    /// <summary>The way is not open yet, or it is a loop whose rounds are used up.</summary>
    public static bool CheckIsEnd(int lvl, int tasktype, int id, int time) =>
        MeVo.instance.Level < lvl || tasktype != 0 && TaskModel.Instance.AcceptsOf((TaskType)tasktype) >= time;

    public List<GuideSourceItemVO> GetGoodsData(uint type) =>
    [
        .. from way in StringUtils.GetArrayStringToInt2(BaseDataMgr.instance.GetDataById<SysGuideProduct>(type)?.guide_to ?? "")
        where way.Length >= 2
        select new GuideSourceItemVO((uint)way[0], way[1]) { parm1 = way.ElementAtOrDefault(2), parm2 = way.ElementAtOrDefault(3) },
    ];

    protected override void Init()
    {
        if (!LocalVarManager.GetBool(LocalVarConst.NEED_LEVEL_UP_PANEL_OPEN)) GuideScriptManager.Instance.BeginScript(Lesson);
        LocalVarManager.SetBool(LocalVarConst.NEED_LEVEL_UP_PANEL_OPEN, true);
    }

    protected override void HandleAfterOpenView()
    {
        var isStoryTold = needLv is > HighestLevel and not AnyLevel;
        msg.Text = isStoryTold ? $"{Word("NeedLevelUpPanel.Told")}{ColorConst.GreenText(Word("NeedLevelUpPanel.Else"))}："
            : needLv > HighestLevel ? $"{Word("NeedLevelUpPanel_200")}{ColorConst.GreenText(Word("NeedLevelUpPanel_300"))}："
            : $"[ff0000]{RoleRebornMode.GetRebornAndLv(needLv)}{Word("NeedLevelUpPanel_500")}{Word("NeedLevelUpPanel_100")}";
        grid.Show([.. isStoryTold ? GetGoodsData(AfterTheStory) : [], .. GetGoodsData(GoodsConst.EXP_GOODS_ID)], Fill);
    }

    [Guide(UIGuideConst.UI_NEEDLEVELUP)]
    private static void ShowForAnyLevel() => Instance.ShowPanel(AnyLevel);

    private void Fill(ListRow row, GuideSourceItemVO way)
    {
        var gate = BaseDataMgr.instance.GetDataById<SysGuideLimitVo>(way.id) ?? new();
        row.Text("name", gate.name);
        row.Text("lvl", RoleRebornMode.GetRebornAndLv(gate.lvl) + Word("NeedLevelUpPanel_600"));
        for (var star = 1; star <= TaskModel.TASK_MAX_STAR; star++) row.Icon($"stars/{star}", star <= way.star ? "star04" : "star03");
        row.Get<Button>("btn_go").isEnabled = TaskModel.DailyRow(way.id) is { } daily ? !CheckIsEnd(gate.lvl, daily.type, gate.ID, (int)daily.number)
            : way.id == ExperienceLoop ? TaskModel.Instance.HaveExeTask : MeVo.instance.Level >= gate.lvl;
        row.OnClick("btn_go", way.id == ExperienceLoop ? GoToLesson : () => CommonMode.Instance.OpenPanel((int)way.id));
    }

    private void GoToLesson()
    {
        if (TaskModel.Instance.GetTaskNavigatorList().Find(static task => task.type == TaskType.Exp) is not { } lesson)
        {
            MessageManager.Show(Word("NeedLevelUpPanel_400"));
            return;
        }
        TaskNavigator.Instance.ShowGuide(false);
        TaskUtil.ChooseTask(lesson, CloseView);
    }
}
