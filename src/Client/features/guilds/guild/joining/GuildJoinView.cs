/*
 * Lists guilds page by page, or the result of a search, and lets the player apply, contact an
 * owner or go on to founding. OpenOn resets the state and opens the window; AskServer requests the
 * first page, and TakePage joins each answer to guildListData. ShowFound switches to the search
 * result through bSearching. Both paths end in UpdateOtherGuildList, which settles the selection,
 * fills the rows and refreshes the buttons.
 */
namespace com.game.module.Guild;

/// <summary>The list of guilds, for applying to one or founding another.</summary>
public sealed partial class GuildJoinView : WindowView<GuildJoinView>
{
    /// <summary>The quiz has the same number.</summary>
    private const int Gate = 49;

    [Child("btn_onekey_apply")] private Button btnOnekeyApply;
    [Child("btn_contact_owner")] private Button btnContactOwner;
    [Child("btn_apply_enter")] private Button btnApplyEnter;
    [Child("guildlist/ScrolView/grid")] private RowList guilds;
    [Child("search/inp_zongpaimingcheng")] private TextInput inpGuildId;
    [Child("search/btn_ss")] private Button btnFind;
    [Child("menxun/content")] private Label labMenxun;
    [Child("menxun/none")] private SceneObject none;
    [Child] private Label presidentname;

    /// <summary>All pages so far.</summary>
    private GuildOtherListMsg_31_8? guildListData;
    private PGuildBase? selectItem;
    private bool bSearching;

    /// <summary>The guild for whose sake the panel is opened.</summary>
    private uint? sought;

    private static GuildMode Mode => GuildMode.Instance;

    public override string url => "UI/Guild/GuildJoinView.assetbundle";
    public override int panelID => Gate;
    public override bool IsShowMoney => true;

    public override void OpenView() => OpenOn(null);

    public void OpenViewById(uint id) => OpenOn(id);

    public void SelectGuildItem(PGuildBase guild)
    {
        selectItem = guild;
        UpdateOtherGuildList();
    }

    protected override void Init()
    {
        btnFind.onClick = _ => Find();
        inpGuildId.onSubmit = _ => Find();
        btnContactOwner.onClick = _ => ContactOwner();
        btnApplyEnter.onClick = _ =>
        {
            if (selectItem != null) Mode.JoinGuild(selectItem.id);
        };
        btnOnekeyApply.onClick = _ => Mode.OnekeyApply([]); // the server chooses
        InitFounding();
    }

    protected override void AskServer()
    {
        // With a page already held there is nothing to ask; OpenOn clears the list to force a new
        // request.
        if (guildListData != null) return;
        RequestMore();
        if (sought is { } id) Mode.FindGuildByGuildId(id);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, TakePage, GuildMode.UPDATE_OTHERGUILD_LIST);
        WhileOpen.Listen(Mode, ShowFound, GuildMode.UPDATE_FIND_GUILD);
        WhileOpen.Listen(Mode, MarkApplied, GuildMode.UPDATE_ONEKEY_APPLY);
        WhileOpen.Listen(Mode, EnterOwnGuild, GuildMode.UPDATE_GUILD_ID_CHANGED);
        SetButtonState();
    }

    private void OpenOn(uint? guildId)
    {
        // These fields are set before base.OpenView because AskServer goes by them.
        sought = guildId;
        selectItem = null;
        guildListData = null;
        base.OpenView();
        Mode.RememberVisit();
    }

    /// <summary>
    /// With no page held this asks for page 1, and with page 2 held for page 3.
    /// </summary>
    private void RequestMore() => Mode.GetOtherGuildInfo((ushort)((guildListData?.page ?? 0) + 1), true);

    private void TakePage()
    {
        // Only the page right after the last one is joined on, so a repeated or late answer cannot
        // double or misplace rows. While none is held, whichever page comes is taken.
        if (Mode.GuildOtherList is not { } next || guildListData != null && next.page != guildListData.page + 1) return;
        // A new message is built, so joining pages does not lengthen the list that GuildMode
        // holds.
        guildListData = new() { page = next.page, sum = next.sum, list = [.. guildListData?.list ?? [], .. next.list] };
        if (sought != null) return; // it does not take the place of the guild that the player came for
        bSearching = false;
        UpdateOtherGuildList();
    }

    private void Find()
    {
        // Text that is not a whole number, an empty field included, only brings the message. A
        // negative number wraps around instead of throwing: -1 becomes 4294967295.
        if (int.TryParse(inpGuildId.Text, out var id)) Mode.FindGuildByGuildId(unchecked((uint)id));
        else MessageManager.Show(Word("GuildView_1300"));
    }

    private void ShowFound()
    {
        // Dropped so that the first guild found becomes the selection.
        selectItem = null;
        bSearching = true;
        UpdateOtherGuildList();
    }

    private void MarkApplied()
    {
        if (Mode.ApplyGuidIds is [_, ..]) guildListData?.list.ForEach(static guild => guild.isApply = true);
    }

    private void UpdateOtherGuildList()
    {
        // Without data for the current mode the window is left as it is.
        if ((bSearching ? Mode.FindGuildList : guildListData?.list) is not { } shown) return;
        // An earlier selection is kept, otherwise the first guild is taken; an empty list clears
        // it.
        selectItem = shown is [var first, ..] ? selectItem ?? first : null;
        // Further pages are offered only outside a search and while some remain: page 1 of 3
        // offers more, page 3 of 3 does not.
        guilds.Show(shown, static (GuildItem row, PGuildBase guild) => row.SetGuildInfo(guild),
            !bSearching && guildListData?.page < guildListData?.sum ? RequestMore : null);
        // Compared by id; with no match the index is -1.
        guilds.Selected = shown.FindIndex(guild => guild.id == selectItem?.id);
        SetButtonState();
    }

    private void SetButtonState()
    {
        btnApplyEnter.isEnabled = btnOpenCreate.isEnabled = MeVo.instance.guildId == 0;
        btnOnekeyApply.isEnabled = MeVo.instance.guildId == 0 && !bSearching;
        btnContactOwner.SetActive(selectItem?.id != GuildMode.SchoolId);
        // A player cannot contact himself, nor anyone while nothing is selected.
        btnContactOwner.isEnabled = selectItem != null && selectItem.ownerId != MeVo.instance.Id;
        presidentname.Text = selectItem == null ? "" : Word("GuildJoinView_100", Verbatim(selectItem.ownerName));
        labMenxun.Text = selectItem == null ? "" : Verbatim(GuildMode.NoticeOf(selectItem));
        none.SetActive(labMenxun.Text == "");
    }

    private void ContactOwner()
    {
        if (selectItem is not { } guild) return;
        CloseView();
        GuildView.Existing?.CloseView();
        ChatMode.Instance.TalkTo(guild.ownerId);
    }

    private void EnterOwnGuild()
    {
        // The id also changes when a guild is lost; then this window stays open.
        if (MeVo.instance.guildId == 0) return;
        CloseView();
        GuildView.Instance.OpenView();
    }
}
