using com.game.module.Rings;
using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Marriage rings lie in a store of their own unless worn. Training raises both attributes by chance, up to their most.</summary>
public static class RingRules
{
    public const uint TwoDoors = 60004, OneUmbrella = 60008;
    public static readonly Refusal FullyTrained = new(1443);

    /// <summary>The rings of earlier weddings went to the bag, where nobody can train them.</summary>
    public static void On(Hero hero, Came _)
    {
        foreach (var ring in hero.Goods[REPOS_BAGEQUIP].FindAll(static piece => isSingleMarryRing(piece.goodsId))) hero.Goods.Put(ring, REPOS_MARRAYRING);
    }

    /// <summary>All that is not in the ring store is left to the rules of wearing.</summary>
    public static object? On(Hero hero, Request_5_6 request)
    {
        if (hero.Goods[REPOS_MARRAYRING].Find(ring => ring.id == request.id) is not { } ring) return null;
        Need(hero.Level >= Row<SysEquipVo>(ring.goodsId).lvl, No.Level);
        if (hero.Goods.WornAt(POS_MARRY_RING) is { } before) hero.Goods.Put(before, REPOS_MARRAYRING);
        hero.Goods.Wear(ring);
        return new GoodsPutonMsg_5_6();
    }

    [Paced]
    public static object On(Hero hero, Request_14_43 request)
    {
        var ring = hero.Goods[request.repos].Find(goods => goods.id == request.id) ?? throw No.Goods;
        var row = Row<SysRingVo>(ring.goodsId);
        var (main, special) = (RingAttribute.Base(row, ring), RingAttribute.Special(row, ring));
        Need(!main.IsFull || !special.IsFull, FullyTrained);
        hero.Pay(Shelves.Cost(hero, row.cost[0], row.cost[1], request.isAutoBuy != 0));
        ring.equip[0].ringStrenAttr = [Grown(hero, main, row.base_grow), Grown(hero, special, row.special_grow)];
        return new SmeltStrenRingMsg_14_43();
    }

    // No ring of this world has attributes that could be drawn or rolled anew.
    public static object On(Hero hero, Request_14_44 _) => throw No.NotNow;
    public static object On(Hero hero, Request_14_45 _) => throw No.NotNow;

    /// <summary>The start of the base attribute stands in the ring's row of equipment, and is counted with the gear.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        if (hero.Goods.WornAt(POS_MARRY_RING) is not { } ring || FindRow<SysRingVo>(ring.goodsId) is not { } row) return;
        var (main, special) = (RingAttribute.Base(row, ring), RingAttribute.Special(row, ring));
        sum.Add((PropertyConst)main.Type, main.Trained);
        sum.Add((PropertyConst)special.Type, special.Value);
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(LOVE_STRENGTH_STONE, 8);

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var kind in (ReadOnlySpan<uint>)[TwoDoors, OneUmbrella]) hero.Goods.Put(hero.Goods.Make(kind, bound: true), REPOS_MARRAYRING);
        hero.Give(Item(LOVE_STRENGTH_STONE, 40));
    }

    private static uint Grown(Hero hero, RingAttribute attribute, uint[] grow) =>
        Math.Min(attribute.Most - attribute.Start, attribute.Trained + (uint)hero.Chance.Next((int)grow[0], (int)grow[1] + 1));
}
