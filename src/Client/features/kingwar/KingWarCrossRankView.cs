namespace com.game.module.KingWar;

/// <summary>The qualifiers of all worlds.</summary>
public sealed class KingWarCrossRankView : CrossRankView<KingWarCrossRankView>
{
    public override string url => "UI/KingWar/KingWarCrossRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override ViewType viewType => ViewType.CityView;

    protected override string FantiHeading => "KingWarCrossRankView_200";

    public override void RegisterUpdateHandler() => WhileOpen.Listen(KingWarMode.Instance, ShowRanks, KingWarMode.UPDATE_CODE_4);

    protected override void HandleAfterOpenView()
    {
        KingWarControl.Instance.request4(1);
        ShowRanks();
    }

    /// <summary>Of two entries with one rank the later counts.</summary>
    private void ShowRanks()
    {
        var all = KingWarMode.Instance.CrossPrimaryRankInfo;
        var entries = all.list.GroupBy(static entry => entry.rank, static (_, same) => same.Last());
        Show(entries.Select(static entry => new Line(entry.rank, entry.roleId, entry.name, entry.score, entry.serverId)), all.myRank,
            all.page < all.pageSum ? () => KingWarControl.Instance.request4((byte)(all.page + 1)) : null);
        if (all.page == 1) itemGrid.ScrollToStart();
    }
}
