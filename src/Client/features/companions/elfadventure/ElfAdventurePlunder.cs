namespace com.game.module.ElfAdventure;

/// <summary>The tasks of the other camp that may be robbed.</summary>
[InTemplate(ElfAdventureView.Template, "plunder")]
public sealed partial class ElfAdventurePlunder : BaseView<ElfAdventurePlunder>
{
    internal const int RewardsShown = 3;

    [Child("scroll/Grid")] private RowList grid;
    [Child("count")] private Label labCount;
    [Child] private Button btn_flash;

    public override bool isDestroy => true;

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (param is not ElfAdventureRobTaskMsg_110_36 targets) return;
        labCount.Text = $"{targets.count}";
        grid.Show(targets.list, static (PlunderItem row, PElfAdventureRob target) => row.SetData(target));
    }

    protected override void Init() => btn_flash.onClick = _ => ElfAdventureControl.Instance.RobRefresh();

    protected override void HandleAfterOpenView() => WhileOpen.Listen(ElfAdventureMode.Instance, DataUpdatedWithParam);
}

[InTemplate(ElfAdventureView.Template, "plunder/scroll/Grid/item")]
public sealed partial class PlunderItem : ListRow
{
    [Child] private SceneObject head;
    [Child("name")] private Label labName;
    [Child("need")] private Label labNeed;
    [Child("state")] private Label labState;
    [Child] private Sprite camp;
    [Child] private Button btn_get;
    [Child] private RewardStrip reward;

    public void SetData(PElfAdventureRob entry)
    {
        HeadSpriteIcon.On(head).SetInfo(entry.roleId, entry.job, entry.customIcon, isRect: true);
        labName.Text = Verbatim(entry.name);
        labNeed.Text = $"{entry.fightPoint}";
        camp.SpriteName = MeVo.instance.campGroup == 1 ? "LT_yanpai" : "LT_tangpai";
        btn_get.isEnabled = entry.beRob != 1;
        (labState.Text, labState.Color) = btn_get.isEnabled ? (Word("ElfAdventurePlunder_200"), ColorConst.GREEN_COLOR)
            : (Word("ElfAdventurePlunder_100"), ColorConst.RED_COLOR);
        btn_get.onClick = _ =>
            ElfAGoView.Instance.OpenView((int)entry.fightPoint, elves => ElfAdventureControl.Instance.Rob(entry.roleId, entry.id, elves), null);
        reward.Show(entry.reward.Take(ElfAdventurePlunder.RewardsShown).ToList());
    }
}
