namespace com.game.module.DailyDungeon;

/// <summary>Hears the server about the daily dungeons.</summary>
[At(FirstEntry.DailyDungeonControl)]
[Unbuilt] // 8_51, and asking for it
public sealed partial class DailyDungeonControl : BaseControl<DailyDungeonControl>
{
    private void Fun_8_50(INetData data)
    {
        var message = data.Read<DungeonProgressDailyMsg_8_50>();
        DailyDungeonMode.Instance.UpdateProcess(new(message.type, message.wave, message.waveSum, message.rewardN, message.rewardData, message.extraParam));
    }
    [Unbuilt] public void GetInfo(byte subtype) { }
}
