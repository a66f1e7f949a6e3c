/*
 * Counts down to a fallen hero's revival or to leaving the field. Two counters run side by side,
 * and cdType says which of them is shown and what happens at zero. Revive and the quit button
 * start a count, CountDown takes one step per call, and CountReviveInstead chooses the next state
 * when nobody is leaving.
 */
namespace com.game.module.GuildWar;

// The seconds until the hero gets up again, or leaves.
public sealed partial class GuildWarPromotion
{
    private const int Seconds = 5;

    [Child("revive/btn_quit")] private Button cancelBtn;

    /// <summary>
    /// The first counts towards leaving, the second towards getting up.
    /// </summary>
    private int time, reviveTime;
    /// <summary>
    /// Set by a death and cleared when the revival is asked for, so that one death asks once.
    /// </summary>
    private bool needRevive;

    public CDType cdType { get; set; }

    public void Revive()
    {
        (reviveTime, needRevive) = (Seconds, true);
        // The wait is already noted by now, so a death during another countdown is not lost: it
        // takes over if the leaving is called off.
        if (cdType != CDType.Normal || !isInited) return;
        cdType = CDType.DIE;
        cancelBtn.SetActive(false);
        cancelBtn.label!.Text = Word("PVPLuanDouBattleView_600");
    }

    /// <summary>That button now begins a countdown to leaving.</summary>
    public void SetObjects(Button btn_quit) => btn_quit.onClick = _ =>
    {
        (time, cdType) = (Seconds, CDType.QUIT);
        cancelBtn.label!.Text = Word("PVPLuanDouBattleView_100");
    };

    [At(Moment.BaseLoaded)]
    private static void SeeToTheFallen() => Revival.Ways[ReviveWay.GuildPromotion] = static () => Instance.Revive();

    private void ResetCountdown()
    {
        (needRevive, time, reviveTime) = (false, 0, 0);
        HideCountdown();
    }

    private void Quit()
    {
        // In DIE or ActOver the button leaves at once; in QUIT it calls the leaving off.
        if (cdType is CDType.DIE or CDType.ActOver) Leave();
        if (cdType != CDType.QUIT) return;
        time = 0;
        CountReviveInstead();
    }

    private void CountDown()
    {
        // With no count towards leaving, the state is worked out anew from reviveTime.
        if (time <= 0) CountReviveInstead();
        if (cdType == CDType.Normal) return;
        (time, reviveTime) = (Math.Max(0, time - 1), Math.Max(0, reviveTime - 1));
        ReviveLine.Show(cdType switch
        {
            CDType.DIE => reviveTime + Word("BossTipsView_700"),
            CDType.QUIT => time + Word("PVPLuanDouBattleView_300"),
            _ => Word("PVPLuanDouBattleView_400") + time + Word("PVPLuanDouBattleView_500"),
        });
        cancelBtn.SetActive(cdType != CDType.DIE);
        // A count from 5 shows 4 on the first step, and on the fifth it shows 0 and acts.
        if ((cdType == CDType.DIE ? reviveTime : time) > 0) return;
        if (cdType != CDType.DIE) Leave();
        CountReviveInstead();
    }

    /// <summary>Nobody is leaving: a fallen hero waits out the rest, or gets up.</summary>
    private void CountReviveInstead()
    {
        if (cdType != CDType.Normal) HideCountdown();
        cdType = reviveTime > 0 ? CDType.DIE : CDType.Normal;
        if (reviveTime > 0 || !needRevive) return;
        // Cleared before the request, or the next step would ask again.
        needRevive = false;
        RoleMode.Instance.ReLife(ReviveLine.WhereSafe);
    }

    private void HideCountdown()
    {
        ReviveLine.Hide();
        cancelBtn.SetActive(false);
    }

    private static void Leave() => CopyMode.Instance.ApplyQuitCopy(false, 0, 0, 0);
}
