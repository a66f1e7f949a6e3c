/*
 * Drives a drop-down built from ElfMode.m_filters. Assigning gameobject closes the list, fills one
 * option per filter and wires the clicks. A click on the face opens the list, and a click on an
 * option goes through Choose, which stores the quality, updates the face and calls the
 * subscribers.
 */
namespace com.game.module.Elf;

/// <summary>A drop-down of the qualities, for a panel that has no room for their tabs.</summary>
public sealed class ElfQultFilterTool
{
    private readonly List<Action<int>> handlList = [];

    public event Action<int> OnChangeFilter
    {
        add
        {
            // Removing first means a handler subscribed twice is called once, from its latest
            // place in the order.
            handlList.Remove(value);
            handlList.Add(value);
        }
        remove => handlList.Remove(value);
    }

    /// <summary>0 is all.</summary>
    public int m_Curfilter { get; private set; }

    public SceneObject gameobject
    {
        get;
        set
        {
            // Must come first, because Face and Options search through this property.
            field = value;
            Options.SetActive(false);
            Face.GetOrAdd<UIWidgetContainer>().onClick = _ => Options.SetActive(true);
            foreach (var (place, (text, quality)) in ElfMode.m_filters.Index())
            {
                // Existing children are reused in order, and missing ones are copied from the
                // first, so the list needs at least one child.
                var option = place < Options.Children.Count ? Options.Children[place] : SceneObject.Copy(Options.Children[0], Options, keepPose: true);
                option.Name = $"{quality}";
                CaptionOf(option).Text = ElfMode.GetElfQultColor(quality) + text;
                option.GetOrAdd<UIWidgetContainer>().onClick = _ => Choose(option, quality);
            }
            Options.Get<ChildLayout>()?.Reposition();
        }
    } = null!;

    private SceneObject Face => gameobject.Find("btn_elftype")!;
    private SceneObject Options => gameobject.Find("btn_elftypeselect")!;

    private static Label CaptionOf(SceneObject button) => button.GetAllBelow<Label>(includeInactive: true).First();

    private void Choose(SceneObject option, int quality)
    {
        Options.SetActive(false);
        // Picking the current quality only closes the list; at the start that is 0.
        if (quality == m_Curfilter) return;
        m_Curfilter = quality;
        CaptionOf(Face).Text = CaptionOf(option).Text;
        // The copy lets a handler subscribe or unsubscribe while it is being called.
        foreach (var handler in handlList.ToArray()) handler(quality);
    }
}
