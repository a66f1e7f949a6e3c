using com.game.account;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>From the checksum key to the chosen hero.</summary>
public static class SignInRules
{
    private const ushort QueueRoom = 200;
    private static readonly Refusal NoRole = new(12), NameTaken = new(13), BadName = new(14), ServerFull = new(43);

    public static void On(Session session, Request_1_9 request)
    {
        session.ChecksumKey = ChecksumKeys.Table[request.index - 1];
        var queue = session.Server.Queue;
        session.Send(new LoginKeyIndexMsg_1_9 { needQueue = queue > 0 });
        if (queue > 0) Wait(session, queue, place: queue);
    }

    public static object On(Session session, Request_1_0 _) => new LoginHeartMsg_1_0 { serverTime = session.World.Clock.Now };

    /// <summary>How far a newcomer has got. Nobody here keeps such figures.</summary>
    public static void On(Session session, Request_1_7 _) { }

    public static object On(Session session, Request_1_6 request)
    {
        session.ServerId = request.servId;
        return new LoginClientInfoMsg_1_6();
    }

    public static object On(Session session, Request_1_1 request)
    {
        session.Account = request.accname;
        var heroes = session.World.RolesOf(session.Account, session.ServerId);
        session.Send(new LoginTimeZoneMsg_1_11 { zone = (byte)(session.World.Clock.Zone is >= 0 and var east ? east : 12 - session.World.Clock.Zone) });
        session.Send(session.World.Raise(new LoginConfigMsg_1_30()));
        return new LoginLoginMsg_1_1
        {
            code = session.Server.IsFull ? ServerFull.Code : heroes.Count == 0 ? NoRole.Code : (ushort)0,
            heartCheck = true, paymentOpened = true, serverId = session.ServerId, accname = session.Account, loginInfo = [.. heroes.Select(Describe)],
        };
    }

    public static void On(Session session, Request_1_2 request) =>
        Enter(session, session.World.RolesOf(session.Account, session.ServerId).Find(hero => hero.Id == request.id) ?? throw NoRole);

    public static void On(Session session, Request_1_3 request)
    {
        Need(request.job is >= 1 and <= 3, No.SuchThing);
        Need(request.name.Length <= RoleNames.LongestRole && !string.IsNullOrWhiteSpace(request.name) && IsLegible(request.name), BadName);
        Need(session.World.Find(request.name) == null, NameTaken);
        Need(session.World.RolesOf(session.Account, request.servId).Count < RoleCreateView.FewestSlots, ServerFull);
        var hero = session.World.Create(session.Account, request.name, request.job, request.sex, request.servId);
        session.Send(new LoginCreateRoleMsg_1_3 { id = hero.Id });
        if (session.IsOpen) Enter(session, hero);
    }

    /// <summary>Who chooses another hero is not waited for as the last one.</summary>
    private static void Enter(Session session, Hero hero)
    {
        foreach (var last in session.World.RolesOf(session.Account, session.ServerId)
            .Where(other => other != hero && other is { IsOnline: true, Session: null })) last.Leave();
        hero.Enter(session);
        session.Send(new LoginSelectRoleMsg_1_2
        {
            time = hero.Clock.Now,
            role = [new() { id = hero.Id, name = hero.Name, sex = hero.Sex, level = hero.Level, job = hero.Job, mapId = hero.Map, x = hero.X, y = hero.Y }],
        });
        session.Send(new RoleInfoMsg_3_1 { role = hero.Sheet() });
        if (session.IsOpen) session.World.Guard(hero.Begin);
    }

    /// <summary>Others come in behind while the player moves up.</summary>
    private static void Wait(Session session, int queue, int place)
    {
        if (place == 0)
        {
            session.Send(new LoginQueueOkMsg_1_21());
            return;
        }
        var step = session.Server.QueueStep.TotalSeconds;
        session.Send(new LoginQueueLenMsg_1_20 { n = (ushort)(queue + (queue - place) / 2), max = QueueRoom, pos = (ushort)place, time = (ushort)(place * step) });
        session.World.Clock.After(step, () => Wait(session, queue, place - 1));
    }

    private static PLoginInfo Describe(Hero hero)
    {
        var sheet = hero.Sheet();
        return new()
        {
            id = hero.Id, name = hero.Name, job = hero.Job, level = hero.Level, sex = hero.Sex, regTime = hero.Registered, lastLoginTime = hero.LastLogin,
            serverId = hero.Server, weaponId = sheet.weapon, fashionId = sheet.fashion, wing = sheet.wing, wingAwakeLevel = sheet.wingAwakeLevel,
            weaponStar = (byte)sheet.weaponStar, fashionStar = (byte)sheet.fashionStar,
        };
    }
}
