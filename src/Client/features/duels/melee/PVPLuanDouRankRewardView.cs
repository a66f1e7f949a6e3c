namespace com.game.module.Melee;

/// <summary>What each rank of the day brings.</summary>
public sealed partial class PVPLuanDouRankRewardView : BaseView<PVPLuanDouRankRewardView>
{
    [Child] private Label lab_myRank;
    [Child("panel/grid")] private RowList grid;

    public override string url => "UI/PVPLuanDou/PVPLDRewardRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    protected override void Init()
    {
        var rank = PVPLuanDouMode.Instance.selfInfo?.pos ?? 0;
        var bands = BaseDataMgr.instance.GetDataListByType<SysLuandouRankRewardVo>();
        lab_myRank.Text = RewardBands.OwnRank(rank);
        RewardBands.Show(grid, [.. bands.Select(static row => new RewardBand(row.id, row.desc, row.goods_reward))], rank);
    }
}
