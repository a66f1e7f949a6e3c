/*
 * Lists the trades of ExchangeMode that have not run out, each with its goods, its count and its
 * price beside what the bag holds. The button asks for confirmation before the mode is told to
 * make one exchange.
 */
namespace com.game.module.Festival;

/// <summary>What the festival's tokens can be traded for.</summary>
[InTemplate(HolidayCelebrationsView.Template, "celebrationDuihuan")]
public sealed partial class CelebrationDuihuanView() : FestivalPage(FestivalTab.Exchange, "celebrationDuihuan")
{
    [Child("scrollView/grid")] private RowList grid;

    public override (IMode, int)? Report => (Mode, ExchangeMode.UPDATE_ACT_EXCHANGE);
    public override bool Runs => Mode.isOpenHolidayCelebrations;
    public override bool HasNews => Mode.ShowHHHdHolidayCelebrations;

    private static ExchangeMode Mode => ExchangeMode.Instance;

    protected override void Fill()
    {
        // Trades without a cost are dropped because the row reads costList[0]. If none is left,
        // the grid is not touched.
        if (Mode.ActExchanges.FindAll(static trade => trade.countdown > Now && trade.costList is not []) is [_, ..] running) grid.Show(running, Fill);
    }

    private void Fill(ListRow row, PExchange trade)
    {
        // Only the first cost is shown and checked against the bag.
        var price = trade.costList[0];
        var owned = GoodsMode.Instance.getGoodsCountInBag(price.id);
        var isAffordable = owned >= price.count;
        GoodsConst.GetNameColor(trade.goodsId, out var name, out string color);
        row.Text("name", $"{color}{name}[-]");
        row.Text("tips", Word("CelebrationDuihuanView_100", trade.count));
        // Owning 3 at a price of 5 gives a red 3 before "/5"; from 5 on the number is green.
        row.Text("num", (isAffordable ? ColorConst.GreenText($"{owned}") : ColorConst.RedText($"{owned}")) + ColorConst.Color1Text($"/{price.count}"));
        row.Get<ItemContainer>("item").Show(trade.goodsId);
        row.Get<Sprite>("item1").SetItemIcon(BaseDataMgr.instance.getGoodsVo(price.id)?.icon ?? 0);
        // A count of 0 disables the button however much the player owns.
        row.Get<Button>("btn_get").isEnabled = trade.count != 0 && isAffordable;
        row.OnClick("btn_get", () => WhileOpen.Ask($"{Word("ActExchangeItem_400")}{color}{name}[-] ×1？", () => Mode.DoExchange(trade.id, 1)));
    }
}
