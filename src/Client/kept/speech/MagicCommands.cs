namespace com.game.manager;

/// <summary>What the mage says.</summary>
public abstract class MagicCommand : BaseCommand
{
    public override string roleType => "Magic";
}

public sealed class MagicContinueMoveDirectionCommand : MagicCommand
{
    public override void InitData() => Say(60, 50, "20001", "20002");
}

public sealed class MagicUseSkillAndMonsterOver7Command : MagicCommand
{
    public override void InitData() => Say(20, 40, "20003");
}

public sealed class MagicAttackedAndMonster0to4Command : MagicCommand
{
    public override void InitData() => Say(30, 20, "20004", "20005");
}

public sealed class MagicAttackedAndMonster4to7Command : MagicCommand
{
    public override void InitData() => Say(10, 50, "20006", "20007");
}

public sealed class MagicAttackedAndHurtOverPercent10Command : MagicCommand
{
    public override void InitData() => Say(20, 40, "20008", "20009");
}

public sealed class MagicHPBelowPercent5Command : MagicCommand
{
    public override void InitData() => Say(30, 100, "20010", "20011");
}

public sealed class MagicKillBossCommand : MagicCommand
{
    public override void InitData() => Say(0, 100, "20012", "20013", "20014", "20015");
}

public sealed class MagicNormalSkillCycleCommand : MagicCommand
{
    public override void InitData() => Say(60, 100, "20016");
}

public sealed class MagicClearanceFailedCommand : MagicCommand
{
    public override void InitData() => Say(60, 100, "20017");
}

public sealed class MagicEnterCopyCommand : MagicCommand
{
    public override void InitData() => Say(0, 100, "20018", "20019");
}

public sealed class MagicGetBigRewardCommand : MagicCommand
{
    public override void InitData() => Say(0, 100, "20020", "20021");
}

public sealed class MagicBeautiCryCommand : MagicCommand
{
    public override void InitData() => Say(0, 100, "20003", "20004", "20005", "20006", "20007");
}

public sealed class MagicWinCommand : MagicCommand
{
    public override void InitData() => Say(0, 100, "20022");
}
