/*
 * Gives the lottery windows their shared close button, layer and asset path. A subclass that
 * overrides Init must call base.Init, or its close button does nothing.
 */
namespace com.game.module.StarLottery;

public abstract partial class LotteryWindow<T> : BaseView<T> where T : LotteryWindow<T>, new()
{
    [Child("top/btn_close")] private Button btn_close;

    /// <summary>
    /// The path follows the class name, so renaming a window class also changes the bundle it
    /// loads: LotteryView loads UI/Lottery/LotteryView.assetbundle.
    /// </summary>
    public override string url => $"UI/Lottery/{typeof(T).Name}.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool IsFullUI => true;

    protected static LotteryMode Mode => LotteryMode.Instance;

    protected override void Init() => btn_close.onClick = _ => CloseView();
}

/// <summary>The six grades, each with the tokens that the player has for it.</summary>
public sealed partial class LotteryMainView : LotteryWindow<LotteryMainView>
{
    protected override void Init()
    {
        base.Init();
        // Each key of LotteryData needs a button of its number in the asset, btn1 to btn6.
        foreach (var grade in Mode.LotteryData.Keys) FindInChild<Button>($"buttons/btn{grade}")!.onClick = _ => LotteryView.Instance.ShowWindow(grade);
    }

    protected override void Fill()
    {
        foreach (var grade in Mode.LotteryData.Keys) FindInChild<Label>($"buttons/btn{grade}/count")!.Text = $"{Mode.GetStarRemain(grade)}";
    }
}
