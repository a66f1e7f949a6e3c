namespace com.game.module.Guild;

/// <summary>What a guild may be called, at its founding and later.</summary>
public static class GuildNames
{
    public const int Longest = 15;

    private static (int Least, int Most) Letters => GameConst.IsEnglishVer ? (3, Longest) : (2, 7);

    /// <summary>An empty field says how long the name may be.</summary>
    public static void Describe(TextInput input) => input.Caption = Word("Guild.NameCaption", Letters.Least, Letters.Most);

    /// <summary>The name that has been typed, or none after telling why it will not do.</summary>
    public static string? Take(TextInput input)
    {
        var (name, (least, most)) = (input.Text.Trim(), Letters);
        if (name.Length < least || name.Length > most) MessageManager.Show(Word("Guild.NameLengthInvalid", least, most));
        else if (ChatView.ContainsFilterName(name))
        {
            MessageManager.Show(Word("GuildView_1000"));
            input.Text = "";
        }
        else return name;
        return null;
    }
}
