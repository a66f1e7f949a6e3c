namespace Lanternvale.PracticeServer.Rules;

/// <summary>The numbers are those of the result messages.</summary>
public enum Verdict : byte { Won = 1, Lost, Drawn }

/// <summary>One against one, until somebody falls or leaves or the time is up.</summary>
/// <param name="isRobot">The client plays the rival and says who has fallen.</param>
public abstract class Bout(Hero player, Hero rival, uint map, bool isRobot) : Contest(player, map)
{
    private const int Candidates = 4;

    public Hero Rival => rival;

    public override bool IsSynchronised => !isRobot;

    public static Hero RivalFor(Hero hero) => hero.Chance.Pick(RivalsFor(hero, Candidates));

    /// <summary>What the client needs to play the rival; nobody when the server does.</summary>
    public List<PRobot> Robots()
    {
        if (!isRobot) return [];
        var robot = rival.Robot();
        (robot.x, robot.y) = CornerOf(Away);
        return [robot];
    }

    public void Report(bool isWon)
    {
        if (isRobot) Settle(isWon && IsFought ? Verdict.Won : Verdict.Lost);
    }

    public override void OnDeath(Hero hero) => Settle(hero == Player ? Verdict.Lost : Verdict.Won);

    /// <summary>Books the result, and returns what the player is to hear of it.</summary>
    protected abstract object Judge(Verdict verdict);

    protected virtual void Settle(Verdict verdict)
    {
        if (!Finish()) return;
        var result = Judge(verdict);
        if (Player.Place == this) Player.Send(result);
    }

    protected override void OnBegun()
    {
        if (!isRobot) Call(rival, Away);
    }

    /// <summary>A rival who has been fetched away, or whose link was lost on the way here, does not come any more.</summary>
    protected override void Live(double now)
    {
        if (!isRobot && IsFought && (rival.Destination ?? rival.Place) != this) OnDeath(rival);
        else base.Live(now);
    }

    protected override void OnTimeUp() => Settle(Verdict.Drawn);

    protected override void OnLeft(Hero hero)
    {
        OnDeath(hero);
        base.OnLeft(hero);
    }
}
