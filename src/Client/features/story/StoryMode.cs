/*
 * Names the code, 1, for a story that is stopped by force.
 */
namespace com.game.module.Story;

[Unbuilt]
public sealed partial class StoryMode : BaseMode<StoryMode>
{
    public const int FORCE_STOP_STORY = 1;
}
