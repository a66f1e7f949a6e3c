/*
 * Takes a session from its key through the queue and the account to a role. The account and server
 * are kept in a Player note, because the requests that choose or create a role lean on what
 * earlier ones said. Choosing and creating both end in Enter, which sets session.Character;
 * Travel, Steps and Outfits do nothing for a session's role until then.
 */
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>From the checksum key to the chosen role.</summary>
[Answers]
public static class SignIn
{
    private const ushort NoRole = 12, NameTaken = 13, ServerFull = 43, QueueRoom = 200;

    private sealed class Player
    {
        public string Account = "";
        public uint Server;
    }

    public static void On(Session session, Request_1_9 request)
    {
        // The client's index counts from one: 1 takes entry 0 of the table.
        session.ChecksumKey = ChecksumKeys.Table[request.index - 1];
        var queue = session.Server.Queue;
        session.Send(new LoginKeyIndexMsg_1_9 { needQueue = queue > 0 });
        // Waiting sleeps between messages, so it gets its own thread and this handler can return
        // at once. As a background thread it does not keep the process alive.
        if (queue > 0) new Thread(() => Wait(session, queue, session.Server.QueueStep)) { IsBackground = true, Name = "practice queue" }.Start();
    }

    /// <summary>Others come in behind while the player moves up.</summary>
    private static void Wait(Session session, int queue, TimeSpan step)
    {
        try
        {
            for (var place = queue; place > 0; place--)
            {
                var seconds = (ushort)(place * step.TotalSeconds);
                // With a queue of 10 and steps of 2 seconds, the first message says place 10 of 10
                // and 20 seconds. At place 4 the length is 10 + 6 / 2 = 13 and the time 8 seconds.
                session.Send(new LoginQueueLenMsg_1_20 { n = (ushort)(queue + (queue - place) / 2), max = QueueRoom, pos = (ushort)place, time = seconds });
                Thread.Sleep(step);
            }
            session.Send(new LoginQueueOkMsg_1_21());
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException) { } // the player has left
    }

    public static void On(Session session, Request_1_0 _) => session.Send(new LoginHeartMsg_1_0 { serverTime = World.Now });

    public static void On(Session session, Request_1_6 request)
    {
        // Has to come before Request_1_1, which looks up the roles by this server.
        session.Note<Player>().Server = request.servId;
        session.Send(new LoginClientInfoMsg_1_6());
    }

    public static void On(Session session, Request_1_1 request)
    {
        var player = session.Note<Player>();
        player.Account = request.accname;
        var roles = session.Server.World.RolesOf(request.accname, player.Server);
        session.Send(new LoginTimeZoneMsg_1_11 { zone = 0 });
        session.Send(new LoginConfigMsg_1_30());
        // A full server outweighs the rest, so its code goes out even to an account without roles.
        // NoRole is next, and 0 means that there are roles to choose from.
        session.Send(new LoginLoginMsg_1_1
        {
            code = session.Server.IsFull ? ServerFull : roles.Count == 0 ? NoRole : (ushort)0,
            heartCheck = true,
            serverId = player.Server,
            accname = request.accname,
            loginInfo = [.. roles.Select(Describe)],
        });
    }

    public static void On(Session session, Request_1_2 request)
    {
        var player = session.Note<Player>();
        // Searched only among the roles of this account on this server, so the id of somebody
        // else's role is answered with NoRole.
        if (session.Server.World.RolesOf(player.Account, player.Server).Find(role => role.Id == request.id) is not { } role) session.Send(new LoginSelectRoleMsg_1_2 { code = NoRole });
        else Enter(session, role);
    }

    public static void On(Session session, Request_1_3 request)
    {
        // Asked before Create, so a refused name leaves no role behind in the world.
        if (session.Server.World.IsNameTaken(request.name))
        {
            session.Send(new LoginCreateRoleMsg_1_3 { code = NameTaken });
            return;
        }
        var player = session.Note<Player>();
        var role = session.Server.World.Create(player.Account, request.name, request.job, request.sex, request.servId);
        session.Send(new LoginCreateRoleMsg_1_3 { id = role.Id });
        // A new role is entered at once, without a Request_1_2 to choose it.
        Enter(session, role);
    }

    private static void Enter(Session session, Character role)
    {
        // Set before Save, so that the stored role carries this login.
        role.LastLogin = World.Now;
        session.Server.World.Save();
        session.Character = role;
        session.Send(new LoginSelectRoleMsg_1_2
        {
            time = World.Now,
            role = [new() { id = role.Id, name = role.Name, sex = role.Sex, level = role.Level, job = role.Job, mapId = role.Map, x = role.X, y = role.Y }],
        });
        RoleSheet.Send(session, role);
    }

    private static PLoginInfo Describe(Character role) => new()
    {
        id = role.Id, name = role.Name, job = role.Job, level = role.Level, sex = role.Sex,
        regTime = role.Registered, lastLoginTime = role.LastLogin, serverId = role.Server,
    };
}
