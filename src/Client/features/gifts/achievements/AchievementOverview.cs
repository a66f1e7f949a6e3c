/*
 * Lets the player browse achievements by type and group and claim them. Clicks change curType,
 * curSubType and isopenchildren, then Refresh calls Fill, which rebuilds the groups, the types and
 * the rows from AchievementMode. Claims go out through AchievementControl; the reply changes the
 * mode, whose UPDATE_ACHIEVE brings OnClaimed here. When nothing is left to claim, the parent view
 * moves on to the titles.
 */
namespace com.game.module.Achievements;

/// <summary>The types of achievement on the left, the chosen one unfolded into its groups; on the right what there is to achieve.</summary>
[InTemplate(AchievementView.Template, "overview")]
public sealed partial class AchievementOverview : BaseView<AchievementOverview>
{
    /// <summary>
    /// NO_TYPE also serves as the value of curSubType that means all groups.
    /// </summary>
    private const int NO_TYPE = 0, ShownOfAGroup = 7;

    /// <summary>Achievements of this type are done or not, whatever their group counts.</summary>
    private const int OnlyOnce = 3;

    [Child("itemKindView/types")] private RowList types;
    [Child("itemKindView/subType")] private RowList subTypes;
    [Child("right/grid")] private RowList rows;
    [Child] private Button btn_getAll;

    private readonly List<SysAchievementTypeVo> listType = BaseDataMgr.instance.GetDataListByType<SysAchievementTypeVo>();
    private readonly List<SysAchievementVo> all = BaseDataMgr.instance.GetDataListByType<SysAchievementVo>();
    private int curType, curSubType;
    private bool isopenchildren = true;
    private float topOfGroups;

    private static AchievementMode Mode => AchievementMode.Instance;

    /// <summary>What can be claimed, then what is ahead, then what was claimed. Of the first two a group shows seven.</summary>
    public static IEnumerable<SysAchievementVo> Listed(IEnumerable<SysAchievementVo> achievements)
    {
        Dictionary<int, int> shown = [];
        // False sorts before true, so claimable rows (false, false) come first, those ahead (true,
        // false) next and claimed ones (true, true) last, by id within each. Claimed rows pass
        // without being counted; of the others, the eighth in a group is dropped. The count goes
        // by subtype alone, so pass achievements of a single type.
        foreach (var one in achievements.OrderBy(static one => (!Mode.CanClaim(one), Mode.IsClaimed(one), one.id)))
            if (Mode.IsClaimed(one) || (shown[one.subtype] = shown.GetValueOrDefault(one.subtype) + 1) <= ShownOfAGroup) yield return one;
    }

    public void GetRewardAll()
    {
        // Covers all types, not just the chosen one, and sends nothing when there is nothing to
        // claim.
        if (all.FindAll(Mode.CanClaim) is [_, ..] due) AchievementControl.Instance.GetRewardAll(due.ConvertAll(static one => (ushort)one.id));
    }

    protected override void Init()
    {
        btn_getAll.onClick = _ => GetRewardAll();
        // Kept from the template because ShowTypes moves the groups on each fill and needs the
        // first position to count from.
        topOfGroups = subTypes.Transform.Y;
        curType = listType.FirstOrDefault()?.type ?? NO_TYPE;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, OnClaimed, AchievementMode.UPDATE_ACHIEVE);

    private void OnClaimed()
    {
        rows.ScrollToStartIfNew();
        if (!Mode.isViewTips) AchievementView.Instance.ShowTitles();
    }

    /// <summary>A second click folds the type up again.</summary>
    private void onTypeClick(int type)
    {
        // Another type unfolds whatever the state was. The same type flips it: open becomes
        // folded, and a third click opens it again.
        isopenchildren = type != curType || !isopenchildren;
        curType = type;
        curSubType = NO_TYPE;
        Refresh();
        // Done after Refresh, so that Count is that of the groups just shown.
        if (isopenchildren && subTypes.Count > 0) subTypes.ScrollTo(subTypes.Count - 1);
    }

    /// <summary>A second click shows all groups again.</summary>
    private void onSubType(int subtype)
    {
        curSubType = subtype == curSubType ? NO_TYPE : subtype;
        Refresh();
    }

    /// <summary>What there is to achieve of a type.</summary>
    public void ChangeRight(int type)
    {
        curType = type;
        Refresh();
    }

    private void Refresh()
    {
        Fill();
        rows.ScrollToStartIfNew();
    }

    protected override void Fill()
    {
        var ofType = all.FindAll(one => one.type == curType);
        // One row per group, named after the first achievement of that subtype in the table; a
        // folded type shows no groups.
        subTypes.Show(isopenchildren ? ofType.DistinctBy(static one => one.subtype) : [], (row, first) =>
        {
            row.Object.Name = $"{first.subtype}";
            row.Text("name", first.name);
            row.Show("select", first.subtype == curSubType);
            row.Show("tips", Mode.GroupOf(curType, first.subtype) is { doList: [_, ..] });
            row.OnClick(() => onSubType(first.subtype));
        });
        // Has to follow subTypes.Show, because the layout uses the number of groups.
        ShowTypes();
        btn_getAll.isEnabled = Mode.isViewTips;
        rows.Show(Listed(ofType.Where(one => curSubType == NO_TYPE || one.subtype == curSubType)), Fill);
    }

    /// <summary>The groups stand below their type, and push the later types down.</summary>
    private void ShowTypes()
    {
        // Distances between rows; y falls from 0 as the rows go down. With the first type unfolded
        // into 3 groups, the groups start at topOfGroups - 70, and the second type stands at -70 -
        // (44 * 3 + 4) = -206 from the pattern.
        const float typePitch = 70, groupPitch = 44;
        var y = 0f;
        types.Show(listType, (row, kind) =>
        {
            var isUnfolded = isopenchildren && kind.type == curType;
            row.Text("name", kind.name);
            row.Get<Sprite>("item/icon").SetItemIcon(kind.icon);
            row.Show("select", isUnfolded);
            row.Show("tips", Mode.Info?.list.Exists(group => group.type == kind.type && group.doList.Count > 0) == true);
            row.FindChild("arrow")!.Transform.LocalEuler = new(0, 0, isUnfolded ? 90 : -90);
            row.OnClick(() => onTypeClick(kind.type));
            row.Transform.Y = types.Pattern!.Transform.Y + y;
            y -= typePitch;
            // Only the unfolded type places the groups and makes room for them.
            if (!isUnfolded) return;
            subTypes.Transform.Y = topOfGroups + y;
            y -= groupPitch * subTypes.Count + 4;
        });
    }

    private static void Fill(ListRow row, SysAchievementVo one)
    {
        var (canClaim, isClaimed) = (Mode.CanClaim(one), Mode.IsClaimed(one));
        var needed = one.type == OnlyOnce ? 1 : one.condition;
        // Claimable and claimed rows show as full, even if the group's count has run past them:
        // with a condition of 100 and a count of 120 the label says 100/100. A row still ahead
        // shows the count, such as 40/100, and one of the OnlyOnce type 0/1.
        var done = canClaim || isClaimed ? needed : one.type == OnlyOnce ? 0L : Mode.GroupOf(one.type, one.subtype)?.n ?? 0;
        row.Text("name", one.name);
        // Measures the name as printed, so the text must be set first.
        row.Get<Sprite>("item").Width = (int)row.Get<Label>("name").PrintedSize.X + 38;
        row.Text("desc", one.dec);
        // The cast keeps 40/100 at 0.4; whole division would give 0.
        row.Get<ProgressBar>("slider").Value = (float)done / needed;
        row.Text("slider/label", $"{done}/{needed}");
        row.Text("reward", one.reward);
        // The bonus is written only when attr has exactly two entries, the attribute and its
        // amount.
        row.Text("att", one.attr is [var attribute, var bonus] ? $"[9d7354]{VoUtils.GetRoleAttr((int)attribute)}[-] [5b3818]+{bonus}" : null);
        row.Show("isGet", isClaimed);
        row.Show("btnGet", canClaim);
        row.OnClick("btnGet", () => AchievementControl.Instance.GetReward((uint)one.id));
    }
}
