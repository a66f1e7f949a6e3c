/*
 * Restores health and mana in two ways. The CheckInternal methods are polled once a second from
 * EverySecond: they ask Due whether the pause of a passive record is over and let Regenerate heal.
 * The cast methods are reached through ActiveTalents and take their amount from CastAmount, which
 * reads the active talent instead of a record. Healing by either way goes through DirectHit, which
 * is also told to report it.
 */
using static com.game.consts.SkillConst;
using static com.world.bases.HeadInfoItemManager;

namespace com.world.bases;

// Talents that give health or mana: by and by, or when they are cast.
public partial class TrumpTalentSkillController
{
    private const int AsShare = 1;

    private static bool IsHurt(BaseRoleVo? role) => role is { CurHp: > 0 } && role.CurHp < role.Hp;

    private static bool CanRecover(BaseRoleVo? role) => IsHurt(role) && !role!.isNouseHp();

    public void CheckInternalAddHp()
    {
        // The health test must come first: Due restarts the pause when it answers, so asking it
        // for an unhurt pet would waste the beat.
        if (CanRecover(Pet) && Due(TRUMP_SPECEFF_INTERNAL_ADD_HP) is { } talent) Regenerate(talent, Pet!, Display, "TrumpTalentSkillController_100");
    }

    public void CheckInternalAddMasterHp()
    {
        if (CanRecover(Master) && Due(TRUMP_SPECEFF_INTERNAL_ADD_MASTER_HP) is { } talent)
            Regenerate(talent, Master!, MasterDisplay, "TrumpTalentSkillController_200");
    }

    /// <summary>This one keeps its beat while nobody is hurt.</summary>
    public void CheckInternalAddPetMasterHp()
    {
        if (Due(TRUMP_SPECEFF_INTERNAL_ADD_MASTER_PET_HP) is not { } talent) return;
        if (CanRecover(Master)) Regenerate(talent, Master!, MasterDisplay, "TrumpTalentSkillController_300");
        if (CanRecover(Pet)) Regenerate(talent, Pet!, Display, "TrumpTalentSkillController_400");
    }

    /// <summary>The talent of a kind if its pause is over, which then begins again.</summary>
    private TrumpSpecialEffectVo? Due(int kind)
    {
        // Here effectTime is the moment of the last beat, unlike in the talents that store a
        // deadline in it. An intArg1 of 5000 means five seconds, and as the polling is once a
        // second, a beat can come up to about a second late.
        if (First(Pet, kind) is not { } talent || Now - talent.effectTime < talent.intArg1 * Thousandths) return null;
        talent.effectTime = Now;
        return talent;
    }

    private static void Regenerate(TrumpSpecialEffectVo talent, BaseRoleVo role, ActionDisplay? display, string captionKey)
    {
        // intArg2 chooses how intArg3 is read: with 1 it is a share of full health, otherwise a
        // flat number of points.
        var amount = talent.intArg2 == AsShare ? DirectHit.ShareOf(role.Hp, talent.intArg3) : (ulong)talent.intArg3;
        DirectHit.Report(role, BuffControl.UPDATE_ADD_HP, amount);
        DirectHit.Heal(role, amount);
        Caption(display, Word(captionKey) + amount);
    }

    // ---- when cast -----------------------------------------------------------------------------------------------------

    public void AddPlayerHp()
    {
        if (Master is { CurHp: > 0 } role && MasterDisplay is { } master) Mend(role, master);
    }

    public void AddSelfPlayerHp()
    {
        if (IsHurt(Master)) AddPlayerHp();
        // Pet is read from Display, so a hurt pet proves that the display is there too.
        if (IsHurt(Pet)) Mend(Pet!, Display!);
    }

    public void AddPlayerMp()
    {
        if (Master is not { CurHp: > 0 } role || MasterDisplay is not { } master) return;
        var amount = CastAmount(role.Mp);
        // Mana is capped at the maximum, while the caption below shows the whole amount, even if
        // part of it found no room.
        role.CurMp = (uint)Math.Min(role.CurMp + amount, role.Mp);
        HeadInfoItemManager.Instance.ShowHeadInfo(
            Word("TrumpTalentSkillController_700") + amount, NumColor.Color_blue, master.GoBase.Transform.Position, Upwards,
            HeadInfoItemType.TypePetTalentMp, 1.4f, CaptionSize);
        ShowTargetEffect();
    }

    private void Mend(BaseRoleVo role, ActionDisplay display)
    {
        var amount = CastAmount(role.Hp);
        DirectHit.Heal(role, amount);
        ShowMasterAddHp((long)amount, role == Master);
        ShowTalentOn(display);
        DirectHit.Report(role, BuffControl.UPDATE_ADD_HP, amount);
    }

    /// <summary>
    /// A share of the full value plus a fixed part: with 20000 full, data_per 1500 and data_fixed
    /// 200 it is 3000 + 200 = 3200. Without a talent it is 0.
    /// </summary>
    private ulong CastAmount(ulong full) => Talent is { } talent ? (ulong)((double)full * talent.data_per / GameConst.PROB_FULL_I + talent.data_fixed) : 0;

    public void ShowMasterAddHp(long amount, bool onMaster) => HitNumbers.ShowGain(onMaster ? MasterDisplay : Display, (ulong)amount);

    public void ShowTargetEffect() => ShowTalentOn(MasterDisplay);

    private void ShowTalentOn(ActionDisplay? target)
    {
        if (target != null && Talent is { } talent && BaseDataMgr.instance.GetSysSkillActionVo(talent.skill_group)?.tar_eff is [var effect, ..])
            ShowOn(target.GoBase, UrlUtils.GetSkillEffectUrl($"{effect}"));
    }
}
