namespace Lanternvale.PracticeServer.Rules;

/// <summary>A boss of a whole guild: what it has lost, and to whom.</summary>
public sealed class Wounded
{
    public ulong Lost;
    public Dictionary<ulong, uint> By = [];
}

/// <summary>One member's visit to such a boss, which others may be fighting too. Its wounds outlast the visit.</summary>
public abstract class LastingFight(Hero fighter, uint map, uint kind, Wounded boss) : Instance(fighter.World, map), IBody
{
    ulong IBody.Lost => boss.Lost;

    /// <summary>By this visitor.</summary>
    protected ulong Dealt { get; private set; }

    void IBody.Lose(ulong amount)
    {
        if (Result != null) return;
        boss.Lost += amount;
        boss.By.Add(fighter, amount);
        Dealt += amount;
    }

    /// <summary>The visitor has struck the last blow.</summary>
    protected abstract void OnFelled();

    protected override void OnBegun()
    {
        Waves = [];
        var mark = Wave.Marks(Data).First();
        Spawn(kind, new(mark.tx, mark.ty), body: this);
    }

    protected override void OnSlain(Beast beast, Hero killer)
    {
        if (!beast.HasRunOff) OnFelled();
        Win();
    }
}
