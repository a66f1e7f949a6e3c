namespace com.game.module.Trump;

/// <summary>What treasures say from a level of the player on, and how many seconds they keep quiet in between.</summary>
public sealed class TipVo
{
    public int startLevel, minTime = 20, maxTime = 30;
    public string[] petWords = [], quoteStrings = [];
}

// What a treasure says on the way, and what the loading screen quotes.
public sealed partial class TrumpMode
{
    private const int UsualPause = 30;
    private const string Silence = "0";

    private List<TipVo> tipsConfigs = [];

    /// <summary>When the next treasure may say something; 0 before the first one is waited for.</summary>
    public double nextSpeak { get; set; }

    private TipVo? Tip => GetTipVoByLevel(MeVo.instance.Level);

    /// <summary>It tries again until the table is there.</summary>
    public void InitConfig()
    {
        if (tipsConfigs is [] && BaseDataMgr.instance.GetDicByType<SysTipsVo>() != null)
            tipsConfigs = [.. BaseDataMgr.instance.GetDataListByType<SysTipsVo>().Select(TipOf)];
    }

    public TipVo? GetTipVoByLevel(int level)
    {
        InitConfig();
        return tipsConfigs.Where(tip => tip.startLevel > 0 && tip.startLevel <= level).MaxBy(static tip => tip.startLevel);
    }

    /// <summary>"" for nothing.</summary>
    public string GetPetSay() => AnyOf(Tip?.petWords) is not Silence and var words ? words : "";

    /// <summary>Seconds until the next line.</summary>
    public int GetPetSayInternal() => Tip is { } tip ? Randomizer.Range(tip.minTime, tip.maxTime) : UsualPause;

    public string GetQuoteString() => AnyOf(Tip?.quoteStrings);

    private static string AnyOf(string[]? lines) => lines is [_, ..] ? lines[Randomizer.Range(0, lines.Length)] : "";

    private static TipVo TipOf(SysTipsVo row)
    {
        var tip = new TipVo { startLevel = row.lvl, petWords = Lines(row.content), quoteStrings = Lines(row.tips) };
        if (StringUtils.GetArrayStringToInt(row.interval) is [var least, var most, ..])
        {
            tip.minTime = least;
            tip.maxTime = most;
        }
        return tip;

        static string[] Lines(string text) => text.Split('|', StringSplitOptions.RemoveEmptyEntries);
    }
}
