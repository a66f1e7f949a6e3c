namespace com.game.module.TeamDungeon;

/// <summary>The way to the team task: to the team's window, with a team that aims at it.</summary>
internal static class TeamTaskDoor
{
    [Guide(UIGuideConst.UI_TEAMDUNGEON)]
    private static void Lead()
    {
        var tables = BaseDataMgr.instance;
        if (TeamMode.Instance.MyTeamInfo is not { } team)
        {
            OpenWindow();
            TeamControl.Instance.CreateTeam(tables.Find<SysDailyActivityVo>(UIGuideConst.UI_TEAMDUNGEON)?.map.FirstOrDefault() ?? 0);
        }
        else if (!TeamMode.Instance.IsLeader) MessageManager.Show(Word("UIGuideConst_400"));
        else if (team.mapId == TeamCopyMode.TeamTaskMap) OpenWindow();
        else Lifetimes.Map.Ask(Word("UIGuideConst_600", tables.GetMapVo(TeamCopyMode.TeamTaskMap)?.name ?? ""), OpenWindow);
    }

    private static void OpenWindow() => TeamView.Instance.OpenView(0);
}
