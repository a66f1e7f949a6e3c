namespace com.game.Public.UICommon;

/// <summary>Shows something while it is held down.</summary>
public sealed class UIButtonX : UIWidgetContainer
{
    public SceneObject? target;

    public override void OnPress(bool pressed)
    {
        target?.SetActive(pressed);
        base.OnPress(pressed);
    }

    protected override void OnCreate() => target?.SetActive(false);
}
