namespace com.game.module.Convoy;

public sealed partial class ConvoyMode : BaseMode<ConvoyMode>
{
    public const int UPDATE_MY_ELF_HP = 6;

    /// <summary>The health of the own convoy's elf before its last change.</summary>
    public ulong MyElfLastHp { get; set; }
}
