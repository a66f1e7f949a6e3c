/*
 * Checks the rules of the guild games: swiping and fusing gems, the prize wheel, the siege and the
 * shared breakfast. Nearly all cases put plain values into one function. The wheel is the
 * exception: it must be started and then ticked until it reports its end, and the tests watch its
 * Index to see when it moves.
 */
using com.game.module.GemGame;
using com.game.module.Kitchen;
using com.game.module.ResourceFight;
using com.game.module.Siege;
using com.game.vo;

namespace Lanternvale.Tests.Features;

public sealed class FactionTests
{
    /// <summary>
    /// The four sectors are not equal. Right begins on the upper right diagonal and reaches far
    /// below the horizontal, so (0.3, -1) still belongs to it. The upper left diagonal counts as
    /// Up, the lower left one as Left.
    /// </summary>
    [Theory]
    [InlineData(0, 1, Swipe.Up)]
    [InlineData(-1, 1, Swipe.Up)]
    [InlineData(1, 1, Swipe.Right)]
    [InlineData(0.3f, -1, Swipe.Right)]
    [InlineData(0, -1, Swipe.Down)]
    [InlineData(-1, -1, Swipe.Left)]
    [InlineData(-0.94f, -0.34f, Swipe.Left)]
    public void A_drag_is_read_with_uneven_bounds(float right, float up, Swipe way) => Assert.Equal(way, GemBoard.CacheAngel(new(right * 100, up * 100)));

    /// <summary>
    /// The board is four cells wide and read row by row, with 0 for an empty cell. Gems nearest the
    /// target edge go first, and those that stay put are listed too. A fused gem is closed to
    /// others: 1111 gives two pairs, not one gem. Cells beyond the end of a short board are empty,
    /// so in the downward case gems fall to cell 12.
    /// </summary>
    [Theory]
    [InlineData("1120", Swipe.Left, "0>0 1>0 2>1")]
    [InlineData("1111", Swipe.Left, "0>0 1>0 2>1 3>1")]
    [InlineData("2023", Swipe.Left, "0>0 2>0 3>1")]
    [InlineData("0111", Swipe.Right, "3>3 2>3 1>2")]
    [InlineData("10001002", Swipe.Down, "4>12 0>12 7>15")]
    [InlineData("00000300", Swipe.Up, "5>1")]
    public void Gems_slide_and_fuse_once(string board, Swipe way, string landings) =>
        Assert.Equal(landings, string.Join(' ', GemBoard.Landings([.. board.Select(static level => (byte)(level - '0'))], way).Select(static gem => $"{gem.From}>{gem.To}")));

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(11)]
    public void The_wheel_runs_fast_then_slows_over_eight_slots_and_stops_on_the_prize(int prize)
    {
        var (wheel, ticks) = (new PrizeWheel(12), new List<int>());
        wheel.Start(prize);
        for (var tick = 1; !wheel.IsEnd; tick++)
        {
            var before = wheel.Index;
            wheel.Tick();
            if (wheel.Index != before) ticks.Add(tick);
        }
        Assert.Equal(prize, wheel.Index);
        // The ninth move from the end is the last fast one. Its tick depends on the prize, and the
        // range of twelve ticks allows for one lap of the twelve slots.
        Assert.InRange(ticks[^9], 51, 62);
        // Each number is the count of idle ticks between two moves, so the wheel visibly brakes
        // over its last eight.
        Assert.Equal([1, 2, 2, 3, 3, 4, 4, 5], ticks.Zip(ticks.Skip(1), static (last, next) => next - last - 1).TakeLast(8));
    }

    [Fact]
    public void A_wheel_that_is_stopped_early_still_makes_eight_slow_moves()
    {
        var (wheel, moves) = (new PrizeWheel(12), 0);
        wheel.Start(2);
        wheel.BeginSlow();
        // Counting begins from slot 0. Slot 2 is too near for eight slow moves, so the wheel goes
        // a lap further: 12 + 2 = 14.
        for (var before = 0; !wheel.IsEnd; before = wheel.Index)
        {
            wheel.Tick();
            if (wheel.Index != before) moves++;
        }
        Assert.Equal((2, 14), (wheel.Index, moves));
    }

    /// <summary>
    /// Five seconds, and half a second more for each whole tenth that the flag has lost: at 0.55
    /// that is four tenths, or 7 seconds.
    /// </summary>
    [Theory]
    [InlineData(1, 5)]
    [InlineData(0.55f, 7)]
    [InlineData(0.01f, 9.5f)]
    [InlineData(0, 10)]
    public void A_torn_flag_keeps_its_defenders_down(float flag, float seconds) => Assert.Equal(seconds, SiegeMode.ReviveSeconds(flag));

    /// <summary>
    /// Missing health is counted in tenths and rounded up, so 65 of 100 needs 7. A full value of 0
    /// must not be divided by and counts as wholly broken.
    /// </summary>
    [Theory]
    [InlineData(35, 100, 7)]
    [InlineData(70, 100, 3)]
    [InlineData(100, 100, 0)]
    [InlineData(0, 0, 10)]
    public void A_badge_mends_a_tenth(uint hp, uint full, uint badges) => Assert.Equal(badges, SiegeConfirmView.BadgesToMend(hp, full));

    /// <summary>
    /// The siege begins at 20:00. From 21:30 the wait runs to the next day, and an hour is left out
    /// when there is none.
    /// </summary>
    [Theory]
    [InlineData(19, 5, "55")]
    [InlineData(18, 57, "1 03")]
    [InlineData(18, 0, "2 00")]
    [InlineData(21, 30, "22 30")]
    public void The_wait_is_counted_to_the_next_evening(int hour, int minute, string figures)
    {
        // Word keys are removed whole, since their own digits would otherwise pass for figures of
        // the time.
        var words = System.Text.RegularExpressions.Regex.Replace(SiegeMode.TimeUntilSiege(new(2026, 1, 1, hour, minute, 0)), @"SiegeMode_\d00|\D", " ");
        Assert.Equal(figures, string.Join(' ', words.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
    }

    [Fact]
    public void Who_has_no_guild_neither_holds_an_empty_castle_nor_takes_a_side()
    {
        var siege = new SiegeMode();
        MeVo.instance.guildName = "";
        siege.UpdateSiegeInfo(new() { list = [new() { camp = SiegeMode.Defenders, guildName = "" }] });
        Assert.False(siege.IsHolder(""));
        Assert.Equal(SiegeMode.Onlookers, siege.status);
    }

    /// <summary>
    /// Nobody booked means 0.0%, even if two came, so there is no division by zero.
    /// </summary>
    [Theory]
    [InlineData(40, 10, "25.0%")]
    [InlineData(7, 3, "42.9%")]
    [InlineData(0, 0, "0.0%")]
    [InlineData(0, 2, "0.0%")]
    public void A_table_shows_how_many_got_up(ushort booked, ushort came, string share) =>
        Assert.Equal(share, BreakfastView.ShareOf(new() { orderNum = booked, signNum = came }));
}
