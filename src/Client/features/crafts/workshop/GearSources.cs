namespace com.game.module.Workshop;

/// <summary>The sources of whole sorts of gear, as <see cref="GoodsGuideToGetView"/> knows them.</summary>
public static class GearSources
{
    /// <summary>What two elements and every calling can wear.</summary>
    public const uint OfPotential = 6;

    public const uint Orange = 3, Purple = 4;
}
