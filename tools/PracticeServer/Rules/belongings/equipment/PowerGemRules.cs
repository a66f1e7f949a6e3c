using com.game.module.Equipment;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Power gems lie one by one in a bag of their own (repos 0) or in one of eight parts, five to a part.</summary>
public static class PowerGemRules
{
    public const uint Spark = 1, Ember = 2;
    private const int
        InBag = 0,
        BagList = 1,
        ExpOfALevel = 100,
        FightOfALevel = 40,
        ExpOfAMeal = 50,
        GemsToCombine = 3;

    /// <summary>The design file has no table of gems. There are four kinds, each combined from the one before; its id is its quality.</summary>
    private const uint FinestKind = 4;

    public sealed class PowerGems { public List<PPower> All = []; }

    public static object On(Hero hero, Request_56_1 request) =>
        new PowerInfoMsg_56_1 { type = request.type, list = Of(hero).FindAll(gem => gem.repos == InBag == (request.type == BagList)) };

    /// <summary>Out of a part a gem goes to the bag; out of the bag it is gone.</summary>
    public static object On(Hero hero, Request_56_3 request)
    {
        var gems = request.list.ConvertAll(id => Find(hero, request.repos, id));
        if (request.repos == InBag) Of(hero).RemoveAll(gems.Contains);
        else Move(hero, gems, InBag);
        return new PowerRemoveMsg_56_3 { repos = request.repos, list = request.list };
    }

    public static object On(Hero hero, Request_56_4 request)
    {
        Need(FreeHoles(hero, request.repos) > 0, No.NotNow);
        Move(hero, [Find(hero, InBag, request.id)], request.repos);
        return new PowerInlayMsg_56_4();
    }

    public static object On(Hero hero, Request_56_5 request)
    {
        var best = Of(hero).Where(static gem => gem.repos == InBag).OrderByDescending(static gem => gem.fight).Take(FreeHoles(hero, request.repos)).ToList();
        Need(best.Count > 0, No.NotNow);
        Move(hero, best, request.repos);
        return new PowerOneKeyInlayMsg_56_5();
    }

    public static object On(Hero hero, Request_56_6 request)
    {
        var fed = Find(hero, request.repos, request.id);
        var eaten = request.list.Select(meal => Find(hero, InBag, meal.key)).Distinct().ToList();
        Need(eaten.Count > 0 && !eaten.Contains(fed), No.Goods);
        UseUp(hero, eaten);
        var exp = fed.exp + (uint)eaten.Sum(static gem => ExpOfAMeal * gem.powerId);
        fed.level = (ushort)(fed.level + exp / ExpOfALevel);
        fed.exp = exp % ExpOfALevel;
        fed.fight = FightOf(fed.powerId, fed.level);
        hero.Send(new PowerUpdateMsg_56_2 { list = [fed] });
        return new PowerEatMsg_56_6 { repos = request.repos, id = request.id };
    }

    public static object On(Hero hero, Request_56_7 request)
    {
        Need(request is { powerId: > Spark and <= FinestKind, num: > 0 }, No.SuchThing);
        var used = Of(hero).Where(gem => gem.repos == InBag && gem.powerId == request.powerId - 1).Take(GemsToCombine * request.num).ToList();
        Need(used.Count == GemsToCombine * request.num, No.Goods);
        UseUp(hero, used);
        hero.Send(new PowerUpdateMsg_56_2 { list = [.. Enumerable.Range(0, request.num).Select(_ => Add(hero, request.powerId, InBag))] });
        return new PowerCombineMsg_56_7 { powerId = request.powerId, num = request.num };
    }

    public static void On(Hero hero, NewVeteran _)
    {
        Add(hero, Ember, part: 1);
        Add(hero, Spark, part: 3);
        for (var i = 0; i < 6; i++) Add(hero, Spark, InBag);
    }

    private static List<PPower> Of(Hero hero) => hero.Record<PowerGems>().All;

    private static PPower Find(Hero hero, byte repos, uint id) => Of(hero).Find(gem => gem.id == id && gem.repos == repos) ?? throw No.Goods;

    private static int FreeHoles(Hero hero, byte part) => part is >= 1 and <= PowerMode.Parts ? PowerMode.Holes - Of(hero).Count(gem => gem.repos == part) : 0;

    private static uint FightOf(uint kind, int level) => (uint)(FightOfALevel * kind * level);

    private static PPower Add(Hero hero, uint kind, byte part)
    {
        Of(hero).Add(new() { id = hero.World.NewId(), powerId = kind, count = 1, repos = part, level = 1, fight = FightOf(kind, 1) });
        return Of(hero)[^1];
    }

    private static void Move(Hero hero, List<PPower> gems, byte repos)
    {
        foreach (var gem in gems) gem.repos = repos;
        hero.Send(new PowerUpdateMsg_56_2 { list = gems });
    }

    private static void UseUp(Hero hero, List<PPower> gems)
    {
        Of(hero).RemoveAll(gems.Contains);
        hero.Send(new PowerRemoveMsg_56_3 { repos = InBag, list = gems.ConvertAll(static gem => gem.id) });
    }
}
