namespace com.game.module.Activities;

/// <summary>The day's activities.</summary>
[Unbuilt]
public sealed partial class ExperienceMode : BaseMode<ExperienceMode>
{
    public void UpdateMoney(uint value) => MeVo.instance.livenessCoin = value;
    public void OpenExperieItem(int id) { }
    public const int UPDATE_MONEY = 4;
    public bool isOpenLogview { get; set; }
    public const int UPDATE_LIVENESS = 2, UPDATE_DAILYREWARD = 10, UPDATE_ERROR = 11;
    public Dictionary<uint, PLiveness> Infos { get; } = [];
    public ushort CurLivenessValue { get; set; }
    public bool hasHuoyueTask { get; set; }
    public SysDailyActivityVo? TaskDailyActivityVo { get; set; }
    public bool CheckIsOver(uint id) => false;
    public bool CheckShowQuitTips(ClickCallback callBack) => false;
    public static bool CheckIsOpen(SysDailyActivityVo vo) => vo.type != 2 && OpenLevelLimitManager.CheckOpenState(vo.id, false);
}
