namespace com.game.module.Duel;

/// <summary>The best duellists of all worlds, with the titles that they stand to win.</summary>
public sealed class PVPDuelRankCrossView : CrossRankView<PVPDuelRankCrossView>
{
    private readonly Dictionary<ushort, Line> lines = [];
    private PvpDuelCrossRankMsg_36_13? RankMsg;

    public override string url => "UI/PvpDuel/PVPDuelRankCrossView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    protected override string FantiHeading => "PVPDuelRankCrossView_400";

    public override void RegisterUpdateHandler() => WhileOpen.Listen(PVPDuelMode.Instance, TakePage, PVPDuelMode.UPDATE_RANK_CROSS);

    protected override void HandleAfterOpenView() => TakePage();

    protected override void Adorn(ListRow row, Line line) =>
        row.Get<Sprite>("titleParent").ShowTitle(line.Rank == 1 ? GameConst.title_pvpDuelCrossTop1 : GameConst.title_pvpDuelCrossTop2To100);

    /// <summary>Only the next page is taken, and a rank keeps its first row.</summary>
    private void TakePage()
    {
        if (PVPDuelMode.Instance.RankCross is not { } next || RankMsg != null && next.page != RankMsg.page + 1) return;
        RankMsg = next;
        foreach (var entry in next.list) lines.TryAdd(entry.rank, new(entry.rank, entry.roleId, entry.name, entry.score, entry.serverId));
        Show(lines.Values, next.myRank, next.page < next.pageSum ? () => PVPDuelMode.Instance.GetCrossRank((byte)(next.page + 1)) : null);
    }
}
