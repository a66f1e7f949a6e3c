namespace com.game.module.Copy;

/// <summary>The two limits of a map's evaluation: within the first both stars are held, within the second one.</summary>
public readonly record struct StarClock(int time0, int time1)
{
    public static StarClock Of(SysMapVo? map) => StringUtils.GetStringToInt(map?.evaluation) is [var first, var second, ..] ? new(first, second) : default;

    public int StarsLost(int useTime) => useTime > time1 ? 2 : useTime > time0 ? 1 : 0;

    public string InWords(int useTime) => StarsLost(useTime) switch
    {
        0 => Word("MaterialsCopyBattleView_300") + Word("MaterialsCopyBattleView_100", TimeUtil.GetTimeMmss(time0 - useTime), 2),
        1 => Word("MaterialsCopyBattleView_400") + Word("MaterialsCopyBattleView_100", TimeUtil.GetTimeMmss(time1 - useTime), 1),
        _ => Word("MaterialsCopyBattleView_500") + Word("MaterialsCopyBattleView_200"),
    };
}
