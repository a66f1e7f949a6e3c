/*
 * Compares the text keys found in code and tables with those of the language files, first for the
 * real project and then for single lines in a sample one.
 */
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Language;

namespace Lanternvale.Tests;

public sealed class TextKeyTests
{
    [Fact]
    public void The_language_has_every_key_that_the_game_uses()
    {
        var problems = KeyCheck.Problems(Content.Project).ToList();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    /// <summary>
    /// Only Bag_100 is known. Bag_{i}00 passes because that key fits its pattern, while Mail_{i}
    /// fits none and is reported as Mail_….
    /// </summary>
    [Theory]
    [InlineData("src/Client/A.cs", """Word("Bag_100", Word("Bag_2"), x ? "Bag_300" : "Guild.Cancel");""", "Bag_2 Bag_300 Guild.Cancel")]
    [InlineData("src/Client/A.cs", """GetWord($"Bag_{i}00") + GetWord($"Mail_{i}") + Word("Pos" + i);""", "Mail_… Pos…")]
    [InlineData("src/Client/A.cs", """Show("btn_act_122", "Vip_ch_1", "Version.txt", "Bag/Bag_200");""", "")]
    [InlineData("src/Client/A.cs", """Find("Item_001"); // no key""", "")]
    [InlineData("content/tables/SysNpcVo/bag.yaml", "1: { name: Bag_100, talk: [Bag_400] } # Bag_500", "Bag_400")]
    public void Keys_are_known_by_their_call_or_their_shape(string file, string line, string missing)
    {
        using var project = new SampleContent();
        project.Write("content/language/en/bag.txt", "Bag_100: known");
        project.Write(file, line);
        // The key is what stands between the first two quotes of the message.
        Assert.Equal(missing, string.Join(' ', KeyCheck.Problems(project.Input).Select(problem => problem.Text.Split('\'')[1])));
    }
}
