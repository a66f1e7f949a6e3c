/*
 * Init sets two static hooks, one run for a button's view and one for a click. From then on the
 * sprite name of a button's background chooses its letters, and the component found on a clicked
 * object chooses the sound. The hooks are assigned, not added to, so a later assignment elsewhere
 * would replace these handlers.
 */
namespace com.game.manager;

/// <summary>Gives all buttons their common letters, and all clicks their sound.</summary>
public static class UIStyleMgr
{
    public static readonly Color
        BUTTON_A_OUTLINE_COLOR = Color.Bytes(179, 93, 16),
        BUTTON_A1_OUTLINE_COLOR = Color.Bytes(70, 110, 34),
        BUTTON_B_OUTLINE_COLOR = Color.Bytes(143, 96, 47),
        BUTTON_C_TEXT_COLOR = Color.Bytes(200, 200, 200),
        BUTTON_C_OUTLINE_COLOR = Color.Bytes(136, 136, 136),
        BUTTON_TEXT_HIGHLIGHT_COLOR = Color.Bytes(67, 54, 46);

    private const int FontSize = 18;

    [At(Moment.BaseLoaded)]
    public static void Init()
    {
        Button.OnInitView = OnButtonInitView;
        UIWidgetContainer.OnClickStatic = PlayClick;
    }

    private static void OnButtonInitView(Button btn)
    {
        if (btn.label is not { } label) return;
        // Only a background listed in OutlineFor changes font size, colour and outline; with any
        // other, or with none, the label keeps its own.
        if (OutlineFor(btn.background?.SpriteName) is { } outline)
        {
            label.FontSize = FontSize;
            label.Color = ColorConst.WHITE_COLOR;
            label.Effect = TextEffect.Outline;
            label.EffectColor = outline;
        }
        // Reached for unlisted backgrounds too, so every button with a label gets the same
        // disabled colours.
        btn.SetDisableLabelColor(BUTTON_C_TEXT_COLOR, BUTTON_C_OUTLINE_COLOR);
    }

    private static Color? OutlineFor(string? background) => background switch
    {
        "anniu1" or "anniu14" => BUTTON_A_OUTLINE_COLOR,
        "anniu4" => BUTTON_A1_OUTLINE_COLOR,
        "anniu7" => BUTTON_B_OUTLINE_COLOR,
        _ => null,
    };

    private static void PlayClick(SceneObject go)
    {
        // Button is asked first, so an object that has both components plays one sound.
        if (go.Get<Button>() != null) onUIButtonClick(go);
        else if (go.Get<Toggle>() != null) onUIToggleClick(go);
    }

    public static void onUIButtonClick(SceneObject go)
    {
        if (go.Get<Button>() is { } button)
            SoundMgr.Instance.PlayUIAudio(button.background?.SpriteName is "btn_Close_1" or "btn_return_1" ? SoundId.Sound_ConfirmClose : SoundId.Sound_ConfirmSel);
    }

    public static void onUIToggleClick(SceneObject go) => SoundMgr.Instance.PlayUIAudio(SoundId.Sound_ConfirmSel);
}
