/*
 * Shows the team members of the duel room and lets them invite, kick, search and leave. The
 * members come from TeamCopyMode's TeamInfo, which CrossTeamDuelMode.FollowTeam copies from the
 * player's ordinary team. Fill draws the slots from it. The start of a search arrives as a code of
 * CrossTeamDuelMode, while its cancelling and the loss of the team arrive as codes of
 * TeamCopyMode.
 */
namespace com.game.module.TeamDuel;

/// <summary>The room in which a team gathers for the duel.</summary>
public sealed partial class CrossTeamDuelStartView : WindowView<CrossTeamDuelStartView>
{
    /// <summary>
    /// The parts of a slot that are seen only while a member is in it; the invite part is seen only
    /// while it is empty.
    /// </summary>
    private static readonly string[] Particulars = ["name", "noReborn", "reborn", "touxiang"];

    [Child] private Button btn_close, btn_quit, btn_match;
    [Child("juese{0}", CrossTeamDuelMode.TeamSize, From = 1)] private UIWidgetContainer[] teams;

    public override string url => "UI/CrossTeamDuel/CrossTeamDuelStartView.assetbundle";

    private static TeamCopyMode Room => TeamCopyMode.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(CrossTeamDuelMode.Instance, ShowSearch, CrossTeamDuelMode.UPDATE_MATCH_MULTI);
        WhileOpen.Listen(Room, CloseView, TeamCopyMode.UPDATE_QUIT_TEAM);
        WhileOpen.Listen(Room, EndSearch, TeamCopyMode.UPDATE_MATCH_CANCEL);
    }

    protected override void Init()
    {
        // Both buttons leave the team, after a question: the room cannot be closed by them while
        // the team is kept.
        btn_close.onClick = btn_quit.onClick = _ => QuitTeam();
        btn_match.onClick = _ => OnMatch();
    }

    protected override void Fill()
    {
        // An empty list means the team is gone, and the slots are left alone; UPDATE_QUIT_TEAM
        // closes the room.
        if (Room.TeamInfo.list.Count == 0) return;
        btn_match.SetActive(Room.IsLeader);
        btn_quit.SetActive(!Room.IsLeader);
        for (var i = 0; i < teams.Length; i++) UpdateTeammate(i);
    }

    private void UpdateTeammate(int i)
    {
        var (slot, member) = (teams[i].Object, Room.TeamInfo.list.ElementAtOrDefault(i));
        foreach (var part in Particulars) slot.Find(part)!.SetActive(member != null);
        slot.Find("invite")!.SetActive(member == null);
        var kick = slot.Get<Button>("btn_kick")!;
        // Only the leader sees this button, and not on the leader's own slot.
        kick.SetActive(member != null && Room.IsLeader && member.id != MeVo.instance.Id);
        // The click is set anew in both cases, since a slot can pass from a member to empty and
        // back. Otherwise an empty slot would still open the profile of the one who left.
        teams[i].onClick = member == null ? static _ => InviteTeammate() : _ => OtherInfoView.Instance.OpenView(member.id);
        if (member == null) return;
        kick.onClick = _ => TeamControl.Instance.KickOther(member.id);
        slot.Get<Label>("name")!.Text = Verbatim(member.name);
        slot.Get<Sprite>("touxiang")!.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(member.job);
        // This comes after the loop above, which has switched both level parts on.
        RoleRebornControl.setLvView(member.lvl, slot.Find("reborn")!, slot.Find("noReborn")!, "[FFFFFF]");
    }

    /// <summary>
    /// Offers friends who are online and not yet in the team. The second list is passed empty.
    /// </summary>
    private static void InviteTeammate()
    {
        var free = FriendMode.Instance.friendsList.Where(static friend => friend.isOnline != 0 && !TeamMode.Instance.CheckTeamMember(friend.roleId));
        Room.UpdateCanInviteList([.. free.Select(static friend => friend.roleId)], []);
        TeamCopySelectView.Instance.OpenView(Word("CrossTeamDuelStartView_100"));
    }

    /// <summary>
    /// The question belongs to the open window, and the team is left only when it is confirmed.
    /// </summary>
    private void QuitTeam() => WhileOpen.Ask(Word("TeamCopyMatchView_200"), ConfirmQuit);

    private void ConfirmQuit()
    {
        TeamControl.Instance.QuitTeam();
        CloseView();
    }

    private static void OnMatch() => Room.Match(TeamCopyMode.MATCH_TYPE_MULTI, Room.TeamInfo.mapId);

    /// <summary>
    /// Only the leader can call off the search for the team. Another member ends it by leaving the
    /// team, so the button's text differs too.
    /// </summary>
    private static void ShowSearch()
    {
        MatchingView.Instance.cancelText = Word(Room.IsLeader ? "TeamCopyMatchView_400" : "TeamCopyMatchView_500");
        MatchingView.Instance.OpenView(static () =>
        {
            if (Room.IsLeader) Room.CancelMatch(); else TeamControl.Instance.QuitTeam();
            EndSearch();
        });
    }

    private static void EndSearch() => MatchingView.Existing?.CloseView();
}
