namespace com.game.account;

/// <summary>Asks whether the player really wants to leave, and leaves the hero something to do.</summary>
public sealed partial class ConfirmQuitView : BaseView<ConfirmQuitView>
{
    [Child("tanchuang1/tip")] private Label lab_desc;
    [Child("tanchuang1/tip1")] private Label lab_live;
    [Child("tanchuang1/tip2")] private Label lab_onHook;
    [Child("tanchuang1/btn_queding")] private Button btn_quit;
    [Child("tanchuang1/btn_quxiao")] private Button btn_cancel;
    [Child("tanchuang1/btn_close")] private Button btn_close;

    private string desc = "";
    private int maxUse, useItem;
    private Action? callback;

    public override string url => "UI/Confirm/ConfirmQuitView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;

    public void OpenView(string desc, Action callback)
    {
        this.desc = desc;
        this.callback = callback;
        OpenView();
    }

    protected override void Init()
    {
        btn_cancel.onClick = btn_close.onClick = _ => CloseView();
        btn_quit.onClick = _ =>
        {
            OffHookMode.Use(OffHookMode.TimeItem, (uint)useItem);
            callback?.Invoke();
        };
    }

    protected override void Fill()
    {
        maxUse = useItem = (int)OffHookMode.Instance.GetMaxUseCount();
        lab_desc.Text = desc;
        lab_live.Text = $"{LanguageManager.GetWord("ConfirmQuit_100")}{ExperienceMode.Instance.CurLivenessValue}";
        lab_onHook.Text = $"{LanguageManager.GetWord("ConfirmQuit_200")}{maxUse}/{useItem}";
    }
}
