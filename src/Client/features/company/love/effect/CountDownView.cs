namespace com.game.module.Love;

/// <summary>Large figures that count down. The last is gone as soon as it is shown.</summary>
public sealed partial class CountDownView : BaseView<CountDownView>
{
    [Child] private Label lab_ds;

    public int TimeCount;

    public override string url => "UI/Main/CountDownView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    public void OpenView(int time)
    {
        TimeCount = time;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Every(1, CommonCountDown);
        CommonCountDown();
    }

    private void CommonCountDown()
    {
        lab_ds.Text = $"{TimeCount}";
        lab_ds.Transform.LocalScale = new(1.8f, 1.8f, 1);
        Tweens.Scale(lab_ds.Object, new(1, 1, 1), 0.3f);
        if (--TimeCount < 1) CloseView();
    }
}
