namespace com.game.module.Survive;

/// <summary>The rules, the player's record and the ranking. It shows when the ranking has come.</summary>
[Guide(UIGuideConst.UI_SURVIVE_COPY)]
public sealed partial class SurviveDungeonEnterView : WindowView<SurviveDungeonEnterView>
{
    [Child("scrollView/grids")] private RowList grids;
    [Child("tips")] private Label labelTips;
    [Child("bestTime")] private Label labelBestTime;
    [Child("timesLeft")] private Label labelTimesLeft;
    [Child] private Button btnEnter;

    public override string url => "UI/SurviveDungeon/SurviveDungeonEnterView.assetbundle";
    public override int panelID => UIGuideConst.UI_SURVIVE_COPY;

    private static SurviveDungeonMode Mode => SurviveDungeonMode.Instance;

    protected override void Init() => btnEnter.onClick = onEnter;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, updateRank, SurviveDungeonMode.UPDATE_RANK);
        gameObject!.SetActive(false);
        labelTips.Text = BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)panelID)?.rules ?? "";
    }

    protected override void AskServer()
    {
        SurviveDungeonControl.Instance.GetInfo();
        SurviveDungeonControl.Instance.GetRank();
    }

    protected override void Fill() => updateInfo();

    public void updateInfo()
    {
        labelBestTime.Text = $"{Mode.BestTime}s";
        labelTimesLeft.Text = $"{Math.Max((long)Mode.TimesFree - Mode.EnterTimes, 0)}";
    }

    public void updateRank()
    {
        gameObject!.SetActive(true);
        grids.Show(Mode.ListRank, static (row, entry) =>
        {
            row.Stripe();
            row.Text("rank", entry.pos);
            row.Text("name", Verbatim(entry.name));
            row.Text("time", $"{entry.record}s");
        });
    }

    public static void onEnter(SceneObject? go)
    {
        if (Mode.HasFreeCount()) Enter();
        else Lifetimes.Map.Ask(
            Word("SurviveDungeonEnterView_100", DungeonTree.Price(PriceConst.SURVIVE_DUNGEON_COST, int.CreateSaturating(Mode.EnterTimes - Mode.TimesFree))), Enter);

        static void Enter() => MapMode.Instance.changeScene(MapTypeConst.ID_SURVIVE_DUNGEON);
    }
}
