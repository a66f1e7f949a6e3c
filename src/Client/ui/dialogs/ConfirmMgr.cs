using static com.game.module.Confirm.ConfirmView.AlertTypeEnum;

namespace com.game.module.Confirm;

/// <summary>
/// Asks the player. There is one dialog of each type: a new question takes the place of the one on screen, whose answers then
/// never come. An empty caption stands for the usual word.
/// </summary>
public sealed class ConfirmMgr
{
    /// <summary>Begins the link of a player's name in a text: "[url=LINK_EVENT_OPEN_ROLE_VIEW#id]name[/url]".</summary>
    public const string LINK_EVENT_OPEN_ROLE_VIEW = "LINK_EVENT_OPEN_ROLE_VIEW";

    private const byte Plain = 0, WithMemory = 2, Tower = 3;

    private readonly List<ConfirmView> viewList = [];

    private ConfirmMgr() { }

    public static ConfirmMgr Instance { get; } = new();

    /// <summary>The dialog of the last question, if there was one.</summary>
    public ConfirmView? CurrentConfirmView { get; private set; }

    /// <summary>A count-down waits for the next dialog, or runs in the present one.</summary>
    public bool isDowtTime { get; private set; }

    /// <summary>Seconds left.</summary>
    public int downTime { get; private set; }

    /// <summary>What happens when the player does not decide in time.</summary>
    public ClosedCallback? ViewClosedCallback { get; private set; }

    // ---- plain questions ------------------------------------------------------------------------------------------

    public void ShowCommonAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Plain, Common, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkCancelAlert(string? tip, string? cmd, ClickCallback? okFun, TextAlignment alignment = TextAlignment.Automatic) =>
        Ask(Plain, Common, tip, cmd, okFun, alignment: alignment);

    public ConfirmView ShowOkAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") =>
        Ask(Plain, Ok, tip, cmd, okFun, txtOk);

    public ConfirmView ShowSelectOneAlert(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Plain, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    /// <summary>The player has to think for three seconds before saying yes.</summary>
    public void ShowSelectOneAlertDelay(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "")
    {
        GetNextView(cmd, Plain).isDelayButton = true;
        Ask(Plain, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);
    }

    public ConfirmView ShowOkAlertClose(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") =>
        Ask(Plain, Ken, tip, cmd, okFun, txtOk);

    // ---- with a box to tick: do not ask again ---------------------------------------------------------------------

    public void ShowCommonAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(WithMemory, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkCancelAlert2(string? tip, string? cmd, ClickCallback? okFun) => Ask(WithMemory, Common, tip, cmd, okFun);

    public void ShowOkAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(WithMemory, Ok, tip, cmd, okFun, txtOk);

    public void ShowSelectOneAlert2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(WithMemory, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    public void ShowOkAlertClose2(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "") => Ask(WithMemory, Ken, tip, cmd, okFun, txtOk);

    // ---- the tower's ----------------------------------------------------------------------------------------------

    public ConfirmView ShowSelectOneAlert3(string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "", ClickCallback? cancelFun = null, string? txtCancel = "") =>
        Ask(Tower, SelectOne, tip, cmd, okFun, txtOk, cancelFun, txtCancel);

    // ---- count-down -----------------------------------------------------------------------------------------------

    /// <summary>Gives the next dialog so many seconds, less one; then it closes and <paramref name="fun"/> is called.</summary>
    public void SetDownTime(int downTime, ClosedCallback? fun) => (isDowtTime, this.downTime, ViewClosedCallback) = (true, downTime, fun);

    /// <summary>A second has passed; false when it was the last one.</summary>
    internal bool CountDown() => --downTime > 0;

    internal void StopCountDown() => (isDowtTime, downTime, ViewClosedCallback) = (false, 0, null);

    // ---- the dialogs ----------------------------------------------------------------------------------------------

    public ConfirmView? GetConfirmView(byte type) => viewList.Find(view => view.Type == type);

    public ConfirmView GetNextView(string? cmd, byte type)
    {
        if (GetConfirmView(type) is { } known) return CurrentConfirmView = known;
        viewList.Add(CurrentConfirmView = ConfirmView.Create(type));
        return CurrentConfirmView;
    }

    /// <summary>The next player does not answer what the last one was asked.</summary>
    [At(Relogin.Leftovers)]
    private static void Forget()
    {
        foreach (var view in Instance.viewList) view.CloseView();
        Instance.CurrentConfirmView = null;
    }

    private ConfirmView Ask(byte type, ConfirmView.AlertTypeEnum buttons, string? tip, string? cmd, ClickCallback? okFun, string? txtOk = "",
        ClickCallback? cancelFun = null, string? txtCancel = "", TextAlignment alignment = TextAlignment.Automatic)
    {
        var view = GetNextView(cmd, type);
        view.alertType = buttons;
        view.ShowWindow(tip, cmd, okFun, txtOk, cancelFun, txtCancel, alignment);
        return view;
    }
}
