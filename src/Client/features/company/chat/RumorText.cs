/*
 * Builds a rumour's text by walking once through its template. At each position PlaceAt looks for
 * a known tag, whose function in Places writes the value; other characters are copied. Names met
 * on the way are put into ChatMode.nameToIdDic by Learn, so that a click on the link finds the
 * player.
 */
using System.Text;
using static com.game.module.Chat.ChatConstant;

namespace com.game.module.Chat;

/// <summary>Fills a rumour's template. Every "$" takes the next value; what a value or a table lacks is left out.</summary>
public static class RumorText
{
    /// <summary>
    /// The first tag that fits wins, so a tag that begins with another one must stand before it.
    /// The functions may read value[0] freely, because Fill calls them only with at least one
    /// element.
    /// </summary>
    private static readonly (string Tag, Func<List<string>, string> Fill)[] Places =
    [
        (intTag, static value => ColorConst.RedText(value[0])),
        (colorintTag, static value => value[0]),
        (monsterTag, static value => Row<SysMonsterVo>(value[0]) is { } monster ? ColorConst.RedText(monster.name) : ""),
        (roleTag, static value => Learn(value) is { } name ? $"[009CED]{(name == MeVo.instance.Name ? Verbatim(name) : LinkTo(name))}[-]" : ""),
        (role_none_color, static value => Verbatim(Learn(value))),
        (goodsTag, static value => Goods(value[0], "")),
        (goodsListTag, static value => string.Join('，', value.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => Goods(pair[0], " x" + pair[1])))),
        (colorTag, static value => int.TryParse(value[0], out var quality) ? ColorUtils.GetColorLanguage(quality) : ""),
        (polishTag, static _ => ""),
        (stringTag, static value => value[0]),
        (findPathTag, static value => $"{LinkStart}{LINK_TAG_FINDPATH}#{value[0]}]"),
        (skill, static value => Row<SysSkillBaseVo>(value[0])?.name ?? ""),
    ];

    public static string Fill(string format, List<PString> values)
    {
        var (text, next) = (new StringBuilder(), 0);
        for (var rest = format.AsSpan(); !rest.IsEmpty;)
        {
            // The counter moves on at each "$", even when no tag fits or no value is left, so
            // later places keep their own values. With two values, a third "$" gets null.
            var value = rest[0] == '$' ? values.ElementAtOrDefault(next++)?.element : null;
            var (tag, fill) = PlaceAt(rest);
            // Without a tag the character itself is copied; a known tag with a null or empty value
            // writes nothing.
            if (fill == null) text.Append(rest[0]);
            else if (value is [_, ..]) text.Append(fill(value));
            // Steps over the whole tag, or one character if there was none. Inserted values are
            // not walked through again, so a "$" in a player's name takes no value.
            rest = rest[(tag?.Length ?? 1)..];
        }
        return text.ToString();
    }

    private static (string? Tag, Func<List<string>, string>? Fill) PlaceAt(ReadOnlySpan<char> text)
    {
        foreach (var place in Places)
            if (text.StartsWith(place.Tag)) return place;
        return default;
    }

    /// <summary>Remembers whose name it is, for a click on it.</summary>
    private static string? Learn(List<string> role)
    {
        // A role needs both id and name. An id that is no number still gives the name, but nothing
        // is remembered.
        if (role is not [var id, var name, ..]) return null;
        if (ulong.TryParse(id, out var roleId)) ChatMode.Instance.nameToIdDic[name] = roleId;
        return name;
    }

    /// <summary>A name that would end the link early stays without one.</summary>
    private static string LinkTo(string name) =>
        name.AsSpan().ContainsAny(']', '#') ? $"[{Verbatim(name)}]" : $"[{LinkStart}{LINK_TAG_ROLE}#{name}]{Verbatim(name)}[/url]]";

    /// <summary>
    /// Equipment is looked up before items, so an id in both tables is shown as equipment; one in
    /// neither gives an empty text.
    /// </summary>
    private static string Goods(string id, string count) =>
        Row<SysEquipVo>(id) is { } piece ? ColorUtils.GetEquipColor(piece.color, piece.name + count)
        : Row<SysItemVo>(id) is { } item ? ColorUtils.GetEquipColor(item.color, item.name + count)
        : "";

    /// <summary>
    /// Text that is not a number, or does not fit a uint, counts as a missing row.
    /// </summary>
    private static T? Row<T>(string id) where T : class => uint.TryParse(id, out var key) ? BaseDataMgr.instance.Find<T>(key) : null;
}
