using System.Numerics;

namespace com.game.module.Confirm;

/// <summary>A question in a small window before all panels. It is no panel itself: closing all panels leaves it open.</summary>
public partial class ConfirmView : SimpleView
{
    /// <summary>Which buttons there are: all three, OK alone, no close button, no cancel button.</summary>
    public enum AlertTypeEnum { Common, Ok, SelectOne, Ken }

    private const int Depth = 99999;

    [Child("tanchuang1/btn_queding")] public Button btnOk;
    [Child("tanchuang1/btn_quxiao")] protected Button btnCancel;
    [Child("tanchuang1/btn_close")] protected Button btnClose;
    [Child("tanchuang1/tip")] public Label labTips;
    [Child("tanchuang1/btn_queding/label")] protected Label okLabel;
    [Child("tanchuang1/btn_quxiao/label")] protected Label cancelLabel;

    private string? tips, txtOk, txtCancel;
    private ClickCallback? okClickedCallback, cancelClickedCallback;
    private TextAlignment alignment;
    private Vector3 okPosForTwoBtn;
    private Timer? counting;

    public AlertTypeEnum alertType;

    /// <summary>OK can only be pressed after some seconds, this once.</summary>
    public bool isDelayButton;

    public byte Type { get; private init; }

    /// <summary>Names the question, so that it need not be asked again.</summary>
    public string? Cmd { get; private set; }

    public bool visible { get => view is { ActiveSelf: true }; set => view?.SetActive(value); }

    protected override string url => "UI/Confirm/ConfirmView.assetbundle";
    protected override ViewLayer layerType => ViewLayer.TopUILabyer;
    protected override bool isFast => true;

    public static ConfirmView Create(byte type) => type switch
    {
        2 => new ConfirmView2 { Type = type },
        3 => new ConfirmView3 { Type = type },
        _ => new ConfirmView { Type = type },
    };

    public void ShowWindow(string? tip, string? cmd, ClickCallback? okFun, string? textOk, ClickCallback? cancelFun, string? textCancel, TextAlignment alignment)
    {
        (tips, Cmd, okClickedCallback, cancelClickedCallback, this.alignment) = (tip, cmd, okFun, cancelFun, alignment);
        txtOk = textOk == "" ? LanguageManager.GetWord("ConfirmView.Ok") : textOk;
        txtCancel = textCancel == "" ? LanguageManager.GetWord("ConfirmView.Cancel") : textCancel;
        OpenView();
    }

    public virtual void OpenView()
    {
        Show();
        if (view == null) loadView(ViewTree.go);
    }

    /// <summary>Takes the dialog away without an answer.</summary>
    public void CloseView()
    {
        ConfirmMgr.Instance.StopCountDown();
        counting?.Cancel();
        Hide();
        isDelayButton = false;
        if (view != null) EndDelay();
    }

    protected override void Init()
    {
        btnOk.onClick = _ => OkOnClick();
        btnCancel.onClick = _ => CancelOnClick();
        btnClose.onClick = _ => CloseView();
        labTips.Get<UIWidgetContainer>()?.onClick = _ => linkEvent(labTips.LinkAt(UIEvents.LastHitPoint));
        okPosForTwoBtn = btnOk.Transform.LocalPosition;
    }

    /// <summary>Runs when the template has come and at each later opening.</summary>
    protected override void OnRegiest()
    {
        if (view == null) return;
        StandInFront();
        UpdateInfo();
        AdjustButtons();
    }

    protected virtual void UpdateInfo()
    {
        (labTips.Text, labTips.Alignment, okLabel.Text, cancelLabel.Text) = (tips ?? "", alignment, txtOk ?? "", txtCancel ?? "");
        EndDelay();
        if (isDelayButton) btnOk.Object.Add<ButtonDelay>().NotNotifyClickStatic = true;
        isDelayButton = false;
        counting?.Cancel();
        if (!ConfirmMgr.Instance.isDowtTime) return;
        DownTime();
        if (ConfirmMgr.Instance.isDowtTime) counting = Timers.Repeat(1, 1, 0, DownTime);
    }

    protected virtual void OkOnClick()
    {
        CloseView(); // first: the callback may ask the next question
        okClickedCallback?.Invoke();
    }

    private void CancelOnClick()
    {
        CloseView();
        cancelClickedCallback?.Invoke();
    }

    protected void CallOk() => okClickedCallback?.Invoke();

    private void DownTime()
    {
        var isOver = !ConfirmMgr.Instance.CountDown();
        labTips.Text = tips + LanguageManager.GetWord("ConfirmView_100").Replace("{0}", $"{ConfirmMgr.Instance.downTime}");
        if (!isOver) return;
        var late = ConfirmMgr.Instance.ViewClosedCallback;
        CloseView();
        late?.Invoke();
    }

    private void AdjustButtons()
    {
        var hasCancel = alertType is AlertTypeEnum.Common or AlertTypeEnum.SelectOne;
        btnCancel.SetActive(hasCancel);
        btnClose.SetActive(alertType is AlertTypeEnum.Common or AlertTypeEnum.Ken);
        btnOk.Transform.LocalPosition = hasCancel ? okPosForTwoBtn : okPosForTwoBtn with { X = 0 };
    }

    private void EndDelay()
    {
        if (btnOk.Get<ButtonDelay>() is not { } delay) return;
        delay.Destroy();
        btnOk.isEnabled = true;
    }

    private void StandInFront()
    {
        ViewTree.PutOnLayer(view!, layerType);
        ViewManager.SetDepth(view!, Depth);
    }

    /// <summary>What is shown of a tapped player lies over the dialog, which stays open.</summary>
    private void linkEvent(string? url)
    {
        if (url?.Split('#', StringSplitOptions.RemoveEmptyEntries) is not [ConfirmMgr.LINK_EVENT_OPEN_ROLE_VIEW, var id, ..] || !ulong.TryParse(id, out var player)) return;
        view!.SetLayer(Layers.UI);
        ViewManager.SetDepth(view!, 1);
        OtherInfoView.Instance.OpenView(player);
    }
}
