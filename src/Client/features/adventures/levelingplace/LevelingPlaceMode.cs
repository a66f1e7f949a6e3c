namespace com.game.module.LevelingPlace;

/// <summary>The place where one hunts for experience, for as long as one has time there.</summary>
public sealed partial class LevelingPlaceMode : BaseMode<LevelingPlaceMode>
{
    public const int UPDATE_CODE_LEVEL = 1;

    /// <summary>When the time runs out for one who stays there, by the server's clock.</summary>
    [OfPlayer] public static int EndTimestamp { get; private set; }

    public DungeonTrainDungeonMsg_8_62? Levelmsg { get; set; }

    public void UpdateLevelmsg(DungeonTrainDungeonMsg_8_62 msg)
    {
        Levelmsg = msg;
        EndTimestamp = ServerTime.Instance.Timestamp + msg.time;
        Log.Info("练级场数据更新");
        DataUpdate(UPDATE_CODE_LEVEL);
    }

    public uint Gained(uint goodsId) => Levelmsg?.reward.Find(gain => gain.key == goodsId)?.val ?? 0;
}
