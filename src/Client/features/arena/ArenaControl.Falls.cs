namespace com.game.module.Arena;

// Who has lost a fight that this client judges.
public sealed partial class ArenaControl
{
    [Unbuilt] // on the maps of the ladders
    public void OneHeroDeath(PlayerDisplay fallen)
    {
        if (MapParser.Instance.IsGuildRift)
            GuildRiftControl.Instance.SendChallengeResult(fallen.GetVo()?.Id == MeVo.instance.Id ? GuildRiftControl.Lost : GuildRiftControl.Won);
    }

    /// <summary>The player gives up.</summary>
    [Unbuilt] // on the maps of the ladders
    public void ChallengeFail()
    {
        if (MapParser.Instance.IsGuildRift) GuildRiftControl.Instance.SendChallengeResult(GuildRiftControl.Lost);
    }

    [At(Moment.BaseLoaded)]
    private static void CountTheFallen() => PlayerFall.Counters[FallCounter.Arena] = static fallen => Instance.OneHeroDeath(fallen);
}
