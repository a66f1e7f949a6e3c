using static com.game.consts.UIGuideConst;

namespace com.game.module.DailyDungeon;

/// <summary>How far a daily dungeon has come.</summary>
/// <param name="type">The subtype of its map.</param>
/// <param name="extraParam">In the gold dungeon: the monsters that have got away.</param>
public sealed record DailyDungeonProcessVo(byte type, ushort wave, ushort waveSum, uint rewardValue, uint rewardData, uint extraParam);

/// <summary>The entries that are left for one kind of daily dungeon, and how each of its levels has gone.</summary>
/// <param name="type">The subtype of its maps.</param>
public sealed record DailyDungeonInfoVo(ushort remain, List<PDungeonDailyInfo> list, uint type);

/// <summary>The daily dungeons for experience and for gold. Each is an activity with a map for every level.</summary>
public sealed partial class DailyDungeonMode : BaseMode<DailyDungeonMode>
{
    public enum Difficulty : byte { Normal, Elite, Hard }

    /// <summary>With a <see cref="DailyDungeonProcessVo"/>, a <see cref="DailyDungeonInfoVo"/>, and the entries left.</summary>
    public const int UPDATE_PROCESS = 1, UPDATE_INFO = 2, UPDATE_REMAIN_EXP = 3, UPDATE_REMAIN_GOLD = 4;

    /// <summary>Of the last progress.</summary>
    public uint wave { get; private set; }
    public uint expvalue { get; private set; }
    public uint rewardGetAll => expvalue;

    /// <summary>0 until a panel has asked.</summary>
    public uint remainExp { get; set; }
    public uint remainGold { get; set; }

    public static SysDailyActivityDungeonVo RowOf(int id) =>
        BaseDataMgr.instance.Find<SysDailyActivityDungeonVo>((uint)id) ?? new() { map_id = [], need_lvl = [] };

    public bool IsExpDungeon() => MapParser.Instance.MapVo is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.DUNGEON_EXP };
    public bool IsGoldDungeon() => MapParser.Instance.IsGoldCopy;
    public bool IsDailyDungeon() => IsExpDungeon() || IsGoldDungeon();

    public bool IsExpDungeon(uint mapId) => RowOf(UI_DAILY_DUNGEON_EXP).map_id.Contains(mapId);
    public bool IsGoldDungeon(uint mapId) => RowOf(UI_DAILY_DUNGEON_GOLD).map_id.Contains(mapId);
    public bool IsDailyDungeon(uint mapId) => IsExpDungeon(mapId) || IsGoldDungeon(mapId);

    /// <param name="id">Of an activity.</param>
    public bool IsExpDungeon(int id) => id == UI_DAILY_DUNGEON_EXP;
    public bool IsGoldDungeon(int id) => id == UI_DAILY_DUNGEON_GOLD;
    public bool IsDailyDungeon(int id) => IsExpDungeon(id) || IsGoldDungeon(id);

    public uint GetMapId(uint id, Difficulty type) => RowOf((int)id).map_id[(int)type];

    public Difficulty GetDifficulty(uint id, uint mapId) => (Difficulty)Math.Max(0, Array.IndexOf(RowOf((int)id).map_id, mapId));

    public int GetMapSubType(int id) => RowOf(id).map_id is [var first, ..] ? BaseDataMgr.instance.GetMapVo(first)?.subtype ?? 0 : 0;

    /// <summary>A row of prices says how much one diamond doubles.</summary>
    public uint GetExpDoublePrice(uint priceID, uint rewardGetAll) =>
        (uint)MathF.Round((float)rewardGetAll / Math.Max(1, DungeonTree.Price(priceID)), MidpointRounding.AwayFromZero);

    public bool ShowRemainExpTips() =>
        OpenLevelLimitManager.CheckOpenState(UI_DAILY_DUNGEON_EXP, false) && (remainExp > 0 || GoodsMode.Instance.getGoodsCountInBag(GoodsConst.TREASURE_MAP_EXP) > 0);

    public bool ShowRemainGoldTips() => OpenLevelLimitManager.CheckOpenState(UI_DAILY_DUNGEON_GOLD, false) && remainGold > 0;

    public void UpdateDungeonProcess(byte type, ushort wave, ushort waveSum, uint rewardValue, uint rewardData, uint extraParam)
    {
        this.wave = wave;
        expvalue = rewardValue;
        DataUpdateWithParam(UPDATE_PROCESS, new DailyDungeonProcessVo(type, wave, waveSum, rewardValue, rewardData, extraParam));
    }

    public void UpdateDungeonInfo(ushort remain, List<PDungeonDailyInfo> list, uint mapSubType)
    {
        if (mapSubType == GetMapSubType(UI_DAILY_DUNGEON_EXP)) DataUpdateWithParam(UPDATE_REMAIN_EXP, remainExp = remain);
        else if (mapSubType == GetMapSubType(UI_DAILY_DUNGEON_GOLD)) DataUpdateWithParam(UPDATE_REMAIN_GOLD, remainGold = remain);
        DataUpdateWithParam(UPDATE_INFO, new DailyDungeonInfoVo(remain, list, mapSubType));
    }

    [At(MainDot.DailyDungeons)]
    private bool WantsAttention() => ShowRemainExpTips() || ShowRemainGoldTips();

    [At(DungeonsWaiting.DailyDungeons)]
    private bool HasEntries() => remainExp > 0 || remainGold > 0;
}
