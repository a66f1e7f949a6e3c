/*
 * Finds a soul's name in the base data, or an empty string for unknown goods; the other queries
 * give constants.
 */
namespace com.game.module.StarSoul;

[Unbuilt]
public sealed partial class SoulStarMode : BaseMode<SoulStarMode>
{
    public string GetSoulName(PGoods goods) => BaseDataMgr.instance.getGoodsVo(goods.goodsId)?.name ?? "";
    public string getSmeltPropDesc(PGoods goods, string highColor, string lowColor, int n, bool flag) => "";
    public float getCarveRate(byte carveColor) => 1;
}
