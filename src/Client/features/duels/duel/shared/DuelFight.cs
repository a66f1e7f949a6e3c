namespace com.game.module.Duel;

/// <summary>The outcome of a fight against a robot, as this client reports it.</summary>
public enum PkResult : byte { IFail, Iwin }

/// <summary>What all matched duels do alike.</summary>
public static class DuelFight
{
    private const uint LongestCount = 3;

    /// <summary>The server leaves its robots unnamed.</summary>
    public static string NameOr(string? name) => string.IsNullOrEmpty(name) ? RoleRandomNameMode.Instance.getRandomName(GameConst.SEX_MAN, 0) : name;

    /// <summary>The seconds until the first blow: the last three are counted, and before them nobody moves.</summary>
    public static void StartIn(uint seconds)
    {
        if (seconds is 0 or > LongestCount) PkStartCountdownControl.SetGameControl(seconds == 0);
        else PkStartCountdownControl.StartCountdown(seconds, null);
    }

    /// <summary>From now on the fight is this client's alone.</summary>
    public static void Wake(PlayerDisplay? robot)
    {
        if (robot == null) return;
        MapParser.Instance.NeedSyn = false;
        robot.Controller?.AiController?.SetAi(true);
        robot.playerVo?.fightCamp = (byte)(MeVo.instance.fightCamp == 1 ? 2 : 1);
    }

    public static PkResult ResultOfFall(PlayerDisplay fallen) => fallen.GetVo() is { IsMe: true } ? PkResult.IFail : PkResult.Iwin;

    public static void Stop()
    {
        PkStartCountdownControl.ClearTimeEffect();
        foreach (var player in AppMap.Instance.playerList)
        {
            if (player.Controller?.AiController is not { } mind) continue;
            mind.SetAi(false);
            player.SetPetAIEnabled(false);
        }
    }

    /// <summary>Tells of points that were gained. A lower score is no news.</summary>
    public static void ShowGain(uint before, uint now)
    {
        if (now >= before) MessageManager.Show(Word("PVPLuanDouControl_100") + (now - before));
    }
}
