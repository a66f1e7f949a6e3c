using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Whole stacks go into the warehouse and come out again. Only a VIP may put something in.</summary>
public static class WarehouseRules
{
    public static readonly Refusal ShelvesFull = new(508);

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var (kind, count) in new (uint, int)[] { (100024, 8), (100043, 3), (100238, 20) }) hero.Goods.Put(hero.Goods.Make(kind, count), REPOS_STORE);
    }

    public static object On(Hero hero, Request_5_22 request)
    {
        Need(hero.Vip > 0, No.Vip);
        Need(hero.Goods.FreeCells(REPOS_STORE) > 0, ShelvesFull);
        hero.Goods.Put(hero.Goods.Carried(request.id), REPOS_STORE);
        return new GoodsPutinStoreMsg_5_22();
    }

    public static object On(Hero hero, Request_5_23 request)
    {
        hero.Goods.Return(hero.Goods[REPOS_STORE].Find(stored => stored.id == request.id) ?? throw No.Goods);
        return new GoodsTakeoutStoreMsg_5_23();
    }
}
