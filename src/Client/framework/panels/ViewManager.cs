using com.game.module.Map;

namespace com.game.Public.core;

/// <summary>
/// Knows the panels that are open or loading: opens and closes them in bulk, steps them, and tells whether one is in the
/// player's way. Order and covering are in the other parts of the class.
/// </summary>
public static partial class ViewManager
{
    /// <summary>Open panels, oldest first.</summary>
    public static readonly List<IView> openViewList = [];
    private static readonly List<IView> loadingViewList = [];

    /// <summary>Bundles of destroyed panels, released at the next change of scene.</summary>
    public static readonly List<string> deletesViews = [];

    private static bool isCheckingOpen;

    /// <summary>Called after every check whether a panel is in the way.</summary>
    public static Action? OpenviewD;

    /// <summary>Whether a panel was in the player's way at the last check; automatic behaviour rests meanwhile.</summary>
    public static bool hasOpen;

    /// <summary>While the scene changes, only what shows the change may open; while the player leaves, nothing.</summary>
    public static bool RefusesOpening(IPanel panel) =>
        Singletons.AreEnding || MapMode.IsChangingScene && panel.layerType != ViewLayer.NoneLayer && panel is not IOpensWhileSceneChanges;

    public static void Register(IView obj)
    {
        if (obj.IsFullUI)
        {
            HidePrevFullUI(obj);
            EnableMainCamera(false);
        }
        AddView(obj);
        CheckOpenStateTask();
    }

    public static void UnRegister(IView obj)
    {
        if (!IsActing && obj is not TopMaskView && (MapMode.InStory || obj is ICard || IsRead(obj))) lostAt = Math.Max(lostAt, Clock.RealTime);
        openViewList.Remove(obj);
        if (obj.IsFullUI) ShowPrevFullUI();
        CheckOpenStateTask();
    }

    /// <summary>Notes that a panel begins or ends to load; false when that was so already.</summary>
    public static bool doLoadingView(IView value, bool action)
    {
        if (!action) return loadingViewList.Remove(value);
        if (loadingViewList.Contains(value)) return false;
        loadingViewList.Add(value);
        return true;
    }

    /// <summary>Steps the open panels. A panel that fails, or closes itself or others meanwhile, disturbs nobody's turn.</summary>
    [At(EveryTick.Panels)]
    public static void Update()
    {
        if (isCheckingOpen) CheckOpenState();
        for (var i = 0; i < openViewList.Count; i++)
        {
            var (before, view) = (openViewList.Count, openViewList[i]);
            try { view.Update(); }
            catch (Exception error) { Log.Exception(error, view.GetType().Name); }
            var removed = before - openViewList.Count;
            if (removed > 0) i = Math.Max(i - removed, 0);
        }
        Turns.CallNext();
    }

    public static void ReConnect()
    {
        for (var i = openViewList.Count - 1; i >= 0; i--)
            if (i < openViewList.Count) openViewList[i].OnReConnect();
    }

    public static void CloseAllLoadingView()
    {
        foreach (var view in loadingViewList.ToArray()) Close(view);
        loadingViewList.Clear();
    }

    /// <summary>Closes the panels that close with all others, or by force every one; <paramref name="topObj"/> stays.</summary>
    public static void CloseAllView(bool force, IView? topObj = null)
    {
        CloseAllLoadingView();
        List<IView> kept = [];
        while (openViewList.Count > 0)
        {
            var view = openViewList[0];
            if (view != topObj && !Stands(view)) openViewList.RemoveAt(0);
            else if (view != topObj && (force || HangsOnRoot(view) && view.IsCloseCantrol))
            {
                if (view.layerType != ViewLayer.NoneLayer) Close(view);
                openViewList.Remove(view);
            }
            else
            {
                openViewList.RemoveAt(0);
                kept.Add(view);
            }
        }
        openViewList.AddRange(kept.Where(Stands));
        CheckOpenStateTask();
    }

    /// <summary>Those that have outlasted the way into a fight, and wait in town for the player's return.</summary>
    internal static void CloseLobbies()
    {
        foreach (var view in openViewList.Where(static view => view is { panelID: not 0, IsCloseCantrol: false } && Stands(view) && !view.gameObject!.ActiveInWorld).ToArray())
            Close(view);
    }

    [At(ClearingScene.PanelsOfMap)]
    private static void CloseWithMap()
    {
        foreach (var view in loadingViewList.Concat(openViewList).Where(static view => view is IEndsWithMap).ToArray()) Close(view);
    }

    /// <summary>One that fails to close keeps none of the others open.</summary>
    private static void Close(IView view)
    {
        try { view.CloseView(); }
        catch (Exception error) { Log.Exception(error, view.GetType().Name); }
    }

    // ---- is a panel in the way? -----------------------------------------------------------------------------------

    public static void CheckOpenStateTask() => isCheckingOpen = true;

    public static void CheckOpenStateTaskImmediately()
    {
        if (isCheckingOpen) CheckOpenState();
    }

    public static void CheckOpenState()
    {
        isCheckingOpen = false;
        hasOpen = HasOpenView();
        OpenviewD?.Invoke();
    }

    /// <summary>A window has a field to write in, so the keys are not for the world behind it, even while nobody writes.</summary>
    public static bool TakesKeys => hasOpen && openViewList.Exists(static view => IsInTheWay(view) && view.gameObject!.GetBelow<TextInput>() != null);

    /// <summary>More than a lesson or a card is open: the hero who goes on with a task by himself waits at the next gate until it is read.</summary>
    public static bool HoldsGates => IsLoading || hasOpen && openViewList.Exists(static view => IsInTheWay(view) && IsRead(view));

    public static bool HasOpenView() => openViewList.Exists(IsInTheWay);

    /// <summary>The player has a story, a window, a talk or a question before him. The map counts too, though it holds up nobody; a guide or a card does not.</summary>
    public static bool IsReading => MapMode.InStory || Questions.Current != null || openViewList.Exists(IsRead);

    /// <summary>Nobody walks or strikes from behind a window.</summary>
    internal static bool HidesWorld => openViewList.Exists(static view => !Is(view, ViewTraits.LeavesKeys) && IsRead(view));

    /// <summary>The same without some panels that are open too.</summary>
    internal static bool IsReadingBeside(params IView[] views) =>
        MapMode.InStory || Questions.Current != null || openViewList.Exists(other => !views.Contains(other) && IsRead(other));

    internal static bool IsRead(IView view) => view is MapView ? Stands(view) : view is not (GuideView or ICard) && (IsInTheWay(view) || IsWindow(view));

    /// <summary>Another window has been opened since, and is being read.</summary>
    public static bool IsCovered(IView view) => openViewList.FindLastIndex(IsRead) > openViewList.IndexOf(view);

    internal static bool IsLoading => loadingViewList.Count > 0;

    /// <summary>Of a feature that outlasts its fights, or with the result of one.</summary>
    private static bool IsWindow(IView view) =>
        Stands(view) && view.gameObject!.ActiveInWorld && (view.panelID != 0 || view.IsCloseCantrol && view.gameObject.Parent == ViewTree.battle);

    private static bool IsInTheWay(IView view)
    {
        if (!Stands(view) || Is(view, ViewTraits.NeverInTheWay)) return false;
        var parent = view.gameObject!.Parent;
        var blocks = view.IsCloseCantrol && (parent == ViewTree.go || parent == ViewTree.city) || Is(view, ViewTraits.AlwaysInTheWay);
        return blocks && view.gameObject!.ActiveInWorld;
    }

    // ---- bundles --------------------------------------------------------------------------------------------------

    public static void ReleaseBundleLater(string? url)
    {
        if (!string.IsNullOrEmpty(url) && !deletesViews.Contains(url)) deletesViews.Add(url);
    }

    public static void KeepBundle(string? url)
    {
        if (url != null) deletesViews.Remove(url);
    }

    /// <summary>Releases the bundles of the panels destroyed since the last change of scene.</summary>
    [At(ClearingScene.Panels)]
    public static void DeleteViews()
    {
        for (var i = deletesViews.Count - 1; i >= 0; i--)
        {
            try { AssetManager.Instance.realReaseUrl(deletesViews[i]); }
            catch (Exception error) { Log.Error("DeleteViews Exception:" + error.Message); }
        }
        deletesViews.Clear();
    }

    private static bool Is(IView view, ViewTraits trait) => view is IPanel panel && (panel.traits & trait) != 0;

    /// <summary>The panel has an instance that hangs somewhere.</summary>
    private static bool Stands(IView view) => view.gameObject is { Parent: not null };

    private static bool HangsOnRoot(IView view) => ViewTree.IsRoot(view.gameObject?.Parent);
}

/// <summary>Marks the panels that show a change of scene, and so may open during it.</summary>
public interface IOpensWhileSceneChanges;

/// <summary>Marks the panels of what the hero does on a map: they close when he leaves it, whatever takes him away.</summary>
public interface IEndsWithMap;
