/*
 * Runs the window: five tabs over one board and one list. Init builds the tabs once,
 * HandleAfterOpenView picks one from the panel id, and OnSubViewChange switches winType and
 * subView, on which the list, the board and the drag code depend. Changes in SoulStarMode arrive
 * through the listeners of RegisterUpdateHandler and refresh the tab, the list or the materials.
 * Closing clears the tabs and the chosen materials and lets a postponed sort be made up.
 */
using static com.game.consts.UIGuideConst;
using static com.game.module.StarSoul.SoulStarMode;

namespace com.game.module.StarSoul;

/// <summary>
/// The value less 1 is the index into toggles, panels, Hints and views, so a new kind has to be
/// added to all of them in the same order.
/// </summary>
public enum WindowType { soulStar = 1, soulStarRefine, soulStarStren, soulStarFumo, soulStarCarve }

/// <summary>The window of the star souls. Its five tabs share the board on the left and the list on the right, which are the window's own.</summary>
public sealed partial class SoulStarView : WindowView<SoulStarView>
{
    public const string Template = "UI/SoulStar/SoulStarView.assetbundle";
    private const int Tabs = 5;

    private static readonly string[] Hints = ["SoulStarView_400", "SoulStarView_500", "SoulStarView_600", "SoulStarView_700", "SoulStarView_800"];

    [Child("left/ckb_{0}", Tabs, From = 1)] private Toggle[] toggles;
    [Child("panel{0}", Tabs, From = 1)] private SceneObject[] panels;
    [Child("rightList/label")] private Label hint;

    /// <summary>
    /// Also the third entry of views; it has a field of its own because the material code calls
    /// updateMaterials on it.
    /// </summary>
    private readonly SoulStarStren strengthening = new();
    private SoulStarTab[] views = [];
    private SoulStarTab? subView;
    private TabHost tabs = null!;
    private uint byPanelId = UI_SOUL_STAR;

    public override string url => Template;
    public override bool IsShowMoney => true;
    public override int panelID => UI_SOUL_STAR;

    public WindowType winType { get; private set; }

    private static SoulStarMode Mode => SoulStarMode.Instance;

    /// <summary>The other tabs work on a place.</summary>
    private bool WorksOnSoul => subView is SoulWorkTab;

    public void OpenViewByPanelId(uint panelId)
    {
        // Set before opening, since HandleAfterOpenView reads it. It is not reset, so a later
        // plain OpenView leads to the same tab.
        byPanelId = panelId;
        OpenView();
    }

    public override void CloseView()
    {
        SoulStarTipsView.Existing?.CloseView();
        base.CloseView();
    }

    public override void RegisterUpdateHandler()
    {
        // A tab that works on a place gets null and has to find its place by itself.
        WhileOpen.Listen(Mode, () => subView?.updateView(WorksOnSoul ? curSelectedGoods : null), UPDATE_SOUL_STAR_VIEW, UPDATE_SOUL_STAR_EQUIP);
        WhileOpen.Listen(Mode, FollowBag, UPDATE_SOUL_STAR_BAG);
        WhileOpen.Listen(Mode, clearMaterials, SOUL_STAR_STREN);
        WhileOpen.Listen<PGoods>(Mode, UPDATE_SOUL_STAR_LOCK, FollowLock);
    }

    public override void Update() => (subView as SoulWorkTab)?.UpdateAutoRefine();

    protected override void Init()
    {
        ToggleOf(WindowType.soulStarCarve).SetActive(GameConfig.isFuncOpen(UI_SOUL_CARVE));
        views = [new SoulStarEmb(), new SoulStarRefine(), strengthening, new SoulStarFumo(), new SoulStarCarve()];
        foreach (var (view, panel) in views.Zip(panels))
        {
            view.parentView = this;
            view.buildView(panel);
            // Hidden until chosen; OnSubViewChange shows one tab and hides just the one before it.
            view.Hide();
        }
        tabs = new(WhileOpen, null, [.. Enum.GetValues<WindowType>().Select(kind => new Tab(ToggleOf(kind), new(() => OnSubViewChange(kind))))]);
        InitList();
        Mode.UpdateFilterType(0);
        updateList();
    }

    protected override void HandleAfterOpenView()
    {
        // The ids do not follow the names of the tabs: UI_SOUL_STAR leads to soulStarRefine and
        // UI_SOUL_REFINE to soulStarStren, while an id not listed, UI_SOUL_STREN among them, leads
        // to soulStar.
        tabs.Show(ToggleOf(byPanelId switch
        {
            UI_SOUL_STAR => WindowType.soulStarRefine,
            UI_SOUL_REFINE => WindowType.soulStarStren,
            UI_SOUL_FUMO => WindowType.soulStarFumo,
            UI_SOUL_CARVE => WindowType.soulStarCarve,
            _ => WindowType.soulStar,
        }));
        WhileOpen.Every(1, ShowDots, first: 0);
    }

    protected override void HandleBeforeCloseView()
    {
        Mode.clearEquipInfos();
        strenMaterials.Clear();
        foreach (var view in views) view.Clear();
        // Lowered so that souls arriving later are sorted at once again; ResetSort then sees to a
        // sort that was put off.
        Mode.isOpenRefineView = false;
        ResetSort();
    }

    [Guide(UI_SOUL_STAR), Guide(UI_SOUL_REFINE), Guide(UI_SOUL_STREN), Guide(UI_SOUL_FUMO), Guide(UI_SOUL_CARVE)]
    private static void Lead(int guide, object? _) => Instance.OpenViewByPanelId((uint)guide);

    private Toggle ToggleOf(WindowType kind) => toggles[(int)kind - 1];

    /// <summary>
    /// Reads winType, so on a change of tab it must run after winType is set.
    /// </summary>
    private bool ResetSort() => Mode.resetSort(winType == WindowType.soulStarStren, winType == WindowType.soulStarFumo, winType == WindowType.soulStarCarve);

    private void OnSubViewChange(WindowType kind)
    {
        SoulStarTipsView.Existing?.CloseView();
        Frame(false);
        // Must come before subView changes, or the old tab would stay visible.
        subView?.Hide();
        winType = kind;
        subView = views[(int)kind - 1];
        Mode.isOpenRefineView = kind == WindowType.soulStarRefine;
        ShowBoard(kind != WindowType.soulStarCarve);
        hint.Text = Word(Hints[(int)kind - 1]);
        // Chooses the slot rather than its soul, which still comes from the old tab's list.
        // updateList refills the slot and RefreshTab then reads the soul from it.
        if (WorksOnSoul) Select(items[0]);
        ResetSort();
        // Before updateList, so that Fill draws no marks for materials that have been dropped.
        clearMaterials();
        updateList();
        subView.Show();
        RefreshTab();
    }

    private void RefreshTab()
    {
        if (WorksOnSoul) updateRefineGoods();
        else subView?.updateView(null);
    }

    private void ShowDots()
    {
        // Asked anew each second while the window is open, the first time at once. The soulStar
        // tab gets no dot here.
        ToggleOf(WindowType.soulStarRefine).SetActive("tips", Mode.ShowSoulStarRefineHHHd());
        ToggleOf(WindowType.soulStarStren).SetActive("tips", Mode.ShowStarStrenHHHd());
        ToggleOf(WindowType.soulStarFumo).SetActive("tips", Mode.ShowStarFuMoHHHd());
        ToggleOf(WindowType.soulStarCarve).SetActive("tips", Mode.ShowStarCarveHHHD());
    }
}
