namespace com.game.module.StateLevel;

/// <summary>The hero's standing, which trials raise, and the goals that go with each.</summary>
public sealed partial class StateLevelModel : BaseMode<StateLevelModel>
{
    public const int MSG_GET_LEVEL_INFO = 1, MSG_UPDATE_LEVEL_INFO = 2, MSG_GET_LEVEL_REWARD = 3, MSG_DEVILME_CHANGE = 4;

    public uint stateLevelId { get; private set; }

    /// <summary>The highest that has been heard of.</summary>
    public uint oldLevelId { get; private set; }
    public bool needOpenUpView { get; set; }

    public List<PLevelType> typeInfoList { get; private set; } = [];
    public PLevelType? currentLevelTypeInfo { get; private set; }
    public byte currentRewardState { get; private set; }
    public byte currentRewardType { get; private set; }

    public void updateLevelInfo(uint id, List<PLevelType> list)
    {
        stateLevelId = id;
        typeInfoList = list;
        if (oldLevelId != 0 && id > oldLevelId) needOpenUpView = true;
        oldLevelId = Math.Max(oldLevelId, id);
        UpdateTips();
        DataUpdate(MSG_GET_LEVEL_INFO);
    }

    public void updateLevelInfo(PLevelType typeInfo)
    {
        UpdateTips(currentLevelTypeInfo = typeInfo);
        DataUpdate(MSG_UPDATE_LEVEL_INFO);
    }

    public void updateLevelReward(byte state, byte type)
    {
        UpdateTips(currentRewardState = state, currentRewardType = type);
        DataUpdate(MSG_GET_LEVEL_REWARD);
    }

    /// <summary>It never lights a dot.</summary>
    public void UpdateTips() => ShowTips = false;

    public void UpdateTips(PLevelType typeInfo)
    {
        EntryOf(typeInfo.type)?.value = typeInfo.value;
        UpdateTips();
    }

    public void UpdateTips(byte state, byte type)
    {
        EntryOf(type)?.state = state;
        UpdateTips();
    }

    public string getLevelName() => "";

    public bool isAwardAllGet() => typeInfoList.TrueForAll(static entry => entry.state != 0);

    public bool isDujieCopy(uint mapId) =>
        BaseDataMgr.instance.Find<SysMapVo>(mapId) is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.THUNDER_COPY or MapTypeConst.DEVILME_COPY };

    private PLevelType? EntryOf(byte type) => typeInfoList.Find(entry => entry.type == type);

    [At(EnterInstance.Tribulation)]
    private void BeginTrial()
    {
        if (!isDujieCopy(MeVo.instance.mapId)) return;
        if (MapParser.Instance.MapVo?.subtype == MapTypeConst.DEVILME_COPY) MapControl.Instance.CreateDevilMe();
        CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_LEVEL_INFO, null);
    }

    [At(Victory.Tribulation)]
    private bool PassTrial()
    {
        if (!isDujieCopy(MeVo.instance.mapId)) return false;
        StateLevelBattleView.Instance.openFinishedView();
        return true;
    }
}
