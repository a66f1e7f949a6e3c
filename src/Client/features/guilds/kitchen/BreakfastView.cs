/*
 * Shows today's breakfast with its two sides and lets the player sign in for it or book
 * tomorrow's. AskServer requests the state, and Fill draws it from BreakfastMode, doing nothing
 * until a first answer is there. The message names two rows of the same table, signId for today
 * and orderId for tomorrow, and a missing row leaves its part of the panel unchanged. Both buttons
 * only send requests; what they show follows from the states in the message.
 */
using System.Numerics;

namespace com.game.module.Kitchen;

/// <summary>Today's two tables, and the booking for tomorrow.</summary>
[Guide(UIGuideConst.UI_BREAKFAST)]
public sealed partial class BreakfastView : BaseView<BreakfastView>
{
    /// <summary>
    /// The two values belong to different fields: Booked is compared with orderState, Served with
    /// signState.
    /// </summary>
    private const byte Booked = 1, Served = 2;

    /// <summary>What the button to sit down says in each state.</summary>
    private static readonly string[] SignTitles = ["BreakfastView_100", "BreakfastView_200", "BreakfastView_300", "BreakfastView_400", "BreakfastView_500"];

    [Child("body/TopLeft")] private SceneObject sugarTeam;
    [Child("body/TopRight")] private SceneObject saltTeam;
    [Child("body/BottomRight/base_reward_today/num")] private Label baseRewardToday;
    [Child("body/BottomRight/daka/renshu")] private Label daka;
    [Child("body/BottomLeft/base_reward/num")] private Label baseRewardTomorrow;
    [Child("body/BottomLeft/yuyue/renshu")] private Label yuyue;
    [Child("body/BottomLeft/btn_yuyue/price")] private Label btnPrice;
    [Child("body/sugar/num")] private Label sugarNum;
    [Child("body/salt/num")] private Label saltNum;
    [Child("body/BottomLeft/btn_yuyue")] private Button btn_order;
    [Child("body/BottomRight/btn_daka")] private Button btn_sign;
    [Child("body/Center/reward")] private ItemContainer reward;
    [Child("body/TopLeft/shouhuo/icon")] private Sprite icon1;
    [Child("body/TopRight/shouhuo/icon")] private Sprite icon2;
    [Child("body/BottomRight/base_reward_today/icon")] private Sprite icon3;
    [Child("body/BottomLeft/base_reward/icon")] private Sprite icon4;
    [Child("body/BottomLeft/btn_yuyue/icon")] private Sprite icon5;

    /// <summary>
    /// Where the caption stands while a price is shown, read once in Init before ShowBooked can
    /// move it.
    /// </summary>
    private Vector3 besidePrice;

    public override string url => "UI/Breakfast/BreakfastView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_BREAKFAST;

    /// <summary>How many of those who booked have got up.</summary>
    public static string ShareOf(PCampBreakfast side) => FormattableString.Invariant($"{(side.orderNum == 0 ? 0 : 100f * side.signNum / side.orderNum):f1}%");

    protected override void Init()
    {
        btn_sign.onClick = static _ => BreakfastControl.Instance.SignBreakfast();
        besidePrice = btn_order.FindChild("title")!.Transform.LocalPosition;
    }

    protected override void AskServer() => BreakfastControl.Instance.GetBreakfastInfoMsg();

    protected override void Fill()
    {
        if (BreakfastMode.Instance.breakfastInfo is not { } info) return;
        var tables = BaseDataMgr.instance;
        if (tables.Find<SysSideBreakfastVo>(info.signId) is { } today)
        {
            // The first entry of signInfo belongs to the sugar side and the second to the salt
            // side. If one is missing, ShowTable gets null and leaves that side as it was.
            ShowTable(sugarTeam, sugarNum, today.sugar_name, info.signInfo.ElementAtOrDefault(0));
            ShowTable(saltTeam, saltNum, today.salt_name, info.signInfo.ElementAtOrDefault(1));
            ShowCoin(today.money, icon1, icon2, icon3);
        }
        baseRewardToday.Text = $"{info.signAmount}";
        daka.Text = $"{info.signNum}/{info.signMax}";
        if (tables.Find<SysSideBreakfastVo>(info.orderId) is { } tomorrow) ShowBooking(info, tomorrow);
        // Comes after ShowBooking and does not depend on the row for tomorrow, so a booked
        // breakfast hides the price even if ShowBooking has just written it.
        ShowBooked(info.orderState == Booked);
        // The state is the index of the title. Only state 2 enables the button, and a state of 5
        // or more leaves both title and button unchanged.
        if (info.signState < SignTitles.Length) Set(btn_sign, SignTitles[info.signState], isEnabled: info.signState == Served);
        // Takes the first reward in the list if it has at least an id and a count; further rewards
        // and further numbers are ignored.
        if (tables.Find<SysSideActivityVo>((uint)panelID)?.special_reward is [[var id, var count, ..], ..]) reward.Show(id, count);
    }

    /// <summary>
    /// The share label comes as its own argument because it lies outside the side's object, while
    /// the other figures are found inside it.
    /// </summary>
    private static void ShowTable(SceneObject table, Label share, string dish, PCampBreakfast? side)
    {
        if (side == null) return;
        table.Get<Label>("title")!.Text = dish;
        table.Get<Label>("yuyue/num")!.Text = $"{side.orderNum}";
        table.Get<Label>("daka/num")!.Text = $"{side.signNum}";
        table.Get<Label>("shouhuo/num")!.Text = $"{side.perReward}";
        share.Text = ShareOf(side);
    }

    private void ShowBooking(CampBreakfastInfoMsg_115_31 info, SysSideBreakfastVo tomorrow)
    {
        btnPrice.Text = $"{tomorrow.price}";
        baseRewardTomorrow.Text = $"{info.orderAmount}";
        yuyue.Text = $"{info.orderNum}/{tomorrow.limit}";
        // Set again on each fill, so that the order carries the currency and price of the row now
        // on display.
        btn_order.onClick = _ => BreakfastControl.Instance.OrderBreakfast(tomorrow.money, tomorrow.price);
        ShowCoin(tomorrow.money, icon4, icon5);
    }

    /// <summary>The caption stands in the middle once there is no price beside it.</summary>
    private void ShowBooked(bool isBooked)
    {
        Set(btn_order, isBooked ? "BreakfastView_600" : "Breakfast.Book", isEnabled: !isBooked);
        // Zero is the middle of the button, as the position is local to it.
        btn_order.FindChild("title")!.Transform.LocalPosition = isBooked ? Vector3.Zero : besidePrice;
        btnPrice.Object.SetActive(!isBooked);
        icon5.Object.SetActive(!isBooked);
    }

    /// <summary>
    /// Keeps the caption, the enabled state and the look of the ground in step, so that a button
    /// that takes no clicks also appears grey.
    /// </summary>
    private static void Set(Button button, string title, bool isEnabled)
    {
        button.FindInChild<Label>("title")!.Text = Word(title);
        button.isEnabled = isEnabled;
        var ground = button.FindInChild<Sprite>("background")!;
        ground.SpriteName = isEnabled ? "anniu1" : "anniu3";
        ground.Grey = !isEnabled;
    }

    private static void ShowCoin(uint money, params ReadOnlySpan<Sprite> icons)
    {
        // Only the two diamond currencies get an icon here. For any other value the sprites keep
        // the one they already have.
        if ((StoreShopConst.MoneyType)money is not (var coin and (StoreShopConst.MoneyType.Diamond or StoreShopConst.MoneyType.Diam_Bind_First))) return;
        foreach (var icon in icons) icon.SpriteName = StoreShopConst.getMoneyIconByMoneyType(coin);
    }
}
