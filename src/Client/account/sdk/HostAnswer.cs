namespace com.game.account;

/// <summary>What the host's kit answers: a digit for the kind, a separator, and the matter itself.</summary>
internal readonly record struct HostAnswer(int Kind, string Matter)
{
    public const int TAG_INIT = 1, TAG_LOGIN = 2, TAG_PAY = 3, TAG_FCM = 4;

    public static HostAnswer? Read(string text)
    {
        if (text.Length >= 2 && char.IsAsciiDigit(text[0])) return new(text[0] - '0', text[2..]);
        Log.Error("the platform's answer begins with no kind and is left aside");
        return null;
    }
}
