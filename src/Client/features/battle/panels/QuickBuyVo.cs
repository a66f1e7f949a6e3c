namespace com.game.module.Battle;

/// <summary>An offer in the quick-buy window. A maximum of -1 is none.</summary>
public sealed record QuickBuyVo(string title, int price, int num, int addQuantity, int maxNum, StoreShopConst.MoneyType type, string desc);
