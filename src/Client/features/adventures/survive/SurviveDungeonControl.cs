namespace com.game.module.Survive;

public sealed partial class SurviveDungeonControl : BaseControl<SurviveDungeonControl>
{
    public void GetInfo() => Send(Module_8.write_8_56());

    public void GetRank() => SendAndWait(Module_8.write_8_57());

    private void Fun_8_56(INetData data)
    {
        var message = data.Read<DungeonLiveInfoMsg_8_56>();
        SurviveDungeonMode.Instance.UpdateInfo(message.record, message.enterCount);
    }

    private void Fun_8_57(INetData data) => SurviveDungeonMode.Instance.UpdateRank(data.Read<DungeonLiveRankMsg_8_57>().list);
}
