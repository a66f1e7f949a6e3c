namespace com.game.module.Roulette;

/// <summary>The wheels that are running, the results that wait to be shown, and the winners. It tells its updates with a parameter.</summary>
public sealed partial class GiftLuckyRouletteMode : BaseMode<GiftLuckyRouletteMode>
{
    public const int
        INFO_LIST_UPDATE = 1001,
        INFO_UPDATE = 1002,
        ROULETTE_OPEN = 1003,
        UPDATE_REWARD_LOG = 1004,
        UPDATE_LOG = 5,
        UPDATE_REWARD_GET = 6;

    /// <summary>The type of a wheel that is paid in diamonds. Any other has a stock of draws.</summary>
    public const byte Linshi_LUNPAN = 4;

    public readonly List<GiftLuckyRouletteOpenMsg_29_36> rewardList = [];
    public readonly Dictionary<uint, List<PLuckyRouletteLog>> dicLog = [];
    public List<PLuckyRoulette> infoList = [];

    private uint current;

    /// <summary>The chosen wheel, as the server has told of it last.</summary>
    public PLuckyRoulette? currRouletteVO { get => GetRouletteVOByID(current); set => current = value?.id ?? 0; }

    public GiftLuckyRouletteOpenMsg_29_36? currReward;
    public bool IsJumpAnima;

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_XYLP, false);
    public int ActivityNum => infoList.Count;
    public override bool ShowTips => infoList.Exists(HasDraws);

    /// <summary>Draws that cost nothing.</summary>
    public static bool HasDraws(PLuckyRoulette wheel) => wheel.count != 0 && wheel.type != Linshi_LUNPAN || wheel.free != 0;

    public PLuckyRoulette? GetRouletteVOByID(uint id) => infoList.Find(wheel => wheel.id == id);

    public GiftLuckyRouletteOpenMsg_29_36? GetNextReward()
    {
        if (rewardList is not [var next, ..]) return null;
        rewardList.RemoveAt(0);
        return currReward = next;
    }

    /// <summary>The last field with this prize; -1 for none.</summary>
    public int getRewardIndexById(PLuckyRoulette pvo, uint goodsid, uint num) => pvo.reward.FindLastIndex(field => field.id == goodsid && field.count == num);

    public void SetWheels(List<PLuckyRoulette> wheels)
    {
        infoList = [.. wheels.OrderBy(static wheel => wheel.id)];
        foreach (var wheel in infoList) rewardLogDic.TryAdd(wheel.id, []);
        DataUpdateWithParam(INFO_LIST_UPDATE, infoList);
    }

    public void SetCounts(List<PLuckyRouletteUpdate> counts)
    {
        foreach (var news in counts)
        foreach (var wheel in infoList.Where(wheel => wheel.id == news.id))
        {
            wheel.count = news.count;
            wheel.sum = news.sum;
            wheel.free = news.free;
        }
        DataUpdateWithParam(INFO_UPDATE, null);
    }

    public void UpdateLog(uint id, List<PLuckyRouletteLog> list)
    {
        dicLog[id] = list;
        DataUpdateWithParam(UPDATE_LOG, null);
    }

    [At(MainDot.Roulette)]
    private bool LightsButton() => ShowTips;
}
