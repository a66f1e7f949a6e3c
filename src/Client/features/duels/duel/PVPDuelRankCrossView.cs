namespace com.game.module.Duel;

/// <summary>The best duellists of all worlds, with the titles that they stand to win.</summary>
public sealed class PVPDuelRankCrossView : CrossRankView<PVPDuelRankCrossView>
{
    private readonly Dictionary<ushort, Line> lines = [];
    private bool hasReadOn;

    public override string url => "UI/PvpDuel/PVPDuelRankCrossView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    protected override string FantiHeading => "PVPDuelRankCrossView_400";

    /// <summary>Whoever has read on keeps his place.</summary>
    protected override void AskServer()
    {
        if (!hasReadOn) AskFor(page: 1);
    }

    protected override void Adorn(ListRow row, Line line) =>
        row.Get<Sprite>("titleParent").ShowTitle(line.Rank == 1 ? GameConst.title_pvpDuelCrossTop1 : GameConst.title_pvpDuelCrossTop2To100);

    /// <summary>A rank keeps its first row.</summary>
    private void AskFor(byte page)
    {
        hasReadOn = page > 1;
        WhileOpen.Ask<PvpDuelCrossRankMsg_36_13>(Module_36.write_36_13(page), ranking =>
        {
            if (page == 1) lines.Clear();
            foreach (var entry in ranking.list) lines.TryAdd(entry.rank, new(entry.rank, entry.roleId, entry.name, entry.score, entry.serverId));
            Show(lines.Values, ranking.myRank, page < ranking.pageSum ? () => AskFor((byte)(page + 1)) : null);
        });
    }
}
