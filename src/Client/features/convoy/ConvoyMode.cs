namespace com.game.module.Convoy;

public sealed partial class ConvoyMode : BaseMode<ConvoyMode>
{
    public const int UPDATE_MY_ELF_HP = 6;

    /// <summary>The health of the own convoy's elf before its last change.</summary>
    public ulong MyElfLastHp { get; set; }
    [Unbuilt] public const int UPDATE_INFO = 0;
    [Unbuilt] public static string DOUBLE_TIME => Word("ConvoyMode_100");
    [Unbuilt] public byte ConvoyTimesLeft { get; set; }
    [Unbuilt] public byte RobTimesLeft { get; set; }
    [Unbuilt] public bool IsDouble { get; set; }
    [Unbuilt] public uint TimeEnd { get; set; }
    [Unbuilt] public void AutoMove() { }
}
