/*
 * Checks the rounding and limits of percentage shares, the ranges of random draws, weighted choice
 * and the growth formulas. The constructor seeds Randomizer before each case, so the tests that
 * judge many draws at once start from the same state in every run.
 */
using com.game.utils;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Model;

public class MathTests
{
    public MathTests() => Randomizer.Seed(7);

    /// <summary>
    /// Percentages are ten-thousandths, and each result is rounded by itself: 3 at 5000 gives 4.5
    /// -&gt; 4 for the sum but 1.5 -&gt; 2 for the share. Sums stop at int.MaxValue and differences
    /// at 0.
    /// </summary>
    [Theory]
    [InlineData(1000, 1500, 1150, 150, 850)]
    [InlineData(3, 5000, 4, 2, 2)]
    [InlineData(5, 5000, 8, 2, 2)]
    [InlineData(7, 5000, 10, 4, 4)]
    [InlineData(100, 20000, 300, 200, 0)]
    [InlineData(int.MaxValue, 10000, int.MaxValue, int.MaxValue, 0)]
    public void Shares_round_to_the_even_number(int var, int percent, int more, int share, int less) =>
        Assert.Equal((more, share, less), (MathUtils.PercentAdd(var, percent), MathUtils.PercentMul(var, percent), MathUtils.PercentSub(var, percent)));

    [Fact]
    public void Draws_stay_in_their_range()
    {
        // The upper bound is excluded.
        var draws = Enumerable.Range(0, 1000).Select(_ => MathUtils.Random(3, 6)).ToHashSet();
        Assert.Equal([3, 4, 5], draws.Order());
        // Equal or reversed bounds return the first one instead of throwing; the last call needs
        // 64 bits.
        Assert.Equal((5, 0, 9, 4_000_000_000), (MathUtils.Random(5, 5), MathUtils.Random(0), MathUtils.Random(9, 2), MathUtils.Random(4_000_000_000, 4_000_000_001)));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.True(MathUtils.CanDo(9999u)));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.False(MathUtils.CanDo(-1.0)));
    }

    [Fact]
    public void Sequences_hold_each_number_once()
    {
        Assert.Equal([0, 1, 2, 3], MathUtils.RandomSequence(0, 4, 4).Order());
        // Asking for five of two numbers yields just the two.
        Assert.Equal([0, 1], MathUtils.RandomSequence(0, 2, 5).Order());
        Assert.Empty(MathUtils.RandomSequence(3, 3, 0));
        Assert.Empty(MathUtils.RandomRsequence(0, 12, 1));
    }

    [Fact]
    public void Heavy_places_are_chosen_more_often()
    {
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal(1, MathUtils.RandomByWeights([0, 5, 0])));
        Assert.Equal(0, MathUtils.RandomByWeights([]));
        Assert.Equal([0, 1], Enumerable.Range(0, 50).Select(_ => MathUtils.RandomByWeights([0, 0])).ToHashSet().Order());
        // Weight 1 of 4 should win about 1000 of 4000 draws; 150 either way leaves room for
        // chance.
        Assert.InRange(Enumerable.Range(0, 4000).Count(_ => MathUtils.RandomByWeights([1, 3]) == 0), 850, 1150);
    }

    [Fact]
    public void Growth()
    {
        Assert.Equal((133, 107, 500), (FormulaUtils.strength(100, 3, 1.1), FormulaUtils.strength(100, 10, 5), FormulaUtils.stregthCost(50, 6)));
    }
}
