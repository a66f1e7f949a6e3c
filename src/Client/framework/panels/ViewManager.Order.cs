namespace com.game.Public.core;

// Front to back: each band has a counter from which every newly placed panel takes a smaller z than the one before.
public static partial class ViewManager
{
    private const float Step = 0.01f;

    /// <summary>Where the counters of the bands start, back to front.</summary>
    private static readonly float[] FirstZ = [6, 5, 4, 3, 2, 1];
    private static readonly float[] BandZ = [.. FirstZ];
    private static readonly List<Panel> Panels = [];

    public static void AddView(IView view)
    {
        var known = openViewList.Contains(view);
        if (known && Is(view, ViewTraits.KeepsItsPlace)) return;
        var ordered = view.layerType != ViewLayer.NoneLayer;
        if (ordered) Place(view);
        if (!known) openViewList.Add(view);
        if (ordered && IsExhausted(view.transform!.Position.Z)) resetAllDepth();
    }

    /// <summary>Places all open panels anew, in their present order.</summary>
    public static void resetAllDepth()
    {
        FirstZ.CopyTo(BandZ, 0);
        var standing = openViewList.Where(view => view.transform is { Object.IsDestroyed: false }).OrderByDescending(view => view.transform!.Position.Z).ToList();
        openViewList.RemoveAll(standing.Contains);
        openViewList.InsertRange(0, standing);
        foreach (var view in standing)
            if (view.layerType != ViewLayer.NoneLayer) Place(view);
    }

    private static void Place(IView view)
    {
        SetViewZ(view);
        SetDepth(view);
    }

    public static void SetViewZ(IView view)
    {
        ref var z = ref BandZ[(int)view.layerType];
        z -= Step;
        var place = view.transform!;
        place.Position = place.Position with { Z = z };
    }

    /// <summary>Gives the toolkit panels of a view ascending depths, as far as they lie in the view's own band.</summary>
    public static void SetDepth(IView view)
    {
        const float nearest = 10, depthsPerUnit = 10000;
        var z = view.transform!.Position.Z;
        var band = MathF.Floor(z);
        Panels.Clear();
        view.gameObject!.Collect(Panels, includeInactive: true);
        StableSort.By(Panels, static panel => panel.Depth);
        var next = (int)MathF.Floor((nearest - z) * depthsPerUnit);
        foreach (var panel in Panels)
            if (panel.Transform.Position.Z is var at && at >= band && at < band + 1) panel.Depth = next++;
    }

    /// <summary>Places something that is no view: its toolkit panels get ascending depths from the first one on.</summary>
    public static void SetDepth(SceneObject root, int first)
    {
        Panels.Clear();
        root.Collect(Panels, includeInactive: true);
        StableSort.By(Panels, static panel => panel.Depth);
        foreach (var panel in Panels) panel.Depth = first++;
    }

    /// <summary>A panel of the same band stands before it.</summary>
    internal static bool IsBehindAnother(IView view)
    {
        var z = view.transform!.Position.Z;
        foreach (var other in openViewList)
            if (other.layerType == view.layerType && other.gameObject is { ActiveInWorld: true } root && root.Transform.Position.Z < z) return true;
        return false;
    }

    private static bool IsExhausted(float z) => z - MathF.Floor(z) < 0.1f;
}
