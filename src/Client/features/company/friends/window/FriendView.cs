namespace com.game.module.Friends;

/// <summary>The window for recent contacts, friends, enemies and new friends. Every private talk takes place in it.</summary>
[Guide(UIGuideConst.UI_FRIEND)]
public sealed partial class FriendView : ChatTopPanelView<FriendView>
{
    public const string Template = "UI/Friend/FriendView.assetbundle";
    private const float WriteLogEvery = 15, AskContactsEvery = 30;

    private enum Page { Recent, Friends, Revenge, Add }

    [Child("title/label")] private Label title;
    [Child("toggles/ckb_rencent")] private Toggle ckb_rencent;
    [Child("toggles/ckb_friend")] private Toggle ckb_friend;
    [Child("toggles/ckb_revenge")] private Toggle ckb_revenge;
    [Child("toggles/ckb_add")] private Toggle ckb_add;
    [Child("friend")] private SceneObject talkPage;
    [Child("revenge")] private SceneObject revengePage;
    [Child("addfriend")] private SceneObject addPage;

    private readonly AddFriendView addFriend = new();
    private TabHost tabs = null!;
    private bool isaddfriend;

    /// <summary>Who is to be chosen as soon as the list has a row for them.</summary>
    private TalkVo? issiliaoopen;

    /// <summary>The partner of the talk.</summary>
    public TalkVo? curTalkVo { get; private set; }

    /// <summary>The player has not left the list since the last search was asked for. What it finds later breaks into no talk.</summary>
    internal bool IsSearchWanted { get; set; }

    public override string url => Template;
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isFastestAssetBundleLoad => false;

    private static FriendMode Mode => FriendMode.Instance;
    private static FriendControl Control => FriendControl.Instance;
    private static PrivateChatMode Talks => PrivateChatMode.Instance;
    private Page Shown => (Page)tabs.Current;

    public void OpenView(bool isaddfriend)
    {
        this.isaddfriend = isaddfriend;
        OpenView();
    }

    public void OpenView(ChatBasicInfoReqMsg_10_10 data)
    {
        curTalkVo = issiliaoopen = new(data);
        Talks.PrivChatOpenViewRoleId = data.roleId;
        if (curTalkVo.dataType != TalkVo.Friend) Talks.AddStranger(curTalkVo);
        ChatView.Instance.SetPrivateChatObject(data.roleName, data.roleId);
        if (IsOpened) ChooseTab();
        else OpenView();
    }

    public void OpenView(ChatVo chatVo)
    {
        curTalkVo = new(chatVo);
        Talks.PrivChatOpenViewRoleId = chatVo.senderId;
        if (curTalkVo.dataType == TalkVo.Stranger) Talks.AddStranger(curTalkVo);
        OpenView();
    }

    /// <summary>Turns to the add tab, a moment after a plain opening.</summary>
    public void OpenAdd() => WhileOpen.After(0.04f, () =>
    {
        if (isInited) tabs.Show(ckb_add);
        else isaddfriend = true;
    });

    public override void CloseView()
    {
        issiliaoopen = null;
        isaddfriend = false;
        BaseCloseView();
    }

    public void BaseCloseView() => base.CloseView();

    public override void Update() => ChatView.Instance.SoundUpdate(soundBeginView, soundBeginLabel);

    protected override void Init()
    {
        InitList();
        InitTalk();
        var partners = TabPage.Of(talkPage, onBtnBackClick);
        tabs = new(WhileOpen, title,
            new(ckb_rencent, partners, "FriendView_100") { Dot = static () => Talks.haveUnReadStrangerdMsg },
            new(ckb_friend, partners, "FriendView_200") { Dot = static () => Talks.haveUnReadFriendMsg },
            new(ckb_revenge, TabPage.Of(new RevengeView(), revengePage), "FriendView_300"),
            new(ckb_add, TabPage.Of(addFriend, addPage), "FriendView_400") { Dot = static () => Mode.ShowTips });
        InitTopPanel();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, OnFriendsChanged);
        WhileOpen.Listen(Talks, OnTalksChanged);
        WhileOpen.Every(WriteLogEvery, static () => Talks.CheckWriteChatLog(false));
        WhileOpen.Every(AskContactsEvery, AskForContacts, first: 0);
        Control.SendRequestForNearByInfo();
        isdeletefriend = false;
        ChooseTab();
    }

    protected override void Fill()
    {
        conversation.TellTimes();
        ShowBond();
    }

    protected override void HandleBeforeCloseView()
    {
        Talks.PrivChatOpenViewRoleId = 0;
        curTalkVo = null;
        Talks.CheckWriteChatLog(true);
        ChatSmallView.firstshowhhhd = false;
    }

    [Guide(UIGuideConst.UI_ADDFRIEND)]
    private static void OpenOnAdding() => Instance.OpenView(true);

    /// <summary>Anew, even if it is the one that is open.</summary>
    private void ChooseTab()
    {
        WhileOpen.Stop(tabs);
        setIsSearching(false);
        tabs.Show(curTalkVo != null ? curTalkVo.dataType == TalkVo.Friend ? ckb_friend : ckb_rencent : isaddfriend ? ckb_add : ckb_rencent);
    }

    private void AskForContacts()
    {
        if (gameObject!.ActiveInWorld) ChatMode.Instance.SendStrangerInfo();
    }

    private void OnFriendsChanged(object sender, int code)
    {
        switch (code)
        {
            case FriendMode.FRIEND:
                Updaterencent();
                updateFriendList();
                if (isdeletefriend && partners.Count > 0) isdeletefriend = false;
                else if (IsTalking) DescribeAgain();
                else if (!search.IsOn) autoSelectFirstOne();
                addFriend.LeftUpdateList();
                break;
            case FriendMode.ASKLIST:
                if (curTalkVo is { dataType: TalkVo.Applicant } asker && Mode.findApplyList(asker.roleId) == null)
                {
                    curTalkVo = null;
                    right.SetActive(false);
                }
                updateFriendList();
                break;
            case FriendMode.SEARCHRESULT when IsSearchWanted:
                ShowFound();
                break;
            case FriendMode.UPDATE_ISONLINE when Shown == Page.Recent:
                updateFriendList();
                break;
            case FriendMode.FRIEND_2 when !search.IsOn:
                updateFriendInfo();
                addFriend.LeftUpdateList();
                break;
        }
    }

    private void ShowFound()
    {
        if (Shown == Page.Add)
        {
            addFriend.setIsSearching(true);
            addFriend.LeftUpdateList();
            return;
        }
        setIsSearching(true);
        updateFriendList();
        rows.ScrollToStartIfNew();
    }

    private void OnTalksChanged(object sender, int code)
    {
        if (code is PrivateChatMode.UPDATE_PRIVATE_CHAT_MSG or PrivateChatMode.UPDATE_PRIVATE_CHAT_MSG_ALL)
        {
            if (Talks.PrivChatEventRoleId == curTalkVo?.roleId && right.ActiveInWorld) ShowMsgs(code == PrivateChatMode.UPDATE_PRIVATE_CHAT_MSG);
            else updateFriendList();
        }
        else if (code == PrivateChatMode.UPDATA_STANGER && Shown == Page.Recent && !search.IsOn) updateFriendList();
    }
}
