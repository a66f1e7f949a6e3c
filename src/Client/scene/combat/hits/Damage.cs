using System.Numerics;

namespace com.world.bases;

/// <summary>What one cast, or one bullet of it, strikes with.</summary>
public partial class Damage
{
    /// <summary>Where it strikes from: the caster, or the bullet.</summary>
    public Transform? transform;

    public SysSkillBaseVo? skillVo;
    public SysSkillActionVo? actionVo;

    /// <summary>Where the caster stood when the skill was let go.</summary>
    public Vector3 ownerPoint;

    /// <summary>The only one that it strikes, wherever that one is.</summary>
    public ActionDisplay? LockEnemy;

    /// <summary>In tiles; above 0 it stands for the width of the design row.</summary>
    public float bulletWidth;

    public int checkedTime;

    /// <summary>Those that have been struck, when nobody may be struck twice.</summary>
    public List<ulong>? enemyList;

    public float DamageCoefficient = 1;
}
