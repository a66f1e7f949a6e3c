namespace com.game.module.Camp;

/// <summary>The third tab of the hall: how the two camps stand, and all that can be done for one's own.</summary>
[InTemplate(CampView.Url, "action")]
public sealed partial class CampActionView : BaseView<CampActionView>
{
    private const int FewestRows = 5;

    [Child("lab_score/scoreA")] private Label scoreA;
    [Child("lab_score/scoreB")] private Label scoreB;
    [Child] private Label num;
    [Child] private Button btn_go;
    [Child("list/scrollview/grid")] private RowList list;

    private SceneObject? Elfhhhd;

    public override int panelID => UIGuideConst.UI_GUILD_CAMP_ACTION;

    public static string SideJobName(uint id) => CampMode.GetSideJob(id)?.name ?? "无";

    public static string GetCampGroup() => Camps.Mine switch { Camps.Sugar => "糖", Camps.Salt => "盐", _ => "无" };

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen<CampScoreInfoMsg_115_6>(CampMode.Instance, CampMode.UPDATE_CAMP_SCORE, HearScores);
        WhileOpen.Listen(ElfAdventureMode.Instance, (_, _, _) => Elfhhhd?.SetActive(CampView.ElvesHaveNews));
    }

    protected override void Init() => btn_go.onClick = static _ => Camps.OpenStore();

    protected override void AskServer()
    {
        CampControl.Instance.Send115_6();
        CampControl.Instance.Send115_30();
    }

    protected override void Fill() => num.Text = $"{CampMode.Instance.CampTick}";

    private void HearScores(CampScoreInfoMsg_115_6 scores)
    {
        Camps.ShowScores(scores.list, scoreA, scoreB);
        var open = BaseDataMgr.instance.GetDataListByType<SysSideActivityVo>().FindAll(static row => GameConfig.isFuncOpen((int)row.id));
        Elfhhhd = null;
        list.Show(Enumerable.Range(0, Math.Max(FewestRows, open.Count + 1)).Select(open.ElementAtOrDefault), Fill);
        list.ScrollToStartIfNew();
    }

    /// <param name="activity">None for a row that promises more to come.</param>
    private void Fill(ListRow row, SysSideActivityVo? activity)
    {
        var isElves = activity?.id == UIGuideConst.UI_ELFADVENTURE;
        row.Show("next", activity == null);
        row.Show("hhhd", isElves && CampView.ElvesHaveNews);
        if (isElves) Elfhhhd = row.FindChild("hhhd");
        row.Icon("icon", activity?.icon);
        row.Text("lab_name/lab_name1", activity?.name.ElementAtOrDefault(0));
        row.Text("lab_name2", activity?.name.ElementAtOrDefault(1));
        row.Text("lab_time", activity?.time_desc);
        row.Get<BoxCollider>("").Enabled = activity != null;
        row.OnClick(activity == null ? null : () => UIGuideConst.openByUIGuideID2((int)activity.id));
    }
}
