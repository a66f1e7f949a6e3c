namespace com.game.module.Revive;

/// <summary>
/// The seconds on the <see cref="ReviveLine"/> until a fallen hero gets up again, or until the hero leaves the fight. A fight's panel keeps
/// one, and lets it <see cref="Run"/> at each opening.
/// </summary>
public sealed class FightCountdown
{
    private const int QuitSeconds = 5, CountOutSeconds = 11, ReviveSeconds = 5;

    private Button cancelBtn = null!;
    private int time, reviveTime;
    private bool needRevive;

    public byte ReviveType { get; init; } = ReviveLine.WhereSafe;

    /// <summary>The key of the words behind the seconds of a fall.</summary>
    public string ReviveWords { get; init; } = "BossTipsView_700";

    public CDType cdType { get; private set; }

    /// <param name="cancel">Stops a wish to leave, or leaves at once when the fight is over.</param>
    public void Run(Lifetime whileOpen, Button cancel)
    {
        cancelBtn = cancel;
        cdType = CDType.Normal;
        needRevive = false;
        time = 0;
        reviveTime = 0;
        cancel.onClick = _ => Cancel();
        whileOpen.AtEnd(this, Hide);
        whileOpen.Every(1, CountDown);
        Hide();
    }

    /// <summary>While the hero is leaving, the seconds of the fall run unseen.</summary>
    public void Revive()
    {
        reviveTime = ReviveSeconds;
        needRevive = true;
        if (cdType == CDType.Normal) Begin(CDType.DIE, 0, "PVPLuanDouBattleView_600");
    }

    /// <summary>The player wishes to leave, and may think again.</summary>
    public void Quit() => Begin(CDType.QUIT, QuitSeconds, "PVPLuanDouBattleView_100");

    /// <summary>The fight is over.</summary>
    public void CountOut() => Begin(CDType.ActOver, CountOutSeconds, "PVPLuanDouBattleView_800");

    private void Begin(CDType type, int seconds, string caption)
    {
        cdType = type;
        time = seconds;
        cancelBtn.label!.Text = Word(caption);
    }

    private void Cancel()
    {
        if (cdType is CDType.DIE or CDType.ActOver) Leave();
        if (cdType == CDType.QUIT) Settle(ReviveLine.WhereSafe);
    }

    private void CountDown()
    {
        if (cdType == CDType.Normal) return;
        time = Math.Max(0, time - 1);
        reviveTime = Math.Max(0, reviveTime - 1);
        ReviveLine.Show(cdType switch
        {
            CDType.DIE => reviveTime + Word(ReviveWords),
            CDType.QUIT => time + Word("PVPLuanDouBattleView_300"),
            _ => Word("PVPLuanDouBattleView_400") + time + Word("PVPLuanDouBattleView_500"),
        });
        cancelBtn.SetActive(cdType != CDType.DIE);
        if ((cdType == CDType.DIE ? reviveTime : time) > 0) return;
        if (cdType != CDType.DIE) Leave();
        Settle(cdType == CDType.DIE ? ReviveType : ReviveLine.WhereSafe);
    }

    /// <summary>Nobody is leaving any more: a fallen hero waits out the rest, or gets up.</summary>
    private void Settle(byte reviveType)
    {
        Hide();
        time = 0;
        cdType = reviveTime > 0 ? CDType.DIE : CDType.Normal;
        if (reviveTime > 0 || !needRevive) return;
        needRevive = false;
        RoleMode.Instance.ReLife(reviveType);
    }

    private void Hide()
    {
        ReviveLine.Hide();
        cancelBtn.SetActive(false);
    }

    private static void Leave() => CopyMode.Instance.ApplyQuitCopy();
}
