namespace com.game.module.marry;

/// <summary>Reminds the couple of the grandest wedding of their parade.</summary>
[InMain(MainPart.WeddingState), InTemplate(MainView.Template, "marrystate")]
public sealed partial class MarryMainStateUI : BaseView<MarryMainStateUI>
{
    private const byte Grandest = 3;

    [Child("btn_marry")] private Button btn_MarryType;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static MarryMode Mode => MarryMode.Instance;

    public void ShowMarryType() => btn_MarryType.Object.SetActive(
        Mode.IsOwnWedding && Mode.MarryWeddingStateMsg is { orderType: Grandest, state: not (MarryMode.WeddingState_Ready or MarryMode.WeddingState_End) });

    protected override void Init() => btn_MarryType.onClick = static _ => MessageManager.Show(Word("MarryMainStateUI_100"));

    protected override void Fill() => ShowMarryType();
}
