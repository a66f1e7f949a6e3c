using com.game.module.TeamDungeon;

namespace Lanternvale.Tests.Features;

public sealed class DungeonTests
{
    /// <summary>The limits are single-precision numbers, a hair above three tenths and one tenth.</summary>
    [Theory]
    [InlineData(5, 10, 4)]
    [InlineData(49, 100, 3)]
    [InlineData(3, 10, 2)]
    [InlineData(11, 100, 2)]
    [InlineData(1, 10, 1)]
    [InlineData(0, 0, 1)]
    public void A_grade_goes_by_the_share_of_the_damage(double damage, double total, int grade) => Assert.Equal(grade, TeamCopyTipsView.GetRate(damage, total));
}
