namespace com.game.module.Auction;

/// <summary>One offer, among those for sale or in the player's own stall.</summary>
[InTemplate(AuctionView.Url, "buyView/itemView/items/1/grid/item")]
public sealed partial class AuctionItemView : ListRow
{
    private const uint MostWatchersWritten = 99;
    private const float WatchersOfAFullHeart = 10;

    [Child("icon")] private ItemContainer itemContainer;
    [Child("name")] private Label labelItemName;
    [Child("money")] private Label labelItemPrice;
    [Child("attentionNum")] private Label labelAttentionNum;
    [Child("time")] private Label labelTime;
    [Child("iconAttention/xin")] private Sprite xin;
    [Child("iconAttention/mine")] private SceneObject mine;

    /// <summary>It is in the player's own stall, where it turns grey when it is no longer on sale.</summary>
    public bool NeedAutoGray;

    public bool IsOff => Data is { status: (byte)AuctionMode.GoodsStatus.Off } or { remainTime: 0 };

    public PAuctionHouse? Data
    {
        get;
        set
        {
            field = value;
            if (value != null) setItemInfo(value);
        }
    }

    public void AttentionChange()
    {
        if (Data is not { } offer) return;
        labelAttentionNum.Text = $"{Math.Min(offer.attentionNum, MostWatchersWritten)}";
        xin.FillAmount = offer.attentionNum / WatchersOfAFullHeart;
        xin.Object.SetActive(offer.attentionNum != 0);
        mine.SetActive(offer.isAttention);
    }

    /// <summary>A second has passed.</summary>
    public void UpdateLeftTime()
    {
        if (Data is not { } offer) return;
        setTime(offer.remainTime);
        if (offer.remainTime > 0) offer.remainTime--;
    }

    public void setTime(uint leftTime)
    {
        labelTime.Text = leftTime > 0 ? TimeUtil.GetTimeHhmmss((int)Math.Min(leftTime, int.MaxValue)) : "";
        if (!NeedAutoGray) return;
        setIconGray(IsOff);
        Show("off", IsOff);
    }

    public void setIconGray(bool isGray) => itemContainer.spriteIcon.Grey = isGray;

    private void setItemInfo(PAuctionHouse vo)
    {
        if (GoodsConst.IsEquip(vo.goodsId))
        {
            var piece = GoodsConst.BuildEquipPGoodsInfo(vo.goodsId, vo.prefix, vo.transLvl, vo.transExp, vo.appraiseAttr);
            piece.durability = vo.durability;
            piece.equip[0].elemType = vo.elemType;
            itemContainer.Show(piece);
        }
        else itemContainer.Show(vo.goodsId);
        GoodsConst.GetNameColor(vo.goodsId, out var name, out string color);
        var suit = vo.prefix != 0 ? BaseDataMgr.instance.Find<SysSuitVo>(vo.prefix)?.name : null;
        if (suit is [.., var last] && char.IsAsciiLetter(last)) suit += " "; // other scripts need no blank between words
        labelItemName.Text = ColorUtils.GetColorText(color, suit + name);
        labelItemPrice.Text = $"{vo.price}";
        AttentionChange();
        setTime(vo.remainTime);
    }
}

internal static class AuctionRows
{
    public static IEnumerable<AuctionItemView> Offers(this RowList list) => Enumerable.Range(0, list.Count).Select(i => (AuctionItemView)list[i]);

    public static void CountDown(this RowList list)
    {
        for (var i = 0; i < list.Count; i++) ((AuctionItemView)list[i]).UpdateLeftTime();
    }
}
