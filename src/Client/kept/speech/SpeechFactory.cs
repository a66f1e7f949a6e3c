using static com.game.manager.SpeechConst;

namespace com.game.manager;

/// <summary>Makes what is said at a kind of moment; nothing for a kind that nobody knows.</summary>
public static class SpeechFactory
{
    public static BaseCommand? GetSpeechComand(int commandType) => commandType < AssassinEnterCopy ? GetMagicCommand(commandType) : GetAssassinCommand(commandType);

    public static BaseCommand? GetMagicCommand(int commandType) => commandType switch
    {
        MagicContinueMoveDirection => new MagicContinueMoveDirectionCommand(),
        MagicUseSkillAndMonsterOver7 => new MagicUseSkillAndMonsterOver7Command(),
        MagicAttackedAndMonster0to4 => new MagicAttackedAndMonster0to4Command(),
        MagicAttackedAndMonster4to7 => new MagicAttackedAndMonster4to7Command(),
        MagicAttackedAndHurtOverPercent10 => new MagicAttackedAndHurtOverPercent10Command(),
        MagicHPBelowPercent5 => new MagicHPBelowPercent5Command(),
        MagicKillBoss => new MagicKillBossCommand(),
        MagicNormalSkillCycle => new MagicNormalSkillCycleCommand(),
        MagicClearanceFailed => new MagicClearanceFailedCommand(),
        MagicEnterCopy => new MagicEnterCopyCommand(),
        MagicGetBigReward => new MagicGetBigRewardCommand(),
        MagicBeautyCry => new MagicBeautiCryCommand(),
        MagicWin => new MagicWinCommand(),
        _ => null,
    };

    public static BaseCommand? GetAssassinCommand(int commandType) => commandType switch
    {
        AssassinEnterCopy => new AssassinEnterCopyCommand(),
        AssassinAttackedAndMonster0to4 => new AssassinAttackedAndMonster0to4Command(),
        AssassinAttackedAndMonster4to7 => new AssassinAttackedAndMonster4to7Command(),
        AssassinKillBoss => new AssassinKillBossCommand(),
        AssassinWin => new AssassinWinCommand(),
        AssassinClearanceFailed => new AssassinClearanceFailedCommand(),
        AssassinKnockedDown => new AssassinKnockedDownCommand(),
        AssassinDead => new AssassinDeadCommand(),
        AssassinNormalAttack1 => new AssassinNormalAttack1Command(),
        AssassinNormalAttack2 => new AssassinNormalAttack2Command(),
        AssassinNormalAttack3 => new AssassinNormalAttack3Command(),
        AssassinNormalAttack4 => new AssassinNormalAttack4Command(),
        AssassinSkill1 => new AssassinSkill1Command(),
        AssassinSkill2 => new AssassinSkill2Command(),
        AssassinSkill3 => new AssassinSkill3Command(),
        AssassinSkill4 => new AssassinSkill4Command(),
        _ => null,
    };
}
