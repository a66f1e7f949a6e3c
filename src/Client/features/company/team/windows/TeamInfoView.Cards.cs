namespace com.game.module.Team;

// One card for each place in the team.
public sealed partial class TeamInfoView
{
    private const string Green = "[09C600]";

    [Child("teamlist/grid")] private RowList cards;
    [Child("expAddList/grid/{0}", 3)] private SceneObject[] expAddList;

    private void UpdateTeamList()
    {
        var members = teamInfo.list;
        foreach (var (index, marker) in expAddList.Index()) marker.SetActive(index >= members.Count - 1);
        cards.Show(Enumerable.Range(0, Math.Max(TeamMode.Places, members.Count)).Select(members.ElementAtOrDefault), (card, member) =>
        {
            card.Show("none", member == null);
            card.Show("none/onMatch", teamInfo.state == TeamMode.Matching);
            foreach (var part in (string[])["item", "name", "lvl", "job", "state", "btn_quit"]) card.Show(part, member != null);
            if (member != null) Fill(card, member);
        });
    }

    private void Fill(ListRow card, PTeamMember member)
    {
        var isMe = member.id == MeVo.instance.Id;
        card.Player(member.name, member.job, TeamRows.Level(member.lvl, "TeamInfoView_1400"));
        card.Show("item/leader", member.pos == TeamMode.Leader);
        card.OnClick("item", isMe ? null : () => TeamMemberSocialView.Instance.OpenView(member.id));
        card.Text("state", isMe ? "" : StateOf(member));
        card.Show("btn_quit", isMyTeam && (isMe || meIsLeader));
        card.Text("btn_quit/label", isMe ? Word("TeamInfoView_1200") : meIsLeader ? Word("TeamInfoView_1300") : "");
        card.OnClick("btn_quit", isMe ? Control.QuitTeam : () => Control.KickOther(member.id));
    }

    private static string StateOf(PTeamMember member) =>
        Mode.MyTeamInfo?.state == TeamMode.InDungeon && TeamMode.IsTeamDungeon(member.mapId) ? Green + Word("TeamInfoView_1500")
        : member.sn != TeamMode.Back ? Word("TeamInfoView_1100") : Green + Word("TeamInfoView_1000");
}
