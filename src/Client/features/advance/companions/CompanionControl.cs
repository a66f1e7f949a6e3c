namespace com.game.module.Advance;

/// <summary>What the controls of companions with pills, skills and equipment have in common.</summary>
public abstract class CompanionControl<T, TMode> : TrackControl<T, TMode>
    where T : CompanionControl<T, TMode>, new() where TMode : CompanionTrackMode<TMode>, new()
{
    protected static void Attempted(ushort code, byte isDouble)
    {
        Mode.EndAttempt(isstop: Refused(code));
        TrackEffects.Doubled(isDouble);
    }

    protected static void Rewarded(ushort code)
    {
        if (!Refused(code)) Mode.UpdateGetAdvanceReward();
    }

    protected static void Dressed(ushort code)
    {
        if (!Refused(code)) Mode.UpdateEquip();
    }
}
