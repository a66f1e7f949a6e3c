namespace com.game.module.MarrySeek;

/// <summary>The board on which single players pin their notices.</summary>
public sealed partial class MarrySeekMode : BaseMode<MarrySeekMode>
{
    public const int LongestNote = 60;

    /// <summary>All but the last come with a parameter.</summary>
    public const int UPDATE_INFO = 1, UPDATE_MYHEART = 2, UPDATE_MYFOLLOW = 3, UPDATE_HEARTBEATTIPS = 4;

    public List<PMarriageSeekingInfo> SeekingInfo { get; set; } = [];

    /// <summary>Until then nobody knows whether the board is empty.</summary>
    internal bool IsRead { get; private set; }

    /// <summary>The player has a notice on the board.</summary>
    public bool TransMitting { get; set; }

    /// <summary>When the player may call out to the world again, by the real-time clock; 0 for now.</summary>
    public double CD { get; set; }

    public bool HasNewFans { get; set; }

    /// <summary>The page of admirers that came last.</summary>
    public List<PMarriageSeekingHeartbeat> MyHeartbeat { get; set; } = [];

    public void OnInfo(MarriageSeekingInfoMsg_123_1 msg)
    {
        TransMitting = msg.isIssue == 1;
        SeekingInfo = msg.list;
        IsRead = true;
        DataUpdateWithParam(UPDATE_INFO, SeekingInfo);
    }

    /// <summary>The player's heartbeat has reached this notice.</summary>
    public void UpDateInfo(ulong id)
    {
        if (SeekingInfo.Find(notice => notice.id == id) is { } liked)
        {
            liked.isHeartbeat = 1;
            liked.hot++;
        }
        DataUpdateWithParam(UPDATE_INFO, SeekingInfo);
    }

    public void OnMyHeart(MarriageSeekingMyHeartbeatMsg_123_5 msg)
    {
        MyHeartbeat = msg.list;
        DataUpdateWithParam(UPDATE_MYHEART, msg);
    }

    public void OnMyFollow(MarriageSeekingMyFollowMsg_123_8 msg) => DataUpdateWithParam(UPDATE_MYFOLLOW, msg);

    public void OnHeartBeatTips() => DataUpdate(UPDATE_HEARTBEATTIPS);

    [At(MainDot.Admirers)]
    private bool IsAdmired() => HasNewFans;
}
