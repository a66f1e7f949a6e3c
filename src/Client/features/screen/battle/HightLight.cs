namespace com.game.module.Battle;

/// <summary>On a button: lights its child "hightlight", or else "light".</summary>
public abstract class PressLight : Component, IInputEvents
{
    protected SceneObject? hightLight => Object.Find("hightlight") ?? Object.Find("light");

    protected override void OnStart() => hightLight?.SetActive(false);

    public abstract void OnPress(bool pressed);
}

/// <summary>The light is on while the button is held.</summary>
public sealed class HightLightControl : PressLight
{
    public override void OnPress(bool pressed) => hightLight?.SetActive(pressed);
}

/// <summary>A press lights it until somebody puts it out.</summary>
public sealed class HightLightAlways : PressLight
{
    public override void OnPress(bool pressed)
    {
        if (pressed) enableHightLight();
    }

    public void enableHightLight() => hightLight?.SetActive(true);

    public void disableHightLight() => hightLight?.SetActive(false);
}
