namespace com.game.module.Copy;

/// <summary>The chapter map: chapters at the left, the three difficulties at the top, and a card for each point. It lives in <see cref="CopyView"/>.</summary>
[InTemplate(CopyView.Template, "CopyPointView1")]
public sealed partial class CopyPointView1 : BaseView<CopyPointView1>
{
    private static readonly ButtonEffect.Look BoxGlow = new("30018", Name: "30018");

    [Child("panelTop/btn_close")] private Button btnClose;
    [Child("panelTop/zhangjiename/Grid")] private RowList chapters;
    [Child("panelTop/jiangli/box")] private Button box;
    [Child("panelTop/jiangli/box/background")] private SceneObject closedBox;
    [Child("panelTop/jiangli/box/hightlight")] private SceneObject emptyBox;
    [Child("panelTop/jiangli/box/star/Label")] private Label stars;
    [Child("panelBottom/buttons/btn_pt")] private Toggle tabCommon;
    [Child("panelBottom/buttons/btn_jy")] private Toggle tabElite;
    [Child("panelBottom/buttons/btn_kn")] private Toggle tabHard;

    private CopyType selectCopyType;
    private uint selectSectionId, selectCopyTypeId, selectMapId;

    /// <summary>The next opening is for a point that has been chosen.</summary>
    private bool bscbar;

    /// <summary>It has yet to be brought into view.</summary>
    private bool isNewChoice;

    /// <summary>For the tutorial: the details are to start it.</summary>
    public bool needGuide;

    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_JUQINGFUBEN;

    /// <summary>The points of the chosen chapter and difficulty; none before there is a choice.</summary>
    public uint[]? idList => selectCopyTypeId == 0 ? null : DungeonTree.Below(selectCopyTypeId);

    private static CopyPointMode Mode => CopyPointMode.Instance;

    private Toggle[] Tabs => [tabCommon, tabElite, tabHard];

    /// <summary>The last chapter that the player's level has opened; the first at least.</summary>
    private static uint sectionIDMax =>
        DungeonTree.Chapters.TakeWhile(static id => DungeonTree.Row(id)?.lvl <= MeVo.instance.Level).LastOrDefault(DungeonTree.Chapters.FirstOrDefault());

    /// <summary>Chooses a point for the next opening, whatever its difficulty.</summary>
    public void show(uint copyId, bool showArrow)
    {
        selectCopyType = GetTypeByCopyId(copyId);
        selectMapId = copyId;
        bscbar = true;
    }

    public void show(CopyType copyType, bool showArrow)
    {
        if (!bscbar)
        {
            selectCopyType = copyType;
            selectMapId = 0;
        }
        bscbar = false;
        OpenView();
    }

    public uint getIdBySectionAndCopyType(uint section, CopyType copyType) => section == uint.MaxValue ? 0 : DungeonTree.NodeOf(section, copyType);

    public CopyBoxAwardStatus GetBoxStatus(uint copyTypeId) => Mode.BoxStatusOf(copyTypeId);

    public CopyType GetTypeByCopyId(uint copyId) => copyId == 0 ? CopyType.Common : (CopyType)DungeonTree.PlaceOf(DungeonTree.Above(copyId));

    public uint GetSectionByCopyId(uint copyId) => DungeonTree.Above(DungeonTree.Above(copyId));

    protected override void Init()
    {
        btnClose.onClick = _ => CloseOnClick();
        box.onClick = _ => StarRewardView.Instance.OpenView(selectCopyTypeId);
        foreach (var (index, tab) in Tabs.Index())
            tab.OnChange.Add(() =>
            {
                if (tab.Value && (CopyType)index != selectCopyType) SwitchCopyType((CopyType)index);
            });
        InitButtons();
    }

    protected override void HandleAfterOpenView()
    {
        foreach (var (index, tab) in Tabs.Index()) tab.Value = (CopyType)index == selectCopyType;
        if (selectMapId != 0) Pick(GetSectionByCopyId(selectMapId), selectMapId); else Pick(FirstInSight);
    }

    protected override void HandleBeforeCloseView() => MainBottomLeftView.RoleLocked = false;

    private static void CloseOnClick()
    {
        CopyView.Instance.CloseView();
        ClickEventHandler.HitMapPoint = true;
    }

    /// <summary>Only chapters that have the difficulty are listed.</summary>
    private List<uint> ListedChapters => [.. DungeonTree.Chapters.Where(id => DungeonTree.NodeOf(id, selectCopyType) != 0)];

    private uint FirstInSight => ListedChapters.Contains(sectionIDMax) ? sectionIDMax : ListedChapters.FirstOrDefault();

    private void SwitchCopyType(CopyType type)
    {
        selectCopyType = type;
        Choose(FirstInSight);
    }

    private void Choose(uint chapter, uint point = 0)
    {
        Pick(chapter, point);
        Fill();
    }

    private void Pick(uint chapter, uint point = 0)
    {
        selectSectionId = chapter;
        selectCopyTypeId = chapter == 0 ? 0 : DungeonTree.NodeOf(chapter, selectCopyType);
        selectMapId = point != 0 ? point : idList?.FirstOrDefault() ?? 0;
        isNewChoice = true;
    }

    protected override void Fill()
    {
        UpdateZhangjie();
        UpdateStarAwards();
        ShowPoints();
        if (!isNewChoice) return;
        isNewChoice = false;
        if (chapters.Selected >= 0) chapters.ScrollTo(chapters.Selected);
        arrows.AutoMoveAppointedPosion(cards.Selected < 2 ? 0 : cards.Selected + 1); // from the third on, the chosen card stands first
    }

    private void UpdateZhangjie()
    {
        var listed = ListedChapters;
        chapters.Show(listed, (row, id) =>
        {
            var (chapter, isOpen) = (DungeonTree.Row(id), id <= sectionIDMax);
            row.Text("name", chapter?.name);
            row.Text("lvl", isOpen ? Word("CopyPointView1.Chapter", DungeonTree.PlaceOf(id) + 1)
                : LanguageManager.WithUnit($"{chapter?.lvl}", "CopyPointView1_400"));
            row.Icon("bg", isOpen ? "anniu7" : "anniu6_hui");
            row.Show("lock", !isOpen);
            row.Show("tips", GetBoxStatus(DungeonTree.NodeOf(id, selectCopyType)) == CopyBoxAwardStatus.Enough);
            row.Get<BoxCollider>("").Enabled = isOpen;
            row.OnClick(() => Choose(id));
        });
        chapters.Selected = listed.IndexOf(selectSectionId);
    }

    public void UpdateStarAwards()
    {
        if (!isInited) return;
        var status = GetBoxStatus(selectCopyTypeId);
        var mayClaim = status == CopyBoxAwardStatus.Enough;
        stars.Text = $"X{Mode.getSectionTotalStars(selectCopyTypeId)}";
        emptyBox.SetActive(status == CopyBoxAwardStatus.Get);
        closedBox.SetActive(status != CopyBoxAwardStatus.Get);
        closedBox.Get<ScaleTween>()!.Enabled = mayClaim;
        box.Object.GetOrAdd<ButtonEffect>().Set(mayClaim && CopyDetailView.Existing is not { IsOpened: true }, BoxGlow);
        foreach (var (index, tab) in Tabs.Index()) tab.FindChild("tips")!.SetActive(Mode.HasBoxToClaim((CopyType)index));
    }
}
