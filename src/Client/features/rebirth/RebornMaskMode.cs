namespace com.game.module.Rebirth;

/// <summary>The mask of a reborn player.</summary>
[Unbuilt]
public sealed partial class RebornMaskMode : BaseMode<RebornMaskMode>
{
    public bool NeedReCheckTips { get; set; }
}
