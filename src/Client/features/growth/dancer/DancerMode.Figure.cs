namespace com.game.module.Dancer;

// She is offered for a diamond on the first day and for nothing after it. Any stage reached may then follow the player, under a name of its own.
public sealed partial class DancerMode
{
    /// <summary>Kept until the server has agreed to the recall.</summary>
    private DancerVo? recalled;

    /// <summary>When the offer was first made, as a time stamp of the server.</summary>
    public uint Activetime { get; private set; }

    public bool isFree => TimeUtil.IsLaterDay(ServerTime.Instance.Timestamp, Activetime);

    public bool NeedReCheckActive { get; set; }

    /// <summary>Whether the main screen offers her.</summary>
    public bool ActiveShenBing => IsOffered(UIGuideConst.UI_DANCER);

    public void UpdateActiveTime(uint time)
    {
        Activetime = time;
        DataUpdate(UPDATE_ACTIVE_TIME);
    }

    /// <summary>The name that the player has given to a stage, if any.</summary>
    public string? NameAt(int level) => NameEntry(level)?.val is { Length: > 0 } name ? name : null;

    public void UpdateName(DancerChangeNameMsg_124_13 msg)
    {
        if (NameEntry(msg.lvl) is { } entry) entry.val = msg.name;
        else m_CurDancerAdvanceInfo?.nameList.Add(new() { key = msg.lvl, val = msg.name });
        DataUpdate(UPDATE_DANCER_NAME);
    }

    public void Recall()
    {
        DancerControl.Instance.Send_124_2(0);
        recalled = MeVo.instance.dancerVo;
        MeVo.instance.dancerVo = null;
    }

    public void UndoRecall()
    {
        MeVo.instance.dancerVo ??= recalled;
        recalled = null;
    }

    public void UpdateDancerOut()
    {
        recalled = null;
        if (AppMap.Instance.me is { Controller: not null } hero) hero.ResetDancerDisplay();
        DataUpdate(UPDATE_DANCER_OUT);
    }

    private PKeyString? NameEntry(int level) => m_CurDancerAdvanceInfo?.nameList.Find(entry => entry.key == level);

    [At(MainDot.DancerOffer)]
    private bool ComesForNothing() => IsUnclaimed && isFree;
}
