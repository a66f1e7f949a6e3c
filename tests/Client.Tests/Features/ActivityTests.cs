/*
 * Checks the lists and hint flags behind the windows for daily activities, ranks and achievements.
 * A Stage supplies the table rows, and each test feeds server messages to the modes and reads what
 * they would show. The modes are singletons, so they are cleared both before and after every test.
 */
using com.game.data;
using com.game.module.Achievements;
using com.game.module.Activities;
using com.game.module.Ranks;
using com.game.vo;
using Lanternvale.Tests.Model;
using PCustomDataType;

namespace Lanternvale.Tests.Features;

public sealed class ActivityTests : IDisposable
{
    /// <summary>
    /// Eighteen achievements of one group, all with the same type and subtype.
    /// </summary>
    private static readonly SysAchievementVo[] Ladder =
        [.. Enumerable.Range(1, 18).Select(static id => new SysAchievementVo { unikey = (uint)id, id = id, type = 1, subtype = 1 })];

    /// <summary>
    /// Field initialisers run before the constructor body, so the rows are in place when the modes
    /// are cleared there.
    /// </summary>
    private readonly Stage _stage = new(
    [
        new SysGuideLimitVo { unikey = 6, ID = 6, lvl = 60 }, new SysGuideLimitVo { unikey = 7, ID = 7, lvl = 55 }, new SysAchievementTitleVo { unikey = 1 },
        new SysGodStoneVo { unikey = 4, liveness = 50 }, Activity(1, order: 1), .. Ladder,
    ]);

    private static ExperienceMode Day => ExperienceMode.Instance;

    public ActivityTests()
    {
        ClearModes();
        MeVo.instance.Level = 50;
    }

    public void Dispose()
    {
        _stage.Dispose();
        ClearModes();
    }

    [Fact]
    public void What_runs_stands_first_and_what_is_finished_last()
    {
        SysDailyActivityVo[] rows =
        [
            Activity(1, order: 1), Activity(2, order: 2, hours: "noon", isLimit: 1), Activity(3, order: 3, hours: "noon"), Activity(4, order: 5),
            Activity(5, order: 4), Activity(6, order: 0), Activity(7, order: 0), Activity(8, order: 9),
        ];
        // Activity 1 has used both of its two turns and therefore goes last.
        Day.Infos[1] = new() { id = 1, count = 2 };
        Day.UpdateActBtn(8, true);

        // Activity 8 is running and leads in spite of its order 9. Activity 2 is bound to its
        // hours and not running, so only the finished one comes after it. Activities 6 and 7 are
        // equal but for their id, and the higher id goes first.
        Assert.Equal([8, 5, 4, 3, 7, 6, 2, 1], rows.Order(Comparer<SysDailyActivityVo>.Create(Day.SortCompare)).Select(static row => row.id));
    }

    [Theory]
    [InlineData(3, 49, false)]
    [InlineData(3, 50, true)]
    [InlineData(50, 9999, false)]
    public void The_stone_can_be_raised_at_the_next_levels_need(ushort level, uint points, bool can)
    {
        // A stone of level 3 is measured by the row of level 4, which needs 50 points. There is no
        // row for level 51, so at level 50 no number of points is enough.
        Day.UpdateStoneInfo(new() { id = level, value = points });

        Assert.Equal(can, Day.IsShowStoneTips);
    }

    [Fact]
    public void The_bubble_comes_once_in_a_login()
    {
        Assert.False(BubbleAt(69));
        Assert.True(BubbleAt(70));
        // Once switched off, the bubble must stay off when the check runs again at level 71.
        Day.ShowQiPao = false;
        Assert.False(BubbleAt(71));

        static bool BubbleAt(ushort level)
        {
            MeVo.instance.Level = level;
            Day.checkQiPqoTips();
            return Day.ShowQiPao;
        }
    }

    [Fact]
    public void Like_rewards_add_up_without_changing_the_offers()
    {
        List<PRewardFind> offers = [Offer(10, bind: 1), Offer(5, bind: 0), Offer(10, bind: 1)];

        // Goods are added up only if the binding agrees too: 10 + 10 bound make 20, and the 5
        // unbound stay separate.
        Assert.Equal([(20u, (byte)1), (5u, (byte)0)], FindBackView.Sum(offers).Select(static goods => (goods.count, goods.bind)));
        // The sum must be kept in an object of its own; adding to the first offer would make this
        // 20.
        Assert.Equal(10u, offers[0].reward[0].count);

        static PRewardFind Offer(uint count, byte bind) => new() { reward = [new() { id = 7, count = count, bind = bind }] };
    }

    [Fact]
    public void Only_the_next_page_is_appended()
    {
        var pages = new RankPages(RankMode.LEVEL, isNormal: true);

        // After page 1 only page 2 is accepted, so 3 is refused, and so is 2 when it comes a
        // second time. The pages are taken while the comparison runs, before Merged is read below.
        Assert.Equal([true, false, true, false], new byte[] { 1, 3, 2, 2 }.Select(page => pages.Take(new() { page = page, info = [new() { pos = page }] })));
        Assert.Equal([1, 2], pages.Merged!.info.Select(static entry => (int)entry.pos));
    }

    [Theory]
    [InlineData(new uint[] { 20001, 20024, 20032 }, new uint[] { 20001 }, new uint[] { 20024 }, true)]
    [InlineData(new uint[] { 20024 }, new uint[0], new uint[] { 20024 }, false)] // the first week's goals light no dot here
    [InlineData(new uint[] { 20002, 20002 }, new uint[] { 20002 }, new uint[] { 20002 }, true)]
    public void Contests_are_sorted_into_their_windows(uint[] sent, uint[] main, uint[] special, bool hasDot)
    {
        var ranks = RankMode.Instance;
        Assert.False(ranks.ShowRankTips);

        // 20032 enters neither window and only sets the flag for the marriage contest. 20002
        // belongs to both, and sending it twice still leaves one entry in each.
        ranks.OpenServerActivity(new() { list = [.. sent.Select(static id => new PRankActivity { rankType = id, state = 1, goalState = 1 })] });

        Assert.Equal(main, ranks.m_AcitivitysDic.Keys);
        Assert.Equal(special, ranks.m_AcitivitysDicSpecial.Keys);
        Assert.Equal((hasDot, sent.Contains(20032u)), (ranks.ShowRankTips, ranks.m_IsShowTopMarryActivity));
    }

    [Fact]
    public void A_group_lists_seven_achievements_and_all_that_were_claimed()
    {
        AchievementMode.Instance.UpdateInfo(new() { list = [new() { type = 1, subtype = 1, doList = [16, 17, 18], doneList = [1, 2, 3, 4, 5] }] });

        // The three in doList come first, and 6 to 9 fill them up to seven. The five already
        // claimed follow in addition, which makes twelve.
        Assert.Equal([16, 17, 18, 6, 7, 8, 9, 1, 2, 3, 4, 5], AchievementOverview.Listed(Ladder).Select(static row => row.id));
    }

    private static SysDailyActivityVo Activity(int id, int order, string hours = "0", uint isLimit = 0) =>
        new() { unikey = (uint)id, id = id, order = order, info = hours, is_limit = isLimit, limit = 2, each = 5 };

    private static void ClearModes()
    {
        Day.Clear();
        RankMode.Instance.Clear();
        AchievementMode.Instance.Clear();
    }
}
