namespace com.game.module.Love;

public sealed partial class LoveMode : BaseMode<LoveMode>
{
    /// <summary>Only friends may write to the player's page.</summary>
    public bool IsFriLimit { get; set; }
    [Unbuilt] public const int UPDATE_INTIMATE_REWARD = 12, UPDATE_CALLCOUNT = 17;
    [Unbuilt] public bool CanUseCallLover() => false;
    [Unbuilt] public void SayGoodsBye() { }
}

public sealed partial class LoveControl : BaseControl<LoveControl>
{
    public void SetFriLimit(bool isLimited) => AppNet.gameNet.send(Module_76.write_76_10((byte)(isLimited ? 1 : 0)));
    [Unbuilt] public void CallLover() { }
    [Unbuilt] public void RequestCallLover() => AppNet.gameNet.send(Module_77.write_77_14());
}
