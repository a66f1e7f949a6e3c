namespace com.game.module.LuckDraw;

/// <summary>The lucky draw: a tab for each pool, and one for the soul chest of the season.</summary>
[Guide(UIGuideConst.UI_GUIDE_SHOP)]
public sealed partial class LuckDrawView : BaseView<LuckDrawView>, IEndsWithMap
{
    public enum CurrentType { Diam = 1, Equip, Elf, Impress, Down }

    /// <summary>What the player owned at the opening: the showcase knows a new one by them.</summary>
    public int trumpCount, mountCount, elfCount;

    [Child("function")] private Grid function;
    [Child("function/1")] private Toggle tabDiam;
    [Child("function/2")] private Toggle tabEquip;
    [Child("function/3")] private Toggle tabElf;
    [Child("function/4")] private Toggle tabImpress;
    [Child("function/5")] private Toggle tabDown;
    [Child("function/5/5")] private Button downCover;
    [Child("right/btn_one")] private Button btn_one;
    [Child("right/btn_ten")] private Button btn_ten;
    [Child] private Button btn_rule, btn_exchange;
    [Child] private Toggle ckb_jumpanima;

    private Toggle[] tabs = [];
    private bool canBuy = true;
    private CurrentType currentType = CurrentType.Elf;

    public override string url => "UI/LuckDraw/LuckDraw.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;
    public override bool MoneyViewChangePosition => false;
    public override int panelID => UIGuideConst.UI_GUIDE_SHOP;

    public Toggle Ckb_jumpanima => ckb_jumpanima;

    private static LuckDrawMode Mode => LuckDrawMode.Instance;

    /// <summary>None on the tab of the soul chest.</summary>
    private DrawPool? Pool => DrawPool.OfTab(currentType);

    /// <summary>A small window that took its place has closed.</summary>
    public static void ComeBack()
    {
        if (Existing is { IsOpened: true } draw) draw.gameObject?.SetActive(true);
    }

    public static string getDataFromSysPrice(uint id) => $"{Mode.getDataFromSysPrice(id)}";

    public override void OpenView()
    {
        if (!IsOpened) base.OpenView();
    }

    public override void OnReConnect() => CloseView();

    protected override void Init()
    {
        tabs = [tabDiam, tabEquip, tabElf, tabImpress, tabDown];
        tabDiam.SetActive(false);
        foreach (var (index, tab) in tabs.Index().Skip(1)) tab.OnChange.Add(() => OnStateChange(tab.Value, (CurrentType)(index + 1)));
        downCover.onClick = _ => MessageManager.Show(Word("LuckDrawView_1500"));
        btn_ten.SetActive(!GameConfig.IS_BANSHU);
        btn_one.onClick = _ => Draw(Pool?.Single ?? LuckDrawTypeEnum.DownOnce);
        btn_ten.onClick = _ => Draw(Pool?.Ten.Kind ?? LuckDrawTypeEnum.DownTen);
        btn_rule.onClick = _ =>
        {
            gameObject!.SetActive(false);
            TreasurePreviewView.Instance.OpenView();
            TreasurePreviewView.Instance.SetOpenType((byte)currentType);
        };
        btn_exchange.onClick = _ =>
        {
            gameObject!.SetActive(false);
            TreasureExchangeView.Instance.OpenView(0);
        };
        ckb_jumpanima.Remember(Mode.IsJumpAnima, static skips => Mode.IsJumpAnima = skips);
    }

    protected override void AskServer()
    {
        Mode.GetLuckDrawBaseInfo();
        Mode.GetHunxiaInfo();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, FollowChest, LuckDrawMode.UPDATE_TODAYID);
        WhileOpen.Listen(Mode, updateZhenbaoQuan, LuckDrawMode.UPDATE_ZHENBAOQUAN);
        WhileOpen.Listen(GoodsMode.Instance, updateZhenbaoQuan, GoodsMode.UPDATE_GOODS);
        WhileOpen.Every(1, Tick);
        trumpCount = TrumpMode.Instance.AllTrumps.Count;
        elfCount = ElfMode.Instance.m_ElfStoreList.Count;
        mountCount = MountMode.Instance.MountList?.Count ?? 0;
        SwitchDownTab();
        ShowTab();
        ShowDots();
    }

    protected override void Fill()
    {
        tabImpress.SetActive(DrawPool.Impress.IsOpen);
        function.Reposition();
    }

    protected override void HandleBeforeCloseView() => TreasurePreviewView.Existing?.CloseView();

    private void OnStateChange(bool state, CurrentType tab)
    {
        if (!state || tab == currentType) return;
        currentType = tab;
        ShowTab();
    }

    private void ShowTab()
    {
        btn_rule.SetActive(currentType is CurrentType.Equip or CurrentType.Elf);
        updateZhenbaoQuan();
        AutoUpdateCDTime();
        UpdateRightInfo();
    }

    private void Tick()
    {
        if (!gameObject!.ActiveSelf) return;
        if (Pool != null) AutoUpdateCDTime();
        ShowDots();
    }

    private void ShowDots()
    {
        foreach (var (tab, pool) in tabs.Zip(DrawPool.All)) tab.FindChild("hhhd")!.SetActive(pool.HasNews);
    }

    /// <summary>Both buttons rest for a second: where the prizes are shown at once, a double click would pay twice.</summary>
    private void Draw(LuckDrawTypeEnum kind)
    {
        if (!canBuy) return;
        canBuy = false;
        WhileOpen.After(1, () => canBuy = true);
        Mode.LuckDraw(kind);
    }

    /// <summary>With a new day come other prizes, or the chest's last day is over.</summary>
    private void FollowChest()
    {
        SwitchDownTab();
        if (currentType != CurrentType.Down) return;
        if (Mode.CanDown) ShowTab(); else tabElf.Value = true;
    }

    private void SwitchDownTab()
    {
        tabDown.Get<BoxCollider>()!.Enabled = Mode.CanDown;
        downCover.SetActive(!Mode.CanDown);
    }
}
