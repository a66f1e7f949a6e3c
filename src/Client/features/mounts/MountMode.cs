namespace com.game.module.Mount;

/// <summary>The player's mount. Whoever walks for a while gets on again.</summary>
public sealed partial class MountMode : BaseMode<MountMode>
{
    private const double WalkBefore = 2;

    private double waitingSince;

    public void MountResetTime() => waitingSince = Clock.Time;

    public void MountReset()
    {
        var me = MeVo.instance;
        if (Clock.Time - waitingSince < WalkBefore || me.FightSpirit != null || me.MountId != 0 || me.OrgMountId == 0 || !MapParser.Instance.IsShowMount) return;
        MountResetTime();
        MountControl.Instance.MountRide(me.OrgMountId, me.OrgMountGrade);
    }
}

public sealed partial class MountControl : BaseControl<MountControl>
{
    /// <summary>Asks to get on a mount; with grade 0, off it.</summary>
    public void MountRide(uint mountId, byte grade) { }
}
