/*
 * Builds the record that a struck victim's reaction is played from: where the blow came from, its
 * direction and where the victim ends up. The direction runs from the blow's origin to the victim,
 * or along the owner's facing, and the landing place is a pull, a knockback or the spot where the
 * victim stands. MapParser has the last word on that place. A pull also takes effect here, either
 * by moving the victim at once or by queuing an entry in pullList for the server.
 */
using System.Numerics;

namespace com.world.bases;

// The record of one hit: where it comes from, and where it throws or pulls its victim.
public sealed partial class DamageCheck
{
    private const int AlongFacing = 2, FromBullet = 3, Pulling = 15, Tries = 10;
    private const float Margin = 20, MarginBelow = 50, LastingBulletReach = 6;

    public ActionVo GetSkillActionVo(Damage damage, Transform? owner, ActionDisplay meDisplay, ActionDisplay enemyDisplay, bool neeSync, float moveRatio)
    {
        var skill = damage.skillVo!;
        var stands = enemyDisplay is PlayerDisplay { Controller.BeAttackedController: PlayerBeAttackedController moved }
            ? moved.GetMoveEndPosition()
            : NodeOf(enemyDisplay).Position;
        var origin = OriginOf(damage, owner);
        // Can be zero when origin and victim coincide; a knockback then moves nobody.
        var way = Unit(owner != null && damage.actionVo?.impact_style == AlongFacing ? owner.Forward : stands - origin);

        // With syncing on, only the local player's own blows pull, and victims with a MoveSpeed
        // below 1 stay put.
        var isPull = skill.subtype == Pulling && (!neeSync || meDisplay.Vo == MeVo.instance)
            && enemyDisplay.Controller is ActionControler { MoveSpeed: >= 1 };
        // A pull wins over back_dis and ends one unit from ownerPoint. A back_dis of 3000 at
        // moveRatio 0.5 throws 1.5 units.
        var goal = MapParser.Instance.LandingOf(stands, isPull ? damage.ownerPoint + way
            : skill.back_dis != 0 ? WithinReach(OnScreen(stands, way * (skill.back_dis * Thousandths * moveRatio)), damage, owner)
            : stands);
        if (isPull && goal != stands) Pull(enemyDisplay, goal, neeSync);
        return new()
        {
            ActionType = ActionVo.INJURED, SkillId = skill.unikey, SkillUsePoint = origin, AttNormalized = way, HurtDestination = goal,
            FloatingValue = skill.Floating_Value,
        };
    }

    /// <summary>
    /// Order matters: the first arm handles a missing owner, so the later ones may use it, and
    /// FromBullet must precede the general bullet arm.
    /// </summary>
    private static Vector3 OriginOf(Damage damage, Transform? owner) => damage.actionVo switch
    {
        _ when owner == null => damage.transform?.Position ?? damage.ownerPoint,
        { IsBullet: true, impact_style: FromBullet } => (damage.transform ?? owner).Position,
        { IsBullet: true } or { impact_style: AlongFacing } => owner.Position,
        _ => damage.ownerPoint,
    };

    /// <summary>
    /// Normalizing a zero vector would give NaN, which would spread into the landing place.
    /// </summary>
    private static Vector3 Unit(Vector3 way) => way.LengthSquared() < 1e-10f ? Vector3.Zero : Vector3.Normalize(way);

    /// <summary>Nobody is thrown out of the picture.</summary>
    private static Vector3 OnScreen(Vector3 stands, Vector3 thrown)
    {
        if (MyCamera.Instance?.MainCamera is not { IsDestroyed: false } camera) return stands;
        // Shortens the throw by a tenth each time, from full length down to 0.1 of it, before
        // leaving the victim in place.
        for (var i = 0; i < Tries; i++)
        {
            var lands = stands + thrown * (1 - (float)i / Tries);
            var seen = camera.WorldToScreen(lands);
            if (seen.X >= Margin && seen.X <= camera.PixelWidth - Margin && seen.Y >= MarginBelow && seen.Y <= camera.PixelHeight - Margin) return lands;
        }
        return stands;
    }

    /// <summary>A mage's bolts push nobody out of the reach of the next one.</summary>
    private Vector3 WithinReach(Vector3 lands, Damage damage, Transform? owner) =>
        owner != null && damage.actionVo?.unikey is >= SkillConst.YAOHU_ATTACK_GROUP1 and <= SkillConst.YAOHU_ATTACK_GROUP3
            ? owner.Position.Towards(lands, GetMinYaoHuAttackDis())
            : lands;

    /// <summary>
    /// A missing row or a positive bullet_last gives the fixed reach of 6.
    /// </summary>
    public float GetYaoHuAttackDistance(uint group) =>
        BaseDataMgr.instance.GetSysSkillActionVo(group) is { bullet_last: <= 0 } action ? action.BulletTravelDistance * Thousandths : LastingBulletReach;

    public float GetMinYaoHuAttackDis() => MathF.Min(
        GetYaoHuAttackDistance(SkillConst.YAOHU_ATTACK_GROUP1),
        MathF.Min(GetYaoHuAttackDistance(SkillConst.YAOHU_ATTACK_GROUP2), GetYaoHuAttackDistance(SkillConst.YAOHU_ATTACK_GROUP3)));

    private void Pull(ActionDisplay victim, Vector3 to, bool needSyn)
    {
        // Coordinates go out in whole hundredths, with world Z as y: 12.34 becomes 1234.
        if (!needSyn) NodeOf(victim).Position = to;
        else pullList.Add(new()
        {
            id = ReportedId(victim.Vo), type = KindOf(victim.Vo), petId = victim.Vo is TrumpVo pet ? (uint)pet.Id : 0,
            x = (uint)(to.X * 100), y = (uint)(to.Z * 100),
        });
    }
}
