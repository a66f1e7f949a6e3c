namespace com.game.module.Advance;

/// <summary>The divine weapon.</summary>
[Unbuilt]
public sealed partial class ShenBingMode : BaseMode<ShenBingMode>
{
    public bool NeedReCheckActive { get; set; }
    public bool isFree { get; set; }
    public WeaponInfoMsg_69_1 ShenBinginfo { get; set; } = new();
}
