namespace Lanternvale.Roads;

/// <summary>Opens one panel as a veteran and turns its pages, for their pictures. It presses nothing else, and so is quick.</summary>
internal sealed class Gallery(Door door) : Sweep
{
    public const string Folder = "gallery";

    private const int MostPages = 12;

    public override void Play()
    {
        Begin(isVeteran: true, door.IsBeforeTheWorld);
        door.Open(Trip);
        AwaitRest();
        Station("opened");
        KeepWhatIsOpen();

        var turned = new HashSet<SceneObject>();
        while (turned.Count < MostPages && NextTab(turned) is { } tab)
        {
            turned.Add(tab);
            if (Hand.Aim(tab, forDragging: false, out var spot) != null) continue;
            Trip.Hand.Click(spot);
            Trip.Settle();
            Station(tab.Name);
            Tidy(but: door.Root == null ? null : door.Panel);
        }
    }

    private SceneObject? NextTab(HashSet<SceneObject> turned)
    {
        var tabs = door.Tabs;
        turned.UnionWith(tabs.Where(static tab => tab.Get<Toggle>()!.Value));
        return tabs.Find(tab => !turned.Contains(tab));
    }
}
