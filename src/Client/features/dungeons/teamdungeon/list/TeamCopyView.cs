namespace com.game.module.TeamDungeon;

/// <summary>The team's page of the dungeon window: a tab for each group, and a card for each of its dungeons.</summary>
[InTemplate(CopyMainView.Template, "TeamCopyView")]
public sealed partial class TeamCopyView : BaseView<TeamCopyView>
{
    /// <summary>From this card on, the list scrolls to the one that was chosen last time.</summary>
    private const int FirstToScrollTo = 2;

    private static readonly Color LockedInk = Color.Bytes(62, 59, 57);

    [Child("num")] private Label labTime;
    [Child("tip")] private Label labTip;
    [Child("zan")] private Label zanNum;
    [Child("btn_SingleMatch")] private Button btnSingleMatch;
    [Child("btn_MultiMatch")] private Button btnMultiMatch;
    [Child] private Button btn_singleEnter;
    [Child("scrollView")] private SceneObject copyListScrollView;
    [Child("scrollView/grid")] private RowList _itemList;
    [Child("left/panel/grid")] private RowList tabList;
    [Child("arrow")] private UIArrowScrollMove ScrollArrow;

    private TeamCopyItem? selectCopyItem;

    /// <summary>The dungeon that was chosen last, also in an earlier window; 0 for none.</summary>
    [OfPlayer] public static int selectCopyId { get; set; }

    public override int panelID => UIGuideConst.UI_GUIDE_TEAMCOPY;

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    private IEnumerable<TeamCopyItem> Cards => Enumerable.Range(0, _itemList.Count).Select(index => (TeamCopyItem)_itemList[index]);

    public override void OpenView()
    {
        if (!IsOpened || TeamCopyMatchView.Existing is not { IsOpened: true }) base.OpenView();
    }

    public void ClickSelectItem(TeamCopyItem item)
    {
        ChangeSelectItem(item);
        ScrollArrow.AutoMoveAppointedPosion(item.Index + 1);
    }

    public void CloseOnClick(SceneObject? go) => CloseView();

    protected override void Init()
    {
        btnSingleMatch.onClick = SingleMatchOnClick;
        btn_singleEnter.onClick = OnSingleEnter;
        btnMultiMatch.onClick = MultiMatchOnClick;
        ScrollArrow.InitForRows(copyListScrollView, _itemList);
    }

    protected override void AskServer() => Mode.GetTeamCopyInfo();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, UpdateItemList, TeamCopyMode.UPDATE_TEAMCOPY_INFO);
        TeamEntry.FollowMatching(WhileOpen);
        if (TeamCopyMatchView.Existing is { IsOpened: true } room) room.OpenView();
    }

    private void UpdateItemList() => ChangeGroup(Mode.group);

    /// <summary>A group stays locked until the player has the level of its first dungeon.</summary>
    private void ResetTab() => tabList.Show(Mode.dungeonDic.OrderBy(static pair => pair.Key), (tab, pair) =>
    {
        var (group, first) = (pair.Key, pair.Value[0].id);
        var name = BaseDataMgr.instance.GetDataById<SysTeamDungeonVo>(first)?.group_name;
        var isOpen = Mode.lvEnough(first, out _);
        tab.Text("label", name);
        tab.Text("hightlight/label", name);
        tab.Show("hightlight", group == Mode.group);
        tab.Icon("background", isOpen ? "anniu7" : "anniu6_hui");
        tab.Get<Label>("label").Color = isOpen ? Color.White : LockedInk;
        tab.Get<BoxCollider>("").Enabled = isOpen;
        tab.OnClick(() => ChangeGroup(group));
    });

    private void ChangeGroup(int group)
    {
        Mode.group = group;
        ResetTab();
        if (!Mode.dungeonDic.TryGetValue(group, out var dungeons)) return;
        _itemList.Show(dungeons, static (TeamCopyItem card, PTeamDungeon dungeon) => card.Set(dungeon));
        labTime.Text = $"[9d7354]{Word("TeamCopyView_500")}[-][5b3818]{Mode.remainTime}/{Mode.maxTime}[-]";
        AutoSelectItem();
    }

    private void AutoSelectItem()
    {
        var remembered = Cards.FirstOrDefault(static card => card.TeamCopyVo.id == selectCopyId);
        if (remembered == null) selectCopyId = 0;
        ChangeSelectItem(remembered ?? Cards.FirstOrDefault(static card => card.IsOpen));
        ScrollArrow.AutoMoveAppointedPosion(remembered?.Index >= FirstToScrollTo ? remembered.Index + 1 : 0);
    }

    private void ChangeSelectItem(TeamCopyItem? item)
    {
        selectCopyItem?.Selected(false);
        selectCopyItem = item is { IsOpen: true } ? item : null;
        if (selectCopyItem is not { TeamCopyVo: var row }) return;
        selectCopyItem.Selected(true);
        selectCopyId = row.id;
        Mode.group = row.group;
    }

    protected override void Fill()
    {
        labTip.Text = Mode.IsDoubleTime ? $"[675446]{DifferentManager.instance.GetTeamCopyDoubleText()}[-]" : DifferentManager.instance.GetTeamCopyDoubleText2();
        if (Mode.zanNum == 0) return;
        zanNum.Object.SetActive(true);
        zanNum.Text = $"[FFFFFF]{Mode.zanNum}[-]{Word("TeamCopyView_600")}";
    }
}
