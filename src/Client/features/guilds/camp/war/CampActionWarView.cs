/*
 * Shows the kitchen war with both scores, the prize, the time left and two hand-in buttons.
 * AskServer sends 115_21, and ShowWar fills the window each time CampMode raises
 * UPDATE_CAMP_WAR_INFO, whoever asked for it. Init gives the buttons what stays the same, their
 * goods, names and icons; the held counts are written only by ShowWar.
 */
namespace com.game.module.Camp;

/// <summary>The war of the kitchens: both camps' totals, the prize, and the way there.</summary>
public sealed partial class CampActionWarView : BaseView<CampActionWarView>
{
    /// <summary>A time outside these bounds stands still.</summary>
    private const uint ShortestCount = 2, LongestCount = 899_999;

    [Child("body/btn_left")] private Button btn_left;
    [Child("body/btn_right")] private Button btn_right;
    [Child("body/btn_convert")] private Button btn_convert;
    [Child("body/btn_goto")] private Button btn_goto;
    [Child("body/time")] private Label time;
    [Child("body/lab_numA")] private Label lab_numA;
    [Child("body/lab_numB")] private Label lab_numB;
    [Child("body/lab_text")] private Label lab_text;
    [Child("body/item")] private ItemContainer item;

    public override string url => "UI/Camp/CampActionWarView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_GUILD_CAMP_WAR;

    public override void RegisterUpdateHandler() => WhileOpen.Listen<CampKitchenInfoMsg_115_21>(CampMode.Instance, CampMode.UPDATE_CAMP_WAR_INFO, ShowWar);

    public override void CloseView()
    {
        // Set on each close, whatever the flag was when the window opened.
        TaskModel.Instance.isAutoTask = true;
        base.CloseView();
    }

    protected override void Init()
    {
        btn_convert.onClick = static _ => Camps.OpenStore();
        btn_goto.onClick = static _ => MapMode.LeaveFor(static () =>
        {
            ExperienceView.Existing?.CloseView();
            Camps.GoToWar();
        });
        // These stay blank until ShowWar brings the first numbers.
        lab_numA.Text = lab_numB.Text = lab_text.Text = "";
        Bind(btn_left, Camps.Goods.Left);
        Bind(btn_right, Camps.Goods.Right);
    }

    protected override void AskServer() => SendAndWait(Module_115.write_115_21());

    protected override void HandleAfterOpenView()
    {
        // A player without a camp may look at the war, but the way there is disabled.
        if (Camps.Mine == Camps.None)
        {
            MessageManager.Show(Word("CampActionWarView_1000"));
            btn_goto.isEnabled = false;
        }
    }

    [Guide(UIGuideConst.UI_GUILD_CAMP_WAR)]
    private static void Lead()
    {
        if (Camps.CheckMember()) Instance.OpenView();
    }

    /// <summary>
    /// The goods' type chooses the name and is what a click sends in 115_22.
    /// </summary>
    private static void Bind(Button button, WarGoods goods)
    {
        button.onClick = _ => CampControl.Instance.Send115_22(goods.Type);
        button.FindInChild<Label>("name")!.Text = Word(goods.Type == 1 ? "CampActionWarView_100" : "CampActionWarView_200");
        button.FindInChild<Sprite>("icon")!.SetItemIcon(goods.Id);
    }

    private void ShowWar(CampKitchenInfoMsg_115_21 war)
    {
        Camps.ShowScores(war.list, lab_numA, lab_numB);
        // Only the first prize is shown; a null or empty list leaves the item and its text
        // untouched.
        if (war.reward is [var prize, ..])
        {
            item.Show(prize.key, prize.val);
            lab_text.Text = GoodsNames.Plain(prize.key);
        }
        var isSugar = Camps.Mine == Camps.Sugar;
        // Held is read at this moment, so a change of stock shows here with the next war message.
        btn_left.FindInChild<Label>("count")!.Text = Word(isSugar ? "CampActionWarView_500" : "CampActionWarView_700") + Camps.Goods.Left.Held;
        btn_right.FindInChild<Label>("count")!.Text = Word(isSugar ? "CampActionWarView_400" : "CampActionWarView_600") + Camps.Goods.Right.Held;
        ShowTime(war.time);
    }

    private void ShowTime(uint seconds)
    {
        // Each war message comes through here, and a countdown still running would write over the
        // new text.
        WhileOpen.Stop(time);
        // From 2 to 899,999 the time runs down; 1 or 900,000 is written once and stands. The Min
        // keeps the cast from turning negative: 3,000,000,000 becomes 2,147,483,647.
        if (seconds is >= ShortestCount and <= LongestCount) WhileOpen.CountDown(time, Deadline.In(seconds, ClockKind.Real), InWords);
        else time.Text = InWords((int)Math.Min(seconds, int.MaxValue));

        // Zero gives the closing word instead of a time, both at the end of a countdown and for a
        // war time of 0.
        static string InWords(int left) => left > 0 ? TimeUtil.GetTimeHhmm(left) : Word("CampActionWarView_300");
    }
}
