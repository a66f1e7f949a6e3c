using System.Numerics;

namespace com.world.bases;

/// <summary>The dancer walks after her master, casts while the hero is hurt, and dances when there is nothing else to do.</summary>
public partial class DancerAiController : AiControllerBase
{
    private const string Actions = "100001";
    private const float StepTime = 0.5f, WalksFrom = 5, LandsBeforeEnd = 2;
    private const int RestingSteps = 10;

    private Every step = new(StepTime);
    private int rested;
    private bool isIdle;

    /// <summary>Seconds into her dance; nothing while she does not dance.</summary>
    private float? danced;

    /// <summary>All her skills share one cooldown.</summary>
    private float readyAt;

    [NotStored] public DancerVo? dancerVo;
    [NotStored] public ActionMgr? actionMgr;

    public bool Move { get; set; }

    private DancerDisplay? Dancer => MeController?.Me as DancerDisplay;

    private Transform? Master => dancerVo?.MasterDisplay?.GoBase is { IsDestroyed: false } root ? root.Transform : null;

    public void SetMoveSpeed(uint speed) => MeController?.ChangeSpeed((int)speed);

    protected override void OnStart() => actionMgr?.InitAnimation(Actions);

    protected override void OnStep()
    {
        if (Master is not { } master || !actionMgr.Exists || !step.IsDue()) return;
        if (Vector3.Distance(Transform.Position, master.Position) >= WalksFrom) WalkTo(master);
        else if (MeVo.instance.CurHp < MeVo.instance.Hp)
        {
            Stand();
            DoUseSkillToTarget();
        }
        else Rest();
        if (Follower.IsLeftBehind(Transform, master)) ReturnToMaster(false, 0, 0);
    }

    private void WalkTo(Transform master)
    {
        Dancer?.ClearDancerTarget();
        rested = 0;
        Move = true;
        danced = null;
        isIdle = false;
        MeController!.WalkTo(master.Position);
        if (State != ActionState.RUN) actionMgr!.SetImmediately(ActionState.NAME_RUN);
        HiddenFootShadow(false);
    }

    private void Stand()
    {
        if (isIdle) return;
        isIdle = true;
        danced = null;
        actionMgr!.SetImmediately(ActionState.NAME_IDLE);
        HiddenFootShadow(false);
    }

    private void Rest()
    {
        Dancer?.ClearDancerTarget();
        Move = false;
        if (rested > RestingSteps) Dance();
        else
        {
            Stand();
            rested++;
        }
    }

    private void Dance()
    {
        isIdle = false;
        if (danced == null)
        {
            actionMgr!.SetImmediately(ActionState.NAME_SHOW);
            HiddenFootShadow(true);
        }
        danced = danced + StepTime ?? 0;
        var length = actionMgr!.getAnimationLength(ActionState.NAME_SHOW);
        if (danced >= length - LandsBeforeEnd) HiddenFootShadow(false);
        if (danced >= length) danced = null;
    }

    public bool DoUseSkillToTarget()
    {
        if (!IsFree && State is not (ActionState.ATTACK1 or ActionState.SHOW) || Skills is not { } skills) return false;
        rested = 0;
        for (var slot = skills.LearnedSkillList.Count - 1; slot >= 0; slot--)
        {
            var id = skills.SkillAt(slot);
            if (id == 0 || Now < readyAt || !CheckSkillOpen(id) || BaseDataMgr.instance.GetSysSkillBaseVo(id) is not { } skill) continue;
            readyAt = Now + skill.cd / 1000f;
            if (!skill.active) continue;
            skills.RequestUseSkill(slot);
            return true;
        }
        return false;
    }

    public bool CheckSkillOpen(uint id) => dancerVo?.normalSkillList.Find(skill => skill.id == id)?.isOpen ?? true;

    /// <summary>Puts her down beside her master, or at a place that the server has named.</summary>
    public void ReturnToMaster(bool sync, float x, float y)
    {
        if (Dancer is not { } dancer) return;
        if (sync) dancer.Pos(x, y);
        else if (Master is { } master)
        {
            dancer.ClearDancerTarget();
            Follower.Snap(dancer, master);
        }
        MeController!.StopWalk(true);
        if (dancerVo?.MasterVo == MeVo.instance) dancer.ShowReliveEffect();
        EffectMgr.Instance.Clear(Skills);
    }

    public void HiddenFootShadow(bool hidden) => Dancer?.ShowFootShadow(!hidden);
}
