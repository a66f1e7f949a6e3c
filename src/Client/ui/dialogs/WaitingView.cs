using System.Numerics;

namespace com.game.module.Waiting;

/// <summary>
/// Stands before everything while something is waited for. Whoever waits holds it, and it goes when the last of them lets go; nobody holds it
/// for ever. Scripts open and close it without a name, and end no other's waiting.
/// </summary>
public sealed partial class WaitingView : BaseView<WaitingView>, IOpensWhileSceneChanges
{
    private const float Patience = 10, LongPatience = 60, QuietSeconds = 0.5f, TurnPerStep = 5;

    /// <summary>What it shows: the turning rings, nothing until it is tapped, or the rings with a line about a download.</summary>
    private enum Kind { Spinner = 1, Mask, Tip }

    /// <param name="Seen">When it has lasted long enough to be seen.</param>
    private sealed record Wait(Kind Kind, string? Text, double Seen, double End);

    [Child("Waiting_nei")] private SceneObject nei;
    [Child("Waiting_wai")] private SceneObject wai;
    [Child] private Label tips;
    [Child] private Label content;
    [Child] private UIWidgetContainer mask;

    /// <summary>The load that is being waited for.</summary>
    public AssetBundleLoader? loadProcess;

    private readonly List<Button> curButton = [];
    private readonly OrderedDictionary<object, Wait> waits = [];
    private readonly object nameless = new();
    private Wait? shown;
    private float _currentRotation;
    private Timer? delayed;
    private Action? callback;

    public override string url => "UI/Waiting/WaitingView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    /// <summary>Whoever closes all windows leaves it to those who hold it.</summary>
    public override bool IsCloseCantrol => waits.Keys.All(by => by == nameless);

    /// <summary>Takes all touches from now on. A quick answer comes before there is anything to see.</summary>
    public void Hold(object by, string? text = null, float quiet = QuietSeconds, float patience = Patience) => Begin(by, Kind.Spinner, text, patience, quiet);

    public void Release(object by)
    {
        if (waits.Remove(by)) GoOn();
    }

    public override void OpenView() => OpenView(true, null);

    /// <param name="autoClose">False for what takes long, such as a picture on its way.</param>
    public void OpenView(bool autoClose, string? txt) => Begin(nameless, Kind.Spinner, txt, autoClose ? Patience : LongPatience);

    /// <summary>Only takes the touches: the first tap shows the tip line, the second one calls.</summary>
    public void OpenView2(Action _callback)
    {
        callback = _callback;
        Begin(nameless, Kind.Mask, null, float.PositiveInfinity);
    }

    /// <summary>Tells that something is being fetched first.</summary>
    public void OpenTip(string? tip) => Begin(nameless, Kind.Tip, tip ?? LanguageManager.GetWord("WaitingView_100"), Patience);

    /// <summary>Switches off the buttons that sent a request. The view itself only appears when the reply is slow.</summary>
    public void DelayOpenView(params Button[] button)
    {
        GiveBackButtons();
        curButton.AddRange(button);
        foreach (var one in button) one.isEnabled = false;
        Timers.Replace(ref delayed, QuietSeconds, () => OpenView(true, null));
    }

    public override void CloseView()
    {
        delayed?.Cancel();
        GiveBackButtons();
        waits.Remove(nameless);
        GoOn();
    }

    /// <summary>A reply has come that was waited for. Scripts that asked leave it to the game to close this again.</summary>
    internal void Answered()
    {
        if (curButton.Count > 0 || waits.GetValueOrDefault(nameless) is { Kind: Kind.Spinner }) CloseView();
    }

    public override void Update()
    {
        _currentRotation += TurnPerStep;
        nei.Transform.LocalEuler = new(0, 0, _currentRotation);
        wai.Transform.LocalEuler = new(0, 0, -_currentRotation);
        if (!Input.IsPointerHeld) mask.Object.SetActive(true);
        Show();
        if (waits.FirstOrDefault(static wait => Clock.RealTime > wait.Value.End).Key is not { } late) return;
        if (late == nameless) CloseView(); else Release(late);
    }

    protected override void Init() => mask.onClick = MaskClick;

    /// <summary>A press that has begun may still end as a click.</summary>
    protected override void HandleAfterOpenView()
    {
        if (waits.Count == 1) mask.Object.SetActive(!Input.IsPointerHeld);
        Show();
    }

    private void Begin(object by, Kind kind, string? text, float patience, float quiet = 0)
    {
        waits.Remove(by);
        waits.Add(by, new(kind, text, Clock.RealTime + quiet, Clock.RealTime + patience));
        base.OpenView();
    }

    private void GoOn()
    {
        if (waits.Count > 0) return;
        shown = null;
        base.CloseView();
    }

    /// <summary>The last of those who have waited long enough.</summary>
    private void Show()
    {
        var latest = waits.Values.LastOrDefault(static wait => Clock.RealTime >= wait.Seen);
        if (latest != null && latest == shown) return;
        shown = latest;
        foreach (var child in gameObject!.Children)
            if (child != mask.Object) child.SetActive(latest != null);
        if (latest == null) return;
        nei.SetActive(latest.Kind != Kind.Mask);
        wai.SetActive(latest.Kind != Kind.Mask);
        tips.Object.SetActive(latest.Kind == Kind.Tip);
        content.Text = latest is { Kind: Kind.Spinner, Text: { } text } ? text : "";
        if (latest.Kind == Kind.Tip) tips.Text = latest.Text!;
    }

    private void MaskClick(SceneObject go)
    {
        if (shown?.Kind != Kind.Mask) return;
        if (!tips.Object.ActiveSelf)
        {
            tips.Object.SetActive(true);
            return;
        }
        var call = callback;
        callback = null;
        call?.Invoke();
    }

    private void GiveBackButtons()
    {
        foreach (var button in curButton)
            if (button.Exists) button.isEnabled = true;
        curButton.Clear();
    }
}
