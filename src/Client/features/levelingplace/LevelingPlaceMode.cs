namespace com.game.module.LevelingPlace;

/// <summary>The place where one hunts for experience, for as long as one has time there.</summary>
[Unbuilt]
public sealed partial class LevelingPlaceMode : BaseMode<LevelingPlaceMode>
{
    public DungeonTrainDungeonMsg_8_62? Levelmsg { get; set; }
    public const int UPDATE_CODE_LEVEL = 1;
}
