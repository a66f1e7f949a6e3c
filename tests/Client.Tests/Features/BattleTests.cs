/*
 * Checks how a sum of health is split into equal layers for a bar, and that the nodes taken by the
 * battle panels match the enum in content and order.
 */
using com.game.module.Battle;

namespace Lanternvale.Tests.Features;

public class BattleTests
{
    /// <summary>
    /// Five layers of 1000 hold 200 each. At 801 the fifth still has 1 of 200, or 0.005; at 800 it
    /// is gone, so Fill says 0 while FillToEdge shows the fourth as full.
    /// </summary>
    [Theory]
    [InlineData(1000, 5, 1000, 5, 1f, 1f)]
    [InlineData(1000, 5, 801, 5, 0.005f, 0.005f)]
    [InlineData(1000, 5, 800, 4, 0f, 1f)]
    [InlineData(1000, 5, 0, 0, 0f, 0f)]
    [InlineData(9, 4, 9, 3, 1f, 1f)] // layers of three: the fourth is never needed
    [InlineData(100, 0, 25, 1, 0.25f, 0.25f)] // a row without layers has one
    [InlineData(0, 3, 0, 0, 1f, 0f)]
    public void Health_is_cut_into_layers(ulong max, int count, ulong hp, int left, float fill, float fillToEdge)
    {
        var layers = new HpLayers(max, count);
        Assert.Equal((left, fill, fillToEdge), (layers.Left(hp), layers.Fill(hp), layers.FillToEdge(hp)));
    }

    [Fact]
    public void Every_panel_of_a_fight_is_hung_in() => Assert.Equal(Enum.GetValues<BattleNode>(), BattleNodes.Taken);
}
