namespace com.game.module.Muse;

// A muse is shown when somebody has applied, and when gifts have come since she last looked.
public sealed partial class MuseMode
{
    public bool isOpenGiftLogView => MuseGiftLogView.Existing is { IsOpened: true };

    /// <summary>The gift log as it was when last looked at.</summary>
    public List<PMuseGiftLog> oldList { get; set; } = [];

    /// <summary>The player is a muse, and is not looking at another.</summary>
    public bool IsOwnGroup => checkMuse == null && museState == HasGroup;

    protected override bool HasReminder() => CheckTips();

    public bool CheckTips() => CheckApplyTips() || CheckGiftLogTips();

    public bool CheckApplyTips() => IsOwnGroup && knightApplyList.Count > 0 && knightList.Count <= LevelRow(hotLvl).nub;

    public bool CheckGiftLogTips()
    {
        var hasGrown = IsOwnGroup && !isOpenGiftLogView && oldList.Count < giftList.Count;
        NeedReCheckTips |= hasGrown;
        return hasGrown;
    }

    [At(MainDot.Muse)]
    private bool HasNews() => ShowTips;
}
