namespace com.game.module.Meditation;

/// <summary>What has gathered, and two ways to take it. A script may fold the window into its small form.</summary>
public sealed partial class MeditationView : BaseView<MeditationView>, IEndsWithMap
{
    [Child] private SceneObject big, small;
    [Child("big/slider")] private ProgressBar slider;
    [Child("big/slider/time")] private Label time1;
    [Child("small/time")] private Label time2;
    [Child("big/exp")] private Label exp1;
    [Child("small/exp")] private Label exp2;
    [Child("big/item")] private Label item1;
    [Child("small/item")] private Label item2;
    [Child("big/btnClose")] private Button btnClose;
    [Child("big/btnFree")] private Button btnFree;
    [Child("big/btnGold")] private Button btnGold;
    [Child("big/btnStop")] private Button btnStop;
    [Child("small/btnOK")] private Button btnOK;

    public override string url => "UI/Meditation/MeditationView.assetbundle";
    public override ViewLayer layerType => ViewLayer.LowLayer;
    public override bool isDestroy => true;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    private static MeditationMode Mode => MeditationMode.Instance;
    private static MeditationControl Control => MeditationControl.Instance;

    protected override void Init()
    {
        Unfold();
        btnOK.onClick = _ => Unfold();
        btnClose.onClick = _ => CloseView();
        btnFree.onClick = static _ => Control.GetReward(MeditationControl.ForFree);
        btnGold.onClick = _ => WhileOpen.Ask(
            Word("MeditationView_300", btnGold.label!.Text, $"[dc36ff]{Word("MeditationView_400")}[-]"), static () => Control.GetReward(MeditationControl.ForGold));
        btnStop.onClick = static _ =>
        {
            if (Mode.IsOnMeditation) Control.CallStopMeditation(); else Control.CallStartMeditation();
        };
    }

    protected override void AskServer()
    {
        if (!Mode.IsOnMeditation) Control.GetMeditationInfo();
    }

    protected override void Fill()
    {
        SetStopLab(Mode.IsOnMeditation);
        SetInfo(Mode.MeditationInfo);
    }

    private void Unfold()
    {
        big.SetActive(true);
        small.SetActive(false);
    }

    private void SetStopLab(bool isOn)
    {
        btnStop.label!.Text = Word(isOn ? "MeditationView_100" : "MeditationView_200");
        btnStop.isEnabled = !MeditationMode.IsFull;
    }

    private void SetInfo(MeditationInfoMsg_83_1? info)
    {
        if (info == null) return;
        time1.Text = time2.Text = TimeUtil.GetTimeHhmm2(info.time);
        slider.Value = (float)info.time / MeditationMode.Longest;
        exp1.Text = exp2.Text = $"{RoleMode.Instance.GetWorldExpAdd(info.exp)}";
        item1.Text = item2.Text = $"{info.spirit}";
        btnGold.label!.Text = $"{MeditationMode.PriceOf(info.time)}";
    }
}
