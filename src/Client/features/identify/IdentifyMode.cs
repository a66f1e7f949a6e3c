namespace com.game.module.Identify;

/// <summary>Finds out what equipment hides.</summary>
[Unbuilt]
public sealed partial class IdentifyMode : BaseMode<IdentifyMode>
{
    public bool NeedForGingCheckTips { get; set; }

    public void ShowComposeTip() { }
}
