namespace com.game.module.marry;

/// <summary>Fireworks for sale at a feast: how many are left, their price, and the question before one goes up.</summary>
public sealed class FireworksButton
{
    private const uint Diamond = 900001, BoundDiamond = 900002;
    private const byte InDiamonds = 1, InBoundDiamonds = 2, BoundFirst = 11;

    private readonly SceneObject root;
    private int left;
    private uint price;
    private byte priceType;

    /// <param name="question">The key of a text with a place for the price.</param>
    public FireworksButton(Button button, uint item, string question, ClickCallback use)
    {
        root = button.Object;
        ShowIcon("icon", item);
        button.onClick = _ =>
        {
            if (left < 1) MessageManager.Show(Word("MarryMainUI_400"));
            else MarryWords.Ask(Word(question, PriceText), use, tick: "Fireworks");
        };
    }

    private string PriceText => MarryWords.Price(price, priceType == InDiamonds ? "MarryMainUI_1300" : "MarryMainUI_600");

    public void Show(int left, uint price)
    {
        this.left = left;
        this.price = price;
        root.Get<Label>("times")!.Text = $"{left}";
        root.Get<Label>("price")!.Text = $"{price}";
    }

    public void Show(PFireworksInfo offer)
    {
        priceType = offer.priceType;
        if (priceType is InDiamonds or InBoundDiamonds or BoundFirst) ShowIcon("sp", priceType == InDiamonds ? Diamond : BoundDiamond);
        Show(offer.totalTimes - offer.useTimes, offer.price);
    }

    public void Forget() => left = 0;

    private void ShowIcon(string path, uint item) => root.Get<Sprite>(path)!.SpriteName = $"{BaseDataMgr.instance.getGoodsVo(item)?.icon}";
}
