using System.Numerics;

namespace com.game.module.Skill;

// The skills of monsters, of other players and of those who follow them, played again here.
public sealed partial class SkillControl
{
    private const float Hundredth = 0.01f;

    /// <summary>A pet that is farther from where it cast, squared, is put there.</summary>
    private const float TooFarSquared = 5;

    /// <summary>The last digits of a skill's id tell the blows of the basic attack from the rest.</summary>
    private const uint KindsOfSkill = 10000;

    private static AppMap Scene => AppMap.Instance;

    private void Fun_13_8(INetData data)
    {
        var warning = data.Read<SkillWarnMsg_13_8>();
        if (warning.type == (byte)SkillSynType.Monster && Scene.GetMonster($"{warning.actId}")?.Controller?.AiController is MonsterAiController monster)
            monster.TryToUseSpecialSkill(warning.skillId, false);
    }

    /// <summary>The monster walks to its tile first, if it is not there.</summary>
    private void Fun_13_9(INetData data)
    {
        var message = data.Read<SkillMonUseMsg_13_9>();
        if (Scene.GetMonster($"{message.id}")?.Controller is not ActionControler { AiController: MonsterAiController mind } monster) return;
        var place = Centre(message.x, message.y);
        var off = Vector3.Abs(monster.Transform.Position - place) * 2;
        if (off is { X: < TileConstant.TILE_SIZE, Z: < TileConstant.TILE_SIZE }) Cast(monster);
        else AutoRoad.moveTo(monster, new(message.x, 0, message.y), 0, Cast, isTile: true);
        monster.SetAutoRunEndPosition(place.X, place.Z);

        void Cast(BaseControler _)
        {
            Aim(monster, Centre(message.targetX, message.targetY));
            mind.TryToUseSpecialSkill(message.skillId, true);
        }
    }

    private void Fun_13_11(INetData data)
    {
        var cast = data.Read<SkillUseSyncMsg_13_11>();
        switch ((SkillSynType)cast.type)
        {
            case SkillSynType.Player when cast.id != Me.Id:
                SyncPlayerSkill(Scene.GetPlayer(cast.id), cast);
                break;
            case SkillSynType.FOLLOW when PlayerMgr.Instance.getFollowFromByMaster(cast.id).Find(static one => one.FightSpirit != null) is { } spirit:
                SyncPlayerSkill(Scene.GetFollow($"{spirit.Id}"), cast);
                break;
            case SkillSynType.Pet when (Scene.GetPlayer(cast.id)?.GetPetDisplay(cast.petId) ?? Scene.GetPet($"{cast.petId}"))?.Controller is ActionControler pet:
                SyncPetSkill(pet, cast);
                break;
        }
    }

    private static void SyncPetSkill(ActionControler pet, SkillUseSyncMsg_13_11 cast)
    {
        var place = Point(cast.x, cast.y);
        pet.StopWalk(true);
        pet.SetAutoRunEndPosition(place.X, place.Z);
        if (Vector3.DistanceSquared(pet.Transform.Position, place) > TooFarSquared) pet.Transform.Position = place;
        Aim(pet, Point(cast.targetX, cast.targetY));
        pet.ACTControler?.SetImmediately("idel");
        pet.SkillController?.UseSkillById(cast.skillId, -1);
    }

    private static void SyncPlayerSkill(ActionDisplay? display, SkillUseSyncMsg_13_11 cast)
    {
        if (display?.Controller is not ActionControler { SkillController: { } skills } player) return;
        var angle = cast.angle * Hundredth;
        player.StopWalk(true);
        player.Transform.Position = Point(cast.x, cast.y);
        display.ChangeAngle(angle);
        skills.moveAngle = angle;
        skills.syncTargetPoint = Point(cast.targetX, cast.targetY);
        if (player.ACTControler is { } actions) TakeStance(actions, (int)(cast.skillId % KindsOfSkill));
        if (display.NoBeFind && player.ActionEventController is { } events)
        {
            events.ShowFootShadow(1);
            events.NoBeFind(0);
        }
        skills.UseSkillById(cast.skillId, -1);
    }

    /// <summary>A later blow of the basic attack cannot wait for those before it, and a skill cannot wait at all.</summary>
    private static void TakeStance(ActionMgr actions, int kind)
    {
        if (kind >= 6) actions.SetImmediately("idel");
        else if (kind is >= 2 and <= 4 && actions.State != kind + 1)
        {
            actions.SetImmediately($"attack{kind}");
            actions.State = kind + 1;
        }
    }

    private static void Aim(BaseControler caster, Vector3 target)
    {
        caster.Transform.LookAt(target);
        if (caster.SkillController is { } skills)
        {
            skills.moveAngle = caster.Transform.Euler.Y;
            skills.syncTargetPoint = target;
        }
    }

    private static Vector3 Centre(ushort x, ushort y) => new(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(y));

    private static Vector3 Point(ushort x, ushort y) => new((short)x * Hundredth, 0, (short)y * Hundredth);
}
