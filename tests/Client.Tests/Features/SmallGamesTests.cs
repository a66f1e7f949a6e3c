/*
 * Checks the rules behind four small games and a shuffle by plain calls, with no stage to set up
 * and no shared state to clear between tests.
 */
using com.game.module.Digger;
using com.game.module.Divination;
using com.game.module.Meditation;
using com.game.module.SurpriseChest;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class SmallGamesTests
{
    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void The_light_comes_to_rest_on_every_goal(int framesASecond)
    {
        for (var goal = 0; goal < DiggerView.Slots; goal++)
        {
            // The counter rises only while the light still moves, so for a light that rests it
            // equals the calls to Pass. Ten seconds' worth of frames is the ceiling that ends the
            // loop otherwise.
            var (light, frames) = (new RunningLight(DiggerView.Slots, goal), 0);
            while (!light.IsAtRest && frames++ < 10 * framesASecond) light.Pass(1f / framesASecond);
            Assert.Equal((true, goal), (light.IsAtRest, light.Lit));
            Assert.InRange((float)frames / framesASecond, 2, 7);
        }
    }

    /// <summary>
    /// Entries equal their own index, so finding 0 at the reported place proves that place, and
    /// sorting back to the input proves nothing was lost or doubled.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(18)]
    public void A_shuffle_tells_where_the_first_entry_has_gone(int count)
    {
        var entries = Enumerable.Range(0, count).ToList();
        var shuffled = com.game.utils.Shuffle.ByInsertion(entries, out var first);
        Assert.Equal(0, shuffled[first]);
        Assert.Equal(entries, shuffled.Order());
    }

    /// <summary>
    /// Finishing a chest rounds up per 600 seconds, so 601 costs 2. Meditation drops odd seconds
    /// first: 601 is 10 minutes and costs 1, 660 is 11 and costs 2.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(59, 1, 0)]
    [InlineData(600, 1, 1)]
    [InlineData(601, 2, 1)]
    [InlineData(660, 2, 2)]
    public void Chests_count_seconds_and_meditation_whole_minutes(uint seconds, uint hurrying, uint doubling) =>
        Assert.Equal((hurrying, doubling), (SurpriseChestMode.PriceOfFinishing(seconds), MeditationMode.PriceOf(seconds)));

    /// <summary>
    /// The longer name lets five entries in, which fits two rows apiece. The first of the input are
    /// kept and turned round, so 10 stands before 1.
    /// </summary>
    [Theory]
    [InlineData("Pear", 10)]
    [InlineData("Pickled pear", 5)]
    public void The_fortune_log_keeps_what_fits_into_ten_rows(string goods, int kept)
    {
        var log = Enumerable.Range(1, 12).Select(static n => new PDivineLog { roleName = "Wren", num = (uint)n });
        Assert.Equal(Enumerable.Range(1, kept).Reverse(), DivinationView.FittingLog(log, _ => goods).Select(static entry => (int)entry.num));
    }
}
