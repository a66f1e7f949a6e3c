namespace com.game.module.LevelingPlace;

public sealed partial class LevelingPlaceControl : BaseControl<LevelingPlaceControl>
{
    [At(FirstEntry.LevelingPlace)]
    public void requestLevelingPlace() => Send(Module_8.write_8_62());

    private void Fun_8_62(INetData data) => LevelingPlaceMode.Instance.UpdateLevelmsg(data.Read<DungeonTrainDungeonMsg_8_62>());
}
