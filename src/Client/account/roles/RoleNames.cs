namespace com.game.account;

/// <summary>What all names of characters have in common.</summary>
public static class RoleNames
{
    public const int LongestRole = 7, LongestPet = 5;

    /// <summary>Keeps blanks and line breaks out of a field, whatever is typed or pasted.</summary>
    public static void LimitSpecialChar(TextInput input) => input.Text = input.Text.Replace(" ", "").Replace("\n", "");
}
