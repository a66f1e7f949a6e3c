using com.game.module.StateLevel;
using static com.game.module.StateLevel.StateGoals;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A trial is won on the client's word where the shadow is fought, and by its waves otherwise.</summary>
public sealed class Trial(World world, uint map) : Instance(world, map)
{
    protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award)
    {
        base.OnWon(hero, award);
        StateLevelRules.Raise(hero);
    }
}

/// <summary>Each standing has three goals with a reward each, and a trial that leads to the next.</summary>
public static class StateLevelRules
{
    public sealed class Rank
    {
        public ushort Level = 1;
        public uint Monsters, Attempts;
        public List<byte> Claimed = [];
    }

    public static object On(Hero hero, Request_43_1 _) => Info(hero);

    public static object On(Hero hero, Request_43_3 request)
    {
        var (rank, goal) = (hero.Record<Rank>(), (Goal)request.type);
        Need(Enum.IsDefined(goal), No.SuchThing);
        Need(!rank.Claimed.Contains(request.type), No.AlreadyYours);
        Need(Entry(hero, goal).value >= Target(goal, rank.Level), No.NotNow);
        hero.Give(Reward(goal, rank.Level));
        rank.Claimed.Add(request.type);
        return new LevelGetRewardMsg_43_3 { type = request.type, state = 1 };
    }

    public static void On(Hero hero, Request_43_4 request)
    {
        if (hero.Place is Trial { Map: ShadowTrial } trial && request.mapid == ShadowTrial) trial.Win();
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map is not (ShadowTrial or ThunderTrial)) return;
        Need(hero.Record<Rank>().Level is < Highest and var level && journey.Map == TrialOf(level), No.NotNow);
        journey.To = new Trial(hero.World, journey.Map) { EndsAtDeath = true };
    }

    public static void On(Hero hero, LevelGained _) => Tell(hero, Goal.Level);

    public static void On(Hero hero, Slain _) => Count(hero, Goal.Monsters, ref hero.Record<Rank>().Monsters);

    public static void On(Hero hero, Advanced _) => Count(hero, Goal.Attempts, ref hero.Record<Rank>().Attempts);

    public static void On(Hero hero, PRoleAttr sheet) => sheet.stageLevel = hero.Record<Rank>().Level;

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Rank>().Monsters = 50;
        hero.Record<Rank>().Attempts = 4;
    }

    internal static void Raise(Hero hero)
    {
        var rank = hero.Record<Rank>();
        rank.Level = (ushort)(rank.Level + 1);
        rank.Monsters = 0;
        rank.Attempts = 0;
        rank.Claimed = [];
        hero.Send(Info(hero));
    }

    private static void Count(Hero hero, Goal goal, ref uint done)
    {
        if (done >= Target(goal, hero.Record<Rank>().Level)) return;
        done++;
        Tell(hero, goal);
    }

    private static void Tell(Hero hero, Goal goal) => hero.Send(new LevelInfoUpdateMsg_43_2 { typeInfo = Entry(hero, goal) });

    private static LevelInfoMsg_43_1 Info(Hero hero) =>
        new() { id = hero.Record<Rank>().Level, typeInfo = [.. Enum.GetValues<Goal>().Select(goal => Entry(hero, goal))] };

    private static PLevelType Entry(Hero hero, Goal goal)
    {
        var rank = hero.Record<Rank>();
        var value = goal switch { Goal.Level => hero.Level, Goal.Monsters => rank.Monsters, _ => rank.Attempts };
        return new() { type = (byte)goal, value = value, state = rank.Claimed.Contains((byte)goal) ? (byte)1 : (byte)0 };
    }
}
