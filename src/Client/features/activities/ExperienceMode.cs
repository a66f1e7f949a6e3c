namespace com.game.module.Activities;

/// <summary>The day's activities.</summary>
[Unbuilt]
public sealed partial class ExperienceMode : BaseMode<ExperienceMode>
{
    public void UpdateMoney(uint value) => MeVo.instance.livenessCoin = value;
    public void OpenExperieItem(int id) { }
}
