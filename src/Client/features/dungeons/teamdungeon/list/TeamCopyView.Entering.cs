namespace com.game.module.TeamDungeon;

// The three ways in: with strangers, with one's own team, or by looking for one.
public sealed partial class TeamCopyView
{
    public void SingleMatchOnClick(SceneObject? go)
    {
        if (selectCopyItem != null) MapMode.LeaveFor(() => IfStrongEnough("TeamCopyView_100", static map => TeamEntry.MatchAlone(map.unikey)));
    }

    public void OnSingleEnter(SceneObject? go) => IfStrongEnough("TeamCopyView_200", SingleMatch);

    public void MultiMatchOnClick(SceneObject? go) => IfStrongEnough("TeamCopyView_200", TeamEntry.FindTeam);

    /// <summary>Or if the player insists.</summary>
    private void IfStrongEnough(string warning, Action<SysMapVo> enter)
    {
        if (selectCopyItem is not { Map: var map, NeedFight: var needed }) return;
        if (MeVo.instance.FightPoint >= (ulong)needed) enter(map);
        else WhileOpen.Ask(Word(warning), () => enter(map));
    }

    private void SingleMatch(SysMapVo map)
    {
        if (!TeamMode.Instance.HasTeam)
            MapMode.LeaveFor(() => WhileOpen.Ask(Word("TeamCopyView_1100"), FoundAndEnter, tick: ConfirmCommands.TEAMCOPY_SINGLE_ENTER));
        else if (TeamMode.Instance.IsLeader) MapMode.LeaveFor(() => TeamEntry.Retarget(map, LeadIn));
        else MessageManager.Show(Word("TeamCopyView_1000"));

        void FoundAndEnter()
        {
            TeamControl.Instance.CreateTeam(map.unikey);
            TeamControl.Instance.IntoMap(map.unikey);
        }

        void LeadIn()
        {
            if (map.unikey == TeamCopyMode.TeamTaskMap) TeamDungeonControl.Instance.SendAcceptTask();
            else TeamControl.Instance.IntoMap(map.unikey);
        }
    }
}
