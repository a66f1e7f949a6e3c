/*
 * Numbers the moments of speech in one shared range, 1 to 13 for Magic and 14 to 29 for Assassin,
 * from which SpeechMgr picks by the player's job and SpeechFactory builds the matching command.
 */
namespace com.game.manager;

/// <summary>The moments at which a hero may say something, for each of the two heroes that speak.</summary>
public static class SpeechConst
{
    public const int
        MagicContinueMoveDirection = 1,
        MagicUseSkillAndMonsterOver7 = 2,
        MagicAttackedAndMonster0to4 = 3,
        MagicAttackedAndMonster4to7 = 4,
        MagicAttackedAndHurtOverPercent10 = 5,
        MagicHPBelowPercent5 = 6,
        MagicKillBoss = 7,
        MagicNormalSkillCycle = 8,
        MagicClearanceFailed = 9,
        MagicEnterCopy = 10,
        MagicGetBigReward = 11,
        MagicBeautyCry = 12,
        MagicWin = 13;

    /// <summary>
    /// The count goes on from 13 because one switch takes both groups. The order differs from the
    /// group above: MagicEnterCopy is 10, AssassinEnterCopy 14.
    /// </summary>
    public const int
        AssassinEnterCopy = 14,
        AssassinAttackedAndMonster0to4 = 15,
        AssassinAttackedAndMonster4to7 = 16,
        AssassinKillBoss = 17,
        AssassinWin = 18,
        AssassinClearanceFailed = 19,
        AssassinKnockedDown = 20,
        AssassinDead = 21,
        AssassinNormalAttack1 = 22,
        AssassinNormalAttack2 = 23,
        AssassinNormalAttack3 = 24,
        AssassinNormalAttack4 = 25,
        AssassinSkill1 = 26,
        AssassinSkill2 = 27,
        AssassinSkill3 = 28,
        AssassinSkill4 = 29;
}
