namespace Lanternvale.Roads;

public abstract partial class Road
{
    /// <summary>The server does what it is asked for, but the link breaks in place of its answer, and is made again.</summary>
    protected void LoseAnswer<T>(Action ask)
    {
        Server.Faults.CutsBefore = static message => message is T;
        ask();
        Until(static () => !AppNet.main.connected, Soon);
        Until(static () => AppNet.main.connected, 20);
        Wait(2);
        Arrive(0);
    }

    /// <summary>The player signs out, and comes back to the same hero.</summary>
    protected void SignInAgain(Action<Hero>? meanwhile = null)
    {
        var (hero, account) = (Hero, Hero.Session!.Account);
        AppNet.main.ShowSDKLoginView(true);
        Until(static () => LoginView.Existing is { IsOpened: true, Info: not null }, 20);
        Trip.Settle();
        meanwhile?.Invoke(hero);
        Trip.SignIn(account, world: 1, new(IsVeteran: false));
        Wait(Soon);
    }
}
