using static com.game.module.Auction.AuctionMode;

namespace com.game.module.Auction;

/// <summary>What in the bag may be sold, and the player's stall.</summary>
[InTemplate(AuctionView.Url, "sellView")]
public sealed partial class SubSellView : BaseView<SubSellView>
{
    private const int FewestSlots = 15;

    [Child("count")] private Label labelCount;
    [Child("bag/itemsMy")] private RowList gridEquip;
    [Child("ItemScrollView/itemsStall")] private RowList stall;
    [Child] private Button btnRecord;

    private static AuctionMode Mode => AuctionMode.Instance;

    /// <summary>Of a sale the seller hears by the mail that brings the price.</summary>
    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, AskServer, UPDATE_SELL_SUCCESS, UPDATE_OFF_STALL);
        WhileOpen.Listen(MailMode.Instance, AskServer, MailMode.UPDATE_MAILLIST);
    }

    protected override void Init() => btnRecord.onClick = static _ => AuctionRecordView.Instance.OpenView();

    protected override void AskServer() => AuctionControl.Instance.GetStallInfo();

    protected override void Fill()
    {
        updateMyGoods();
        updateMyStall();
    }

    protected override void HandleAfterOpenView() => WhileOpen.Every(1, stall.CountDown);

    protected override void HandleBeforeCloseView() => CloseTips();

    private static void CloseTips()
    {
        EquiptTipsView.Existing?.CloseView();
        GoodsTipsView.Existing?.CloseView();
    }

    private void updateMyGoods()
    {
        var goods = Mode.GetEquipsSellFromBag();
        gridEquip.Show(Enumerable.Range(0, Math.Max(goods.Count, FewestSlots)).Select(goods.ElementAtOrDefault), setInfo);
    }

    private void setInfo(ListRow cell, PGoods? goods)
    {
        var slot = cell.Get<ItemContainer>("slot");
        var isLocked = goods != null && LockLeft(goods) > 0;
        slot.setTipsActive(false);
        slot.Show(goods);
        slot.spriteIcon.Grey = isLocked;
        cell.Show("mask", isLocked);
        cell.OnClick("slot", goods == null ? null : () => Choose(cell, goods));
        cell.OnClick("mask", () => MessageManager.Show(Word("SubSellView_400") + TimeUtil.GetTimeDdHhmmss(LockLeft(goods!)) + Word("SubSellView_500")));
    }

    private void Choose(ListRow cell, PGoods goods)
    {
        gridEquip.Selected = cell.Index;
        CloseTips();
        if (GoodsConst.IsEquip(goods.goodsId))
        {
            EquiptTipsView.Instance.AddFuncBtns(Word("SubSellView_200"), PutUp);
            EquiptTipsView.Instance.OpenViewByVo(goods, EquiptTipsState.FuncBtns, PopupRule.A_AutoRule, cell.Object);
            return;
        }
        GoodsTipsView.Instance.openViewByGoodsId(goods.goodsId, PopupRule.B_ManualRule, 0, 0, PutUp, Word("SubSellView_300"));
        GoodsTipsView.Instance.SetBind(goods.bind);

        void PutUp(SceneObject _)
        {
            CloseTips();
            AuctionSellView.Instance.Open(goods.goodsId, goods.id, Opr.On, 0);
        }
    }

    private void updateMyStall()
    {
        labelCount.Text = Word("SubSellView_100", Mode.listMyStall.Count,
            BaseDataMgr.instance.GetGrowFreeTime(MeVo.instance.vip, AuctionMode.StallPrivilege)?.value ?? "?");
        stall.Show(Mode.listMyStall, static (AuctionItemView row, PAuctionHouse offer) =>
        {
            row.NeedAutoGray = true;
            row.Data = offer;
            row.OnClick(() => AuctionSellView.Instance.Open(offer.goodsId, offer.id, row.IsOff ? Opr.OnAgain : Opr.Off, offer.price));
        });
    }
}
