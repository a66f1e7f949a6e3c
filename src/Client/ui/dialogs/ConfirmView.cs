/*
 * Turn hands the window its question, or null to hide it, and loads the template if there is none
 * yet. Init wires the buttons, then OnRegiest places the window and UpdateInfo fills it from the
 * current Question. The buttons hide nothing themselves: they pass an answer to the Question,
 * which lets Questions close it. ConfirmView2 and ConfirmView3 bring their own template and extend
 * UpdateInfo.
 */
using System.Numerics;

namespace com.game.module.Confirm;

/// <summary>
/// Shows a <see cref="Question"/> in a small window before all else, a guide's lesson too. There is one window for each type of question. It is
/// no panel itself: closing all panels leaves it open.
/// </summary>
public partial class ConfirmView : SimpleView
{
    /// <summary>Which buttons there are: all three, yes alone, no cross, no button for no.</summary>
    public enum AlertTypeEnum { Common, Ok, SelectOne, Ken }

    private const int Depth = 300000;

    [Child("tanchuang1/btn_queding")] public Button btnOk;
    [Child("tanchuang1/btn_quxiao")] protected Button btnCancel;
    [Child("tanchuang1/btn_close")] protected Button btnClose;
    [Child("tanchuang1/tip")] public Label labTips;
    [Child("tanchuang1/btn_queding/label")] protected Label okLabel;
    [Child("tanchuang1/btn_quxiao/label")] protected Label cancelLabel;

    private Vector3 okPosForTwoBtn;

    public byte Type { get; private init; }

    /// <summary>None while it is hidden.</summary>
    public Question? Question { get; private set; }

    public bool visible { get => view is { ActiveSelf: true }; set => view?.SetActive(value); }

    protected override string url => "UI/Confirm/ConfirmView.assetbundle";
    protected override ViewLayer layerType => ViewLayer.TopUILabyer;
    protected override bool isFast => true;

    /// <summary>
    /// 2 and 3 are Question.WithTick and Question.Tower; any other number gets the plain window.
    /// </summary>
    public static ConfirmView Create(byte type) => type switch
    {
        2 => new ConfirmView2 { Type = type },
        3 => new ConfirmView3 { Type = type },
        _ => new ConfirmView { Type = type },
    };

    public virtual void CloseView() => Question?.Refuse();

    internal void Turn(Question? question)
    {
        if (Question == question) return;
        Question = question;
        // The button serves the next question too, so a delay must not outlive its own. Before the
        // template has come there is no button.
        if (view != null) EndDelay();
        if (question == null) Hide(); else Show();
        if (view == null) loadView(ViewTree.go);
    }

    internal void Rewrite()
    {
        // Called each second by Question.Count. Only the text is set, since UpdateInfo would add
        // another delay and reset the tick box.
        if (view != null) labTips.Text = Question!.Text;
    }

    protected override void Init()
    {
        // The handlers look up Question when clicked, so they suit every later question, and
        // overrides of OkOnClick are reached.
        btnOk.onClick = _ => OkOnClick();
        btnCancel.onClick = _ => CancelOnClick();
        btnClose.onClick = _ => CloseOnClick();
        labTips.Get<UIWidgetContainer>()?.onClick = _ => onTipsClick();
        // Read before UpdateInfo can move the button to the middle.
        okPosForTwoBtn = btnOk.Transform.LocalPosition;
    }

    /// <summary>Runs when the template has come and at each later opening.</summary>
    protected override void OnRegiest()
    {
        // The question may have gone while the template was loading. Layer and depth are set at
        // each opening, which also undoes linkEvent.
        if (view == null || Question == null) return;
        ViewTree.PutOnLayer(view, layerType);
        ViewManager.SetDepth(view, Depth);
        UpdateInfo();
    }

    public virtual void UpdateInfo()
    {
        if (Question is not { } question) return;
        labTips.Text = question.Text;
        labTips.Alignment = question.Alignment;
        // An empty word gives the usual one, null a blank button.
        okLabel.Text = question.YesWord is "" ? LanguageManager.GetWord("ConfirmView.Ok") : question.YesWord ?? "";
        cancelLabel.Text = question.NoWord is "" ? LanguageManager.GetWord("ConfirmView.Cancel") : question.NoWord ?? "";
        // Common has no and cross, SelectOne only no, Ken only the cross, Ok neither.
        var hasCancel = question.Buttons is AlertTypeEnum.Common or AlertTypeEnum.SelectOne;
        btnCancel.SetActive(hasCancel);
        btnClose.SetActive(question.Buttons is AlertTypeEnum.Common or AlertTypeEnum.Ken);
        btnOk.Transform.LocalPosition = hasCancel ? okPosForTwoBtn : okPosForTwoBtn with { X = 0 };
        if (question.IsWeighty) btnOk.Object.Add<ButtonDelay>().NotNotifyClickStatic = true;
        btnOk.onSubmit = question.TakesEnter ? btnOk.onClick : null;
        // Does not take the focus from a player who is typing.
        if (question.TakesEnter && !Input.IsTyping) UIEvents.Selected = btnOk.Object;
    }

    public virtual void OkOnClick() => Question?.Agree();
    public void CancelOnClick() => Question?.TakeOther();
    public void CloseOnClick() => CloseView();
    public void onTipsClick() => linkEvent(labTips.LinkAt(UIEvents.LastHitPoint));
    public void SetToLayerTopUI() => view?.SetLayer(Layers.TopUI);
    public void SetToLayerViewport() => view?.SetLayer(Layers.Viewport);

    private void EndDelay()
    {
        if (btnOk.Get<ButtonDelay>() is not { } delay) return;
        delay.Destroy();
        // A delay cut short must not leave the button locked.
        btnOk.isEnabled = true;
    }

    /// <summary>What is shown of a tapped player lies over the question, which stays.</summary>
    public void linkEvent(string? url)
    {
        // "LINK_EVENT_OPEN_ROLE_VIEW#42" opens player 42; null, another link or an id that is no
        // number does nothing.
        if (url?.Split('#', StringSplitOptions.RemoveEmptyEntries) is not [ConfirmMgr.LINK_EVENT_OPEN_ROLE_VIEW, var id, ..]
            || !ulong.TryParse(id, out var player)) return;
        view!.SetLayer(Layers.UI);
        ViewManager.SetDepth(view!, 1);
        OtherInfoView.Instance.OpenView(player);
    }
}
