/*
 * Checks the sums, hints and time rules of things that are raised by stages and stars. The sums
 * run on two small stages built by StageOf, with pill, skill and equipment rows supplied by
 * _stage. Other tests send messages to the shared GuardSpriteMode and read back what it wears or
 * hints at, so Dispose must clear the shared modes before the next test.
 */
using com.game.consts;
using com.game.data;
using com.game.module.Advance;
using com.game.module.Goods;
using com.game.module.GuardSprite;
using com.game.module.Wings;
using com.game.utils;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public sealed class TrackTests : IDisposable
{
    /// <summary>
    /// A midnight in UTC, in Unix seconds and a whole multiple of Day, so adding half a day lands
    /// on noon.
    /// </summary>
    private const long NewYear = 1_767_225_600, Day = 86_400;
    private const int Talent = 500, Growth = 501;

    /// <summary>
    /// Second has one star only, so its first step has to be measured from the last star of First.
    /// </summary>
    private static readonly TrackStage First = StageOf(1, [[[33, 100], [8, 10]], [[33, 180], [8, 30]]]), Second = StageOf(2, [[[33, 280], [8, 40]]]);

    private readonly Stage _stage = new(
        new SysItemVo { unikey = Talent, attr = "[[1,20]]" }, new SysItemVo { unikey = Growth, attr = "[5000]" },
        new SysSkillBaseVo { unikey = 7, key = 8, value = 5 },
        new SysGuardAdvance { unikey = 1, level = 1, att = [], aptitude_max = [], grow_max = [] },
        new SysGuardAdvance { unikey = 2, level = 2, att = [], aptitude_max = [Talent, 5], grow_max = [] },
        new SysEquipVo { unikey = 43301, extra_attr = [[33, 0, 500]] }, new SysEquipVo { unikey = 43201, def_p = 120, att_p_max = 9, extra_attr = [] });

    public void Dispose()
    {
        _stage.Dispose();
        // These instances outlive a test; a pill left in CountDic or a piece still worn would
        // change the next one.
        GuardSpriteMode.Existing?.Clear();
        GoodsMode.Existing?.Clear();
        WingMode.Existing?.Clear();
    }

    [Fact]
    public void Talent_and_growth_add_to_the_star()
    {
        // Ten talent at 20 each give 200 health, and 300 growth at 100 each give 30 000; attack
        // comes from the second star alone.
        var total = TrackSum.Total(First, TrackState.First with { Star = 2, Talent = 10, Grow = 300 }, []);
        Assert.Equal((180, 200 + 30_000), (total[PropertyConst.att_max], total[PropertyConst.hp]));
    }

    /// <summary>
    /// A wish of 50 out of 200 brings a quarter of the step. For stage 2 the step is 280 − 180 =
    /// 100 attack and 40 − 30 = 10 armour, hence 25 and 2.5, which comes out as 2.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 25, 2)] // of the whole first star
    [InlineData(1, 2, 20, 5)]
    [InlineData(2, 1, 25, 2)] // from the last star of the stage below
    public void The_wish_value_brings_its_share_of_the_last_step(int stage, int star, uint attack, uint armour) =>
        Assert.Equal([attack, armour], TrackSum.Gains(stage == 1 ? First : Second, stage == 1 ? null : First, star, wish: 50));

    [Fact]
    public void The_skill_of_the_next_stage_raises_only_its_own_attribute() =>
        Assert.Equal([280 + 500, 40 + 5], TrackSum.ByPlace(Second with { Skills = [1, 7] }, First, TrackState.First, [Piece(1, 43301, pos: 4)], isAhead: true));

    [Fact]
    public void Every_piece_of_a_message_is_worn_or_taken_off()
    {
        var mode = GuardSpriteMode.Instance;
        mode.UpdataWingEquip([Piece(1, 43201, pos: 3)]);
        // Piece 3 takes place 3 from piece 1, so armour stays 120 instead of doubling. Three stars
        // raise the extra 500 to 800, while five stars leave the basic 120 as it is.
        mode.UpdataWingEquip([Piece(2, 43301, pos: 4, star: 3), Piece(3, 43201, pos: 3, star: 5)]);
        Assert.Equal(new() { [PropertyConst.att_max] = 800, [PropertyConst.def_p] = 120 }, mode.AllAttr());
        mode.RemoveEquipInfo([2, 3]);
        Assert.Empty(mode.Worn);
    }

    [Fact]
    public void The_dot_follows_the_record_even_if_the_bag_has_not_changed_since()
    {
        GoodsMode.Instance.CountDic[Talent] = 1;
        var mode = GuardSpriteMode.Instance;
        mode.UpdateGuardinfoMsg(new() { lvl = 2, talent = 4 });
        Assert.True(mode.ShowTips);
        // Talent reaches the limit of 5 in the row of level 2. The bag is untouched, so the hint
        // must be worked out again from the record alone.
        mode.UpdateGuardinfoMsg(new() { lvl = 2, talent = 5 });
        Assert.False(mode.ShowTips);
    }

    /// <summary>
    /// The third case lies exactly 365 days back, which a comparison of the day within the year
    /// would take for today. Zero, with nothing offered yet, is not free.
    /// </summary>
    [Theory]
    [InlineData(NewYear + Day / 2, NewYear + Day / 2 - 60, false)]
    [InlineData(NewYear + Day / 2, NewYear - Day / 2, true)]
    [InlineData(NewYear + Day / 2, NewYear + Day / 2 - 365 * Day, true)]
    [InlineData(NewYear + Day / 2, 0, false)]
    public void Waking_is_free_on_any_later_day(long now, long offered, bool isFree) => Assert.Equal(isFree, TimeUtil.IsLaterDay(now, (uint)offered));

    /// <summary>
    /// Hours run on past 24 instead of turning into days: 90 180 seconds are 25 hours and 3
    /// minutes.
    /// </summary>
    [Theory]
    [InlineData(59, "00：00：59[-]")]
    [InlineData(25 * 3600 + 180, "25：03：00[-]")]
    [InlineData(0, "")]
    public void The_countdown_keeps_whole_days(int seconds, string text) => Assert.Equal(text, AdvancewishvaluetipsView.TimeLeft(seconds));

    [Fact]
    public void An_empty_record_of_the_old_wings_owns_nothing() =>
        Assert.Equal((0, 0u, 0, false), (WingMode.Instance.Level, WingMode.Instance.Present, WingMode.Instance.GetGrowWingCount(), WingMode.Instance.FindOwnWingAll(43201)));

    private static PGoods Piece(uint id, uint kind, byte pos, byte star = 0) => new() { id = id, goodsId = kind, pos = pos, star = star };

    private static TrackStage StageOf(int level, uint[][][] stars) =>
        new(level, "", 1, stars, [200, 200], [], false, []) { TalentPill = [Talent, 99], GrowthPill = [Growth, 999] };
}
