namespace com.game.module.Mount;

// Whoever walks for a while gets on again.
public sealed partial class MountMode
{
    private const double WalkBefore = 2;
    private const string strOrgMountID = "strOrgMountID", strOrgMountGrade = "strOrgMountGrade";

    private double m_MountTime = -1;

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

    /// <summary>The player is riding.</summary>
    public bool HasMountAdd() => MeVo.instance.MountId != 0;

    public void MountResetTime() => m_MountTime = Clock.Time;

    public void MountReset()
    {
        if (!MapParser.Instance.IsShowMount || MeVo.instance.FightSpirit != null || Clock.Time - m_MountTime < WalkBefore || HasMountAdd()) return;
        var last = OrgMountID;
        var isGone = MountAdvanceMode.Instance.m_CurMountInfo is { lvl: 0 } && MountList != null && !IsOwn(last) && !LoveMode.Instance.mountInfo.Contains(last);
        if (isGone) MountResetTime(); // or the device would be asked again at every step
        else MountControl.Instance.MountRide(last, (byte)OrgMountGrade);
    }

    /// <summary>Those for two are only lent. One that has gone home would be asked for, and refused, at every other step.</summary>
    internal void OnRefused()
    {
        if (RowOf(OrgMountID) is { isDouble: true }) OrgMountID = 0;
    }

    /// <summary>The mount is gone at once, before the server has agreed.</summary>
    public void MountDown()
    {
        MountResetTime();
        if (!HasMountAdd() || !MapParser.Instance.IsShowMount) return;
        MountControl.Instance.MountRide(MeVo.instance.MountId, 0);
        AppMap.Instance.me?.ChangeMount(0, 0);
    }
}
