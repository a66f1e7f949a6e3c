namespace Lanternvale.Roads;

// Timed events, and what is gathered at them.
public abstract partial class Road
{
    protected void AdvanceToOpening(Timetable hours, int secondsLater = 1) =>
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(hours.In(Hero.World).Opens) + secondsLater));

    protected void AdvanceToClosing(Timetable hours, int secondsLater = 1) =>
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(hours.In(Hero.World).Closes) + secondsLater));

    /// <summary>Walks to the nearest trap of a kind, and waits there until something has come of it.</summary>
    protected void GatherAt(uint trap, Func<bool> isDone)
    {
        Until(() => Traps(trap).Any(), Soon);
        var nearest = Traps(trap).MinBy(static one => System.Numerics.Vector3.Distance(Here, one.GoBase.Transform.Position));
        Open(() => AutoRoad.moveTo(nearest));
        Until(isDone, 40);
    }

    protected static IEnumerable<TrapDisplay> Traps(uint kind) => AppMap.Instance.trapList.Where(trap => (trap.Vo as TrapVo)?.TrapId == kind);

    protected void ClickCamp()
    {
        RaiseMenu();
        Click("MainView/btn_camp");
    }

    protected void DismissRewards(float seconds = Soon)
    {
        Opened<CommonNewItemsAlertView>(seconds);
        Closed<CommonNewItemsAlertView>();
    }
}
