namespace com.game.module.Confirm;

// What scripts ask. A dialog keeps their last request, and can make it again.
public partial class ConfirmView
{
    private Func<Question>? request;

    /// <summary>The word of the last request. It counts only where there is a box to tick.</summary>
    public string? Cmd { get; private set; }

    public void ShowWindow(string? tip, string? cmd, ClickCallback? okFun, string? textOk = "",
        ClickCallback? cancelFun = null, string? textCancel = "", TextAlignment alignment = default) =>
        Request(AlertTypeEnum.Common, tip, cmd, okFun, textOk, cancelFun, textCancel, alignment);

    /// <summary>What scripts ask outlasts the map. If the same is still being asked, only the new callbacks count.</summary>
    public virtual void OpenView()
    {
        if (request?.Invoke() is not { } question) return;
        Questions.Withdraw(Lifetimes.Player, question.Words);
        Lifetimes.Player.Ask(question);
    }

    internal void Request(AlertTypeEnum buttons, string? tip, string? cmd, ClickCallback? okFun, string? textOk,
        ClickCallback? cancelFun, string? textCancel, TextAlignment alignment, bool isWeighty = false)
    {
        Cmd = cmd;
        request = () =>
        {
            var (seconds, late) = ConfirmMgr.Instance.TakeDownTime();
            return new(tip)
            {
                Buttons = buttons, Yes = okFun, YesWord = textOk, Other = cancelFun, NoWord = textCancel, Alignment = alignment, IsWeighty = isWeighty,
                Tick = Type == Question.WithTick ? cmd ?? "" : null, ShowsMedal = Type == Question.Tower, Seconds = seconds, Late = late,
            };
        };
        OpenView();
    }
}
