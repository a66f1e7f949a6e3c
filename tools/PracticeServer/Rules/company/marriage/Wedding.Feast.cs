namespace Lanternvale.PracticeServer.Rules;

// Fireworks, sweets, and the cheer and the gold that they bring.
public sealed partial class Wedding
{
    private const byte Handfuls = 5, InDiamonds = 1, BoundFirst = 11;

    private static readonly (byte Times, byte Money, ushort Price, uint Heat)[] Kinds = [(5, BoundFirst, 20, 40), (3, InDiamonds, 52, 150)];

    private readonly Dictionary<Hero, Spent> _spent = [];
    private readonly Dictionary<Session, uint> _told = [];
    private uint _heat;

    private static uint PriceOfSweets => Row<SysPriceVo>(PriceConst.Candy).diam[0];

    public MarryUseFireworksMsg_61_32 LetOff(Hero hero, byte type)
    {
        Need(type is 1 or 2, No.SuchThing);
        var (kind, used) = (Kinds[type - 1], SpentBy(hero).Fireworks);
        Need(used[type - 1] < kind.Times, No.TimesLeft);
        hero.Pay(kind.Money == InDiamonds ? [Diamonds(kind.Price)] : hero.BoundFirst(kind.Price));
        used[type - 1]++;
        Arbour.Tell(new MarryFireworksEffectMsg_61_33 { type = type, x = hero.X, y = hero.Y });
        Cheer(kind.Heat);
        TellOffers(hero);
        return new() { type = type, count = used[type - 1], price = kind.Price };
    }

    public void Sprinkle(Hero hero)
    {
        Need(SpentBy(hero).Sweets < Handfuls, No.TimesLeft);
        hero.Pay(Diamonds(PriceOfSweets));
        SpentBy(hero).Sweets++;
        Cheer(30);
        Fill(1000);
        TellOffers(hero);
    }

    private Spent SpentBy(Hero hero) => _spent.GetValueOrDefault(hero) ?? (_spent[hero] = new());

    private void TellOffers(Hero hero)
    {
        var spent = SpentBy(hero);
        hero.Send(new MarryCandyPriceInfoMsg_61_35 { totalTimes = Handfuls, useTimes = spent.Sweets, price = PriceOfSweets });
        hero.Send(new MarryFireworksInfoMsg_61_37
        {
            list = [.. Kinds.Zip(spent.Fireworks, static (kind, used) =>
                new PFireworksInfo { totalTimes = kind.Times, useTimes = used, priceType = kind.Money, price = kind.Price })],
        });
    }

    private void Cheer(uint heat)
    {
        foreach (var tier in Rows<SysLoveWedding>().Where(tier => _heat < tier.hot && tier.hot <= _heat + heat))
            foreach (var visitor in Arbour.Visitors) visitor.Give(Exp(tier.hot * 10));
        Arbour.Tell(new MarryHotUpdateMsg_61_50 { hot = _heat += heat });
    }

    private void Fill(uint gold)
    {
        booking.Purse += gold;
        foreach (var one in Couple.Union(Arbour.Visitors)) TellPurse(one);
    }

    /// <summary>The client adds up what it is told, and begins at nothing with each link.</summary>
    private void TellPurse(Hero hero)
    {
        if (hero.Session is not { } link || _told.GetValueOrDefault(link) == booking.Purse) return;
        hero.Send(new MarryAddGoldMsg_61_39 { gold = booking.Purse - _told.GetValueOrDefault(link) });
        _told[link] = booking.Purse;
    }

    private sealed class Spent
    {
        public readonly byte[] Fireworks = new byte[Kinds.Length];
        public byte Sweets, SweetsInParade;
    }
}
