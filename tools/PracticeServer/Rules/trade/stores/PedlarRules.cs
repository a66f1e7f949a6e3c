using com.game.module.Bottles;
using static com.game.consts.StoreShopConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The pedlar never runs out. She takes gold: four times what she would give for the thing.</summary>
public static class PedlarRules
{
    private static readonly uint[] Goods =
    [
        100125, 100126, 100127, 100128, 100129, 100130, 100131, 100132, 100133, 100134, HpMpFlowMode.hpgoods1, HpMpFlowMode.mpgoods1, 100001, 100024, 100043,
    ];

    private static List<PNpcShopGoods> Wares => [.. Goods.Select(static (goods, i) => new PNpcShopGoods
    {
        id = (ushort)(i + 1), goodsId = goods, num = 1, priceType = (byte)MoneyType.Gold, price = 4 * (uint)Math.Max(Row<SysItemVo>(goods).price, 5),
    })];

    public static object On(Hero hero, Request_5_18 asked) => new GoodsNpcShopInfoMsg_5_18 { type = asked.type, list = Wares };

    public static object On(Hero hero, Request_5_19 asked)
    {
        var ware = Wares.Find(ware => ware.id == asked.id && ware.goodsId == asked.goodsId && asked.num > 0) ?? throw No.SuchThing;
        hero.Trade(Gold((long)ware.price * asked.num), Item(ware.goodsId, asked.num, true));
        return new GoodsBuyNpcShopGoodsMsg_5_19 { id = ware.id, goodsId = ware.goodsId, num = asked.num };
    }
}
