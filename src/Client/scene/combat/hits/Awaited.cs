/*
 * Declares what casting uses of effects, buffs, hits and talent skills. The fields of Effect carry
 * an order's data, which EffectMgr, LinkSkill and Summoning read. The void methods change nothing,
 * and the queries give fixed answers, apart from GetRealEnemyPos, which reads the enemy.
 */
using System.Numerics;

namespace com.world.bases;

// What casting asks of hits, effects and buffs, until they have it.

[Unbuilt]
public enum BulletType
{
    /// <summary>
    /// Counting starts at 1, so an Effect whose BulletType was never set holds 0, which is none of
    /// these. The rest follow in order up to Ejection at 17; a name put in between would shift
    /// those after it.
    /// </summary>
    Normal = 1, Push, Penetration, Penetration_OneDamage, Auto, Auto_Warning, Use_Warning, Trace, SinPath, FollowOwner, AutoWidth, Link, Rotation,
    Random_Warning, Return, Ray, Ejection,
}

[Unbuilt]
public static class EffectId
{
    public const string Skill_Transparent_Bullet = "21131";
}

public partial class Effect
{
    /// <summary>
    /// A number here, while the path helpers take text; LinkSkill formats it to build its beams'
    /// path.
    /// </summary>
    public uint Id;
    public Vector3 EulerAngles;
    /// <summary>
    /// A Zoom of 0 leaves the holder's scale alone. LinkSkill uses MaxTravelDistance as its reach,
    /// so at 0 it ties nobody.
    /// </summary>
    public float Zoom, Speed, RotateAngle, CheckInterval, Check_delay, MaxTravelDistance, callMonsterDelay;
    public bool IsBullet, NeedRotationZero;
    /// <summary>
    /// Summoning reads callMonsterId and sets it back to 0; 1 asks for a double of the caster,
    /// other values name the monster.
    /// </summary>
    public int EffectIndex, callMonsterId;
    public BulletType BulletType;
    /// <summary>
    /// Summoning does nothing for an order without damage, since it takes the skill from there.
    /// </summary>
    public Damage? damage;
}

public partial class EffectControler
{
    public void ScaleParticles(float factor) { }
    public void Show() { }
    public void Reset(bool isResetParticlesSpeed) { }
    public float getActionTime() => 0;
}

public sealed partial class EffectMgr
{
    public void ShowBeAttackedEffect(ActionVo vo, Vector3 point, Quaternion rotation, float y, Action? callback) { }
}

public sealed partial class BuffMode
{
    public void AddBuff(uint buffId, uint level, ActionDisplay to, bool needSyn, ActionDisplay? from, uint skillId, object? parm) { }
    public void RemoveBuff(uint buffID, ActionDisplay actionDisplay, bool needSyn) { }
    public void AwakeAfterBeAttack(ActionDisplay actionDisplay, bool needSyn) { }
    public void BuffListChange(ActionDisplay actionDisplay, List<uint> buffList) { }
}

[Unbuilt]
public static class DirectHit
{
    public static void Hurt(ActionDisplay target, ulong amount, bool showsLastBlow) { }
    public static void Report(BaseRoleVo role, byte opt, ulong amount) { }
}

public sealed partial class BuffControl
{
    public const byte UPDATE_REDUCE_HP = 2;
}

public partial class BaseControler
{
    /// <summary>
    /// May be null, as may the reference back in baseControler; setting one doesn't set the other.
    /// </summary>
    public PassiveSkillController? PassiveSkillController { get; set; }
}

public partial class PassiveSkillController
{
    public BaseControler? baseControler;
    public ActionDisplay? Me;
}

public partial class TrumpTalentSkillController
{
    /// <summary>
    /// The answer is true whether or not bAuto is set.
    /// </summary>
    public bool CheckCanUseTalentSkill(bool bAuto) => true;
    public void UseTalentSkill() { }
    public void BeginRelive() { }
    public void PetDead() { }
    public void DoMyChangeBody(bool change) { }
}

public sealed partial class DamageCheck
{
    public static bool isFirstMeAttack { get; set; }

    /// <summary>
    /// This and the other checks answer false whatever they are given, and leave the list of
    /// enemies as it was.
    /// </summary>
    public bool IsSkillCovered(Damage damage, Transform owner, ActionDisplay enemy, bool dontCheckDir, bool isTrump, bool isUseSkillBefore) => false;
    public bool IsPointInCircularSector(Transform node, float r, float theta, Vector3 point) => false;
    /// <summary>
    /// Gives the enemy's own Place; the owner has no influence, and the enemy must not be null.
    /// </summary>
    public Vector3 GetRealEnemyPos(Transform owner, ActionDisplay enemy) => enemy.Place;
    public void LookAt(Transform source, ActionDisplay enemy) { }
    public bool CheckBuffSkill(ActionDisplay me, Damage damage, Transform owner, List<ActionDisplay> enemies, int index, bool needSyn) => false;
    public bool CheckMeInjured2D(ActionDisplay me, Damage damage, Transform owner, List<ActionDisplay> enemies, int index, bool needSyn) => false;
    public bool CheckPetInjured2D(ActionDisplay me, Damage damage, Transform owner, List<ActionDisplay> enemies, int index, bool needSyn) => false;
    public bool CheckPlayerInjured2D(ActionDisplay me, Damage damage, Transform owner, PlayerVo vo, List<ActionDisplay> enemies, int index, bool needSyn) => false;
    public bool CheckMonsterInjured2D(ActionDisplay me, Damage damage, Transform owner, MonsterVo vo, List<ActionDisplay> enemies, bool isBullet, bool needSyn) => false;
    public bool CheckTrapInjured2D(SysSkillBaseVo skill, Vector3 place, int dir, BoxCollider box, bool isSend) => false;
}
