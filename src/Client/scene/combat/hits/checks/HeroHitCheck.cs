/*
 * Carries the blows of the player at this client through the steps of HitCheck. Run asks MayBegin,
 * shows each candidate to Notice and sends the covered ones through Begin, Roll and GetsThrough,
 * then to Wound or the last blow. Zero damage leaves that path in GetsThrough, so it is shown and
 * reported there. End closes the blow once for all victims, and sends the lists that Run emptied
 * at its start.
 */
using com.world.bases.consts;
using static com.game.consts.SkillConst;

namespace com.world.bases;

/// <summary>The blows of the player at this client.</summary>
internal sealed class HeroHitCheck : HitCheck
{
    private const uint WorldBossMap = 40001;
    private const float RefusesAgainAfter = 5;

    protected override bool MayBegin => PlayerMayFight;

    protected override bool VisitsLastFirst => true;

    protected override bool IsEvadedBy(ActionDisplay target) => IsOwnFlag(target);

    protected override void Notice(ActionDisplay target)
    {
        Check.ShowOtherHead |= target is MonsterDisplay or PlayerDisplay;
        var screen = MainTopLeftView.Instance;
        // A siege returns here whatever the rest says; elsewhere the panel is skipped only if
        // isShowHead is 0 and IsOtherShown is false as well.
        if (target is not PlayerDisplay player || MapParser.Instance.IsSiege || MapMode.isShowHead == 0 && !screen.IsOtherShown) return;
        screen.GetPlayerInfo(player.playerVo);
        screen.btn_othershead?.SetActive(true);
    }

    protected override void Begin(Hit hit)
    {
        hit.Record.isMe = true;
        if (hit.Target.Type == DisplayType.BOSS) StatisLog.SendNewbieStep(StatisLog.S_10130);
    }

    protected override void Roll(Hit hit)
    {
        base.Roll(hit);
        // A count of 0 leaves the damage as it is, and a count of 2 makes 900 of 300.
        if (MapParser.Instance.MapId == WorldBossMap) hit.Hurt *= BossMode.Instance.GuwuCount + 1;
    }

    protected override bool GetsThrough(Hit hit)
    {
        if (hit.Hurt == 0) ShowNothingDone(hit);
        else if (base.GetsThrough(hit)) hit.Hurt = Check.CheckBuffHurtMon(hit.Hurt, Attacker, hit.Target);
        return hit.Hurt > 0;
    }

    private void ShowNothingDone(Hit hit)
    {
        if (hit.Parms.damageType is GameConst.DAMAGE_TYPE_ELF_ROBBED or GameConst.DAMAGE_TYPE_ELF_ROBBED_TIME)
        {
            RefuseRobbery(hit.Role.Id, byThisPlayer: hit.Parms.damageType == GameConst.DAMAGE_TYPE_ELF_ROBBED);
            return;
        }
        // Roll marks only the miss type as a dodge, so a zero of another type has to be marked
        // before Show reads it.
        hit.IsDodge = true;
        Show(hit);
        Report(hit, AsVictimsKind);
    }

    private static void RefuseRobbery(ulong elf, bool byThisPlayer)
    {
        var (me, now) = (MeVo.instance, (float)Clock.Time);
        var isAgain = me.RobElfId == elf;
        // The time moves only when a message appears, so trying on does not prolong the silence:
        // after a refusal at 100 the same elf stays silent through 105 and is answered again at
        // 106.
        if (isAgain && now - me.RobElfTime <= RefusesAgainAfter) return;
        me.RobElfId = elf;
        me.RobElfTime = now;
        MessageManager.Show(byThisPlayer
            ? Word(isAgain ? "DamageCheck_200" : "DamageCheck_400")
            : Word(isAgain ? "DamageCheck_300" : "DamageCheck_500", GameFormula.MOST_ROBBERIES));
    }

    protected override void ShowLastBlow(Hit hit)
    {
        if (!hit.IsDodge) hit.Target.Controller?.BeAttackedController?.ShowBeAttackedEffect(hit.Record);
    }

    protected override void Wound(Hit hit)
    {
        if (Attacker is PlayerDisplay master)
        {
            master.dancerDisplay?.masterAttackDisplay = hit.Target;
            foreach (var pet in master.PetList) pet.masterAttackDisplay = hit.Target;
        }
        RouseCompanionsOf(hit.Target, forgetsTheGone: true);
        if (!hit.IsDodge) hit.React();
        // While isFirstMeAttack is set the victims get none of these buffs; End clears it only
        // after the last victim.
        if (!hit.IsDodge && !DamageCheck.isFirstMeAttack)
        {
            GiveBuffs(hit.Target, BUFF_TARGET_ENEMY, NeedSyn);
            Check.DoAttrBuff(Role, hit.Role, NeedSyn, hit.Target, (uint)Skill.id, Attacker);
            Check.DoSkillBuff(MeVo.instance.spellbookVo?.TalentSkill, hit.Target, NeedSyn, BUFF_TARGET_ENEMY, Attacker);
        }
        base.Wound(hit);
    }

    protected override void AfterHit(Hit hit)
    {
        var stolen = AfterPlayersHit(hit);
        // The word "or" joins patterns here, so the test for stolen health covers all four kinds
        // of map.
        if (stolen != 0 && MapParser.Instance is { IsPVPMap: true } or { IsGuildPreBattleMap: true } or { IsGuildPromotionMap: true } or { IsKingWarRank: true })
            SkillMode.Instance.SendAbsorbHp(Role.Id, (byte)Attacker.GetSkillSynType(), stolen);
    }

    protected override void End(bool hasStruck)
    {
        SendReports();
        Passives?.OnSkillOver(Attacker);
        GiveBuffs(Attacker, BUFF_TARGET_SELF, NeedSyn);
        DamageCheck.isFirstMeAttack = false;
    }
}
