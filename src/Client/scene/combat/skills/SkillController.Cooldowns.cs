using com.world.bases.consts;

namespace com.world.bases;

// Cooldowns, in seconds of game time, and the skills that may be cast several times before theirs begins.
public partial class SkillController
{
    /// <summary>How long after its public cooldown a chain may still go on, and how much of a cooldown each further cast adds.</summary>
    private const float ckTXActionAdd = 0.5f, PerRepeat = 0.5f;

    private const float AboutToBeReady = 0.5f;

    /// <summary>Of a chain's casts the button shows the last one in this place.</summary>
    private const int LastTag = 2;

    private readonly record struct Chain(int Slot, int ActionId, int Casts, double LastCast, float PublicCd);

    private Chain? chain;

    /// <summary>When each skill that cooled at a change of shape is ready again.</summary>
    private readonly Dictionary<uint, double> readyAt = [];

    /// <summary>What is left of each slot's cooldown, and its full length.</summary>
    public float[] _LeftCdTimes { get; } = new float[Slots];
    public float[] _TotalCdTimes { get; } = new float[Slots];

    /// <summary>How fast each runs down, and how many full ones the running one is long.</summary>
    public float[] LeftCdTimeRadio { get; } = new float[Slots];
    public float[] TotalCdTimeRadio { get; } = new float[Slots];

    public bool IsSkillCdReady(int slot) => SkillAt(slot) != 0 && _LeftCdTimes[slot] <= 0;

    /// <summary>Nothing but the skill before it keeps the slot from being cast: it has no long cooldown of its own, and can be paid for.</summary>
    public bool IsNext(int slot) => RowAt(slot) is { } skill && (skill.need_type != CostsMana || Record?.CurMp >= skill.need_value)
        && (LeftCdTimeRadio[slot] != 1 || _LeftCdTimes[slot] <= AboutToBeReady);

    /// <summary>Fills the slots from the actor's record, which may have learned more, and reads lengths and costs.
    /// The hero's shorter cooldowns count for everybody's skills of the same position.</summary>
    public void InitTotalCdTime()
    {
        LearnedSkillList = [.. SkillsOf(Record).Take(Slots)];
        var (shorter, stars) = (MeVo.instance.SkillCdRes, (Record as TrumpVo)?.pTrump?.star ?? 0);
        for (var slot = 0; slot < Slots; slot++)
        {
            var skill = RowAt(slot);
            var milliseconds = skill == null ? 0 : skill.cd - shorter.ElementAtOrDefault(skill.position) - Math.Max(skill.pet_reduce_cd, 0) * stars;
            _TotalCdTimes[slot] = Math.Max(milliseconds, 0) / Thousand;
            SkillMpCost[slot] = skill?.need_value ?? 0;
        }
    }

    protected override void OnStep()
    {
        if (chain is { } open && Clock.Time - open.LastCast > open.PublicCd + ckTXActionAdd) Break(open, open.PublicCd);
        for (var slot = 0; slot < Slots; slot++)
            if (_LeftCdTimes[slot] > 0 && ((_LeftCdTimes[slot] -= Clock.Delta * LeftCdTimeRadio[slot]) <= 0 || Record is { CurHp: 0 })) MakeReady(slot);
        if (Record is { NeedKeep: true } caster && !ActionState.IsAttack(State)) caster.NeedKeep = false;
        if (SkillList.Count > 0) TakeWaitingSkill();
    }

    /// <summary>
    /// Cools a slot down, and all that hold the same skill. The other skills and the roll share the public cooldown: their dials make a full turn
    /// in that time.
    /// </summary>
    public void doCD(int slot, float publicCd, int actionId)
    {
        var length = _TotalCdTimes[slot] * (chain is { } open && open.Slot == slot ? 1 + PerRepeat * (open.Casts - 1) : 1);
        chain = null;
        for (var i = 0; i < LearnedSkillList.Count; i++)
        {
            var full = _TotalCdTimes[i];
            if (SkillAt(i) == SkillAt(slot))
            {
                _LeftCdTimes[i] = Math.Max(length, (curDamage.skillVo?.cd_public ?? 0) / Thousand);
                LeftCdTimeRadio[i] = 1;
                TotalCdTimeRadio[i] = full > 0 ? length / full : 1;
            }
            else if (i > Attack4 && publicCd > _LeftCdTimes[i])
            {
                _LeftCdTimes[i] = Math.Max(_LeftCdTimes[i], full);
                LeftCdTimeRadio[i] = full > 0 ? full / publicCd : 1;
            }
        }
    }

    /// <summary>Begins the cooldown of a released skill, unless it may be cast once more first.</summary>
    private void Cool(int slot, SysSkillBaseVo skill, SysSkillActionVo action)
    {
        var publicCd = skill.cd_public / Thousand;
        if (publicCd == 0 && IsHero && action.action_id is < ActionState.ATTACK1 or > ActionState.ATTACK4)
            publicCd = MeController!.ACTControler?.CurrAnimationLength() ?? 0;
        if (chain is { } other && other.ActionId != action.id) Break(other, 0);

        var casts = (chain?.Casts ?? 0) + 1;
        var goesOn = casts < skill.continue_use_times;
        if (skill.continue_use_times > 1)
        {
            chain = new(slot, action.id, casts, Clock.Time, publicCd);
            if (IsHero) MainView.Instance.skillView.ShowSkillUsedTag(slot - Skill1, goesOn ? casts - 1 : LastTag);
        }
        if (!goesOn) doCD(slot, publicCd, action.id);
    }

    private void Break(Chain open, float publicCd)
    {
        if (IsHero) MainView.Instance.skillView.HideSkillUsedTag(open.Slot - Skill1);
        doCD(open.Slot, publicCd, open.ActionId);
    }

    private void ForgetCooldowns()
    {
        chain = null;
        for (var slot = 0; slot < Slots; slot++) MakeReady(slot);
    }

    private void MakeReady(int slot)
    {
        _LeftCdTimes[slot] = 0;
        LeftCdTimeRadio[slot] = 1;
        TotalCdTimeRadio[slot] = 1;
    }
}
