namespace com.game.module.Gems;

/// <summary>The gems in the worn pieces that are large enough to be carved. It stands in the workshop's place, and closing leads back there.</summary>
public sealed partial class GemCutView : WindowView<GemCutView>
{
    [Child("list/grid")] private RowList list;
    [Child] private CostLine cost;
    [Child] private Toggle autoBuy;
    [Child] private Button btn_close;

    public override string url => "UI/Alchemy/GemCutView.assetbundle";

    protected override void Init() => btn_close.onClick = static _ =>
    {
        Instance.CloseView();
        AlchemyView.Instance.OpenView();
    };

    protected override void Fill()
    {
        cost.Show(GemMode.Chisel, 1);
        var large = from worn in WornPlaces.Pieces
            from gem in WornPlaces.Of(worn)?.gemList ?? []
            where GemMode.Instance.canCut(RuneMode.RowOf(gem))
            select (worn, gem);
        list.Show(large, (row, set) =>
        {
            row.Get<ItemContainer>("slot").Show(set.gem);
            row.Text("name", GoodsNames.Coloured(set.gem));
            row.Text("where", Word("GemCutView_300", GoodsNames.Plain(set.worn.goodsId)));
            row.OnClick("btn_cut", () => Carve(set.worn, set.gem));
        });
    }

    private void Carve(PGoods worn, uint gem)
    {
        if (autoBuy.Value && !cost.IsEnough) MallMode.Instance.ShowAutoBuyView(GemMode.Chisel, "GemCut", true, () => GemControl.Instance.Cut(worn.id, gem, 1));
        else if (cost.Check()) GemControl.Instance.Cut(worn.id, gem, 0);
    }
}
