/*
 * Lists the open tasks of the star war beside the battle, with the team on a second tab. Once
 * open, the panel listens to StarWarMode: a start or task update rebuilds the rows, and a message
 * update shows the message object for a few seconds. A click on a row goes to WalkTo, which stops
 * the automatic fighting and sends the hero to a random point of the task's path.
 */
namespace com.game.module.StarWar;

/// <summary>On the field of the star war: the open tasks, each of which leads to its place, or the team.</summary>
[InBattle(BattleNode.StarWar), InTemplate(BattleView.Template, "BattleView/StarWar")]
public sealed partial class StarWarFightView : FoldingPanel<StarWarFightView>
{
    private const int TasksShown = 5;
    private const float MessageSeconds = 5;

    [Child("container/btn_star")] private Toggle togStar;
    [Child("container/btn_team")] private Toggle togTeam;
    [Child("container/star")] private SceneObject star;
    [Child("container/team")] private SceneObject team;
    [Child("container/star/Scroll View/grid")] private RowList grid;
    [Child] private SceneObject message;

    private TabHost tabs = null!;
    private TeamPane teamPane = null!;

    protected override bool IsItsMap => MapParser.Instance.isStarWar;
    protected override TopArea TopArea => TopArea.Untouched;
    protected override (string Card, string Arrow) Fold => ("container", "btnLeft");

    private static StarWarMode Mode => StarWarMode.Instance;

    protected override void Init()
    {
        base.Init();
        teamPane = new(team, "StarWarFightView_400", static () => TeamView.Instance.OpenView(MapParser.Instance.MapId),
            static () => TeamCopyMode.Instance.CallIntoCopy());
        tabs = new(WhileOpen, null, new(togStar, TabPage.Of(star, UpdateTasks)), new(togTeam, TabPage.Of(team)));
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, DataUpdatedWithParam);
        HideMessage();
        tabs.Show(togStar);
    }

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        // A new start time rebuilds the rows too, because MustWait depends on it and decides what
        // a row says.
        if (code is StarWarMode.UPDATE_START or StarWarMode.UPDATE_TASK) UpdateTasks();
        if (code != StarWarMode.UPDATE_MESSAGE) return;
        message.SetActive(true);
        WhileOpen.After(MessageSeconds, HideMessage);
    }

    public void UpdateTasks()
    {
        // No list yet counts as an empty one. Only states below HandedIn pass, which are Doing and
        // Done, and a task without a row in the data table is dropped.
        var open = from task in Mode.Tasks ?? [] where task.state < StarWarMode.HandedIn
                   let vo = BaseDataMgr.instance.Find<SysStarWarVo>(task.taskId) where vo != null select (task, vo);
        // The mode keeps its tasks sorted by id, so the lowest ids win: of seven open tasks the
        // last two are left out.
        grid.Show(open.Take(TasksShown), static (row, entry) =>
        {
            var (task, vo) = entry;
            var verb = vo.type switch { StarWarMode.Fight => Word("StarWarFightView_200"), StarWarMode.Visit => Word("StarWarFightView_300"), _ => "" };
            row.Text("name", $"{vo.name}[-]");
            // A task with num 2 and max 5 ends in "(2/5)"; one that must wait shows the waiting
            // text and no progress.
            row.Text("task", MustWait(vo) ? Word("StarWarFightView_100") : $"{verb}{vo.name}({task.num}/{task.max})[-]");
            row.OnClick(() => WalkTo(vo));
        });
    }

    private static bool MustWait(SysStarWarVo vo) => vo.limit && !Mode.IsStart;

    /// <summary>The hero stops fighting for the way, and begins again where there is something to fight.</summary>
    private static void WalkTo(SysStarWarVo vo)
    {
        // IsStart follows the clock, so a row drawn as open may have to wait by the time it is
        // clicked.
        if (MustWait(vo))
        {
            MessageManager.Show(Word("StarWarFightView_100"));
            return;
        }
        if (AppMap.HeroAi == null) return;
        // Automatic fighting is switched off before the walk begins, so that the two do not both
        // steer the hero.
        if (HalfAuto.IsOn) FightByItself(false);
        if (vo.type is not (StarWarMode.Fight or StarWarMode.Visit) || vo.path is []) return;
        var point = vo.path[MathUtils.Random(vo.path.Length)];
        // Each path entry holds x and then y. Only a Fight task gets a callback for the arrival;
        // on a Visit the hero just walks there.
        AutoRoad.moveTo(new RunPathVo(MapParser.Instance.MapId, point[0], point[1]),
            vo.type == StarWarMode.Fight ? static _ => FightByItself(!HalfAuto.IsOn) : null);
    }

    /// <summary>
    /// The skill view is refreshed with the switch, so call this instead of HalfAuto.Switch alone.
    /// </summary>
    private static void FightByItself(bool isOn)
    {
        HalfAuto.Switch(isOn);
        MainView.Instance.skillView.UpdateAutoSystem();
    }

    public void UpdateMyTeam(PTeam? info) => teamPane.Show(info);

    protected override void Fill() => UpdateMyTeam(TeamMode.Instance.MyTeamInfo);

    private void HideMessage() => message.SetActive(false);
}
