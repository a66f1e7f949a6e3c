/*
 * Fills one row with the gift of a VIP level and wires its button. SetVipItem finds the gift in
 * MallMode's VIP page and draws it; BuyVipGift tests the player's state again at the click,
 * because it may have changed since the row was drawn.
 */
namespace com.game.module.Mall;

// A VIP level's gift as one wide row, like "vip_scrollView/grid/0". Scripts lay the VIP page out with it.
public sealed partial class MallView
{
    private const int VipSlots = 4;

    public void SetVipItem(SceneObject go, int vipLevel)
    {
        var me = MeVo.instance;
        var get = go.Get<Button>("btn_get")!;
        // Gifts are found by position: level 1 is element 0. A level of 0 or past the end gives
        // null, and the row then gets no texts, items or click action.
        var gift = Mode.getPlimitgoods(MallMode.VipPage).ElementAtOrDefault(vipLevel - 1);
        get.SetActive(true);
        get.isEnabled = me.vip >= vipLevel;
        go.Get<Sprite>("itemBig/Sprite")!.SpriteName = "600007";
        if (gift == null || me.vip < gift.vipLimit || !gift.IsUsedUp) go.Find("buy")!.SetActive(false);
        else if (VIPModel.Instance.exp != 0) go.SetActive(false);
        if (gift == null) return;

        go.Get<Label>("desc")!.Text = gift.describe;
        go.Get<Label>("itemBig/itemBig_Label")!.Text = gift.name;
        for (var i = 0; i < VipSlots; i++)
        {
            var slot = go.Get<ItemContainer>($"item{i}")!;
            slot.SetActive(i < gift.items.Count);
            if (i < gift.items.Count) slot.Show(gift.items[i]);
        }
        MallCell.ShowPrice(go.Find("price")!, gift);
        go.Get<Label>("price/old_price/title")!.Text = Word(gift.value != 0 ? "MallVipView_200" : "MallVipView_100");
        get.onClick = _ => BuyVipGift(gift);
    }

    private static void BuyVipGift(PLimitGoods gift)
    {
        if (MeVo.instance.vip < gift.vipLimit) MessageManager.ShowError(Word("MallVipView_300"));
        else if (VIPModel.Instance.exp == 0) MessageManager.ShowError(Word("MallView_1500"));
        else Mode.ApplyBuyGoods(MallMode.VipPage, gift.id, 1);
    }
}
