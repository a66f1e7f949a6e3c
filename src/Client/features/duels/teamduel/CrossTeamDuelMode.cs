/*
 * Keeps what the server last said of the team duel and spreads it to the windows.
 * CrossTeamDuelControl calls the Update methods, which store the message before they raise a code
 * or open a window, so listeners find the new values. The mode also opens the search window for a
 * lone player, and closes it when a match is found or the duel ends.
 */
namespace com.game.module.TeamDuel;

/// <summary>Three against three, across worlds. It is matched like a team dungeon. Codes 1 to 3 come with a parameter.</summary>
public sealed partial class CrossTeamDuelMode : BaseMode<CrossTeamDuelMode>
{
    public const int
        UPDATE_DUEL_STATE = 1,
        UPDATE_DUEL_INFO = 2,
        UPDATE_DUEL_MATCHRESULT = 3,
        UPDATE_MATCH_MULTI = 4,
        UPDATE_CTDCOIN = 5;
    public const int TeamSize = 3;

    public MultiDuelStateMsg_93_3? duelState { get; private set; }
    public MultiDuelInfoMsg_93_1? duelInfo { get; private set; }

    /// <summary>The player's side is the left.</summary>
    public MultiDuelMatchResultMsg_93_6? matchResult { get; private set; }
    public MultiDuelStatResultMsg_93_9? statResult { get; private set; }

    public bool IsStart => duelState?.state == 1;

    /// <summary>
    /// Only state 1 counts as started and only state 0 closes the search; any other value does
    /// neither.
    /// </summary>
    public void UpdateDuelState(MultiDuelStateMsg_93_3 msg)
    {
        duelState = msg;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_GUIDE_CROSS_TEAM_DUEL, IsStart);
        if (msg.state == 0) MatchingView.Existing?.CloseView();
        DataUpdateWithParam(UPDATE_DUEL_STATE, msg);
    }

    public void UpdateDuelInfo(MultiDuelInfoMsg_93_1 msg) => DataUpdateWithParam(UPDATE_DUEL_INFO, duelInfo = msg);

    /// <summary>
    /// The coins are kept with the player's own data, not in this mode.
    /// </summary>
    public void UpdateCTDCoin(uint num)
    {
        MeVo.instance.ctdCoin = num;
        DataUpdate(UPDATE_CTDCOIN);
    }

    public void UpdateMatchResult(MultiDuelMatchResultMsg_93_6 msg)
    {
        matchResult = msg;
        MatchingView.Existing?.CloseView();
        CrossTeamDuelMatchOkView.Instance.OpenView(msg);
        DataUpdateWithParam(UPDATE_DUEL_MATCHRESULT, msg);
    }

    /// <summary>
    /// The window takes no argument and reads statResult itself, so the field must be set before it
    /// opens.
    /// </summary>
    public void OnMultiDuelStatResult(MultiDuelStatResultMsg_93_9 msg)
    {
        statResult = msg;
        CrossTeamDuelStatResultView.Instance.OpenView();
    }

    /// <summary>The search has begun. A team's room shows that itself.</summary>
    public void UpdateMatchOK(byte matchType)
    {
        // For a team only the code is raised, and CrossTeamDuelStartView answers it with its own
        // search window. A lone player has no room, so the window is opened here, and its callback
        // cancels the search.
        if (matchType != TeamCopyMode.MATCH_TYPE_SINGLE) DataUpdate(UPDATE_MATCH_MULTI);
        else MatchingView.Instance.OpenView(static () =>
        {
            TeamCopyMode.Instance.CancelMatch();
            MatchingView.Existing?.CloseView();
        });
    }
}
