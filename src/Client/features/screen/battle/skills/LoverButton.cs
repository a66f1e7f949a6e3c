/*
 * Times the call from calledAt: Step draws the wait, and Click refuses until 60 seconds have
 * passed, then asks the server.
 */
namespace com.game.module.Battle;

/// <summary>Calls the player's lover to the field, once a minute at most. A call that was refused counts for nothing.</summary>
internal sealed class LoverButton(Button button) : SideButton(button)
{
    private const float CALL_LOVE_CD = 60;

    /// <summary>
    /// Waited is then 60 even at clock time 0, so the first call need not wait.
    /// </summary>
    private double calledAt = -CALL_LOVE_CD;

    private float Waited => (float)(Clock.Time - calledAt);

    public override void Open(Lifetime whileOpen)
    {
        Button.SetActive(MapParser.Instance.IsShowCallLove && MeVo.instance.loveOnline);
        whileOpen.Listen(MarryMode.Instance, OnLoverCameOrWent, MarryMode.UPDATE_LOVE_ONLINE);
    }

    private void OnLoverCameOrWent() => Button.SetActive(MeVo.instance.loveOnline);

    /// <summary>
    /// After 15 seconds the gauge gets 0.25 and the number 45; from 60 on the number is null.
    /// </summary>
    public override void Step() => Gauge.Show(Waited / CALL_LOVE_CD, Waited < CALL_LOVE_CD ? (int)(CALL_LOVE_CD - Waited) : null);

    public override void Click()
    {
        if (Waited < CALL_LOVE_CD)
        {
            MessageManager.Show(Word("BattleSkillsView_600"));
            return;
        }
        // Set before the answer comes, so a second click meanwhile is refused.
        calledAt = Clock.Time;
        Lifetimes.Player.Ask<LoveCallMsg_77_14>(Module_77.write_77_14(), failed: () => calledAt = -CALL_LOVE_CD);
    }
}
