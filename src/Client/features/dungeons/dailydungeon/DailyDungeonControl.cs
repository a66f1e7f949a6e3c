namespace com.game.module.DailyDungeon;

/// <summary>Hears the server about the daily dungeons.</summary>
public sealed partial class DailyDungeonControl : BaseControl<DailyDungeonControl>
{
    /// <param name="type">The subtype of the dungeon's maps.</param>
    public void GetInfo(uint type) => Send(Module_8.write_8_51(type));

    private void Fun_8_50(INetData data)
    {
        var message = data.Read<DungeonProgressDailyMsg_8_50>();
        DailyDungeonMode.Instance.UpdateDungeonProcess(message.type, message.wave, message.waveSum, message.rewardN, message.rewardData, message.extraParam);
    }

    private void Fun_8_51(INetData data)
    {
        var message = data.Read<DungeonInfoDailyMsg_8_51>();
        DailyDungeonMode.Instance.UpdateDungeonInfo(message.remain, message.list, message.type);
    }
}
