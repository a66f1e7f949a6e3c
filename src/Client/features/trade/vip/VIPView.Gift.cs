namespace com.game.module.Vip;

// The gift that the mall sells at the level shown, and its showpiece.
public sealed partial class VIPView
{
    private const int Slots = 8;
    private const float FacingThePlayer = 180;

    [Child("model/weapon")] private ModelStage stage;
    [Child("model/name")] private Label showpieceName;
    [Child("left/vip_mall")] private SceneObject giftArea;
    [Child("left/vip_mall/btn_get")] private Button btnGet;
    [Child("left/vip_mall/buy")] private SceneObject boughtStamp;
    [Child("left/vip_mall/desc")] private Label desc;
    [Child("left/vip_mall/itemBig/itemBig_Label")] private Label giftName;
    [Child("left/vip_mall/items")] private RewardStrip items;
    [Child("left/vip_mall/price")] private SceneObject price;
    [Child("left/vip_mall/price/old_price/title")] private Label priceTitle;

    private static List<PLimitGoods> Gifts => Mall.getPlimitgoods(MallMode.VipPage);
    private PLimitGoods? Gift => Gifts.ElementAtOrDefault(currentShownVipLevel - 1);
    private SysVipGiftVo? showGiftVo => BaseDataMgr.instance.Find<SysVipGiftVo>((uint)currentShownVipLevel);

    public void loadWeaponModel()
    {
        if (showGiftVo is not { } gift)
        {
            ClearModel();
            return;
        }
        var (kind, id) = Showpieces.Of(gift);
        showpieceName.Text = Showpieces.NameOf(kind, id);
        var pose = Showpieces.PoseOf(kind, id) with
        {
            Scale = gift.model_size, Aside = gift.height_show.ElementAtOrDefault(0), Height = gift.height_show.ElementAtOrDefault(1),
        };
        stage.Exhibit(kind, id, kind == ExhibitKind.Wing ? pose with { Angle = FacingThePlayer } : pose);
    }

    public void ClearModel()
    {
        stage.Clear();
        showpieceName.Text = "";
    }

    /// <summary>Nothing of another level's gift stays behind where the mall has none for this one.</summary>
    private void ShowGift()
    {
        giftArea.SetActive(Gift != null);
        if (Gift is not { } gift) return;
        desc.Text = gift.describe;
        giftName.Text = gift.name;
        items.Show(gift.items.Take(Slots));
        MallCell.ShowPrice(price, gift);
        priceTitle.Text = Word(gift.value != 0 ? "MallVipView_200" : "MallVipView_100");
        var isBought = MeVo.instance.vip >= gift.vipLimit && gift.IsUsedUp;
        boughtStamp.SetActive(isBought);
        btnGet.isEnabled = !isBought && Model.HasEarned(currentShownVipLevel);
    }

    private void ShowArrowDots() =>
        ShowArrowDots([.. Gifts.Index().Where(static one => Model.HasEarned(one.Item.vipLimit) && !one.Item.IsSoldOut).Select(static one => one.Index + 1)]);

    private void ShowArrowDots(List<int> waitingLevels)
    {
        lefthhhd.SetActive(waitingLevels.Exists(level => level < currentShownVipLevel));
        righthhhd.SetActive(waitingLevels.Exists(level => level > currentShownVipLevel));
    }

    private void BuyGift()
    {
        if (Gift is not { } gift) return;
        if (MeVo.instance.vip < gift.vipLimit) MessageManager.ShowError(Word("MallVipView_300"));
        else if (Model.exp == 0) MessageManager.ShowError(Word("VIPView_1100"));
        else Mall.ApplyBuyGoods(MallMode.VipPage, gift.id, 1);
    }
}
