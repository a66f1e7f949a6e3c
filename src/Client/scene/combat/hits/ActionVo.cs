using System.Numerics;

namespace com.world.bases;

/// <summary>Something that an actor is to do or to suffer next: a walk, a blow, a hit, or its own death.</summary>
public partial class ActionVo
{
    public const string RUN = "run", DEATH = "death", INJURED = "injured", ATTACK = "attack";
    public const int HURT_NORMAL = 1001, HURT_FLY = 1003;

    public string ActionType = "";
    public uint SkillId;

    /// <summary>Where a walk leads, and what a blow faces.</summary>
    public Vector3 RunDestination, TargetPoint;

    /// <summary>Where a hit comes from, which way it goes, and where it leaves its victim.</summary>
    public Vector3 SkillUsePoint, AttNormalized, HurtDestination;

    /// <summary>The body that shows the hit; the victim puts it in.</summary>
    public SceneObject? Target;

    /// <summary>Which of the skill's effects shows the hit.</summary>
    public int HurtEffectIndex;
    public bool IsBullet;

    public int HurtType = HURT_NORMAL;

    /// <summary>How hard it throws the victim into the air.</summary>
    public int FloatingValue;

    /// <summary>The player at this client struck; a double did; the victim dies of it.</summary>
    public bool isMe, isFollow, isDead;

    public void Clear()
    {
        ActionType = "";
        RunDestination = Vector3.Zero;
        Target = null;
    }
}

/// <summary>An attack as scripts note it.</summary>
public partial class AttackVo
{
    public string state = "", attackType = "";
    public float time, injuredTime, dire = -1;
    public Vector3 point, MoveToPoint, attackPoint, targetPoint;
    public ActionDisplay? followDisplay;
    public SceneObject? target;
    public int useType;
    public uint skillId;
    public bool isFromMe, isMe, isMove;

    public void clear()
    {
        state = "";
        time = 0;
        point = Vector3.Zero;
    }
}
