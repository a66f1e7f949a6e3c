using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The dragon's pieces lie in a location of their own, each at the number of its place.</summary>
public static class DragonSpiritRules
{
    public static readonly Refusal PlaceLocked = new(525);

    private const int Dress = 1;

    public static void On(Hero hero, NewVeteran _) => Wear(hero, ConstellationRules.Starwoven(hero, ConstellationRules.Mitts));

    public static object On(Hero hero, Request_5_34 request)
    {
        hero.NeedGate(UIGuideConst.UI_DRAGONSPIRIT);
        if (request.actionType == Dress)
        {
            var piece = hero.Goods.Carried(request.id);
            var row = Row<SysEquipVo>(piece.goodsId);
            var worn = Above(hero, row.pos) ?? throw PlaceLocked;
            Need(row is { type: 1, color: >= PURPLE } && row.color < worn.color && row.grade <= worn.grade && row.job == hero.Job, WorkshopRules.NoMatch);
            Need(row.lvl <= hero.Level, No.Level);
            Wear(hero, piece);
        }
        else hero.Goods.Return(hero.Goods[REPOS_DragonSpirit].Find(piece => piece.id == request.id) ?? throw No.Goods);
        return new GoodsDragonSpiritActionMsg_5_34 { actionType = request.actionType, id = request.id, pos = request.pos };
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var piece in hero.Goods[REPOS_DragonSpirit].Where(piece => Above(hero, piece.pos) != null)) sum.AddSpare(piece);
    }

    /// <summary>What the hero wears in a place, if it is fine enough to open it.</summary>
    private static SysEquipVo? Above(Hero hero, int place) =>
        hero.Goods.WornAt(place) is { } worn && Row<SysEquipVo>(worn.goodsId) is { color: >= ORANGE } row ? row : null;

    private static void Wear(Hero hero, PGoods piece)
    {
        var place = Row<SysEquipVo>(piece.goodsId).pos;
        if (hero.Goods[REPOS_DragonSpirit].Find(other => other.pos == place) is { } before) hero.Goods.Put(before, REPOS_BAGEQUIP);
        hero.Goods.Put(piece, REPOS_DragonSpirit, place).bind = 1;
    }
}
