namespace com.game.module.StormDay;

/// <summary>Days on which one of the growth tracks has a bonus.</summary>
public sealed partial class StormDayMode : BaseMode<StormDayMode>
{
    public const int UPDATE_STORM_DAY_INFO = 1;
    public const uint
        MountID = 10001,
        PetID = 10002,
        WindID = 10003,
        MagicID = 10004,
        GodWaitsID = 10005,
        MagicBookID = 10006,
        AppearanceID = 10007,
        BackActID = 10008,
        SpectralID = 10009;

    public List<PStormDay> StormDayList { get; private set; } = [];

    /// <summary>Where the first entry leads, and when it ends by the server's clock.</summary>
    public int GuideId { get; private set; }
    public int StormDayTime { get; private set; }

    public bool IsStormDayOpen => StormDayList.Count > 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_STORM_DAT, false);

    public bool IsOpenById(uint id) => StormDayList.Exists(storm => storm.id == id);

    public void UpdateStormDayInfo(GiftStormDayMsg_29_103 message)
    {
        StormDayList = message.list;
        if (message.list is [var first, ..])
        {
            GuideId = (int)first.skipId;
            StormDayTime = (int)first.time + ServerTime.Instance.Timestamp;
        }
        DataUpdate(UPDATE_STORM_DAY_INFO);
    }
}
