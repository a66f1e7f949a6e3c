/*
 * Shows the first ware on the mall's festival page as a gift pack, with its price and contents.
 * Fill keeps that ware in pgoods, and the buy button orders one of it; the other button leads to
 * the top-up page.
 */
namespace com.game.module.Festival;

/// <summary>The festival's gift pack, which the mall sells on a page that it does not show.</summary>
[InTemplate(HolidayCelebrationsView.Template, "fireworks")]
public sealed partial class FireworksView() : FestivalPage(FestivalTab.GiftPack, "fireworks")
{
    private const int MostShown = 8;

    [Child] private ItemContainer item;
    [Child] private RewardStrip itemsgrid;
    [Child] private Button btn_pay, btn_buy;
    [Child("btn_buy/price")] private Label price;

    private PLimitGoods? pgoods;

    public override (IMode, int)? Report => (MallMode.Instance, MallMode.UPDATE_LIMIT_INFO);
    public override bool Runs => MallMode.Instance.isOpenHolidayCelebrations;

    protected override void Init()
    {
        btn_pay.onClick = Recharge;
        btn_buy.onClick = _ =>
        {
            if (pgoods != null) MallMode.Instance.ApplyBuyGoods(MallMode.FestivalPage, pgoods.id, 1);
        };
    }

    protected override void Fill()
    {
        // Needs a ware with at least one item, the pack itself; otherwise the page and pgoods stay
        // as they were.
        if (MallMode.Instance.getPlimitgoods(MallMode.FestivalPage) is not [{ items: [var pack, ..] } ware, ..]) return;
        pgoods = ware;
        price.Text = Word("FireworksView_100", ware.price);
        item.Show(pack);
        // The contents are read from the pack's own goods row, and those beyond the eighth are
        // left out.
        itemsgrid.Show(Rewards.Of(BaseDataMgr.instance.getGoodsVo(pack.id)?.other ?? "").Take(MostShown));
    }
}
