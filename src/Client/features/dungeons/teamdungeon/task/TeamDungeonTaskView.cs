namespace com.game.module.TeamDungeon;

/// <summary>The side panel of a team at work: its task and its members. In a dream there are only the members.</summary>
[InBattle(BattleNode.TeamTask), InTemplate(BattleView.Template, "BattleView/teamTask")]
public sealed partial class TeamDungeonTaskView : TaskSidePanel<TeamDungeonTaskView>
{
    private const float SecondTabX = 57.8f, OnlyTabX = -7, TabY = 51.3f;

    [Child("teamTask/btnLeft")] private Button btnLeft;
    [Child("teamTask/panel")] private SceneObject panel;
    [Child("teamTask/panel/btnTask")] private Toggle togTask;
    [Child("teamTask/panel/btnTeam")] private Toggle togTeam;
    [Child("teamTask/panel/task")] private SceneObject task;
    [Child("teamTask/panel/team")] private SceneObject team;

    protected override (string Root, SceneObject Card, Button Arrow) Parts => ("teamTask", panel, btnLeft);
    protected override bool IsItsMap => MapParser.Instance.isTeamDungeon || isDream;

    private static bool isDream => MapParser.Instance.isDreamGorsa;

    public override bool TryOpen(BattleView battle)
    {
        if (!base.TryOpen(battle)) return false;
        if (!isDream && battle.clickedEntrust) AppMap.Instance.me?.Controller?.AiController?.SetHalfAi(true);
        return true;
    }

    protected override void Init()
    {
        base.Init();
        MainTeamDungeon.Instance.HostIn(team);
        togTask.OnChange.Add(() => TeamTaskNavigator.Instance.SetActive(togTask.Value));
        togTeam.onPress = (_, isDown) =>
        {
            if (isDown && togTeam.Value) TeamView.Instance.OpenView(0);
        };
    }

    protected override void HandleAfterOpenView()
    {
        TeamTaskNavigator.Instance.Init(task); // each player who signs in has a new one
        MainTeamDungeon.Instance.OpenView();
        (isDream ? togTeam : togTask).Value = true;
        if (!isDream) TeamTaskNavigator.Instance.OpenView();
        TeamTaskNavigator.Instance.SetActive(!isDream);
        togTask.SetActive(!isDream);
        togTeam.Transform.LocalPosition = new(isDream ? OnlyTabX : SecondTabX, TabY, 0);
        FollowMainTaskWhileOpen();
    }

    protected override void HandleBeforeCloseView() => MainTeamDungeon.Existing?.CloseView();
}
