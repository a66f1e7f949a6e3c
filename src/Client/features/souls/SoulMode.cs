/*
 * Answers soul queries with constants: no tip to show, and 0 fight points.
 */
namespace com.game.module.Souls;

[Unbuilt]
public sealed partial class SoulMode : BaseMode<SoulMode>
{
    public bool ShowSoulTips => false;
    public bool CheckSoulShowTip(PEquipPos? equipPos) => false;
    public uint fightPoint => 0;
}
