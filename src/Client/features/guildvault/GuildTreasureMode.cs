/*
 * Answers that the treasure is not open, in every case.
 */
namespace com.game.module.GuildVault;

[Unbuilt]
public sealed partial class GuildTreasureMode : BaseMode<GuildTreasureMode>
{
    public bool isOpenTreasure() => false;
}
