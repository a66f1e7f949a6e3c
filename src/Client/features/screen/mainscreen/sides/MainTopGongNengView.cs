using static com.game.consts.UIGuideConst;

namespace com.game.module.main;

/// <summary>A row of shortcuts that takes the place of the player's bars and of the feature bar. No button opens it; scripts and guides do.</summary>
[InMain(MainPart.Menu), InTemplate(MainView.Template, "top_GongNenges")]
public sealed partial class MainTopGongNengView : BaseView<MainTopGongNengView>
{
    private readonly Pulse second = new();

    [Child] private Grid grid;

    private MenuButtons buttons = null!;

    protected override void Init() => buttons = new(MenuPlace.Menu, grid.Object);

    protected override void HandleAfterOpenView()
    {
        buttons.Refresh();
        grid.Reposition();
    }

    public override void OpenView()
    {
        if (gameObject == null) return;
        base.OpenView();
        MakeRoom(true);
    }

    public override void CloseView()
    {
        var wasOpen = IsOpened;
        base.CloseView();
        if (wasOpen) MakeRoom(false);
    }

    public override void Update()
    {
        if (!second.IsDue()) return;
        foreach (var button in buttons.All) button.ShowDot();
    }

    public void ShowView(bool bOpen)
    {
        if (bOpen) OpenView(); else CloseView();
    }

    public void OpenHdOrGnView(bool isHideAll)
    {
        ShowView(!isHideAll && !IsOpened);
        if (!IsOpened) return;
        MainTopRightView.Instance.mask.SetActive(true);
        AwaitClick();
    }

    /// <summary>The menu's own buttons and the player's portrait leave it open.</summary>
    public void GlobalClickHandler(SceneObject? obj)
    {
        if (!IsOpened) return;
        if (obj?.Parent == grid.Object) WhileOpen.After(0, AwaitClick);
        else if (obj != MainTopLeftView.Instance.btn_head.Object) CloseView();
    }

    public void setBtnStatus(bool state)
    {
        foreach (var button in buttons.All) button.Node!.SetActive(state);
    }

    // Shortcuts for scripts.
    public void MrifOnClick(SceneObject? go) => Instead(() => openByUIGuideID(UI_GUIDE_GROW_TASK));
    public void GongHuiOnClick(SceneObject? go) => Instead(() => openByUIGuideID(UI_GUIDE_GUILD));
    public void BagOnClick(SceneObject? go) => Instead(UI_GUIDE_GOODS);
    public void FabaoOnClick(SceneObject? go) => Instead(UI_GUIDE_TRUMP_MAIN);
    public void MountOnClick(SceneObject? go) => Instead(UI_GUIDE_MOUNT_ADVANCE);
    public void PaiMaiOnClick(SceneObject? go) => Instead(AUCTION_BUY_LIMIT);
    public void SkillOnClick(SceneObject? go) => Instead(UI_GUIDE_SKILL_NORMAl);
    public void ShangChengOnClick(SceneObject? go) => Instead(UI_GUIDE_SHANGCHENG_LIMIT);
    public void AlchemyOnClick(SceneObject? go) => Instead(UI_GUIDE_EQUIP);
    public void PaiHangOnClick(SceneObject? go) => Instead(UI_GUIDE_RANK);
    public void YingXiongBOnClick(SceneObject? go) => Instead(UI_GUIDE_ARENA);
    public void renWuIconOnClick(SceneObject? go) => openByUIGuideID2(UI_SHOW_PROPERTY);
    public void achievementOnClick(SceneObject? go) => openByUIGuideID2(UI_GUIDE_ACHIEVEMENT);
    public void WabaoClick(SceneObject? go) => DiggerModle.Instance.Request67_2();
    public void CallLoveClick(SceneObject? go) => LoveControl.Instance.CallLover();
    public void PersonalZoneOnClick(SceneObject? go) => LoveView.Instance.OpenView();

    private static void Instead(int guide) => Instead(() => openByUIGuideID2(guide));

    private static void Instead(Action open)
    {
        ViewManager.CloseAllView(false);
        open();
    }

    private void AwaitClick() => UIEvents.Clicks.Next = GlobalClickHandler;

    private static void MakeRoom(bool forMenu)
    {
        if (forMenu) MainParts.Close(MainPart.Buffs); else MainParts.Open(MainPart.Buffs);
        MainTopLeftView.Instance.ShowJuese(!forMenu);
        if (!forMenu) MainTopRightView.Instance.mask.SetActive(false);
        MainTopRightView.Instance.UpdateButtonOpenStatus(top: true, flyBtn: null, rePosition: true);
    }
}
