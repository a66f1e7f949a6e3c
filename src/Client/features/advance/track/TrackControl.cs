namespace com.game.module.Advance;

/// <summary>What the controls of all tracks do with the replies to a pill.</summary>
public abstract class TrackControl<T, TMode> : BaseControl<T> where T : TrackControl<T, TMode>, new() where TMode : AdvanceMode<TMode>, new()
{
    protected static TMode Mode => AdvanceMode<TMode>.Instance;

    protected static void Talent(TrackTalent reply)
    {
        if (!Refused(reply.code)) Mode.TakeTalent(reply);
    }

    protected static void Growth(TrackGrowth reply)
    {
        if (!Refused(reply.code)) Mode.TakeGrowth(reply);
    }
}

/// <summary>What the controls of the hero's own tracks have in common.</summary>
public abstract class HeroTrackControl<T, TMode> : TrackControl<T, TMode> where T : HeroTrackControl<T, TMode>, new() where TMode : HeroTrackMode<TMode>, new()
{
    protected static void Rewarded(ushort code)
    {
        if (!Refused(code)) Mode.UpdatelqjlMsg();
    }

    protected static void LookChanged(ushort code)
    {
        if (!Refused(code)) Mode.UpdateImage();
    }

    protected static void Dressed(ushort code)
    {
        if (!Refused(code)) Mode.UpdataWingEquip2();
    }
}

/// <summary>The control of a track whose stages have stars.</summary>
public abstract class StarredTrackControl<T, TMode> : HeroTrackControl<T, TMode>
    where T : StarredTrackControl<T, TMode>, new() where TMode : StarredTrackMode<TMode>, new()
{
    protected static void Attempted(TrackAdvance reply)
    {
        if (Mode.RefusesAttempt(reply.code)) return;
        TrackEffects.Doubled(reply.isDouble);
        Mode.UpdateJinjieMsg(reply);
    }
}
