namespace com.game.module.FightAwake;

/// <summary>The imprints' page of the spirit's window, with three tabs of its own and the way to the draw.</summary>
[InTemplate(FightAwakeNewView.Template, "MainImpressView")]
public sealed partial class MainImpressView : BaseView<MainImpressView>
{
    [Child("function/chb_impress")] private Toggle ckb_Impress;
    [Child("function/chb_resolve")] public Toggle ckb_ReSolve;
    [Child("function/chb_exchange")] private Toggle ckb_Exchange;
    [Child("ImpressView")] private SceneObject slots;
    [Child("ImpressResolveView")] private SceneObject resolve;
    [Child("ImpressExchangeView")] private SceneObject exchange;
    [Child] private Button btn_draw;

    private TabHost tabs = null!;
    private MainImpressType currentClickNavID = MainImpressType.NAV_IMPRESS;

    public enum MainImpressType { NAV_IMPRESS = 1, NAV_RESOLVE, NAV_EXCHANGE }

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    public void openViewByType(int type)
    {
        currentClickNavID = (MainImpressType)type;
        OpenView();
    }

    protected override void Init()
    {
        btn_draw.onClick = static _ => ImpressTreasureView.Instance.OpenView();
        tabs = new(WhileOpen, null,
            new(ckb_Impress, TabPage.Of<ImpressView>(slots)) { Dot = static () => ImpressMode.Instance.HasSlotNews },
            new(ckb_ReSolve, TabPage.Of<ImpressResolveView>(resolve)),
            new(ckb_Exchange, TabPage.Of<ImpressExchangeView>(exchange)) { Dot = static () => ImpressMode.Instance.HasChipNews });
    }

    protected override void HandleAfterOpenView()
    {
        if (Enum.IsDefined(currentClickNavID)) tabs.Show(currentClickNavID - MainImpressType.NAV_IMPRESS);
        else tabs.RefreshDots();
    }
}
