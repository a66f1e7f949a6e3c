namespace com.game.module.Wings;

[Unbuilt]
public sealed partial class WingNewMode : BaseMode<WingNewMode>
{
    public WingSkillUpdateMsg_51_6? skillupdata { get; set; }

    public bool NeedReCheckTips { get; set; }
}
