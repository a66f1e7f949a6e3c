using System.Numerics;

namespace com.game.module.Camp;

/// <summary>Below the camp's tasks: how the war stands, the two hand-ins, and the way to where it is fought.</summary>
[InTemplate(BattleView.Template, CampTaskView.Pages + "task/desc")]
public sealed partial class CampTaskDescView : BaseView<CampTaskDescView>
{
    /// <summary>How often the kitchens' pages ask how the war stands.</summary>
    public const float AskEvery = 10;

    private static readonly Vector3 WarPoint = new(47.5f, 0, 51);

    [Child("sugar/count1")] private Label lab_scoreL;
    [Child("sugar/count2")] private Label lab_scoreR;
    [Child("btn_left")] private Button Btn_Left;
    [Child("btn_right")] private Button Btn_Right;
    [Child("btn_left/label")] private Label Lab_Left;
    [Child("btn_right/label")] private Label Lab_Right;
    [Child] private Button btn_go;
    [Child("btn_go/time")] private Label lab_time;

    /// <summary>The stock has changed since the panel was opened: the buttons have other words for it.</summary>
    private bool hasNewStock;

    public override bool IsCloseCantrol => false;

    /// <summary>For scripts to fill.</summary>
    public void bornPoint(BaseControler controller) { }

    protected override void Init()
    {
        Btn_Left.onClick = static _ => CampControl.Instance.Send115_22(Camps.Goods.Left.Type);
        Btn_Right.onClick = static _ => CampControl.Instance.Send115_22(Camps.Goods.Right.Type);
        btn_go.onClick = static _ => AutoRoad.WhenFree(static () => AutoRoad.moveTo(AppMap.Hero, WarPoint, 0, static _ =>
        {
            if (!BattleMode.Instance.IsHalfAutoSystem) AppMap.Instance.me?.Controller?.AiController?.SetHalfAi(true);
        }, isTile: false));
    }

    protected override void HandleAfterOpenView()
    {
        lab_time.Text = "";
        hasNewStock = false;
        WhileOpen.Listen(GoodsMode.Instance, () => hasNewStock = true);
        WhileOpen.Listen<CampKitchenInfoMsg_115_21>(CampMode.Instance, CampMode.UPDATE_CAMP_WAR_INFO, ShowWar);
        WhileOpen.Every(AskEvery, CampControl.Instance.Send115_21, first: 0);
    }

    /// <summary>Both buttons follow the player's camp, which may change here.</summary>
    protected override void Fill()
    {
        if (CampMode.Instance.m_info is { } war) Camps.ShowScores(war.list, lab_scoreL, lab_scoreR);
        var (left, right) = (Camps.Mine == Camps.Sugar, hasNewStock) switch
        {
            (true, false) => ("CampTaskDescView_100", "CampTaskDescView_200"),
            (true, true) => ("CampTaskDescView_500", "CampTaskDescView_600"),
            (false, false) => ("CampTaskDescView_300", "CampTaskDescView_400"),
            (false, true) => ("CampTaskDescView_700", "CampTaskDescView_800"),
        };
        Lab_Left.Text = Word(left, Camps.Goods.Left.Held);
        Lab_Right.Text = Word(right, Camps.Goods.Right.Held);
    }

    private void ShowWar(CampKitchenInfoMsg_115_21 war)
    {
        WhileOpen.Stop(lab_time);
        if (war.time == 0) lab_time.Text = "[00ff00]" + Word("CampActionWarView_900");
        else WhileOpen.CountDown(lab_time, Deadline.In(war.time, ClockKind.Real), TimeLeft);
    }

    /// <summary>It rests at the last second: only the server says that the time has come.</summary>
    private static string TimeLeft(int seconds) => Word("CampActionWarView_800") + TimeUtil.GetTimeMmss(Math.Max(seconds, 1));
}
