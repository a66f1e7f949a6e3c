namespace com.game.module.FightAwake;

/// <summary>Imprints for chips. Whether these suffice is left to the server.</summary>
[InTemplate(FightAwakeNewView.Template, "MainImpressView/ImpressExchangeView")]
public sealed partial class ImpressExchangeView : BaseView<ImpressExchangeView>
{
    [Child("exchangeScrollView/Grid")] private RowList list;
    [Child("currentFragment/FragmentNum")] private Label chips;
    [Child("currentFragment/icon")] private Sprite icon;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static ImpressMode Mode => ImpressMode.Instance;

    protected override void Init() => icon.ShowIconOf(GoodsConst.IMPRESS_CHIP);

    protected override void Fill()
    {
        list.Show(BaseDataMgr.instance.GetDataListByType<SysImprintingExchange>(), static (row, offer) =>
        {
            row.ShowKind(offer.id);
            row.Get<Sprite>("chip").ShowIconOf(GoodsConst.IMPRESS_CHIP);
            row.Text("price", offer.material);
            row.Get<Label>("price").Color = Mode.ChipNum < offer.material ? ColorConst.RED_COLOR : ColorConst.GREEN_COLOR;
            row.OnClick("btn_exchange", () => ImpressControl.Instance.GetImprintExchange(offer.id));
        });
        chips.Text = $"{Mode.ChipNum}";
    }
}
