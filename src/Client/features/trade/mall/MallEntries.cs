namespace com.game.module.Mall;

/// <summary>How an entry of the mall is sold.</summary>
public static class SaleType
{
    public const byte
        Ordinary = 1,
        ForVip = 2,
        Limited = 3,
        VipDaily = 4,
        VipWeekly = 5,
        ServerStock = 6;
}

/// <summary>What follows from an entry's fields.</summary>
public static class MallEntries
{
    public const uint Unlimited = uint.MaxValue;

    extension(PLimitGoods entry)
    {
        /// <summary>The item that stands for the entry.</summary>
        public PGoodsSimple Face => entry.items.FirstOrDefault() ?? new();

        public string OwnName => ForJob(entry.name);
        public string OwnDescription => ForJob(entry.describe);

        public bool IsUsedUp => entry is { count: 0, sum: not 0 };
        public bool IsSoldOut => entry.IsUsedUp && entry.saleType != SaleType.Ordinary;
        public string MoneyIcon => StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)entry.moneyType);
    }

    /// <summary>What is left of a limit after a purchase.</summary>
    public static uint Less(uint left, uint bought) => left == Unlimited ? left : left - Math.Min(left, bought);

    /// <summary>One text for all, or one a calling with "|" between them.</summary>
    private static string ForJob(string text) =>
        text.IndexOf('|') > 0 && text.Split('|') is var each ? each.ElementAtOrDefault(MeVo.instance.job - 1) ?? each[0] : text;
}
