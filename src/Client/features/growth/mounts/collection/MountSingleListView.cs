namespace com.game.module.Mount;

/// <summary>The mounts for one rider.</summary>
[InTemplate(MountView.Template, "single")]
public sealed class MountSingleListView : CollectionList<MountSingleListView>
{
    public MountData? m_CurSelectTrump => (MountData?)Selected;

    protected override (int Evolve, int Train) Gates => (UIGuideConst.UI_MOUNT_EVOLVE, UIGuideConst.UI_MOUNT_TRAIN);
    protected override string PowerKey => "MountSingleListView_100";
    protected override string DotName => "hhhd";

    protected override bool SeeksGrowth
    {
        get => MountView.Existing is { isPointShow: true };
        set => MountView.Existing?.isPointShow = value;
    }

    private static MountMode Mode => MountMode.Instance;

    public static int CompareMountData(MountData md1, MountData md2)
    {
        return Rank(md2).CompareTo(Rank(md1));

        static (bool, bool, uint, uint, uint) Rank(MountData mount) => (mount.hav, mount.CanMake, mount.fightPoint, mount.AllTalent, mount.mountId);
    }

    public void UpdateMountList() => Rebuild();

    /// <summary>For scripts: a row of the list.</summary>
    public SceneObject GetGridItem(int index) => ItemAt(index);

    public uint GetAttr(uint type, PBaseAttr attr) => Mode.GetAttr(type, attr);

    public void initOpenTips(int subtype) => ShowPage(subtype);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, static () =>
    {
        Mode.SingleMountDataReps = true;
        MountView.Existing?.SetVisible();
    }, MountMode.UPDATE_MOUNTLIST, MountMode.UPDATE_STAR);

    protected override IEnumerable<Collectible> Entries() => Mode.Collection.Order(Comparer<MountData>.Create(CompareMountData));

    protected override (TabPage, TabPage, TabPage) Pages() => (TabPage.Of<MountInfoView>(FindChild("mountinfo")!),
        TabPage.Of<MountEvolveView>(FindChild("mountevolve")!), TabPage.Of<MountTrainNewView>(FindChild("mounttrain")!));
}
