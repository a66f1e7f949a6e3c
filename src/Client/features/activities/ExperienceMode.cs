namespace com.game.module.Activities;

/// <summary>The day's activities.</summary>
[Unbuilt]
public sealed partial class ExperienceMode : BaseMode<ExperienceMode>
{
    public void UpdateMoney(uint value) => MeVo.instance.livenessCoin = value;
    public void OpenExperieItem(int id) { }
    public const int UPDATE_MONEY = 4;
    public bool isOpenLogview { get; set; }
}
