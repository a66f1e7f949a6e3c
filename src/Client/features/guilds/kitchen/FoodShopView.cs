/*
 * Lists the dishes of the player's camp and sells them. A click on a price leads to OnBuy, which
 * asks for consent, and then to OkCallBack, which asks once more if another dish is still at work.
 * Only then does the request go out through FoodShopControl.
 */
namespace com.game.module.Kitchen;

/// <summary>The dishes of the player's own camp. One works at a time, so a second is asked about twice.</summary>
[Guide(UIGuideConst.UI_GUILD_CAMP_FOOD)]
public sealed partial class FoodShopView : BaseView<FoodShopView>
{
    private const int FoodBuff = 23;

    [Child("mall/scrollView/grid")] private RowList grid;

    public override string url => "UI/FoodShop/FoodShopView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;

    protected override void HandleAfterOpenView() =>
        grid.Show(BaseDataMgr.instance.GetDataListByType<SysSideFoodVo>().Where(static dish => dish.side == Camps.Mine), Fill);

    private void Fill(ListRow row, SysSideFoodVo dish)
    {
        var frame = UIUtils.getItemFrameNameByColor(dish.color);
        row.Object.Name = $"{dish.id}";
        row.Get<Sprite>("icon").SetItemIcon(dish.icon);
        row.Icon("icon/pzk", frame);
        row.Icon("icon/effectbg", frame + "1");
        row.Text("name", dish.name);
        // Dish colours count from 1, so colour 1 takes the first entry of the array.
        row.Get<Label>("name").Color = ColorUtils.colors[dish.color - 1];
        row.Text("desc", dish.desc);
        // In cost, entry 0 is the item paid with and entry 1 the amount.
        row.Text("price/label", dish.cost[1]);
        row.Get<Sprite>("price/icon").SetItemIcon(dish.cost[0]);
        row.OnClick("price", () => OnBuy(dish));
    }

    /// <summary>
    /// The wording depends on whether the price is in diamonds or in another item.
    /// </summary>
    private void OnBuy(SysSideFoodVo dish) => WhileOpen.Choose(
        Word(dish.cost[0] == GoodsConst.DIAM_GOODS_ID ? "FoodShopView_100" : "FoodShopView_200", dish.name, dish.cost[1]),
        () => OkCallBack(dish), Word("FoodShopView_300"), null, Word("FoodShopView_400"), tick: "OnBuy");

    private void OkCallBack(SysSideFoodVo dish)
    {
        // Looks for a running global buff of the food type. None means buying at once; otherwise
        // the first one found is named beside the new dish in the second question.
        if (MeVo.instance.FindtBuffAll(static buff => VoUtils.IsGlobalBuff(buff.buffVo) && buff.buffVo!.type == FoodBuff) is not [var running, ..]) Buy();
        else WhileOpen.Choose(
            Word("FoodShopView_500", running.buffVo!.name, dish.name), Buy, Word("FoodShopView_600"), null, Word("FoodShopView_700"), tick: "OkCallBack");

        void Buy() => FoodShopControl.Instance.BuyFood(dish.id);
    }
}
