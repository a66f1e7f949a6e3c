/*
 * Checks that StageSum adds up star, pills, pieces and wish for one fixed stage and state, with
 * the item rows in _stage giving what a pill is worth.
 */
using com.game.consts;
using com.game.data;
using com.game.module.Advance;

namespace Lanternvale.Tests.Model;

public sealed class StageSumTests : IDisposable
{
    private const int Talent = 500, Growth = 501;

    /// <summary>
    /// Stars count from one: star 2 in the state reads the second row here, so health starts from
    /// 900 and not 500.
    /// </summary>
    private static readonly TrackStage Third = new(3, "", 1, [[[1, 500], [20, 300], [25, 500]], [[1, 900], [20, 900], [25, 900]]], [10, 10], [], false, [])
    {
        TalentPill = [Talent, 99], GrowthPill = [Growth, 99],
    };

    /// <summary>
    /// Attribute 20 stands twice in the talent row, so both pairs must count: 20 × 1 + 20 × 2 = 60.
    /// </summary>
    private readonly Stage _stage = new(new SysItemVo { unikey = Talent, attr = "[[1,10],[20,1],[20,2]]" }, new SysItemVo { unikey = Growth, attr = "[5000]" });

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(PropertyConst.hp, 1500)] // the second star's 900, 200 of talent and 400 of growth
    [InlineData(PropertyConst.hurt, 1130)] // both pairs of the pill, and the wish
    [InlineData(PropertyConst.ratio_thunder, 3000)]
    [InlineData(PropertyConst.ratio_fire_wall, 2000)]
    [InlineData(PropertyConst.def_p, 7)]
    public void A_companion_counts_the_star_reached_pills_pieces_and_the_wish(PropertyConst attribute, int expected) =>
        Assert.Equal(expected, Sum().WithWish(Third, 50)[attribute]);

    [Fact]
    public void The_rows_leave_the_wish_out() => Assert.Equal(["1500", "1080"], Sum().Rows(Third)[..2]);

    private static Dictionary<PropertyConst, int> Sum() => StageSum.Of(
        Third, Third, new(3, 2, Talent: 20, Grow: 4, Wish: 50, 0, []), [new(PropertyConst.ratio_thunder, 100), new(PropertyConst.def_p, 7)]);
}
