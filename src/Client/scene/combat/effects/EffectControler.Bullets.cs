/*
 * Gives each bullet type its behaviour through a Kind, a set of steps looked up by type. StartUse
 * calls Launch once, after any delay, and OnLateStep then calls Fly each frame, followed by
 * Advance while the effect has speed and time left. Fly steers, tests for hits and runs the
 * closing step; Advance moves the holder, also for effects that are no bullets, and ends or turns
 * back those at the end of their range. Flight state lies on the reused holder, so SetVo, Launch
 * and Clear must reset it between orders.
 */
using System.Numerics;
using static com.world.bases.BulletType;

namespace com.world.bases;

// Effects that strike: how each kind starts, flies and tests whom it hits.
public partial class EffectControler
{
    /// <summary>
    /// BackAtCaster is compared with a squared distance, so 0.1 means about 0.32 units. Thousandths
    /// turns whole-number settings into seconds or units.
    /// </summary>
    private const float
        TraceReach = 100,
        BackAtCaster = 0.1f,
        LongestWayBack = 5,
        NarrowestWidth = 3,
        Thousandths = 0.001f;

    private delegate void Step(EffectControler bullet, Effect vo);

    private delegate void Blow(EffectControler bullet, Effect vo, SkillController caster, Damage damage);

    /// <param name="Steer">Before the frame's test.</param>
    /// <param name="Then">After it.</param>
    private sealed record Kind(Blow Test, Step? Start = null, Step? Steer = null, Step? Then = null);

    /// <summary>
    /// Must stay above Kinds: static fields are initialised in textual order, and Kinds copies this
    /// reference.
    /// </summary>
    private static readonly Kind Plain = new(EveryInterval);

    private static readonly Dictionary<BulletType, Kind> Kinds = new()
    {
        [Normal] = new(UntilFirstHit),
        [Push] = Plain,
        [Penetration] = Plain,
        [Penetration_OneDamage] = new(EachEnemyOnce),
        [Auto] = new(EveryInterval, Start: FallOnNearest),
        [Auto_Warning] = Plain,
        [Use_Warning] = Plain,
        [Trace] = new(UntilFirstHit, Start: static (bullet, vo) => bullet.quarry = Nearest(vo, TraceReach) ?? bullet.quarry),
        [SinPath] = new(EveryInterval, Start: static (bullet, vo) => bullet._speedx = (Randomizer.Fraction > 0.5f ? -2 : 2) * vo.Speed, Steer: Sway),
        [FollowOwner] = Plain,
        [AutoWidth] = new(EverWider),
        [Link] = new(AlongLinks, Start: static (bullet, vo) =>
            bullet.Object.Add(new LinkSkill { effect = vo, maxNum = vo.damage?.skillVo?.target_num ?? 0 })),
        [Rotation] = Plain,
        [Random_Warning] = Plain,
        [Return] = new(EachEnemyOnce, Then: EndAtCaster),
        [BulletType.Ray] = new(EveryInterval, Then: TurnCaster),
        [Ejection] = new(EveryInterval, Steer: static (bullet, vo) => { if (vo.SkillController != null && bullet.IsWindowOpen(vo)) bullet.speed = 0; }),
    };

    /// <summary>
    /// SetVo resets these for each order except _speedx, which Clear sets to zero.
    /// </summary>
    private float speed, _curTravelDistance, _speedx, _curTravelx, rotateAngle;
    private bool isOnWayBack;

    /// <summary>Whom it flies to.</summary>
    private SceneObject? quarry;

    /// <summary>When it may strike for the first time, and next.</summary>
    private double checkTime, nextCheckTime;

    /// <summary>When it calls its monster.</summary>
    private double callTime;

    /// <summary>
    /// A type without an entry, such as the 0 of an order that never set one, strikes at intervals
    /// like Plain.
    /// </summary>
    private static Kind KindOf(Effect vo) => Kinds.GetValueOrDefault(vo.BulletType, Plain);

    private void Launch(Effect vo)
    {
        // Counted from the real start, so Check_delay comes on top of DelayTime.
        nextCheckTime = checkTime = Clock.Time + vo.Check_delay;
        if (vo.SkillController.Exists) vo.damage?.ownerPoint = vo.SkillController.Transform.Position; // where it pulls to
        KindOf(vo).Start?.Invoke(this, vo);
        callTime = Clock.Time + vo.callMonsterDelay;
    }

    private void Fly(Effect vo)
    {
        var kind = KindOf(vo);
        // Advance moves along the holder's own forward axis, so facing the quarry each frame is
        // what makes a bullet home in. A Ray turns its caster instead.
        if (quarry.Exists && vo.BulletType != BulletType.Ray) Transform.LookAt(quarry.Transform.Position);
        // Steering precedes the test because Ejection must see the window open before IsDue moves
        // nextCheckTime on; it thus stops in the frame of its first strike.
        kind.Steer?.Invoke(this, vo);
        vo.damage?.transform = Transform;
        if (vo is { SkillController: { IsDestroyed: false, CanExeCheckDamage: true } caster, damage: { } damage }) kind.Test(this, vo, caster, damage);
        // The test may have ended this order, and its PlayedCallback may have begun another on the
        // same holder.
        if (Effect == vo) kind.Then?.Invoke(this, vo);
    }

    private void Advance(Effect vo)
    {
        var step = speed * Clock.Delta;
        if (vo is { IsBullet: true, BulletType: Rotation })
        {
            Transform.Turn(new(0, step, 0));
            rotateAngle += step;
            // Speed and RotateAngle must share a sign: -90 with -180 ends after two seconds, but
            // -90 with 180 ends on the first step.
            if (speed > 0 ? rotateAngle >= vo.RotateAngle : rotateAngle <= vo.RotateAngle) Clear(true);
            return;
        }
        Transform.Move(new(0, 0, step));
        // The distance excludes the step just made, so a bullet overshoots its range a little. An
        // order with a LastTime ends by time alone.
        if (!isOnWayBack && vo is { LastTime: 0, MaxTravelDistance: > 0 } && _curTravelDistance > vo.MaxTravelDistance)
        {
            if (vo is { IsBullet: true, BulletType: Return, SkillController: { IsDestroyed: false } caster }) TurnBack(vo, caster);
            else Clear(true);
        }
        _curTravelDistance += MathF.Abs(step);
    }

    // ---- flying --------------------------------------------------------------------------------------------------------

    private static SceneObject? Nearest(Effect vo, float reach) =>
        vo.SkillController.Exists ? vo.SkillController.FindNearestEnemy(reach, vo.damage?.skillVo)?.GoBase : null;

    private static void FallOnNearest(EffectControler bullet, Effect vo)
    {
        // Without a living caster or a skill the bullet stays where the order put it.
        if (vo is not { SkillController: { IsDestroyed: false } caster, damage: { skillVo: { } skill } damage }) return;
        // With no enemy covered, it lands ahead of the caster: a mon_spacing of 2500 gives 2.5
        // units.
        bullet.Transform.Position = caster.FindNearestCoveredEnemy(damage)?.Controller?.Transform.Position
            ?? caster.Transform.Position + caster.Transform.Forward * (skill.mon_spacing * Thousandths);
    }

    /// <summary>Only a bullet that is still on its way out turns about: one that a long frame has carried far out would never come back.</summary>
    private static void Sway(EffectControler bullet, Effect vo)
    {
        var aside = bullet._speedx * Clock.Delta;
        bullet.Transform.Move(new(aside, 0, 0));
        bullet._curTravelx += aside;
        // With a limit of 3, a bullet at 3.2 moving outward turns; at 3.1 on the next frame it is
        // still beyond the limit, but moves inward and keeps its course.
        if (MathF.Abs(bullet._curTravelx) > vo.MaxTravelDistance && bullet._curTravelx * aside > 0) bullet._speedx = -bullet._speedx;
    }

    /// <summary>
    /// Makes the caster the quarry, so Fly steers the bullet home. The new end time stops one that
    /// cannot catch its caster, and the emptied list lets enemies be struck again on the return.
    /// </summary>
    private void TurnBack(Effect vo, SkillController caster)
    {
        isOnWayBack = true;
        quarry = caster.Object;
        endTime = Clock.Time + LongestWayBack;
        vo.damage?.enemyList?.Clear();
    }

    private static void EndAtCaster(EffectControler bullet, Effect vo)
    {
        if (bullet.quarry.Exists && Vector3.DistanceSquared(bullet.Transform.Position, bullet.quarry.Transform.Position) < BackAtCaster) bullet.Clear(true);
    }

    private static void TurnCaster(EffectControler bullet, Effect vo)
    {
        if (!bullet.quarry.Exists) bullet.quarry = Nearest(vo, vo.MaxTravelDistance);
        if (!bullet.quarry.Exists || vo.SkillController is not { IsDestroyed: false, Transform: var caster }) return;
        var way = bullet.quarry.Transform.Position - caster.Position;
        // If Wrap yields 0 to 360, shifting by 180 around it gives the shorter turn: 350 degrees
        // becomes -10.
        var off = Angles.Wrap(MathF.Atan2(way.X, way.Z) / Angles.ToRadians - caster.Euler.Y + 180) - 180;
        // Abs keeps the bounds in order for a negative Speed; Math.Clamp throws when the lower
        // exceeds the upper.
        var most = MathF.Abs(vo.Speed) * Clock.Delta;
        caster.Turn(new(0, Math.Clamp(off, -most, most), 0), aboutWorld: true);
    }

    // ---- striking ------------------------------------------------------------------------------------------------------

    private bool IsWindowOpen(Effect vo) =>
        Clock.Time >= nextCheckTime && (vo.damage?.actionVo is not { check_time: >= 1 and var open } || Clock.Time - checkTime < open * Thousandths);

    /// <summary>
    /// A true answer also books the next strike, so ask only once a frame. With a CheckInterval of
    /// 0 it is due every frame of the window.
    /// </summary>
    private bool IsDue(Effect vo)
    {
        if (!IsWindowOpen(vo)) return false;
        nextCheckTime = Clock.Time + vo.CheckInterval;
        return true;
    }

    /// <summary>
    /// Tests every frame, heeding neither Check_delay nor the window.
    /// </summary>
    private static void UntilFirstHit(EffectControler bullet, Effect vo, SkillController caster, Damage damage)
    {
        if (caster.CheckDamage(damage, vo.EffectIndex, isBullet: true, noBeAttackSound: false) && bullet.Effect == vo) bullet.Clear(true);
    }

    private static void EachEnemyOnce(EffectControler bullet, Effect vo, SkillController caster, Damage damage)
    {
        // IsDue is not used here, so tests run every frame of the window and holding back repeats
        // is left to this list.
        damage.enemyList ??= [];
        if (bullet.IsWindowOpen(vo)) caster.CheckDamage(damage, vo.EffectIndex, isBullet: true, noBeAttackSound: false);
    }

    /// <summary>Of a storm only the first blow is heard.</summary>
    private static void EveryInterval(EffectControler bullet, Effect vo, SkillController caster, Damage damage)
    {
        // A test that hits nothing returns before the sound flag is set, so a miss does not
        // silence the first real blow.
        if (!bullet.IsDue(vo) || !caster.CheckDamage(damage, vo.EffectIndex, true, vo.HasShowBeAttackedSound)) return;
        vo.HasShowBeAttackedSound |= vo.BulletType != Ejection
            && damage.skillVo?.skill_group is >= SkillConst.YAOHU_HBC_GROUP1 and <= SkillConst.YAOHU_HBC_GROUP3;
    }

    private static void EverWider(EffectControler bullet, Effect vo, SkillController caster, Damage damage)
    {
        if (!bullet.IsDue(vo)) return;
        // Grows in step with the distance flown: a widest of 9 over a range of 12 gives 3 + 6 * 6
        // / 12 = 6 at halfway.
        if (vo is { Speed: > 0, MaxTravelDistance: > 0 } && damage.actionVo is { BulletWidth: var widest } && widest > NarrowestWidth)
            damage.bulletWidth = NarrowestWidth + (widest - NarrowestWidth) * bullet._curTravelDistance / vo.MaxTravelDistance;
        caster.CheckDamage(damage, vo.EffectIndex, isBullet: true, noBeAttackSound: false);
    }

    private static void AlongLinks(EffectControler bullet, Effect vo, SkillController caster, Damage damage)
    {
        // The LinkSkill was added by this kind's Start and is destroyed by Clear; it does its own
        // test in place of the caster's.
        if (bullet.IsDue(vo)) bullet.Get<LinkSkill>()?.CheckDamage(damage, vo.EffectIndex, true);
    }
}
