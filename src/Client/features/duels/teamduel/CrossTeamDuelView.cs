/*
 * The entrance to the team duel, with its name, time and the player's count. The single button
 * starts a search at once through TeamCopyMode, while the team button leads through
 * CrossTeamDuelMode.FormTeam to the room. Both work only while the mode says that the duel has
 * started.
 */
using static com.game.consts.MapTypeConst;

namespace com.game.module.TeamDuel;

/// <summary>The two ways into the team duel: alone among strangers, or with a team.</summary>
[Guide(UIGuideConst.UI_GUIDE_CROSS_TEAM_DUEL)]
public sealed partial class CrossTeamDuelView : WindowView<CrossTeamDuelView>
{
    [Child] private Button btn_one, btn_team;
    [Child("jifen")] private Label labJifen;
    [Child("time")] private Label labTime;
    [Child("panelBG/title")] private Label labTitle;

    public override string url => "UI/CrossTeamDuel/CrossTeamDuelView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_CROSS_TEAM_DUEL;

    private static CrossTeamDuelMode Mode => CrossTeamDuelMode.Instance;

    protected override void Init()
    {
        btn_one.onClick = _ => OnOneClick();
        btn_team.onClick = _ => OnTeamClick();
        // The activity table is read with the panel's own number as key. Without a row the labels
        // keep the text they have.
        if (BaseDataMgr.instance.GetDataById<SysDailyActivityVo>((uint)panelID) is { } activity)
        {
            labTitle.Text = activity.name;
            labTime.Text = activity.info;
        }
    }

    protected override void Fill()
    {
        // Until the first info message the count is left as it is; afterwards it reads like 3/10.
        if (Mode.duelInfo is { } info) labJifen.Text = $"{info.tenTimes}/{info.maxTenTimes}";
        btn_one.isEnabled = btn_team.isEnabled = Mode.IsStart;
    }

    private static void OnOneClick() => TeamCopyMode.Instance.Match(TeamCopyMode.MATCH_TYPE_SINGLE, CROSS_TEAM_DUEL);

    private static void OnTeamClick()
    {
        // The data for invitations is requested before FormTeam, which opens the room at once when
        // the team already has the duel as its target.
        GuildMode.Instance.CheckMemberInfos();
        TeamCopyMode.Instance.RequestCanInvite(CROSS_TEAM_DUEL);
        Mode.FormTeam();
    }
}
