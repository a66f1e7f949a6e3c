namespace com.game.module.GoldBox;

/// <summary>The box, its keeper, and what the next opening costs and brings.</summary>
public sealed partial class GoldBoxView : BaseView<GoldBoxView>
{
    private const string Keeper = "100004";

    [Child("gold_box/btn_close")] private Button btnClose;
    [Child("gold_box/btn_zpcz")] private Button btnOpen;
    [Child("gold_box/btn_zpcz_10")] private Button btnOpen_10;
    [Child("gold_box/btnBatchOpen")] private Button btnBatchOpen;
    [Child("gold_box/shenyu")] private Label labRemainCnt;
    [Child("gold_box/waste/lingshi")] private Label labDiamond;
    [Child("gold_box/waste/gold")] private Label labGold;
    [Child] private ModelStage Model;

    /// <summary>False while the gold is falling.</summary>
    private bool canInterrupt = true;

    public override string url => "UI/GoldBox/GoldBox.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static GoldBoxMode Mode => GoldBoxMode.Instance;

    protected override void Init()
    {
        btnClose.onClick = _ =>
        {
            if (canInterrupt) CloseView();
        };
        btnOpen.onClick = _ => OpenOnce();
        btnOpen_10.onClick = _ => Mode.BuyGoldBatch();
        btnBatchOpen.onClick = _ => Mode.BuyGoldBatch();
    }

    protected override void AskServer() => SendAndWait(Module_3.write_3_42());

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowPrices, GoldBoxMode.UPDATE_GOLD_INFO);
        WhileOpen.Listen(Mode, ShowResults, GoldBoxMode.UPDATE_GOLD_GET_TYPE);
        canInterrupt = true;
        gameObject!.SetActive(false);
        Model.Show(UrlUtils.npcBustUrl(Keeper, 0));
        var opensTen = BaseDataMgr.instance.GetGrowFreeTime(MeVo.instance.vip, GoldBoxMode.OpensTen) != null;
        btnOpen_10.SetActive(opensTen);
        btnOpen.Transform.LocalPosition = new(opensTen ? 42.87971f : 146.1725f, -154, 0);
        LuckDrawView.Existing?.CloseView();
    }

    /// <summary>They rest while the gold is falling.</summary>
    private void ShowButtons() => btnOpen.isEnabled = btnOpen_10.isEnabled = Mode.RemainBuyTimes != 0 && canInterrupt;

    private void ShowPrices()
    {
        gameObject!.SetActive(true);
        labDiamond.Text = $"{Mode.DiamNeedsForOnce}";
        labGold.Text = $"{Mode.GoldNumNextBuy}";
        labRemainCnt.Text = Word("GoldBoxView.Remain") + Mode.RemainBuyTimes;
        ShowButtons();
    }

    private void OpenOnce()
    {
        if (!canInterrupt) return;
        if (GoldBoxTipsView.Instance.NeedHide)
        {
            Mode.BuyGoldOnce();
            return;
        }
        GoldBoxTipsView.Instance.ShowWindow(static () => Instance.OpenView(), batchBuy: false);
        CloseView();
    }
}
