/*
 * Carries the blows of pets through the steps of HitCheck and lets their talents act along the
 * way. Only a PetDisplay may begin, and its Role must be a TrumpVo, as Pet casts it. Where the
 * server settles fights, only the pets of the player at this client go past Begin. A talent skill
 * visits no candidate and goes straight to End, which gives its buffs to pet and master.
 */
using com.world.bases.consts;
using static com.game.consts.SkillConst;

namespace com.world.bases;

/// <summary>The blows of pets, in which their talents have a say.</summary>
internal sealed class PetHitCheck : HitCheck
{
    private const int Talent = 1;

    /// <summary>The rule came with the game, and never holds.</summary>
    private const uint GoldTreeMap = 0;

    private TrumpVo Pet => (TrumpVo)Role;
    private bool IsOwn => Pet.MasterVo == MeVo.instance;
    private TrumpTalentSkillController? Talents => Attacker.Controller?.trumpSkillController;

    protected override bool MayBegin => Attacker is PetDisplay;

    protected override bool IsHarmless => Skill.subtype == Talent;

    protected override float MoveRatioOf(BaseRoleVo victim) => 1;

    protected override bool IsSettledHere(Hit hit) => IsOwn;

    protected override bool IsEvadedBy(ActionDisplay target) => IsOwn && IsOwnFlag(target);

    /// <summary>A pet is as fit for the map as its master.</summary>
    protected override void Roll(Hit hit)
    {
        // The formula reads the role itself, so the master's points are lent to the pet for the
        // roll and taken back after it: a pet with 800 and a master with 5000 rolls with 5000.
        // Without a master it keeps its own.
        var own = Pet.FightPoint;
        Pet.FightPoint = Pet.MasterVo?.FightPoint ?? own;
        base.Roll(hit);
        Pet.FightPoint = own;
        if (MapParser.Instance.MapId != GoldTreeMap) return;
        GoldHitControl.Instance.Attack(hit.Hurt);
        GoldHitMode.Instance.Monster = hit.Target.GoBase.Transform.Position;
    }

    protected override void ApplyMonsterRules(Hit hit, MonsterVo monster, SysMonsterVo kind)
    {
        FixInjury(hit, kind);
        if (IsOwn && Check.CheckShield(monster)) hit.Hurt = 1;
    }

    protected override bool BeforeLoss(Hit hit)
    {
        // This runs before Land chooses between Kill and Wound, so a killing hit feeds the talent
        // too.
        Talents?.BloodSucking(Attacker, Pet, hit.Hurt);
        Check.DoAttrBuff(Pet, hit.Role, NeedSyn, hit.Target, (uint)Skill.id, Attacker);
        return true;
    }

    protected override void ShowLastBlow(Hit hit)
    {
        // React hands the record on, so the kind of fall must be set first.
        hit.Record.HurtType = ActionVo.HURT_FLY;
        hit.React();
    }

    protected override void Wound(Hit hit)
    {
        hit.React();
        // The old health is kept before the loss, because SetCurrentHp is given it below.
        hit.Role.lastHp = hit.Role.CurHp;
        hit.Role.CurHp -= hit.Hurt;
        if (hit.Role is MonsterVo { Type: DisplayType.MONSTER } monster)
        {
            Talents?.CheckAddDestroyShield(Skill.id);
            BattleMode.Instance.SetCurrentHp(monster.lastHp, monster);
            if (monster.isHaveHatred) monster.AddHatred(Attacker, hit.Hurt, false);
        }
        GiveBuffs(hit.Target, BUFF_TARGET_ENEMY, NeedSyn);
        // Called from Wound and not from AfterHit, so a killing hit does not reach the passive
        // skills here.
        Passives?.OnAttackOver(Attacker, hit.Target, hit.Hurt, Damage, hit.Parms);
        Talents?.PetAttackOther(Attacker, Pet, hit.Target, hit.Role);
    }

    protected override void Show(Hit hit)
    {
        if (!TrumpTalentSkillController.CheckShowCrit(Pet, hit.Target, hit.Hurt)) base.Show(hit);
    }

    protected override uint ReflectionReport => AsVictimsKind;

    protected override void AfterHit(Hit hit) => RouseCompanionsOf(hit.Target);

    protected override void End(bool hasStruck)
    {
        SendReports();
        GiveBuffs(Attacker, BUFF_TARGET_SELF, NeedSyn);
        // The SELF_MASTER side is given twice, once to the pet and once to its master.
        GiveBuffs(Attacker, BUFF_TARGET_SELF_MASTER, NeedSyn);
        GiveBuffs(Pet.MasterDisplay, BUFF_TARGET_MASTER, NeedSyn);
        GiveBuffs(Pet.MasterDisplay, BUFF_TARGET_SELF_MASTER, NeedSyn);
        Talents?.AddSpecBuff(Attacker, Pet, BUFF_TARGET_SELF);
        Passives?.OnSkillOver(Attacker);
    }
}
