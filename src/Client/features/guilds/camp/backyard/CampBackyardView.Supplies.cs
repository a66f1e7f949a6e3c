namespace com.game.module.Camp;

// The pop-up with the four things that can be used in the yard.
public sealed partial class CampBackyardView
{
    private static readonly uint[] pgoodsID = [100098, 100099, 100100, 100101];

    [Child] private SceneObject pgoods;
    [Child("pgoods/mask")] private UIWidgetContainer pgoodsMask;
    [Child("pgoods/items/itemsScroll/Grid")] private RowList pgoodsItems;
    [Child("ui/bottomleft/btn_add")] private Button btn_add;

    /// <summary>How many of each the player had when the goods were last listed.</summary>
    private int[] supplies = [];

    private static int[] CountSupplies() => Array.ConvertAll(pgoodsID, static id => GoodsMode.Instance.getGoodsCountInBag(id));

    private static void Use(uint goodsId)
    {
        if (Mode.elfCampHouseListMsg.Count == 0) MessageManager.Show(Word("CampBackyardView_1000"));
        else if (GoodsMode.Instance.GetPGoodsByGoodsId(goodsId) is { count: > 0 } goods) GoodsControl.Instance.UseGoods(goods.id);
        else GoodsGuideToGetView.Instance.OpenTheView(goodsId);
    }

    private void InitSupplies()
    {
        pgoods.SetActive(false);
        pgoodsMask.onClick = _ => pgoods.SetActive(false);
        btn_add.onClick = _ => OfferSupplies();
    }

    /// <summary>The pop-up comes up for what is new, and not for what has been used or after a lost link.</summary>
    private void FollowSupplies()
    {
        var held = CountSupplies();
        var hasMore = held.Zip(supplies).Any(static one => one.First > one.Second);
        supplies = held;
        if (hasMore) OfferSupplies();
    }

    private void OfferSupplies()
    {
        expshow.SetActive(false);
        pgoods.SetActive(true);
    }

    protected override void Fill() => pgoodsItems.Show(pgoodsID.Select(BaseDataMgr.instance.GetDataById<SysItemVo>).OfType<SysItemVo>(), static (row, item) =>
    {
        var slot = row.Get<ItemContainer>("item");
        row.Object.Name = $"{item.id}";
        slot.Show(item.unikey);
        slot.setItemCount((uint)GoodsMode.Instance.getGoodsCountInBag(item.unikey), checkEmpty: false, forceShow: true);
        row.Text("name", GoodsNames.Coloured(item.unikey));
        row.Text("att", item.subtype == CampBackyardMode.Board ? Word("CampBackyardView_100", int.Parse(item.value) / 60) : Word("CampBackyardView_200", item.other));
        row.OnClick("btn_use", () => Use(item.unikey));
    });
}
