/*
 * Checks the rules of the workshop against the real tables: strengthening, refining, gems,
 * polishing and medicine. The constructor opens the game, loads the tables and gives the shared
 * player level 100, gold and one worn pole. Each test then changes the place or the bag and asks
 * the mode objects, which read that shared state, whether to show a dot, an arrow or a bubble, or
 * what a step costs.
 */
using com.game.consts;
using com.game.module.Gems;
using com.game.module.Goods;
using com.game.module.Medicine;
using com.game.module.Polish;
using com.game.module.Refine;
using com.game.module.Role;
using com.game.module.Strengthen;
using com.game.module.Workshop;
using com.game.vo;
using Lanternvale.Tests.Data;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Ui;
using PCustomDataType;

namespace Lanternvale.Tests.Workshop;

public sealed class WorkshopRulesTests : IDisposable
{
    private const uint
        Pole = 20003,
        Whetstone = 100001,
        Dust = 113758,
        SunStone = 100095,
        Cloth = 100012,
        Seal = 100013,
        PepperPill = 100254;

    private readonly Game _game = Screen.Open();
    private readonly PEquipPos _place = new() { pos = 1 };
    /// <summary>
    /// Has the same pos as _place, which makes it the item worn there.
    /// </summary>
    private readonly PGoods _pole = new() { id = 99, goodsId = Pole, pos = 1, count = 1, equip = [new() { pos = 1 }] };

    public WorkshopRulesTests()
    {
        RealTables.Load();
        MeVo.instance.Level = 100;
        MeVo.instance.gold = 2_000_000;
        RoleMode.Instance.equipPos.Add(_place);
        RoleMode.Instance.equipList.Add(_pole);
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(499_999, 5, false, true)]
    [InlineData(500_000, 5, true, true)]
    [InlineData(500_000, 0, true, false)]
    public void The_hub_wants_gold_to_spare_and_the_arrow_wants_stones(ulong gold, int stones, bool dot, bool arrow)
    {
        MeVo.instance.gold = gold;
        Carry(Whetstone, stones);
        Assert.Equal((dot, arrow), (AlchemyMode.Instance.StrenShowTip, AlchemyMode.Instance.GetPartsUpTipShow(_pole, _place)));
    }

    [Theory]
    [InlineData(149, 0, false, true)]
    [InlineData(150, 0, true, true)]
    [InlineData(150, 1, false, true)]
    [InlineData(160, 1, false, false)]
    public void A_grade_ends_at_150_and_the_table_at_its_last_row(ushort level, byte grade, bool breaksThrough, bool costs)
    {
        _place.stren = level;
        _place.grade = grade;
        Assert.Equal((breaksThrough, costs), (StrengthenMode.Instance.IsUp(_place), StrengthenMode.Instance.GetStrenGoldCost(_pole, _place) > 0));
    }

    [Theory]
    [InlineData(4, 0, 100, 4, true, true)]
    [InlineData(5, 0, 100, 5, true, false)]
    [InlineData(12, 0, 100, 12, true, false)]
    [InlineData(12, 0, 59, 12, false, false)]
    [InlineData(24, 1, 100, 12, false, false)]
    public void The_bubble_only_invites_to_the_first_stars(ushort stars, byte grade, int level, int lit, bool dot, bool bubble)
    {
        _place.refine = stars;
        _place.refineGrade = grade;
        MeVo.instance.Level = level;
        Carry(Dust, 99);
        Carry(SunStone, 1);
        Assert.Equal((lit, dot, bubble), (RefineMode.LitStars(_place), AlchemyMode.Instance.CheckEquiptRefineShowTip(_place), AlchemyMode.Instance.CheckEquiptRefineShowQiPao(_place)));
    }

    [Fact]
    public void The_bonus_of_gems_is_cut_off_for_each()
    {
        _place.gemList = [100166, 0, 100162, 100176];
        // The 0 is an empty socket and adds nothing. Two gems share att_max, and each share is cut
        // to a whole number before the sum, 205 + 37 = 242; cutting the sum instead could come out
        // higher.
        Assert.Equal([(PropertyConst.att_max, 205 + 37), (PropertyConst.def_p, 4)], RuneMode.Instance.getEquiptGemProperDic(_place).Select(static sum => (sum.Key, sum.Value)));
        Assert.Equal(20, RuneMode.Instance.getRuneNextLvl(11));
    }

    [Fact]
    public void A_place_where_nothing_is_worn_has_no_dot()
    {
        Carry(100156, 1);
        Assert.True(RuneMode.Instance.CheckEquiptGemShowTip(_place));
        // Takes off the pole but leaves the gem in the bag, so the worn item alone makes the
        // difference.
        RoleMode.Instance.equipList.Clear();
        Assert.False(RuneMode.Instance.CheckEquiptGemShowTip(_place));
    }

    [Theory]
    [InlineData(20, false, true, true)]
    [InlineData(19, false, false, true)]
    [InlineData(0, false, false, false)]
    [InlineData(0, true, true, true)]
    public void A_first_polish_is_worth_a_dot_with_cloths_to_spare_or_a_result_to_keep(int cloths, bool hasResult, bool dot, bool arrow)
    {
        _place.polishAttrs = [new() { slot = 1, isUpgrade = 1, polishTmp = hasResult ? [101] : [] }];
        Carry(Cloth, cloths);
        // Enough seals in every case, so that they never decide the outcome.
        Carry(Seal, 10);
        Assert.Equal((dot, arrow), (PolishMode.Instance.ShowTips, PolishMode.Instance.GetPartsUpTipShow(_place)));
    }

    [Theory]
    [InlineData(1, 100, 2, 1, 40)]
    [InlineData(1, 100, 3, 2, 60)]
    [InlineData(1, 2, 50, 1, 15)]
    [InlineData(2, 2, 50, 0, 0)]
    public void Medicine_never_passes_the_players_level(ushort from, int playerLevel, int pills, int levels, long taken)
    {
        MeVo.instance.Level = playerLevel;
        Carry(PepperPill, pills);
        MedicineMode.Instance.CheckUpgradeMedicine(new() { type = 1, lvl = from, exp = 5 }, 1, out var exp, out var gained, out _, showTips: false);
        Assert.Equal((levels, taken), (gained, exp));
    }

    private static void Carry(uint item, int count)
    {
        // The item's number also serves as the id of the stack, so carry each kind once in a test.
        if (count > 0) GoodsMode.Instance.AddGoods(new() { id = item, goodsId = item, count = (ushort)count });
    }
}
