/*
 * Keeps the values and children known at one place of the markup and fills them into settings.
 * Fill copies the plain text and hands what stands between braces to Value, which tries a known
 * name first, then a bare number, then a Sum. A scope is never changed: With and WithChildren
 * return new ones, so repetitions and nested pieces do not disturb each other. Sum does its work
 * in its constructor, where Terms, Factors and One call each other and share the reading position.
 */
using System.Collections.Immutable;
using System.Globalization;
using System.Text;

namespace Lanternvale.ContentBuilder.Markup;

/// <summary>The values that "{…}" can name at one place, and sums with them such as "{width - 8}".</summary>
internal sealed record Scope(ImmutableDictionary<string, string> Values, IReadOnlyList<Element> Children)
{
    public static readonly Scope Empty = new(ImmutableDictionary<string, string>.Empty, []);

    public Scope With(string name, string value) => this with { Values = Values.SetItem(name, value) };

    public Scope WithChildren(IReadOnlyList<Element> children) => this with { Children = children };

    public string Fill(Setting setting)
    {
        var text = setting.Value;
        if (!text.Contains('{')) return text;
        var filled = new StringBuilder();
        // The position jumps behind each closing brace, so a value that was filled in is not
        // searched for braces again.
        for (var at = 0; at < text.Length;)
        {
            var open = text.IndexOf('{', at);
            if (open < 0) { filled.Append(text, at, text.Length - at); break; }
            var close = text.IndexOf('}', open);
            if (close < 0) throw setting.Place.Error($"'{text}' lacks a '}}'");
            filled.Append(text, at, open - at).Append(Value(text[(open + 1)..close], setting.Place));
            at = close + 1;
        }
        return filled.ToString();
    }

    private string Value(string expression, Place place)
    {
        // A name that stands alone may hold any text; only inside a sum must its value be a
        // number.
        if (Values.TryGetValue(expression.Trim(), out var value)) return value;
        if (int.TryParse(expression, out _)) return $"{{{expression}}}"; // a text's own placeholder
        var sum = new Sum(expression, name => Values.TryGetValue(name, out var part) && Sum.TryNumber(part, out var number)
            ? number : throw place.Error($"'{name}' in '{{{expression}}}' is no number known here"));
        // At most three decimals are written, always with a point: 10 / 4 gives 2.5 and 10 / 3
        // gives 3.333.
        return (sum.Total ?? throw place.Error($"'{{{expression}}}' cannot be worked out")).ToString("0.###", CultureInfo.InvariantCulture);
    }
}

/// <summary>Works out + - * / % and brackets.</summary>
internal sealed class Sum
{
    private readonly string _text;
    private readonly Func<string, double> _number;
    private int _at;

    public Sum(string text, Func<string, double> number)
    {
        _text = text;
        _number = number;
        var total = Terms();
        // Text left over, as in "4 5", or a result that is not finite, as in "1 / 0", gives no
        // total. A missing number or bracket yields NaN, which lasts through all further steps and
        // ends here as well.
        Total = _at == text.Length && double.IsFinite(total) ? total : null;
    }

    /// <summary>Nothing when the text is no sum.</summary>
    public double? Total { get; }

    public static bool TryNumber(string text, out double number) => double.TryParse(text, CultureInfo.InvariantCulture, out number);

    /// <summary>
    /// Works from left to right, so 10 - 2 - 3 is 5; products are finished in Factors first, so 2 +
    /// 3 * 4 is 14.
    /// </summary>
    private double Terms()
    {
        var total = Factors();
        while (true)
        {
            if (Take('+')) total += Factors();
            else if (Take('-')) total -= Factors();
            else return total;
        }
    }

    private double Factors()
    {
        var total = One();
        while (true)
        {
            if (Take('*')) total *= One();
            else if (Take('/')) total /= One();
            else if (Take('%')) total %= One();
            else return total;
        }
    }

    private double One()
    {
        // The sign binds to the next single value and can be repeated: --2 is 2.
        if (Take('-')) return -One();
        if (Take('('))
        {
            var inner = Terms();
            return Take(')') ? inner : double.NaN;
        }
        var start = _at;
        while (_at < _text.Length && (char.IsLetterOrDigit(_text[_at]) || _text[_at] is '.' or '_')) _at++;
        var word = _text[start.._at];
        Skip();
        // A word is tried as a number before it is looked up as a name.
        return word.Length == 0 ? double.NaN : TryNumber(word, out var number) ? number : _number(word);
    }

    private bool Take(char sign)
    {
        Skip();
        if (_at >= _text.Length || _text[_at] != sign) return false;
        _at++;
        Skip();
        return true;
    }

    private void Skip()
    {
        while (_at < _text.Length && _text[_at] == ' ') _at++;
    }
}
