namespace com.game.Public.UICommon;

/// <summary>
/// Makes the rows of a list from a template, at once or a few in each frame, and hands them out again by their index.
/// A row's component of the wanted kind is added when the template has none.
/// </summary>
public sealed class ItemAsynCreater : Component
{
    /// <summary>Every row made, in the order of their making.</summary>
    [NotStored] public readonly List<SceneObject> itemList = [];

    /// <summary>Every so many frames, so many of the waiting rows are made.</summary>
    public int interval = 1, asynCount = 1;

    /// <summary>Run once, when the last waiting row has been made.</summary>
    [NotStored] public Action? createCompleteCallBack;

    private readonly Queue<AsynTaskData> itemQueue = [];
    private int frame = 1;

    /// <summary>Where rows are made: here, unless another place is given.</summary>
    public SceneObject parent { get => field ?? Object; set; }

    public SceneObject? itemTemplete
    {
        get;
        set
        {
            field = value;
            value?.SetActive(false);
        }
    }

    public Grid? grid => field ??= Get<Grid>();

    public SceneObject Add(Action<SceneObject>? onComplete) => CreateItem(Order(onComplete));

    public T Add<T>() where T : Component, new() => Add(null).GetOrAdd<T>();

    public void Add<T>(Action<T> onComplete) where T : Component, new() => Add(row => onComplete(row.GetOrAdd<T>()));

    public void Add<T>(Action<T, object?> onComplete, object? data) where T : Component, new() => Add(row => onComplete(row.GetOrAdd<T>(), data));

    public void AddAsyn(Action<SceneObject>? onComplete) => itemQueue.Enqueue(Order(onComplete));

    public void AddAsyn<T>(Action<T> onComplete) where T : Component, new() => AddAsyn(row => onComplete(row.GetOrAdd<T>()));

    public void AddAsyn<T>(Action<T, object?> onComplete, object? data) where T : Component, new() => AddAsyn(row => onComplete(row.GetOrAdd<T>(), data));

    public SceneObject CreateItem(AsynTaskData task)
    {
        var template = task.itemTemplate ?? throw new InvalidOperationException($"the list '{Name}' has no template for its rows");
        var row = SceneObject.Copy(template, task.parent ??= Object);
        row.SetActive(true);
        itemList.Add(row);
        task.createComplete?.Invoke(row);
        task.createComplete = null;
        return row;
    }

    /// <summary>Shows the row of this index, or one new row at the end: ask in rising order.</summary>
    public T GetPoolItem<T>(int index) where T : Component, new()
    {
        if (index >= itemList.Count) return Add<T>();
        itemList[index].SetActive(true);
        return itemList[index].GetOrAdd<T>();
    }

    public void GetPoolItemAsyn<T>(int index, Action<T> onComplete) where T : Component, new()
    {
        if (index < itemList.Count) onComplete(GetPoolItem<T>(index));
        else AddAsyn(onComplete);
    }

    public void SetItemListActive(bool active)
    {
        foreach (var row in itemList) row.SetActive(active);
    }

    public void Reposition()
    {
        grid?.Reposition();
        Object.GetAbove<ScrollView>()?.UpdateScrollBars();
    }

    protected override void OnStep()
    {
        if (itemQueue.Count == 0 || frame++ < interval) return;
        frame = 1;
        for (var left = Math.Min(asynCount, itemQueue.Count); left > 0 && !IsDestroyed; left--) CreateItem(itemQueue.Dequeue());
        if (itemQueue.Count > 0 || createCompleteCallBack is not { } complete) return;
        createCompleteCallBack = null;
        complete();
    }

    private AsynTaskData Order(Action<SceneObject>? onComplete) => new() { parent = parent, itemTemplate = itemTemplete, createComplete = onComplete };
}
