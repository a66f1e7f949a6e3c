namespace com.game.module.DailyDungeon;

/// <summary>How far a daily dungeon has come.</summary>
/// <param name="type">The subtype of its map.</param>
/// <param name="extraParam">In the gold dungeon: the monsters that have got away.</param>
public sealed record DailyDungeonProcessVo(byte type, ushort wave, ushort waveSum, uint rewardValue, uint rewardData, uint extraParam);

/// <summary>The daily dungeons for experience and for gold.</summary>
public sealed partial class DailyDungeonMode : BaseMode<DailyDungeonMode>
{
    /// <summary>With a <see cref="DailyDungeonProcessVo"/>.</summary>
    public const int UPDATE_PROCESS = 1;

    /// <summary>Of the last progress.</summary>
    public uint wave { get; private set; }
    public uint expvalue { get; private set; }

    public bool IsExpDungeon() => MapParser.Instance.MapVo is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.DUNGEON_EXP };

    public bool IsGoldDungeon() => MapParser.Instance.IsGoldCopy;

    public bool IsDailyDungeon() => IsExpDungeon() || IsGoldDungeon();

    public bool IsDailyDungeon(uint mapId) => IsExpDungeon(mapId) || IsGoldDungeon(mapId);

    /// <summary>A row of prices says how much one diamond doubles.</summary>
    public uint GetExpDoublePrice(uint priceID, uint rewardGetAll) =>
        (uint)MathF.Round((float)rewardGetAll / Math.Max(1, DungeonTree.Price(priceID)), MidpointRounding.AwayFromZero);

    public void UpdateProcess(DailyDungeonProcessVo progress)
    {
        (wave, expvalue) = (progress.wave, progress.rewardValue);
        DataUpdateWithParam(UPDATE_PROCESS, progress);
    }

    [Unbuilt] public bool IsExpDungeon(uint mapId) => false;
    [Unbuilt] public bool IsGoldDungeon(uint mapId) => false;
    [Unbuilt] public bool ShowRemainExpTips() => false;
    [Unbuilt] public bool ShowRemainGoldTips() => false;
    [Unbuilt] public const int UPDATE_REMAIN_EXP = 3, UPDATE_REMAIN_GOLD = 4;
    [Unbuilt] public uint remainExp { get; set; }
    [Unbuilt] public uint remainGold { get; set; }
}
