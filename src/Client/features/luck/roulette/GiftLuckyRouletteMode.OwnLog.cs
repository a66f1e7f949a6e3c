namespace com.game.module.Roulette;

public sealed record RouletteRewardLogVO(string playerName, uint goodsID, uint num);

// A short log of the client's own, with the player's wins and, if a script starts them, invented ones. The window shows the server's instead.
public sealed partial class GiftLuckyRouletteMode
{
    public const int LOG_NUM_MAX = 4;

    public readonly Dictionary<uint, List<RouletteRewardLogVO>> rewardLogDic = [];

    private readonly Dictionary<uint, float> randomLogTimeDic = [];
    private Timer? inventing;

    public List<RouletteRewardLogVO> rewardLogList => rewardLogDic.GetValueOrDefault(CurrentId) ?? [];

    public int RandomLogInterval => DifferentManager.instance.GiftLuckyRouletteRandomTime();

    public float lastRandomLogTime { get => randomLogTimeDic.GetValueOrDefault(CurrentId); set => randomLogTimeDic[CurrentId] = value; }

    private uint CurrentId => currRouletteVO?.id ?? 0;

    public PGoodsSimple? RandomReward() => currRouletteVO is { reward: [_, ..] fields } ? fields[Randomizer.Range(0, fields.Count)] : null;

    public void AddLog(string playerName, uint goodsID, uint num)
    {
        var log = rewardLogList;
        log.Add(new(playerName, goodsID, num));
        log.RemoveRange(0, Math.Max(0, log.Count - LOG_NUM_MAX));
    }

    /// <summary>Makes up for the time since it last ran, and goes on.</summary>
    public void StartRandomLogInterval()
    {
        StopRandomLogInterval();
        RoleRandomNameMode.Instance.LoadRandomNameData(() =>
        {
            var missed = lastRandomLogTime == 0 ? LOG_NUM_MAX : (int)((Clock.RealTime - lastRandomLogTime) / RandomLogInterval);
            if (missed < 1) DataUpdateWithParam(UPDATE_REWARD_LOG, null);
            else AddRandomLog(Math.Min(missed, LOG_NUM_MAX));
            Timers.Replace(ref inventing, RandomLogInterval, UpdateRandomLog);
        });
    }

    public void StopRandomLogInterval() => inventing?.Cancel();

    public void UpdateRandomLog()
    {
        AddRandomLog(1);
        Timers.Replace(ref inventing, RandomLogInterval, UpdateRandomLog);
    }

    public void AddRandomLog(int num)
    {
        for (var i = 0; i < num; i++)
        {
            var name = Masked(RoleRandomNameMode.Instance.getRandomName(Randomizer.Range(1, 3), 0));
            if (RandomReward() is { } prize) AddLog(name, prize.id, prize.count);
        }
        lastRandomLogTime = (float)Clock.RealTime;
        DataUpdateWithParam(UPDATE_REWARD_LOG, null);
    }

    /// <summary>One to three stars between its first and its last letter.</summary>
    private static string Masked(string name)
    {
        var stars = 0;
        while (stars < Randomizer.Range(1, 4)) stars++;
        return name is "" ? "" : $"{name[0]}{string.Concat(Enumerable.Repeat(" *", stars))} {name[^1]}";
    }
}
