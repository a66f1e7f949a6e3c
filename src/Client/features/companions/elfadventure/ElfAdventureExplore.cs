namespace com.game.module.ElfAdventure;

/// <summary>The board of the player's own tasks. When one of its countdowns has run out, it asks for the list each second until that comes.</summary>
[InTemplate(ElfAdventureView.Template, "explore")]
public sealed partial class ElfAdventureExplore : BaseView<ElfAdventureExplore>
{
    [Child("scroll/Grid")] private RowList grid;
    [Child("team")] private Label labTeam;
    [Child("time")] private Label labTime;
    [Child] private Button btn_flash;

    private int teamNum, teamMaxNum;

    /// <summary>None until the list has come.</summary>
    private Deadline? renewal;

    public override bool isDestroy => true;

    internal static long PriceOf(uint row) => BaseDataMgr.instance.GetDataById<SysPriceVo>(row)?.diam.FirstOrDefault() ?? 0;

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        switch (param)
        {
            case ElfAdventureTaskMsg_110_31 tasks:
                teamNum = tasks.list.Count(ElfAdventureMode.IsRunning);
                grid.Show(tasks.list, static (ExploreItem row, PElfAdventureTask task) => row.SetData(task));
                break;
            case ElfAdventureLvlMsg_110_30 level:
                teamMaxNum = ElfAdventureMode.TeamLimit(level.lvl) ?? teamMaxNum;
                break;
            case uint seconds when code == ElfAdventureMode.UPDATE_REFRESHTIME:
                renewal = Deadline.In(seconds, ClockKind.Server);
                labTime.Text = TimeUtil.GetCountdown((int)seconds);
                break;
        }
        labTeam.Text = $"{teamNum}/{teamMaxNum}";
    }

    protected override void Init() => btn_flash.onClick = _ =>
        WhileOpen.Ask(Word("ElfAdventureExplore_100", PriceOf(PriceConst.ErrandRenewal)), ElfAdventureControl.Instance.RefreshTask)
            .While(() => renewal is not { IsOver: true }); // then others come by themselves

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(ElfAdventureMode.Instance, DataUpdatedWithParam);
        WhileOpen.Every(1, Tick);
    }

    private void Tick()
    {
        if (renewal?.SecondsLeft is not { } left) return;
        labTime.Text = TimeUtil.GetCountdown(left);
        var isStale = left <= 0;
        for (var i = 0; i < grid.Count; i++) isStale |= ((ExploreItem)grid[i]).CountDown();
        if (isStale) ElfAdventureControl.Instance.GetAdventureTask();
    }
}
