namespace com.game.module.StateLevel;

public sealed partial class StateLevelControl : BaseControl<StateLevelControl>
{
    private static StateLevelModel Model => StateLevelModel.Instance;

    [At(FirstEntry.StateLevel)]
    public void requestLevelInfo() => Send(Module_43.write_43_1());

    public void requestGetReward(byte type) => Send(Module_43.write_43_3(type));

    /// <summary>The shadow of this map has been beaten.</summary>
    public void requestDujieSucced(uint mapId) => Send(Module_43.write_43_4(mapId));

    private void Fun_43_1(INetData data)
    {
        var message = data.Read<LevelInfoMsg_43_1>();
        Model.updateLevelInfo(message.id, message.typeInfo);
    }

    private void Fun_43_2(INetData data) => Model.updateLevelInfo(data.Read<LevelInfoUpdateMsg_43_2>().typeInfo);

    private void Fun_43_3(INetData data)
    {
        var message = data.Read<LevelGetRewardMsg_43_3>();
        if (!Refused(message.code)) Model.updateLevelReward(message.state, message.type);
    }
}
