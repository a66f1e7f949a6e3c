/*
 * Answers 0 for the strengthening of any item, and keeps one task flag.
 */
namespace com.game.module.Strengthen;

[Unbuilt]
public sealed partial class StrengthenMode : BaseMode<StrengthenMode>
{
    public uint GetStrenProperty(PGoods goods, PEquipPos? equipPos) => 0;
    public bool hasStrengthenTask { get; set; }
}
