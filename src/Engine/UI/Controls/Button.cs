using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>What a button does to its looks while it is pressed.</summary>
public enum ButtonType { None, Toggle, ToggleBlack, HoldHighlight, TweenScale }

public delegate void OnInitViewFun(Button button);

/// <summary>
/// The standard button: a background, a caption, a highlight and an overlay for the disabled state, each optional. Its collider
/// is its enabled state, so a disabled button gets no clicks.
/// </summary>
public class Button : UIWidgetContainer
{
    private const float PressScale = 0.9f, PressSeconds = 0.15f;
    private ButtonType mButtonType = ButtonType.Toggle;
    private bool _viewInited;

    /// <summary>The button's own press handler: the container's slot drives the looks.</summary>
    public new BoolDelegate? onPress;

    /// <summary>Called once for each button when its view is set up: the place for a style.</summary>
    public static OnInitViewFun? OnInitView { get; set; }

    public Sprite? highLight;
    public Label? label;
    public Sprite? background;
    public Sprite? disable;
    public Color labelColor = Color.White, labelEffectColor = Color.White;
    /// <summary>Also tints the background.</summary>
    public Color disableLabelColor = new(1, 1, 1, 0.65f), disableLabelEffectColor = new(1, 1, 1, 0.65f);
    public Color hightligthLabelColor = WidgetColorConst.Gray;

    public SceneObject mGo => Object;
    public Transform mTrans => Transform;

    /// <summary>The background's own colour, as it was when the view was set up.</summary>
    public Color DefBackColor { get; private set; } = Color.White;

    [Stored]
    public ButtonType buttonType
    {
        get => mButtonType;
        set
        {
            if (mButtonType == value) return;
            mButtonType = value;
            if (_viewInited) InitOnPress();
        }
    }

    public bool isEnabled
    {
        get => Get<BoxCollider>() is { Enabled: true };
        set
        {
            label?.Color = value ? labelColor : disableLabelColor;
            label?.EffectColor = value ? labelEffectColor : disableLabelEffectColor;
            background?.Color = value ? DefBackColor : disableLabelColor;
            disable?.Object.SetActive(!value);
            Get<BoxCollider>()?.Enabled = value;
        }
    }

    protected override void OnCreate()
    {
        base.onPress = ButtonOnPrees;
        InitView();
        InitOnPress();
    }

    /// <summary>Finds the button's parts, once. Whoever fills a fresh copy before it is first shown calls this first.</summary>
    public void InitView()
    {
        if (_viewInited) return;
        _viewInited = true;
        background ??= FindInChild<Sprite>("background");
        highLight ??= FindInChild<Sprite>("highlight") ?? FindInChild<Sprite>("hightlight");
        label ??= FindInChild<Label>("label");
        disable ??= FindInChild<Sprite>("disable");
        disable?.Object.SetActive(false);
        if (background != null) DefBackColor = background.Color;
        if (OnInitView == null) return;
        OnInitView(this);
        if (label != null)
        {
            labelColor = label.Color;
            labelEffectColor = label.EffectColor;
        }
    }

    /// <summary>Puts on the look that belongs to the kind of button.</summary>
    public void InitOnPress()
    {
        if (buttonType is not (ButtonType.Toggle or ButtonType.ToggleBlack)) return;
        SetHighLightState(false);
        if (buttonType == ButtonType.ToggleBlack) SetLabel(Color.White, Color.Black);
    }

    public void SetHighLightState(bool isPress)
    {
        highLight?.Object.SetActive(isPress);
        label?.Color = isPress ? hightligthLabelColor : isEnabled ? labelColor : disableLabelColor;
    }

    public void SetDisableLabelColor(Color color, Color effectColor)
    {
        disableLabelColor = color;
        disableLabelEffectColor = effectColor;
    }

    public void setHighlightColor(Color color) => hightligthLabelColor = color;

    public void ButtonOnPrees(SceneObject go, bool pressed)
    {
        switch (buttonType)
        {
            case ButtonType.Toggle: TogglePress(go, pressed); break;
            case ButtonType.ToggleBlack: ToggleBlackPress(go, pressed); break;
            case ButtonType.HoldHighlight: HoldPress(go, pressed); break;
            case ButtonType.TweenScale: TweenScaleHandle(go, pressed); break;
        }
        onPress?.Invoke(go, pressed);
    }

    public void TogglePress(SceneObject go, bool pressed)
    {
        if (highLight != null) SetHighLightState(pressed);
    }

    public void ToggleBlackPress(SceneObject go, bool pressed)
    {
        if (highLight != null) SetHighLightState(pressed);
        SetLabel(pressed ? Color.Black : Color.White, pressed ? Color.White : Color.Black);
    }

    public void HoldPress(SceneObject go, bool pressed)
    {
        if (pressed) SetHighLightState(true);
    }

    public void TweenScaleHandle(SceneObject go, bool pressed) =>
        ScaleTween.Begin(go, PressSeconds, pressed ? new Vector3(PressScale, PressScale, 1) : Vector3.One);

    private void SetLabel(Color color, Color effectColor)
    {
        label?.Color = color;
        label?.EffectColor = effectColor;
    }
}
