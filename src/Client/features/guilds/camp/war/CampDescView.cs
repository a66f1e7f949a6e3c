/*
 * Shows the rules text, the total of the camp task loop and the camp tickets, the last two read
 * from TaskModel and CampMode in Fill. Update repeats the request 115_21 once AskEvery has passed
 * since the last one.
 */
namespace com.game.module.Camp;

/// <summary>The second page of the kitchens' side panel: the rules, and what the player has earned.</summary>
[InTemplate(BattleView.Template, CampTaskView.Pages + "desc")]
public sealed partial class CampDescView : BaseView<CampDescView>
{
    [Child] private Button btnMall;
    [Child] private Label desc;
    [Child("sugar/num")] private Label tasksDone;
    [Child("quan/num")] private Label tickets;

    private double askedAt = Clock.Time;

    public override bool IsCloseCantrol => false;

    public override void Update()
    {
        if (Clock.Time - askedAt < CampTaskDescView.AskEvery) return;
        // Moved on before sending, so that the next updates wait a full interval again.
        askedAt = Clock.Time;
        CampControl.Instance.Send115_21();
    }

    protected override void Init() => btnMall.onClick = static _ => Camps.OpenStore();

    protected override void HandleAfterOpenView() => desc.Text = BaseDataMgr.instance.GetDataById<SysGuideLimitVo>(UIGuideConst.UI_CAMP_WAR)?.rules ?? "";

    protected override void Fill()
    {
        // A player without a loop of this type sees 0.
        tasksDone.Text = $"{TaskModel.Instance.TaskLoopInfo.Find(static loop => loop.type == (byte)TaskType.CampTask)?.total ?? 0}";
        tickets.Text = $"{CampMode.Instance.CampTick}";
    }
}
