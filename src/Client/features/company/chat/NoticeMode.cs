namespace com.game.module.Chat;

/// <summary>
/// The texts that wait for the notice strip. Notices go before rumours; of each kind only the latest are kept, and a rumour that has waited too
/// long is told no more: what it is about may be over, or have begun anew.
/// </summary>
public sealed partial class NoticeMode : BaseMode<NoticeMode>
{
    public const int UPDATE_NOTICE = 1, MAX_NOTICE_COUNT = 10;
    private const double FreshSeconds = 60;

    public List<NoticeItemVO> noticeList { get; } = [];
    public List<NoticeItemVO> rumorList { get; } = [];
    public int AllSize => noticeList.Count + rumorList.Count(IsFresh);

    public void AddNotice(int type, string content)
    {
        var list = type == (int)NoticeType.Notice ? noticeList : rumorList;
        if (list.Count == MAX_NOTICE_COUNT) list.RemoveAt(0);
        list.Add(new((NoticeType)type, content));
        DataUpdate(UPDATE_NOTICE);
    }

    public NoticeItemVO? GetNotice()
    {
        rumorList.RemoveAll(static rumour => !IsFresh(rumour));
        var list = noticeList.Count > 0 ? noticeList : rumorList;
        if (list is not [var oldest, ..]) return null;
        list.RemoveAt(0);
        return oldest;
    }

    [At(BattleClosing.Notices)]
    public void ClearList()
    {
        noticeList.Clear();
        rumorList.Clear();
    }

    private static bool IsFresh(NoticeItemVO rumour) => Clock.RealTime - rumour.Since <= FreshSeconds;
}
