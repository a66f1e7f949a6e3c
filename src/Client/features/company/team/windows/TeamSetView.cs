namespace com.game.module.Team;

/// <summary>The leader chooses where the team is bound and which levels may join.</summary>
public sealed partial class TeamSetView : WindowView<TeamSetView>
{
    private const int HighestLevel = 3000;

    [Child("maplist/grid")] private RowList mapList;
    [Child("lvl_low/btn_decrease")] private Button lowDown;
    [Child("lvl_low/btn_increase")] private Button lowUp;
    [Child("lvl_hight/btn_decrease")] private Button highDown;
    [Child("lvl_hight/btn_increase")] private Button highUp;
    [Child("lvl_low/use_count/Label")] private Label labLow;
    [Child("lvl_hight/use_count/Label")] private Label labHigh;
    [Child] private Button btn_ok;

    private TargetTree targets = null!;
    private uint selectMapID;

    public override string url => "UI/team/TeamSetView.assetbundle";

    /// <summary>Each bound pushes the other before it.</summary>
    public int LowValu
    {
        get;
        set
        {
            labLow.Text = $"{field = Math.Clamp(value, 1, HighestLevel)}";
            if (HightValu < field) HightValu = field;
        }
    }

    public int HightValu
    {
        get;
        set
        {
            labHigh.Text = $"{field = Math.Clamp(value, 1, HighestLevel)}";
            if (LowValu > field) LowValu = field;
        }
    }

    private static PTeam? Stored => TeamMode.Instance.MyTeamInfo;

    protected override void Init()
    {
        targets = new(mapList, Choose);
        lowDown.onClick = _ => LowValu--;
        lowUp.onClick = _ => LowValu++;
        highDown.onClick = _ => HightValu--;
        highUp.onClick = _ => HightValu++;
        btn_ok.onClick = _ => OnOk();
    }

    protected override void HandleAfterOpenView()
    {
        LowValu = Stored?.minLvl ?? 0;
        HightValu = Stored is { maxLvl: not 0 and var highest } ? highest : HighestLevel;
        selectMapID = Stored?.mapId ?? 0; // who only changes the levels keeps the target
        targets.Build();
    }

    protected override void Fill() => targets.Refresh();

    private void Choose(TeampMap map)
    {
        selectMapID = map.Target;
        if (Stored?.minLvl < map.lvl) LowValu = map.lvl;
    }

    private void OnOk()
    {
        CloseView();
        var (low, high) = (LowValu, HightValu) is (1, HighestLevel) ? (0, 0) : (LowValu, HightValu); // any level
        if (Stored is { } team && (team.minLvl != low || team.maxLvl != high || team.mapId != selectMapID))
            TeamControl.Instance.ChangeMap(selectMapID, (ushort)low, (ushort)high);
    }
}
