namespace com.game.module.Exchange;

/// <summary>All trades of the season, one in a row.</summary>
[Guide(UIGuideConst.UI_GUIDE_ACT_EXCHANGE)]
public sealed partial class ActExchangeView : WindowView<ActExchangeView>
{
    public const string Url = "UI/Exchange/ActExchangeView.assetbundle";

    [Child("all/btn_close")] private Button btn_close;
    [Child("all/scrollView/grid")] private RowList grid;

    public override string url => Url;
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_GUIDE_ACT_EXCHANGE;

    private static ExchangeMode Mode => ExchangeMode.Instance;

    protected override void Init() => btn_close.onClick = _ => CloseView();

    protected override void AskServer() => Mode.RequestActExchange();

    protected override void Fill() => grid.Show(Mode.ActExchanges, static (ActExchangeItem row, PExchange entry) => row.SetExchangeInfo(entry));
}
