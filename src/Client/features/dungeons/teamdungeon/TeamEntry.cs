namespace com.game.module.TeamDungeon;

/// <summary>The ways into a dungeon that the team dungeons and the experience dungeon share.</summary>
public static class TeamEntry
{
    /// <summary>How far above the leader the members of a team may be.</summary>
    private const int LevelsAbove = 750;

    /// <summary>Nobody is matched inside an instance: it is left first.</summary>
    public static void MatchAlone(uint mapId)
    {
        if (!MapParser.Instance.IsShowQuitTips)
        {
            Ask();
            return;
        }
        CopyMode.Instance.ApplyQuitCopy();
        MapMode.Instance.changeMapFunc = Ask;

        void Ask() => TeamCopyMode.Instance.Search(TeamCopyMode.MATCH_TYPE_SINGLE, mapId);
    }

    /// <summary>Shows that the server is searching, for as long as it does.</summary>
    public static void FollowMatching(Lifetime whileOpen)
    {
        whileOpen.Listen(TeamCopyMode.Instance, ShowMatching, TeamCopyMode.UPDATE_MATCH_SINGLE);
        whileOpen.Listen(TeamCopyMode.Instance, HideMatching, TeamCopyMode.UPDATE_MATCH_CANCEL);
    }

    /// <summary>Opens the team window for a map. A leader is first asked whether the team is to go there.</summary>
    public static void FindTeam(SysMapVo map)
    {
        if (TeamMode.Instance.IsLeader) Retarget(map, () => TeamView.Instance.OpenView(map.unikey));
        else TeamView.Instance.OpenView(map.unikey);
    }

    public static void Retarget(SysMapVo map, Action then) => Lifetimes.Map.Ask(Word("TeamCopyView_900") + map.name, () =>
        {
            TeamControl.Instance.ChangeMap(map.unikey, (ushort)map.lvl, (ushort)(MeVo.instance.Level + LevelsAbove));
            then();
        }, tick: ConfirmCommands.CHANGE_TEAM_TARGET);

    private static void ShowMatching()
    {
        MatchingView.Instance.content = Word("TeamCopyView_700");
        MatchingView.Instance.OpenView(static () =>
        {
            TeamCopyMode.Instance.CancelMatch();
            HideMatching();
        });
    }

    private static void HideMatching() => MatchingView.Existing?.CloseView();
}
