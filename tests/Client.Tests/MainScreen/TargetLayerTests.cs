/*
 * Pins which two colours a layered health bar shows: the layer now being emptied in front, and the
 * next one behind it, or none at the last layer.
 */
using com.game.module.Battle;
using com.game.module.main;

namespace Lanternvale.Tests.MainScreen;

public class TargetLayerTests
{
    /// <summary>
    /// Five layers of 1000 hold 200 each, so 801 is still in the fifth, while 800 has used it up
    /// and moves on.
    /// </summary>
    [Theory]
    [InlineData(5, 1000, "hp4", "hp6")]
    [InlineData(5, 801, "hp4", "hp6")]
    [InlineData(5, 800, "hp6", "hp3")]
    [InlineData(5, 150, "hp8", null)]
    [InlineData(5, 0, "hp8", null)]
    [InlineData(7, 1000, "hp8", "hp4")]
    [InlineData(1, 1000, "hp8", null)]
    [InlineData(0, 500, "hp8", null)]
    public void A_layer_shows_its_colour_over_that_of_the_next(int layers, ulong health, string front, string? behind) =>
        Assert.Equal((front, behind), LayerColours.Of(new HpLayers(1000, layers).Left(health), layers));
}
