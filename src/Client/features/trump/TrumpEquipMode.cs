/*
 * Answers lookups about treasure equipment with null or 0, so callers must handle finding nothing.
 */
namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpEquipMode : BaseMode<TrumpEquipMode>
{
    public PGoods? GetPetEquip(PTrump trump, int pos) => null;
    public int GetPetEquipCount(uint goodsId) => 0;
    public SysItemVo? GetPetEquipComposite(uint goodsId, bool isInPag) => null;
}
