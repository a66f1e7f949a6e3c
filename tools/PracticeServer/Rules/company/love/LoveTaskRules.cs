using com.game.vo;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A couple's daily tasks. An invented partner does each a moment after the player.</summary>
public static class LoveTaskRules
{
    private enum Kind : uint { Monsters = 1, Flowers, Home, Wave, Skill, Strengthening, Mall, Like }

    private static readonly Refusal TooFew = new(7707);

    public sealed class Day
    {
        public Dictionary<uint, uint> Progress = [];
        public List<byte> Claimed = [];
    }

    public static void On(Hero hero, Slain _) => Count(hero, Kind.Monsters);

    public static void On(Hero hero, GaveFlowers gift) => Count(hero, Kind.Flowers, gift.To == hero.Partner());

    public static void On(Hero hero, Arrived _) => Count(hero, Kind.Home, hero.Map == LoveHomeRules.Home);

    public static void On(Hero hero, LoveWaveBeaten _) => Count(hero, Kind.Wave);

    public static void On(Hero hero, PartnerSkillFed _) => Count(hero, Kind.Skill);

    public static void On(Hero hero, Strengthened _) => Count(hero, Kind.Strengthening);

    public static void On(Hero hero, BoughtInMall _) => Count(hero, Kind.Mall);

    public static void On(Hero hero, LikedPage like) => Count(hero, Kind.Like, like.Owner == hero.Partner());

    /// <summary>For everybody at once: a partner who stays away has done nothing yet today.</summary>
    public static void On(World world, NewDay _)
    {
        foreach (var day in world.Everybody.Select(static hero => hero.Record<Day>()))
        {
            day.Progress.Clear();
            day.Claimed.Clear();
        }
    }

    /// <summary>The player may have left before it was the partner's turn.</summary>
    public static void On(Hero hero, Listening _)
    {
        if (hero.Partner() is { IsInvented: true, IsOnline: true } partner) CatchUp(partner);
    }

    [State(IsToldAtEntering = true)]
    public static LoveTaskProgressRewardInfoMsg_77_20 Claimed(Hero hero) => new() { list = hero.Record<Day>().Claimed };

    [State(IsToldAtEntering = true)]
    public static LoveLoveTaskMsg_77_11 Tasks(Hero hero) =>
        new() { list = [.. Rows<SysLoveTaskVo>().Select(task => StateOf(hero, task)).Where(static task => task.fininshRoles is not [])] };

    public static object On(Hero hero, Request_77_21 request)
    {
        var reward = Array.Find(Row<SysLoveTaskVo>(1).add_reward, reward => reward[0] == request.progressId) ?? throw No.SuchThing;
        Need(Rows<SysLoveTaskVo>().Count(task => StateOf(hero, task).fininshRoles.Count == 2) >= request.progressId, TooFew);
        Need(!hero.Record<Day>().Claimed.Contains(request.progressId), LoveRules.HadIt);
        hero.Record<Day>().Claimed.Add(request.progressId);
        hero.Give(Item(reward[1], reward[2]));
        return new LoveGetTaskProgressRewardMsg_77_21 { progressId = request.progressId };
    }

    /// <summary>For a stage too.</summary>
    public static void Finish(Hero hero, SysLoveTaskVo task)
    {
        if (hero.Partner() is not { } partner || HasDone(hero, task)) return;
        hero.Record<Day>().Progress[task.id] = task.parameter;
        if (HasDone(partner, task))
        {
            foreach (var one in (Hero[])[hero, partner]) Reward(one, task);
            hero.GrowCloser(partner, (uint)task.reward);
        }
        else if (partner is { IsInvented: true, IsOnline: true }) hero.After(LoveRules.Pause, () => Finish(partner, task));
    }

    /// <summary>Once a day, also for whoever has found somebody else since.</summary>
    private static void Reward(Hero hero, SysLoveTaskVo task)
    {
        if (hero.Daily($"love.task.{task.id}", 1) is not { Left: > 0 } today) return;
        today.Use();
        hero.LetFloat(hero.Give(Items(task.goods_reward)));
    }

    /// <summary>One of the cast who comes back does what the player has done meanwhile.</summary>
    internal static void CatchUp(Hero invented)
    {
        if (invented.Partner() is not { IsInvented: false, CanAnswer: true } partner) return;
        foreach (var task in Rows<SysLoveTaskVo>().Where(task => HasDone(partner, task))) Finish(invented, task);
    }

    private static void Count(Hero hero, Kind kind, bool counts = true)
    {
        if (!counts || hero.IsInvented || hero.Love() == LoveState.SingleDog) return;
        var progress = hero.Record<Day>().Progress;
        foreach (var task in Rows<SysLoveTaskVo>().Where(task => task.type == (uint)kind))
        {
            var done = progress.GetValueOrDefault(task.id) + 1;
            if (done < task.parameter) progress[task.id] = done;
            else Finish(hero, task);
        }
    }

    private static bool HasDone(Hero hero, SysLoveTaskVo task) => hero.Record<Day>().Progress.GetValueOrDefault(task.id) >= task.parameter;

    private static PLoveTask StateOf(Hero hero, SysLoveTaskVo task) => new()
    {
        id = (byte)task.id,
        fininshRoles = hero.Partner() is { } partner ? [.. new[] { hero, partner }.Where(one => HasDone(one, task)).Select(static one => one.Id)] : [],
    };
}
