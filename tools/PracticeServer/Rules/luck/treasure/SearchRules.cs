namespace Lanternvale.PracticeServer.Rules;

/// <summary>Three searches a day, each among three treasures. Whoever takes all three of one offer gets something on top.</summary>
public static class SearchRules
{
    private const uint OnTop = 100003;
    private static readonly uint[] Treasures = [100001, 100002, 100012, 100013, 100019, 100024];

    public sealed class Search
    {
        /// <summary>Places in the list of treasures, from 1.</summary>
        public List<byte> Offered = [1, 2, 3], Taken = [];
    }

    public static object On(Hero hero, Request_27_0 _)
    {
        var (offered, taken) = (hero.Record<Search>().Offered, hero.Record<Search>().Taken);
        return new TreasInfoMsg_27_0
        {
            remainTimes = (byte)Searches(hero).Left, refresh1 = offered[0], refresh2 = offered[1], refresh3 = offered[2],
            take1 = taken.ElementAtOrDefault(0), take2 = taken.ElementAtOrDefault(1), take3 = taken.ElementAtOrDefault(2),
        };
    }

    public static object On(Hero hero, Request_27_1 request)
    {
        var search = hero.Record<Search>();
        Need(search.Offered.Contains(request.takeid), No.SuchThing);
        Need(!search.Taken.Contains(request.takeid), No.AlreadyYours);
        Searches(hero).Use();
        search.Taken.Add(request.takeid);
        var reply = new TreasTakeMsg_27_1 { goodsId = Treasures[request.takeid - 1], goodsIdFinal = search.Taken.Count == search.Offered.Count ? OnTop : 0 };
        hero.Give(Items([[reply.goodsId], [reply.goodsIdFinal]]));
        hero.Send(On(hero, new Request_27_0()));
        return reply;
    }

    public static object On(Hero hero, Request_27_2 _)
    {
        var search = hero.Record<Search>();
        search.Offered = [.. Enumerable.Range(1, Treasures.Length).OrderBy(_ => hero.Chance.Next()).Take(3).Select(static place => (byte)place)];
        search.Taken = [];
        hero.Send(On(hero, new Request_27_0()));
        return new TreasRefreshMsg_27_2();
    }

    private static Allowance Searches(Hero hero) => hero.Daily("treasure.search", 3);
}
