/*
 * Brings the pet and its helpers on stage. UseTalentSkill2 places the pet, fixes a target above
 * the master and either starts the Shoot routine or, with isAutoUse set, goes straight to the
 * closing pause; both ways end in FlyEnd, which clears isFlying. The flight keeps its state in
 * targetPos, speed, distanceToTarget and move, which must be set before Shoot starts. SplitFollow
 * takes tiles from GetFollowPoses and registers a weakened copy of the master on each.
 */
using System.Collections;
using System.Numerics;

namespace com.world.bases;

// What only scripts set off: the pet's flight out of its button, its fading, and doubles of its master.
public partial class TrumpTalentSkillController
{
    /// <summary>
    /// Slows is taken off the speed per frame, not per second: 400, 365, 330 and so on, reaching
    /// the floor of 80 after ten steps.
    /// </summary>
    private const float
        speedMin = 80,
        speedMax = 400,
        Slows = 35,
        OverMaster = 1.6f,
        Arrived = 0.5f,
        Rest = 0.2f,
        MostTilt = 1.5f;
    private const string HideTimer = "TrumpTalentHide";

    private Vector3 targetPos;
    private float speed, distanceToTarget;
    private bool move;

    /// <summary>The pet is simply there, without a flight.</summary>
    public bool isAutoUse { get; set; }

    public bool isFlying { get; private set; }

    public void UseTalentSkill2()
    {
        if (MasterDisplay is not { } master || MyCamera.Instance is not { } camera) return;
        isFlying = true;
        Timers.Cancel(HideTimer);
        // Read once, so the pet flies to where the master stood at the cast, even if the master
        // walks on.
        targetPos = master.GoBase.Transform.Position + Vector3.UnitY * OverMaster;
        // Without a button view the pet starts at the target itself, and Shoot then arrives in its
        // first pass.
        Transform.Position = !isAutoUse && BattleSkillsView.Instance.btnSkillTrump.view is { } button
            ? camera.MainCamera.ScreenToWorld(ViewTree.uiCamera.WorldToScreen(button.Transform.Position))
            : targetPos;
        Object.SetActive(true);
        distanceToTarget = Vector3.Distance(Transform.Position, targetPos);
        speed = speedMax;
        move = !isAutoUse;
        if (move) StartRoutine(Shoot());
        else Timers.After(Rest, FlyEnd);
    }

    public IEnumerator Shoot()
    {
        while (move)
        {
            var left = Vector3.Distance(Transform.Position, targetPos);
            Transform.LookAt(targetPos);
            // The tilt stays at the limit of -1.5 until less than a thirtieth of the way is left;
            // at a fiftieth it is -0.9. Taking 1 when left is not below the whole distance also
            // avoids dividing zero by zero.
            Transform.Turn(new(Math.Clamp(-45 * (left < distanceToTarget ? left / distanceToTarget : 1), -MostTilt, MostTilt), 0, 0));
            move = left >= Arrived;
            if (!move) Timers.After(Rest, FlyEnd);
            // Capped by what is left, so a long frame can't carry the pet past the target. The
            // last step is still made after move has turned false.
            Transform.Move(new(0, 0, MathF.Min(speed * Clock.Delta * 0.98f, left)));
            Transform.LocalRotation = Quaternion.Identity;
            speed = MathF.Max(speed - Slows, speedMin);
            yield return null;
        }
    }

    public void FlyEnd()
    {
        isFlying = false;
        Timers.Cancel(HideTimer);
    }

    public void ShowAddFightEnd(float time, float from, float to)
    {
        Get<AlphaTween>()?.Destroy();
        var fade = AlphaTween.Begin(Object, time, to);
        fade.From = from;
        fade.Easing = Easing.QuintEaseInOut;
        fade.OnFinished.Add(() => Object.SetActive(true));
    }

    /// <summary>Looks for the enemies around, and leaves their buffs as they are.</summary>
    public void ClearBuff() => FindNearestEnemyInMapRange(4);

    /// <summary>The living monsters within so many tiles, and the player at this client.</summary>
    public List<ActionDisplay> FindNearestEnemyInMapRange(float range) =>
    [
        .. AppMap.Instance.monsterList.Append<ActionDisplay?>(AppMap.Instance.me).OfType<ActionDisplay>().Where(actor =>
            actor is { Vo: BaseRoleVo { CurHp: > 0 }, Controller: { IsDestroyed: false } controler }
            && Vector3.Distance(Transform.Position, controler.Transform.Position) <= range * TileConstant.TILE_SIZE),
    ];

    public uint GetMinFollowId() => SkillController.MinFollowId;

    /// <summary>Free tiles around the master, in any order: as many as asked for, but at least one.</summary>
    public List<Vector3> GetFollowPoses(int count)
    {
        List<Vector3> places = [];
        if (MasterDisplay?.GoBase.Transform.Position is not { } middle) return places;
        var (tx, ty) = (TileConstant.ToTile(middle.X), TileConstant.ToTile(middle.Z));
        // Eight tiles at most. Inserting at a random index shuffles them, so that Take below
        // doesn't favour one side of the master.
        for (var x = tx - 1; x <= tx + 1; x++)
            for (var y = ty - 1; y <= ty + 1; y++)
                if ((x, y) != (tx, ty) && MapParser.Instance.isCanMoveByTile(x, y))
                    places.Insert(MathUtils.Random(places.Count + 1), new(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(y)));
        return [.. places.Take(Math.Max(count, 1))];
    }

    /// <summary>Weaker doubles of the master step out around it.</summary>
    public void SplitFollow()
    {
        // A share of zero or less is refused because it is a divisor further down. With 5000 of
        // 10000 a copy gets half the master's fight points, and its attributes are set with a
        // divisor of 2.
        if (Master is not { } master || Talent is not { data_per: > 0 } talent) return;
        foreach (var place in GetFollowPoses(talent.data_fixed))
        {
            var copy = new PlayerVo
            {
                Type = consts.DisplayType.FOLLOW, Id = GetMinFollowId(), job = master.job, Name = master.Name, sex = master.sex, Level = master.Level,
                WeaponId = master.WeaponId, FightPoint = (ulong)talent.data_per * master.FightPoint / GameConst.PROB_FULL_I,
                mapId = MapParser.Instance.MapId,
                X = place.X, Y = place.Z, followMasterId = master.Id,
            };
            copy.setAttrWithDiv(master, GameConst.PROB_FULL_F / talent.data_per, false);
            copy.resetHpMp();
            PlayerMgr.Instance.addFollow(copy);
        }
    }
}
