/*
 * Pins the arithmetic behind two tips without opening them: a power figure that climbs to its new
 * value, and the suit bonus, level text and lit stars of a piece of equipment. Each test hands
 * plain numbers to the rule and compares the result, so the rows are the specification.
 */
using com.game.module.Tips;
using PCustomDataType;

namespace Lanternvale.Tests.Tips;

public class TipRulesTests
{
    /// <summary>
    /// The rows agree with a step of gain / 10 + 1, cut off at the end: 100 climbs by 11, and the
    /// tenth step stops at 1100 instead of 1110.
    /// </summary>
    [Theory]
    [InlineData(100, "1011 1022 1033 1044 1055 1066 1077 1088 1099 1100")]
    [InlineData(18, "1002 1004 1006 1008 1010 1012 1014 1016 1018")]
    [InlineData(3, "1001 1002 1003")]
    public void Power_rolls_up_and_ends_on_its_value(ulong gain, string steps)
    {
        var (roll, shown) = (new PowerRoll(1000, 1000 + gain), new List<ulong>());
        // The limit of 20 lets a roll that never arrives fail the comparison instead of hanging
        // the run.
        while (!roll.IsThere && shown.Count < 20)
        {
            roll.Step();
            shown.Add(roll.Shown);
        }
        Assert.Equal(steps, string.Join(' ', shown));
    }

    /// <summary>
    /// The highest threshold reached counts alone: 8 pieces give 20, not 10 + 20. Nine pieces, more
    /// than the last threshold, give nothing.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 10)]
    [InlineData(7, 10)]
    [InlineData(8, 20)]
    [InlineData(9, 0)]
    public void A_suit_adds_by_the_pieces_worn(int worn, int percent) => Assert.Equal(percent, EquipTip.SuitPercent([[6, 10], [8, 20]], worn));

    /// <summary>
    /// A life holds 150 levels and its last one still belongs to it, so 300 is 1★150 and not 2★0.
    /// </summary>
    [Theory]
    [InlineData(150, "Lv.150")]
    [InlineData(151, "1★1")]
    [InlineData(300, "1★150")]
    public void Levels_beyond_a_life_count_anew(int level, string text) => Assert.Equal(text, EquipTip.LevelText(level));

    [Theory]
    [InlineData(12, 0, 12)]
    [InlineData(12, 1, 0)]
    [InlineData(13, 1, 1)]
    public void A_full_row_of_stars_stays_lit_until_it_is_a_grade(ushort refine, byte grade, int lit)
    {
        var tip = new EquipTip(new() { equip = [new() { pos = 3 }] }, new() { type = 1 }, new PEquipPos { refine = refine, refineGrade = grade });
        Assert.Equal(lit, tip.LitStars);
    }
}
