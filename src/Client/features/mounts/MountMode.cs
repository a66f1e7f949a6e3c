namespace com.game.module.Mount;

/// <summary>The player's mount. Whoever walks for a while gets on again.</summary>
public sealed partial class MountMode : BaseMode<MountMode>
{
    private const double WalkBefore = 2;

    private const string strOrgMountID = "strOrgMountID", strOrgMountGrade = "strOrgMountGrade";

    private double waitingSince;

    /// <summary>The mount that was ridden last, and its grade; the device remembers them for each role.</summary>
    public uint OrgMountID
    {
        get => (uint)LocalVarManager.GetInt(strOrgMountID + MeVo.instance.Id);
        set => LocalVarManager.SetInt(strOrgMountID + MeVo.instance.Id, (int)value);
    }

    public int OrgMountGrade
    {
        get => LocalVarManager.GetInt(strOrgMountGrade + MeVo.instance.Id);
        set => LocalVarManager.SetInt(strOrgMountGrade + MeVo.instance.Id, value);
    }

    public void MountResetTime() => waitingSince = Clock.Time;

    public void MountReset()
    {
        if (Clock.Time - waitingSince < WalkBefore || MeVo.instance is not { FightSpirit: null, MountId: 0 }) return;
        if (OrgMountID != 0 && MapParser.Instance.IsShowMount) MountControl.Instance.MountRide(OrgMountID, (byte)OrgMountGrade);
    }

    [Unbuilt] public void checkCanAcitveMountTips() { }

    [Unbuilt] public List<PMount> MountList { get; } = [];

    [Unbuilt] public byte GetGradeFromStar(uint mountId, byte star) => 1;

    /// <summary>The mount is gone at once, before the server has agreed.</summary>
    public void MountDown()
    {
        MountResetTime();
        if (MeVo.instance.MountId == 0 || !MapParser.Instance.IsShowMount) return;
        MountControl.Instance.MountRide(MeVo.instance.MountId, 0);
        AppMap.Instance.me?.ChangeMount(0, 0);
    }
    [Unbuilt] public bool IsOwn(uint mountId) => false;
}

public sealed partial class MountControl : BaseControl<MountControl>
{
    private const int ByCard = GameConst.CHANGE_TRIGGER_CARD_BUFF;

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
        if (BaseDataMgr.instance.Find<SysMount>(mountId) != null) AppNet.gameNet.send(Module_66.write_66_3(mountId, grade));
        else MountAdvanceControl.Instance.request9((byte)mountId, grade > 0 ? MountAdvanceControl.GetOn : MountAdvanceControl.GetOff);
    }
}
