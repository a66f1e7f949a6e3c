namespace com.game.vo;

/// <summary>The record of the player at this client.</summary>
public partial class MeVo
{
    public static readonly MeVo instance = new();

    /// <summary>The total level, counted on over all rebirths.</summary>
    public int Level { get; set; }

    public byte job;
}
