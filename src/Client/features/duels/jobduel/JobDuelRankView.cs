namespace com.game.module.JobDuel;

/// <summary>What the champion of a section gets, and what each rank of its qualifying.</summary>
public sealed partial class JobDuelRankView : BaseView<JobDuelRankView>
{
    private const uint Champion = 9;

    [Child] private Label lab_myRank;
    [Child] private RowList function;
    [Child] private RewardStrip topItem;
    [Child("panel/grid")] private RowList rankItems;

    public override string url => "UI/JobDuel/JobDuelRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static JobDuelMode Mode => JobDuelMode.Instance;

    /// <summary>The table lists the worst rank first.</summary>
    public void ShowRewardByType(byte section)
    {
        var tables = BaseDataMgr.instance;
        if (tables.GetDataListByType<SysJobDuelFinalVo>().FirstOrDefault(row => row.section == section && row.pk_type == Champion) is { } first)
            topItem.Show(first.reward);
        lab_myRank.Text = RewardBands.OwnRank(Mode.MyInfo?.myRank ?? 0);
        lab_myRank.Object.SetActive(section == Mode.MySection);
        rankItems.Show(tables.GetDataListByType<SysJobDuelRankVo>().Where(band => band.section == section).Reverse(), static (row, band) =>
        {
            row.Stripe();
            row.Text("label", Word("JobDuelRankView.Best", band.rank));
            row.Get<RewardStrip>("Grid").Show(band.reward);
        });
    }

    protected override void Init() => Mode.InitJobDuelTab(function, ShowRewardByType);
}
