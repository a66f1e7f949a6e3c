/*
 * Checks the rank bands of duel rewards, the paging of the cross-server ranking and the storing of
 * bets. The two stateful tests make a new mode each and send it messages in a set order.
 */
using com.game.module.Duel;
using com.game.module.JobDuel;
using com.game.module.KingWar;

namespace Lanternvale.Tests.Features;

public sealed class DuelTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(4, 10)]
    [InlineData(10, 10)]
    [InlineData(11, 0)]
    [InlineData(0, 0)]
    public void A_rank_lies_in_one_band(int rank, int band)
    {
        // A band reaches from just after the previous end up to its own, so 4 to 10 share one. The
        // closing 0 takes whoever is beyond the last end and whoever has no rank. Filtering all
        // bands also proves that none overlap.
        int[] ends = [1, 2, 3, 10, 0];
        Assert.Equal([band], ends.Where((last, i) => RewardBands.Holds(i > 0 ? ends[i - 1] : null, last, rank)));
    }

    [Theory]
    [InlineData(new byte[] { 1, 2 }, "1 2")]
    [InlineData(new byte[] { 1, 3 }, "1")]
    [InlineData(new byte[] { 1, 2, 2 }, "1 2")]
    [InlineData(new byte[] { 1, 2, 1 }, "1")]
    public void Only_the_first_and_the_next_page_are_taken(byte[] pages, string kept)
    {
        // Page 1 begins the list again, a repeated page 2 adds nothing, and page 3 straight after
        // 1 is refused.
        var war = new KingWarMode();
        foreach (var page in pages) war.UpdateCrossRank(new() { page = page, list = [new() { rank = page }] });
        Assert.Equal(kept, string.Join(' ', war.CrossPrimaryRankInfo.list.Select(static entry => entry.rank)));
    }

    [Fact]
    public void A_bet_is_kept_without_an_earlier_list_and_replaces_the_one_on_its_place()
    {
        var contest = new JobDuelMode();
        foreach (var (index, times) in new (byte, ushort)[] { (1, 2), (4, 1), (1, 5) })
            contest.UpdateBet(new() { job = 2, section = 1, isUpdate = true, list = [new() { type = 3, index = index, betTimes = times }] });
        // The key is job times 100 plus section. The second bet on place 1 removes the first and
        // goes to the end, hence 4 before 1.
        Assert.Equal("4x1 1x5", string.Join(' ', contest.VsBet[201].Select(static bet => $"{bet.index}x{bet.betTimes}")));
    }
}
