namespace com.game.module.LuckDraw;

/// <summary>What a draw costs: a label with its child "icon".</summary>
internal static class PriceTag
{
    private const int FreeDrawsADay = 3;

    public static void ShowDiamonds(this Label tag, int price) => tag.Show(ColorConst.Color2Text($"{price}"), GoodsConst.DIAM_GOODS_ID);

    public static void ShowFree(this Label tag, DrawPool pool) =>
        tag.Show(ColorConst.GreenText(Word(pool.FreeTimes == null ? "LuckDrawView_700" : "LuckDrawView_900")), GoodsConst.DIAM_GOODS_ID);

    public static void ShowCost(this Label tag, PaidDraw draw)
    {
        if (draw.Tickets > 0) tag.Show(" X1", draw.Ticket, scale: 2);
        else tag.ShowDiamonds(draw.Price);
    }

    public static void ShowSingle(this Label tag, DrawPool pool)
    {
        if (pool.IsFree) tag.ShowFree(pool);
        else tag.ShowCost(pool.Once);
    }

    /// <summary>When the next free draw comes, or that it has.</summary>
    public static string FreeLine(this DrawPool pool) => (pool.FreeTimes, pool.FreeIn > 0) switch
    {
        (0, _) => "",
        (var times, true) => ColorConst.GreenText(TimeUtil.GetTimeHhmmss((int)pool.FreeIn))
            + ColorConst.Color2Text(Word(times == null ? "LuckDrawView_500" : "LuckDrawView_800")),
        (null, false) => ColorConst.Color2Text(Word("LuckDrawView_600")),
        (var times, false) => ColorConst.Color2Text(Word("LuckDrawView_1000")) + ColorConst.GreenText($" {times}/{FreeDrawsADay}"),
    };

    /// <summary>Shown only while the special price holds.</summary>
    public static void ShowSpecialPrice(this Label tag, bool isEquipTen)
    {
        var price = isEquipTen ? LuckDrawMode.Instance.SpecialPrice : null;
        tag.Object.SetActive(price != null);
        tag.Text = price ?? "";
    }

    private static void Show(this Label tag, string text, uint goodsId, float scale = 1)
    {
        var icon = tag.Object.Get<Sprite>("icon")!;
        tag.Text = text;
        icon.SetItemIcon(goodsId);
        icon.Transform.LocalScale = new(scale);
    }
}
