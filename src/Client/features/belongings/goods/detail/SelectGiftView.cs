namespace com.game.module.Goods;

/// <summary>
/// A gift of which the player may choose one thing. The server is asked for the choices first, and its answer to the pick closes the panel.
/// </summary>
public sealed partial class SelectGiftView : WindowView<SelectGiftView>
{
    [Child("bg/title/label")] private Label title;
    [Child("duihuan/StoreView/mainView/right/goodsListContainer/grid")] private RowList list;

    /// <summary>The gift whose choices were asked for last, and the one that is shown.</summary>
    private (uint Id, string Name) asked = (0, ""), gift = (0, "");

    private List<PGoodsSimple> goodsIds = [];

    public override string url => "UI/Bag/SelectGiftView.assetbundle";

    /// <param name="id">The gift's own stack.</param>
    public void RequestGiftContent(uint goodsId, uint id, string goodsName)
    {
        asked = (id, goodsName);
        GoodsControl.Instance.RequestGiftContent(goodsId);
    }

    public void OpenView(List<PGoodsSimple> goodsList)
    {
        gift = asked;
        goodsIds = goodsList;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        title.Text = gift.Name;
        list.Show(goodsIds, (row, choice) =>
        {
            row.Get<ItemContainer>("item").Show(choice);
            row.Text("mz", GoodsNames.Coloured(choice.id));
            row.OnClick("btn_open", () => Offer(choice.id));
        });
        list.ScrollToStartIfNew();
    }

    private void Offer(uint goodsId) =>
        WhileOpen.Ask(Word("SelectGiftView_100", GoodsNames.Plain(goodsId)), () => GoodsControl.Instance.SelectGiftOpen(goodsId, gift.Id));
}
