namespace com.world.bases;

/// <summary>Moves an actor against its will: pushes, dashes, flights through the air.</summary>
public partial class MoveControllerBase : Component
{
    public ActionControler? MeController;

    /// <summary>Comes to rest.</summary>
    public void Reset() { }
}

public partial class PlayerMoveController : MoveControllerBase;

/// <summary>Takes the events of a model's clips to whom they concern. It sits on the model.</summary>
public partial class ActionEventController : Component
{
    public SkillController? SkillController { get; set; }
}

/// <summary>Keeps the partner who rides along on the mount.</summary>
public partial class FollowLovePlayer : Component
{
    public PlayerDisplay? player;
}
