using static com.game.module.Confirm.ConfirmView.AlertTypeEnum;

namespace com.game.module.Confirm;

/// <summary>
/// How scripts ask the player; our own code has <see cref="Questions.Ask(Lifetime, Question)"/>. The word <c>cmd</c> counts only where there is a
/// box to tick, in the methods that end in 2.
/// </summary>
public sealed class ConfirmMgr
{
    /// <summary>Begins the link of a player's name in a text: "[url=LINK_EVENT_OPEN_ROLE_VIEW#id]name[/url]".</summary>
    public const string LINK_EVENT_OPEN_ROLE_VIEW = "LINK_EVENT_OPEN_ROLE_VIEW";

    private ConfirmMgr() { }

    public static ConfirmMgr Instance { get; } = new();

    /// <summary>The dialog of the question on the screen, or else of the last one.</summary>
    public ConfirmView? CurrentConfirmView => Questions.LastDialog;

    /// <summary>A count-down waits for the next question, or runs in the present one.</summary>
    public bool isDowtTime => downTime > 0;

    public int downTime => seconds > 0 ? seconds : Questions.Current?.SecondsLeft ?? 0;

    public ClosedCallback? ViewClosedCallback { get; private set; }

    private int seconds;

    public void ShowCommonAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Question.Plain, Common, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkCancelAlert(string? tip, string? cmd, ClickCallback? okFun, TextAlignment alignment = TextAlignment.Automatic) =>
        Ask(Question.Plain, Common, tip, cmd, okFun, alignment: alignment);

    public ConfirmView ShowOkAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Question.Plain, Ok, tip, cmd, okFun, txtOk);

    public ConfirmView ShowSelectOneAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Question.Plain, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowSelectOneAlertDelay(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Question.Plain, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel, isWeighty: true);

    public ConfirmView ShowOkAlertClose(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Question.Plain, Ken, tip, cmd, okFun, txtOk);

    public void ShowCommonAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Question.WithTick, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkCancelAlert2(string? tip, string? cmd, ClickCallback? okFun) => Ask(Question.WithTick, Common, tip, cmd, okFun);

    public void ShowOkAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Question.WithTick, Ok, tip, cmd, okFun, txtOk);

    public void ShowSelectOneAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Question.WithTick, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkAlertClose2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(Question.WithTick, Ken, tip, cmd, okFun, txtOk);

    public ConfirmView ShowSelectOneAlert3(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Question.Tower, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    /// <summary>Gives the next question so many seconds, less one; then it closes and <paramref name="fun"/> is called.</summary>
    public void SetDownTime(int downTime, ClosedCallback? fun)
    {
        seconds = downTime;
        ViewClosedCallback = fun;
    }

    /// <summary>The dialog of this type, if it has been made.</summary>
    public ConfirmView? GetConfirmView(byte type) => Questions.FindDialog(type);

    /// <summary>The dialog of this type, made if need be, for a request through <see cref="ConfirmView.ShowWindow"/>.</summary>
    public ConfirmView GetNextView(string? cmd, byte type) => Questions.LastDialog = Questions.Dialog(type);

    /// <summary>What was armed for the next question; at least a second, since none is for ever.</summary>
    internal (int Seconds, ClosedCallback? Late) TakeDownTime()
    {
        var armed = (seconds > 0 ? Math.Max(seconds - 1, 1) : 0, ViewClosedCallback);
        seconds = 0;
        ViewClosedCallback = null;
        return armed;
    }

    private ConfirmView Ask(byte type, ConfirmView.AlertTypeEnum buttons, string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "",
        ClickCallback? cancelFun = null, string? txtCancel = "", TextAlignment alignment = default, bool isWeighty = false)
    {
        var dialog = GetNextView(cmd, type);
        dialog.Request(buttons, tip, cmd, okFun, txtOk, cancelFun, txtCancel, alignment, isWeighty);
        return dialog;
    }
}
