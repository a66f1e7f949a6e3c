namespace com.game.module.Tips;

/// <summary>A skill of the wings.</summary>
public sealed class SkilltipsView : SkillTip<SkilltipsView>
{
    protected override IAdvanceTrack Track => WingNewMode.Instance;
}
