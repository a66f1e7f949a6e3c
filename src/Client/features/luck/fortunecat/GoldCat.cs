namespace com.game.module.FortuneCat;

/// <summary>What the draws of the gold cat cost. The free ones go first, then those of the first tier, then the paid ones.</summary>
public static class GoldCat
{
    private const uint EstimatedStep = 2, EstimatedCap = 50;

    extension(PGoldRoulette cat)
    {
        public int DrawsLeft => cat.freeTimes + cat.firstTimes + cat.times;

        public uint FirstTierPrice => Cost1((uint)(cat.maxFirstTimes - cat.firstTimes), cat.firstPriceList);

        public uint PaidPrice => Cost((uint)(cat.maxTimes - cat.times), cat.priceList);

        /// <summary>Always for ten paid draws, and with a step and a cap of its own.</summary>
        public uint TenDrawEstimate
        {
            get
            {
                var (sum, price) = (0u, cat.PaidPrice);
                for (var i = 0; i < 10; i++)
                {
                    sum += Math.Min(price, EstimatedCap);
                    if ((i + cat.maxTimes - cat.times) % 2 != 0) price += EstimatedStep;
                }
                return sum;
            }
        }

        /// <summary>The two windows that offer ten draws have words of their own, and share the box "do not ask again".</summary>
        public void AskForTen(Lifetime place, string opening, string count, string costing, string end, ClickCallback draw) => place.Choose(
            $"{Word(opening)} {Word(count, Math.Min(cat.DrawsLeft, 10))} {Word(costing)} {cat.TenDrawEstimate} {MoneyName(cat.moneyType)}{Word(end)}",
            draw, tick: $"GoldView100{cat.id}");
    }

    /// <summary>A paid draw becomes dearer after every second one.</summary>
    public static uint Cost(uint used, PGoldRoulettePrice rule) => rule.basePrice + rule.delta * (Math.Min(used, rule.max) / 2);

    /// <summary>A draw of the first tier becomes dearer each time.</summary>
    public static uint Cost1(uint used, PGoldRoulettePrice rule) => rule.basePrice + rule.delta * Math.Min(used, rule.max);

    public static string MoneyName(byte moneyType) => StoreShopConst.getMoneyNameByMoneyType((StoreShopConst.MoneyType)moneyType);

    public static string MoneyIcon(byte moneyType) => StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)moneyType);

    /// <summary>The day's draws are used up; a higher VIP level has more.</summary>
    public static void OfferRecharge(string tip, string yes) => Lifetimes.Map.Ask(Word(tip), static () =>
    {
        ViewManager.CloseAllView(false);
        MallMainView.Instance.OpenView();
    }, Word(yes));
}
