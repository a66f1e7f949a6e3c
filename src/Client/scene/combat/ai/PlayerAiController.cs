using System.Collections;
using System.Numerics;

namespace com.world.bases;

/// <summary>The plainest of fighters: steps up to the nearest enemy and strikes. No actor has it unless a script gives it one.</summary>
public partial class PlayerAiController : AiControllerBase
{
    private const float Rest = 0.6f, BesideX = 1.4f, BesideY = 0.4f, WindUp = 0.5f;
    private const int Tries = 20;
    private const uint SecondArena = 62000;

    private float _stopTime;

    private bool IsHero => BaseRoleVo == MeVo.instance;

    protected override void OnStart() => BaseRoleVo = MeController?.GetMeVo() as PlayerVo;

    /// <summary>Scripts may give it a meaning.</summary>
    public virtual void CheckTime() { }

    protected override void OnStep()
    {
        CheckTime();
        if (MeController?.ACTControler == null || !IsAi) return;
        _stopTime = State == ActionState.IDLE ? _stopTime + Clock.Delta : 0;
        if (_stopTime <= Rest) return;
        _stopTime = 0;
        AiBehaviour();
    }

    public void AiBehaviour()
    {
        if (Skills is not { } skills || skills.NearestOf(GetEnemyDisplay(), SkillController.Anywhere) is not { } enemy) return;
        if (Reaches(skills.SkillAt(SkillController.Attack1), enemy))
        {
            Transform.Face(enemy.Place);
            skills.RequestUseSkill(SkillController.Attack1);
        }
        else if (GetCanGoDest(Transform, Transform.Position, enemy.Place) is var place && place != Vector3.Zero) MeController!.WalkTo(place);
    }

    /// <summary>A place one unit from another that the walker can reach straight.</summary>
    public Vector3 GetCanGoDest(Transform walker, Vector3 source, Vector3 dest)
    {
        for (var i = 0; i < Tries; i++)
            if (dest + Ground.AnyDirection() is var place && Ground.IsWithinReach(walker.Position, place)) return place;
        return Vector3.Zero;
    }

    public virtual List<ActionDisplay> GetEnemyDisplay() =>
        [.. SkillController.Opposing(IsHero), .. AppMap.Instance.followList.Where(copy => copy.playerVo?.followMasterId != BaseRoleVo?.Id)];

    public override void AddHudView(bool isDodge, bool isCrit, bool isFatal, bool isParry, long cutHp, long curHp, Color color, bool isMe, bool split)
    {
        base.AddHudView(isDodge, isCrit, isFatal, isParry, cutHp, curHp, color, isMe, split);
        if (IsHero) MeVo.instance.DataUpdate(MeVo.DataHpMpUpdate);
        else if (MeVo.instance.mapId is MapTypeConst.ARENA_MAP or SecondArena && BaseRoleVo?.Id == ArenaMode.Instance.vsPlayerAttr?.Id)
            ArenaMode.Instance.DataUpdate(ArenaMode.UPDATE_VSER_HP_MP);
    }

    /// <summary>Strikes, after a moment, at the first enemy that stands level with the actor.</summary>
    public void AiAttackBehaviour()
    {
        if (GetEnemyDisplay().Find(enemy => enemy.IsAlive && IsBeside(enemy.Place - Transform.Position)) is { } found)
            StartRoutine(YieldSecordsAutoAttack(WindUp, new() { ActionType = ActionVo.ATTACK, TargetPoint = found.Place }));

        static bool IsBeside(Vector3 way) => Math.Abs(way.X) <= BesideX && Math.Abs(way.Y) <= BesideY;
    }

    public IEnumerator YieldSecordsAutoAttack(float delay, ActionVo toActionVo)
    {
        yield return Wait.Seconds(delay);
        MeController?.AttackController?.AddAttackList(toActionVo, false);
    }
}
