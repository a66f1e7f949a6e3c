/*
 * Plays the comic and hands over to role creation. Taps, Enter and the timer in Update all end in
 * OnClick, which hides the first page and then opens RoleCreateView, giving it CloseView as a
 * callback. The login panel is closed once this one is open.
 */
namespace com.game.account;

/// <summary>Two pages of a comic for who has no hero yet. A tap turns them, Enter, or ten seconds; then the first hero is made.</summary>
public sealed partial class CartoonView : BaseView<CartoonView>
{
    private const float PageSeconds = 10;

    [Child] private UIWidgetContainer bg;
    [Child] private SceneObject map1;
    [Child] private SceneObject map2;

    private double nexTime;
    private bool _hasClosed;

    public override string url => "UI/RoleCreate/CartoonView.assetbundle";
    public override bool isDestroy => true;
    public override bool waiting => false;

    public override void OpenView()
    {
        _hasClosed = false;
        base.OpenView();
    }

    protected override void Init()
    {
        bg.onClick = _ => OnClick();
        bg.onSubmit = _ =>
        {
            // Enter is left alone while a question is open, since it may be meant for that.
            if (Input.WentDown(Key.Enter) && Questions.Current == null) OnClick();
        };
        Show(map1, "comic1");
        Show(map2, "comic2");
        nexTime = Clock.Time + PageSeconds;
    }

    protected override void HandleAfterOpenView() => LoginView.Existing?.CloseView();

    public override void Update()
    {
        if (Clock.Time > nexTime) OnClick();
        if (Questions.Current == null) UIEvents.Selected = bg.Object; // for Enter
    }

    public void OnClick()
    {
        // Each turn restarts the ten seconds, so an untouched comic reaches role creation after
        // about twenty.
        nexTime = Clock.Time + PageSeconds;
        if (map1.ActiveSelf) map1.SetActive(false);
        else if (!_hasClosed)
        {
            // Update goes on calling OnClick while this view stays open; the flag keeps it from
            // opening role creation again.
            _hasClosed = true;
            RoleCreateView.Instance.OpenView(hasRole: false, CloseView);
        }
    }

    [At(Reconnecting.CloseRoleCreation)]
    private static void Leave() => Existing?.CloseView();

    private static void Show(SceneObject page, string picture) =>
        AssetManager.Instance.LoadAsset<Texture>($"UI/RoleCreate/{picture}.assetbundle", texture => page.Get<Picture>("picture")?.Texture = texture, isFast: true);
}
