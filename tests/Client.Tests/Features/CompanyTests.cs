/*
 * Checks the star sign worked out from a birthday and the paging of the list of who grabbed from a
 * red packet. The sign is compared through its language key, which is why a Stage lives around
 * each case.
 */
using com.game.manager;
using com.game.module.Community;
using com.game.module.RedPackets;
using Lanternvale.Tests.Model;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class CompanyTests : IDisposable
{
    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Each sign is tried on its first day and the day before. Word 1400 runs over the new year,
    /// from 22 December to 19 January.
    /// </summary>
    [Theory]
    [InlineData(1, 19, 1400)]
    [InlineData(1, 20, 300)]
    [InlineData(2, 19, 300)]
    [InlineData(2, 20, 400)]
    [InlineData(10, 22, 1100)]
    [InlineData(12, 21, 1300)]
    [InlineData(12, 22, 1400)]
    public void A_sign_begins_on_its_day(int month, int day, int word) =>
        Assert.Equal(LanguageManager.GetWord($"CommunityView_{word}"), Profile.GetAtomFromBirthday((uint)(new DateTime(2001, month, day) - DateTime.UnixEpoch).TotalSeconds));

    /// <summary>Each page is written "packet.page", and holds one grabber of that name.</summary>
    [Theory]
    [InlineData("7.1 7.2", "7.1 7.2")]
    [InlineData("7.1 7.3", "7.1")]
    [InlineData("7.1 7.2 7.2", "7.1 7.2")]
    [InlineData("7.1 7.2 7.1", "7.1")]
    [InlineData("7.1 8.2", "8.2")]
    public void A_luck_list_takes_only_its_next_page(string pages, string held)
    {
        // A page is added only if it follows the last one of the same packet; gaps and repeats are
        // ignored. Page 1 starts the list afresh, and so does another packet, even when it arrives
        // with page 2.
        var luck = new LuckList();
        foreach (var page in pages.Split(' ')) luck.Take(uint.Parse(page[..1]), byte.Parse(page[2..]), 3, 0, 0, 0, [new PRecvPacketRole { name = page }]);
        Assert.Equal(held, string.Join(' ', luck.list.Select(static grabber => grabber.name)));
    }
}
