/*
 * Shows the ranking of couples page by page, with the rules, the time left and a button that leads
 * to marriage. AskServer asks for a page only when none has been merged yet, and AskForMore then
 * shows the merged list and serves as the rows' way to the next page. The clock runs apart from
 * this, once a second, on the contest held in RankMode. LoverRanksButton is the menu entry that
 * opens the view.
 */
namespace com.game.module.Ranks;

/// <summary>The contest of couples: who is closest, by what rules, and for how much longer.</summary>
public sealed partial class LoverTopListView : WindowView<LoverTopListView>
{
    private const int MarriageLevel = 40;

    [Child("task/left/tips/lab_tips")] private Label lab_tips;
    [Child("task/left/tipstime/time")] private Label lab_time;
    [Child("task/left/btn_marry")] private Button btn_marry;
    [Child("task/right/Scroll View/Grid")] private RowList rows;

    private readonly RankPages pages = new(RankMode.LOVER, isNormal: false);

    public override string url => "UI/TopList/LoverTopListView.assetbundle";
    public override int panelID => UIGuideConst.UI_LOVERTOPLIST;

    private static RankMode Mode => RankMode.Instance;

    protected override void Init() => btn_marry.onClick = _ => GoToMarry();

    protected override void AskServer()
    {
        if (pages.Merged == null) AskForMore();
    }

    protected override void HandleAfterOpenView()
    {
        UpdateTime();
        WhileOpen.Every(1, UpdateTime);
        // The rules are looked up by the panel's id; without a row the label keeps its text.
        if (BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)panelID) is { } feature) lab_tips.Text = feature.rules;
    }

    private void UpdateTime() =>
        lab_time.Text = Mode.LoverTopList.state == RankMode.NotBegun ? Word("LoverTopListView_100") : TimeUtil.GetCountdown(Mode.SecondsLeft(Mode.LoverTopList));

    private void AskForMore() => pages.AskForNext(WhileOpen, () =>
    {
        // At page 2 of 5 the rows are given AskForMore to call for more; at page 5 they are given
        // null, which ends the asking.
        if (pages.Merged is { } couples) rows.Show(couples.info, FillRow, couples.page < couples.pageSum ? AskForMore : null);
    });

    private static void FillRow(ListRow row, PRank entry)
    {
        row.Place(entry.pos, medal: "icon", number: "rank");
        row.Show("doublename", entry.role.Count > 1);
        // Only an entry with exactly one name fills this label; otherwise it is given null.
        row.Text("singlename", entry.role is [var only] ? Verbatim(only.name) : null);
        // An entry with fewer than two names stops here, and names after the second are not shown.
        if (entry.role is not [var one, var other, ..]) return;
        row.Text("doublename/name1", Verbatim(one.name));
        row.Text("doublename/name2", Verbatim(other.name));
    }

    private void GoToMarry()
    {
        // Level 40 itself is enough; below it the player gets a message and the view stays open.
        if (MeVo.instance.Level < MarriageLevel)
        {
            MessageManager.Show(Word("LoverTopListView_200"));
            return;
        }
        CloseView();
        TopListActivitiesView.Existing?.CloseView();
        MarryLifeView.Instance.OpenView();
    }
}

internal sealed class LoverRanksButton() : MenuButton(MenuEntry.btn_QingRen)
{
    /// <summary>
    /// All three must hold: a wild map, FirstMarry not set, and the ranking's own flag for showing
    /// the contest.
    /// </summary>
    protected override bool IsWanted => MapParser.Instance.IsWildMap && !MarryMode.Instance.FirstMarry && RankMode.Instance.m_IsShowTopMarryActivity;

    protected override void Open() => LoverTopListView.Instance.OpenView();
}
