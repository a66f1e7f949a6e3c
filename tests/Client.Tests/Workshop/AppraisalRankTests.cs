using com.game.module.Identify;
using PCustomDataType;

namespace Lanternvale.Tests.Workshop;

public sealed class AppraisalRankTests
{
    [Theory]
    [InlineData("332", "421")] // the sum of the colours
    [InlineData("422", "332")] // then the highest
    [InlineData("13", "31")] // then how often the highest so far was met
    public void Candidates_rank_by_their_colours(string better, string worse) => Assert.True(Of(better).Worth.CompareTo(Of(worse).Worth) > 0);

    private static EquipAppraiseArray Of(string colours) => new([.. colours.Select(static colour => new PEquipAppraise { color = (byte)(colour - '0') })], 0);
}
