using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Works out whom a blow strikes and what becomes of them. The way of a blow is told in <see cref="HitCheck"/>; the other parts of this class hold
/// what it is made of: the shapes, the hit record, shields and buffs, and the loss of health.
/// </summary>
public sealed partial class DamageCheck : Singleton<DamageCheck>
{
    public const int ForwardDirection = 0, BackwardDirection = 1, DoubleDirection = 2;

    private readonly HeroHitCheck ofHero = new();
    private readonly PlayerHitCheck ofPlayers = new();
    private readonly PetHitCheck ofPets = new();
    private readonly MonsterHitCheck ofMonsters = new();

    /// <summary>The player has not yet struck in this scene: until then monsters do not flinch, and the player's blows give no buffs.</summary>
    public static bool isFirstMeAttack { get; set; } = true;

    /// <summary>The main screen shows whom the player hit last.</summary>
    public bool ShowOtherHead { get; set; }

    /// <summary>What the running check has to tell the server.</summary>
    public List<PHurt> damageList { get; } = [];
    public List<PPullObject> pullList { get; } = [];

    public MeControler? meControler => AppMap.Instance.me?.Controller as MeControler;

    public AiControllerBase? PlayerAiController => meControler?.AiController;

    [At(EnterScene.WarmUpDamage)]
    private static void WarmUp()
    {
        isFirstMeAttack = true;
        GameFormula.TestDamage();
    }

    // ---- by who strikes; each answers whether somebody was struck ----------------------------------------------------------

    public bool CheckMeInjured2D(
        ActionDisplay meDisplay, Damage damage, Transform ownerTransForm, List<ActionDisplay> enemyDisplays, int index, bool needSyn) =>
        ofHero.Run(new(meDisplay, meDisplay.Vo as BaseRoleVo, damage, ownerTransForm, index, needSyn), enemyDisplays);

    public bool CheckPlayerInjured2D(
        ActionDisplay meDisplay, Damage damage, Transform ownerTransForm, PlayerVo? playerVo, List<ActionDisplay> enemyDisplays, int index,
        bool needSyn) =>
        ofPlayers.Run(new(meDisplay, playerVo, damage, ownerTransForm, index, needSyn), enemyDisplays);

    public bool CheckPetInjured2D(
        ActionDisplay meDisplay, Damage damage, Transform ownerTransForm, List<ActionDisplay> enemyDisplays, int index, bool needSyn) =>
        ofPets.Run(new(meDisplay, meDisplay.Vo as TrumpVo, damage, ownerTransForm, index, needSyn), enemyDisplays);

    public bool CheckMonsterInjured2D(
        ActionDisplay meDisplay, Damage damage, Transform ownerTransForm, MonsterVo? monsterVo, List<ActionDisplay> enemyDisplays, bool isBullet,
        bool needSyn) =>
        ofMonsters.Run(new(meDisplay, monsterVo, damage, ownerTransForm, 0, needSyn, isBullet), enemyDisplays);

    /// <summary>A trap's skill strikes only the player at this client, and the server hears nothing of it.</summary>
    public bool CheckTrapInjured2D(SysSkillBaseVo skillVo, Vector3 excutePos, int dir, BoxCollider? boxCollider, bool isSend)
    {
        if (isSend || MeVo.instance.CurHp == 0 || AppMap.Instance.me is not { } me) return false;
        if (!IsTrapSkillCovered(boxCollider, me.BoxCollider) || Evades(me)) return false;
        meControler?.BeAttackedController?.BeAttacked(new()
        {
            ActionType = ActionVo.INJURED, SkillId = skillVo.unikey, SkillUsePoint = excutePos, Target = me.GoBase,
            HurtDestination = me.GoBase.Transform.Position,
        });
        DirectHit.Hurt(me, (ulong)skillVo.value, ColorConst.Blood, flash: false);
        return true;
    }

    /// <summary>A skill that only gives buffs, to all whom it covers.</summary>
    public bool CheckBuffSkill(
        ActionDisplay meDisplay, Damage damage, Transform ownerTransForm, List<ActionDisplay> enemyDisplays, int index, bool needSyn)
    {
        if (MeVo.instance.CurHp == 0 || damage.skillVo is not { } skill) return false;
        var hasGiven = false;
        foreach (var target in enemyDisplays)
        {
            if (Strikable(target, damage) is not { } role || !IsSkillCovered(damage, ownerTransForm, target)) continue;
            damage.enemyList?.Add(role.Id);
            DoSkillBuff(skill, target, needSyn, skill.buff_target, meDisplay);
            hasGiven = true;
        }
        return hasGiven;
    }

    /// <summary>The record of one who is there, alive, and not yet struck by a blow that strikes once.</summary>
    internal static BaseRoleVo? Strikable(ActionDisplay target, Damage? damage) =>
        target is { Controller.IsDestroyed: false, Vo: BaseRoleVo { CurHp: > 0 } role } && !role.isNoBeAttack()
            && damage?.enemyList?.Contains(role.Id) != true
            ? role : null;

    /// <summary>Monsters and traps miss whoever rolls or cannot be hurt.</summary>
    internal static bool Evades(ActionDisplay target) =>
        target.Vo is BaseRoleVo { IsUnbeatable: true } || target.Controller?.ACTControler?.State == ActionState.ROLL;

    // ---- the codes of reports ----------------------------------------------------------------------------------------------

    public int GetSynType(int type, PlayerVo? vo)
    {
        const int spirit = 10;
        return type switch
        {
            DisplayType.ROLE => (int)SkillSynType.Player,
            DisplayType.MONSTER => (int)SkillSynType.Monster,
            DisplayType.PET => (int)SkillSynType.Pet,
            DisplayType.FOLLOW => vo?.FightSpirit != null ? spirit : (int)SkillSynType.FOLLOW,
            DisplayType.ELF => (int)SkillSynType.Elf,
            _ => 0,
        };
    }

    public int GetDisplayType(byte type) => type == 2 ? DisplayType.MONSTER : DisplayType.ROLE;

    public int GetDamageType(bool isDodge, bool isCrit) =>
        (int)(isDodge ? GameConst.DAMAGE_TYPE_MISS : isCrit ? GameConst.DAMAGE_TYPE_CRIT : GameConst.DAMAGE_TYPE_NORMAL);

    /// <summary>What the server is told of one hit. Pets are named by their masters.</summary>
    /// <param name="type">0 for the kind of the one that was hurt.</param>
    public PHurt GetSkillPDamage(BaseRoleVo enemyVo, ActionDisplay attDisplay, ulong cutHp, uint type, uint skillId) => new()
    {
        id = ReportedId(enemyVo), petId = enemyVo is TrumpVo { MasterVo: not null } ? (uint)enemyVo.Id : 0,
        type = type != 0 ? (byte)type : KindOf(enemyVo),
        hurt = cutHp, missTimes = (byte)(cutHp == 0 ? 1 : 0), actorType = KindOf(attDisplay.Vo), actorId = ReportedId(attDisplay.Vo), skillId = skillId,
    };

    private byte KindOf(DisplayVo? vo) => (byte)GetSynType(vo?.Type ?? 0, vo as PlayerVo);

    private static ulong ReportedId(DisplayVo? vo) => (vo as TrumpVo)?.MasterVo?.Id ?? vo?.Id ?? 0;
}
