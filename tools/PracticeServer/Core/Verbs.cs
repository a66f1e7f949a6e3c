using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.RegularExpressions;
using static System.Globalization.UnicodeCategory;

namespace Lanternvale.PracticeServer;

/// <summary>The short words that every rule may use.</summary>
public static partial class Verbs
{
    /// <summary>Refuses the request unless something holds.</summary>
    public static void Need([DoesNotReturnIf(false)] bool holds, Refusal otherwise)
    {
        if (!holds) throw otherwise;
    }

    /// <summary>No name may hold what is not seen: it would pass for another's, or write into another line.</summary>
    public static bool IsLegible(string name)
    {
        var last = default(Rune);
        foreach (var letter in name.EnumerateRunes())
        {
            var isRight = letter.Value switch
            {
                0x34F or 0x200C or 0x200D or (>= 0xFE00 and <= 0xFE0F) => MayBeJoined(last),
                0x115F or 0x1160 or 0x2800 or 0x3164 or 0xFFA0 => false, // letters without ink
                _ => Rune.GetUnicodeCategory(letter) is not (Control or Format or LineSeparator or ParagraphSeparator),
            };
            if (!isRight) return false;
            last = letter;
        }
        return true;
    }

    /// <summary>What joins letters or chooses their form shows in pictures and in the scripts from Arabic to Mongolian, and in no others.</summary>
    private static bool MayBeJoined(Rune letter) =>
        letter.Value is (>= 0x600 and < 0x1AB0) or (>= 0xFE00 and <= 0xFE0F) || Rune.GetUnicodeCategory(letter) is OtherSymbol or ModifierSymbol;

    /// <summary>A row of the game's tables; without one the request is refused.</summary>
    public static T Row<T>(long key) where T : class => FindRow<T>(key) ?? throw No.SuchThing;

    public static T? FindRow<T>(long key) where T : class => GameContent.Row<T>((uint)key);

    public static IEnumerable<T> Rows<T>() where T : class => GameContent.Rows<T>();

    /// <summary>So many of an item, a piece of equipment or a currency: the stuff of all costs and rewards.</summary>
    public static PGoodsSimple Item(long id, long count = 1, bool bound = false) =>
        count is >= 0 and <= uint.MaxValue ? new() { id = (uint)id, count = (uint)count, bind = bound ? (byte)1 : (byte)0 } : throw No.SuchThing;

    public static PGoodsSimple Exp(long amount) => Item(Currency.Exp, amount);
    public static PGoodsSimple Gold(long amount) => Item(Currency.Gold, amount);
    public static PGoodsSimple Diamonds(long amount) => Item(Currency.Diamonds, amount);
    public static PGoodsSimple BoundDiamonds(long amount) => Item(Currency.BoundDiamonds, amount);

    /// <summary>From a table's [[id, count], [id, count, bound]].</summary>
    public static List<PGoodsSimple> Items(IEnumerable<uint[]> rows) =>
        [.. rows.Where(static row => row is [> 0, ..]).Select(static row => Item(row[0], row is [_, var count, ..] ? count : 1, row is [_, _, 1, ..]))];

    public static List<PGoodsSimple> Items(IEnumerable<int[]> rows) => Items(rows.Select(static row => Array.ConvertAll(row, static n => (uint)n)));

    /// <summary>From a table's [id, count, id, count].</summary>
    public static List<PGoodsSimple> Items(uint[] pairs) => Items(pairs.Chunk(2));

    public static List<PGoodsSimple> Items(int[] pairs) => Items(pairs.Chunk(2));

    /// <summary>From a text field that holds either form.</summary>
    public static List<PGoodsSimple> Items(string text) =>
        InnerList().Matches(text) is { Count: > 0 } rows && text.Count(static letter => letter is '[' or '{') > 1
            ? Items(rows.Select(static row => Numbers(row.Value))) : Items(Numbers(text));

    /// <summary>From a text field with such a list for each calling.</summary>
    public static List<List<PGoodsSimple>> ItemsByJob(string text) => [.. text.Split("]],[[").Select(static list => Items($"[[{list}]]"))];

    /// <summary>The numbers of a text field, whatever its brackets.</summary>
    public static uint[] Numbers(string text) => [.. Number().Matches(text).Select(static number => uint.Parse(number.ValueSpan))];

    public static List<PGoodsSimple> Times(this IEnumerable<PGoodsSimple> goods, long times) =>
        [.. goods.Select(one => Item(one.id, one.count * times, one.bind != 0))];

    /// <summary>True so many times in ten thousand.</summary>
    public static bool Hits(this Random chance, long tenThousandths) => chance.Next(10_000) < tenThousandths;

    public static T Pick<T>(this Random chance, IReadOnlyList<T> among) => among[chance.Next(among.Count)];

    public static T Pick<T>(this Random chance, IReadOnlyList<T> among, Func<T, long> weight)
    {
        var left = chance.NextInt64(among.Sum(weight));
        return among.First(one => (left -= weight(one)) < 0);
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();

    [GeneratedRegex(@"[\[{][^\[\]{}]*[\]}]")]
    private static partial Regex InnerList();
}
