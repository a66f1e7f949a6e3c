namespace com.game.module.Trump;

/// <summary>What the client keeps for the marks of treasures. Their page and their requests come with a script.</summary>
public sealed partial class TrumpMarkMode : BaseMode<TrumpMarkMode>
{
    public const int UPDATE_RED = 1, UPDATE_ALL = 13, UPDATE_WAKAN = 18;

    public ushort remainTime, price;

    /// <summary>The energy with which marks are raised.</summary>
    public uint wakan { get; set; }

    public bool isMarkFree => price == 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_TRUMP_MARK, false);

    public void setWakanValue(uint value)
    {
        wakan = value;
        DataUpdate(UPDATE_WAKAN);
    }

    public void summomMarkSucced(uint id, ushort markId)
    {
        TrumpMode.Instance.GetTrumpById(id)?.setUnEmbedMarks(markId);
        DataUpdate(UPDATE_ALL);
        DataUpdate(UPDATE_RED);
    }

    public void markUpSucced() => DataUpdate(UPDATE_ALL);

    public int getMarkUpNeedWakan(PTrumpMark pMark) => 1;

    /// <summary>The gates of the holes begin with the feature's own. A hole without one never opens.</summary>
    public int getMarkOpenLv(byte holeIndex) => BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)(UIGuideConst.UI_GUIDE_TRUMP_MARK + holeIndex))?.lvl ?? int.MaxValue;
}

public sealed partial class TrumpMarkControl : BaseControl<TrumpMarkControl>
{
    [AddedLater]
    public void Fun_38_32(INetData data) => TrumpMarkMode.Instance.setWakanValue(data.Read<TrumpSoulMsg_38_32>().soul);

    public void request28(uint id) { }
    public void request33(uint id) { }
    public void RecycleMark(uint id) { }
    public void ReplaceMark(uint id, byte pos) { }
    public void UpMark(uint id, byte pos) { }
}

[InTemplate(TrumpOperationView.Template, "trumpOperation/Mark")]
public sealed class TrumpMarkView : BaseView<TrumpMarkView>
{
    /// <summary>It stays closed and says why, unless a script opens it.</summary>
    public void OpenView(TrumpVo? vo) => TrumpControl.SayUntaught();
}
