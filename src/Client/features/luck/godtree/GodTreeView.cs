/*
 * Draws the tree, its progress and the two watering buttons from what GodTreeMode holds. Opening
 * asks the server for the player's tree, and the mode's updates then reach OnUpdate, which
 * refreshes the reward rows. Fill redraws the left half and is left to the base class to call.
 * ShowFreeWatering runs from Fill and also each second, since the wait for a free watering moves
 * on without any message.
 */
namespace com.game.module.GodTree;

/// <summary>The tree and its watering. The other part of the class lists the rewards of its levels.</summary>
[Guide(UIGuideConst.UI_GodTree)]
public sealed partial class GodTreeView : WindowView<GodTreeView>
{
    /// <summary>
    /// The scale of the tree at level 0; it reaches 1 at the top level.
    /// </summary>
    private const float Sapling = 0.55f;

    [Child("left/time")] private Label time;
    [Child("left/tree")] private SceneObject picture;
    [Child("left/nowgradelvl")] private Label nowgradelvl;
    [Child("left/progress")] private ProgressBar progress;
    [Child("left/progress/txt")] private Label progressText;
    [Child("left/cost")] private Label cost;
    [Child("left/freetips")] private Label freetips;
    [Child("left/btn_one")] private Button btn_one;
    [Child("left/btn_one/costone")] private Label costone;
    [Child("left/btn_one/type")] private SceneObject currency;
    [Child("left/btn_one/hhhd")] private SceneObject freeDot;
    [Child("left/btn_ten")] private Button btn_ten;
    [Child("left/btn_ten/costten")] private Label costten;
    [Child("left/nowAward")] private RewardStrip nowAward;

    public override string url => "UI/GodTree/GodTreeView.assetbundle";
    public override int panelID => UIGuideConst.UI_GodTree;
    public override bool IsShowMoney { get => true; set { } }

    private static GodTreeMode Mode => GodTreeMode.Instance;
    private static int Level => Mode.pGodTreeInfo?.lvl ?? 0;
    /// <summary>
    /// Levels count from 0, so a list of 11 has top level 10. An empty list gives -1.
    /// </summary>
    private static int TopLevel => Mode.pGodTreeDatalist.Count - 1;
    private static PGodtreeLvl? nowlvlinfo => Mode.pGodTreeDatalist.Find(static level => level.lvl == Level);

    protected override void Init()
    {
        btn_one.onClick = _ => AskToWater(GodTreeControl.Once);
        btn_ten.onClick = _ => AskToWater(GodTreeControl.TenTimes);
        ScrollArrow.autoHideBtn = false;
        ScrollArrow.InitForRows(scrollView, rightList);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, OnUpdate);

    protected override void AskServer() => GodTreeControl.Instance.requestPGodtreeInfo();

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Every(1, ShowFreeWatering);
        UpdateRight();
    }

    /// <summary>The answer to a watering does not tell when the next free one comes.</summary>
    private void AskToWater(byte times) => WhileOpen.Choose(Word("GodTreeView_700"), () =>
    {
        if (Mode.pGodTreeData is not { } tree) return;
        GodTreeControl.Instance.requestPGodtreeWater(tree.id, times);
        // No answer has been handled yet, so IsFree still tells how things stood before this
        // watering. If it was free, the tree is asked for again to get the new waiting time.
        if (Mode.IsFree) GodTreeControl.Instance.requestPGodtreeInfo();
    }, tick: "GODTREE_WATER");

    private void OnUpdate(object sender, int code, object? param)
    {
        // The code is tested too, because up keeps its value until the next watering. Updates
        // without a level gain redraw the rows and do not move the list under the player's hand.
        if (code == GodTreeMode.UPDATE_CODE_3 && Mode.up) UpdateRight();
        else ShowLevels();
    }

    protected override void Fill()
    {
        WhileOpen.CountDown(time, Deadline.At(Mode.activityOverTime),
            static left => left < 1 ? Word("GodTreeView_600") : Word("GodTreeView_500", TimeUtil.GetTimeDdHhmmss(left)));
        // Stands before the return below, so that the free watering is shown even while the tree
        // or its level is unknown.
        ShowFreeWatering();
        if (nowlvlinfo is not { } level || Mode.pGodTreeInfo is not { } tree) return;
        nowgradelvl.Text = Word("GodTreeView_300", tree.lvl);
        // With top level 10, level 5 gives 0.55 + 0.45 * 0.5 = 0.775. The cast prevents
        // whole-number division, and Max keeps a tree with a single level from dividing by zero.
        picture.Transform.LocalScale = new(float.Lerp(Sapling, 1, (float)tree.lvl / Math.Max(1, TopLevel)));
        progressText.Text = $"{tree.exp}/{level.expSum}";
        // A level that needs no experience shows a full bar instead of dividing by zero.
        progress.Value = level.expSum == 0 ? 1 : (float)tree.exp / level.expSum;
        cost.Text = Word("GodTreeView_200", level.cost);
        costten.Text = Word("GodTreeView_1100", level.cost * 10);
        // The buttons go only when the top level is full: at 499/500 they stay, at 500/500 they
        // are hidden.
        var canGrow = tree.lvl != TopLevel || tree.exp != level.expSum;
        btn_one.SetActive(canGrow);
        btn_ten.SetActive(canGrow);
        nowAward.Show(level.waterReward);
    }

    private void ShowFreeWatering()
    {
        // After the event ends a stored free watering no longer counts, so the text falls to the
        // last of the three cases.
        var isInStore = Mode.HasFreeWatering && !Deadline.At(Mode.activityOverTime).IsOver;
        var isFree = isInStore && Mode.IsFree;
        freeDot.SetActive(isFree);
        freetips.Text = isFree ? Word("GodTreeView_900")
            : isInStore ? Word("GodTreeView_800") + TimeUtil.GetTimeHhmmss(Deadline.At(Mode.FreeCountTime).SecondsLeft)
            : Word("GodTreeView_1000");
        if (nowlvlinfo is not { } level) return;
        costone.Text = Word(isFree ? "GodTreeView_1200" : "GodTreeView_1100", level.cost);
        currency.SetActive(!isFree);
    }
}
