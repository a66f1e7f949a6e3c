using System.Numerics;

namespace com.world.bases;

/// <summary>
/// Fights for anybody who looks like a player: goes for the nearest enemy, casts the dearest skill that is ready, and strikes in between.
/// The other part of the class chooses the skill.
/// </summary>
public partial class JianShiAiController : AiControllerBase
{
    private const float
        aiTime = 0.2f,
        FIND_ENEMY_TIME = 5,
        SlowThought = 0.8f,
        SlowestThought = 1.1f,
        AtHome = 2;

    private float curTime, curAiTime = aiTime;

    /// <summary>When an enemy was last seen. After a search it lies ahead, which holds the next one back.</summary>
    private float m_FindEnemyLastTime;

    /// <summary>The last step acted or is waiting; false when it found nothing to do.</summary>
    protected bool updateIsEnd;

    protected bool _canUseSkill = true;

    /// <summary>Where the actor came into the scene: who defends the hearth returns there.</summary>
    public Vector3 bornPoint { get; set; }

    protected PlayerVo? _mePlayerVo => BaseRoleVo as PlayerVo;

    protected bool isMe => BaseRoleVo == MeVo.instance;

    protected override void OnStart()
    {
        BaseRoleVo = MeController?.GetMeVo();
        bornPoint = Transform.Position;
        Init();
    }

    public virtual void Init() { }

    /// <summary>Work beside the fight, done whether the actor fights by itself or not.</summary>
    public virtual void UpdateOther() { }

    /// <summary>The only monster that the actor fights now; none if it fights all.</summary>
    protected virtual TaskMonsterVo? Prey => taskMonster;

    /// <summary>False while half-auto has to give way.</summary>
    public virtual bool CheckCanHalfAi() => true;

    public bool CanUseAi() => (IsAi || isHalfAi) && BaseRoleVo is { CurHp: > 0 }
        && (IsFree || State is >= ActionState.ATTACK1 and <= ActionState.ATTACK4 || MeController!.isCanMove());

    protected override void OnStep()
    {
        updateIsEnd = !MapMode.AIPause;
        if (MapMode.AIPause) return;
        UpdateOther();
        if (MeController?.ACTControler == null || BaseRoleVo is not { } vo || !IsTimeToThink(vo)) return;

        curTime = Now;
        if ((vo.IsCharm() ? GetCharmTarget() : FindNearestEnemyInMapRange()) is { Controller: not null } enemy) Fight(enemy, vo);
        else Search();
    }

    private bool IsTimeToThink(BaseRoleVo vo)
    {
        if (!vo.IsCharm() && (!CanUseAi() || MeController!.dismissMove))
        {
            m_FindEnemyLastTime = Now - (FIND_ENEMY_TIME - 1); // switched on, it looks around for a second before it asks the way
            if (!vo.IsMeditation()) return false;
        }
        if (isMe && State == ActionState.ROLL) return false;
        curAiTime = isMe || State is >= ActionState.ATTACK1 and <= ActionState.ATTACK3 ? aiTime : Randomizer.Range(SlowThought, SlowestThought);
        return Now > curTime + curAiTime;
    }

    private void Fight(ActionDisplay enemy, BaseRoleVo vo)
    {
        m_FindEnemyLastTime = Now;
        if (MapMode.StartAutoMove || isMe && (GuideModel.Instance.IsShowGuide || MapMode.InStory) || isHalfAi && !CheckCanHalfAi()) return;
        if (_canUseSkill && !vo.IsCharm() && !vo.IsMeditation() && Cast(enemy)) return;
        if (chosenSlot == null && CommonAttack(enemy)) return;
        if (!isMe && !GuardMode.Instance.CheckRoleCanGo(bornPoint, enemy.Place)) ReturnToBornPoint();
        else MoveToAttackRange(enemy);
    }

    /// <summary>Nobody is in sight: makes for the task's monsters, or asks the server where there are some.</summary>
    private void Search()
    {
        if (Now - m_FindEnemyLastTime > FIND_ENEMY_TIME)
        {
            m_FindEnemyLastTime = Now + FIND_ENEMY_TIME;
            Log.Info($"FindEnemy:{Now}");
            if (taskMonster is { monsterPos: var tile }) MoveToPosition((int)tile.X, (int)tile.Z);
            else MapControl.Instance.WhereEnemy();
        }
        if (isMe && MeVo.instance.monWave != 0 && MapParser.Instance.GetCurrentOpenBarrier() is { } barrier)
            MoveToAttackRange(new(barrier.openPtX, 0, barrier.openPtZ), 0);
        updateIsEnd = false;
    }

    public ActionDisplay? FindNearestEnemyInMapRange() => Skills?.Nearest(SkillController.Anywhere, null, excludeNMustKill: true, Prey,
        static (enemy, wanted) => wanted == null || enemy.Vo is not MonsterVo monster || monster.monsterId == wanted.monsterId);

    /// <summary>All monsters, and the players of the other side.</summary>
    public List<ActionDisplay> GetEnemyDisplay() => SkillController.Opposing(isMe);

    // ---- walking -----------------------------------------------------------------------------------------------------

    private bool MaySetOut => State != ActionState.RUN && MeController?.isCanMove() == true;

    public virtual void MoveToAttackRange(ActionDisplay enemy) => MoveToAttackRange(enemy.Place, 1);

    public void MoveToAttackRange(Vector3 position, int cut)
    {
        if (MaySetOut) AutoRoad.TryMoveTo(MeController, position, cut);
    }

    /// <summary>Walks to a tile.</summary>
    public void MoveToPosition(int x, int y) => MoveToAttackRange(new(TileConstant.ToWorld(x), 0, TileConstant.ToWorld(y)), 1);

    public void ReturnToBornPoint()
    {
        if (GuardMode.Instance.bGuardMap && Vector3.Distance(Transform.Position, bornPoint) > AtHome) MoveToAttackRange(bornPoint, 0);
    }

    public void LookAtPoint(Transform node, ActionDisplay enemy) => DamageCheck.Instance.LookAt(node, enemy);

    // ---- being hit ---------------------------------------------------------------------------------------------------

    /// <summary>
    /// A hero who is hit wakes up: in an instance it fights back unless that has been switched off there, in the wild it leaves the on-line hook, and
    /// strikes back from behind a window.
    /// </summary>
    public override void AddHudView(bool isDodge, bool isCrit, bool isFatal, bool isParry, long cutHp, long curHp, Color color, bool isMe, bool split)
    {
        BaseRoleVo ??= MeController?.GetMeVo();
        base.AddHudView(isDodge, isCrit, isFatal, isParry, cutHp, curHp, color, isMe, split);
        if (!this.isMe) return;
        var map = MapParser.Instance;
        if (map.MapVo?.type == MapTypeConst.COPY_MAP && BattleView.Instance.clickedEntrust && !HalfAuto.IsWanted) SetHalfAi(true);
        if (map.IsWildMap)
        {
            RoleMode.Instance.GetUp();
            (this as MeAiController)?.StrikeBack();
        }
        MeVo.instance.DataUpdate(MeVo.DataHpMpUpdate);
    }
}
