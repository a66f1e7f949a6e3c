namespace Lanternvale.PracticeServer.Rules;

/// <summary>Who tops up and who spends the most in a season. Five of the cast keep pace; the prizes come by mail.</summary>
public static class PayRankRules
{
    private const int Places = 7, Least = 60;
    private const byte Paying = 1, Spending = 2;

    private static readonly (uint Id, byte Kind, string Name, string Desc)[] Ranks =
    [
        (501, Paying, "Top Patrons", "Who tops up the most in this fortnight? The prizes come by mail when it ends."),
        (502, Spending, "Big Spenders", "Who spends the most diamonds in this fortnight? The prizes come by mail when it ends."),
        (590, Spending, "Feast Patrons", "Who has paid for the most fireworks?"),
    ];

    private static readonly (string Name, uint Diamonds)[] Rivals = [("Hesper", 12800), ("Barnaby", 6480), ("Odette", 3280), ("Juniper", 980), ("Wilmot", 300)];

    /// <summary>The client asks only from within the panel, to which no tab leads until it knows of a rank.</summary>
    [State(IsToldAtEntering = true)]
    public static GiftPayRankInfoMsg_29_51 Lists(Hero hero) => new()
    {
        list = [.. Ranks.Select(rank => new PPayRankActivity
        {
            id = rank.Id, type = rank.Kind, name = rank.Name, desc = rank.Desc, startTime = hero.SeasonStart, endTime = hero.SeasonEnd, minPay = Least,
            myDiam = Sum(hero.Ledger, rank.Kind), list = Standings(hero, rank.Kind),
        })],
    };

    public static void On(Hero hero, SeasonEnded _)
    {
        foreach (var rank in Ranks)
            if (Standings(hero, rank.Kind).Find(place => place.id == hero.Id) is { } own && !hero.IsInvented)
                hero.Mail(rank.Name, $"The fortnight is over, and you are number {own.rank}. Thank you!",
                    own.reward.Concat(own.payDiam >= own.addMin ? own.addReward : []));
    }

    private static uint Sum(Ledger ledger, byte kind) => kind == Paying ? ledger.Paid() : ledger.Spent();

    /// <summary>At the end of a season the ledgers are wiped one after another, and those who are settled still count for the others.</summary>
    private static Ledger LedgerOf(Hero player, int season) =>
        player.Ledger.Season == season ? player.Ledger : player.Ledger.Last is { } last && last.Season == season ? last : new();

    private static List<PPayRankRole> Standings(Hero hero, byte kind)
    {
        var payers = Rivals.Select(rival => (Who: hero.World.Cast[rival.Name], rival.Diamonds))
            .Concat(hero.World.Players.Select(player => (Who: player, Diamonds: Sum(LedgerOf(player, hero.Ledger.Season), kind))))
            .Where(static payer => payer.Diamonds >= Least).OrderByDescending(static payer => payer.Diamonds).ToList();
        return [.. Enumerable.Range(0, Places).Select(place =>
        {
            var share = Places - place;
            var row = new PPayRankRole
            {
                rank = (byte)(place + 1), name = "", reward = [Item(100095, share), Item(100003, 3 * share), Gold(50_000 * share)],
                addMin = 1000 * (uint)share, addReward = [BoundDiamonds(100 * share)],
            };
            if (payers.ElementAtOrDefault(place) is ({ } who, var diamonds))
            {
                row.id = who.Id;
                row.name = who.Name;
                row.lvl = who.Level;
                row.job = who.Job;
                row.serverId = (ushort)who.Server;
                row.payDiam = diamonds;
            }
            return row;
        })];
    }
}
