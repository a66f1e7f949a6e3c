namespace com.game.module.Camp;

[Unbuilt]
public sealed partial class CampMode : BaseMode<CampMode>
{
    public const int UPDATE_CAMP_TICKE = 30;
    public uint CampTick { get; set; }
}
