namespace Lanternvale.PracticeServer.Rules;

/// <summary>A boss of a whole guild: what it has lost, and to whom.</summary>
public sealed class Wounded
{
    public ulong Lost;
    public Dictionary<ulong, uint> By = [];
}

/// <summary>One member's visit to such a boss. Its wounds outlast the visit, and those dealt by others meanwhile count.</summary>
public abstract class LastingFight(Hero fighter, uint map, uint kind, Wounded boss) : Instance(fighter.World, map)
{
    private Beast? _beast;
    private ulong _booked;

    /// <summary>By this visitor.</summary>
    protected ulong Dealt { get; private set; }

    /// <summary>The visitor has struck the last blow.</summary>
    protected abstract void OnFelled();

    protected override void OnBegun()
    {
        Waves = [];
        var mark = Wave.Marks(Data).First();
        _beast = Spawn(kind, new(mark.tx, mark.ty));
        CatchUp();
    }

    protected override void Live(double now)
    {
        base.Live(now);
        Book();
        CatchUp();
    }

    protected override void OnSlain(Beast beast, Hero killer)
    {
        var health = Row<SysMonsterVo>(kind).hp;
        var wasStanding = boss.Lost < health;
        Book(health);
        if (wasStanding) OnFelled();
        Win();
    }

    protected override void OnLeft(Hero hero) => Book();

    private void Book()
    {
        if (_beast is { IsAlive: true }) Book(Row<SysMonsterVo>(kind).hp - _beast.Hp);
    }

    private void Book(ulong lostHere)
    {
        var blow = Math.Min(lostHere - _booked, Row<SysMonsterVo>(kind).hp - boss.Lost);
        _booked = lostHere;
        boss.Lost += blow;
        Dealt += blow;
        if (blow > 0) boss.By.Add(fighter, blow);
    }

    private void CatchUp()
    {
        if (_beast is not { IsAlive: true } beast || boss.Lost <= _booked) return;
        var (foe, missing) = (beast.Foe, boss.Lost - _booked);
        _booked = boss.Lost;
        beast.Hurt(fighter, missing);
        beast.Foe = foe;
    }
}
