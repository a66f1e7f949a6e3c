namespace com.game.module.MarrySeek;

// Calling out on the world's channel. The three buttons that do it rest together.
public sealed partial class MarrySeekView
{
    private const int RestSeconds = 180;

    [Child] private Button btn_flower;
    [Child] private Button btn_focus;

    /// <summary>Of the player's own notice, while the hall shows it.</summary>
    private Button? ownButton;

    private int shownRest;

    /// <summary>Since the hall was last read.</summary>
    private bool hasCalled;

    private static int RestLeft => Math.Max(0, (int)(Mode.CD - Clock.RealTime));

    public void OnFlower(SceneObject? go) => CallOut(Word("MarrySeekView_200", MeVo.instance.Id), "MarrySeekView_300");

    public void OnFocus(SceneObject? go) => CallOut(Word("MarrySeekView_100", MeVo.instance.Id), "MarrySeekView_400");

    public override void Update()
    {
        if (Mode.CD != 0 && RestLeft != shownRest) ShowCooldown();
    }

    private static void CallOut(string words, string toast) => ChatView.Instance.sendMarrySeek(words, heard: () =>
    {
        Mode.CD = Clock.RealTime + RestSeconds;
        MessageManager.Show(Word(toast));
    });

    private void ShowCooldown()
    {
        var left = shownRest = RestLeft;
        hasCalled |= Mode.CD != 0;
        var clock = left == 0 ? "" : TimeUtil.GetTimeMmss(left);
        foreach (var button in (ReadOnlySpan<Button>)[btn_flower, btn_focus])
        {
            button.isEnabled = left == 0;
            button.Object.Get<Label>("CDNum")!.Text = clock;
            button.Object.Get<Sprite>("CD")!.FillAmount = (float)left / RestSeconds;
        }
        ownButton?.isEnabled = left == 0;
        ownButton?.label!.Text = left > 0 ? clock : Word(hasCalled ? "MarrySeekView_500" : "MarrySeekView_900");
        if (left == 0) Mode.CD = 0;
    }
}
