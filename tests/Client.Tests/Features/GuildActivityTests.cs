/*
 * Checks four small rules of the guild fights: the signs on a grade badge, the fill of a goal bar,
 * the harm of a cheered skill and the formation that belongs to each lair. All are worked out from
 * their arguments alone, with no Stage.
 */
using com.game.module.GuildBoss;
using com.game.module.GuildSlay;
using com.game.module.Melee;

namespace Lanternvale.Tests.Features;

public sealed class GuildActivityTests
{
    /// <summary>
    /// A badge has three places, and a dash stands for a null, meaning an empty place. Grades
    /// outside the table, such as 0 and 11, get the same sign three times.
    /// </summary>
    [Theory]
    [InlineData(1, "- gh_chuanshuo -")]
    [InlineData(3, "gh_chuanqi gh_chuanqi star03")]
    [InlineData(7, "star06 star03 star03")]
    [InlineData(8, "star08 star08 star08")]
    [InlineData(0, "gh_tiaozhan gh_tiaozhan gh_tiaozhan")]
    [InlineData(11, "gh_tiaozhan gh_tiaozhan gh_tiaozhan")]
    public void A_badge_shows_its_grade(byte grade, string signs) =>
        Assert.Equal(signs, string.Join(' ', GuildSlayMode.SignsOf(grade).Select(static sign => sign ?? "-")));

    /// <summary>
    /// The first stretch is shorter than the later ones. Its middle is 0.034 whether it runs from 0
    /// or from a start of 50. Then 250 lies halfway from 200 to 300 and adds 0.1465 to 0.361.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(50, 0, 0.034f)]
    [InlineData(75, 50, 0.034f)]
    [InlineData(200, 0, 0.361f)]
    [InlineData(250, 0, 0.5075f)]
    [InlineData(500, 0, 1)]
    public void A_bar_of_goals_fills_from_goal_to_goal(int points, int start, float share) =>
        Assert.Equal(share, PVPLuanDouMode.GetSBBarRate([100, 200, 300, 400, 500], points, start), 1e-4f);

    /// <summary>
    /// One cheer makes 5.5 out of 5, which has to become 6.
    /// </summary>
    [Theory]
    [InlineData(5u, 0, 5u)]
    [InlineData(5u, 1, 6u)]
    public void A_cheer_adds_a_tenth_and_halves_round_up(uint plain, int cheers, uint harm) => Assert.Equal(harm, GuildSlaySkillLogic.Cheered(plain, cheers));

    /// <summary>
    /// Lairs are the maps 92001 to 92005, numbered like their formations. Other maps fall back to
    /// the fifth, so the formation does not tell whether a map is a lair.
    /// </summary>
    [Theory]
    [InlineData(92000u, false, TrumpChoiceType.OnGuildBoss5)]
    [InlineData(92001u, true, TrumpChoiceType.OnGuildBoss1)]
    [InlineData(92004u, true, TrumpChoiceType.OnGuildBoss4)]
    [InlineData(92005u, true, TrumpChoiceType.OnGuildBoss5)]
    [InlineData(92006u, false, TrumpChoiceType.OnGuildBoss5)]
    public void Each_lair_has_its_formation(uint map, bool isLair, TrumpChoiceType formation)
    {
        var mode = new GuildBossMode();
        Assert.Equal((isLair, formation), (mode.IsGuildBossMap(map), mode.GetTrumpChoiceType(map)));
    }
}
