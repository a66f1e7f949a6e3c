namespace com.game.module.StarLottery;

public sealed class RewardItem
{
    public int RewardId, Count, Chance;
}

/// <summary>One grade of the star lottery.</summary>
public sealed class LotteryDataItem
{
    public string? StarName;
    public int LotteryRemain, LotteryLimit, StarRemain, StarId, StarIcon, StarNeeds;
    public List<RewardItem> RewardList = [];
    public List<int> HighRewardList = [];
    public List<uint> CurRewardList = [];
}

public enum RewardType { RewardPreview, GetReward }

/// <summary>
/// Star tokens of six grades pay for draws. The game has no door to it and no messages for it: a script opens it, fills this in, and
/// puts its own requests in the place of the two empty ones.
/// </summary>
public sealed partial class LotteryMode : BaseMode<LotteryMode>
{
    public const int UPDATE_REMAIN = 1, UPDATE_REWARD = 2, Grades = 6;

    public Dictionary<uint, LotteryDataItem> LotteryData { get; } = Enumerable.Range(1, Grades)
        .ToDictionary(static grade => (uint)grade, static _ => new LotteryDataItem());

    /// <summary>Counts the first stack.</summary>
    public int GetStarRemain(uint id) => LotteryData[id].StarRemain = GoodsMode.Instance.GetPGoodsByGoodsId((uint)LotteryData[id].StarId)?.count ?? 0;

    public int GetLotteryRemain(uint id) => LotteryData[id].LotteryRemain;

    public void SetLotteryRemain(uint id, int value)
    {
        LotteryData[id].LotteryRemain = value;
        DataUpdate(UPDATE_REMAIN);
    }

    public void SetCurRewardList(uint id, List<uint> value)
    {
        LotteryData[id].CurRewardList = [.. value];
        DataUpdate(UPDATE_REWARD);
    }

    /// <param name="str">Such as "{1001, 5, 200}".</param>
    public RewardItem GetRewardItem(string str) => Split(str, '{', '}') is [var id, var count, var chance, ..]
        ? new() { RewardId = int.Parse(id), Count = int.Parse(count), Chance = int.Parse(chance) }
        : throw new FormatException($"'{str}' is no reward: it needs an id, a count and a chance");

    public string[] GetNeedsArr(string str) => Split(str, '[', ']');

    public void QueryLotteryInfo(uint id) { }

    public void StartLottery(uint id, uint times) { }

    private static string[] Split(string text, char opening, char closing) => text.Replace(" ", "").TrimStart(opening).TrimEnd(closing).Split(',');
}
