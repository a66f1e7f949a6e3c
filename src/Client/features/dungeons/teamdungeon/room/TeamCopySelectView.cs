namespace com.game.module.TeamDungeon;

/// <summary>Picks whom to invite, among the friends and the guild's members who have the dungeon's level.</summary>
public sealed partial class TeamCopySelectView : BaseView<TeamCopySelectView>
{
    public enum NAVIGATION_TYPE { NAV_INVITE_FRIEND = 1, NAV_INVITE_GUILD = 2 }

    private sealed record Guest(ulong Id, string Name, byte Job, ushort Level, byte Vip);

    [Child("left/function/0btn_friend")] private Toggle chkFriend;
    [Child("left/function/1btn_guild")] private Toggle chkGuild;
    [Child("left/btn_close")] private Button btnClose;
    [Child("left/title/label")] private Label lab_title;
    [Child("left/friend")] private SceneObject friendPanel;
    [Child("left/guild")] private SceneObject guildPanel;
    [Child("left/friend/scrollView/grid")] private RowList friendGrid;
    [Child("left/guild/scrollView/grid")] private RowList guildGrid;

    private TabHost tabs = null!;
    private string titlest = "";

    public override string url => "UI/TeamCopy/TeamCopySelectView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    public NAVIGATION_TYPE currentClickNavID => (NAVIGATION_TYPE)(tabs.Current + 1);

    private static TeamCopyMode Mode => TeamCopyMode.Instance;

    /// <summary>A map without a level has that of the map before it.</summary>
    private static int LowestLevel =>
        TeamMode.MapOf(Mode.TeamInfo.mapId)?.lvl is > 0 and var level ? level : TeamMode.MapOf(Mode.TeamInfo.mapId - 1)?.lvl ?? 0;

    public void OpenView(string title)
    {
        titlest = title;
        OpenView();
    }

    public void setClickNavState(NAVIGATION_TYPE type) => tabs.Show((int)type - 1);

    public void AddMoreOnClick() => GuildMode.Instance.GetMemberList(TeamCopyMatchView.GuildList);

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        tabs = new(WhileOpen, null, new(chkFriend, TabPage.Of(friendPanel, UpdateFriendList)), new(chkGuild, TabPage.Of(guildPanel, UpdateGuildList)));
    }

    protected override void AskServer()
    {
        Mode.RequestCanInvite(Mode.TeamInfo.mapId);
        if (tabs.Open == chkGuild) UpdateGuildList(); // it asks while it is empty
    }

    protected override void HandleAfterOpenView()
    {
        lab_title.Text = titlest;
        chkGuild.SetActive(MeVo.instance.guildId != 0);
        setClickNavState(NAVIGATION_TYPE.NAV_INVITE_FRIEND);
        TeamCopyMatchView.Existing?.ShowModel(false, 0);
        WhileOpen.Listen(Mode, () => { if (chkFriend.Value) UpdateFriendList(); else UpdateGuildList(); }, TeamCopyMode.UPDATE_CAN_INVITE);
        WhileOpen.Listen(GuildMode.Instance, UpdateGuildList, GuildMode.UPDATE_GUILD_MEMBERS2);
    }

    protected override void HandleBeforeCloseView() => TeamCopyMatchView.Existing?.ShowModel(true, 0);

    private void UpdateFriendList()
    {
        Show(friendGrid, Mode.GetCanInviteFriends().Select(static friend => new Guest(friend.roleId, friend.name, friend.job, friend.lvl, friend.vip)));
        friendGrid.ScrollToStartIfNew();
    }

    private void UpdateGuildList()
    {
        var pages = GuildMode.Instance.GetGuildMembers(TeamCopyMatchView.GuildList);
        var hasMore = pages == null || pages.page < pages.sum;
        var members = pages?.list.ConvertAll(static member => new Guest(member.id, member.name, member.job, member.lvl, member.vip));
        if (members != null) Show(guildGrid, members, hasMore ? AddMoreOnClick : null);
        if (hasMore && guildGrid.Count == 0) AddMoreOnClick(); // an empty list has no end to scroll to
    }

    private static void Show(RowList list, IEnumerable<Guest> guests, Action? more = null) =>
        list.Show(guests.Where(static guest => guest.Level >= LowestLevel), static (row, guest) =>
        {
            RoleRebornControl.setLvView(guest.Level, row.FindChild("reborn")!, row.FindChild("noReborn")!, "[FFFFFF]");
            row.Text("VIP/Label", guest.Vip);
            row.Text("name", Verbatim(guest.Name));
            row.Icon("yuankuangguaiwu/icon", RoleMode.Instance.GetPlayerHeadSpriteName(guest.Job));
            row.OnClick("btn_invite", () =>
            {
                if (Mode.CheckCanInvite(guest.Id)) Mode.TeamInvite(TeamCopyMode.CHANNEL_FRIEND, guest.Id);
            });
        }, more);
}
