using static com.game.consts.StoreShopConst;

namespace com.game.module.LimitedGoods;

/// <summary>The goods of the running offer, side by side, and how long it lasts.</summary>
[Guide(UIGuideConst.UI_GOODSLIMITSSHOP)]
public sealed partial class GoodsLimitsShopView : WindowView<GoodsLimitsShopView>
{
    private const string AskAgain = "LIMITED_GOODS";

    [Child("Pay/btn_join")] private Button btn_join;
    [Child("Pay/Lab_time")] private Label Lab_time;
    [Child("Items")] private RowList slots;

    public override string url => "UI/GoodsLimitsShop/GoodsLimitsShopView.assetbundle";
    public override bool IsShowMoney => true;

    private static GoodsLimitsShopMode Mode => GoodsLimitsShopMode.Instance;

    public override void OpenView()
    {
        ViewManager.CloseAllView(force: false, this);
        base.OpenView();
    }

    protected override void Init()
    {
        btn_join.onClick = _ =>
        {
            ViewManager.CloseAllView(force: false);
            MallMainView.Instance.OpenView(MallMainView.OpenType.Pay);
        };
    }

    protected override void AskServer() => GoodsLimitsShopControl.Instance.Sen_5_40();

    protected override void Fill()
    {
        if (Mode.IsOpen) WhileOpen.CountDown(Lab_time, Deadline.In(Mode.SecondsLeft, ClockKind.Real), TimeUtil.GetTimeHhmmss2);
        slots.Show(Mode.list, (slot, item) =>
        {
            var isDiamonds = item.moneyType == (byte)MoneyType.Diamond;
            foreach (var (price, amount) in (ReadOnlySpan<(string, uint)>)[("price/old_price", item.money), ("price/cur_price", item.discount)])
            {
                slot.Text(price, amount);
                slot.Icon(price + "/icon", getMoneyIconByMoneyType(isDiamonds ? MoneyType.Diamond : MoneyType.Diam_Bind));
            }
            slot.Text("ItemName", GoodsNames.Coloured(item.goodsId));
            slot.Get<ItemContainer>("item").Show(item.goodsId, item.count);
            slot.Show("buy", item.count == 0);
            slot.Get<Button>("btn_get").isEnabled = item.count != 0;
            var cost = item.discount + Word(isDiamonds ? "GoodsLimitsShopView_200" : "GoodsLimitsShopView_300");
            slot.OnClick("btn_get", () =>
                WhileOpen.Choose(Word("GoodsLimitsShopView_100", cost), () => GoodsLimitsShopControl.Instance.Sen_5_41((byte)(slot.Index + 1)), tick: AskAgain)
                    .While(() => Mode.list.ElementAtOrDefault(slot.Index) is { count: not 0 } now && (now.goodsId, now.discount) == (item.goodsId, item.discount)));
        });
    }
}
