namespace Lanternvale.Roads;

// A press that costs or brings something is carried out, and the link breaks before the player hears of it.
internal sealed partial class StayingOpen
{
    /// <summary>Of widgets that differ only by their numbers, so many are pressed.</summary>
    private const int MostAlike = 2;

    private readonly List<string> _pressed = [];

    /// <summary>Presses the next widgets, each in a panel that has been opened anew, until an answer is lost. False when none is left.</summary>
    private bool LoseAnswer(Door door)
    {
        for (; door.Root != null && Next(door) is { } widget; IsOpenAnew(door))
        {
            var path = Screen.PathOf(widget);
            var isTab = widget.Get<Toggle>() != null;
            Faults.During = $"the answer to {path} is lost";
            if (!isTab) Server.Faults.CutsBefore = static message => message is RoleFortuneMsg_3_5 or GoodsInfoMsg_5_1 or GoodsDeleteMsg_5_2;
            Press(widget);
            Trip.Settle();
            if (Question is { btnOk: var yes }) Press(yes.Object);
            Trip.Settle();
            if (!isTab && Server.Faults.CutsBefore == null) return true;
            Server.Faults.CutsBefore = null;
            AwaitRest();
            if (isTab) _place = TabsOn(door);
            Tidy(but: door.Root == null ? null : door.Panel);
        }
        return false;
    }

    /// <summary>A page's own widgets come before the tabs that lead away from it.</summary>
    private SceneObject? Next(Door door)
    {
        var next = Touchable.LiveIn(door.Root!).Where(widget => !door.IsSpared(widget) && !PressEverything.WayOut().IsMatch(widget.Name)
                && widget.Get<Toggle>() is null or { Group: not 0 } && IsNew(Screen.PathOf(widget)))
            .OrderBy(static widget => widget.Get<Toggle>() != null).FirstOrDefault();
        if (next != null) _pressed.Add(Screen.PathOf(next));
        return next;
    }

    private bool IsNew(string path) => !_pressed.Contains(path) && _pressed.Count(other => Kind(other) == Kind(path)) < MostAlike;

    private static string Kind(string path) => PressEverything.Digits().Replace(path, "");
}
