namespace com.world.bases;

/// <summary>Which action an actor plays. It sits on the actor's model.</summary>
public partial class ActionMgr : Component
{
    /// <summary>One of <see cref="ActionState"/>.</summary>
    public int State { get; protected set; }

    /// <summary>The body moves in the second way: its clips end in "_2".</summary>
    public bool NeedActionReplace;

    /// <summary>Which other set of clips a monster uses; 0 for the usual one.</summary>
    public int isRAction;

    /// <summary>What moves along with the body: the wing's clips are named by the job, the rider's by the kind of mount.</summary>
    public ClipAnimation? WingAnimation, MountAnimation;
    public int WingRole = 1, MountType;

    /// <summary>Begins an action at once, whatever was going on.</summary>
    public virtual void SetImmediately(string actionName)
    {
        State = actionName == "run" ? ActionState.RUN : ActionState.IDLE;
        var seat = MountType switch { 1 => "ride_", 3 => "bike_", _ => "ride_" };
        Get<ClipAnimation>()?.Play(MountAnimation.Exists && actionName is "idel" or "run" ? seat + actionName : actionName);
        MountAnimation?.Play(actionName);
        WingPlay(actionName);
    }

    /// <summary>Asks for an action by its state.</summary>
    public virtual bool SetState(int state)
    {
        SetImmediately(state == ActionState.RUN ? "run" : "idel");
        return true;
    }

    /// <summary>Takes the actions of a kind of actor; false when there are none for it.</summary>
    public virtual bool InitAnimation(string id)
    {
        SetImmediately("idel");
        return true;
    }

    /// <summary>Chooses between the calm clips of towns and those of the field. 1 forces the first, 2 the others.</summary>
    public virtual void CheckIsShowCityState(int roleType, int mapType, bool play, int force) { }

    /// <summary>Lets the wing follow the body; without a name, what the body does now.</summary>
    public virtual void WingPlay(string? clipName = null) =>
        WingAnimation?.Play($"{((clipName ?? (State == ActionState.RUN ? "run" : "idel")) == "run" ? "run" : "idel")}_0{WingRole}");

    public virtual float getAnimationLength(int state) => 1;
}

public static partial class ActionState
{
    public const int IDLE = 0, RUN = 1, DEATH = 11, ARDER1 = 30, UIONLINEHOOK = 114;
}
