namespace com.game.module.marry;

/// <summary>How the couples' panels write names, prices and hours.</summary>
public static class MarryWords
{
    public static string Name(string? name) => $"[009CED]{Verbatim(name)}[-]";

    /// <param name="currency">The key of the word that follows the amount.</param>
    public static string Price(long amount, string currency) => $"[FED600]{amount}{Word(currency)}[-]";

    public static uint Diamonds(uint priceId) => Row(priceId)?.diam.FirstOrDefault() ?? 0;

    public static SysPriceVo? Row(uint priceId) => BaseDataMgr.instance.GetDataById<SysPriceVo>(priceId);

    public static string Hour(int minutesAfterMidnight) => $"{minutesAfterMidnight / 60:D2}:{minutesAfterMidnight % 60:D2}";

    /// <summary>A ceremony waits for nobody: what is still open when it begins is off.</summary>
    public static void Ask(string question, ClickCallback? yes, string? tick = null) =>
        Lifetimes.Map.Ask(question, yes, tick: tick).While(static () => !MarryMode.IsOnMarryStroy);

    /// <param name="yesKey">With <paramref name="noKey"/>, the keys of the two captions.</param>
    public static Question Choose(string question, string yesKey, ClickCallback yes, string noKey) =>
        Lifetimes.Player.Choose(question, yes, Word(yesKey), null, Word(noKey));
}
