using com.game.module.ChangeElement;
using static com.game.consts.GoodsConst;

namespace Lanternvale.PracticeServer.Rules;

public static class ChangeElementRules
{
    public static void On(World _, Shelves shelves) => shelves.Sell(CHANGE_ELEMENT_GOODSID, 30);

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(CHANGE_ELEMENT_GOODSID, 2));

    /// <summary>A piece without an element gets one of the first two, as the panel promises.</summary>
    public static object On(Hero hero, Request_14_48 request)
    {
        hero.NeedGate(ChangeElementView.Feature);
        var piece = hero.Goods[request.repos].Find(goods => goods.id == request.id) ?? throw No.Goods;
        Need(Row<SysEquipVo>(piece.goodsId) is { type: 1, color: > PURPLE }, No.NotNow);
        hero.Pay(Shelves.Cost(hero, CHANGE_ELEMENT_GOODSID, 1, request.isAutoBuy != 0));
        var gear = piece.equip[0];
        gear.elemType = hero.Chance.Pick([.. ((byte[])[1, 2, 3]).Where(element => element != gear.elemType).Take(2)]);
        return new SmeltTransElemMsg_14_48();
    }
}
