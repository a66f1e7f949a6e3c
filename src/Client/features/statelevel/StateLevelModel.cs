namespace com.game.module.StateLevel;

/// <summary>The hero's state, and the trials that raise it.</summary>
[Unbuilt]
public sealed partial class StateLevelModel : BaseMode<StateLevelModel>
{
    /// <summary>The hero's own shadow.</summary>
    public PlayerVo? createDevilMeVo() => null;
    public PlayerVo? DevilMeBaseAttrVo { get; set; }
    public void devilMeHpChange(ulong previousHp) { }
    public const int MSG_DEVILME_CHANGE = 4;
}
