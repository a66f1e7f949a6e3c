using static com.game.module.RedPackets.RedPacketReplayControl;
using static com.game.module.RedPackets.RedPacketReplayMode;

namespace com.game.module.RedPackets;

/// <summary>Diamonds into ingots, one for one, and back at a small loss.</summary>
public sealed partial class RedPacketReplayExchangeView : BaseView<RedPacketReplayExchangeView>
{
    private const int Stride = 100;

    /// <summary>Run after an exchange that leaves the player with enough to join.</summary>
    public Action? ExchangeCallBack;

    [Child] private Button btnExchangeIngot, btnExchangeDiam;
    [Child("diam2ingot/num")] private Label labelDiam;
    [Child("diam2ingot/btnR")] private Button fewerDiamonds;
    [Child("diam2ingot/btnA")] private Button moreDiamonds;
    [Child("ingot2diam/num")] private Label labelIngot;
    [Child("ingot2diam/btnR")] private Button fewerIngots;
    [Child("ingot2diam/btnA")] private Button moreIngots;
    [Child("ingotNum")] private Label labelIngotExchanged;
    [Child("diamNum")] private Label labelDiamExchanged;
    [Child("diam")] private Label labelDiamHas;
    [Child("ingot")] private Label labelIngotHas;

    private StepField diamonds = null!, ingots = null!;
    private bool canExchangeDiam;

    public override string url => "UI/RedPacketReplay/IngotExchangeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;

    private static RedPacketReplayMode Mode => RedPacketReplayMode.Instance;
    private static long MostDiamonds => Math.Min((long)MeVo.instance.diamond, Mode.IngotExchangeLeft);

    /// <param name="canExchangeDiam">Ingots may be changed back; not inside a room.</param>
    public void Open(bool canExchangeDiam)
    {
        this.canExchangeDiam = canExchangeDiam;
        base.OpenView();
    }

    public override void OpenView() => Log.Error("请用Open(bool)");

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, OnExchanged, UPDATE_EXCHANGE_SUCCESS);
        WhileOpen.Listen(Mode, () => diamonds.Value = Math.Min(diamonds.Value ?? 0, MostDiamonds), UPDATE_INGOT_EXCHANGE_LEFT);
    }

    protected override void Init()
    {
        diamonds = new(labelDiam) { Changed = updateExchanged };
        ingots = new(labelIngot) { Changed = updateExchanged };
        diamonds.StepBy(Stride, fewerDiamonds, static () => Stride, moreDiamonds, static () => MostDiamonds);
        ingots.StepBy(Stride, fewerIngots, static () => Stride, moreIngots, static () => Mode.Ingot);
        btnExchangeIngot.onClick = _ => RedPacketReplayControl.Instance.Exchange(ExchangeType.Diam2Ingot, (uint)diamonds.Value!);
        btnExchangeDiam.onClick = _ => RedPacketReplayControl.Instance.Exchange(ExchangeType.Ingot2Diam, (uint)ingots.Value!);
    }

    protected override void HandleAfterOpenView() => updateExchanged();

    protected override void HandleBeforeCloseView() => ExchangeCallBack = null;

    private void OnExchanged()
    {
        if (Mode.Ingot >= INGOT_LIMIT_MIN) ExchangeCallBack?.Invoke();
    }

    protected override void Fill()
    {
        labelDiamHas.Text = $"{MeVo.instance.diamond}";
        labelIngotHas.Text = $"{Mode.Ingot}";
        btnExchangeDiam.isEnabled = canExchangeDiam;
        btnExchangeIngot.isEnabled = MeVo.instance.diamond >= Stride;
    }

    private void updateExchanged()
    {
        labelDiamExchanged.Text = $"{ingots.Value * RedPacketReplayMode.PercentBack / 100}";
        labelIngotExchanged.Text = $"{diamonds.Value}";
    }
}
