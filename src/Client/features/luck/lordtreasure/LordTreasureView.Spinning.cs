/*
 * Runs a spin from payment to prize. Pay sends the request and TurnToIndex starts the reels;
 * setRoller puts the symbols on them after a second, and OnRotationEnd shows and tells the win. A
 * result that comes during a spin waits in the mode's queue until one of these takes it; one that
 * comes later is picked up by ShowNextResult. Both spin and result must be cleared before the next
 * can start.
 */
namespace com.game.module.LordTreasure;

// The reels start with the request, and take their result whenever it comes. Each result is shown once.
public sealed partial class LordTreasureView
{
    /// <summary>
    /// Five whole turns of 360 degrees, so the drums stop with their first slot in front again.
    /// </summary>
    public const float TURN_POSITION = 1800;

    private const float SpinSeconds = 5, SecondsUntilFilled = 1;
    private const string Whirr = "3026";

    [Child(Machine + "btn")] private Button button;
    [Child(Machine + "camera/Left/Items")] private SceneObject itemL;
    [Child(Machine + "camera/Center/Items")] private SceneObject itemC;
    [Child(Machine + "camera/Right/Items")] private SceneObject itemR;

    private Drum[] drums = [];
    private Tween? spin;

    /// <summary>What the running spin will stop on.</summary>
    private GiftDoGambleMsg_29_94? result;

    private bool isPlaying => spin != null;

    /// <summary>What was won is told also when the window closes first.</summary>
    protected override void HandleBeforeCloseView()
    {
        SoundMgr.Instance.Stop(Whirr, false);
        // This result has already left the queue, so TellTheRest would not find it.
        if (result != null) LordTreasureMode.Tell(result);
        Mode.TellTheRest();
    }

    private void Pay()
    {
        if (PGambleVo is not { } machine || isPlaying) return;
        var isBound = machine.type != LordTreasureMode.Iiamond;
        var isShort = MeVo.instance.GetMoneyByType(isBound ? StoreShopConst.MoneyType.Diam_Bind : StoreShopConst.MoneyType.Diamond) < machine.price;
        // Too few bound diamonds leads to a question first. Too few diamonds on the other machine
        // still sends the request, but leaves the reels at rest.
        if (isBound && isShort) WhileOpen.Ask(Word("LordTreasureView_100", machine.price), () => Ask(spins: true), tick: "LordTreasureDiamonds");
        else Ask(spins: !isShort);

        void Ask(bool spins)
        {
            // The question may be answered after the window has closed.
            if (!IsOpened) return;
            if (WhileOpen.Ask<GiftDoGambleMsg_29_94>(Module_29.write_29_94(machine.id), failed: GiveUp) && spins && !Mode.isJumpAnima) TurnToIndex(SpinSeconds);
        }
    }

    private void TurnToIndex(float time)
    {
        button.isEnabled = false;
        spin = Tweens.Value(gameObject, 0, -TURN_POSITION, time, TurnDrums).Ease(Easing.CubicEaseOut).Then(OnRotationEnd);
        WhileOpen.After(SecondsUntilFilled, setRoller);
        SoundMgr.Instance.PlayUIAudio(Whirr);
    }

    private void TurnDrums(float degrees)
    {
        foreach (var drum in drums) drum.TurnTo(degrees);
    }

    private void setRoller()
    {
        // The ??= keeps a result that ShowNextResult has already taken; a second fetch would drop
        // it. Without a result the last reward is shown, and failing that random symbols.
        ShowFaces((isPlaying ? result ??= Mode.GetNextReward() : null)?.reward ?? PGambleVo?.lastReward ?? []);
        foreach (var drum in drums) drum.FillTheRest(Mode.RandomStorageDataId);
    }

    private void ShowFaces(List<uint> symbols)
    {
        foreach (var (i, drum) in drums.Index()) drum.ShowFace(i < symbols.Count ? symbols[i] : Mode.RandomStorageDataId());
    }

    private void ShowNextResult()
    {
        if (isPlaying || (result = Mode.GetNextReward()) == null) return;
        // Switches machine before the spin, so that the reward is later written to the machine
        // that gave it.
        if (result.id != PGambleVo?.id && Mode.infoList.Find(machine => machine.id == result.id) is { } other) SelectActivity(other);
        if (Mode.isJumpAnima) OnRotationEnd();
        else TurnToIndex(SpinSeconds);
    }

    private void OnRotationEnd()
    {
        // Tries the queue again for a result that came after setRoller had run.
        var shown = result ?? Mode.GetNextReward();
        spin = null;
        result = null;
        button.isEnabled = true;
        if (shown == null) return; // it still comes
        PGambleVo?.lastReward = shown.reward;
        ShowFaces(shown.reward);
        LordTreasureMode.Tell(shown);
        UpdateLog();
        ShowNextResult();
    }

    private void GiveUp()
    {
        if (result != null) return; // the reels are turning for another spin
        spin?.Stop();
        spin = null;
        SoundMgr.Instance.Stop(Whirr, false);
        // Otherwise the pending fill would still change the symbols after the spin was called off.
        WhileOpen.Stop(setRoller);
        TurnDrums(0);
        button.isEnabled = true;
    }
}
