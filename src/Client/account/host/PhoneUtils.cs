namespace com.game.account;

/// <summary>Stands in for the phone's own short notices and its sign that something is under way.</summary>
public sealed class PhoneUtils
{
    public void showTip(string text) => MessageManager.Show(text);

    public void startProgress(string text) => WaitingView.Instance.OpenView(true, text);

    public void dimssProgress() => WaitingView.Instance.CloseView();
}
