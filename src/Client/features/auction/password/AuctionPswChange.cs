namespace com.game.module.Auction;

/// <summary>There is a password already: change it, or remove it?</summary>
public sealed partial class AuctionPswChange : BaseView<AuctionPswChange>
{
    [Child] private Button btn_update, btn_cancel;

    public override string url => "UI/Auction/AuctionPswChange.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    protected override void Init()
    {
        btn_update.onClick = _ => GoOnTo(AuctionPswModify.Instance);
        btn_cancel.onClick = _ => GoOnTo(AuctionPswCancel.Instance);
    }

    private void GoOnTo(IView form)
    {
        form.OpenView();
        CloseView();
    }
}
