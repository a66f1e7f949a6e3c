/*
 * Pairs each occasion on which the assassin speaks with its lines. The shared base class supplies
 * the role, and each sealed command differs only in what its InitData hands to Say: two numbers,
 * then one or more ids. The ids run from 30001 to 30031, and no two commands share one.
 */
namespace com.game.manager;

/// <summary>What the assassin says.</summary>
public abstract class AssassinCommand : BaseCommand
{
    /// <summary>
    /// Set once here, so a new command for this role needs only its InitData.
    /// </summary>
    public override string roleType => "Assassin";
}

public sealed class AssassinEnterCopyCommand : AssassinCommand
{
    public override void InitData() => Say(60, 60, "30001", "30002", "30003");
}

public sealed class AssassinAttackedAndMonster0to4Command : AssassinCommand
{
    /// <summary>
    /// Has its own ids and higher numbers than the 4to7 command, so the two are tuned separately.
    /// </summary>
    public override void InitData() => Say(30, 50, "30004", "30005");
}

public sealed class AssassinAttackedAndMonster4to7Command : AssassinCommand
{
    public override void InitData() => Say(10, 20, "30006", "30007");
}

public sealed class AssassinKillBossCommand : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30008", "30009", "30010", "30011");
}

public sealed class AssassinWinCommand : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30012", "30013");
}

public sealed class AssassinClearanceFailedCommand : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30014");
}

public sealed class AssassinKnockedDownCommand : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30015", "30016", "30017");
}

public sealed class AssassinDeadCommand : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30018");
}

public sealed class AssassinNormalAttack1Command : AssassinCommand
{
    /// <summary>
    /// The four normal attacks pass the same 0 and 100 and differ only in their ids.
    /// </summary>
    public override void InitData() => Say(0, 100, "30019", "30020");
}

public sealed class AssassinNormalAttack2Command : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30021", "30022");
}

public sealed class AssassinNormalAttack3Command : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30023");
}

public sealed class AssassinNormalAttack4Command : AssassinCommand
{
    public override void InitData() => Say(0, 100, "30024", "30025");
}

public sealed class AssassinSkill1Command : AssassinCommand
{
    public override void InitData() => Say(30, 60, "30026");
}

public sealed class AssassinSkill2Command : AssassinCommand
{
    public override void InitData() => Say(30, 80, "30027", "30028");
}

public sealed class AssassinSkill3Command : AssassinCommand
{
    /// <summary>
    /// Ids do not follow the skill order here: this one takes 30030 and 30031, while skill 4 has
    /// 30029.
    /// </summary>
    public override void InitData() => Say(30, 60, "30030", "30031");
}

public sealed class AssassinSkill4Command : AssassinCommand
{
    public override void InitData() => Say(30, 50, "30029");
}
