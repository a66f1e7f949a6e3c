/*
 * Shows the titles as a scrolling list, with the current title, the next one and the points
 * towards it above. Init builds one row per title, once; Fill then only changes texts and
 * visibility. The upgrade button sends CallLvlUp, and when the new level arrives UPDATE_LVL
 * scrolls the list to it.
 */
namespace com.game.module.Achievements;

/// <summary>The ladder of titles, and how many points the next one takes.</summary>
[InTemplate(AchievementView.Template, "title")]
public sealed partial class AchievementTitleView : BaseView<AchievementTitleView>
{
    private const int LevelsAhead = 7;

    [Child] private Button rule;
    [Child("top/titleIcon")] private Label current;
    [Child("top/tetleTxt")] private SceneObject noTitle;
    [Child("top/nextTxt")] private Label next;
    [Child("top/towards")] private SceneObject towards;
    [Child("top/btn_up")] private Button btn_up;
    [Child("top/exp_progress")] private ProgressBar progress;
    [Child("top/exp_progress/label")] private Label points;
    [Child("arrow")] private UIArrowScrollMove arrows;
    [Child("arrow/list")] private SceneObject list;
    [Child("arrow/list/grid")] private ItemAsynCreater itemList;
    [Child("arrow/item")] private SceneObject pattern;

    private readonly List<SysAchievementTitleVo> titles = BaseDataMgr.instance.GetDataListByType<SysAchievementTitleVo>();

    private static AchievementMode Mode => AchievementMode.Instance;

    protected override void Init()
    {
        rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_GUIDE_ACHIEVEMENT);
        btn_up.onClick = static _ => AchievementControl.Instance.CallLvlUp();
        // The template must be set before the rows are added, and the rows must exist before
        // arrows.Init takes the list.
        itemList.itemTemplete = pattern;
        foreach (var title in titles) setItemData(itemList.Add(null), title);
        arrows.Init(list, itemList);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, MoveToTitle, AchievementMode.UPDATE_LVL);
        // Also on opening, since the level may have changed while the view was closed.
        MoveToTitle();
    }

    protected override void Fill()
    {
        updateFameData();
        updateFameLvlInfo();
    }

    private void MoveToTitle() => arrows.AutoMoveAppointedPosion(MeVo.instance.AchieveLvl);

    private static string NameOf(SysAchievementTitleVo? title) => title == null ? "" : ColorUtils.GetEquipColor(title.color, title.title_name);

    private static void setItemData(SceneObject row, SysAchievementTitleVo title)
    {
        row.Name = $"{title.lvl}";
        row.Get<Label>("txt")!.Text = NameOf(title);
        // Each entry of att is a pair: the attribute's id, then the value to print.
        row.Get<RowList>("grid")!.Show(title.att, static (line, pair) =>
        {
            line.Text("name", PlayerConst.getPropertyNameById((PropertyConst)pair[0], false) + ":");
            line.Text("value", pair[1]);
        });
    }

    /// <summary>
    /// The bar stops at 1 while the label keeps the real numbers: 150 points for a cost of 120 fill
    /// the bar and read 150/120. Without a next title the bar is full and a fixed word replaces the
    /// numbers.
    /// </summary>
    private void updateFameData()
    {
        (progress.Value, points.Text) = AchievementMode.NextTitle?.achievement is { } cost
            ? (Math.Min(1, (float)Mode.MyPoint / cost), $"{Mode.MyPoint}/{cost}")
            : (1, Word("FameView_100"));
        // The same test governs the button and its "hhhd" child, so both follow whether the points
        // suffice.
        btn_up.isEnabled = Mode.isTitleTips;
        btn_up.SetActive("hhhd", Mode.isTitleTips);
    }

    private void updateFameLvlInfo()
    {
        var level = MeVo.instance.AchieveLvl;
        foreach (var (index, row) in itemList.itemList.Index())
        {
            // Index 0 is the first title, so index level is the next one. At level 2, rows 0 to 8
            // are shown, and "suo" is on from row 2.
            row.SetActive(index < level + LevelsAhead);
            row.Find("suo")!.SetActive(index >= level);
        }
        // Needed after the rows were shown or hidden, so that the grid is laid out for those now
        // visible.
        itemList.Reposition();
        // At level 0 the index is -1; ElementAtOrDefault then gives null and NameOf an empty text,
        // while noTitle is shown instead.
        current.Text = NameOf(titles.ElementAtOrDefault(level - 1));
        next.Text = NameOf(AchievementMode.NextTitle);
        noTitle.SetActive(level == 0);
        towards.SetActive(level < Mode.AchieveLvlMax);
        btn_up.SetActive(level < Mode.AchieveLvlMax);
    }
}
