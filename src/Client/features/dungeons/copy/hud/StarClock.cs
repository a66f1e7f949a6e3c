namespace com.game.module.Copy;

/// <summary>The two limits of a map's evaluation: within the first both stars are held, within the second one.</summary>
public readonly record struct StarClock(int time0, int time1)
{
    public static StarClock Of(SysMapVo? map) => StringUtils.GetStringToInt(map?.evaluation) is [var first, var second, ..] ? new(first, second) : default;

    public int StarsLost(int useTime) => useTime > time1 ? 2 : useTime > time0 ? 1 : 0;

    /// <summary>How long the next star is held.</summary>
    public string Countdown(int useTime) => StarsLost(useTime) switch
    {
        0 => Word("MaterialsCopyBattleView_100", TimeUtil.GetTimeMmss(time0 - useTime), 2),
        1 => Word("MaterialsCopyBattleView_100", TimeUtil.GetTimeMmss(time1 - useTime), 1),
        _ => Word("MaterialsCopyBattleView_200"),
    };

    public string InWords(int useTime) =>
        Word(StarsLost(useTime) switch { 0 => "MaterialsCopyBattleView_300", 1 => "MaterialsCopyBattleView_400", _ => "MaterialsCopyBattleView_500" })
            + Countdown(useTime);
}
