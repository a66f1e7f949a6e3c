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
        if (Clock.Time - waitingSince < WalkBefore || me is not { FightSpirit: null, MountId: 0, OrgMountId: not 0 } || !MapParser.Instance.IsShowMount) return;
        MountControl.Instance.MountRide(me.OrgMountId, me.OrgMountGrade);
    }
}

public sealed partial class MountControl : BaseControl<MountControl>
{
    private const int ByCard = GameConst.CHANGE_TRIGGER_CARD_BUFF;
    private const byte GetOn = 1, GetOff = 2;

    /// <summary>Asks to get on a mount, or off it with grade 0. In some shapes one cannot ride.</summary>
    public void MountRide(uint mountId, byte grade)
    {
        var me = MeVo.instance;
        if (grade > 0 && me.FightSpirit != null) return;
        if (grade > 0 && me is { ChangedBody: true, ChangedTriggerType: ByCard })
        {
            MessageManager.Show(LanguageManager.GetWord("MountControl_200"));
            return;
        }
        MountMode.Instance.MountResetTime();
        AppNet.gameNet.send(BaseDataMgr.instance.GetDataById<SysMount>(mountId) != null
            ? Module_66.write_66_3(mountId, grade)
            : Module_68.write_68_9((byte)mountId, grade > 0 ? GetOn : GetOff));
    }
}
