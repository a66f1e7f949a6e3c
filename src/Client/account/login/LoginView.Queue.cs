namespace com.game.account;

// The queue before a crowded world.
public sealed partial class LoginView
{
    private const int Minute = 60, Hour = 60 * Minute;

    [Child("queue")] private SceneObject _queueRoot;
    [Child("queue/lab_pos")] private Label _queueNum;
    [Child("queue/lab_time")] private Label _queueTime;
    [Child("queue/name/lab_name")] private Label lab_name;
    [Child("queue/btn_cancel")] private Button _btnQueueCancel;
    [Child("queue/btn_close")] private Button queueClose;
    [Child("queue/btn_switch")] private Button queueSwitch;

    public SceneObject? getQueueRoot() => gameObject == null ? null : _queueRoot;

    /// <summary>A server that says nothing is given up, unless the player stands in its queue.</summary>
    public static bool IsWaitingForServer => Existing is { gameObject.ActiveInWorld: true } view && !view._queueRoot.ActiveInWorld;

    private void InitQueue()
    {
        _btnQueueCancel.onClick = queueClose.onClick = _ => CancelQueue();
        queueSwitch.onClick = _ =>
        {
            CancelQueue();
            ServerOnClick();
        };
        _queueRoot.SetActive(false);
    }

    public void DoQueue()
    {
        lab_name.Text = Info?.Name ?? "";
        _queueNum.Text = _queueTime.Text = "";
        _queueRoot.SetActive(true);
    }

    /// <param name="num">How many wait.</param>
    /// <param name="time">How long it will take, in seconds.</param>
    /// <param name="max">How many can wait.</param>
    public void DoQueueInfo(int num, int pos, int time, int max)
    {
        if (num > max)
        {
            _queueNum.Text = LanguageManager.GetWord("LoginView_2800");
            _queueTime.Text = LanguageManager.GetWord("LoginView_2900");
            return;
        }
        _queueNum.Text = StringUtils.Format(LanguageManager.GetWord("LoginView_3000"), pos, num);
        _queueTime.Text = StringUtils.Format(LanguageManager.GetWord("LoginView_3300"), InWords(time));
    }

    public void CancelQueue()
    {
        _queueRoot.SetActive(false);
        AppNet.main.QueueStop();
    }

    private static string InWords(int time) =>
        time < Minute ? LanguageManager.GetWord("LoginView_3100")
        : (time >= Hour ? $"{time / Hour}{LanguageManager.GetWord("LoginView_3200")}" : "") + time % Hour / Minute + LanguageManager.GetWord("TimeUtil_1000");
}
