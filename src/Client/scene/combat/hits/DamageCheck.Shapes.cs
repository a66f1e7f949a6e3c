using System.Numerics;

namespace com.world.bases;

// Whom a skill covers. Everything is measured on the ground; design rows give lengths in tiles or in thousandths of a unit.
public sealed partial class DamageCheck
{
    private const float Thousandths = 0.001f, FacedWithin = 30;
    private const uint NoTurningMap = 60008;

    /// <summary>Whether a skill reaches the enemy. A skill that weakens with distance notes how much in <paramref name="damage"/>.</summary>
    /// <param name="dontCheckDir">Only whether the enemy is near enough to be turned to.</param>
    /// <param name="isUseSkillBefore">Asked before the cast: a skill that dashes reaches whom the caster faces.</param>
    public bool IsSkillCovered(
        Damage damage, Transform owner, ActionDisplay enemy, bool dontCheckDir = false, bool isTrump = false, bool isUseSkillBefore = false)
    {
        if (damage.LockEnemy != null) return damage.LockEnemy == enemy;
        if (damage is not { skillVo: { } skill, actionVo: { } action }) return false;
        var scale = owner.LocalScale.X;
        var from = action.IsBullet && !dontCheckDir ? damage.transform ?? owner : owner;
        var aim = GetRealEnemyPos(from, enemy);
        if (dontCheckDir) return Vector3.DistanceSquared(owner.Position, aim) <= MathF.Pow(scale * skill.mon_spacing * Thousandths, 2);

        float reach;
        if (action.IsBullet)
        {
            reach = action.BulletHeight * TileConstant.TILE_SIZE;
            var width = (damage.bulletWidth > 0 ? damage.bulletWidth : action.BulletWidth) * TileConstant.TILE_SIZE;
            if (!IsInBullet(aim, from, width, reach, startsAtBullet: action.bullet_centre == 1)) return false;
        }
        else
        {
            if (!StrikesInSector(skill) || skill.special_data is not [var angle, var radius, ..]) return false;
            var stretches = action.movement is [_, _, _, 1, _, ..];
            if (isUseSkillBefore && !stretches && action.movement is { Length: >= 5 }) return Faces(owner, NodeOf(enemy).Position);
            var dashed = stretches ? owner.Position - damage.ownerPoint : Vector3.Zero;
            reach = dashed.Length() + radius * TileConstant.TILE_SIZE;
            if (!IsPointInCircularSector(owner, scale * reach, scale * angle, aim + dashed)) return false;
        }
        if (reach > 0 && skill.harm_ratio < GameConst.PROB_FULL_I)
            damage.DamageCoefficient = FallOff(Vector3.Distance(owner.Position, aim), reach, skill.harm_ratio * 0.0001f);
        return true;
    }

    private static bool StrikesInSector(SysSkillBaseVo skill) =>
        skill is { type: 1 or 3, subtype: < 2 or 9 or 11 or 12 or 15 } or { type: 2, spcID: not 1 };

    private static float FallOff(float distance, float reach, float least) => distance >= reach ? least : 1 - distance * (1 - least) / reach;

    private bool IsInBullet(Vector3 point, Transform bullet, float width, float length, bool startsAtBullet)
    {
        var (aside, ahead) = (bullet.Right * (width / 2), bullet.Forward * length);
        var near = startsAtBullet ? bullet.Position : bullet.Position - ahead / 2;
        return isINRect(point, near - aside + ahead, near + aside + ahead, near + aside, near - aside);
    }

    /// <summary>The bearings are compared as they stand: 350 and 10 degrees lie far apart.</summary>
    private static bool Faces(Transform owner, Vector3 point)
    {
        var way = point - owner.Position;
        var angle = way == Vector3.Zero ? 0 : MathF.Acos(Math.Clamp(way.Z / way.Length(), -1, 1)) / Angles.ToRadians;
        return MathF.Abs(owner.LocalEuler.Y - (way.X > 0 ? angle : 360 - angle)) < FacedWithin;
    }

    /// <summary>The corner, the middle of an edge, or the middle of the enemy's footprint that lies towards the owner.</summary>
    public Vector3 GetRealEnemyPos(Transform owner, ActionDisplay enemy)
    {
        var node = NodeOf(enemy);
        if (enemy.BoxCollider is not { IsDestroyed: false } box) return node.Position;
        var centre = box.Center is { X: 0, Z: 0 } ? node.Position : node.Position + node.Direction(box.Center);
        var (half, away) = (box.Size / 2, owner.Position - centre);
        if (MathF.Abs(away.X) < half.X && MathF.Abs(away.Z) < half.Z) return owner.Position;
        return new(centre.X + Edge(away.X, half.X), 0, centre.Z + Edge(away.Z, half.Z));

        static float Edge(float away, float half) => away > half ? half : away < -half ? -half : 0;
    }

    private static Transform NodeOf(ActionDisplay actor) => actor.GoBase.Transform;

    /// <summary>The corners go round the outline; the edges count as inside.</summary>
    public bool isINRect(Vector3 point, Vector3 v0, Vector3 v1, Vector3 v2, Vector3 v3)
    {
        return Side(v0, v1) * Side(v3, v2) <= 0 && Side(v3, v0) * Side(v2, v1) <= 0;

        float Side(Vector3 b, Vector3 c) => Multiply(point.X, point.Z, b.X, b.Z, c.X, c.Z);
    }

    public float Multiply(float p1x, float p1y, float p2x, float p2y, float p0x, float p0y) => (p1x - p0x) * (p2y - p0y) - (p2x - p0x) * (p1y - p0y);

    /// <summary>A sector of <paramref name="theta"/> degrees in all, straight ahead; the rim counts as inside.</summary>
    public bool IsPointInCircularSector(Transform cTransform, float r, float theta, Vector3 point)
    {
        var way = (point - cTransform.Position) with { Y = 0 };
        if (way.LengthSquared() > r * r) return false;
        if (way == Vector3.Zero || theta >= 360) return true;
        var local = cTransform.InverseDirection(way);
        return MathF.Abs(MathF.Atan2(local.X, local.Z)) / Angles.ToRadians <= theta / 2;
    }

    /// <summary>Whether two footprints touch, unturned and unscaled.</summary>
    public bool IsTrapSkillCovered(BoxCollider? one, BoxCollider? other) =>
        one.Exists && other.Exists && Reaches(one, other.Transform.Position + other.Center, other.Size);

    /// <param name="point">x and z of a place, as its first two values.</param>
    public bool IsTrapSkillPointCovered(BoxCollider box, Vector3 point) => Reaches(box, new(point.X, 0, point.Y), Vector3.Zero);

    private static bool Reaches(BoxCollider box, Vector3 centre, Vector3 size)
    {
        var apart = Vector3.Abs(box.Transform.Position + box.Center - centre);
        var both = (box.Size + size) / 2;
        return apart.X <= both.X && apart.Z <= both.Z;
    }

    /// <summary>Turns somebody to the middle of the enemy's body.</summary>
    public void LookAt(Transform source, ActionDisplay enemy)
    {
        if (MapParser.Instance.MapId == NoTurningMap) return;
        var node = NodeOf(enemy);
        source.LookAt(node.Position + (enemy.BoxCollider is { } box ? (node.LocalScale * box.Center) with { Y = 0 } : Vector3.Zero));
    }
}
