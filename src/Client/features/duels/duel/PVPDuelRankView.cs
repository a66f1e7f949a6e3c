namespace com.game.module.Duel;

/// <summary>What each rank brings, with a tab for each bracket of levels.</summary>
public sealed partial class PVPDuelRankView : BaseView<PVPDuelRankView>
{
    [Child] private Label lab_myRank;
    [Child] private RowList menu_grid;
    [Child("panel/grid")] private RowList rankItems;

    public override string url => "UI/PvpDuel/PVPDuelRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    /// <summary>Who is too young for any bracket sees the first.</summary>
    protected override void Init()
    {
        var brackets = BaseDataMgr.instance.GetDataListByType<SysTopFightRewardVo>().GroupBy(static row => row.type).OrderBy(static rows => rows.Key).ToList();
        var mine = brackets.FindLast(static bracket => bracket.Key <= MeVo.instance.Level);
        menu_grid.Show(brackets, (row, bracket) =>
        {
            row.Text("label", bracket.First().name);
            row.Get<Toggle>("").OnChosen(() => ShowRewards(bracket, bracket == mine));
            row.Get<Toggle>("").Value = bracket == (mine ?? brackets[0]);
        });
    }

    private void ShowRewards(IEnumerable<SysTopFightRewardVo> bracket, bool isMine)
    {
        var rank = PVPDuelMode.Instance.MyInfo?.fightRank ?? 0;
        lab_myRank.Text = RewardBands.OwnRank(rank);
        lab_myRank.Object.SetActive(isMine);
        RewardBands.Show(rankItems, [.. bracket.Select(static row => new RewardBand(row.id, row.desc, row.goods_reward))], rank);
    }
}
