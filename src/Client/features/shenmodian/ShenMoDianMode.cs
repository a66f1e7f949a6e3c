namespace com.game.module.ShenMoDian;

/// <summary>The floors of the hall of gods and demons.</summary>
[Unbuilt]
public sealed partial class ShenMoDianMode : BaseMode<ShenMoDianMode>
{
    public PlayerVo? vsPlayerAttr { get; set; }

    public void setChallenger(PlayerDisplay? display) { }

    public void SendChallengeResult(byte result) { }
    public PlayerVo? baseVsPlayerAttr { get; set; }
}
