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
}
