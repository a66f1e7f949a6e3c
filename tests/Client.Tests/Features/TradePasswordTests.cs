/*
 * Pins down AuctionControl.encrypt: a character's code moves by seven times its index, up at odd
 * and down at even ones, with an underscore after it.
 */
using com.game.module.Auction;

namespace Lanternvale.Client.Tests;

public sealed class TradePasswordTests
{
    /// <summary>
    /// The ninth zero gives 48 - 56 = -8, so codes may turn negative.
    /// </summary>
    [Theory]
    [InlineData(null, "")]
    [InlineData("", "")]
    [InlineData("a", "97_")]
    [InlineData("aaaa", "97_104_83_118_")]
    [InlineData("000000000", "48_55_34_69_20_83_6_97_-8_")]
    public void Letters_are_moved_up_and_down_by_their_place(string? password, string sent) => Assert.Equal(sent, AuctionControl.encrypt(password));
}
