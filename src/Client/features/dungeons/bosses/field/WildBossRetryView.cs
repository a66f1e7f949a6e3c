namespace com.game.module.WildBoss;

/// <summary>A boss's map has turned the player away: knock again?</summary>
public sealed partial class WildBossRetryView : BaseView<WildBossRetryView>
{
    private const ushort MapIsFull = 5800;
    private const float SecondsBetweenTries = 0.5f;

    [Child("tanchuang1/btn_quxiao")] private Button btnCancel;
    [Child("tanchuang1/btn_close")] private Button btnClose;
    [Child("tanchuang1/btn_queding")] private Button btnRetry;
    [Child("tanchuang1/tip")] private Label tip;

    private ushort errorCode;
    private uint mapId;
    private Action? next;

    public override string url => "UI/Confirm/ConfirmView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void OpenView(ushort errorCode, uint mapId, Action? next = null)
    {
        this.errorCode = errorCode;
        this.mapId = mapId;
        this.next = next;
        OpenView();
    }

    protected override void Init()
    {
        btnCancel.label!.Text = Word("WildBossRetryView_100");
        btnRetry.label!.Text = Word("WildBossRetryView_200");
        btnCancel.onClick = btnClose.onClick = _ => CloseView();
        btnRetry.onClick = _ => Retry();
    }

    protected override void HandleAfterOpenView() =>
        tip.Text = Word(errorCode == MapIsFull ? "WildBossRetryView_300" : "WildBossRetryView_400") + Word("WildBossRetryView_500");

    private void Retry()
    {
        btnRetry.isEnabled = false;
        WhileOpen.After(SecondsBetweenTries, () => btnRetry.isEnabled = true);
        MapMode.LeaveFor(() => MapMode.Instance.SetOut(mapId, func: next)); // whoever has come on foot walks on in there
        CloseView();
    }
}
