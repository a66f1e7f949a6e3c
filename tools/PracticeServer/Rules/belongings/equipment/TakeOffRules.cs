using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>What is taken off needs a cell in the bag.</summary>
public static class TakeOffRules
{
    [Late]
    public static object On(Hero hero, Request_5_7 request)
    {
        var piece = hero.Goods[REPOS_EQUIP].Find(worn => worn.id == request.id) ?? throw No.Goods;
        hero.NeedRoom(Item(piece.goodsId));
        hero.Goods.Put(piece, Belongings.HomeOf(piece.goodsId));
        return new GoodsTakeoffMsg_5_7();
    }
}
