namespace Lanternvale.PracticeServer.Rules;

/// <summary>What a player rides. Everybody on the map sees it.</summary>
public static class OutfitRules
{
    /// <summary>Grade 0 gets off.</summary>
    public static void On(Hero hero, Request_66_3 request)
    {
        if (request.grade == 0) hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, 0, 0, 0, 0);
        else if (FindRow<SysMount>(request.id)?.speed is { Length: > 0 } speeds)
            hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, request.id, request.grade, (ulong)speeds[Math.Min(request.grade, speeds.Length) - 1], 0);
        hero.Send(new MountRideMsg_66_3 { id = request.id, grade = request.grade });
    }
}
