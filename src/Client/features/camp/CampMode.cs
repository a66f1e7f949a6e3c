/*
 * Keeps the camp message, null until set, and a tick; setting them raises no update.
 */
namespace com.game.module.Camp;

[Unbuilt]
public sealed partial class CampMode : BaseMode<CampMode>
{
    public const int UPDATE_CAMP_INFO = 1, UPDATE_CAMP_TICKE = 30;
    public CampInfoMsg_115_1? m_CampInfo { get; set; }
    public uint CampTick { get; set; }
}
