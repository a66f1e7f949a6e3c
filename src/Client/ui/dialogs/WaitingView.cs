using System.Numerics;

namespace com.game.module.Waiting;

/// <summary>
/// Stands before everything while the server is being waited for. Whoever sends a request opens it, and its reply handler closes it;
/// when no reply comes, it goes away by itself.
/// </summary>
public sealed partial class WaitingView : BaseView<WaitingView>, IOpensWhileSceneChanges
{
    private const float Patience = 10, LongPatience = 60, QuietSeconds = 0.5f, TurnPerStep = 5;

    /// <summary>What it shows: the turning rings, nothing until it is tapped, or the rings with a line about a download.</summary>
    private enum Kind { Spinner = 1, Mask, Tip }

    [Child("Waiting_nei")] private SceneObject nei;
    [Child("Waiting_wai")] private SceneObject wai;
    [Child] private Label tips;
    [Child] private Label content;
    [Child] private UIWidgetContainer mask;

    /// <summary>The load that is being waited for.</summary>
    public AssetBundleLoader? loadProcess;

    private readonly List<Button> curButton = [];
    private Kind openType = Kind.Spinner;
    private string? _txt, tip;
    private float _autoCloseTime = Patience, _currentRotation;
    private double lastOpenTime;
    private Timer? delayed;
    private Action? callback;

    public override string url => "UI/Waiting/WaitingView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    /// <param name="autoClose">False for what takes long, such as a picture on its way.</param>
    public void OpenView(bool autoClose, string? txt)
    {
        (openType, _txt, _autoCloseTime) = (Kind.Spinner, txt, autoClose ? Patience : LongPatience);
        OpenView();
    }

    /// <summary>Only takes the touches: the first tap shows the tip line, the second one calls.</summary>
    public void OpenView2(Action _callback)
    {
        (openType, callback, _autoCloseTime) = (Kind.Mask, _callback, Patience);
        OpenView();
    }

    /// <summary>Tells that something is being fetched first.</summary>
    public void OpenTip(string? tip)
    {
        (openType, this.tip) = (Kind.Tip, tip);
        OpenView();
    }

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
        _autoCloseTime = Patience;
        GiveBackButtons();
        base.CloseView();
    }

    public override void Update()
    {
        if (!nei.ActiveInWorld) return;
        _currentRotation += TurnPerStep;
        nei.Transform.LocalEuler = new(0, 0, _currentRotation);
        wai.Transform.LocalEuler = new(0, 0, -_currentRotation);
        if (Clock.RealTime - lastOpenTime > _autoCloseTime) CloseView();
    }

    protected override void Init() => mask.onClick = MaskClick;

    protected override void HandleAfterOpenView()
    {
        lastOpenTime = Clock.RealTime;
        content.Text = _txt ?? "";
        nei.SetActive(openType != Kind.Mask);
        if (openType != Kind.Tip) wai.SetActive(openType == Kind.Spinner);
        tips.Object.SetActive(openType == Kind.Tip);
        if (openType == Kind.Tip) tips.Text = tip ?? LanguageManager.GetWord("WaitingView_100");
    }

    private void MaskClick(SceneObject go)
    {
        if (openType != Kind.Mask) return;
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
