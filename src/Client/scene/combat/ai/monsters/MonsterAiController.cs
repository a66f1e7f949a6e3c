using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Thinks for a monster, where the server does not: every so often it casts, chases, goes home or strolls. The other parts of the class hold
/// its moves, its choice of skills, the kinds that do not simply fight, and what it sheds when it is hurt.
/// </summary>
public partial class MonsterAiController : AiControllerBase
{
    public enum MonsterStatus { STATUS_CRUISE, STATUS_ZHUIJI, STATUS_FANHUI }

    /// <summary>How it chooses a skill: the first that reaches, one after the other, or by weights.</summary>
    public enum MonsterAi { AI_NORMAL, AI_ORDER, AI_PROBABILITY }

    public enum ExtAiCondition { Hp = 1 }

    public enum ExtAiBehaviour { Skill = 1 }

    private const float
        GTH_TIME = 0.8f,
        LongestRange = 10,
        MostFrenzy = 10,
        Thousandth = 0.001f,
        Hundredth = 0.01f;

    /// <summary>The hearth, which its defenders protect.</summary>
    private const int Guarded = 710091;

    /// <summary>Seconds between two decisions.</summary>
    private float _attackAccuracy;
    private float _lastAccuracyTime, _attackRange;
    private int _myMoveSpeed;
    private Vector3 _bornPoint;

    /// <summary>When its anger ends, and its mark goes; nothing while it has neither.</summary>
    private float? calmsAt, markGoesAt;

    /// <summary>The rows of its special behaviour that have had their turn.</summary>
    private readonly HashSet<int> aiListActived = [];

    /// <summary>The last decision found somebody to fight.</summary>
    public bool IsRunAI { get; private set; }

    public MonsterStatus _currentStatus { get; private set; }

    private MonsterVo _meEnemyVo => (MonsterVo)BaseRoleVo!;

    private SysMonsterVo Kind => _meEnemyVo.MonsterVO!;

    private ActionControler Body => MeController!;

    private MonsterDisplay Monster => (MonsterDisplay)Body.Me!;

    // ---- a life ------------------------------------------------------------------------------------------------------

    protected override void OnStart() => StartUp();

    protected override void OnEnable()
    {
        if (BaseRoleVo != null && MeController is { IsUsing: true }) StartUp();
    }

    /// <summary>The body has rested and rises as another monster: nothing that the last one had begun goes on.</summary>
    public override void Reset()
    {
        StopRoutines();
        SetAi(false); // it is left alone for a moment first, as any newcomer is
        Get<MonsterFollowPlayerController>()?.Destroy();
        bRuning = false;
        bFadingOut = false;
        _targetPoint = default;
        lifeTime = 0;
        secondsShown = 0;
        circleIndex = null;
        warning = null;
        _isTurningArround = false;
        calmsAt = null;
        markGoesAt = null;
        _hasFadeOut = false;
    }

    private void StartUp()
    {
        BaseRoleVo = MeController?.Me?.Vo is MonsterVo { MonsterVO: not null } record ? record : null;
        if (BaseRoleVo == null)
        {
            Log.Error($"{Object} thinks like a monster but is none of a known kind");
            return;
        }
        _bornPoint = Transform.Position;
        _lastAccuracyTime = 0;
        _currentStatus = MonsterStatus.STATUS_CRUISE;
        aiListActived.Clear();
        SetPace();
        WeighSkills();
        _attackRange = LongestRange;
        for (var slot = 0; slot < Skills?.LearnedSkillList.Count; slot++)
            if (Skills!.RowAt(slot) is { } skill) _attackRange = Math.Min(_attackRange, SkillController.SpacingOf(skill));
        ListHurtDrops();
        if (MapParser.Instance.NeedSyn && _meEnemyVo.InitBuffList is { Count: > 0 } buffs) BuffMode.Instance.BuffListChange(Monster, buffs);
    }

    /// <summary>Against a hero who is too weak for the map, monsters run and decide faster.</summary>
    private void SetPace()
    {
        float speed = Kind.speed.FirstOrDefault(), power = MeVo.instance.FightPoint;
        _attackAccuracy = Kind.attackAccuracy / 1000f;
        if (MapParser.Instance.MapVo is { } map && power < map.fight_capacity && BaseDataMgr.instance.getMonsterAiVo((uint)map.monster_ai) is { } tuning)
        {
            var frenzy = Math.Min(MostFrenzy, (map.fight_capacity - power) / map.fight_capacity * 100 / tuning.fight_capacity_influence);
            _attackAccuracy = Math.Max(0, (1 - frenzy * tuning.attack_speed_reduce / 100) * _attackAccuracy);
            speed *= frenzy * tuning.move_speed_add / 100 + 1;
        }
        Body.ChangeSpeed(_myMoveSpeed = (int)speed);
    }

    // ---- a frame -----------------------------------------------------------------------------------------------------

    protected override void OnStep()
    {
        if (BaseRoleVo is not MonsterVo { NoAi: false } || Body.ACTControler == null || GuideModel.Instance.IsShowGuide
            || Kind.type == MonsterType.NOAI_MONSTER) return;
        var isAlive = _meEnemyVo.CurHp > 0;
        if (isAlive || State == ActionState.DEATH) Monster.SpeakWord(); // its last words come while it falls
        if (!isAlive) return;
        if (_meEnemyVo.isProtectTaskNpc) DoProtectLogic();
        else if ((!MapParser.Instance.NeedSyn || _meEnemyVo.IsSummoned) && LivesOn() && KeepsToItsKind() && MayDecide) Think();
    }

    private bool MayDecide => !(GuardMode.Instance.bGuardMap && Kind.id == Guarded) && MonsterMgr.CanSetAi && !CopyClearManager.Instance.HasOvered
        && !IsAboutToStrike && IsAi && !_meEnemyVo.IsVertigo && !_meEnemyVo.isNoUseSkill() && !Body.bStiff && IsFree;

    private void Think()
    {
        if (DueBehaviour() is { } behaviour)
        {
            doAiBehaviour(behaviour);
            return;
        }
        if (Now >= markGoesAt) ShowMark(false);
        if (Now >= calmsAt)
        {
            calmsAt = null;
            Body.ChangeSpeed(_myMoveSpeed);
        }
        if (Now - _lastAccuracyTime < _attackAccuracy) return;
        _lastAccuracyTime = Now;
        var enemy = FindNearestEnemyInMapRange(null);
        IsRunAI = enemy != null;
        if (enemy != null) Decide(enemy);
    }

    private void Decide(ActionDisplay? enemy)
    {
        if (HasUseSkill && State == ActionState.IDLE && HasUseSkillTime != 0)
        {
            StepAside(enemy!);
            return;
        }
        if (HasUseSkill && State == ActionState.RUN) return;
        if (HasUseSkillTime == 0) HasUseSkill = false;
        if (_meEnemyVo.IsCharm() && (enemy = GetCharmTarget()) == null) return;
        if (!IsLurking && UseSkillOn(ref enemy)) return;
        if (enemy != null && Body.MoveSpeed != 0 && !_meEnemyVo.IsNoMove() && IsFree) Move(enemy);
    }

    /// <summary>Makes the monster angry: for a while it is faster.</summary>
    public void GeneralAngleParam(ActionVo? action)
    {
        if (BaseRoleVo == null) return;
        calmsAt = Now + Kind.angry_last * Thousandth;
        Body.ChangeSpeed(_myMoveSpeed + Kind.angry_speed);
    }

    private void ShowMark(bool isShown)
    {
        markGoesAt = isShown ? Now + GTH_TIME : null;
        if (Body.GoGTH.Exists) Body.GoGTH.SetActive(isShown);
    }

    // ---- whom it fights ----------------------------------------------------------------------------------------------

    /// <summary>Whom it hates most, or else the nearest.</summary>
    public ActionDisplay? FindNearestEnemyInMapRange(SysSkillBaseVo? skillVo)
    {
        var hatreds = _meEnemyVo.HatredValues;
        if (hatreds is [var most, ..])
        {
            var hated = most.type == DisplayType.PET ? AppMap.Instance.me?.GetPetDisplay((uint)most.id) : Find(most.id, most.type);
            if (hated.IsAlive) return hated;
            hatreds.RemoveAt(0);
        }
        var nearest = Skills?.FindNearestEnemy(SkillController.Anywhere, skillVo);
        if (_meEnemyVo.isHaveHatred && hatreds.Count == 0) _meEnemyVo.AddHatred(nearest, 0, true);
        return nearest;
    }

    public bool isEnermyInMySight(ActionDisplay enemy) =>
        Ground.Distance(enemy.Place, _bornPoint) <= Kind.track_range / 100f && Ground.Distance(enemy.Place, Transform.Position) <= Kind.sight_range / 100f;

    // ---- once in a life ----------------------------------------------------------------------------------------------

    /// <summary>What the monster is to do now that its health has sunk so far: the kind of deed and its value, or nothing at all.</summary>
    public List<uint> getAiBehaviour() => DueBehaviour() ?? [];

    public void doAiBehaviour(List<uint> list)
    {
        if (list is [(uint)ExtAiBehaviour.Skill, var skillId, ..]) TryToUseSpecialSkill(skillId, true);
    }

    private List<uint>? DueBehaviour()
    {
        for (var i = 0; i < Kind.ai_list.Length; i++)
            if (Kind.ai_list[i] is [(uint)ExtAiCondition.Hp, var share, var deed, var value, ..]
                && _meEnemyVo.CurHp <= share * 0.0001f * _meEnemyVo.Hp && aiListActived.Add(i)) return [deed, value];
        return null;
    }
}
