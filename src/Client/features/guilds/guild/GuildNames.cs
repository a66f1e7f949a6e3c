namespace com.game.module.Guild;

/// <summary>What a guild may be called, at its founding and later.</summary>
public static class GuildNames
{
    public const int Longest = 15;

    public static bool HasGoodLength(string name) => GameConst.IsEnglishVer ? name.Length is >= 3 and <= Longest : name.Length is >= 2 and <= 7;

    /// <summary>The name that has been typed, or none after telling why it will not do.</summary>
    public static string? Take(TextInput input)
    {
        var name = input.Text.Trim();
        if (!HasGoodLength(name)) MessageManager.Show(Word("Guild.NameLengthInvalid"));
        else if (ChatView.ContainsFilterName(name))
        {
            MessageManager.Show(Word("GuildView_1000"));
            input.Text = "";
        }
        else return name;
        return null;
    }
}
