namespace com.game.module.Camp;

/// <summary>What the server has told about the player's camp. Each message is kept until the next of its kind.</summary>
public sealed partial class CampMode : BaseMode<CampMode>
{
    public const int LongestNote = 140;

    public const int
        UPDATE_CAMP_INFO = 1,
        UPDATE_CAMP_SELECT = 2,
        UPDATE_CAMP_CREDITRANK = 8,
        UPDATE_CAMPKITCHENDOUBLE = 23,
        UPDATE_CAMP_TICKE = 30;

    /// <summary>These come with their message.</summary>
    public const int UPDATE_CAMP_RANK = 4, UPDATE_CAMP_SCORE = 6, UPDATE_CAMP_WAR_INFO = 21, UPDATE_CAMP_KITCHEN = 22;

    public CampInfoMsg_115_1? m_CampInfo { get; private set; }
    public CampCreditRankMsg_115_8? m_CampCreditRankMsg { get; private set; }

    /// <summary>How the war of the kitchens stands.</summary>
    public CampKitchenInfoMsg_115_21? m_info { get; private set; }
    public CampLastResultMsg_115_9? lastWeekinfo { get; private set; }

    /// <summary>The player has begun to choose a side, so chance does not.</summary>
    public bool isOperationMyself { get; set; }

    public uint CampTick { get; private set; }

    /// <summary>Until when, on the server's clock, hand-ins count double.</summary>
    public int CampKitchenDoubleTime { get; private set; }

    public static SysSideJobVo? GetSideJob(uint id) => BaseDataMgr.instance.Find<SysSideJobVo>(id);

    public static string GetCampGroupName(byte camp) => Camps.Pick(camp, "CampMode_400", "CampMode_500", "CampMode_600", "CampMode_700");

    public void UpdateCampInfo(CampInfoMsg_115_1 msg)
    {
        m_CampInfo = msg;
        DataUpdate(UPDATE_CAMP_INFO);
    }

    public void UpdateCampSelect() => DataUpdate(UPDATE_CAMP_SELECT);

    public void UpdateChangeCamp(CampUpdateMsg_115_3 msg)
    {
        var me = MeVo.instance;
        if (msg.roleId != me.Id)
        {
            AppMap.Instance.GetPlayer(msg.roleId)?.playerVo?.campGroup = msg.camp;
            return;
        }
        if (me.campGroup != Camps.None && msg.camp is Camps.Sugar or Camps.Salt)
            MessageManager.Show(Word(msg.camp == Camps.Sugar ? "CampMode_100" : "CampMode_200"));
        me.campGroup = msg.camp;
    }

    public void UpdateCampRank(CampRankMsg_115_4 msg) => DataUpdateWithParam(UPDATE_CAMP_RANK, msg);

    public void UpdateCampScore(CampScoreInfoMsg_115_6 msg) => DataUpdateWithParam(UPDATE_CAMP_SCORE, msg);

    public void UpdateCampCreditRank(CampCreditRankMsg_115_8 msg)
    {
        m_CampCreditRankMsg = msg;
        DataUpdate(UPDATE_CAMP_CREDITRANK);
    }

    public void UpdateLastWeek(CampLastResultMsg_115_9 msg) => lastWeekinfo = msg;

    public void UpdateCampWarInfo(CampKitchenInfoMsg_115_21 msg) => DataUpdateWithParam(UPDATE_CAMP_WAR_INFO, m_info = msg);

    public void UpdateCampKitchenCollect(CampKitchenCollectMsg_115_22 msg) => DataUpdateWithParam(UPDATE_CAMP_KITCHEN, msg);

    public void UpdateCampKitchenDoubleTime(ushort time)
    {
        CampKitchenDoubleTime = ServerTime.Instance.Timestamp + time;
        DataUpdate(UPDATE_CAMPKITCHENDOUBLE);
    }

    public void UpdateCampTicke(uint num)
    {
        CampTick = num;
        DataUpdate(UPDATE_CAMP_TICKE);
    }
}
