namespace com.game.module.Copy;

/// <summary>The stand-alone dungeon window. It shows the chapter map, the details of one point, or the material dungeons.</summary>
public sealed partial class CopyView : BaseView<CopyView>, IEndsWithMap
{
    public const string Template = "UI/Copy/CopyView.assetbundle";

    [Child("CopyPointView1")] private SceneObject chapterMap;
    [Child("CopyDetailView")] private SceneObject details;
    [Child] private SceneObject materials;
    [Child("materials/btn_close")] private Button btnClose;
    [Child("CopyPointView")] private SceneObject materialList;
    [Child("FastFightView")] private SceneObject sweeps;
    [Child("StarRewardView")] private SceneObject starBoxes;

    private bool openDetailsView;
    private uint copyId;
    private CopyType copyType;

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_JUQINGFUBEN;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;
    public override bool IsCloseCantrol => false;

    /// <param name="showArrow">Only scripts say it: nobody needs an arrow.</param>
    public void OpenCopyPointView(uint copyId, bool showArrow) => Open(copyId, copyType, inDetail: false);

    public void OpenCopyPointView(CopyType copyType) => Open(0, copyType, inDetail: false);

    public void OpenCopyDetailsView(uint copyId) => Open(copyId, copyType, inDetail: true);

    private void Open(uint point, CopyType type, bool inDetail)
    {
        copyId = point;
        copyType = type;
        openDetailsView = inDetail;
        OpenView();
    }

    /// <summary>The hub goes, since both house the same panels.</summary>
    public override void OpenView()
    {
        if (IsOpened) return;
        base.OpenView();
        if (IsOpened) CopyMainView.Existing?.CloseView();
    }

    protected override void Init() => btnClose.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        CopyMainView.Existing?.CloseView();
        CopyPointView1.Instance.HostIn(chapterMap);
        CopyDetailView.Instance.HostIn(details);
        CopyPointView.Instance.HostIn(materialList);
        FastFightView.Instance.HostIn(sweeps);
        StarRewardView.Instance.HostIn(starBoxes);

        var material = copyId == 0 ? -1 : Array.IndexOf(CopyPointMode.materCopyId, DungeonTree.Above(copyId));
        materials.SetActive(!openDetailsView && material >= 0);
        if (openDetailsView)
        {
            CopyPointMode.Instance.selectedCopyPoint = copyId;
            CopyDetailView.Instance.OpenView();
        }
        else if (material >= 0) CopyPointView.Instance.OpenTheView((CopyPointType)material);
        else
        {
            if (copyId != 0) CopyPointView1.Instance.show(copyId, false);
            CopyPointView1.Instance.show(copyType, false);
        }
    }

    protected override void HandleBeforeCloseView()
    {
        FastFightView.Existing?.CloseView();
        StarRewardView.Existing?.CloseView();
        CopyPointView.Existing?.CloseView();
        CopyPointView1.Existing?.CloseView();
        CopyDetailView.Existing?.CloseView();
        FastFightView.lockItemId = 0;
    }
}
