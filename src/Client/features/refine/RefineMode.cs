namespace com.game.module.Refine;

[Unbuilt]
public sealed partial class RefineMode : BaseMode<RefineMode>
{
    public Dictionary<PropertyConst, int> GetAttrAddByPGoods(uint goodsId, PEquipPos? equipPos) => [];
}
