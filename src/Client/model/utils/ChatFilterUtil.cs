namespace com.game.utils;

/// <summary>Tells advertisements by their letters: those that such texts are full of stand in the language table.</summary>
public static class ChatFilterUtil
{
    public const int
        SAMPLE_LEN = 10,
        MIN_WORD_LEN_1 = 3,
        MIN_WORD_LEN_2 = 12,
        MIN_REPEAT_LEN_1 = 5,
        MAX_CHAT_LIMIT_TIMES = 345600;
    public const float MAX_SIMILARITY = 0.75f;
    private const int ManyLetters = 14;

    public static readonly string ADVERTISEMENT_SAMPLE = LanguageManager.GetWord("ChatFilterUtil_100");
    public static readonly string NAME_ADVERTISEMENT_SAMPLE = LanguageManager.GetWord("ChatFilterUtil_200");

    // Earlier words do not count: every text is judged alone. Scripts find the history empty.
    public static string wordsHistory { get; private set; } = "";
    public static List<int> wordsLenVec { get; private set; } = [];
    public static int i { get; } = init();

    public static int init()
    {
        wordsHistory = "";
        wordsLenVec = [];
        return 0;
    }

    public static string updateHistory(string words) => "";

    /// <summary>A short text must hold a suspicious ideograph to be looked at; a long one is always weighed.</summary>
    public static bool isAdvertisement(string words)
    {
        if (words.Length < MIN_WORD_LEN_1) return false;
        if (words.Length <= MIN_WORD_LEN_2 && !isContainChineseAdvertisementWords(words)) return false;
        var letters = filterUnNormalWords(words);
        var suspicious = letters.Count(ADVERTISEMENT_SAMPLE.Contains);
        return suspicious > ManyLetters || suspicious > letters.Length * MAX_SIMILARITY;
    }

    public static bool isContainChineseAdvertisementWords(string words) =>
        words.Any(static letter => isChinese(letter) && ADVERTISEMENT_SAMPLE.Contains(letter));

    /// <summary>What remains without the blanks and signs that hide an advertisement.</summary>
    public static string filterUnNormalWords(string words) => string.Concat(words.Where(isNormalWord));

    public static bool isChinese(char charCode) => charCode is >= '\u4E00' and <= '\u9FBB';

    public static bool containChinese(string words) => words.Any(isChinese);

    /// <summary>Letters, digits and ideographs, and the dotted, bracketed and wide ones that stand in for them.</summary>
    public static bool isNormalWord(char charCode) =>
        char.IsAsciiLetterOrDigit(charCode) || isChinese(charCode)
        || charCode is '[' or ']' or '【' or '】' or >= '\u2488' and <= '\u2490' or >= '０' and <= '９' or 'Ｑ' or 'Ｙ' or 'ｑ' or 'ｙ';
}
