using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>From the checksum key to the chosen role.</summary>
[Answers]
public static class SignIn
{
    private const ushort NoRole = 12;
    private const ushort NameTaken = 9;

    private sealed class Player
    {
        public string Account = "";
        public uint Server;
    }

    public static void On(Session session, Request_1_9 request)
    {
        session.ChecksumKey = ChecksumKeys.Table[request.index - 1];
        var queue = session.Server.Queue;
        session.Send(new LoginKeyIndexMsg_1_9 { needQueue = queue > 0 });
        if (queue == 0) return;
        session.Server.Queue = 0;
        session.Send(new LoginQueueLenMsg_1_20 { n = (ushort)queue, max = 200, pos = 1, time = 5 });
        session.Send(new LoginQueueOkMsg_1_21());
    }

    public static void On(Session session, Request_1_0 _) => session.Send(new LoginHeartMsg_1_0 { serverTime = World.Now });

    public static void On(Session session, Request_1_6 request)
    {
        session.Note<Player>().Server = request.servId;
        session.Send(new LoginClientInfoMsg_1_6());
    }

    public static void On(Session session, Request_1_1 request)
    {
        var player = session.Note<Player>();
        player.Account = request.accname;
        var roles = session.Server.World.Accounts.GetValueOrDefault(request.accname, []);
        session.Send(new LoginTimeZoneMsg_1_11 { zone = 0 });
        session.Send(new LoginConfigMsg_1_30());
        session.Send(new LoginLoginMsg_1_1
        {
            code = roles.Count == 0 ? NoRole : (ushort)0,
            heartCheck = true,
            serverId = player.Server,
            accname = request.accname,
            loginInfo = [.. roles.Select(Describe)],
        });
    }

    public static void On(Session session, Request_1_2 request)
    {
        var roles = session.Server.World.Accounts.GetValueOrDefault(session.Note<Player>().Account, []);
        if (roles.Find(role => role.Id == request.id) is not { } role) session.Send(new LoginSelectRoleMsg_1_2 { code = NoRole });
        else Enter(session, role);
    }

    public static void On(Session session, Request_1_3 request)
    {
        if (session.Server.World.IsNameTaken(request.name))
        {
            session.Send(new LoginCreateRoleMsg_1_3 { code = NameTaken });
            return;
        }
        var player = session.Note<Player>();
        var role = session.Server.World.Create(player.Account, request.name, request.job, request.sex, request.servId);
        session.Send(new LoginCreateRoleMsg_1_3 { id = role.Id });
        Enter(session, role);
    }

    private static void Enter(Session session, Character role)
    {
        role.LastLogin = World.Now;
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
