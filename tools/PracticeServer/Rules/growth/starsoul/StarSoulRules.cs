using com.game.module.StarSoul;
using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The boards of the places. A soul that is set leaves the goods, and lives in the record of its place.</summary>
public static class StarSoulRules
{
    public const uint Sand = 210010, Ink = 210011, Chisel = SOUL_STAR_CARVE;
    public static readonly Refusal NoCells = new(1451), Locked = new(1452);

    private const uint FirstKind = 210100, GreatJar = 210001;

    /// <summary>The souls that were locked when they were set: the record of a place does not tell.</summary>
    public sealed class Locks { public HashSet<uint> Souls = []; }

    public static void On(World _, Shelves shelves)
    {
        foreach (var (item, price) in (ReadOnlySpan<(uint, uint)>)[(Sand, 4), (Ink, 8), (Chisel, 15), (SOULSTAR, 12), (GreatJar, 120)]) shelves.Sell(item, price);
    }

    public static void On(Hero hero, PGoods goods)
    {
        if (Belongings.HomeOf(goods.goodsId) == REPOS_SOUL) goods.starSoul = [new() { smeltLvl = 1, smeltAttr = [StarSoulCraftRules.Roll(hero)] }];
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Give(Item(Sand, 60), Item(Ink, 30), Item(Chisel, 40));
        var weapon = hero.Outfit[0];
        Set(hero, weapon, Find(hero, kind: 2, stars: 4, level: 5), 1);
        Set(hero, weapon, Find(hero, kind: 8, stars: 2, level: 4), 4);
        foreach (var (kind, stars, level) in (ReadOnlySpan<(int, int, int)>)[(4, 5, 5), (7, 3, 5), (1, 4, 4), (6, 3, 3), (9, 2, 2), (5, 3, 1), (3, 2, 1)])
            Find(hero, kind, stars, level);
        for (var kind = 1; kind <= 9; kind++) Find(hero, kind, stars: 1, level: 1);
    }

    /// <summary>Lays a new soul into the bag.</summary>
    public static PGoods Find(Hero hero, int kind, int stars, int level)
    {
        var goods = hero.Goods.Put(hero.Goods.Make(FirstKind + (uint)(10 * kind + stars)), REPOS_SOUL);
        while (goods.starSoul[0].smeltLvl < level) StarSoulCraftRules.Raise(hero, goods.starSoul[0]);
        return goods;
    }

    public static PGoods Loose(Hero hero, uint id) => hero.Goods[REPOS_SOUL].Find(soul => soul.id == id) ?? throw No.Goods;

    public static int StarsOf(uint kind) => (int)Numbers(Row<SysItemVo>(kind).value)[0];

    public static object On(Hero hero, Request_14_52 request)
    {
        var place = Board(hero, request.pos);
        if (request.isOn)
        {
            var soul = Loose(hero, request.id);
            Set(hero, place, soul, FreePlacement(place, soul) ?? throw NoCells);
        }
        else TakeOut(hero, place, place.equipStarSoul.Find(set => set.id == request.id) ?? throw No.Goods);
        return hero.Changed(place, new SmeltStarSoulPutOnOffMsg_14_52());
    }

    /// <summary>The smallest souls first, and of those the brightest.</summary>
    public static object On(Hero hero, Request_14_53 request)
    {
        var place = Board(hero, request.pos);
        var souls = hero.Goods[REPOS_SOUL].OrderByDescending(static soul => (soul.starSoul[0].smeltLvl, StarsOf(soul.goodsId))).ToList();
        Need(souls.Count > 0, No.Goods);
        Need(souls.Exists(soul => FreePlacement(place, soul) != null), NoCells);
        foreach (var soul in souls)
            if (FreePlacement(place, soul) is { } placement) Set(hero, place, soul, placement);
        return hero.Changed(place, new SmeltStarSoulOneKeyPutOnOffMsg_14_53());
    }

    public static object On(Hero hero, Request_14_54 request)
    {
        var place = Board(hero, request.pos);
        var food = request.list.Distinct().Select(id => Loose(hero, id)).ToList();
        Need(food.Count > 0, No.Goods);
        Need(!food.Exists(static soul => soul.starSoul[0].isLocked), Locked);
        Need(CanRise(place), WorkshopRules.AtTheTop);
        hero.Pay(Gold(food.Sum(static soul => StarsOf(soul.goodsId) * SoulStarMode.SOUL_STAR_STREN_PRICE_RATE)));
        food.ForEach(hero.Goods.Remove);
        place.starSoulExp += (uint)food.Sum(static soul => Row<SysItemVo>(soul.goodsId).goods_price * soul.starSoul[0].smeltLvl);
        while (CanRise(place) && place.starSoulExp >= LevelOf(place).exp)
        {
            place.starSoulExp -= LevelOf(place).exp;
            place.starSoulLvl = (ushort)(place.starSoulLvl + 1);
        }
        place.starSoulExp = Math.Min(place.starSoulExp, LevelOf(place).exp);
        return hero.Changed(place, new SmeltStarSoulStrenMsg_14_54 { pos = place.pos, lvl = place.starSoulLvl, exp = place.starSoulExp });
    }

    public static object On(Hero hero, Request_14_55 request) =>
        new SmeltStarSoulLockMsg_14_55 { id = request.id, isLock = Loose(hero, request.id).starSoul[0].isLocked = request.isLock };

    public static object On(Hero hero, Request_14_56 request)
    {
        var place = Board(hero, request.pos);
        var soul = place.equipStarSoul.Find(set => set.id == request.id) ?? throw No.Goods;
        Need(FreePlacements(place.equipStarSoul.Where(other => other != soul), soul.smeltLvl).Contains(request.shape), NoCells);
        soul.pos = request.shape;
        return hero.Changed(place, new SmeltStarSoulMovePosMsg_14_56());
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var place in hero.Outfit.Where(place => place.equipStarSoul.Count > 0 && hero.Goods.WornAt(place.pos) != null))
        foreach (var soul in place.equipStarSoul)
        {
            var gift = Numbers(Row<SysItemVo>(soul.goodsId).attr);
            var carved = 1 + (FindRow<SysStarCarveVo>(soul.carveColor)?.attr_percent ?? 0) / 10_000.0;
            sum.Add((PropertyConst)gift[0], (long)Math.Round(gift[1] * soul.smeltLvl * carved) * (10_000 + LevelOf(place).percent) / 10_000);
            sum.AddFound(soul.smeltAttr);
        }
    }

    private static PEquipPos Board(Hero hero, byte place)
    {
        hero.NeedGate(UIGuideConst.UI_SOUL_STAR);
        return hero.Wearing(place).Place;
    }

    private static SysStarSoulExpVo LevelOf(PEquipPos place) => Row<SysStarSoulExpVo>(place.starSoulLvl);

    private static bool CanRise(PEquipPos place) => FindRow<SysStarSoulExpVo>(place.starSoulLvl + 1) != null;

    private static int? FreePlacement(PEquipPos place, PGoods soul) => FreePlacements(place.equipStarSoul, soul.starSoul[0].smeltLvl).Cast<int?>().FirstOrDefault();

    private static IEnumerable<int> FreePlacements(IEnumerable<PEquipStarSoul> others, int level)
    {
        var taken = others.SelectMany(static soul => SoulStarMode.grids[soul.smeltLvl - 1][soul.pos - 1]).ToHashSet();
        return from shape in SoulStarMode.grids[level - 1].Index() where !taken.Overlaps(shape.Item) select shape.Index + 1;
    }

    private static void Set(Hero hero, PEquipPos place, PGoods goods, int placement)
    {
        var soul = goods.starSoul[0];
        hero.Goods.Remove(goods);
        if (soul.isLocked) hero.Record<Locks>().Souls.Add(goods.id);
        place.equipStarSoul.Add(new()
        {
            id = goods.id, goodsId = goods.goodsId, pos = (byte)placement,
            smeltLvl = soul.smeltLvl, smeltAttr = soul.smeltAttr, proAdd = soul.proAdd, carveColor = soul.carveColor,
        });
    }

    private static void TakeOut(Hero hero, PEquipPos place, PEquipStarSoul set)
    {
        PStarSoul soul = new() { smeltLvl = set.smeltLvl, smeltAttr = set.smeltAttr, proAdd = set.proAdd, carveColor = set.carveColor };
        hero.Goods.Put(new() { id = set.id, goodsId = set.goodsId, count = 1, starSoul = [soul] }, REPOS_SOUL);
        soul.isLocked = hero.Record<Locks>().Souls.Remove(set.id);
        place.equipStarSoul.Remove(set);
    }
}
