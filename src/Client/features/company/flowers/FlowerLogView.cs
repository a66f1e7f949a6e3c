namespace com.game.module.Flowers;

/// <summary>What the player has been given, by kind, and what the player gave.</summary>
[Guide(UIGuideConst.UI_FLOWERLOG)]
public sealed partial class FlowerLogView : WindowView<FlowerLogView>
{
    [Child("top/rank_ml")] private Button btnRank;
    [Child("top/rank_week")] private Button btnRankWeek;
    [Child("top/my_num")] private Label txtMyNum;
    [Child("tab/{0}", 5, From = 1)] private Toggle[] toggles;
    [Child("list/grid")] private RowList listFlowerItem;

    private TabHost tabs = null!;

    public override string url => "UI/Flower/FlowerLogView.assetbundle";
    public override int panelID => UIGuideConst.UI_FLOWERLOG;
    public override bool IsShowMoney => true;

    private static FlowerMode Mode => FlowerMode.Instance;

    public void UpdateFlowerItem()
    {
        listFlowerItem.Show(Mode.dictFlowerLog.GetValueOrDefault(Mode.logType), static (FlowerLogItem row, PFlowerLog entry) => row.SetItemInfo(entry),
            more: Mode.page < Mode.totalPage ? CheckRequest : null);
    }

    /// <summary>The player has come to the end of the list.</summary>
    public void CheckRequest()
    {
        if (Mode.page < Mode.totalPage) Ask((byte)(Mode.page + 1));
    }

    protected override void Init()
    {
        btnRank.onClick = static _ => TopListView.Instance.OpenView(RankMode.CHARM, true);
        btnRankWeek.onClick = static _ => TopListView.Instance.OpenWeekRank();
        tabs = new(WhileOpen, null, [.. toggles.Select((toggle, index) => new Tab(toggle, new(() => FlowerTabChange(LogType.flower9 + (byte)index))))]);
    }

    /// <summary>At the opening, the first tab asks. What has come stays, as the player may be reading further on.</summary>
    protected override void AskServer()
    {
        if (tabs.Open != null && !Mode.dictFlowerLog.ContainsKey(Mode.logType)) Ask(1);
    }

    protected override void HandleAfterOpenView() => tabs.Show(0);

    protected override void Fill()
    {
        txtMyNum.Text = $"{Mode.MyFlowerCount}";
        UpdateFlowerItem();
    }

    private void FlowerTabChange(LogType kind)
    {
        listFlowerItem.Clear();
        listFlowerItem.ScrollToStartIfNew();
        Mode.ClearDictFlowerLog();
        Mode.logType = (byte)kind;
        Ask(1);
    }

    private static void Ask(byte page) => FlowerControl.Instance.request11(Mode.logType, page);
}
