namespace com.game.module.LevelingPlace;

[Unbuilt]
public sealed partial class LevelingPlaceControl : BaseControl<LevelingPlaceControl>
{
    public void requestLevelingPlace() { }
}
