namespace com.game.module.Friends;

// The list of partners: recent contacts, friends, or what a search has found.
public sealed partial class FriendView
{
    [Child("friend/left")] private SceneObject left;
    [Child("friend/left/ScrollView/Grid")] private RowList rows;
    [Child("friend/left/none/label")] private Label noneLabel;

    private NameSearch search = null!;
    private List<TalkVo> partners = [];

    /// <summary>A friend is being deleted: nobody is chosen instead.</summary>
    private bool isdeletefriend;

    /// <summary>The partner is still in the list. While that is so nobody else is chosen: a half-written line would go to them.</summary>
    private bool IsTalking => right.ActiveSelf && partners.Exists(partner => partner.roleId == curTalkVo?.roleId);

    public void setIsSearching(bool value)
    {
        search.IsOn = value;
        if (value) right.SetActive(false);
    }

    public void onBtnSearchClick(SceneObject? go) => search.Search();

    public void onBtnBackClick()
    {
        var hadPending = issiliaoopen != null;
        setIsSearching(false);
        updateFriendList();
        if (hadPending) return;
        rows.ScrollToStartIfNew();
        WhileOpen.After(0, autoSelectFirstOne);
    }

    public void updateFriendList()
    {
        if (search.IsOn) List(Mode.searchResultList.ConvertAll(static found => new TalkVo(found)), "PrivateChatView_500");
        else if (Shown == Page.Recent) List(Talks.StrangerList.ConvertAll(static contact => new TalkVo(contact)), "PrivateChatView_400");
        else if (Shown == Page.Friends && Mode.IsFriendListInit)
        {
            Mode.friendsList.Sort(Talks.FriendSortFunc);
            List(Mode.friendsList.ConvertAll(static friend => new TalkVo(friend)), "PrivateChatView_300");
        }
        else clearFriendList();
    }

    public void clearFriendList()
    {
        partners = [];
        rows.Clear();
    }

    public void autoSelectFirstOne()
    {
        if (partners is [] || Mode.friendsList is [] && Talks.StrangerList is []) right.SetActive(false);
        else if (issiliaoopen == null) onFriendItemClick(partners[0].roleId);
    }

    public void onFriendItemClick(ulong roleId)
    {
        if (writesTo != roleId) input.Text = "";
        writesTo = roleId;
        curTalkVo = issiliaoopen?.roleId == roleId ? issiliaoopen : Describe(roleId) ?? curTalkVo;
        issiliaoopen = null;
        if (curTalkVo == null) return;
        ChatView.Instance.SetPrivateChatObject(curTalkVo.name, curTalkVo.roleId);
        showRightView();
        DrawRows();
        if (search.IsOn) Talks.AddStranger(curTalkVo);
    }

    /// <summary>The friend list is kept up to date by the server; the contacts who are friends follow it.</summary>
    public void Updaterencent()
    {
        foreach (var contact in Talks.StrangerList)
            if (Mode.findFriend(contact.roleId) is { } friend)
            {
                contact.lvl = friend.lvl;
                contact.vip = friend.vip;
                contact.fightPoint = friend.fightpoint;
                contact.isOnline = friend.isOnline != 0;
            }
    }

    /// <summary>Refreshes the friends' rows where they stand.</summary>
    public void updateFriendInfo()
    {
        partners = partners.ConvertAll(static partner => Mode.findFriend(partner.roleId) is { } friend ? new(friend) : partner);
        if (partners.Find(partner => partner.roleId == curTalkVo?.roleId) is { dataType: TalkVo.Friend } current)
        {
            curTalkVo = current;
            showRightViewRoleInfo();
        }
        DrawRows();
        Updaterencent();
    }

    /// <summary>The partner may have become a friend, or be one no longer.</summary>
    private void DescribeAgain()
    {
        curTalkVo = Describe(curTalkVo!.roleId) ?? curTalkVo;
        showRightViewRoleInfo();
    }

    private static TalkVo? Describe(ulong roleId) =>
        Mode.findFriend(roleId) is { } friend ? new(friend)
        : Mode.findApplyList(roleId) is { } ask ? new(ask)
        : Talks.findStranger(roleId) is { } contact ? new(contact)
        : Mode.findSearchResult(roleId) is { } found ? new(found) : null;

    private void InitList() => search = new(left, onBtnBackClick, startsAtOnce: false);

    private void List(List<TalkVo> entries, string emptyKey)
    {
        partners = entries;
        noneLabel.Text = Word(emptyKey);
        DrawRows();
        if (partners.FindIndex(partner => partner.roleId == issiliaoopen?.roleId) is not (>= 0 and var pending)) return;
        onFriendItemClick(partners[pending].roleId);
        rows.ScrollTo(pending);
    }

    private void DrawRows()
    {
        rows.Show(partners, (FriendItem row, TalkVo partner) =>
        {
            row.SetTalkVo(partner, search.IsOn, FriendItem.Brown);
            row.OnClick(() => onFriendItemClick(partner.roleId));
        });
        rows.Selected = right.ActiveSelf ? partners.FindIndex(partner => partner.roleId == curTalkVo?.roleId) : -1;
    }
}
