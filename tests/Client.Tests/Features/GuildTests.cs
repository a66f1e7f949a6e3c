/*
 * Checks how the member list of the player's guild is collected from pages, how it is sorted, and
 * what one post may do to another. GuildMode is a shared instance that keeps the pages received so
 * far, so each case ends by clearing it along with the Stage.
 */
using com.game.module.Guild;
using Lanternvale.Tests.Model;
using PCustomDataType;
using Proto;
using static com.game.module.Guild.GuildPosition;

namespace Lanternvale.Tests.Features;

public sealed class GuildTests : IDisposable
{
    private const uint Own = 7;

    private readonly Stage _stage = new();
    private readonly GuildMode _mode = GuildMode.Instance;

    public void Dispose()
    {
        _stage.Dispose();
        _mode.Clear();
    }

    /// <summary>Page n holds the member 4 - n; the player is 1.</summary>
    [Theory]
    [InlineData("1 2", "3 2")]
    [InlineData("1 3", "3")]
    [InlineData("1 1 2 2", "3 2")]
    [InlineData("2 1", "3")] // asked for before the list was dropped
    [InlineData("1 2 3", "1 3 2")]
    public void Only_the_next_page_is_taken_and_the_player_stands_first(string pages, string members)
    {
        // The player and the message must name the same guild for the pages to land in OwnMembers.
        Stage.Me.guildId = Own;
        foreach (var page in pages.Split().Select(byte.Parse))
            _mode.SetGuildMembersList(new GuildMemberListMsg_31_7 { guildId = Own, page = page, sum = 3, list = [new() { id = 4u - page }] });
        // Page 3 right after page 1 is refused, and a repeated page adds nobody. With all three
        // pages the arrival order would be 3, 2, 1, but the player, 1, is moved to the front.
        Assert.Equal(members, string.Join(' ', _mode.OwnMembers!.list.Select(static member => member.id)));
    }

    [Fact]
    public void Members_sort_by_presence_then_post_with_ordinary_ones_last_then_level()
    {
        // A logout time of 0 means present, so the absent president comes last despite post and
        // level. An ordinary member at level 90 stands behind a trainee at 20, and the two
        // trainees are parted by level.
        List<PGuildMember> sorted = [Of(EliteMember, 10), Of(Trainee, 30), Of(Trainee, 20), Of(NormalMember, 90), Of(President, 99, awaySince: 5)];
        // Starting from the reverse order matters: the sort is stable, so a comparison that
        // wrongly called two members equal would leave them swapped and fail.
        Assert.Equal(sorted, Enumerable.Reverse(sorted).Order(Comparer<PGuildMember>.Create(_mode.SortGuildMember)));

        static PGuildMember Of(GuildPosition post, ushort level, uint awaySince = 0) => new() { position = (byte)post, lvl = level, lastLogoutTime = awaySince };
    }

    /// <summary>
    /// A vice president may lower an elite member but not raise him, as that would make an equal.
    /// Being higher is not enough by itself: an elite member has no rights over a trainee.
    /// </summary>
    [Theory]
    [InlineData(VicePresident, President, MemberRights.None)]
    [InlineData(VicePresident, VicePresident, MemberRights.None)]
    [InlineData(VicePresident, EliteMember, MemberRights.Reduce)]
    [InlineData(EliteMember, Trainee, MemberRights.None)]
    public void Nobody_reaches_up_or_makes_an_equal(GuildPosition me, GuildPosition other, MemberRights rights) =>
        Assert.Equal(rights, GuildRuleView.RightsOver(me, other));
}
