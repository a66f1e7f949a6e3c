using System.Text.RegularExpressions;

namespace Lanternvale.ContentBuilder.Language;

/// <summary>
/// Finds the keys that code and tables use and the language lacks; those of templates stop the build. A key is whatever is handed to
/// Word or GetWord, and any other literal of a key's shape: "BagView_100", "Guild.Cancel". A line that ends in "// no key" is left out.
/// </summary>
public static partial class KeyCheck
{
    public static IEnumerable<Problem> Problems(string project)
    {
        var sources = new Sources(project);
        var language = LanguageTable.Read(new(sources.FullPath("content")));
        return from file in sources.Files("src/Client", "*.cs").Concat(sources.Files("content/tables", "*.yaml"))
               where !file.Contains("/obj/")
               from line in File.ReadLines(sources.FullPath(file)).Index()
               from key in file.EndsWith(".cs") ? MissingInCode(line.Item, language) : MissingInTable(line.Item, language)
               select new Problem(file, line.Index + 1, $"there is no text with the key '{key}'");
    }

    private static IEnumerable<string> MissingInCode(string line, LanguageTable language)
    {
        if (line.TrimStart().StartsWith("//") || line.EndsWith("// no key")) yield break;
        foreach (Match literal in Literal().Matches(line))
        {
            var (text, isAsked) = (literal.Groups["text"].Value, literal.Groups["call"].Success);
            if (literal.Groups["more"].Success) // only its beginning is known
            {
                if (isAsked && !language.Keys.Any(key => key.StartsWith(text, StringComparison.Ordinal))) yield return text + "…";
            }
            else if ((isAsked || Numbered().IsMatch(text) || Dotted().IsMatch(text)) && language.Find(text) == null) yield return text;
        }
    }

    private static IEnumerable<string> MissingInTable(string line, LanguageTable language) =>
        line.Split('#')[0].Split([' ', ',', '[', ']', '{', '}', '"', '\'']).Where(word => Numbered().IsMatch(word) && language.Find(word) == null);

    [GeneratedRegex("""(?<call>\b(Get)?Word(WithLine)?\()?\$?"(?<text>[A-Z][\w.]*)((?<more>\{|" \+)|")""")]
    private static partial Regex Literal();

    [GeneratedRegex(@"^[A-Z][A-Za-z0-9]*[a-z][A-Za-z0-9]*_\d{3,}$")]
    private static partial Regex Numbered();

    /// <summary>But for the names of files.</summary>
    [GeneratedRegex(@"^[A-Z]\w+\.(?!(txt|xml|log|lua|zip|png|jpg|json|assetbundle)$)[A-Za-z]\w*$")]
    private static partial Regex Dotted();
}
