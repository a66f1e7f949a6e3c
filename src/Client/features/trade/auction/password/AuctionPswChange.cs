namespace com.game.module.Auction;

/// <summary>There is a password already: change it, or remove it?</summary>
public sealed partial class AuctionPswChange : WindowView<AuctionPswChange>
{
    [Child] private Button btn_update, btn_cancel;

    public override string url => "UI/Auction/AuctionPswChange.assetbundle";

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
