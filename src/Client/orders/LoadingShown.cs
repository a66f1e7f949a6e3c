namespace com.game;

/// <summary>The loading screen covers everything: dialogs, guides and tips give way.</summary>
[Order]
public enum LoadingShown
{
    CloseNpcDialog,
    CloseGuide,
    CloseFlowerDrop,
    StopAttributeTips,
    EndGreeting,
}
