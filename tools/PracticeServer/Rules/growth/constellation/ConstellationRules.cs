using com.game.module.Constellation;
using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Gear among the stars lies in a location of its own, each piece at the number of its slot.</summary>
public static class ConstellationRules
{
    /// <summary>The last two digits of the starwoven pieces.</summary>
    public const uint
        Coat = 3,
        Chain = 5,
        Sash = 7,
        Boots = 8,
        Mitts = 10,
        Mantle = 13;

    private const uint FirstStarwoven = 38000, Bundle = 210002, Chart = 210003;
    private const int Hang = 1;

    public sealed class Sky { public byte Bought; }

    /// <summary>An appraised piece of the hero's calling, which lies nowhere yet.</summary>
    public static PGoods Starwoven(Hero hero, uint piece, bool bound = true)
    {
        var goods = hero.Goods.Make(FirstStarwoven + 100u * hero.Job + piece, bound: bound);
        goods.equip[0].appraiseAttr = [new() { type = (byte)PropertyConst.def_m, val = 6, color = 3 },
            new() { type = (byte)PropertyConst.def_m, isPerc = true, val = 125, color = 4 }];
        return goods;
    }

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(Bundle, 300);
        shelves.Sell(Chart, 1);
    }

    /// <summary>The chart is the only way to the sky, so it is there when the sky opens.</summary>
    public static void On(Hero hero, LevelGained gain)
    {
        if (gain.Level == Row<SysGuideLimitVo>(UIGuideConst.UI_GUILD_CONSTELLATION).lvl && hero.Count(Chart) == 0) hero.Give(Item(Chart, 1, bound: true));
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Give(Item(Chart, 1, bound: true));
        foreach (var piece in (uint[])[Boots, Sash]) hero.Goods.Put(Starwoven(hero, piece), REPOS_CONSTELLATION);
    }

    [State(IsToldAtEntering = true)]
    public static GoodsConstellationExtraCountMsg_5_24 ExtraPlaces(Hero hero) => new() { count = hero.Record<Sky>().Bought };

    public static object? On(Hero hero, Request_5_16 request)
    {
        if (request.repos != REPOS_CONSTELLATION) return null;
        hero.NeedGate(UIGuideConst.UI_GUILD_CONSTELLATION);
        var (sky, prices) = (hero.Record<Sky>(), Row<SysPriceVo>(PriceConst.OPEN_LOCK_CONSTELLATION).diam);
        Need(sky.Bought < prices.Length, CellRules.AllOpen);
        hero.Pay(Diamonds(prices[sky.Bought]));
        return new GoodsOpenPosMsg_5_16 { repos = REPOS_CONSTELLATION, count = ++sky.Bought };
    }

    public static object On(Hero hero, Request_5_20 request)
    {
        var hanging = hero.Goods[REPOS_CONSTELLATION].Find(piece => piece.pos == request.pos);
        var piece = request.actionType == Hang ? Fitting(hero, request) : null;
        Need(piece != null || hanging?.id == request.id, No.Goods);
        Need(piece != null || hero.Goods.RoomIn(REPOS_BAGEQUIP) > 0, No.Room);
        if (hanging != null) hero.Goods.Put(hanging, REPOS_BAGEQUIP);
        if (piece != null) hero.Goods.Put(piece, REPOS_CONSTELLATION, request.pos);
        return new GoodsConstellationActionMsg_5_20 { actionType = request.actionType, id = request.id, pos = request.pos };
    }

    public static void On(Hero hero, Attributes sum) => hero.Goods[REPOS_CONSTELLATION].ForEach(sum.AddSpare);

    private static PGoods Fitting(Hero hero, Request_5_20 request)
    {
        Need(request.pos >= 1 && request.pos <= ConstellationMode.OrdinarySlots + hero.Record<Sky>().Bought, No.SuchThing);
        hero.NeedGate(request.pos <= ConstellationMode.OrdinarySlots ? ConstellationMode.FirstGate + request.pos - 1 : UIGuideConst.UI_GUILD_CONSTELLATION);
        var piece = hero.Goods.Carried(request.id);
        Need(Row<SysEquipVo>(piece.goodsId) is { type: 1, goods_price: >= ConstellationMode.LeastPotential } row && row.job == hero.Job, WorkshopRules.NoMatch);
        return piece;
    }
}
