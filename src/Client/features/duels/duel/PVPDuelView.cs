namespace com.game.module.Duel;

/// <summary>The duel's lobby. It stays open through a fight, and the next match is sought as long as it does.</summary>
[Guide(UIGuideConst.UI_GUIDE_PVPDUEL)]
public sealed partial class PVPDuelView : WindowView<PVPDuelView>
{
    private const uint MopUpPrice = 4712;
    private const int FirstRows = 4, MoreRows = 10, MostDots = 3;

    [Child] private Button btn_start, btn_mopup;
    [Child("btn_mopup/cost/cost")] private Label mopUpCost;
    [Child] private SceneObject matching;
    [Child("matching/btn_cel")] private Button btnCancel;
    [Child("matching/time")] private Label matchTime;
    [Child] private MatchFound matchOk;
    [Child] private ModelStage model;
    [Child("right/btn_setpet")] private Button btnSetPet;
    [Child("right/group/{0}", 4, From = 1)] private TrumpContainer[] FightTrumpObjs;
    [Child("longhu/btn_go")] private Button btnStore;
    [Child("longhu/btn_jl")] private Button btnRewards;
    [Child("longhu/btn_kfph")] private Button btnCrossRank;
    [Child("longhu/panel/list")] private RowList topList;
    [Child("longhu/more")] private Button more;
    [Child("longhu/num")] private Label cards;
    [Child("longhu/myjf")] private Label myScore;
    [Child("longhu/mypm")] private Label myRank;

    /// <summary>A fight has changed the record.</summary>
    public bool needUpdateInfo;

    public override string url => "UI/PvpDuel/PVPDuelView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_PVPDUEL;
    public override bool IsCloseCantrol => false;

    private static PVPDuelMode Mode => PVPDuelMode.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, DataUpdated);
        WhileOpen.Listen(MapMode.Instance, matchOk.Hide, MapMode.CHANGE_MAP);
    }

    public override void DataUpdated(object sender, int code)
    {
        switch (code)
        {
            case PVPDuelMode.UPDATE_MY_PVP: ShowRecord(); break;
            case PVPDuelMode.UPDATE_MATCH: matching.SetActive(true); break;
            case PVPDuelMode.UPDATE_MATCH_CANCEL: matching.SetActive(false); break;
            case PVPDuelMode.UPDATE_DRAGONCARD: cards.Text = $"{Mode.DragonCard}"; break;
            case PVPDuelMode.UPDATE_ISOPEN: ShowOpen(); break;
            case PVPDuelMode.UPDATE_MATCH_OK:
                matching.SetActive(false);
                matchOk.Show(Mode.EnemyJob, Mode.EnemyName);
                break;
        }
    }

    public override void Update()
    {
        if (!needUpdateInfo || gameObject is not { ActiveInWorld: true }) return;
        needUpdateInfo = false;
        Mode.ApplyMyPVPInfo();
        model.ShowHero();
    }

    public override void OnReConnect() => CloseView();

    protected override void Init()
    {
        btn_start.onClick = static _ => MapMode.LeaveFor(static () => Mode.ApplyMatch(true));
        btn_mopup.onClick = static _ => MapMode.LeaveFor(PVPDuelControl.Instance.StartMatchingTos);
        btnCancel.onClick = static _ => Mode.ApplyMatch(false);
        btnSetPet.onClick = static _ => OpenFormations();
        btnStore.onClick = static _ => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreShopConst.StoreType.SHOPTYPE_PVPDUEL);
        btnRewards.onClick = static _ => PVPDuelRankView.Instance.OpenView();
        btnCrossRank.onClick = static _ => PVPDuelRankCrossView.Instance.OpenView();
        more.onClick = _ => ShowMore();
        mopUpCost.Text = $"{BaseDataMgr.instance.GetDataById<SysPriceVo>(MopUpPrice)?.diam[0]}";
        FightTrumpObjs.Empty();
    }

    /// <summary>Whoever has read on among the best keeps his place.</summary>
    protected override void AskServer()
    {
        if (topList.Count <= FirstRows) Mode.ApplyMyPVPInfo();
    }

    protected override void HandleAfterOpenView()
    {
        model.ShowHero();
        ShowOpen();
        ShowRecord();
        WhileOpen.Every(1, ShowDots, first: 0);
    }

    protected override void HandleBeforeCloseView() => Mode.ApplyMatch(false);

    private static void OpenFormations()
    {
        TrumpListView.Instance.SetOpenViewNav(TrumpListViewNav.group);
        TrumpView.Instance.OpenView(false, TrumpView.AdvanceTab, 1, false);
    }

    private void ShowDots() => matchTime.Text = Word("PVPDuelView_100") + new string('.', (int)Clock.Time % (MostDots + 1));

    private void ShowOpen()
    {
        btn_start.isEnabled = Mode.ShowTips;
        btn_start.label!.Text = Word(Mode.ShowTips ? "Duel.Start" : "Duel.Closed");
        if (Mode.ShowTips) return;
        matching.SetActive(false);
        matchOk.Hide();
    }

    private void ShowRecord()
    {
        cards.Text = $"{Mode.DragonCard}";
        if (Mode.MyInfo is not { } mine) return;
        myScore.Text = $"{mine.score}";
        myRank.Text = mine.myRank == 0 ? Word("PVPDuelView_200") : $"{mine.myRank}";
        ShowTop(FirstRows);
        topList.ScrollToStartIfNew();
    }

    private void ShowMore()
    {
        var firstNew = topList.Count;
        ShowTop(firstNew + MoreRows);
        topList.ScrollTo(Math.Min(firstNew + FirstRows, topList.Count) - 1);
    }

    private void ShowTop(int count)
    {
        var all = Mode.MyInfo!.list;
        more.SetActive(all.Count > count);
        topList.Show(all.Take(count), static (row, entry) =>
        {
            row.Stripe();
            row.Text("top", $"{row.Index + 1}.");
            row.Text("name", Verbatim(entry.name));
            row.Text("time", entry.winTimes + Word("PVPDuelView_400"));
            row.Text("fen", entry.score);
        });
    }
}
