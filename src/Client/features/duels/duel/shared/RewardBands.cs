namespace com.game.module.Duel;

/// <param name="Last">The worst rank that gets it; 0 for all whom no other band takes.</param>
public readonly record struct RewardBand(int Last, string Desc, string Goods);

/// <summary>Rewards by rank, with the player's own band marked: the piece "reward-bands".</summary>
public static class RewardBands
{
    public static string OwnRank(int rank) => Word("PVPDuelRankView_200") + (rank > 0 ? $"{rank}" : Word("PVPDuelRankView_100"));

    /// <param name="before">The end of the band before; none for the first.</param>
    public static bool Holds(int? before, int last, int rank) =>
        last == 0 ? rank == 0 || rank > before : rank >= Math.Min(before + 1 ?? last, last) && rank <= last;

    public static void Show(RowList list, IReadOnlyList<RewardBand> bands, int rank) => list.Show(bands, (row, band) =>
    {
        row.Stripe();
        row.Show("select", Holds(row.Index > 0 ? bands[row.Index - 1].Last : null, band.Last, rank));
        row.Place(band.Last, "icon", "label");
        row.Text("label", band.Desc);
        row.Get<RewardStrip>("Grid").Show(StringUtils.GetArrayStringToInt(band.Goods).Chunk(2));
    });
}
