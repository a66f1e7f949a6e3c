/*
 * Checks the table of shortest roads between maps. A key reads from_to, and its road lists the
 * maps to pass, without the start but with the destination.
 */
using com.game.data;

namespace Lanternvale.Tests.Data;

public class RoadLinkTests
{
    [Theory]
    [InlineData("10000_10001", "10001")]
    [InlineData("10001_10000", "10000")]
    [InlineData("10000_10005", "10001 10005")]
    [InlineData("10000_11036", "10002 11001 11021 11028 11036")]
    [InlineData("11004_11007", "10003 10000 10004 11007")]
    [InlineData("11036_11013", "11028 11021 11001 10002 10000 10001 10005 11013")]
    [InlineData("99999_11036", "10000 10002 11001 11021 11028 11036")]
    [InlineData("60009_60008", "60008")]
    public void Roads_pass_the_fewest_maps(string key, string road) =>
        Assert.Equal(road, string.Join(' ', RoadLinkData.GetRoadLinks()[key]));

    [Fact]
    public void There_is_a_road_for_every_pair_and_no_way_back_from_the_one_way_links()
    {
        var roads = RoadLinkData.GetRoadLinks();
        // The second number adds up the lengths of all roads, so one longer detour changes it even
        // if no road is missing.
        Assert.Equal((577, 2253), (roads.Count, roads.Values.Sum(road => road.Count)));
        // Nothing leads to 99999 or 60009, and nothing leaves 60008.
        Assert.DoesNotContain(roads.Keys, key => key.EndsWith("_99999") || key.EndsWith("_60009") || key.StartsWith("60008"));
    }
}
