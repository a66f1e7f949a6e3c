namespace com.game.module.GoldBox;

/// <summary>Asks before diamonds go into the box, until the player has had enough of the question.</summary>
public sealed partial class GoldBoxTipsView : BaseView<GoldBoxTipsView>
{
    [Child("btn_queding")] private Button btnOk;
    [Child("btn_quxiao")] private Button btnCancel;
    [Child("ckb_danxuan_gou")] private Toggle togNextHide;
    [Child("waste/lingshi")] private Label labDiamond;
    [Child("waste/gold")] private Label labGold;

    private Action? closeCallBack;
    private bool batchBuy;

    public bool NeedHide { get; private set; }

    public override string url => "UI/GoldBox/GoldBoxTip.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    /// <param name="callBack">Runs when the question closes, whatever the answer.</param>
    public void ShowWindow(Action? callBack, bool batchBuy)
    {
        closeCallBack = callBack;
        this.batchBuy = batchBuy;
        OpenView();
    }

    public override void CloseView()
    {
        var closed = closeCallBack;
        closeCallBack = null;
        closed?.Invoke();
        base.CloseView();
    }

    protected override void Init()
    {
        btnCancel.onClick = _ => CloseView();
        btnOk.onClick = _ =>
        {
            if (batchBuy) GoldBoxMode.Instance.BuyGoldBatch(); else GoldBoxMode.Instance.BuyGoldOnce();
            NeedHide = togNextHide.Value;
            CloseView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        var mode = GoldBoxMode.Instance;
        labDiamond.Text = $"{(batchBuy ? mode.DiamNeedsForBatch : mode.DiamNeedsForOnce)}";
        labGold.Text = $"{mode.GoldNumNextBuy}";
    }
}
