namespace com.game.module.Advance;

/// <summary>The divine weapon.</summary>
[Unbuilt]
public sealed partial class ShenBingMode : BaseMode<ShenBingMode>
{
    public bool NeedReCheckActive { get; set; }
}
