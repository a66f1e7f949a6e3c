using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>The pedlar's wares. Those that a task or the player's caravan still needs are marked.</summary>
[Guide(UIGuideConst.UI_SHOP)]
public sealed partial class ShopView : WindowView<ShopView>
{
    private const uint MostAtOnce = 99;
    private const byte CaravanLoading = 2;

    [Child("duihuan/StoreView/mainView/right/goodsListContainer/grid")] private RowList grid;

    /// <summary>What a task has sent the player for: its purchase opens with the list, and says yes by itself.</summary>
    public uint BuyItem { get; set; }

    public byte BuyCount { get; set; }

    private bool hasCome;

    public override string url => "UI/Shop/ShopView.assetbundle";
    public override bool IsShowMoney => true;
    public override int panelID => UIGuideConst.UI_SHOP;

    private static ShopMode Mode => ShopMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, ListCame, ShopMode.UPDATE_INFOS);

    protected override void AskServer() => ShopControl.Instance.GetInfo(ShopMode.Type.Normal);

    private static void Offer(PNpcShopGoods ware, byte byItself) => FastBuyView.Instance.Open(ware.goodsId, MostAtOnce, ware.price,
        (MoneyType)ware.priceType, count => ShopControl.Instance.Buy(ware.id, ware.goodsId, count), byItself);

    private static bool Lacks(uint goodsId, long count) => GoodsMode.Instance.getGoodsCountInBag(goodsId) < count;

    private static IEnumerable<uint> TaskGoods()
    {
        foreach (var task in TaskModel.Instance.TaskList.Values)
        {
            if (task is not { Statu: TaskStatu.StatuAccepted, SubType: TaskSubType.gm or TaskSubType.sh, CanCommit: false, SysTaskVo.req.Length: >= 3 }) continue;
            var needs = StringUtils.GetArrayStringToInt2(task.SysTaskVo.req);
            var need = needs.Length switch { 1 => needs[0], 3 => needs.ElementAtOrDefault(MeVo.instance.job - 1), _ => null }; // for all, or by calling
            if (need is [not 0 and var goodsId, var count, ..] && Lacks((uint)goodsId, count)) yield return (uint)goodsId;
        }
        if (SilkRoadMode.Instance.GetInfo(MeVo.instance.Id) is not { status: CaravanLoading } caravan) yield break;
        foreach (var box in caravan.boxes.Where(static box => box.nowNum < box.num && Lacks(box.goodsId, box.num))) yield return box.goodsId;
    }

    private void ListCame()
    {
        hasCome = true;
        if (BuyItem != 0 && Mode.Infos.FindLast(ware => ware.goodsId == BuyItem) is { } wanted) Offer(wanted, byItself: 1);
        BuyItem = 0;
    }

    protected override void Fill()
    {
        var wares = Mode.Infos; // those of the last visit, until the list has come
        if (!hasCome) return;
        var taskGoods = TaskGoods().ToHashSet();
        grid.Show(wares, (row, ware) =>
        {
            row.Get<ItemContainer>("item").Show(ware.goodsId);
            row.Text("mz", GoodsNames.Plain(ware.goodsId));
            row.Icon("jb", getMoneyIconByMoneyType((MoneyType)ware.priceType));
            row.Text("price", ware.price);
            row.Show("task", taskGoods.Contains(ware.goodsId));
            row.OnClick(() => Offer(ware, byItself: 0));
        });
    }
}
