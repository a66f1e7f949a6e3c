namespace com.game.module.RefinePlace;

/// <summary>The fight for a place of refining.</summary>
[Unbuilt]
public sealed partial class ZiFuFightHelpClass : Singleton<ZiFuFightHelpClass>
{
    public void playerCreateOver(PlayerDisplay display) { }
}
