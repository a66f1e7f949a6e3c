using static com.game.consts.GoodsConst;
using static com.game.module.Exchange.ExchangeMode;

namespace com.game.module.Exchange;

/// <summary>One trade, written as a sum: up to five costs, and what comes of them.</summary>
[InTemplate(ActExchangeView.Url, "all/scrollView/grid/item")]
public sealed partial class ActExchangeItem : ListRow
{
    private const int MostCosts = 5;

    [Child] private Label name, time, timesLimit;
    [Child] private Button btn_exchange;
    [Child] private CountStepper stepper;
    [Child] private SceneObject over;
    [Child] private Grid sum;
    [Child("sum/cost{0}", MostCosts)] private SceneObject[] costs;
    [Child("sum/result/dest")] private ItemContainer dest;
    [Child("sum/result/numdest")] private Label numdest;

    private PExchange exchangeInfo;

    private IEnumerable<PGoodsSimple> Costs => exchangeInfo.costList.Take(MostCosts);
    private bool IsLimited => exchangeInfo.type != (byte)LimitType.No;

    public void SetExchangeInfo(PExchange entry)
    {
        exchangeInfo = entry;
        name.Text = entry.name;
        WhileShown.CountDown(time, Deadline.At(entry.countdown), static left => left > 0 ? TimeUtil.GetTimeDdHhmmss(left) : Word("ActExchangeItem_100"));
        timesLimit.Object.SetActive(IsLimited);
        timesLimit.Text = Word(entry.type == (byte)LimitType.Day ? "ActExchangeItem_200" : "ActExchangeItem_300") + entry.sum;
        dest.Show(entry.goodsId);
        numdest.Text = $"{entry.num}";
        foreach (var (i, cell) in costs.Index()) cell.SetActive(i < entry.costList.Count);
        foreach (var (i, cost) in Costs.Index()) costs[i].Get<ItemContainer>("source")!.Show(cost.id);
        sum.Reposition();
        stepper.Set(stepper.Value, max: (int)Costs.Select(static cost => cost.count == 0 ? 0 : Held(cost.id) / cost.count).Append(entry.count).Min());
    }

    protected override void Init()
    {
        stepper.Changed = _ => ShowNumInfo();
        btn_exchange.onClick = _ => Ask();
    }

    private static ulong Held(uint goodsId) => goodsId switch
    {
        DIAM_GOODS_ID or BIND_DIAM_GOODSID => MeVo.instance.GetMoneyByType(StoreShopConst.MoneyType.Diam_Bind_First),
        GOLD_GOODS_ID => MeVo.instance.gold,
        _ => (ulong)GoodsMode.Instance.getGoodsCountInBag(goodsId),
    };

    private bool IsShort(PGoodsSimple cost) => Held(cost.id) < (ulong)stepper.Value * cost.count;

    /// <summary>Short of bound diamonds the player may still try.</summary>
    private void ShowNumInfo()
    {
        var isSoldOut = IsLimited && exchangeInfo.count == 0;
        over.SetActive(isSoldOut);
        btn_exchange.isEnabled = !Costs.Any(cost => cost.id != BIND_DIAM_GOODSID && (isSoldOut || IsShort(cost)));
        foreach (var (i, cost) in Costs.Index())
        {
            var label = costs[i].Get<Label>("amount")!;
            label.Text = cost.id is DIAM_GOODS_ID or BIND_DIAM_GOODSID or GOLD_GOODS_ID ? $"{cost.count}" : $"{Held(cost.id)}/{cost.count}";
            label.Color = IsShort(cost) ? ColorConst.RED_COLOR : Color.White;
        }
    }

    /// <summary>What is asked about is what is sent, whatever the row shows by then.</summary>
    private void Ask()
    {
        var (entry, times) = (exchangeInfo, (ushort)stepper.Value);
        var lacksDiamonds = Costs.Any(cost => cost.id == BIND_DIAM_GOODSID && IsShort(cost));
        GetNameColor(entry.goodsId, out var goods, out string color);
        var question = $"{Word("ActExchangeItem_400")}{color}{goods}{(entry.num != 1 ? $" × {entry.num}" : "")}[-] ×{times}?";
        Lifetime.Around(Object)!.Ask(question, lacksDiamonds ? AskAgain : Send);

        void AskAgain() => Lifetime.Around(Object)!.Choose(Word("ActExchangeItem_500"), Send, tick: ConfirmCommands.ActExchange_Item);

        void Send() => ExchangeMode.Instance.DoExchange(entry.id, times);
    }
}
