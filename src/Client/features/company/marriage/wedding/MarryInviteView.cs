using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>The couple's own window of their wedding: whom to invite, who has come, and the way to the ceremony.</summary>
public sealed partial class MarryInviteView : WindowView<MarryInviteView>
{
    private const byte Members = GuildConst.GUILD_MEMBER_TYPE_MARRY;

    [Child] private Button btn_close;
    [Child("left/ckb_hy")] private Toggle ckb_hy;
    [Child("left/ckb_zp")] private Toggle ckb_zp;
    [Child("left/ckb_bk")] private Toggle ckb_bk;
    [Child("left/ckb_sq")] private Toggle ckb_sq;
    [Child("panel0/scroll/grid")] private RowList grid;
    [Child] private Button btn_ok;
    [Child] private Button btn_add;
    [Child] private Label myInvite;
    [Child("sheInvite")] private Label loveInvite;

    private MarryInvitePanel invitePanel = null!;

    public override string url => "UI/Marry/MarryInvite.assetbundle";

    private static MarryMode Mode => MarryMode.Instance;
    private static GuildMode Guild => GuildMode.Instance;

    private static IEnumerable<MarryInviteData> Friends => FriendMode.Instance.friendsList.Select(static friend =>
        new MarryInviteData(friend.roleId, friend.name, friend.job, friend.lvl, friend.isOnline == 1, friend.customIcon));

    private static IEnumerable<MarryInviteData> Guests => Mode.MarryGuests?.Values.Select(static guest =>
        new MarryInviteData(0, guest.name, guest.job, guest.level, true, state: guest.isEnter ? MarryInviteData.CameIn : MarryInviteData.Invited)) ?? [];

    private static IEnumerable<MarryInviteData> Applicants =>
        Mode.MarryApplyList?.Select(static one => new MarryInviteData(one.roleId, one.name, one.job, one.level, one.isOnline)) ?? [];

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, UpdatePanel, MarryMode.UPDATE_INVITEDATA);
        WhileOpen.Listen(Guild, UpdatePanel, GuildMode.UPDATE_GUILD_MEMBERS2);
    }

    public void UpdatePanel()
    {
        if (ckb_bk.Value) invitePanel.SetData(Guests);
        else if (ckb_zp.Value) ShowGuild();
        else invitePanel.SetData((ckb_sq.Value ? Applicants : Friends).Where(MayBeInvited));
    }

    public void AddMoreOnClick() => Guild.GetMemberList(Members);

    public void SetOkBtnState()
    {
        var caption = (MapParser.Instance.IsMarryMap, Mode.WeddingState) switch
        {
            (true, MarryMode.WeddingState_Start) => "MarryInviteView_300",
            (false, MarryMode.WeddingState_Start or MarryMode.WeddingState_Starting) => "MarryInviteView_400",
            (false, MarryMode.WeddingState_Ready) => "MarryInviteView_500",
            _ => null,
        };
        btn_ok.Object.SetActive(caption != null);
        if (caption == null) return;
        btn_ok.isEnabled = Mode.AreDoorsOpen;
        btn_ok.label!.Text = Word(caption);
    }

    public void OnOk(SceneObject? go)
    {
        if (!MapParser.Instance.IsMarryMap)
        {
            if (Mode.AreDoorsOpen) MarryMode.GoToWedding();
        }
        else if (Mode.WeddingState == MarryMode.WeddingState_Start)
        {
            MarryControl.Instance.StartWeddingRitual();
            CloseView();
            MessageManager.Show(Word("MarryInviteView_900"));
        }
    }

    public void AddLimit(SceneObject? go) =>
        Ask(Word("MarryInviteView_100", Price(Diamonds(PriceConst.WeddingChair), "MarryInviteView_200")), MarryControl.Instance.IncInviteLimit);

    protected override void Init()
    {
        invitePanel = new(grid);
        btn_ok.onClick = OnOk;
        btn_add.onClick = AddLimit;
        btn_close.onClick = _ => CloseView();
        foreach (var tab in (Toggle[])[ckb_hy, ckb_zp, ckb_bk, ckb_sq])
            tab.OnChange.Add(() =>
            {
                if (!tab.Value) return;
                UpdatePanel();
                grid.ScrollToStartIfNew();
            });
    }

    protected override void AskServer()
    {
        Guild.CheckMemberInfos();
        Mode.GetMarryInviteData();
        MarryControl.Instance.GetInviteLimitInfo();
        if (ckb_zp.Value) UpdatePanel(); // it asks while it is empty
    }

    protected override void HandleAfterOpenView()
    {
        Guild.ClearMemberList(Members);
        UpdatePanel();
    }

    private static bool MayBeInvited(MarryInviteData one) =>
        one.id != 0 && one.id != MeVo.instance.Id && one.id != MeVo.instance.loveId && Mode.MarryGuests?.ContainsKey(one.id) != true;

    private void ShowGuild()
    {
        if (MeVo.instance.guildId == 0) invitePanel.SetData([]);
        else if (Guild.GetGuildMembers(Members) is not { } held) AddMoreOnClick();
        else
            invitePanel.SetData(
                held.list.Select(static one => new MarryInviteData(one.id, one.name, one.job, one.lvl, one.lastLogoutTime == 0)).Where(MayBeInvited),
                held.page < held.sum ? AddMoreOnClick : null);
    }

    protected override void Fill()
    {
        SetOkBtnState();
        btn_add.label!.Text = Word("MarryInviteView_600", Mode.InviteNum, Mode.InviteLimit);
        myInvite.Text = Word("MarryInviteView_700", Mode.InviteNum, Mode.EnterNum);
        loveInvite.Text = Word("MarryInviteView_800", Mode.LoveInviteNum, Mode.LoveEnterNum);
    }
}
