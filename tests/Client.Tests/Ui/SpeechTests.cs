/*
 * Checks that a moment's number leads to the command and voice of one hero, or to null where there
 * is none, and that a command that has run is not ready again for about a minute.
 */
using com.game.manager;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public class SpeechTests
{
    [Theory]
    [InlineData(0, null, null)]
    [InlineData(13, typeof(MagicWinCommand), "Magic")]
    [InlineData(14, typeof(AssassinEnterCopyCommand), "Assassin")]
    [InlineData(30, null, null)]
    public void Each_hero_has_lines_of_its_own(int moment, Type? command, string? voice)
    {
        var made = SpeechFactory.GetSpeechComand(moment);
        Assert.Equal((command, voice), (made?.GetType(), made?.roleType));
    }

    [Fact]
    public void After_a_line_a_hero_keeps_quiet_for_a_while()
    {
        using var game = new Game();
        var cycle = new MagicNormalSkillCycleCommand();
        Assert.True(cycle.ConditionMatched());
        cycle.Run();
        game.Pass(59);
        Assert.False(cycle.ConditionMatched());
        // Makes 61 seconds in all, so the pause ends between 59 and 61.
        game.Pass(2);
        Assert.True(cycle.ConditionMatched());
    }
}
