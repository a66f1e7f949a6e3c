namespace com.game.module.Trump;

/// <summary>The pets: those that are owned, then those that can be made, then the rest.</summary>
[InTemplate(TrumpView.Template, "trump")]
public sealed class TrumpNewListView : CollectionList<TrumpNewListView>
{
    private const float PageAfter = 0.1f;

    private int type;

    public SysTrumpVo? m_CurSelectTrump => ((PetData?)Selected)?.Row;

    public override int panelID => UIGuideConst.UI_TRUMP_LIST_VIEW;

    protected override (int Evolve, int Train) Gates => (UIGuideConst.UI_TRUMP_EVOLVE, UIGuideConst.UI_TRUMP_TRAIN);
    protected override string PowerKey => "TrumpNewListView_100";
    protected override string DotName => "tips";

    protected override bool SeeksGrowth
    {
        get => TrumpView.Existing is { isPointShow: true };
        set => TrumpView.Existing?.isPointShow = value;
    }

    public static int CompareTrumpData(TrumpVo md1, TrumpVo md2) =>
        (md2.pTrump!.fightPoint, md2.sumTrain, md2.trumpId).CompareTo((md1.pTrump!.fightPoint, md1.sumTrain, md1.trumpId));

    /// <param name="type">The guide id of the page to begin with.</param>
    public void TryOpenView(int type)
    {
        this.type = type;
        OpenView();
    }

    public void UpdateTrumpList() => Rebuild();

    /// <summary>Does nothing: the whole list is built again when a pet changes.</summary>
    public void UpdateTrumpListById(uint id) { }

    /// <summary>For scripts: a row of the list.</summary>
    public SceneObject GetTrumpGridItem(int index) => ItemAt(index);

    public void initOpenTips() => ShowPage((type == Gates.Evolve || type == Gates.Train) && !OpenLevelLimitManager.CheckOpenState(type, false) ? InfoPage : type);

    protected override void HandleAfterOpenView()
    {
        if (!isInit) WhileOpen.After(PageAfter, initOpenTips);
        base.HandleAfterOpenView();
    }

    protected override void HandleBeforeCloseView() => RaiseSelectChange();

    protected override bool Glows(Collectible entry) => entry.hav || entry.CanMake;

    protected override IEnumerable<Collectible> Entries()
    {
        var owned = TrumpMode.Instance.AllTrumps.Order(Comparer<TrumpVo>.Create(CompareTrumpData)).Select(static pet => pet.SysTrump).OfType<SysTrumpVo>();
        var others = TrumpLogic.SysTrumps.Where(static row => !TrumpLogic.IsOwn(row) && !GameConfig.IsDisplayClose(row.id, DisplayCloseType.Pet));
        return owned.Concat(others.OrderByDescending(TrumpLogic.CanOwn)).Select(static row => new PetData(row));
    }

    protected override (TabPage, TabPage, TabPage) Pages() => (TabPage.Of<TrumpNewInfoView>(FindChild("trumpinfo")!),
        TabPage.Of<TrumpNewEvolveView>(FindChild("trumpevolve")!), TabPage.Of<TrumpNewTrainView>(FindChild("trumptrain")!));
}
