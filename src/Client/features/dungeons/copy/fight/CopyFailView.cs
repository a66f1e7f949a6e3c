namespace com.game.module.Copy;

/// <summary>An instance is lost, or the hero has fallen in one and may get up again. Meanwhile its clock stands still.</summary>
public sealed partial class CopyFailView : BaseView<CopyFailView>, IEndsWithMap
{
    public const int Lost = 1, Fallen = 2;
    private const byte ForDiamonds = 1, ForItem = 2, InTown = 3, ForFree = 4;
    private const int AssassinsLastWords = 21;

    [Child("window/bottom")] private Grid bottom;
    [Child("window/bottom/btn_relive")] private Button btnRelive;
    [Child("window/bottom/btn_relive/cost")] private Sprite costIcon;
    [Child("window/bottom/btn_relive/cost/lab_num")] private Label lab_cost;
    [Child("window/bottom/btn_reliveFree")] private Button btnReliveFree;
    [Child("window/bottom/btn_ok")] private Button btnOk;
    [Child("window/body/grid")] private Grid grid;
    [Child("window/title")] private Label title;

    /// <summary>None where no revive is offered, or an item pays for it.</summary>
    private uint? reviveCost;
    private int itemCount;
    private double? reviveTime, f_sysAutoReviveTime;
    private bool hasPaused;

    public override string url => "UI/Copy/CopyFailView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;

    public int reason { get; private set; }
    public int remaindReliveCount { get; private set; }

    /// <summary>A death is told twice, by the server with its count and by the hero's fall without: the panel stays the same and keeps the count.</summary>
    public void show(int failReason, int remaindReliveCount)
    {
        reason = failReason;
        this.remaindReliveCount = Math.Max(remaindReliveCount, IsOpened ? this.remaindReliveCount : 0);
        MapControl.Instance.ShowPay(MapParser.Instance.isLimitTimeChallenge ? "ShowPayLimit" : "ShowPay");
        if (!IsOpened) OpenView();
        else if (isInited) ShowCopyFailView();
    }

    public void ReviveReturnCity() => RoleMode.Instance.ReLife(InTown);

    public static void OfferToTheFallen()
    {
        if (SpeechMgr.Instance.IsAssassinSpeech) SpeechMgr.Instance.PlaySpeech(AssassinsLastWords);
        if (!MapMode.InStory) CopyControl.Instance.OpenCopyFailView(Fallen, 0);
    }

    protected override void Init()
    {
        btnRelive.onClick = btnReliveFree.onClick = _ => ReviveNow();
        btnOk.onClick = _ =>
        {
            if (reason == Lost) TimeOver(); else ReviveReturnCity();
        };
        ReviveParts.OfferGrowth(grid, button => LeaveFor(ReviveParts.GuideOf(button)));
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(RoleMode.Instance, CloseView, RoleMode.UPDATE_ROLE_RELIFE);
        ShowCopyFailView();
    }

    protected override void Fill() => ReviveParts.ShowGrowth(grid);

    protected override void HandleBeforeCloseView()
    {
        if (hasPaused) CopyMode.Instance.ResumeCopy();
    }

    private void ShowCopyFailView()
    {
        reviveCost = null;
        itemCount = 0;
        reviveTime = null;
        f_sysAutoReviveTime = null;
        title.Text = Word(reason == Lost ? "CopyFailView.Lost" : "CopyFailView.Fallen");
        btnOk.label!.Text = Word("CopyFailView.Leave");
        var map = MapParser.Instance;
        if (reason == Fallen && map.IsCampWarMap) reviveCost = 0;
        else if (reason == Fallen) OfferRevive(map);
        btnOk.SetActive(reason != Fallen || !map.IsCampWarMap);
        btnReliveFree.SetActive(reviveCost == 0);
        btnRelive.SetActive(reviveCost > 0 || itemCount > 0);
        bottom.Reposition();

        if (reason == Lost || hasPaused) return;
        hasPaused = true;
        MapMode.Instance.StopLeftTime();
        CopyMode.Instance.PauseCopy();
    }

    private void OfferRevive(MapParser map)
    {
        if (map.MapVo is { revive: not 0 } row) reviveTime = Clock.RealTime + row.revive;
        if (remaindReliveCount <= 0 && !map.isStarWar && !map.IsVipBossMap) return;
        f_sysAutoReviveTime = Clock.Time;
        var price = ReviveParts.PriceAt(remaindReliveCount);
        if (map.MapVo?.revive_cost is { Length: > 0 }) itemCount = ReviveParts.ShowPrice(costIcon, lab_cost, price);
        if (itemCount == 0) reviveCost = price;
    }

    public override void Update()
    {
        if (SystemSettingMode.Instance.sysAutoRevive && f_sysAutoReviveTime != null)
        {
            if (ReviveParts.IsDue(ref f_sysAutoReviveTime, itemCount, reviveCost) && MapParser.Instance is { isStarWar: true } or { isTeamDungeon: true }) AutoRevive();
        }
        else if (reviveTime - Clock.RealTime is { } left) CountDown(left);
    }

    private void CountDown(double left)
    {
        if (left > 0)
        {
            btnOk.label!.Text = Word("CopyFailView_100", (int)left);
            return;
        }
        reviveTime = null;
        if (MapParser.Instance.isStarWar) AutoRevive(); else ReviveReturnCity();
    }

    /// <summary>Never spends an item unasked.</summary>
    private void AutoRevive() => RoleMode.Instance.ReLife(reviveCost > 0 ? ForDiamonds : ForFree);

    private void ReviveNow()
    {
        if (reviveCost == 0) RoleMode.Instance.ReLife(ForFree);
        else if (itemCount > 0) RoleMode.Instance.ReLife(ForItem);
        else ReviveParts.AskToPay(WhileOpen, reviveCost, static () => RoleMode.Instance.ReLife(ForDiamonds));
    }

    private void TimeOver()
    {
        CloseView();
        CopyControl.Instance.CopyEnd(normalEnded: false, isFirstPassed: false);
    }

    private void LeaveFor(int guide)
    {
        CopyMode.Instance.SetAfterExitCopyOpenPanel(guide, null);
        if (MeVo.instance.CurHp != 0) CopyMode.Instance.ApplyQuitCopy();
        else ReviveReturnCity();
    }
}
