namespace com.game.module.Welfare;

/// <summary>The gifts of the welfare hub.</summary>
[Unbuilt]
public sealed partial class ActivityMode : BaseMode<ActivityMode>
{
    public void checkZhanliTips() { }
}
