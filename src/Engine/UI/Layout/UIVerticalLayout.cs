/*
 * Lays children in a column by measuring the widgets of each one and setting only its local Y.
 * OnStart looks up the panel, stacks once and then disables the component. Setting repositionNow
 * enables it again for one OnLateStep, which stacks and disables it; after Init, Reposition stacks
 * at once. Each pass reads children, runs Stack, shifts the result into the panel if asked, and
 * ends with onReposition.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

public delegate void OnReposition();

/// <summary>Stacks the children of an object, each at its own height. A child named "bg" stays where it is.</summary>
public class UIVerticalLayout : Component
{
    public enum Direction { Down, Up }

    private readonly List<Transform> mChildren = [];
    private Panel? mPanel;
    private bool mInitDone, mReposition;

    public Direction direction;
    public bool sorted;
    public bool hideInactive = true;
    /// <summary>Pulls the content back inside the enclosing panel after stacking.</summary>
    public bool keepWithinPanel;
    public float padding;
    public OnReposition? onReposition;

    /// <summary>Asks for a repositioning in the next frame.</summary>
    public bool repositionNow
    {
        set
        {
            if (!value) return;
            mReposition = true;
            Enabled = true;
        }
    }

    /// <summary>What is to be stacked, in order.</summary>
    public List<Transform> children
    {
        // Each read refills and returns the same list, so a caller that keeps it sees it change.
        get
        {
            mChildren.Clear();
            foreach (var child in Object.Children)
                if (child.Name != "bg" && (child.ActiveSelf || !hideInactive)) mChildren.Add(child.Transform);
            if (sorted) Sort(mChildren);
            return mChildren;
        }
    }

    public virtual void Sort(List<Transform> list) => list.Sort(static (a, b) => string.CompareOrdinal(a.Object.Name, b.Object.Name));

    public virtual void Init()
    {
        mInitDone = true;
        mPanel = Panel.Above(Object);
    }

    public virtual void Reposition()
    {
        // While running but not yet initialised, the call is only noted; OnStart does the
        // stacking.
        if (!mInitDone && IsRunning)
        {
            mReposition = true;
            return;
        }
        if (!mInitDone) Init();
        mReposition = false;
        Stack(children);
        if (keepWithinPanel && mPanel != null)
        {
            Transform.LocalPosition += mPanel.OffsetIntoView(Object);
            mPanel.Get<ScrollView>()?.UpdateScrollBars();
        }
        onReposition?.Invoke();
    }

    protected override void OnStart()
    {
        Init();
        Reposition();
        Enabled = false;
    }

    protected override void OnLateStep()
    {
        if (mReposition) Reposition();
        Enabled = false;
    }

    private void Stack(List<Transform> stacked)
    {
        var sum = 0f;
        var above = 0f;
        foreach (var child in stacked)
        {
            var bounds = WidgetBounds.Of(child.Object, includeInactive: !hideInactive);
            // The bounds are in the child's own space, so its scale must be applied. A child
            // without widgets has no height but still adds padding.
            var (center, height) = (bounds.Center.Y * child.LocalScale.Y, bounds.Size.Y * child.LocalScale.Y);
            // With padding 5 and heights 40 and 20, the middles lie 20 and 40 + 10 + 5 + 10 = 65
            // from the start.
            var near = sum + above + height / 2;
            child.LocalPosition = child.LocalPosition with { Y = (direction == Direction.Down ? -near : near) - center };
            sum += height + 2 * padding;
            above = padding;
        }
    }
}
