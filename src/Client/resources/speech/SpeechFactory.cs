/*
 * Turns a moment's number into a command that carries the hero's name, a cd, a probability and the
 * ids of its sounds. GetSpeechComand picks the row and the two helpers add the name, so a row
 * holds only what differs between moments. Nothing is kept here: a call with a known number builds
 * a new command.
 */
using static com.game.manager.SpeechConst;

namespace com.game.manager;

/// <summary>Who says what, and how often.</summary>
public static class SpeechFactory
{
    /// <summary>
    /// In a row the first number is the cd and the second the probability, so
    /// MagicAttackedAndMonster0to4 has cd 30, probability 20 and two sounds. Sound ids do not
    /// follow the moments: MagicBeautyCry reuses 20003 to 20007 from three other rows, and
    /// AssassinSkill4 has 30029, below the ids of AssassinSkill3. A number without a row gives
    /// null, so the caller has to check.
    /// </summary>
    public static BaseCommand? GetSpeechComand(int commandType) => commandType switch
    {
        MagicContinueMoveDirection => Magic(60, 50, "20001", "20002"),
        MagicUseSkillAndMonsterOver7 => Magic(20, 40, "20003"),
        MagicAttackedAndMonster0to4 => Magic(30, 20, "20004", "20005"),
        MagicAttackedAndMonster4to7 => Magic(10, 50, "20006", "20007"),
        MagicAttackedAndHurtOverPercent10 => Magic(20, 40, "20008", "20009"),
        MagicHPBelowPercent5 => Magic(30, 100, "20010", "20011"),
        MagicKillBoss => Magic(0, 100, "20012", "20013", "20014", "20015"),
        MagicNormalSkillCycle => Magic(60, 100, "20016"),
        MagicClearanceFailed => Magic(60, 100, "20017"),
        MagicEnterCopy => Magic(0, 100, "20018", "20019"),
        MagicGetBigReward => Magic(0, 100, "20020", "20021"),
        MagicBeautyCry => Magic(0, 100, "20003", "20004", "20005", "20006", "20007"),
        MagicWin => Magic(0, 100, "20022"),
        AssassinEnterCopy => Assassin(60, 60, "30001", "30002", "30003"),
        AssassinAttackedAndMonster0to4 => Assassin(30, 50, "30004", "30005"),
        AssassinAttackedAndMonster4to7 => Assassin(10, 20, "30006", "30007"),
        AssassinKillBoss => Assassin(0, 100, "30008", "30009", "30010", "30011"),
        AssassinWin => Assassin(0, 100, "30012", "30013"),
        AssassinClearanceFailed => Assassin(0, 100, "30014"),
        AssassinKnockedDown => Assassin(0, 100, "30015", "30016", "30017"),
        AssassinDead => Assassin(0, 100, "30018"),
        AssassinNormalAttack1 => Assassin(0, 100, "30019", "30020"),
        AssassinNormalAttack2 => Assassin(0, 100, "30021", "30022"),
        AssassinNormalAttack3 => Assassin(0, 100, "30023"),
        AssassinNormalAttack4 => Assassin(0, 100, "30024", "30025"),
        AssassinSkill1 => Assassin(30, 60, "30026"),
        AssassinSkill2 => Assassin(30, 80, "30027", "30028"),
        AssassinSkill3 => Assassin(30, 60, "30030", "30031"),
        AssassinSkill4 => Assassin(30, 50, "30029"),
        _ => null,
    };

    private static BaseCommand Magic(float cd, int probability, params string[] soundList) => new("Magic", cd, probability, soundList);

    private static BaseCommand Assassin(float cd, int probability, params string[] soundList) => new("Assassin", cd, probability, soundList);
}
