namespace com.game.Public.UICommon;

/// <summary>
/// One row of a <see cref="RowList"/>, filled by the paths of its widgets. A row with much to do is a class derived from this one,
/// with <c>[Child]</c> fields and <c>[InTemplate]</c>.
/// </summary>
public class ListRow : Component
{
    private Lifetime? life;
    private bool isBound;

    /// <summary>Its place in the list, from 0.</summary>
    public int Index { get; private set; }

    /// <summary>For countdowns and loads: they end when the row gets other content, is not needed, or its view closes.</summary>
    public Lifetime WhileShown
    {
        get
        {
            if (life != null) return life;
            Lifetime.Around(Object)?.AtEnd(this, Forget);
            return life = new();
        }
    }

    /// <summary>The widget at a path below the row; the row's own for "".</summary>
    public T Get<T>(string path) where T : class => Find(path).Get<T>() ?? throw new InvalidOperationException($"the row '{Name}' has no {typeof(T).Name} at '{path}'");

    public void Text(string path, object? text) => Get<Label>(path).Text = $"{text}";

    /// <summary>No name shows nothing.</summary>
    public void Icon(string path, string? sprite) => Get<Sprite>(path).SpriteName = sprite ?? "";

    public void Show(string path, bool isShown) => Find(path).SetActive(isShown);

    /// <summary>Takes the place of what a click did for the row's last content.</summary>
    public void OnClick(string path, Action? click) => Get<UIWidgetContainer>(path).onClick = click == null ? null : _ => click();

    public void OnClick(Action? click) => OnClick("", click);

    /// <summary>Every other row gets a darker ground.</summary>
    public void Stripe() => Icon("bg", Index % 2 == 0 ? "liebiaodi1" : "liebiaodi2");

    /// <summary>A place in a ranking: the first three get a medal, the others their number.</summary>
    public void Place(int place, string medal = "medal", string number = "num")
    {
        var hasMedal = place is >= 1 and <= 3;
        Show(medal, hasMedal);
        Show(number, !hasMedal);
        if (hasMedal) Icon(medal, UIUtils.GetRankSpriteName((byte)place));
        else Text(number, place);
    }

    public SceneObject? FindChild(string path) => Object.Find(path);

    public C? FindInChild<C>(string? path = null) where C : class => Object.Get<C>(path);

    /// <summary>Once, before the row is first filled.</summary>
    protected virtual void Init() { }

    /// <summary>Looks up the widgets declared with <c>[Child]</c>; written by the generator.</summary>
    protected virtual void BindWidgets() { }

    protected override void OnDestroy() => Forget();

    internal void Use(int index)
    {
        Forget();
        Index = index;
        Object.SetActive(true);
        if (isBound) return;
        isBound = true;
        BindWidgets();
        Init();
    }

    internal void Rest()
    {
        Forget();
        Object.SetActive(false);
    }

    private void Forget()
    {
        life?.End();
        life = null;
    }

    private SceneObject Find(string path) => Object.Find(path) ?? throw new InvalidOperationException($"the row '{Name}' has no object '{path}'");
}
