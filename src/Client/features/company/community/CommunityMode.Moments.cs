namespace com.game.module.Community;

// The feeds. A tag names one of four feeds, or, above them, a role whose own moments are meant.
public sealed partial class CommunityMode
{
    public const byte
        NextPage = 0,
        HomeFeed = 1,
        OfficialFeed = 2,
        ServerFeed = 3,
        WorldFeed = 4;
    private const byte LastFeed = 9, OwnMoments = 255, OthersMoments = 0;

    private ushort momentsurPage, momentsMaxPage;
    private ulong curTag;

    /// <summary>The home feed as last seen, which is shown while it is asked for again.</summary>
    private ZoneMomentsMsg_76_21? MyMomentsMsg;

    /// <summary>A moment that was opened by its id, and may be in no list.</summary>
    private PZoneMoment? detail;

    public ZoneMomentsMsg_76_21? momentsMsg { get; private set; }

    /// <summary>Whose page it is.</summary>
    public ulong RoleId { get; private set; }

    /// <summary>Moments in which somebody has answered the player, the newest first.</summary>
    public List<PZoneMoment> zoneMomentCommentTips { get; private set; } = [];

    public bool IsReplyCommentTips { get; set; }

    /// <summary>Nothing may be posted before this time of the real clock.</summary>
    public double cdTime { get; private set; }

    /// <summary>Each page of a role's own moments takes the place of the one before.</summary>
    public bool PagesReplace => curTag > LastFeed;

    public void OnCd(ushort cd) => cdTime = Clock.RealTime + cd;

    public void GetNextZoneMomentsPage(ulong tag)
    {
        if (tag != NextPage && tag != curTag)
        {
            momentsurPage = 0;
            curTag = tag;
        }
        if (!HasMore(momentsurPage, momentsMaxPage)) return;
        var page = (ushort)(momentsurPage + 1);
        if (PagesReplace) Control.MomentsGoto(curTag, page);
        else Control.GetZoneMoments((byte)curTag, page);
        if (tag == HomeFeed && page == 1 && MyMomentsMsg != null) Show(MyMomentsMsg, Me.Id);
    }

    public void OnZoneMoments(ZoneMomentsMsg_76_21 msg)
    {
        if (msg.tag != curTag) return; // the page that has asked is closed
        momentsurPage = msg.page;
        momentsMaxPage = msg.pageSum;
        if (momentsMsg != null && msg.page != 1)
        {
            momentsMsg.page = msg.page;
            momentsMsg.pageSum = msg.pageSum;
            momentsMsg.list.AddRange(msg.list);
            msg = momentsMsg;
        }
        if (msg.tag == HomeFeed) MyMomentsMsg = msg;
        Show(msg, Me.Id);
    }

    public void OnZoneMomentsGoto(ZoneMomentsGotoMsg_76_28 msg)
    {
        if (msg.roleId != curTag) return;
        momentsurPage = msg.page;
        momentsMaxPage = msg.pageSum;
        Show(new() { tag = msg.roleId == Me.Id ? OwnMoments : OthersMoments, list = msg.list, page = msg.page, pageSum = msg.pageSum }, msg.roleId);
    }

    /// <summary>The player has posted or forwarded.</summary>
    public void UpdateZoneMoments(List<PZoneMoment> list)
    {
        if (momentsMsg == null) return;
        if (momentsMsg.tag is not (OwnMoments or HomeFeed))
        {
            CommunityView.Existing?.OnDongTai();
            return;
        }
        momentsMsg.list.InsertRange(0, list);
        CommunityDynamicsView.Existing?.CloseSend();
        DataUpdateWithParam(UPDATE_ZONEMOMENTS, momentsMsg);
        CommunityDynamicsView.Existing?.ScrollToStart();
    }

    public void DelMoments(uint momentId)
    {
        if (momentsMsg == null) return;
        momentsMsg.list.RemoveAll(moment => moment.id == momentId);
        DataUpdateWithParam(UPDATE_ZONEMOMENTS, momentsMsg);
    }

    public void UpdateZoneLikeMoments(uint momentId)
    {
        if (Held(momentId) is not { } moment || IsLiked(moment)) return;
        foreach (var copy in Copies(momentId).Where(static copy => !IsLiked(copy)))
        {
            copy.like.Add(new() { id = Me.Id, name = Me.Name ?? "", servId = (ushort)Me.serverId });
            copy.likeNum++;
        }
        DataUpdateWithParam(UPDATE_ZONE_MOMENT_COMMENT_ONE, moment);
        MessageManager.Show(Word("CommunityMode_100"));
    }

    public void OnReplyComment(uint cId, List<PZoneMomentComment> list)
    {
        if (Held(cId) is not { } moment) return;
        foreach (var copy in Copies(cId))
        {
            copy.comments.AddRange(list);
            copy.commentNum++;
        }
        CommunityReplyView.Existing?.BackToDynamics();
        DataUpdateWithParam(UPDATE_ZONE_MOMENT_COMMENT_ONE, moment);
    }

    public void UpdateZoneMomentsDetail(PZoneMoment moment) => DataUpdateWithParam(UPDATE_ZONEMOMENT, detail = moment);

    /// <summary>After a lost link the server tells again what the player may have looked at.</summary>
    public void OnReplyCommentTips(List<PZoneMoment> tips)
    {
        var isNews = tips.Exists(tip => zoneMomentCommentTips.Find(old => old.id == tip.id)?.commentNum != tip.commentNum);
        zoneMomentCommentTips = [.. tips, .. zoneMomentCommentTips.Where(old => !tips.Exists(tip => tip.id == old.id))];
        IsReplyCommentTips = (IsReplyCommentTips || isNews) && CommunityTipsView.Existing is not { IsShown: true };
        foreach (var tip in tips) Renew(tip);
        DataUpdateWithParam(UPDATE_REPLY_COMMENT_TIPS, zoneMomentCommentTips);
    }

    /// <summary>Others have liked or answered it meanwhile, and it may be on show.</summary>
    private void Renew(PZoneMoment news)
    {
        foreach (var copy in Copies(news.id).Where(copy => copy != news))
        {
            copy.like = [.. news.like];
            copy.likeNum = news.likeNum;
            copy.comments = [.. news.comments];
            copy.commentNum = news.commentNum;
        }
        DataUpdateWithParam(UPDATE_ZONE_MOMENT_COMMENT_ONE, news);
    }

    private static bool IsLiked(PZoneMoment moment) => moment.like.Exists(static role => role.id == Me.Id);

    private PZoneMoment? Held(uint momentId) => Copies(momentId).FirstOrDefault();

    /// <summary>One moment may have come several times: in the feed, as a notice, by a link.</summary>
    private IEnumerable<PZoneMoment> Copies(uint momentId) =>
        (momentsMsg?.list ?? []).Concat(zoneMomentCommentTips).Append(detail).OfType<PZoneMoment>().Where(moment => moment.id == momentId).Distinct();

    private void Show(ZoneMomentsMsg_76_21 moments, ulong owner)
    {
        momentsMsg = moments;
        RoleId = owner;
        DataUpdateWithParam(UPDATE_ZONEMOMENTS, moments);
    }
}
