namespace com.game.module.main;

/// <summary>
/// A line of news above the foot of the screen, with a button that leads on and one that closes it. A feature derives from this in its own folder
/// and has a <c>notice-box</c> of that name in the foot's piece.
/// </summary>
public abstract class NoticeBox(string name, string go = "btn_chat")
{
    private SceneObject node = null!;
    private int secondsLeft;

    public bool IsShown => node.ActiveSelf;

    internal Transform Transform => node.Transform;

    /// <summary>At each opening of the foot: <c>whileOpen.Listen(mode, …)</c>.</summary>
    protected internal virtual void Opened(Lifetime whileOpen) { }

    /// <summary>Once a second. News goes by itself unless a box says more here.</summary>
    protected internal virtual void Tick()
    {
        if (secondsLeft > 0) secondsLeft--; else Hide();
    }

    protected abstract void Go();

    protected virtual void Dismiss() => Hide();

    protected void Show(string text, int seconds = 0)
    {
        secondsLeft = seconds;
        node.Get<Label>("txt")!.Text = text;
        node.SetActive(true);
    }

    protected void Hide() => node.SetActive(false);

    internal static NoticeBox[] BindAll(SceneObject parent) =>
    [
        .. Declared.Each<NoticeBox>().Select(box => box.Bind(parent)).OrderBy(static box => box.node.SiblingIndex),
    ];

    private NoticeBox Bind(SceneObject parent)
    {
        node = parent.Find(name) ?? throw new InvalidOperationException($"the foot of the screen has no {name}");
        node.Get<Button>(go)!.onClick = _ => Go();
        node.Get<Button>("btn_close")!.onClick = _ => Dismiss();
        Hide();
        return this;
    }
}
