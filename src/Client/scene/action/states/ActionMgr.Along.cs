using static com.world.bases.ActionState;

namespace com.world.bases;

// What moves along with the body: wings and a mount.
public partial class ActionMgr
{
    /// <summary>The clips of the wing that the actor wears; the number in their names is the wearer's calling.</summary>
    public ClipAnimation? WingAnimation { get; set; }
    public int WingRole { get; set; } = 1;

    /// <summary>The clips of the mount that the actor rides, and how one sits on it.</summary>
    public ClipAnimation? MountAnimation { get; set; }
    public int MountType { get; set; }

    /// <summary>Lets wing and mount follow. Answers what the body does: a rider sits instead of standing or running.</summary>
    private string PlayAlong(string clip)
    {
        if (clip == NAME_ARDER1 && (WingAnimation.Exists || MountAnimation.Exists)) clip = NAME_IDLE;
        WingPlay(clip);
        if (!MountAnimation.Exists) return clip;
        clip = clip switch { NAME_IDLE => Seat.Idle, NAME_RUN => Seat.Run, _ => clip };
        MountPlay(clip);
        return clip;
    }

    private (string Idle, string Run) Seat => MountType switch
    {
        1 => (NAME_RIDE_IDLE, NAME_RIDE_RUN),
        3 => (NAME_BIKE_IDLE, NAME_BIKE_RUN),
        4 => (NAME_RIDE_MARRY_IDLE, NAME_RIDE_MARRY_RUN),
        _ => (NAME_RIDE_IDLE1, NAME_RIDE_RUN1),
    };

    /// <summary>Lets the wing follow a clip of the body; without a name, the present one. The fallen fold their wings.</summary>
    public virtual void WingPlay(string? clipName = null)
    {
        if (WingAnimation is not { IsDestroyed: false } wing) return;
        clipName ??= CurClipName;
        Receiver.MeControler?.Me?.IsShowWingEffect = clipName != NAME_DEATH;
        if (clipName == NAME_DEATH) wing.Stop();
        else wing.Play($"{(clipName is NAME_RUN or NAME_RUNCITY or NAME_RIDE_RUN ? NAME_RUN : NAME_IDLE)}_0{WingRole}");
    }

    /// <summary>Lets the mount follow a clip of the body; without a name, the present one.</summary>
    public void MountPlay(string? clipName = null)
    {
        if (MountAnimation is not { IsDestroyed: false } mount) return;
        var runs = (clipName ?? CurClipName) is NAME_RUN or NAME_RIDE_RUN or NAME_RUNCITY or NAME_RIDE_RUN1 or NAME_BIKE_RUN or NAME_RIDE_MARRY_RUN;
        mount.Play(runs ? NAME_RUN : NAME_IDLE);
    }
}
