namespace com.game.module.Duel;

/// <summary>What each rank brings, with a tab for each bracket of levels.</summary>
public sealed partial class PVPDuelRankView : BaseView<PVPDuelRankView>
{
    [Child] private Label lab_myRank;
    [Child] private RowList menu_grid;
    [Child("panel/grid")] private RowList rankItems;

    private List<IGrouping<int, SysTopFightRewardVo>> brackets = [];
    private IGrouping<int, SysTopFightRewardVo>? chosen;

    public override string url => "UI/PvpDuel/PVPDuelRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    /// <summary>None for who is too young for any.</summary>
    private IGrouping<int, SysTopFightRewardVo>? Mine => brackets.FindLast(static bracket => bracket.Key <= MeVo.instance.Level);

    protected override void Init()
    {
        brackets = BaseDataMgr.instance.GetDataListByType<SysTopFightRewardVo>().GroupBy(static row => row.type).OrderBy(static rows => rows.Key).ToList();
        chosen = Mine ?? brackets[0];
        menu_grid.Show(brackets, (row, bracket) =>
        {
            row.Text("label", bracket.First().name);
            row.Get<Toggle>("").Value = bracket == chosen;
            row.Get<Toggle>("").OnChosen(() =>
            {
                chosen = bracket;
                Fill();
            });
        });
    }

    protected override void Fill()
    {
        var rank = PVPDuelMode.Instance.MyInfo?.fightRank ?? 0;
        lab_myRank.Text = RewardBands.OwnRank(rank);
        lab_myRank.Object.SetActive(chosen == Mine);
        RewardBands.Show(rankItems, [.. chosen!.Select(static row => new RewardBand(row.id, row.desc, row.goods_reward))], rank);
    }
}
