namespace com.game.module.Activities;

[Unbuilt]
public sealed partial class ExperienceControl : BaseControl<ExperienceControl>
{
    public void Send_53_6(uint id) { }
}
