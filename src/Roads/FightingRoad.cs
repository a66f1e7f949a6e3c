using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>Roads with fights in them: whom to meet, and how to strike.</summary>
public abstract class FightingRoad : Road
{
    protected const uint Meadow = 10001, DrillYard = 20090;

    protected static ActionControler MyBody => (ActionControler)AppMap.Instance.me!.Controller!;

    protected static SkillController MySkills => MyBody.SkillController!;

    protected static int StateOf(BaseDisplay actor) => actor.Controller!.ACTControler!.State;

    protected static float Apart(Vector3 a, Vector3 b) => com.world.bases.Ground.Distance(a, b);

    protected static float Away(BaseDisplay actor) => Apart(Here, actor.Place);

    /// <summary>For a stage: the hero enters at this place of the world.</summary>
    protected static Action<Hero> At(float x, float z) => hero => (hero.X, hero.Y) = ((ushort)TileConstant.ToTile(x), (ushort)TileConstant.ToTile(z));

    /// <summary>The nearest monster of a kind, as soon as one can be fought.</summary>
    protected MonsterDisplay Nearest(uint kind) => Await(() => AppMap.Instance.monsterList.Where(monster => monster.Monster!.monsterId == kind && monster.IsAlive).MinBy(Away), kind);

    /// <summary>The server calls a monster so far to the right of the hero and above it.</summary>
    protected MonsterDisplay Summon(uint kind, float right = 1.5f, float up = 0)
    {
        var beast = Hero.Place!.Spawn(kind, new(TileConstant.ToTile(Here.X + right), TileConstant.ToTile(Here.Z + up)));
        return Await(() => AppMap.Instance.GetMonster($"{beast.Id}"), kind);
    }

    /// <summary>Presses the key of the plain blow again and again.</summary>
    protected void StrikeUntil(Func<bool> done, float seconds = 30, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(done))] string said = "")
    {
        Trip.ForgetOutcome();
        for (var until = Clock.RealTime + seconds; !done(); Trip.Hand.Press(Key.J))
            if (Clock.RealTime > until) Fail($"not so after {seconds} s of blows: {said}");
    }

    /// <summary>How often the server has had this request since the last deed.</summary>
    protected int TimesSent(string request) => Trip.Requests.Count(sent => sent == request);

    private MonsterDisplay Await(Func<MonsterDisplay?> find, uint kind)
    {
        Trip.Await(4 * Soon, () => find() is { IsBorning: false, Controller.AiController: not null } found && AppMap.Instance.monsterList.Contains(found) ? null : $"no monster {kind} comes");
        return find()!;
    }
}
