using static com.game.module.Confirm.ConfirmView.AlertTypeEnum;

namespace com.game.module.Confirm;

/// <summary>
/// How scripts ask the player; our own code has <see cref="Questions.Ask(Lifetime, Question)"/>. What has two answers belongs to the map. The word
/// <c>cmd</c> counts only where there is a box to tick, in the methods that end in 2.
/// </summary>
public sealed class ConfirmMgr
{
    /// <summary>Begins the link of a player's name in a text: "[url=LINK_EVENT_OPEN_ROLE_VIEW#id]name[/url]".</summary>
    public const string LINK_EVENT_OPEN_ROLE_VIEW = "LINK_EVENT_OPEN_ROLE_VIEW";

    private ConfirmMgr() { }

    public static ConfirmMgr Instance { get; } = new();

    /// <summary>The dialog of the question on the screen.</summary>
    public ConfirmView? CurrentConfirmView => Questions.Current is { } question ? Questions.Dialog(question.Type) : null;

    /// <summary>A count-down waits for the next question, or runs in the present one.</summary>
    public bool isDowtTime => downTime > 0;

    public int downTime => seconds > 0 ? seconds : Questions.Current?.SecondsLeft ?? 0;

    public ClosedCallback? ViewClosedCallback { get; private set; }

    private int seconds;

    public void ShowCommonAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Common, tip, null, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkCancelAlert(string? tip, string? cmd, ClickCallback? okFun, TextAlignment alignment = TextAlignment.Automatic) =>
        Ask(Common, tip, null, okFun, alignment: alignment);

    public ConfirmView ShowOkAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Ok, tip, null, okFun, txtOk);

    public ConfirmView ShowSelectOneAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(SelectOne, tip, null, okFun, txtOk, cancelFun, txtCancel);

    public void ShowSelectOneAlertDelay(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(SelectOne, tip, null, okFun, txtOk, cancelFun, txtCancel, isWeighty: true);

    public ConfirmView ShowOkAlertClose(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Ken, tip, null, okFun, txtOk);

    public void ShowCommonAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(SelectOne, tip, cmd ?? "", okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkCancelAlert2(string? tip, string? cmd, ClickCallback? okFun) => Ask(Common, tip, cmd ?? "", okFun);

    public void ShowOkAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Ok, tip, cmd ?? "", okFun, txtOk);

    public void ShowSelectOneAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(SelectOne, tip, cmd ?? "", okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkAlertClose2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Ken, tip, cmd ?? "", okFun, txtOk);

    public ConfirmView ShowSelectOneAlert3(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(SelectOne, tip, null, okFun, txtOk, cancelFun, txtCancel, showsMedal: true);

    /// <summary>Gives the next question so many seconds, less one; then it closes and <paramref name="fun"/> is called.</summary>
    public void SetDownTime(int downTime, ClosedCallback? fun) => (seconds, ViewClosedCallback) = (downTime, fun);

    private ConfirmView Ask(ConfirmView.AlertTypeEnum buttons, string? tip, string? tick, ClickCallback? okFun, string? txtOk = "",
        ClickCallback? cancelFun = null, string? txtCancel = "", TextAlignment alignment = default, bool isWeighty = false, bool showsMedal = false)
    {
        var question = new Question(tip)
        {
            Buttons = buttons, Tick = tick, Yes = okFun, YesWord = txtOk, Other = cancelFun, NoWord = txtCancel, Alignment = alignment,
            IsWeighty = isWeighty, ShowsMedal = showsMedal, Seconds = Math.Max(seconds - 1, 0), Late = ViewClosedCallback,
        };
        (seconds, ViewClosedCallback) = (0, null);
        (buttons == Ok ? Lifetimes.Player : Lifetimes.Map).Ask(question);
        return Questions.Dialog(question.Type);
    }
}
