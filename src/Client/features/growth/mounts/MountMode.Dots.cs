namespace com.game.module.Mount;

// What can be made, trained, evolved or reborn now.
public sealed partial class MountMode
{
    private const int LastEvolvingGrade = 2;

    private Reminder Makes => field ??= new(this, () => MountList != null && smList.Exists(row => !IsOwn(row.id) && IsFragmentCan(row)));
    private Reminder Grows => field ??= new(this, () => AnyOwned(id => IsTrainCan(id) || IsEvolveCan(id)));
    private Reminder Rises => field ??= new(this, () => m_MountPoint || AnyOwned(IsReborn));

    /// <summary>A mount can be made from the souls in the bag.</summary>
    public bool showCanAcitveMountTips => Makes.IsLit;

    /// <summary>An owned mount can be trained or evolved; for the second, also reborn.</summary>
    public bool m_MountPoint => Grows.IsLit;
    public bool m_MountTips => Rises.IsLit;

    public override bool ShowTips => showCanAcitveMountTips || m_MountTips;

    public bool IsTrainCan(uint mountId) => Owned(mountId) != null && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_MOUNT_TRAIN, false)
        && RowOf(mountId) is { } row && Holdings.Count(row.soul_id) > 0 && chaeckTrainIsMax(mountId);

    /// <summary>True while some talent is not at its cap.</summary>
    public bool chaeckTrainIsMax(uint mountId) => Owned(mountId) is { } mount && GetAtt(mountId, mount.transLvl) is { } rows
        && mount.talent.Index().Any(talent =>
            (mount.transLvl > 0 ? rows.ElementAtOrDefault(talent.Index) : Array.Find(rows, row => row[0] == talent.Item.key)) is { } row && row[2] != talent.Item.val);

    public bool IsEvolveCan(uint mountId) => Owned(mountId) is { star: < MOUNT_STAR_MAX } mount
        && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_MOUNT_EVOLVE, false)
        && StarRow(mountId, mount.star) is { grade: <= LastEvolvingGrade } row && Holdings.Holds(row.goods);

    public bool CanEvolvePoint() => AnyOwned(IsEvolveCan);

    public bool IsReborn(uint mountId)
    {
        if (RowOf(mountId) is not { } row || Owned(mountId) is not { transLvl: var life }) return false;
        return life < row.rebirth_limit.Length && IsTalentFull(mountId) && Holdings.Count(row.soul_id) >= row.rebirth_cost.ElementAtOrDefault(life);
    }

    public bool IsTalentFull(uint mountId) => Owned(mountId) is { } mount && GetAtt(mountId, mount.transLvl) is { } rows
        && rows.All(row => (mount.talent.Find(talent => talent.key == row[0])?.val ?? 0) >= row[2]);

    public bool IsFragmentCan(SysMount sysMount) => Holdings.Count(sysMount.soul_id) >= sysMount.compound_soul;

    public void checkCanAcitveMountTips()
    {
        CheckMountTips();
        CheckMountPoint();
        Makes.IsStale = true;
    }

    public void CheckMountTips() => Rises.IsStale = true;

    public void CheckMountPoint() => Grows.IsStale = true;

    private bool AnyOwned(Predicate<uint> holds) => MountList?.Exists(mount => holds(mount.mountId)) == true;
}

internal sealed class MountEvolveNotice() : NoticeButton(Notice.MountEvolveTips)
{
    protected override bool IsWanted => MountMode.Instance.m_MountTips;

    protected override void Open() =>
        MountView.Instance.OpenView(MountView.SingleTab, MountMode.Instance.CanEvolvePoint() ? UIGuideConst.UI_MOUNT_EVOLVE : UIGuideConst.UI_MOUNT_TRAIN, true);
}
