namespace com.game.module.Friends;

/// <summary>On the left, players whom one might ask; on the right, those who have asked.</summary>
[InTemplate(FriendView.Template, "addfriend")]
public sealed partial class AddFriendView : SimpleView
{
    private const int BatchesAllowed = 3, BatchSeconds = 300;

    [Child] private SceneObject left;
    [Child("left/ScrollView/Grid")] private RowList offers;
    [Child("right/panel/grid")] private RowList requests;
    [Child("left/btn_change")] private Button btn_change;
    [Child("right/btn_allyes")] private Button btn_allyes;
    [Child("right/btn_allno")] private Button btn_allno;

    private NameSearch search = null!;
    private List<TalkVo> offered = [];
    private long _btnClickLastTime;

    /// <summary>Which batch of suggestions is next, counted from the first of the last five minutes.</summary>
    [OfPlayer(1)] public static int times { get; set; } = 1;

    private static FriendMode Mode => FriendMode.Instance;
    private static FriendControl Control => FriendControl.Instance;

    public override void Show()
    {
        base.Show();
        onBtnBackClick();
        RightUpdateList();
        requests.ScrollToStartIfNew();
    }

    public void setIsSearching(bool value) => search.IsOn = value;

    public void LeftUpdateList()
    {
        var found = search.IsOn ? Mode.searchResultList : Mode.nearByList.FindAll(static near => Mode.findFriend(near.roleId) == null);
        offered = found.ConvertAll(static near => new TalkVo(near));
        DrawOffers();
        offers.ScrollToStartIfNew();
    }

    public void RightHideAllItems() => requests.Clear();

    public void RightUpdateList() => requests.Show(Mode.askList, (row, ask) =>
    {
        row.Stripe();
        row.Text("name", Verbatim(ask.name));
        row.Text("guilde", ask.fightpoint);
        row.Text("value", LanguageManager.WithUnit(RoleRebornMode.GetRebornAndLv((int)ask.lvl), "AddFriendView_200"));
        FramedHead.Show(row.FindChild("btn_head")!, ask.roleId, ask.job, ask.customIcon, ask.photoFrame);
        row.OnClick("btn_yes", () => onBtnFriendAccept(ask.roleId));
        row.OnClick("btn_no", () => onBtnFriendRefuse(ask.roleId));
        row.OnClick("btn_head", () => OtherInfoView.Instance.OpenView(ask.roleId));
    });

    public void onBtnSearchClick(SceneObject? go) => search.Search();
    public void onBtnFriendAccept(ulong roleId) => Control.ReplyFriendAskInfo(roleId, true);
    public void onBtnFriendRefuse(ulong roleId) => Control.ReplyFriendAskInfo(roleId, false);
    public void OnAddAllClick(SceneObject? obj) => Ask([.. offered]);
    public void OnAllYesClick(SceneObject? obj) => AnswerAll(true);
    public void OnAllNoClick(SceneObject? obj) => AnswerAll(false);

    /// <summary>Fetches other suggestions.</summary>
    public void OnChangeClick()
    {
        var now = ServerTime.Instance.Timestamp;
        if (times == 1) _btnClickLastTime = now;
        if (times > BatchesAllowed && now - _btnClickLastTime <= BatchSeconds)
        {
            MessageManager.Show(Word("AddFriendView_300"));
            return;
        }
        times = times > BatchesAllowed ? 1 : times + 1;
        Control.SendRequestForNearByInfo();
    }

    protected override void Init()
    {
        search = new(left, onBtnBackClick, startsAtOnce: true);
        btn_change.onClick = OnAddAllClick;
        btn_allyes.onClick = OnAllYesClick;
        btn_allno.onClick = OnAllNoClick;
    }

    protected override void OnRegiest()
    {
        WhileOpen.Listen(Mode, LeftUpdateList, FriendMode.NEARBY);
        WhileOpen.Listen(Mode, RightUpdateList, FriendMode.ASKLIST);
    }

    private static void AnswerAll(bool accept) => Mode.askList.ForEach(ask => Control.ReplyFriendAskInfo(ask.roleId, accept));

    private void onBtnBackClick()
    {
        setIsSearching(false);
        LeftUpdateList();
    }

    private void DrawOffers() => offers.Show(offered, (FriendItem row, TalkVo offer) =>
    {
        row.SetTalkVo(offer, search.IsOn, FriendItem.White);
        row.OnClick("btn_add", () => Ask(offer));
    });

    private void Ask(params TalkVo[] players)
    {
        foreach (var player in players)
        {
            Control.SendFriendAskInfo(player.roleId);
            offered.Remove(player);
        }
        DrawOffers();
        if (offered is []) OnChangeClick();
    }
}
