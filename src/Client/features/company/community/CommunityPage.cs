namespace com.game.module.Community;

/// <summary>A part of the home page. All of them are open as long as the page is, and are only shown and hidden.</summary>
public abstract class CommunityPage<T> : BaseView<T> where T : CommunityPage<T>, new()
{
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool isDestroy => true;

    public bool IsShown
    {
        get => gameObject is { IsDestroyed: false, ActiveSelf: true };
        set => gameObject?.SetActive(value);
    }

    protected static CommunityMode Mode => CommunityMode.Instance;
    protected static CommunityControl Control => CommunityControl.Instance;

    internal static void Join(SceneObject root)
    {
        Instance.HostIn(root);
        Instance.OpenView();
        Instance.IsShown = false;
    }

    protected void OnClick(string path, Action click) => FindInChild<UIWidgetContainer>(path)!.onClick = _ => click();

    /// <summary>Wires the piece "writing-bar".</summary>
    protected void WireBar(TextInput input, Action back, Action send)
    {
        OnClick("top_reply/btn_back", back);
        OnClick("top_reply/btn_reply", send);
        OnClick("top_reply/btn_biaoqing", () => CommunityView.Instance.OpenEmotions(input, null));
    }
}
