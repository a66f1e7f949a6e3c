using com.game.consts;
using com.game.utils;

namespace Lanternvale.Tests.Model;

public class TextTests
{
    /// <summary>What each reader makes of a text, its items between bars.</summary>
    [Theory]
    [InlineData("GetValueString", "[[1, 2],[3,4]]", "1,2],[3,4")]
    [InlineData("GetValueListFromString", " [1,2]", "[1|2")]
    [InlineData("GetValueListFromString", "[1, 2,,3]", "1|2|3")]
    [InlineData("GetValueListFromString1", "[[1,2],[3, 4]]", "1,2|3, 4")]
    [InlineData("GetValueListFromString1", "[]", "")]
    [InlineData("GetValueListFromString2", "[[1,2],[3,4]]", "[1,2]|[3,4]]")]
    [InlineData("GetValueListFromString2", "[[1,-2],[3]]", "[1,|2]|[3]]")]
    [InlineData("GetValueListFromString2", "", "")]
    [InlineData("GetValueListFromString3", "[[[1,2]],[[3,4]]]", "[[1,2]]|[[3,4]]]")]
    [InlineData("GetArrayStringToInt", "[[1,2],[3]]", "1|2|3")]
    [InlineData("GetArrayStringToInt", "[]", null)]
    [InlineData("GetArrayStringToInt2", "[[1,2],[3]]", "1;2|3")]
    [InlineData("GetArrayStringToInt3", "[[[1,2],[3,4]],[[5,6]]]", "1;2;3;4|5;6")]
    [InlineData("GetStringToInt", "[ 1, 2 ]", "1|2")]
    [InlineData("GetStringToInt", "12", null)]
    [InlineData("GetStringToInt", null, null)]
    [InlineData("GetStringToUInt", "([4000000000,7])", "4000000000|7")]
    [InlineData("GetStringToUInt", "7", null)]
    [InlineData("GetValueCost", "[[1,100],[2,200]]", "1,100|2,200")]
    [InlineData("GetMonsterList", "[{1,2001,5},{1,2002,3}]", "2001|2002")]
    [InlineData("GetMonsterList", "{1,2001,5}", "2001")]
    [InlineData("GetMonsterList", "", "")]
    [InlineData("GetSingleKeyAndKeyPairArrayString", "[3,[1001,2],[1002,5]]", "3: 1001=2 1002=5")]
    [InlineData("GetSingleKeyAndKeyPairArrayString", "[3]", ":")]
    [InlineData("GetGetSingleKeyAndKeyPairArrayList", "[{1,[1001,2],[1002,5]},{2,[1003,1]}]", "1: 1001=2 1002=5|2: 1003=1")]
    [InlineData("GetDecodeUrl", "a&amp;lt;b&lt;&quot;&apos;&gt;", "a&lt;b<\"'>")]
    [InlineData("GetNoSuffixString", "a.b.c", "a.b")]
    [InlineData("GetNoSuffixString", "abc", "abc")]
    public void Lists_of_design_cells(string reader, string? cell, string? items) =>
        Assert.Equal(items, Shown(typeof(StringUtils).GetMethod(reader)!.Invoke(null, reader == "GetValueListFromString" ? [cell, ','] : [cell])));

    private static string? Shown(object? result) => result switch
    {
        string text => text,
        SingleKeyAndKeyPairArrayData { key: var key, kvList: var pairs } => $"{key}:{string.Concat(pairs.Select(pair => $" {pair.Key}={pair.Value}"))}",
        int[][] lists => string.Join('|', lists.Select(list => string.Join(';', list))),
        System.Collections.ICollection { Count: 0 } => null,
        System.Collections.IEnumerable items => string.Join('|', items.Cast<object>().Select(Shown)),
        _ => $"{result}",
    };

    [Fact]
    public void A_cell_that_holds_no_numbers_is_an_error()
    {
        Assert.Throws<FormatException>(() => StringUtils.GetArrayStringToInt("[1,x]"));
        StringUtils.GetAttrRange("[[10,20],[5,30]]", out var least, out var greatest);
        Assert.Equal((5, 30), (least, greatest));
        StringUtils.GetAttrRange("[]", out least, out greatest);
        Assert.Equal((0, 0), (least, greatest));
    }

    [Theory]
    [InlineData("[[7,1,0],[5,1,20],[7,1,5],[5,1,1]]", false, false, "5 7 5")]
    [InlineData("[[7,1,0],[5,1,20],[7,1,5],[5,1,1]]", true, true, "7 5")]
    [InlineData("[]", true, true, null)]
    [InlineData("[[", true, true, null)]
    public void Ids_with_chances(string json, bool alsoUnlikely, bool uniq, string? ids) =>
        Assert.Equal(ids, StringUtils.GetIntArrayFromJson3(json, alsoUnlikely, uniq) is { } found ? string.Join(' ', found) : null);

    [Theory]
    [InlineData("123.45", 5, 2, true)]
    [InlineData("123.", 5, 2, true)]
    [InlineData("123456", 5, 2, false)]
    [InlineData("1.234", 5, 2, false)]
    [InlineData(".5", 5, 2, false)]
    [InlineData("-1", 5, 2, false)]
    [InlineData("12.", 3, 0, false)]
    [InlineData("12", 0, 0, false)]
    public void Numbers_typed_by_the_player(string text, int precision, int scale, bool isNumber) =>
        Assert.Equal(isNumber, StringUtils.IsNumber(text, precision, scale));

    [Fact]
    public void Large_numbers_are_shortened()
    {
        Assert.Equal(("9999", "10K", "123K"), (StringUtils.formatCurrency(9999), StringUtils.formatCurrency(10000), StringUtils.formatCurrency(123456)));
        Assert.Equal(("99999999", "100M"), (StringUtils.formatFight(99999999), StringUtils.formatFight(100000000)));
    }

    [Theory]
    [InlineData("[3-2]·Forest", ']', '·', "[3-2]Forest")]
    [InlineData("abc(12)", '(', ')', "abc()")]
    [InlineData("abc", '(', ')', "abc")]
    [InlineData("", '(', ')', "")]
    public void A_middle_part_can_go(string text, char left, char right, string rest) =>
        Assert.Equal(rest, StringUtils.removeMiddleString(text, left, right));

    [Theory]
    [InlineData("abcd", "abce", 0.75f)]
    [InlineData("ab", "cd", 0)]
    [InlineData("abcde", "abcdf", 0.8f)]
    [InlineData("kitten", "sitting", 1 - 3f / 7)]
    [InlineData("", "", 1)]
    public void Texts_are_more_or_less_alike(string one, string other, float likeness) =>
        Assert.Equal(likeness, StringUtils.Leven(one, other));

    [Theory]
    [InlineData("加微", false)]
    [InlineData("加微信 123", true)]
    [InlineData("012345678901", false)]
    [InlineData("0123456789012", true)]
    [InlineData("see you at the mill", false)]
    [InlineData("你好，今天去打猎吗", false)]
    [InlineData(". . . . . . . . .", false)]
    public void Advertisements_are_told_by_their_letters(string words, bool isOne) => Assert.Equal(isOne, ChatFilterUtil.isAdvertisement(words));

    [Fact]
    public void Letters_that_stand_in_for_others_count_as_letters()
    {
        Assert.Equal("aZ9Ｑ⒈【９加", ChatFilterUtil.filterUnNormalWords("a Z.9ＱＡ⒈【９加!"));
        Assert.Equal(4, StringUtils.GetCharLength("ab加"));
    }

    [Theory]
    [InlineData(0, "[9d7354]Common[-]")]
    [InlineData(1, "[9d7354]Common[-]")]
    [InlineData(5, "[FF6600]Glorious[-]")]
    [InlineData(8, "[FF49BD]Legendary[-]")]
    [InlineData(-1, "[9d7354]Legendary[-]")]
    public void Qualities_have_colours(int quality, string text) => Assert.Equal(text, ColorUtils.GetColorLanguage(quality));

    [Fact]
    public void Texts_are_put_into_colours()
    {
        Assert.Equal("[09C600]1× reborn[-]", ColorUtils.GetRoleRebornColorText(1));
        Assert.Equal("[ffffff]a[-][5b3818]b[-]", ColorUtils.SetTextColor("a", "b", "", ""));
        Assert.Equal("[dc36ff]x[-][ffffff]y[-]", ColorUtils.BuildRankColorContent("x", 2) + ColorUtils.BuildRankColorContent("y", 4));
        Assert.Equal("[FF0001]{0}[-]", ColorConst.RED_FORMAT);
    }

    [Fact]
    public void A_growing_text_changes_in_place()
    {
        StringPlus text = "a";
        Assert.Same(text, text + "b" + 1.5 + null);
        Assert.Equal("ab1.5", text);
    }
}
