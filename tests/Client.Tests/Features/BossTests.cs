/*
 * Checks the timetable of returning bosses, the claims a bet leaves open, and how two boss lists
 * absorb news from the server. The schedule and the claims are plain functions of their input; the
 * list tests make a mode of their own and feed it several messages in turn, so the order of those
 * messages is part of what is tested.
 */
using com.game.module.CrossBoss;
using com.game.module.SummonedBoss;
using com.game.module.WildBoss;

namespace Lanternvale.Tests.Features;

public class BossTests
{
    /// <summary>
    /// Slots are counted from the first hour in steps of the given minutes, so 90 from 10:00
    /// reaches 20:30. Standing exactly on a slot yields the next one. The result is in seconds
    /// since today's midnight, and tomorrow at ten is therefore 34 hours, written 1.10:00.
    /// </summary>
    [Theory]
    [InlineData(10, 22, 60, "08:15:00", "10:00")]
    [InlineData(10, 22, 60, "09:59:59", "10:00")]
    [InlineData(10, 22, 60, "10:00:00", "11:00")]
    [InlineData(10, 22, 90, "20:00:00", "20:30")]
    [InlineData(10, 22, 60, "21:30:00", "1.10:00")] // never in the last hour
    [InlineData(10, 22, 90, "22:30:00", "1.10:00")] // and tomorrow on the hour
    [InlineData(0, 24, 30, "00:10:00", "00:30")]
    [InlineData(0, 24, 30, "23:45:00", "1.00:00")]
    public void A_boss_returns_by_its_hours(int first, int last, int minutes, string now, string next) =>
        Assert.Equal(TimeSpan.Parse(next), TimeSpan.FromSeconds(BossSchedule.Next([first, last, minutes], (int)TimeSpan.Parse(now).TotalSeconds)));

    /// <summary>
    /// The claimed byte works as two flags: 1 for the prize, 2 for the comfort, 3 for both. A prize
    /// needs the right boss among the chosen; comfort needs at least one wrong choice, so three
    /// bets with one right earn both.
    /// </summary>
    [Theory]
    [InlineData(3, true, 0, true, true)]
    [InlineData(1, true, 0, true, false)]
    [InlineData(1, false, 0, false, true)]
    [InlineData(3, true, 1, false, true)]
    [InlineData(1, true, 1, false, false)]
    [InlineData(3, true, 2, true, false)]
    [InlineData(3, false, 2, false, false)]
    [InlineData(3, true, 3, false, false)]
    public void A_bet_offers_what_it_has_earned_and_is_not_claimed_yet(int chosen, bool isRight, byte claimed, bool prize, bool comfort)
    {
        // The chosen bosses are 1 up to the count, so a born boss of 1 is a hit and 9 is always a
        // miss.
        var claims = BetPrize.Claims(new()
        {
            bossState = (byte)BossStateType.Over, betRate = 2, rewardState = claimed, bornBoss = isRight ? 1u : 9,
            betBoss = [.. Enumerable.Range(1, chosen).Select(static id => (uint)id)],
        });
        Assert.Equal((prize, comfort), (claims.Win != null, claims.Comfort != null));
    }

    [Fact]
    public void A_boss_followed_twice_is_dropped_at_once()
    {
        var mode = new WildBossMode();
        // Were the second Follow to add the id again, one Unfollow could leave a copy behind.
        foreach (var type in (byte[])[WildBossMode.Follow, WildBossMode.Follow, WildBossMode.Unfollow]) mode.UpdateFieldBossFollowMsg(new() { id = 4, type = type });
        Assert.Empty(mode.FieldBossFollowList);
    }

    [Fact]
    public void Bosses_abroad_keep_their_places_and_new_ones_come_last()
    {
        var mode = new CrossServerBossMode();
        // The first list is sorted by id into 2, 5, 9. In the next message boss 2 is updated where
        // it stands, and 7 goes to the end although it is smaller than 9.
        mode.UpdateBossInfo([new() { id = 5 }, new() { id = 2 }, new() { id = 9 }]);
        mode.UpdateBossInfo([new() { id = 7 }, new() { id = 2, state = 1 }]);
        Assert.Equal([(2u, 1), (5u, 0), (9u, 0), (7u, 0)], mode.BossInfoList.Values.Select(static boss => (boss.id, (int)boss.state)));
    }
}
