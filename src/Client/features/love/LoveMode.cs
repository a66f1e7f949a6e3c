namespace com.game.module.Love;

public sealed partial class LoveMode : BaseMode<LoveMode>
{
    /// <summary>Only friends may write to the player's page.</summary>
    public bool IsFriLimit { get; set; }
}

public sealed partial class LoveControl : BaseControl<LoveControl>
{
    public void SetFriLimit(bool isLimited) => AppNet.gameNet.send(Module_76.write_76_10((byte)(isLimited ? 1 : 0)));
}
