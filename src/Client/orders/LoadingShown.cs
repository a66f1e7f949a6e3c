namespace com.game;

/// <summary>The loading screen covers everything: dialogs, guides and tips give way.</summary>
[Order]
public enum LoadingShown
{
    CloseNpcDialog,
    CloseGuide,
    [Unbuilt] CloseFlowerDrop, // the view of falling flowers
    CloseDefeat,
    StopAttributeTips,
}
