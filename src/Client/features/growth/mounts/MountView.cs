namespace com.game.module.Mount;

/// <summary>The mount window: the collection, the mounts for two, and the track. It stays hidden until both lists have come.</summary>
public sealed partial class MountView : WindowView<MountView>
{
    public const string Template = "UI/Mount/MountView.assetbundle";

    /// <summary>Any other number asks for the mounts for two.</summary>
    public const int AdvanceTab = 1, SingleTab = 2;

    private const float PageAfter = 0.2f;

    /// <summary>The collection is to choose the first mount that can grow.</summary>
    public bool isPointShow;

    [Child("function/menu_d")] private Toggle tgSingle;
    [Child("function/menu_s")] private Toggle tgDouble;
    [Child("function/menu_h")] private Toggle tgAdvance;
    [Child] private SceneObject single;
    [Child("double")] private SceneObject couple;
    [Child("Advance")] private SceneObject advance;

    private TabHost tabs = null!;
    private int MainType = AdvanceTab, SubType = MountSingleListView.InfoPage;
    private bool IsInit;

    public override string url => Template;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_MOUNT;

    private static MountMode Mode => MountMode.Instance;
    private static MountSingleListView List => MountSingleListView.Instance;

    /// <param name="SubType">For the collection: the guide id of the page that it is to show.</param>
    public void OpenView(int MainType, int SubType, bool isPointShow)
    {
        this.MainType = MainType;
        this.SubType = SubType;
        this.isPointShow = isPointShow;
        OpenView();
    }

    public void SetVisible()
    {
        if (!Mode.SingleMountDataReps || !Mode.DoubleMountDataReps) return;
        gameObject?.SetActive(true);
    }

    public void UpdateTips() => tabs.RefreshDots();

    [Guide(UIGuideConst.UI_GUIDE_MOUNT), Guide(UIGuideConst.UI_GUIDE_MOUNT_ADVANCE)]
    private static void Lead() => Instance.OpenView(AdvanceTab, MountSingleListView.InfoPage, false);

    [Guide(UIGuideConst.UI_MOUNT_EVOLVE), Guide(UIGuideConst.UI_MOUNT_TRAIN)]
    private static void LeadToPage(int guide, object? _) => Instance.OpenView(SingleTab, guide, false);

    /// <summary>The two lists are open as long as the window is, since it waits for them; their tabs only show and hide them.</summary>
    protected override void Init()
    {
        DoubleMountView.Instance.HostIn(couple);
        DoubleMountView.Instance.OpenView();
        List.HostIn(single);
        List.OpenView();
        var track = TabPage.Of<MountAdvanceView>(advance, static view =>
        {
            List.RaiseSelectChange();
            view.OpenView(MountAdvanceView.MountViewType.Advanced);
        });
        tabs = new(WhileOpen, null,
            new(tgSingle, TabPage.Of(single, ChooseFirstPage)) { Dot = static () => Mode.ShowTips },
            new(tgDouble, TabPage.Of(couple, List.RaiseSelectChange)),
            new(tgAdvance, track) { Allowed = HasMount, Dot = static () => MountAdvanceMode.Instance.ShowTips });
    }

    protected override void HandleAfterOpenView()
    {
        Mode.SingleMountDataReps = Mode.DoubleMountDataReps = false;
        MountControl.Instance.GetMountInfo();
        LoveControl.Instance.GetMountInfo();
        tabs.Show(MainType switch { SingleTab => tgSingle, AdvanceTab => tgAdvance, _ => tgDouble });
        gameObject!.SetActive(false);
    }

    protected override void HandleBeforeCloseView()
    {
        isPointShow = false;
        MountSingleListView.Existing?.CloseView();
        DoubleMountView.Existing?.CloseView();
    }

    private static bool HasMount()
    {
        if (MountAdvanceMode.Instance.WingAdvancedIdList is not []) return true;
        MessageManager.Show(Word("MountView_100"));
        return false;
    }

    private void ChooseFirstPage()
    {
        if (!IsInit) WhileOpen.After(PageAfter, () => List.initOpenTips(SubType));
        IsInit = true;
    }
}
