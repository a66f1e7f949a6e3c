/*
 * Answers false to each question about the blessing and does nothing on BeginPray and EndPray. The
 * one piece of state is type, which starts as Over, the enum's zero value.
 */
namespace com.game.module.GoddessLight;

/// <summary>The hours in which the goddess blesses whoever stands in her light.</summary>
[Unbuilt]
public sealed partial class GoddessLightMode : BaseMode<GoddessLightMode>
{
    public enum Type { Over, Normal, Special, MainCity }

    public Type type { get; set; }

    public bool IsBegin() => false;
    public bool IsEnoughLv() => false;
    public bool IsInArea() => false;
    public bool IsBlessBegin() => false;
    public bool HasLeftBlessTime() => false;
}

[Unbuilt]
public sealed partial class GoddessLightControl : BaseControl<GoddessLightControl>
{
    public void BeginPray() { }
    public void EndPray() { }
}
