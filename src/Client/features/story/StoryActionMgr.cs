namespace com.game.module.Story;

/// <summary>Runs the actions of a story.</summary>
[Unbuilt]
public sealed partial class StoryActionMgr : Singleton<StoryActionMgr>
{
    public void SkipAllActionScript() { }
}
