namespace com.game.module.FightAwake;

/// <summary>The page on which the fight spirit is raised. It begins with the stage that is called into fights.</summary>
[InTemplate(FightAwakeNewView.Template, "FightAwakeView")]
public sealed partial class FightAwakeView : BaseView<FightAwakeView>
{
    [Child] private SceneObject desc;
    [Child("advanced/new/zhanlisprite/zhanli")] private Label power;
    [Child("advanced/new/attr/Grid")] private SceneObject attributeGrid;
    [Child("advanced/new/advance")] private SceneObject advance;
    [Child("advanced/new/advance/stars")] private Grid starGrid;
    [Child("advanced/new/advance/rbt")] private SceneObject rbt;
    [Child("advanced/new/advance/full")] private SceneObject full;
    [Child("advanced/new/advance/ahead")] private SceneObject ahead;
    [Child("advanced/new/none")] private SceneObject none;

    private AdvanceBox box = null!;
    private AttributeRows attributes = null!;
    private SpiritStars stars = null!;

    /// <summary>The stage reached, or the first while there is none. None until the page has been filled.</summary>
    private TrackStage? present;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override int panelID => UIGuideConst.UI_HUANLING;

    private static FightAwakeMode Mode => FightAwakeMode.Instance;
    private static bool HasBegun => Mode.Now.Stage != 0;
    private static TrackState Shown => HasBegun ? Mode.Now : TrackState.First;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, box.Stop, FightAwakeMode.UPDATE_FIGHT_SPIRIT_STOPAUTO);
        WhileOpen.Listen(Mode, box.GoOn, FightAwakeMode.UPDATE_FIGHT_SPIRIT_ADVANCE);
        WhileOpen.StopWithLink(box.Stop);
    }

    protected override void AskServer() => FightAwakeControl.Instance.AdvanceInfo();

    /// <summary>The page is dropped with its window; leaving the tab is no occasion for the warning.</summary>
    public override void Clear()
    {
        if (present is { Expires: true } stage && Mode.Now is { Wish: > 0 } now)
            AdvancewishvaluetipsView.Instance.OpenView((int)now.Wish, stage.WishCap(now.Star), now.WishEnds, Mode.OpenPanel);
        base.Clear();
    }

    protected override void Init()
    {
        box = new CompanionBox(rbt, Mode, new("WingView_1600", "WingView_1700", "WingView_2000"));
        attributes = new(attributeGrid);
        stars = new(starGrid);
        WireBrowsing();
    }

    protected override void HandleAfterOpenView()
    {
        stars.LoadGlows(WhileOpen);
        WhileOpen.Every(1, box.ShowExpiry);
    }

    protected override void HandleBeforeCloseView() => box.Stop();

    protected override void Fill()
    {
        desc.SetActive(StormDayMode.Instance.IsOpenById(Mode.Traits.Feast));
        if (Mode.m_CurFightSpiritInfo == null || Mode.StageAt(Shown.Stage) is not { } stage) return;
        var level = present == null ? Chosen : present.Level < stage.Level ? viewed + 1 : viewed;
        present = stage;
        power.Text = $"{Mode.Power}";
        box.Show(stage);
        ShowPassives();
        Browse(level);
    }

    private void ShowAttributes(TrackStage reached, TrackStage shown)
    {
        var (pairs, isAhead) = (reached.Attributes(Shown.Star), shown.Level > reached.Level);
        attributes.Show(pairs, Mode.RowsAt(reached));
        attributes.ShowNext(isAhead ? Mode.RowsAt(shown) : []);
        attributes.ShowGains(pairs, isAhead ? [] : TrackSum.Gains(reached, Mode.StageAt(reached.Level - 1), Shown.Star, Shown.Wish), "WingView_900");
    }

    /// <summary>Only the stage reached can be advanced; of the others the stars tell.</summary>
    private void ShowProgress(TrackStage reached, TrackStage shown)
    {
        none.SetActive(reached.Level == Mode.LastStage);
        advance.SetActive(reached.Level != Mode.LastStage);
        rbt.SetActive(shown.Level == reached.Level);
        full.SetActive(shown.Level < reached.Level);
        ahead.SetActive(shown.Level > reached.Level);
        stars.Show(shown.StarIcons, lit: shown.Level < reached.Level ? shown.StarIcons : shown.Level > reached.Level ? 0 : Shown.Star - 1);
    }
}
