namespace com.game.module.Goods;

/// <summary>What the rules of goods ask of panels, shops and settings. Each puts its own part here when it starts.</summary>
public static class GoodsPanels
{
    /// <summary>Buys so many of an item without asking.</summary>
    [Unbuilt] // ShopMode.AutoBuyByID
    public static Action<uint, int> Order { get; set; } = static (_, _) => { };

    /// <summary>Whether the player lets potions be bought: of health, or of mana.</summary>
    public static Func<bool, bool> BuysPotions { get; set; } = static _ => false;
}
