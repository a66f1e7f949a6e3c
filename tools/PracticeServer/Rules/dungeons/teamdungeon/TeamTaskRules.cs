using com.game.module.TeamDungeon;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The team's task: every row of the table in turn. Its monsters keep coming until the count is full.</summary>
public sealed class TeamWatch : Instance
{
    private const int AtOnce = 5, Collecting = 2;

    private readonly List<SysTeamTaskVo> _tasks = [.. Rows<SysTeamTaskVo>()];
    private readonly TeamDungeonTaskInfoMsg_49_23 _info = new();

    public TeamWatch(World world) : base(world, TeamCopyMode.TeamTaskMap)
    {
        Waves = [];
        Seconds = 0;
    }

    public bool IsDone { get; private set; }

    private SysTeamTaskVo Task => _tasks[_info.cycle - 1];

    private uint[] Wanted => Task.type == Collecting ? Row<SysKillerCollectionVo>(Task.id).mon_id : [.. _info.list.Select(static target => target.id)];

    protected override void OnEntered(Hero hero)
    {
        hero.Send(new DungeonInfoMsg_8_8 { expire = BattleRules.NoLimit });
        hero.Send(TeamTaskRules.Count(hero));
        hero.Send(TeamTaskRules.Flag(hero));
        if (_info.cycle > 0) hero.Send(_info);
        if (IsDone) hero.Send(new TeamDungeonUpdateTaskTrackMsg_49_25 { updateList = _info.list }); // which offers the way home
    }

    protected override void OnBegun() => NextCycle();

    protected override void OnSlain(Beast beast, Hero killer)
    {
        if (IsDone) return;
        if (Wanted.Contains(beast.Kind) && _info.list.Find(target => target.n < target.sum && (target.id == 0 || target.id == beast.Kind)) is { } counted)
        {
            counted.n++;
            Tell(new TeamDungeonUpdateTaskTrackMsg_49_25 { updateList = [counted] });
        }
        if (_info.list.TrueForAll(static target => target.n >= target.sum)) EndCycle();
        else Replenish();
    }

    private void NextCycle()
    {
        _info.sumCycle = (byte)_tasks.Count;
        _info.taskId = _tasks[_info.cycle++].id;
        _info.list = [.. Task.condition.Select(static target => new PTeamTaskTrack { id = target[0], sum = (ushort)target[1] })];
        Tell(_info);
        Replenish();
    }

    private void EndCycle()
    {
        foreach (var hero in Visitors) hero.Give(Items(Task.reward).Select(one => one.id == Currency.Exp ? Exp(hero.WithVipBonus(hero.WithTeamBonus(one.count))) : one));
        if (_info.cycle < _info.sumCycle)
        {
            NextCycle();
            return;
        }
        IsDone = true;
        TeamDungeonRules.NoteClear(this, Visitors.Concat(Folk.Select(static one => one.Hero)));
        foreach (var hero in Visitors)
        {
            TeamDungeonRules.Entries(hero, Map).Use();
            hero.Did(new TookPart(UIGuideConst.UI_TEAMDUNGEON));
        }
    }

    private void Replenish()
    {
        var spots = Wave.Marks(Data).ToList();
        while (Beasts.Count(static beast => beast.IsAlive) < AtOnce && World.Chance.Pick(spots) is var spot) Spawn(World.Chance.Pick(Wanted), new(spot.tx, spot.ty));
    }
}

public static class TeamTaskRules
{
    /// <summary>The hero leaves the team when a task is done.</summary>
    public sealed class Wish { public bool Quits; }

    public static object On(Hero hero, Request_49_24 _)
    {
        Need(hero.Team() != null, TeamRules.NoTeam);
        PartyRules.LeadIn(hero, TeamCopyMode.TeamTaskMap);
        return new TeamDungeonAcceptTaskMsg_49_24();
    }

    public static object On(Hero hero, Request_49_30 _)
    {
        hero.Record<Wish>().Quits ^= true;
        return Flag(hero);
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != TeamCopyMode.TeamTaskMap) return;
        Need(TeamDungeonRules.Entries(hero, TeamCopyMode.TeamTaskMap).Left > 0, No.TimesLeft);
        journey.To = new TeamWatch(hero.World);
    }

    public static void On(Hero hero, Departed left)
    {
        if (left.Place is TeamWatch { IsDone: true } && hero.Record<Wish>().Quits) hero.Team()?.Remove(hero, Team.Quit);
    }

    public static TeamDungeonQuitFlagMsg_49_30 Flag(Hero hero) => new() { flag = (byte)(hero.Record<Wish>().Quits ? 1 : 0) };

    public static TeamDungeonTaskCountMsg_49_27 Count(Hero hero) =>
        new() { n = (uint)TeamDungeonRules.Entries(hero, TeamCopyMode.TeamTaskMap).Used, sum = (uint)Row<SysMapVo>(TeamCopyMode.TeamTaskMap).enter_count };
}
