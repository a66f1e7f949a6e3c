namespace com.game.module.Equipment;

/// <summary>Suggests putting on what is better.</summary>
[Unbuilt]
public sealed partial class EquipPutOnMode : BaseMode<EquipPutOnMode>
{
    public bool CheckEquipIdentify(PGoods pgoods) => false;
    public void CheckBetterEquip(PGoods pgoods) { }
}
