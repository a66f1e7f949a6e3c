/*
 * Loads lists of name parts and joins picks from them into names. Until LoadRandomNameData has
 * brought the lists, getRandomName gives an empty text. DifferentManager supplies the layouts,
 * whose letters say which list each part comes from. Pick chooses by chance or by arithmetic on
 * nameValue, both for the layout and for the parts.
 */
namespace com.game.account;

/// <summary>Makes names of parts, for new roles and for everybody whom the client invents.</summary>
public sealed class RoleRandomNameMode : BaseMode<RoleRandomNameMode>
{
    public const string RANDOM_NAME_URL = "Design/RandomName.assetbundle";

    private const int MostParts = 4;

    private sealed record NameParts(string[] Single, string[] First, string[] Second);

    private string[] _specialName = [];
    private NameParts? man, woman;
    private Action? handler;

    public bool isLoaded => man != null;

    public void LoadRandomNameData(Action? handler)
    {
        if (isLoaded)
        {
            handler?.Invoke();
            return;
        }
        // One handler is kept, so a call made during a load replaces the handler before it.
        this.handler = handler;
        AssetManager.Instance.LoadAsset<TextAsset>(RANDOM_NAME_URL, asset => LoadRandomNameCallback(asset?.Text ?? ""), isFast: true);
    }

    public void LoadRandomNameCallback(string text)
    {
        // Without a root element isLoaded stays false and the handler is not called; a later
        // LoadRandomNameData loads again.
        if (XMLParser.Parse(text)?.First("root") is not { } root)
        {
            Log.Error(RANDOM_NAME_URL + " holds no names");
            return;
        }
        _specialName = Parts("special");
        man = Read("man");
        woman = Read("women");
        handler?.Invoke();

        NameParts Read(string sex) => new(Parts(sex + ">0>single"), Parts(sex + ">0>first"), Parts(sex + ">0>second"));

        // A path that is missing gives an empty list, not an error.
        string[] Parts(string path) => root.GetValue(path)?.Trim().Split(',') ?? [];
    }

    /// <summary>A last look at a name that somebody has typed. Every one passes; a script may be stricter.</summary>
    public string CheckName(string? str) => str ?? "";

    /// <param name="nameValue">0 for any name; any other value always gives the same one.</param>
    public string getRandomName(int sex, ulong nameValue)
    {
        if ((sex == GameConst.SEX_WUMAN ? woman : man) is not { } parts) return "";
        var layouts = DifferentManager.instance.GetRandomRoleNameLayout();
        if (layouts.Length == 0) return "";
        // With the four English layouts a nameValue of 6 takes index 2, which is s and then t.
        var layout = Pick(layouts, nameValue, 0);
        if (layout.Length > MostParts) throw new InvalidOperationException("name layout too long!");
        var used = new Dictionary<string, uint>();
        return StringUtils.Capital(string.Concat(layout.Select(Part)).Replace("\n", ""));

        string Part(string kind)
        {
            // Counts how often this letter has come up in the name. In the layout t, s, t the
            // second t gets number 1 and so takes the entry after the first one's, instead of
            // repeating it.
            var number = used.GetValueOrDefault(kind);
            used[kind] = number + 1;
            return kind switch
            {
                "s" => Pick(parts.Single, nameValue, number),
                "d" => Pick(parts.Second, nameValue, number),
                "t" => Pick(_specialName, nameValue, number),
                "x" => Pick(parts.First, nameValue, number) + LanguageManager.GetWord("RoleCreateView.NameSplit"),
                _ => "",
            };
        }
    }

    /// <summary>
    /// For a nameValue of 12, number 1 and five entries, 13 % 5 picks index 3. The list must not be
    /// empty then, as the remainder by zero throws. With 0 the number plays no part.
    /// </summary>
    private static T Pick<T>(IReadOnlyList<T> from, ulong nameValue, uint number) where T : class =>
        nameValue == 0 ? Chance.Pick(from)! : from[(int)((nameValue + number) % (ulong)from.Count)];
}
