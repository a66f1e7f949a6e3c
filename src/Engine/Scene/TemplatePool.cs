namespace Lanternvale.Engine;

/// <summary>
/// Keeps copies of a template for things that come and go all the time. Resting copies hang inactive under <see cref="Group"/>.
/// When the limit is reached, the copy that has been out longest is taken back and handed out again.
/// </summary>
public sealed class TemplatePool
{
    private static readonly Dictionary<string, TemplatePool> Known = new(StringComparer.Ordinal);

    private readonly SceneObject _template;
    private readonly int _limit;
    private readonly Stack<SceneObject> _resting = new();
    private readonly List<SceneObject> _out = []; // longest out first

    /// <param name="prepared">Copies made in advance.</param>
    /// <param name="limit">How many may be out at once; 0 lets the pool grow.</param>
    public TemplatePool(string name, SceneObject template, int prepared, int limit = 0)
    {
        _template = template;
        _limit = limit;
        Group = new(name, CommonParent());
        for (var i = 0; i < prepared; i++) Rest(Make());
        Known[name] = this;
    }

    /// <summary>The object under which resting copies hang.</summary>
    public SceneObject Group { get; }

    public int OutCount => _out.Count;

    public static TemplatePool? Find(string name) => Known.GetValueOrDefault(name) is { Group.IsDestroyed: false } pool ? pool : null;

    /// <summary>Hands a copy out, active, under the parent or under the pool's own group.</summary>
    public SceneObject Take(SceneObject? parent = null)
    {
        _out.RemoveAll(static item => item.IsDestroyed);
        if (_limit > 0 && _out.Count >= _limit) Return(_out[0]);
        SceneObject? item = null;
        while (item == null && _resting.TryPop(out var rested))
            if (!rested.IsDestroyed) item = rested;
        item ??= Make();
        _out.Add(item);
        if (parent != null) item.SetParent(parent);
        item.SetActive(true);
        return item;
    }

    /// <summary>Takes a copy back; one that already rests or never came from here is left alone.</summary>
    public void Return(SceneObject item)
    {
        if (!_out.Remove(item) || item.IsDestroyed) return;
        Rest(item);
    }

    public void ReturnAll()
    {
        while (_out is [.., var last]) Return(last);
    }

    internal static void Reset() => Known.Clear();

    private SceneObject Make() => SceneObject.Copy(_template, Group);

    private void Rest(SceneObject item)
    {
        item.SetActive(false);
        item.SetParent(Group);
        _resting.Push(item);
    }

    private static SceneObject CommonParent()
    {
        const string name = "pools";
        return World.Find(name) ?? new SceneObject(name) { SurvivesSceneChange = true };
    }
}
