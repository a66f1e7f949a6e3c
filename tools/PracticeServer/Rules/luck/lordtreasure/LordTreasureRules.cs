namespace Lanternvale.PracticeServer.Rules;

/// <summary>Two machines with three reels. Three alike pay nine, two alike four, and otherwise the middle one pays once.</summary>
public static class LordTreasureRules
{
    public const uint ForDiamonds = 1, ForBound = 2, Price = 30;

    private static readonly Dictionary<uint, List<uint>> Symbols = new()
    {
        [ForDiamonds] = [100095, 100163, 100236, 100055, 100161, 100002, 500003, 100127, 100156],
        [ForBound] = [100018, 100055, 100237, 100012, 500121, 100001, 100126, 100131],
    };

    public sealed class LastSpins { public Dictionary<uint, List<uint>> ByMachine = []; }

    public sealed class Winners { public List<PGambleLog> OfDiamonds = [], OfBound = []; }

    [State]
    public static GiftGambleInfoMsg_29_93 Machines(Hero hero) => new()
    {
        list =
        [
            .. Symbols.Keys.Select(id => new PGamble
            {
                id = id, type = (byte)id, price = Price, expire = hero.SeasonEnd, treasureReward = Symbols[id][..4], log = Log(hero.World, id),
                lastReward = hero.Record<LastSpins>().ByMachine.GetValueOrDefault(id, []),
            }),
        ],
    };

    public static object On(Hero hero, Request_29_94 request)
    {
        Need(Symbols.ContainsKey(request.id), No.SuchThing);
        hero.NeedGate(331);
        hero.Pay(request.id == ForBound ? hero.BoundFirst(Price) : [Diamonds(Price)]);
        var reels = hero.Record<LastSpins>().ByMachine[request.id] = Spin(hero, request.id);
        var won = hero.Give(PrizeFor(reels));
        Log(hero.World, request.id).Enter(new() { name = hero.Name, list = won });
        return new GiftDoGambleMsg_29_94 { id = request.id, reward = reels, goodsList = won };
    }

    public static object On(Hero hero, Request_29_95 request) =>
        new GiftGambleRewardStorageMsg_29_95 { id = request.id, list = Symbols.GetValueOrDefault(request.id, []) };

    private static List<uint> Spin(Hero hero, uint machine) => [.. Enumerable.Range(0, 3).Select(_ => hero.Dice().Draw(Symbols[machine], static id => id))];

    private static PGoodsSimple PrizeFor(List<uint> reels) => reels.CountBy(static id => id).MaxBy(static same => same.Value) is { Value: > 1 } most
        ? Item(most.Key, most.Value * most.Value)
        : Item(reels[1]);

    private static List<PGambleLog> Log(World world, uint machine) => (machine == ForDiamonds ? world.Record<Winners>().OfDiamonds : world.Record<Winners>().OfBound)
        .Begun(world, 3, other => new() { name = other.Name, list = [PrizeFor(Spin(other, machine))] });
}
