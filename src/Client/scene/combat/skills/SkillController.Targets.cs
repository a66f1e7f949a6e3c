using System.Numerics;

namespace com.world.bases;

// Which one of the candidates: the nearest, the weakest, the one in front.
public partial class SkillController
{
    /// <summary>Farther than any map is wide.</summary>
    public const float Anywhere = 1000;

    /// <summary>Squared: out of its reach a caster still turns to whoever is this near.</summary>
    private const float MAX_LOOK_DISTANCE = 36;
    private const float Front = 90;

    /// <summary>All searches share one list; none of them begins another.</summary>
    [OfPlayer] private static readonly List<ActionDisplay> Searched = [];

    public ActionDisplay? FindNearestEnemy(float range, SysSkillBaseVo? skill) => Nearest(range, skill, false);

    public ActionDisplay? FindNearestCoveredEnemy(Damage damage) => Nearest(float.PositiveInfinity, damage.skillVo, false, (damage, Transform),
        static (other, cast) => DamageCheck.Instance.IsSkillCovered(cast.damage, cast.Transform, other, true));

    public ActionDisplay? Nearest(float range, SysSkillBaseVo? skill, bool excludeNMustKill) => NearestOf(Gather(Searched, skill, excludeNMustKill), range);

    /// <summary>The nearest living candidate within a range that counts; the first of equals.</summary>
    public ActionDisplay? Nearest<T>(float range, SysSkillBaseVo? skill, bool excludeNMustKill, T state, Func<ActionDisplay, T, bool> counts) =>
        NearestOf(Gather(Searched, skill, excludeNMustKill), range, state, counts);

    public ActionDisplay? NearestOf(List<ActionDisplay> candidates, float range) => NearestOf(candidates, range, 0, static (_, _) => true);

    private ActionDisplay? NearestOf<T>(List<ActionDisplay> candidates, float range, T state, Func<ActionDisplay, T, bool> counts)
    {
        var nearest = default(ActionDisplay);
        var bound = range * range;
        var here = Transform.Position;
        foreach (var other in candidates)
            if (other.IsAlive && Vector3.DistanceSquared(other.Place, here) is var squared && squared < bound && counts(other, state))
            {
                nearest = other;
                bound = squared;
            }
        return nearest;
    }

    /// <summary>Who has the least of its health left; of equals the nearer.</summary>
    public ActionDisplay? SearchHpMinEnemy(float range)
    {
        var (weakest, least) = (default(ActionDisplay), (Health: float.MaxValue, Squared: 0f));
        foreach (var other in Gather(Searched, null, false))
        {
            var found = (Health: HealthOf(other), Squared: SquaredToBox(other));
            if (found.Squared < SquaredReach(range) && found.CompareTo(least) < 0)
            {
                weakest = other;
                least = found;
            }
        }
        return weakest;
    }

    /// <summary>
    /// Picks the target of a skill and turns to it. Those in front go before those who are nearer, and then only an accurate skill turns.
    /// Chests count too.
    /// </summary>
    public ActionDisplay? LookAtEnemy(float range, bool accurate, SysSkillBaseVo? skill)
    {
        ActionDisplay? pick = null, farPick = null;
        var bound = SquaredReach(range);
        var farBound = MAX_LOOK_DISTANCE;
        var isOneInFront = false;
        foreach (var other in Gather(Searched, skill, false))
        {
            if (!other.IsAlive) continue;
            var isInFront = DamageCheck.Instance.IsPointInCircularSector(Transform, range, Front, other.Place);
            if (isInFront && !isOneInFront)
            {
                isOneInFront = true;
                BattleSkillsView.AutomaticCall = true;
                pick = other;
                bound = SquaredReach(range);
            }
            if (isInFront == isOneInFront) Weigh(other, SquaredToBox(other));
        }
        foreach (var trap in Scene.trapList)
            if (trap is { Controller: not null, trapController.IsChest: true }) Weigh(trap, Vector3.DistanceSquared(Transform.Position, trap.Place));

        if ((accurate || !isOneInFront) && (pick ?? farPick) is { } seen) Transform.Face(seen.Place);
        return pick;

        void Weigh(ActionDisplay other, float squared)
        {
            if (squared < bound)
            {
                pick = other;
                bound = squared;
            }
            else if (squared < farBound)
            {
                farPick = other;
                farBound = squared;
            }
        }
    }

    public void LookAtPoint(Transform node, Vector3 point) => node.Face(point);

    /// <summary>Large casters reach farther.</summary>
    private float SquaredReach(float range) => MathF.Pow(range * Transform.LocalScale.X, 2);

    private float SquaredToBox(ActionDisplay other) => Vector3.DistanceSquared(Transform.Position, DamageCheck.Instance.GetRealEnemyPos(Transform, other));

    private static float HealthOf(ActionDisplay other) => other.Vo is BaseRoleVo { Hp: > 0 } vo ? (float)vo.CurHp / vo.Hp : 1;
}
