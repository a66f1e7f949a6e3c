namespace com.game.module.Trump;

/// <summary>The treasure window: the track, the collection, and the list with the formations.</summary>
public sealed partial class TrumpView : WindowView<TrumpView>
{
    public const string Template = "UI/Trump/TrumpView.assetbundle";
    public const int AdvanceTab = 1, TreasureTab = 2, ListTab = 3;

    /// <summary>The collection is to choose the first treasure that can grow.</summary>
    public bool isPointShow;

    [Child("function/advance")] private Toggle tag_advance;
    [Child("function/pet")] private Toggle tag_trump;
    [Child("function/list")] private Toggle tag_list;
    [Child("Advance")] private SceneObject advance;
    [Child] private SceneObject trump, trumplist;
    [Child("tips/skillTips")] private SceneObject skillTips;

    private TabHost tabs = null!;
    private bool _isFullUI;
    private int MainType = AdvanceTab, subType = 1;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_TRUMP_MAIN;
    public override bool IsFullUI => _isFullUI;
    public override bool IsShowMoney => true;

    /// <summary>How far a model is moved up in a showcase.</summary>
    public static int ModelDisplayYOffset(uint id) => id == 199 ? -52 : 0;

    public static float ModelDisplayScale(uint id) => id is 200 or 201 ? 1.5f : 1;

    /// <param name="SubType">For the collection: the guide id of the page that it is to show.</param>
    public void OpenView(bool isFullUI, int MainType, int SubType, bool isPointShow)
    {
        _isFullUI = isFullUI;
        this.MainType = MainType;
        subType = SubType;
        this.isPointShow = isPointShow;
        OpenView();
    }

    public void UpdateTips() => tabs.RefreshDots();

    /// <summary>Guides find none on the window itself.</summary>
    public Button? GetGuideButton() => null;

    protected override void Init()
    {
        TrumpListView.Instance.tipGo = skillTips;
        tabs = new(WhileOpen, null,
            new(tag_advance, TabPage.Of<TrumpAdvanceView>(advance)) { Allowed = HasBegun, Dot = static () => TrumpMode.Instance.CheckTrumpAdvanceTips() },
            new(tag_trump, TabPage.Of<TrumpNewListView>(trump, view => view.TryOpenView(subType))) { Dot = TrumpLogic.checkNeedTips },
            new(tag_list, TabPage.Of<TrumpListView>(trumplist)));
    }

    protected override void HandleAfterOpenView() =>
        tabs.Show(MainType == ListTab || TrumpListView.Instance.WantsFormations ? tag_list : MainType == TreasureTab ? tag_trump : tag_advance);

    protected override void HandleBeforeCloseView()
    {
        TrumpSkillTips.Instance.clear();
        isPointShow = false;
    }

    [Guide(UIGuideConst.UI_GUIDE_TRUMP_MAIN)]
    private static void Lead()
    {
        TrumpListView.Instance.SetOpenViewNav(TrumpListViewNav.allpet);
        Instance.OpenView(false, AdvanceTab, 1, false);
    }

    [Guide(UIGuideConst.UI_TRUMP_EVOLVE)]
    private static void LeadToEvolving() => Instance.OpenView(false, TreasureTab, UIGuideConst.UI_TRUMP_EVOLVE, false);

    [Guide(UIGuideConst.UI_TRUMP_TRAIN)]
    private static void LeadToTraining() => Instance.OpenView(false, TreasureTab, UIGuideConst.UI_TRUMP_TRAIN, false);

    [Guide(UIGuideConst.UI_TRUMP_LIST_VIEW)]
    private static void LeadToList() => Instance.OpenView(false, ListTab, 1, false);

    private static bool HasBegun()
    {
        if (TrumpMode.Instance.Stage == 0) MessageManager.Show(Word("RoleView_3000"));
        return TrumpMode.Instance.Stage != 0;
    }
}
