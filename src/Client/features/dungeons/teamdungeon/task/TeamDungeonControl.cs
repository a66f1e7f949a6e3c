namespace com.game.module.TeamDungeon;

/// <summary>Hears the server about the team's task.</summary>
public sealed partial class TeamDungeonControl : BaseControl<TeamDungeonControl>
{
    private static TeamDungeonModel Model => TeamDungeonModel.Instance;

    public void SendAcceptTask() => Send(Module_49.write_49_24());

    private void Fun_49_23(INetData data) => Model.UpdateTaskInfo(data.Read<TeamDungeonTaskInfoMsg_49_23>());

    /// <summary>Whatever is wrong is wrong with the team, so its window opens.</summary>
    private void Fun_49_24(INetData data)
    {
        if (Refused(data.Read<TeamDungeonAcceptTaskMsg_49_24>().code)) TeamView.Instance.OpenView(0);
    }

    private void Fun_49_25(INetData data) => Model.UpdateTaskInfo(data.Read<TeamDungeonUpdateTaskTrackMsg_49_25>());

    private void Fun_49_26(INetData data) => Model.UpdateMatchState(data.Read<TeamDungeonSingleMatchStateMsg_49_26>().state);
}
