/*
 * Shows the best fighters, the player's own record and the guild's points on a bar with
 * milestones, and leads into the rift. AskServer sends three requests whose answers are kept in
 * GuildRiftMode, and Fill draws from there. ShowMilestones gives the bar and the RiftRewardInfo
 * rows the same highest point, so that the marks and the bar share one scale.
 */
namespace com.game.module.GuildRift;

/// <summary>The rift's window: the best fighters, the guild's points against its milestones, and the way in.</summary>
[Guide(UIGuideConst.UI_GUILD_RIFT)]
public sealed partial class GuildRiftView : GuildWindow<GuildRiftView>
{
    /// <summary>
    /// Hours is mere text; whether the start button works depends on RemainActTime.
    /// </summary>
    private const string Ink = "[5b3818]", Hours = "17:00-17:30";

    [Child] private Button btn_rank;
    [Child] private Button btn_start;
    [Child] private Button btn_reward;
    [Child("left/help")] private Button help;
    [Child("time")] private Label labTime;
    [Child("left/rank/myjf")] private Label labVisits;
    [Child("left/rank/ScrollView/Grid")] private RowList ranks;
    [Child("left/rank/myinfo/top")] private Label myPlace;
    [Child("left/rank/myinfo/name")] private Label myName;
    [Child("left/rank/myinfo/txt1")] private Label myScore;
    [Child("right/bar_count")] private ProgressBar bar;
    [Child("right/bar_count/thumb")] private Button thumb;
    [Child("right/Points")] private RowList milestones;

    public override string url => "UI/GuildRift/GuildRiftView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUILD_RIFT;
    public override bool IsShowMoney => true;

    /// <summary>
    /// Hides the Mode of the base class, which is the guild's, so that the name means the rift's
    /// mode throughout this class.
    /// </summary>
    private static new GuildRiftMode Mode => GuildRiftMode.Instance;

    protected override void Init()
    {
        help.onClick = _ => RulesView.instance.ShowWindow(panelID);
        btn_rank.onClick = static _ => GuildRiftRankView.Instance.OpenView();
        btn_reward.onClick = static _ => GuildRiftRewardView.Instance.OpenView();
        btn_start.onClick = static _ => MapMode.Instance.changeScene(MapTypeConst.GUILD_RIFT_MAP);
    }

    protected override void AskServer()
    {
        GuildRiftControl.Instance.RequestState();
        GuildRiftControl.Instance.RequestRiftInfo();
        GuildRiftControl.Instance.RequestRankSelf();
    }

    protected override void Fill()
    {
        // The window stays hidden until a record has come, so its unfilled labels are not seen. A
        // record held from an earlier opening shows at once.
        gameObject!.SetActive(Mode.RiftInfo != null);
        ShowRanks();
        if (Mode.RiftInfo is { } record) ShowRecord(record);
    }

    /// <summary>
    /// SelfRanks is null before its first answer, which gives an empty list here. The ranking
    /// arrives apart from the record, so it is drawn without waiting for one.
    /// </summary>
    private void ShowRanks() => ranks.Show(Mode.SelfRanks ?? [], static (row, fighter) =>
    {
        row.Place(fighter.rank, number: "top");
        row.Text("name", Verbatim(fighter.name));
        row.Text("txt1", fighter.score);
        row.Stripe();
    });

    private void ShowRecord(GuildRiftInfoMsg_103_2 record)
    {
        labTime.Text = ColorUtils.GetColorText(Ink, Word("GuildRiftView_100") + Hours);
        labVisits.Text = ColorUtils.GetColorText(Ink, $"{Word("GuildRiftView_200")}{record.num}/{record.max}");
        // Position 0 is shown as a word of its own, while 3 is shown as "3".
        myPlace.Text = record.pos == 0 ? Word("GuildRiftView_300") : $"{record.pos}";
        myName.Text = Verbatim(MeVo.instance.Name);
        myScore.Text = $"{record.score}";
        // This value comes with the answer to RequestState, not with the record being drawn.
        btn_start.isEnabled = Mode.RemainActTime != 0;
        ShowMilestones(record.guildScore);
    }

    private void ShowMilestones(uint guildScore)
    {
        // Rows of 0 points are dropped before Show, so they take no index and do not shift the
        // level names of the others.
        var rows = BaseDataMgr.instance.GetDataListByType<SysGuildRiftPointVo>().Where(static row => row.point != 0).ToList();
        // With no rows left, 1 stands in as the divisor, which keeps the division for the bar away
        // from zero.
        var maxPoint = rows.Count == 0 ? 1 : rows.Max(static row => row.point);
        milestones.Show(rows, (RiftRewardInfo mark, SysGuildRiftPointVo row) => mark.SetInfo(mark.Index, row.multi, row.point, maxPoint));
        // The cast comes before the division, as whole numbers would give 0 for anything below the
        // top: 300 of 1200 gives 0.25. A score beyond the last milestone gives more than 1.
        bar.Value = (float)guildScore / maxPoint;
        TipsManager.Instance.registTextTips(thumb, Word("GuildRiftView_400", guildScore), PopupRule.A_AutoRule);
    }
}

/// <summary>A milestone beside the bar of the guild's points.</summary>
public sealed class RiftRewardInfo : ListRow
{
    private const float startPosY = -25, length = 240;
    private static readonly string[] levelStr = ["GuildRiftView_500", "GuildRiftView_600", "GuildRiftView_700", "GuildRiftView_800", "GuildRiftView_900"];

    public void SetInfo(int index, uint multi, uint point, uint maxPoint)
    {
        // There are names for five levels; a sixth row would get an empty text instead of an index
        // error.
        Text("level", index < levelStr.Length ? Word(levelStr[index]) : "");
        Text("reward", Word("GuildRiftView_1000", multi));
        Text("point", point);
        // Moves the mark along Y alone, and X stays as laid out. With a top of 1200, a milestone
        // of 300 stands at -25 + 240 * 300 / 1200 = 35 and the top one at 215. The float length
        // comes first, so the division keeps its fraction.
        Transform.LocalPosition = Transform.LocalPosition with { Y = startPosY + length * point / maxPoint };
    }
}
