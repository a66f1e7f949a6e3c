/*
 * Confirms a change of mount or wardrobe to the player who asked, then tells the place through
 * Show if the change can be seen. An unknown id is still confirmed, but nothing is shown.
 */
using com.game.consts;
using com.game.data;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>What a player rides and wears on the back. Everybody on the map sees it.</summary>
[Answers]
public static class Outfits
{
    private const int Wing = 3;

    /// <summary>Grade 0 gets off.</summary>
    public static void On(Session session, Request_66_3 request)
    {
        session.Send(new MountRideMsg_66_3 { id = request.id, grade = request.grade });
        // Grades count from one and the speeds from zero. With five speeds, grade 3 takes
        // speeds[2], and grade 9 is held to the last, speeds[4].
        if (request.grade == 0) Show(session, MapTypeConst.ROLE_UPDATE_MOUNT, 0, 0, 0, 0);
        else if (GameContent.Row<SysMount>(request.id)?.speed is { Length: > 0 } speeds)
            Show(session, MapTypeConst.ROLE_UPDATE_MOUNT, request.id, request.grade, (ulong)speeds[Math.Min(request.grade, speeds.Length) - 1], 0);
    }

    public static void On(Session session, Request_72_2 request)
    {
        session.Send(new WardrobePutonMsg_72_2 { id = request.id });
        if (GameContent.Row<SysWardrobeVo>(request.id)?.type == Wing) Show(session, MapTypeConst.RoleWingChange, request.id, 0);
    }

    private static void Show(Session session, int change, params List<ulong> values)
    {
        // Before a role is chosen or a map is entered there is nobody to tell, and the change is
        // dropped.
        if (session.Character is { } role)
            Travel.PlaceOf(session)?.Tell(new MapRoleUpdateMsg_4_10 { id = role.Id, changeList = [new() { key = (byte)change, value = values }] });
    }
}
