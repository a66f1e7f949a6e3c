using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Roads;

/// <summary>Who a road is played as. A map or level of 0 leaves the usual one.</summary>
internal sealed record Casting(bool IsVeteran, int Job = 1, uint Map = 0, int Level = 0, Action<Hero>? Stage = null, bool IsWelcomed = false);

/// <summary>The other side of one road: a practice server with a world of its own.</summary>
internal sealed class Practice : IDisposable
{
    private const string Account = "wayfarer", Name = "Rowan";

    private readonly WebServer _web;
    private bool _isOpen;

    public Practice(WebServer web)
    {
        _web = web;
        Server = Open(web, forVeterans: false);
    }

    public GameServer Server { get; private set; }

    /// <summary>The server answers nothing for now, as over a slow line.</summary>
    public bool IsStalled { get; set; }

    public Hero Hero => Session.Hero ?? throw new RoadFailure("no hero has entered yet");

    private Session Session => Server.Sessions.FirstOrDefault() ?? throw new RoadFailure("the client is not connected");

    /// <summary>Makes the hero, and tells under which account and in which world it is found.</summary>
    public (string Account, int World) Cast(Casting casting)
    {
        if (casting.IsVeteran || _isOpen)
        {
            Dispose();
            Server = Open(_web, casting.IsVeteran);
        }
        if (casting.IsVeteran && _isOpen) Server.World.Create("somebody", "Ash", job: 1, sex: 1, server: 1); // or the device would take the veteran for the newcomer
        _isOpen = true;
        var hero = Server.World.Create(Account, Name, (byte)casting.Job, sex: 1, server: 1);
        if (casting.Level != 0) hero.SetLevel(casting.Level);
        if (hero.Level >= Row<SysGuideLimitVo>(UIGuideConst.UI_GUILD_CAMP_SELECT).lvl)
            hero.Record<Allegiance>().Camp = Camps.Sugar; // or the choice would stand in every road's way
        if (casting.Map != 0) hero.Map = casting.Map;
        casting.Stage?.Invoke(hero);
        return (Account, 1);
    }

    public void Send(object message)
    {
        Session.Hero?.Push();
        Session.Send(message);
    }

    public void Step(Faults faults)
    {
        if (!IsStalled) Server.World.Step();
        while (Server.Complaints.TryDequeue(out var complaint)) faults.Add("the server complains: " + complaint);
    }

    public void Dispose() => Server.World.Dispose();

    private static GameServer Open(WebServer web, bool forVeterans)
    {
        var server = new GameServer(0, new(forVeterans));
        web.GamePort = server.Port;
        web.World = server.World;
        return server;
    }
}
