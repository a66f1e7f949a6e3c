namespace com.game.module.Guide;

public sealed partial class GuideModel : BaseMode<GuideModel>
{
    public const int ShowGuideStatuUpdate = 1;

    /// <summary>From this level on a player needs no guide in the first fight.</summary>
    private const int Learned = 4;

    /// <summary>A guide is on the screen; tasks, talks and monsters rest meanwhile.</summary>
    public bool IsShowGuide
    {
        get;
        set
        {
            field = value;
            DataUpdate(ShowGuideStatuUpdate);
        }
    }

    public bool IsGuideShowing { get; set; }

    /// <summary>Where a new player learns to walk and to fight.</summary>
    public static bool IsFirstGuideMap(uint mapId) => mapId == MapTypeConst.FirstFightMap && MeVo.instance.Level < Learned;

    /// <summary>Lets all players and their pets act by themselves, or not.</summary>
    public void SetObjectActive(bool value)
    {
        foreach (var player in AppMap.Instance.playerList)
        {
            player.Controller?.AiController?.Enabled = value;
            player.SetPetAIEnabled(value);
        }
    }
}
