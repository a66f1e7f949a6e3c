namespace Lanternvale.Roads;

// The link breaks before the player's client hears what a panel has asked at its opening, or at the turn of a tab.
internal sealed partial class StayingOpen
{
    private const string Opening = "opening";

    /// <summary>Opens the panel, then turns one tab after the other, until an answer is lost. False when no tab is left.</summary>
    private bool LoseQuestion(Door door)
    {
        if (!_pressed.Contains(Opening))
        {
            _pressed.Add(Opening);
            door.Close(Trip);
            Tidy(); // also the window around it
            if (IsCut(door, () => door.Open(Trip))) return true;
        }
        for (; door.Root != null && NextTab(door) is { } tab; IsOpenAnew(door))
        {
            _pressed.Add(Screen.PathOf(tab));
            var isCut = IsCut(door, () => Press(tab));
            _place = TabsOn(door);
            if (isCut) return true;
        }
        return false;
    }

    private bool IsCut(Door door, Action ask)
    {
        Faults.During = $"the answer to {_pressed[^1]} of {door.Name} is lost";
        Trip.ForgetOutcome();
        Server.Faults.CutsBefore = message => message is not LoginHeartMsg_1_0 && Trip.Requests.Any(request => message.GetType().Name.EndsWith($"Msg_{request}"));
        ask();
        Trip.Settle();
        Wait(0.2f);
        if (Server.Faults.CutsBefore == null) return true;
        Server.Faults.CutsBefore = null;
        AwaitRest();
        Tidy(but: door.Root == null ? null : door.Panel);
        return false;
    }

    private SceneObject? NextTab(Door door) =>
        door.Tabs.Find(tab => !tab.Get<Toggle>()!.Value && !door.IsSpared(tab) && !_pressed.Contains(Screen.PathOf(tab)));
}
