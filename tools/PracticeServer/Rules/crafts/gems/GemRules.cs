using com.game.module.Gems;
using com.game.module.Goods;

namespace Lanternvale.PracticeServer.Rules;

public sealed record GemSet(uint Gem) : Deed;

/// <summary>Gems fill a place's sockets from the first on, and come back bound.</summary>
public static class GemRules
{
    private const uint RoyalRuby = 100166, PolishedSapphire = 100178;
    private const int PerfectIsSoManyIdsOn = 2;
    private static readonly Refusal NoSocket = new(1402);

    public static object On(Hero hero, Request_14_21 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_GEM);
        var ((place, piece), gem) = (hero.WearingPiece(request.id), hero.Goods.Carried(request.stoneid));
        Need(Fits(gem, piece), WorkshopRules.NoMatch);
        Need(place.gemList.Count < Sockets(hero, piece), NoSocket);
        Set(hero, place, gem);
        return hero.Changed(place, new SmeltInlayMsg_14_21 { id = request.id });
    }

    public static object On(Hero hero, Request_14_22 request)
    {
        var place = hero.WearingPiece(request.id).Place;
        Need(place.gemList.Remove(request.stoneid), No.Goods);
        hero.Give(Item(request.stoneid, 1, bound: true));
        return hero.Changed(place, new SmeltRemoveMsg_14_22 { id = request.id });
    }

    public static object On(Hero hero, Request_14_23 request)
    {
        var place = hero.WearingPiece(request.id).Place;
        if (Numbers(Row<SysItemVo>(request.upgradeid).formula) is not [var source, var need, var price] || source != request.stoneid) throw WorkshopRules.NoMatch;
        Replace(hero, place, source, request.upgradeid, [Item(source, need - 1), Gold(price)]);
        return hero.Changed(place, new SmeltGemUpgradeMsg_14_23 { id = request.id });
    }

    public static object On(Hero hero, Request_14_24 request)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_GEM);
        var (place, piece) = hero.WearingPiece(request.id);
        if (request.opt == RuneControl.ComposeAll) Merge(hero, [.. request.gemList.SelectMany(static step => step.gems)]);
        if (request.opt == RuneControl.RemoveAll)
        {
            hero.Give([.. place.gemList.Select(static gem => Item(gem, 1, bound: true))]);
            place.gemList.Clear();
        }
        while (request.opt == RuneControl.InlayAll && place.gemList.Count < Sockets(hero, piece)
            && hero.Goods.InBag.Where(gem => Fits(gem, piece)).MaxBy(static gem => (Level(gem.goodsId), gem.bind)) is { } best)
            Set(hero, place, best);
        return hero.Changed(place, new SmeltOneKeyGemMsg_14_24 { id = request.id, opt = request.opt });
    }

    public static object On(Hero hero, Request_14_40 request)
    {
        var (place, carved) = (hero.WearingPiece(request.id).Place, request.stoneid + PerfectIsSoManyIdsOn);
        Need(Row<SysItemVo>(request.stoneid).goods_price < GemMode.Perfect && Level(request.stoneid) >= GemMode.LeastLevel, WorkshopRules.NoMatch);
        Replace(hero, place, request.stoneid, carved, Shelves.Cost(hero, GemMode.Chisel, 1, request.isAutoBuy != 0));
        return hero.Changed(place, new SmeltGemCarveMsg_14_40 { newid = carved });
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (place, _) in hero.Dressed)
        {
            var bonus = Rows<SysGemTarget>().LastOrDefault(target => place.gemList.Sum(Level) >= target.lvl)?.attr ?? 0;
            foreach (var pair in place.gemList.SelectMany(static gem => Numbers(Row<SysItemVo>(gem).attr).Chunk(2)))
                sum.Add((PropertyConst)pair[0], pair[1] * (10000L + bonus) / 10000);
        }
    }

    public static void On(Hero hero, NewVeteran _) => hero.Outfit[0].gemList = [RoyalRuby, PolishedSapphire];

    /// <summary>What one step makes, the next may use up; all is paid at once. What is made of anything bound is bound.</summary>
    public static void Merge(Hero hero, List<PKeyValue> plan)
    {
        var (change, bound) = (new Dictionary<uint, long>(), new HashSet<uint>());
        foreach (var step in plan)
        {
            if (Numbers(Row<SysItemVo>(step.key).formula) is not [var source, var need, var price]) throw WorkshopRules.NoMatch;
            if (bound.Contains(source) || hero.Goods.InBag.Any(gem => gem.goodsId == source && gem.bind != 0)) bound.Add(step.key);
            foreach (var (item, count) in (ReadOnlySpan<(uint, long)>)[(step.key, 1), (source, -need), (Currency.Gold, -price)])
                change[item] = change.GetValueOrDefault(item) + count * step.val;
        }
        hero.Trade([.. change.Where(static part => part.Value < 0).Select(static part => Item(part.Key, -part.Value))],
            [.. change.Where(static part => part.Value > 0).Select(part => Item(part.Key, part.Value, bound.Contains(part.Key)))]);
    }

    private static void Set(Hero hero, PEquipPos place, PGoods gem)
    {
        hero.Goods.Use(gem);
        place.gemList.Add(gem.goodsId);
        hero.Did(new GemSet(gem.goodsId));
    }

    private static void Replace(Hero hero, PEquipPos place, uint gem, uint better, List<PGoodsSimple> cost)
    {
        Need(place.gemList.Contains(gem), No.Goods);
        hero.Pay(cost);
        place.gemList[place.gemList.IndexOf(gem)] = better;
    }

    private static int Level(uint gem) => (int)Numbers(Row<SysItemVo>(gem).value).FirstOrDefault();

    private static bool Fits(PGoods gem, SysEquipVo piece) =>
        FindRow<SysItemVo>(gem.goodsId) is { type: (int)GoodsMode.GoodsType.Gem } row && piece.gem_type.Contains(row.subtype);

    private static int Sockets(Hero hero, SysEquipVo piece) =>
        RuneMode.slotUnLockLvl.Zip(RuneMode.UnLockLvl)
            .Count(socket => hero.Level >= socket.First && piece.right_icon >= socket.Second) + (hero.Vip >= RuneMode.VipForSixthSocket ? 1 : 0);
}
