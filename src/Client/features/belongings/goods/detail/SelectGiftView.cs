namespace com.game.module.Goods;

/// <summary>
/// A gift of which the player may choose one thing. The server is asked for the choices first, and its answer to the pick closes the panel.
/// </summary>
public sealed partial class SelectGiftView : WindowView<SelectGiftView>
{
    [Child("bg/title/label")] private Label title;
    [Child("duihuan/StoreView/mainView/right/goodsListContainer/grid")] private RowList list;

    private uint giftId;
    private string giftName = "";
    private List<PGoodsSimple> goodsIds = [];

    public override string url => "UI/Bag/SelectGiftView.assetbundle";

    /// <param name="id">The gift's own stack.</param>
    public void RequestGiftContent(uint goodsId, uint id, string goodsName) =>
        Lifetimes.Map.Ask<GoodsShowWishGiftGoodsMsg_5_26>(Module_5.write_5_26(goodsId), gift =>
        {
            (giftId, giftName, goodsIds) = (id, goodsName, gift.list);
            OpenView();
        });

    protected override void HandleAfterOpenView()
    {
        title.Text = giftName;
        list.Show(goodsIds, (row, choice) =>
        {
            row.Get<ItemContainer>("item").Show(choice);
            row.Text("mz", GoodsNames.Coloured(choice.id));
            row.OnClick("btn_open", () => Offer(choice.id));
        });
        list.ScrollToStart();
    }

    private void Offer(uint goodsId) => WhileOpen.Ask(Word("SelectGiftView_100", GoodsNames.Plain(goodsId)), () =>
        WhileOpen.Ask<GoodsOpenAsOneWishGiftMsg_5_25>(Module_5.write_5_25(giftId, goodsId), _ => CloseView()));
}
