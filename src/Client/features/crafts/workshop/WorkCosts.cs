namespace com.game.module.Workshop;

/// <summary>How the workshop writes and checks what a step costs.</summary>
public static class WorkCosts
{
    public const string Lacking = "[FF0001]", Covered = "[FFFFFF]", Plenty = "[09C600]";
    private const ulong LargestInFull = 999_999;

    /// <param name="tenThousands">The key of the word that follows a large amount.</param>
    public static string Amount(ulong amount, string tenThousands) => amount > LargestInFull ? StringUtils.InTenThousands(amount, tenThousands) : $"{amount}";

    public static string Gold(ulong cost, string tenThousands) => Coloured(MeVo.instance.gold >= cost, Amount(cost, tenThousands));

    public static string Coloured(bool isCovered, string text) => ColorUtils.GetColorText(isCovered ? Covered : Lacking, text);

    /// <summary>Whether the bag holds so many. If not, the player sees where to get them.</summary>
    public static bool Demand(uint goodsId, long count)
    {
        if (Holdings.Count(goodsId) >= count) return true;
        GoodsGuideToGetView.Instance.OpenTheView(goodsId);
        return false;
    }

    /// <summary>Of pairs of item and count, the first that is lacking is asked for.</summary>
    public static bool Demand(IEnumerable<uint[]> pairs) => pairs.All(static pair => Demand(pair[0], pair[1]));

    extension(ItemContainer slot)
    {
        /// <summary>An item with what the bag holds of it and what is needed. If that is too little, a press leads to where more is to be had.</summary>
        public void ShowNeed(uint goodsId, long need)
        {
            slot.ShowWith(goodsId, Coloured(Holdings.Count(goodsId) >= need, $"{Holdings.Count(goodsId)}/{need}"));
            if (!slot.IsEquip) slot.onClick = _ => { if (slot.GoodsId == goodsId) Demand(goodsId, need); };
        }

        /// <summary>The slot is hidden without a pair.</summary>
        public void ShowNeed(uint[]? pair)
        {
            slot.Object.SetActive(pair is { Length: > 1 });
            if (pair is [var goodsId, var need, ..]) slot.ShowNeed(goodsId, need);
        }

        public void ShowGold(ulong cost, string tenThousands) => slot.ShowWith(GoodsConst.GOLD_GOODS_ID, Gold(cost, tenThousands));

        public void ShowWith(uint goodsId, string number)
        {
            slot.Show(goodsId);
            slot.labelNumber.Text = number;
        }

        /// <summary>A piece in a slot whose clicks the panel hears itself; none empties it.</summary>
        public void ShowQuietly(PGoods? goods)
        {
            slot.setTipsActive(false);
            slot.Show(goods);
        }
    }
}
