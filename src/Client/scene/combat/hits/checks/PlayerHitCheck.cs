/*
 * Carries the blows of other players and of doubles through the steps of HitCheck. Begin makes the
 * victim flinch at once, since Strike stops there where the server settles fights, unless the
 * attacker is the own player's double. Only hits that go on reach Wound and AfterHit.
 */
using com.world.bases.consts;
using static com.game.consts.SkillConst;

namespace com.world.bases;

/// <summary>The blows of other players, and of everybody's doubles. Their victims flinch before anything is worked out.</summary>
internal sealed class PlayerHitCheck : HitCheck
{
    private bool IsOwnDouble => Role is PlayerVo { Type: DisplayType.FOLLOW } copy && copy.followMasterId == MeVo.instance.Id;

    protected override bool MayBegin => PlayerMayFight;

    protected override void Begin(Hit hit)
    {
        hit.Record.isFollow = Attacker.Type == DisplayType.FOLLOW;
        hit.React();
    }

    protected override bool IsSettledHere(Hit hit) => IsOwnDouble;

    protected override bool IsEvadedBy(ActionDisplay target) => IsOwnDouble && IsOwnFlag(target);

    protected override void Wound(Hit hit)
    {
        base.Wound(hit);
        if (IsOwnDouble) hit.React();
        Check.PetBeAttacked(hit.Target as PetDisplay, hit.Role as TrumpVo, Attacker, hit.Hurt);
        if (!hit.IsDodge) GiveBuffs(hit.Target, BUFF_TARGET_ENEMY, needSyn: false);
    }

    protected override void AfterHit(Hit hit)
    {
        // Pets that have a target already keep it, and a dead victim is not given to them.
        if (hit.Role.CurHp > 0 && Attacker is PlayerDisplay master)
            foreach (var pet in master.PetList) pet.masterAttackDisplay ??= hit.Target;
        RouseCompanionsOf(hit.Target);
        AfterPlayersHit(hit);
    }

    protected override void End(bool hasStruck)
    {
        SendReports();
        // Where the server settles fights, passive skills and own buffs are left out here, even
        // for the own double.
        if (NeedSyn) return;
        Passives?.OnSkillOver(Attacker);
        GiveBuffs(Attacker, BUFF_TARGET_SELF, needSyn: false);
    }
}
