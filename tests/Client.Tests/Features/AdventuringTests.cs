/*
 * Checks the rounding, paging and list rules of the trials, the red tower, the guarded hearth and
 * the star war. The modes are reached through static instances, so what one test leaves in them
 * would be there for the next. The test framework builds a fresh object for each case: the field
 * first sets up a Stage with four price rows, and Dispose then takes it down and clears the modes.
 */
using com.game.data;
using com.game.module.Defence;
using com.game.module.FiveRefine;
using com.game.module.RedTower;
using com.game.module.StarWar;
using Lanternvale.Tests.Model;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class AdventuringTests : IDisposable
{
    private readonly Stage _stage = new(Price(4702, 4), Price(4703, 3), Price(4750, 1000), Price(4751, 1000));

    public void Dispose()
    {
        // Existing is read with a null check because a case need not have touched all four modes.
        _stage.Dispose();
        GuardMode.Existing?.Clear();
        FiveRefineMode.Existing?.Clear();
        RedTowerMode.Existing?.Clear();
        StarWarMode.Existing?.Clear();
    }

    /// <summary>
    /// At 1000 to the diamond, 2500 is 2.5 and becomes 2, while 3500 is 3.5 and becomes 4, together
    /// 6. Exp and gold are rounded apart: two times 2500 gives 4 and not 5. Without gold the whole
    /// price is 0, even though the exp alone would come to 2.
    /// </summary>
    [Theory]
    [InlineData(2500, 3500, 6)]
    [InlineData(2500, 2500, 4)]
    [InlineData(2500, 0, 0)]
    public void The_red_tower_rounds_halves_to_even(uint exp, uint gold, ulong price) => Assert.Equal(price, RedTowerMode.Instance.GetDoubleRewardPirce(exp, gold));

    [Fact]
    public void The_trials_round_halves_up()
    {
        // The two counts make 26, and 26 / 4 = 6.5 has to become 7. The sweep below divides by 3,
        // so its 15 gives exactly 5.
        Assert.Equal(7u, FiveRefineRewardView.PriceOfDouble([new() { count = 20 }, new() { count = 6 }]));
        Assert.Equal(5, FiveRefineMode.Instance.GetDoubleSweepPirce(15));
    }

    [Fact]
    public void Asking_about_a_trial_does_not_put_the_player_into_one()
    {
        // The query has to stay free of side effects: it knows the map, yet the flag that the
        // player is inside a trial remains unset.
        Assert.True(FiveRefineMode.Instance.IsStrenStoneMap(93003));
        Assert.False(FiveRefineMode.Instance.isFiveRedinr);
    }

    /// <summary>
    /// Quality alone does not settle the harm: quality 3 costs 3 for kind 710003 but 5 for 710099,
    /// while at quality 1 both cost 1.
    /// </summary>
    [Theory]
    [InlineData(710001, 1, 1)]
    [InlineData(710003, 3, 3)]
    [InlineData(710099, 3, 5)]
    [InlineData(710099, 1, 1)]
    public void Who_gets_through_harms_the_hearth_by_its_rank(int kind, int quality, int harm) => Assert.Equal(harm, GuardMode.HarmOf(kind, quality));

    [Fact]
    public void Nobody_harms_a_hearth_that_has_not_loaded()
    {
        // By the cases above this monster would cost 5, so only the missing hearth keeps the end
        // from being declared.
        GuardMode.Instance.MonsterRunEnd(710099, 3);
        Assert.False(GuardMode.Instance.theEnd);
    }

    /// <summary>
    /// Page 2 is added after a full page of six, giving 12, but refused after a page of five. Page
    /// 1 sent again leaves six instead of adding to them.
    /// </summary>
    [Theory]
    [InlineData(6, 2, 12)]
    [InlineData(5, 2, 5)]
    [InlineData(6, 1, 6)]
    public void A_page_of_helpers_counts_only_if_it_follows_on(int onTheFirst, byte next, int known)
    {
        GuardMode.Instance.UpdateGuardTeammateInfo(1, 2, Helpers(1, onTheFirst));
        GuardMode.Instance.UpdateGuardTeammateInfo(next, 2, Helpers(7, 6));
        Assert.Equal(known, GuardMode.Instance.allTeammates.Count);
    }

    [Fact]
    public void A_slot_lists_its_own_choice_first_and_never_another_slots()
    {
        var mode = GuardMode.Instance;
        mode.UpdateGuardTeammateInfo(1, 1, Helpers(1, 4));
        // Helper 3 is the choice of slot 0 and moves to the front. Helper 1 belongs to slot 1 and
        // drops out, which leaves 2 and 4 in their old order.
        mode.selectTeammates[0] = mode.GetDefendInfo(3);
        mode.selectTeammates[1] = mode.GetDefendInfo(1);
        Assert.Equal([3ul, 2, 4], mode.GetCanFights(0).Select(static mate => mate.roleId));
    }

    [Fact]
    public void News_of_the_star_wars_tasks_replace_the_old_and_keep_the_order()
    {
        StarWarMode.Instance.UpdateTask([new() { taskId = 4 }, new() { taskId = 2 }]);
        // Task 4 takes its new num, task 2 survives although this message omits it, and task 3 is
        // sorted in between by its id.
        StarWarMode.Instance.UpdateTask([new() { taskId = 4, num = 1 }, new() { taskId = 3 }]);
        Assert.Equal([(2, 0), (3, 0), (4, 1)], StarWarMode.Instance.Tasks!.Select(static task => ((int)task.taskId, (int)task.num)));
    }

    private static SysPriceVo Price(uint row, uint diamonds) => new() { unikey = row, diam = [diamonds] };

    private static List<PDefendTeammate> Helpers(int first, int count) => [.. Enumerable.Range(first, count).Select(static id => new PDefendTeammate { roleId = (ulong)id })];
}
