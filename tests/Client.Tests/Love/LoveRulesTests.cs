/*
 * Pins how a closeness between the rungs 100 and 400 becomes whole filled segments, zero below the
 * lower rung and three at the upper one.
 */
using com.game.module.Love;

namespace Lanternvale.Tests.Lovers;

public sealed class LoveRulesTests
{
    [Theory]
    [InlineData(50, 0)]
    [InlineData(199, 0)]
    [InlineData(200, 1)]
    [InlineData(250, 1)]
    [InlineData(399, 2)]
    [InlineData(400, 3)]
    public void A_bar_fills_in_thirds_between_two_rungs(int closeness, int segments) =>
        Assert.Equal(segments, LoveIntimateRewardView.FilledSegments(closeness, from: 100, to: 400));
}
