namespace com.game;

/// <summary>The loading screen covers everything: dialogs, guides and tips give way.</summary>
[Order]
public enum LoadingShown
{
    [Unbuilt] CloseNpcDialog, // the NPC dialog
    [Unbuilt] CloseGuide, // GuideView
    [Unbuilt] CloseFlowerDrop, // the view of falling flowers
    [Unbuilt] CloseDefeat, // the view of a lost instance
    [Unbuilt] StopAttributeTips, // the floating tips of changed attributes
}
