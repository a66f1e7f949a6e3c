using System.Numerics;
using static com.game.consts.SkillConst;
using static com.world.bases.HeadInfoItemManager;

namespace com.world.bases;

/// <summary>
/// The talent of a pet at work. An active one acts when the pet casts it; a passive one is a record of the pet that is asked once a second or on a
/// hit. Ranges are in thousandths of a unit, times in milliseconds, chances and shares in ten-thousandths. Where the server settles fights,
/// most talents of other players' pets are only shown. The other parts of the class hold the talents by subject.
/// </summary>
public partial class TrumpTalentSkillController : Component
{
    private const float Thousandths = 0.001f, AboveFeet = 0.1f, CaptionTime = 2;
    private const int CaptionSize = 36, Upwards = 4;

    /// <summary>What each active talent does when it is cast. False when the cast then gives no buffs.</summary>
    private static readonly Dictionary<int, Func<TrumpTalentSkillController, bool>> ActiveTalents = new()
    {
        [TRUMP_SPECEFF_CHANGE_BODY] = static pet => pet.LendBody(),
        [TRUMP_SPECEFF_ADD_MASTERHP] = static pet => pet.IfSettledHere(() => pet.Soon(pet.AddPlayerHp)),
        [TRUMP_SPECEFF_ADD_MASTERMP] = static pet => pet.IfSettledHere(() => pet.Soon(pet.AddPlayerMp)),
        [TRUMP_SPECEFF_CLEAR_DEBUFF] = static pet => { pet.ClearDebuff(); return true; },
        [TRUMP_SPECEFF_ADD_SELF_MASTER_HP] = static pet => pet.IfSettledHere(pet.AddSelfPlayerHp),
        [TRUMP_SPECEFF_ADD_BUFF] = static _ => false,
        [SKILL_SPECEFF_CALL_CRYSTAL_SHIELD] = static pet => !pet.IsMyPet || pet.IfSettledHere(pet.AddCrystalShield),
    };

    private readonly List<EffectControler> effects = [];
    private double lastCheck = double.MinValue;

    public ActionControler? MeController;

    private PetDisplay? Display => MeController?.Me as PetDisplay;
    private TrumpVo? Pet => Display?.Vo as TrumpVo;
    private PlayerVo? Master => Pet?.MasterVo;
    private PlayerDisplay? MasterDisplay => Pet?.MasterDisplay is { GoBase.IsDestroyed: false } master ? master : null;
    private bool IsMyPet => Master == MeVo.instance;
    private SysSkillBaseVo? Talent => Pet is { } pet ? BaseDataMgr.instance.GetSysSkillBaseVo(pet.talentSkill) : null;
    private IEnumerable<TrumpSpecialEffectVo> AllRecords => Pet?.trumpSpecialEffects.Values.SelectMany(static records => records) ?? [];

    private static bool NeedSyn => MapParser.Instance.NeedSyn;
    private static float Now => (float)Clock.Time;

    /// <summary>What the pet does is this client's to work out.</summary>
    private bool IsSettledHere => !NeedSyn || IsMyPet;

    private static TrumpSpecialEffectVo? First(TrumpVo? pet, int kind) =>
        pet?.trumpSpecialEffects.GetValueOrDefault(kind) is [var first, ..] ? first : null;

    /// <summary>A lucky pet adds its luck to every chance.</summary>
    public bool CheckTrumpRate(int rate) => MathUtils.Random() < rate + (First(Pet, TRUMP_SPECEFF_ADD_TRUMP_SKILL_RATE)?.rate ?? 0);

    // ---- beginning, frames and end -------------------------------------------------------------------------------------

    protected override void OnStart()
    {
        if (Display is not { GoCloth: { } body } pet) return;
        var feet = pet.BoxCollider is { } box ? (box.Center.Y - box.Size.Y / 2) * body.Transform.LocalScale.Y : 0;
        foreach (var record in AllRecords.Where(static record => record.startEffect > 0))
            EffectMgr.Instance.CreateMainFollowEffect(
                $"{record.startEffect}", body, new(0, feet + AboveFeet, 0), autoDestroy: false, createdCallBack: LoadEffect, rotationForMain: true);
        AddAroundSkillEffect();
    }

    public void LoadEffect(SceneObject? effect)
    {
        if (effect?.Get<EffectControler>() is not { Effect: { } order } controler) return;
        effects.Add(controler);
        order.PlayedCallback = () => effects.Remove(controler);
        if (IsDestroyed) controler.Clear(true);
    }

    /// <summary>Shows the effects that surround the pet.</summary>
    public void AddAroundSkillEffect()
    {
        foreach (var record in AllRecords.Where(static record => record.skillId > 0))
            if (BaseDataMgr.instance.GetSysSkillBaseVo((uint)record.skillId) is { } skill
                && BaseDataMgr.instance.GetSysSkillActionVo(skill.skill_group) is { } action)
                MeController?.SkillController?.ShowSkillEffect(action, skill);
    }

    protected override void OnStep()
    {
        if (_isChangeBody && Now >= bodyChangeEndtime) TakeBodyBack();
        if (Pet?.CurHp == 0) DoReliveLogic();
        else if (Clock.Time - lastCheck >= 1) EverySecond();
    }

    private void EverySecond()
    {
        lastCheck = Clock.Time;
        if (!IsSettledHere) return;
        CheckScopeReduceAttack();
        CheckInternalAddHp();
        CheckInternalAddMasterHp();
        CheckInternalAddPetMasterHp();
    }

    protected override void OnDestroy()
    {
        foreach (var effect in effects.ToArray()) effect.Clear(true);
    }

    // ---- casting the talent --------------------------------------------------------------------------------------------

    public bool CheckCanUseTalentSkill(bool bAuto) => true;

    public bool IsSkillCdReady() => MeController?.SkillController?._LeftCdTimes[0] <= 0;

    public void UseTalentSkill()
    {
        if (MasterDisplay is not { } master || Master is not { CurHp: > 0 } || Talent is not { } talent) return;
        if (ActiveTalents.TryGetValue(talent.spcID, out var act) && !act(this) || !IsSettledHere) return;
        Give(Display, BUFF_TARGET_SELF);
        Give(Display, BUFF_TARGET_SELF_MASTER);
        Give(master, BUFF_TARGET_MASTER);
        Give(master, BUFF_TARGET_SELF_MASTER);
        if (talent.buff_target != BUFF_CAMP) return;
        foreach (var friend in MeController?.SkillController?.GetEnemyDisplay(talent, false) ?? []) Give(friend, BUFF_CAMP);

        void Give(ActionDisplay? receiver, int side) => DamageCheck.Instance.DoSkillBuff(talent, receiver, NeedSyn, side, Display);
    }

    private bool IfSettledHere(Action act)
    {
        if (IsSettledHere) act();
        return true;
    }

    /// <summary>When the cast's clip has come to its point.</summary>
    private void Soon(Action act) => Timers.After(1, () => { if (!IsDestroyed) act(); });

    public void ClearDebuff()
    {
        if (Talent?.spcArg is [var chance, ..]) BuffMode.Instance.RemoveAllBuff(MasterDisplay, BuffMode.BUFF_ALL_DEBUFF, chance);
    }

    public void AddCrystalShield()
    {
        if (MasterDisplay?.GoBase.Transform.Position is not { } place || Talent is not { } talent) return;
        if (CrystalShieldMgr.Instance.addShield(Master!.Id, (uint)talent.id, place) is { } shield && NeedSyn)
            SkillMode.Instance.AddCrystalShield(shield.skillId, (uint)Pet!.Id, (ushort)TileConstant.ToTile(place.X),
                (ushort)TileConstant.ToTile(place.Z), shield.MaxHp);
    }

    /// <summary>Names what a talent has done, over an actor's head.</summary>
    private static void Caption(
        ActionDisplay? over, string text, NumColor color = NumColor.Color_Green, HeadInfoItemType type = HeadInfoItemType.TypePetTalentHp,
        int dir = Upwards)
    {
        if (over is not { GoBase.IsDestroyed: false }) return;
        var top = over.GoBase.Transform.Position + Vector3.UnitY * (over.BoxCollider?.Size.Y ?? 0);
        HeadInfoItemManager.Instance.ShowHeadInfo(text, color, top, dir, type, CaptionTime, CaptionSize);
    }
}
