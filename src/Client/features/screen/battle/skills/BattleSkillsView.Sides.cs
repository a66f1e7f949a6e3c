/*
 * Turns a request in AutomaticCall into one delayed summon of the spirit, and passes the public
 * click methods on to the matching side button. InitSideButtons has to run first, because the
 * spirit field and the click methods draw on the array it fills. CallSpiritIfAsked is stepped with
 * the frames and paces itself through isSummon and sinceSummon.
 */
namespace com.game.module.Battle;

// The side buttons, and the spirit that a hero who fights alone calls by itself.
public sealed partial class BattleSkillsView
{
    private const int SpiritFromLevel = 8;
    private const float SummonDelay = 2, SummonPause = 16;

    private SideButton[] sideButtons = [];
    private SpiritButton spirit = null!;
    private bool isSummon;
    private float sinceSummon;

    /// <summary>Asks for that call: an enemy stands in front of somebody who casts.</summary>
    [OfPlayer] public static bool AutomaticCall { get; set; }

    private void InitSideButtons()
    {
        sideButtons = SideButtons.On(container);
        spirit = sideButtons.OfType<SpiritButton>().Single();
    }

    private void CallSpiritIfAsked()
    {
        if (HalfAuto.IsOpen && HalfAuto.IsOn && !spirit.Gauge.IsCounting && Me.Level >= SpiritFromLevel && !isSummon)
        {
            if (!AutomaticCall) return;
            WhileOpen.After(SummonDelay, summon);
            isSummon = true;
            sinceSummon = 0;
            return;
        }
        // A request is dropped here, not kept, when half-auto is off, the gauge counts, the level
        // is below 8 or the pause still runs. The pause of 16 starts with the request, so it
        // includes the delay of 2.
        AutomaticCall = false;
        sinceSummon += Clock.Delta;
        if (sinceSummon >= SummonPause) isSummon = false;
    }

    public void OnChangeFightAwake(SceneObject? go) => spirit.Click();
    public void CallLoveOnClick(SceneObject? go) => sideButtons.OfType<LoverButton>().Single().Click();
    public void OnQiPaoClick(SceneObject? go) => sideButtons.OfType<BubbleButton>().Single().Click();

    public void summon()
    {
        if (!SpiritButton.IsForbidden) FightAwakeControl.Instance.SetWork(SpiritButton.Call);
    }
}
