namespace com.game.module.KingWar;

/// <summary>The qualifiers of all worlds.</summary>
public sealed class KingWarCrossRankView : CrossRankView<KingWarCrossRankView>
{
    private bool hasReadOn;

    public override string url => "UI/KingWar/KingWarCrossRankView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override ViewType viewType => ViewType.CityView;

    protected override string FantiHeading => "KingWarCrossRankView_200";

    /// <summary>Whoever has read on keeps his place.</summary>
    protected override void AskServer()
    {
        if (!hasReadOn) KingWarControl.Instance.request4(1);
    }

    /// <summary>Of two entries with one rank the later counts.</summary>
    protected override void Fill()
    {
        var all = KingWarMode.Instance.CrossPrimaryRankInfo;
        var entries = all.list.GroupBy(static entry => entry.rank, static (_, same) => same.Last());
        Show(entries.Select(static entry => new Line(entry.rank, entry.roleId, entry.name, entry.score, entry.serverId)), all.myRank,
            all.page < all.pageSum ? () => ReadOn((byte)(all.page + 1)) : null);
        if (all.page == 1) itemGrid.ScrollToStartIfNew();
    }

    private void ReadOn(byte page)
    {
        hasReadOn = true;
        KingWarControl.Instance.request4(page);
    }
}
