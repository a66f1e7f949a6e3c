using System.Numerics;

namespace com.game.module.Goods;

/// <summary>
/// What something costs against what the player has: the pieces <c>cost</c> and <c>cost-slot</c>. It is red while that is too little,
/// keeps itself up to date, and leads to where more is to be had.
/// </summary>
public sealed class CostLine : Button
{
    private const ulong Million = 1_000_000;
    private const float PlusGap = 20;

    private Func<ulong>? stock;
    private ulong written;

    public uint GoodsId { get; private set; }
    public ulong Need { get; private set; }

    public ulong Have => stock?.Invoke() ?? GoodsConst.GetAmount(GoodsId);

    public bool IsEnough => Have >= Need;

    /// <param name="have">For a currency that neither the bag nor the player's purses hold.</param>
    public void Show(uint goodsId, ulong need, Func<ulong>? have = null)
    {
        GoodsId = goodsId;
        Need = need;
        stock = have;
        onClick = _ => ShowSources();
        FindInChild<Sprite>("icon")?.SetItemIcon(long.Parse(GoodsConst.GetIcon(goodsId)));
        FindInChild<ItemContainer>("item")?.Show(goodsId);
        FindInChild<Label>("name")?.Text = GoodsNames.Coloured(goodsId);
        Write();
    }

    /// <summary>For the button that pays: whether the player can. If not, the sources are shown.</summary>
    public bool Check()
    {
        if (!IsEnough) ShowSources();
        return IsEnough;
    }

    protected override void OnStep()
    {
        if (GoodsId != 0 && Have != written) Write();
    }

    private void Write()
    {
        written = Have;
        var amount = FindInChild<Label>("amount")!;
        amount.Text = $"{(IsEnough ? ColorConst.GreenText(Short(written)) : ColorConst.Red2Text(Short(written)))}/{Short(Need)}";
        SetActive("more", !IsEnough);
        if (amount.Pivot == Pivot.Left) // in a line, the plus follows the figures
            FindChild("more")?.Transform.LocalPosition = amount.Transform.LocalPosition + new Vector3(amount.PrintedSize.X + PlusGap, 0, 0);
    }

    private void ShowSources()
    {
        if (!IsEnough && GoodsId == GoodsConst.GOLD_GOODS_ID) GoodsConst.isGoldEnough(Need, null);
        else if (!IsEnough && GoodsId == GoodsConst.DIAM_GOODS_ID) GoodsConst.isDiamEnough(Need, null, StoreShopConst.MoneyType.Diamond);
        else if (!IsEnough && GoodsId == GoodsConst.BIND_DIAM_GOODSID) GoodsConst.isDiamEnough(Need, null, StoreShopConst.MoneyType.Diam_Bind_First);
        else GoodsGuideToGetView.Instance.OpenTheView(GoodsId);
    }

    private static string Short(ulong amount) => amount >= Million ? StringUtils.Short(amount) : $"{amount}";
}
