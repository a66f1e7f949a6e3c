namespace Lanternvale.PracticeServer.Rules;

/// <summary>A piece is worn by the right calling, from its level on, while it is whole; and then it is bound.</summary>
public static class WearRules
{
    public static object On(Hero hero, Request_5_6 request)
    {
        var piece = hero.Goods.Carried(request.id);
        var row = Row<SysEquipVo>(piece.goodsId);
        Need(hero.Level >= row.lvl, No.Level);
        Need((row.job == 0 || row.job == hero.Job) && (row.durability == 0 || piece.durability > 0), No.NotNow);
        Need(hero.Record<SetRules.Sets>().Owned.Contains(request.set), No.SuchThing);
        piece.bind = 1;
        hero.Goods.Wear(piece, request.set);
        return new GoodsPutonMsg_5_6();
    }
}
