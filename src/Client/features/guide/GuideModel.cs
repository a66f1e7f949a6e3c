namespace com.game.module.Guide;

public sealed partial class GuideModel : BaseMode<GuideModel>
{
    [Unbuilt] public bool IsShowGuide { get; set; }

    /// <summary>Where a new player learns to walk and to fight.</summary>
    public static bool IsFirstGuideMap(uint mapId) => mapId == MapTypeConst.FirstFightMap && MeVo.instance.Level < Learned;

    /// <summary>From this level on a player needs no guide there.</summary>
    private const int Learned = 4;
    [Unbuilt] public const int ShowGuideStatuUpdate = 1;
}
