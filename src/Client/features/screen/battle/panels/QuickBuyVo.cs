namespace com.game.module.Battle;

/// <summary>An offer in the quick-buy window.</summary>
/// <param name="addQuantity">What the plus adds.</param>
public sealed record QuickBuyVo(string title, int price, int num, int addQuantity, int maxNum, StoreShopConst.MoneyType priceType, string desc)
{
    public const int NoLimit = -1;

    /// <summary>How many the player has chosen.</summary>
    public int num { get; set; } = num;

    public ulong priceTotal => (ulong)Math.Max((long)num * price, 0);
}
