using System.Numerics;
using com.game.module.Tasks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Who appears only to a hero with the right task: a challenger on the meadow, and the last foe of the main line.</summary>
public static class ChallengeRules
{
    public const uint Field = 20095;

    private const uint Meadow = 10001, Challenger = 900_203, Champion = 1309;
    private const ushort X = 52, Y = 54;

    private sealed class Seen { public bool IsShown; }

    public static void On(Hero hero, Arrived _)
    {
        hero.Note<Seen>().IsShown = false;
        ShowChallenger(hero);
    }

    /// <summary>Whoever has been called comes into the caller's fight. It is won for all who are in it.</summary>
    public static void On(Hero hero, Request_6_22 request)
    {
        var caller = hero.World.Find(request.roleId) ?? hero;
        TaskGoals.Unfinished(caller, request.taskId, TaskSubType.tznpc);
        var fight = caller == hero ? new Instance(hero.World, Field) { Waves = [new(new Pack(Champion))], Reward = [] }
            : (caller.Destination ?? caller.Place) is Instance { Map: Field, Result: null } theirs ? theirs : throw No.Over;
        hero.Send(new TaskEnterTaskDungeonMsg_6_22());
        hero.SendTo(fight);
    }

    public static object On(Hero hero, Request_6_23 request) => hero.TellOthers(hero.Audience(ChatRules.ToGuild), hero.Sign(new TaskTaskDungeonForHelpMsg_6_23
    {
        taskId = request.taskId, npcId = NpcsOf(TaskGoals.Unfinished(hero, request.taskId, TaskSubType.tznpc))[0].npcId,
    }));

    internal static List<PTaskNpc> NpcsOf(Job job) =>
        job.Kind() == TaskSubType.tznpc ? [new() { id = Challenger, npcId = uint.Parse(job.Task().npcMid), mapId = Meadow, x = X, y = Y }] : [];

    internal static void ShowChallenger(Hero hero)
    {
        if (hero.Place is not { } place) return;
        var open = hero.Record<TaskBook>().Doing.FindAll(static job => !job.IsReady());
        var seen = hero.Note<Seen>();
        foreach (var job in open) CallFoe(place, job.Trace());

        var npc = open.SelectMany(NpcsOf).FirstOrDefault(npc => npc.mapId == place.Map);
        if (npc != null && !seen.IsShown) hero.Send(new MapNpcEnterMsg_4_36 { npcs = [new() { id = npc.id, npcId = npc.npcId, x = npc.x, y = npc.y }] });
        if (npc == null && seen.IsShown) hero.Send(new MapNpcLeaveMsg_4_37 { ids = [Challenger] });
        seen.IsShown = npc != null;
    }

    /// <summary>A monster that is hunted where none of its kind lives comes for the occasion.</summary>
    private static void CallFoe(Place place, TaskTrace trace)
    {
        if (trace is { Kind: TaskAction.MONSTER, Tile: var (x, y) } && trace.Map == place.Map
            && !place.Beasts.Exists(beast => beast.Kind == trace.Target && (beast.IsAlive || beast.Returns))) place.Spawn(trace.Target, new Vector2(x, y));
    }
}
