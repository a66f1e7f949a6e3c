namespace com.game.module.Community;

/// <summary>Every role has a home page: a profile, a guest book, and moments that others like, answer and pass on.</summary>
public sealed partial class CommunityMode : BaseMode<CommunityMode>
{
    /// <summary>All but the last two come with what has changed.</summary>
    public const byte
        UPDATE_INFO = 1,
        UPDATE_SEX = 2,
        UPDATE_BIRTHDAY = 3,
        UPDATE_CITY = 4,
        UPDATE_ZONEMOMENTS = 5,
        UPDATE_MESSAGE = 6,
        UPDATE_REPLY_COMMENT_TIPS = 7,
        UPDATE_NOTE = 8,
        UPDATE_ZONE_MOMENT_COMMENT_ONE = 9,
        UPDATE_HOT = 10,
        UPDATE_GIFT = 11,
        UPDATE_FOLLOW = 12,
        UPDATE_ZONEMOMENT = 13,
        UPDATE_HEADICON_AFTER_SET = 14,
        UPDATE_HEADICON_FAIL_RETURN = 15;

    private const int GiftsFromLevel = 40, MostGifts = 100;

    private byte messageCurPage, messageMaxPage;
    private ushort followPage, followMaxPage;

    /// <summary>Whose guest book is being paged.</summary>
    private ulong curId;

    /// <summary>Somebody has written into the player's guest book.</summary>
    public bool IsShowZoneMessageTip { get; set; }

    /// <summary>The profile that is shown. On the player's own page it is the same object as <see cref="MyInfo"/>.</summary>
    public ZoneInfoMsg_76_1? Info { get; private set; }

    public ZoneInfoMsg_76_1? MyInfo { get; private set; }
    public List<PZoneMessage> messagelist { get; } = [];
    public bool HasMoreMessages => messageCurPage < messageMaxPage;
    public List<PZoneMomentFollow> followInfo { get; private set; } = [];

    /// <summary>0 after the last.</summary>
    public ushort NextFollowPage => followPage < followMaxPage ? (ushort)(followPage + 1) : (ushort)0;

    private static CommunityControl Control => CommunityControl.Instance;

    public string GetPZoneMomentRoleName(PZoneMomentRole role) => GetPZoneMomentRoleName(role.name, role.servId);

    public string GetPZoneMomentRoleName(string roleName, uint servId) => servId == Me.serverId ? roleName : $"{roleName}(S{servId})";

    internal void OfferGifts(int stride, Action<uint> buy)
    {
        if (Me.Level < GiftsFromLevel) MessageManager.Show(Word("PersonalZoneView_2700"));
        else QuickBuyWindow.Instance.OpenView(
            new(Word("PersonalZoneView_500"), (int)GetGiftPrice(), stride, stride, MostGifts, StoreShopConst.MoneyType.Diam_Bind_First, Word("PersonalZoneView_600")),
            order => buy((uint)order.num));
    }

    public uint GetGiftPrice() => BaseDataMgr.instance.GetSysPriceVos(PriceConst.PERSONAL_ZONE_GIFT)!.diam[0];

    /// <summary>The page has closed.</summary>
    public void ClearData()
    {
        momentsurPage = 0;
        momentsMaxPage = 0;
        messageCurPage = 0;
        messageMaxPage = 0;
        curTag = 0;
        momentsMsg = null;
        detail = null;
        messagelist.Clear();
    }

    public void OnInfo(ZoneInfoMsg_76_1 msg)
    {
        Info = msg;
        NoteOwnInfo(msg);
        DataUpdateWithParam(UPDATE_INFO, msg);
    }

    /// <summary>Whoever has asked for it; it also comes when somebody has liked the page.</summary>
    public void NoteOwnInfo(ZoneInfoMsg_76_1 msg)
    {
        if (msg.roleId != Me.Id) return;
        MyInfo = msg;
        if (Info?.roleId != Me.Id) return;
        Info = msg;
        DataUpdateWithParam(UPDATE_HOT, msg);
    }

    public void SetSex(byte sex) => Edit(UPDATE_SEX, info => info.sex = sex);

    public void SetBirthday(uint birthday) => Edit(UPDATE_BIRTHDAY, info => info.birthday = birthday);

    public void SetCity(uint city) => Edit(UPDATE_CITY, info => info.city = city);

    public void OnNote(string note) => Edit(UPDATE_NOTE, info => info.note = note);

    public void UpdateGift(uint count) => Edit(UPDATE_GIFT, info => info.giftNum = count);

    public void UpdateZoneLike(ZoneLikeMsg_76_5 msg)
    {
        if (Info == null) return;
        Info.hot = msg.hot;
        Info.giftNum = msg.giftNum;
        DataUpdateWithParam(UPDATE_HOT, Info);
    }

    public void OnFollow(ulong roleId)
    {
        if (Info?.roleId != roleId) return;
        Info.isFollow = Info.isFollow == 1 ? (byte)0 : (byte)1;
        DataUpdateWithParam(UPDATE_FOLLOW, Info);
    }

    /// <summary>Those of the feed and of the guest book, unless they have come.</summary>
    internal void GetFirstPages(ulong roleId)
    {
        if (momentsurPage == 0) GetNextZoneMomentsPage(curTag != 0 ? curTag : roleId == Me.Id ? HomeFeed : roleId);
        if (messageCurPage == 0) GetNextMessagePage(roleId);
    }

    public void GetNextMessagePage(ulong roleId)
    {
        if (roleId != curId)
        {
            messageCurPage = 0;
            curId = roleId;
        }
        if (HasMore(messageCurPage, messageMaxPage)) Control.GetMsg(roleId, (byte)(messageCurPage + 1));
    }

    public void OnMessage(ZoneMessageMsg_76_2 msg)
    {
        messageCurPage = msg.page;
        messageMaxPage = msg.pageSum;
        if (msg.page == 0) messagelist.Clear();
        messagelist.AddRange(msg.message);
        DataUpdateWithParam(UPDATE_MESSAGE, messagelist);
    }

    /// <summary>Somebody has written to the player, who has the guest book before him: its first page holds what is new.</summary>
    internal void GetNewMessages()
    {
        if (curId == Me.Id && messageCurPage > 0) Control.GetNewMessages();
    }

    internal void OnNewMessages(ZoneMessageMsg_76_2 msg)
    {
        if (curId != Me.Id) return;
        UpdateMessage(msg.message.FindAll(message => !messagelist.Exists(known => known.id == message.id)));
        if (CommunityLiuYanView.Existing is { IsShown: true }) IsShowZoneMessageTip = false;
    }

    public void UpdateMessage(List<PZoneMessage> list)
    {
        messagelist.InsertRange(0, list);
        DataUpdateWithParam(UPDATE_MESSAGE, messagelist);
    }

    public void DelMessage(uint mId)
    {
        messagelist.RemoveAll(message => message.id == mId);
        DataUpdateWithParam(UPDATE_MESSAGE, messagelist);
    }

    public void UpdateFollowInfo(ZoneFollowInfoMsg_76_33 msg)
    {
        followPage = msg.page;
        followMaxPage = msg.pageSum;
        followInfo = msg.page == 1 ? msg.list : [.. followInfo, .. msg.list];
    }

    public void GetNextFollowInfo()
    {
        if (followPage < followMaxPage) Control.GetFollowInfo(++followPage);
    }

    /// <summary>No pages at all means that nothing has been asked yet.</summary>
    private static bool HasMore(int page, int pages) => pages == 0 || page < pages;

    /// <summary>The player can only change the own profile.</summary>
    /// <param name="change">Answers with what the listeners are given.</param>
    private void Edit(byte code, Func<ZoneInfoMsg_76_1, object> change)
    {
        if (MyInfo != null) DataUpdateWithParam(code, change(MyInfo));
    }
}
