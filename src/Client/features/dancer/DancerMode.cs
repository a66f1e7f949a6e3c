namespace com.game.module.Dancer;

/// <summary>The dancer who follows the player.</summary>
[Unbuilt]
public sealed partial class DancerMode : BaseMode<DancerMode>
{
    /// <summary>The level of her present stage; 0 before she has come.</summary>
    public int AdvanceLevel { get; set; }
    public bool isFree { get; set; }
    public DancerAdvanceInfoMsg_124_1? m_CurDancerAdvanceInfo { get; set; }
}
