namespace com.game.module.RedPackets;

// The packets that are new to the player, and light the main screen.
public sealed partial class RedPacketMode
{
    public List<uint> RedPacketTipsIdList { get; private set; } = [];

    /// <summary>Ids of paid packets, each with the last second in which it is new.</summary>
    public List<PKeyValue> PayRedPacketTipsIdList { get; } = [];

    public bool ShowMainViewTips
    {
        get
        {
            PayRedPacketTipsIdList.RemoveAll(static mark => mark.val < ServerTime.Instance.Timestamp);
            return RedPacketTipsIdList.Count + PayRedPacketTipsIdList.Count > 0;
        }
    }

    public void UpdateRedPakectTipsList(List<uint> list)
    {
        RedPacketTipsIdList = list;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdatePayRedPakectTipsList(List<PKeyValue> list)
    {
        PayRedPacketTipsIdList.RemoveAll(mark => list.Exists(told => told.key == mark.key)); // after a lost link all are told again
        PayRedPacketTipsIdList.AddRange(list);
        DataUpdate(UPDATE_CODE_3);
    }

    public void RemoveRedPacketTipsData(uint id)
    {
        if (RedPacketTipsIdList.Remove(id)) DataUpdate(UPDATE_CODE_3);
    }

    public void RemovePayRedPacketTipsData(uint id)
    {
        if (PayRedPacketTipsIdList.Find(mark => mark.key == id) is { } found && PayRedPacketTipsIdList.Remove(found)) DataUpdate(UPDATE_CODE_3);
    }

    public void RemoveAllRedPacketTips() => UpdateRedPakectTipsList([]);

    /// <summary>Everything has been grabbed at once.</summary>
    public void AllGetRedPacket(List<PKeyValue> list)
    {
        RedPacketTipsIdList.Clear();
        PayRedPacketTipsIdList.Clear();
    }

    [At(MainDot.RedPackets)]
    private bool HasNews() => ShowMainViewTips;
}

internal sealed class RedPacketNotice() : NoticeButton(Notice.hongbaoTips)
{
    protected override bool IsWanted => RedPacketMode.Instance.ShowMainViewTips;

    protected override void Open() => RedPacketView.Instance.OpenView(RedPacketSubViewType.record, false);
}
