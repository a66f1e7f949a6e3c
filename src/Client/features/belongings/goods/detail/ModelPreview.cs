namespace com.game.module.Goods;

/// <summary>
/// What an item would look like. The length of its id tells what it is: three figures a pet, four a piece of the wardrobe, five a mount.
/// </summary>
public sealed partial class ModelPreview : BaseView<ModelPreview>
{
    private const int Weapon = 1, Fashion = 2, Wing = 3;
    private const float MountScale = 125;

    [Child("model")] private Transform PreViewGo;
    [Child("model/rolebackgroundl")] private ModelStage stage;

    private uint goodsId;
    private bool isMoveUI, isgoodsDetail;

    public override string url => "UI/Preview/ModelPreview.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    public BaseDisplay? Model => stage?.Display;

    /// <param name="isMoveUI">It stands farther to the left.</param>
    /// <param name="isgoodsDetail">It comes in front of the panel that has opened it.</param>
    public void OpenView(uint goodsId, bool isMoveUI, bool isgoodsDetail)
    {
        this.goodsId = goodsId;
        this.isMoveUI = isMoveUI;
        this.isgoodsDetail = isgoodsDetail;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        if (isgoodsDetail) transform!.LocalPosition = transform.LocalPosition with { Z = -100 };
        PreViewGo.LocalPosition = isMoveUI ? new(-328, 48, 0) : new(-200, 0, 0);
        creatModel();
    }

    private void creatModel()
    {
        switch ($"{goodsId}".Length)
        {
            case 3: stage.Show(ready => Exhibits.Pet(goodsId, ready)); break;
            case 4: createRoleModel(); break;
            case 5: stage.Show(ready => new LoneMount(goodsId, grade: 1, ready), new(MountScale)); break;
        }
    }

    private void createRoleModel()
    {
        if (BaseDataMgr.instance.GetDataById<SysWardrobeVo>(goodsId) is not { } row) return;
        var me = MeVo.instance;
        var fashion = row.job == me.job ? goodsId : goodsId + me.job - 1; // the callings' cuts follow each other
        var (weapon, wing) = (row.type == Weapon ? goodsId : me.WeaponId, row.type == Wing ? goodsId : 0);
        stage.Show(ready => Exhibits.Role(ready, me.job, weapon, row.type == Fashion ? fashion : me.fashionId, wing, me.WingStar));
    }
}
