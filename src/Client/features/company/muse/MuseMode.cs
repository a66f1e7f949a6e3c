namespace com.game.module.Muse;

/// <summary>A muse gathers knights, whose gifts raise her heat. The server owns the relation; this is the last that it has told.</summary>
public sealed partial class MuseMode : ReminderMode<MuseMode>
{
    public enum MuseState { None = 1, Knight, Muse }

    public const int UPDATE_GIFT_INFO = 1, UPDATE_APPLY_KNIGHT = 2, UPDATE_MUSE_INFO = 3, UPDATE_GIFTLIST_INFO = 4;

    /// <summary>The values of <see cref="museState"/>.</summary>
    public const byte NotApplied = 0, Pending = 1, Granted = 2, HasGroup = 3;

    public const int TopLevel = 10;

    /// <summary>The player has applied since the window was opened.</summary>
    public bool isApply;

    /// <summary>Another muse whom the player is looking at; none while the player's own relation is shown.</summary>
    public PMuseInfo? checkMuse
    {
        get;
        set
        {
            field = value;
            NeedReCheckTips = true; // the marks rest meanwhile
        }
    }

    private bool isFirst = true;

    public byte museState { get; private set; }

    /// <summary>The muse whom the player serves.</summary>
    public ulong museID { get; private set; }

    public ulong checkMuseID => checkMuse?.id ?? 0;

    /// <summary>Whose page is shown, and who gets the gifts.</summary>
    public ulong ShownId => checkMuse?.id ?? (museID != 0 ? museID : MeVo.instance.Id);

    /// <summary>The page that came last, whoever's it is.</summary>
    public MuseInfoMsg_117_2 Page { get; private set; } = new() { hotLvl = 1 };

    public string museName => Page.name;
    public byte museJob => Page.job;
    public string customIcon => Page.customIcon;
    public byte hotLvl => Page.hotLvl;

    /// <summary>The heat within the level.</summary>
    public uint hot => Page.hot;

    public uint hotSum => Page.hotSum;
    public uint hotWeek => Page.hotWeek;

    /// <summary>The head knight first.</summary>
    public List<PMuseFan> knightList => Page.knightList;

    public List<PMuseInfo> museList { get; private set; } = [];
    public List<PMuseKnightApply> knightApplyList { get; private set; } = [];
    public List<PMuseGiftLog> giftList { get; private set; } = [];
    public List<PKeyValue> musePassReward { get; private set; } = [];
    public List<PKeyValue> knightPassReward { get; private set; } = [];

    public List<PMuseFan> fansList { get; private set; } = [];
    public ushort fansPage { get; set; } = 1;
    public ushort fansPageSum { get; private set; } = 1;
    public uint returnGiftCount { get; private set; }

    /// <summary>Who has had a gift in return.</summary>
    public List<ulong> sendRole { get; private set; } = [];

    public List<PMuseRank> lastWeekList { get; private set; } = [];

    /// <summary>Of muses or of knights.</summary>
    public List<PMuseRank> museRankList { get; private set; } = [];

    public List<PMuseRank> knightRankList { get; } = [];

    public byte rankPage { get; set; } = 1;
    public byte rankSumPage { get; private set; } = 1;

    /// <summary>An invitation waits for its answer.</summary>
    public bool havTips { get; set; }

    public ulong inviteMuseID { get; private set; }
    public string inviteMuseName { get; set; } = "";

    public List<SysMuse> SysMuseList => field ??= [.. BaseDataMgr.instance.GetDataListByType<SysMuse>()];

    public MuseState GetMeState() => museState == HasGroup ? MuseState.Muse : museID != 0 ? MuseState.Knight : MuseState.None;

    /// <summary>A level outside the table counts as the nearest in it.</summary>
    public SysMuse LevelRow(int level) => SysMuseList.Find(row => row.lvl == level) ?? (level < 1 ? SysMuseList[0] : SysMuseList[^1]);

    public void UpdateMuseState(MuseStateMsg_117_0 msg)
    {
        var before = GetMeState();
        museState = msg.state;
        museID = msg.id;
        NeedReCheckTips = true;
        if (before == MuseState.Muse && museState != HasGroup) ForgetGroup();
        if (GetMeState() != before) MuseView.Existing?.FollowRelation();
        if (isFirst && museState == HasGroup) RefreshMuseInfo(MeVo.instance.Id); // for the dots
        isFirst = false;
    }

    public void UpdateMuseList(List<PMuseInfo> list)
    {
        museList = list;
        MuseChooseView.Existing?.UpdateRank(list);
        MuseStarsLeageView.Existing?.UpdateMore(list);
    }

    public void UpdateMuseInfo(MuseInfoMsg_117_2 msg)
    {
        Page = msg;
        DataUpdate(UPDATE_MUSE_INFO);
    }

    public void UpdateKnightApplyList(List<PMuseKnightApply> list)
    {
        knightApplyList = list;
        DataUpdate(UPDATE_APPLY_KNIGHT);
    }

    public void UpdateKnightInvite(ulong id, string name)
    {
        inviteMuseID = id;
        inviteMuseName = name;
        havTips = true;
    }

    public void UpdateGiftLog(List<PMuseGiftLog> list)
    {
        giftList = list;
        DataUpdate(UPDATE_GIFTLIST_INFO);
        CheckGiftLogTips();
    }

    public void UpdateFansList(MuseFansMsg_117_15 msg)
    {
        fansList = msg.page == 1 ? msg.list : [.. fansList, .. msg.list];
        fansPage = msg.page;
        fansPageSum = msg.pageSum;
        if (MuseStarsLeageView.Existing is not { IsOpened: true }) MuseGiftLogView.Existing?.UpdateFansList();
    }

    public void UpdatePassReward(MusePassRewardMsg_117_16 msg)
    {
        musePassReward = msg.muse;
        knightPassReward = msg.knight;
        if (MuseView.Existing is { ShowsMuseTab: true }) MuseStartView.Instance.OpenView();
    }

    public void UpdateLastRank(List<PMuseRank> list)
    {
        lastWeekList = list;
        MuseStarsLeageView.Existing?.UpdateLastWeekRank(list);
    }

    public void UudataMuseRank(MuseRankMsg_117_21 msg)
    {
        museRankList = msg.page == 1 ? msg.list : [.. museRankList, .. msg.list];
        rankPage = msg.page;
        rankSumPage = msg.pageSum;
        if (MuseStarsLeageView.Existing is not { IsOpened: true }) return;
        MuseRankView.Instance.OpenView();
        MuseRankView.Instance.UpdateRank(museRankList, msg.type);
    }

    public void UpdateReturnGift(MuseGiftCountMsg_117_23 msg)
    {
        returnGiftCount = msg.count;
        sendRole = msg.rewardRole;
        MuseGiftLogView.Existing?.UpdateFansList();
        MuseGiftLogView.Existing?.UpdateSendInfo();
    }

    /// <summary>She may found another, which begins without gifts and applicants.</summary>
    private void ForgetGroup()
    {
        knightApplyList = [];
        giftList = [];
        oldList = [];
    }
}
