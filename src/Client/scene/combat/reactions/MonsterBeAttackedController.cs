using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>A monster that is hit turns round, flinches, is pushed back, thrown down or knocked into the air. Some are gathered instead.</summary>
public partial class MonsterBeAttackedController : BeAttackedControllerBase
{
    private const int Immovable = 910000;
    private const uint NobodyTurns = 60008, FallsAt = 100, Shaken = 5;

    private MonsterDisplay? Monster => meController?.Me as MonsterDisplay;

    public override void BeAttacked(ActionVo actionVo)
    {
        if (DamageCheck.isFirstMeAttack || Monster is not { Monster: { MonsterVO: { } kind } vo } monster) return;
        var ai = meController!.AiController as MonsterAiController;
        if (Transform.Position != actionVo.HurtDestination) ai?.GeneralAngleParam(actionVo);
        actionVo.Target = monster.GoCloth;
        ShowBeAttackedEffect(actionVo);
        BuffMode.Instance.AwakeAfterBeAttack(monster, MapParser.Instance.NeedSyn);
        meController.SkillController?.CheckBreak();
        ai?.CheckHurtDrop();

        if (vo.CurSheldDef > 0 || kind.id == Immovable || meController.ACTControler is not { } actions) return;
        if (kind.Floating_Resist < actionVo.FloatingValue || actions.State == ActionState.FLOAT) meController.MoveController?.IsFloating = true;
        else if (ai?.IsAboutToStrike != true && actions.State is ActionState.IDLE or ActionState.RUN or ActionState.HURT1) Flinch(actionVo, vo, actions);
    }

    private void Flinch(ActionVo hit, MonsterVo vo, ActionMgr actions)
    {
        var kind = vo.MonsterVO!;
        if (actions.State != ActionState.HURT1 && kind.type != MonsterType.RUN_TO_POINT_MONSTER && MapParser.Instance.MapId != NobodyTurns)
            Transform.Face(hit.SkillUsePoint);
        if (!CheckHurtStiff(hit.SkillId, hit.isFollow)) return;
        Transform.Position = hit.HurtDestination;

        if (hit.HurtType == ActionVo.HURT_FLY && vo.HurtDownResist >= FallsAt && actions.HasAnimation(ActionState.HITFLY))
        {
            vo.HurtDownResist = (uint)kind.hurt_down_resist;
            actions.SetState(ActionState.HITFLY);
        }
        else if (hit.HurtType is ActionVo.HURT_NORMAL or ActionVo.HURT_FLY)
        {
            if (hit.HurtType == ActionVo.HURT_FLY) vo.HurtDownResist += Shaken;
            actions.SetState(ActionState.HURT1);
        }
        if (!hit.isDead) ShowBlood(false);
    }

    public override void ShowBeAttackedEffect(ActionVo actionVo)
    {
        base.ShowBeAttackedEffect(actionVo);
        if (actionVo.isDead) ShowBlood(true);
    }

    /// <summary>Scripts may give it a meaning.</summary>
    public void ShowBlood(bool isDed) { }

    public void ResetCombHurtStatu() => meController?.ACTControler?.SetState(ActionState.IDLE);

    public void RemoveModelEffect() => Monster?.EndModelColorEffect();

    // ---- gathering ---------------------------------------------------------------------------------------------------

    private const float
        GathersWithin = 1.5f,
        LetsGoFrom = 2.5f,
        LetsGoUpTo = 5,
        AfterBeginning = 1,
        AfterLettingGo = 2.5f;

    /// <summary>One gathering at a time, of all monsters, with a pause after each beginning and end.</summary>
    [OfPlayer(true)] private static bool canCollect = true;
    [OfPlayer] private static bool canStop;

    public static void monsterBeAttackedSetCanCollect() => canCollect = true;

    public static void monsterBeAttackedCanStop() => canStop = true;

    /// <summary>What a task wants gathered is gathered by walking up to it.</summary>
    protected override void OnStep()
    {
        if (Monster is not { MonsterVo: { type: MonsterType.COLLECTION_MONSTER or MonsterType.COLLECTION_MONSTER_MISSION } kind, Monster: { } vo }
            || AppMap.Instance.me is not { Controller: not null } hero) return;
        var distance = Vector3.Distance(Transform.Position, hero.Place);
        if (CollectMode.Instance.IsCollecting())
        {
            if (distance is > LetsGoFrom and < LetsGoUpTo && CollectView.Instance.collectId == vo.Id && canStop) LetGo(vo);
        }
        else if (distance < GathersWithin && canCollect && kind.type == MonsterType.COLLECTION_MONSTER_MISSION
            && TaskModel.Instance.IsCollectionMonster(kind.id) && !WaitingView.Instance.IsOpened) Gather(vo);
    }

    private static void Gather(MonsterVo vo)
    {
        CollectMode.Instance.CollectIn(vo, CollectType.Monster);
        Pause(AfterBeginning);
        Timers.Named(nameof(monsterBeAttackedCanStop), AfterBeginning, monsterBeAttackedCanStop);
    }

    private static void LetGo(MonsterVo vo)
    {
        CollectMode.Instance.CollectOut((uint)vo.Id);
        canStop = false;
        Pause(AfterLettingGo);
    }

    private static void Pause(float seconds)
    {
        canCollect = false;
        Timers.Named(nameof(monsterBeAttackedSetCanCollect), seconds, monsterBeAttackedSetCanCollect);
    }
}
