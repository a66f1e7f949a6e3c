/*
 * Lets the game ask for a story at certain moments, such as entering a scene, ending a stage,
 * taking a task or gaining a level. Each method answers false, which means that no story plays,
 * and leaves its callback uncalled. A caller that gets false must therefore go on by itself, since
 * waiting for the callback would hold it up for good.
 */
using System.Numerics;

namespace com.game.module.Story;

public sealed partial class StoryControl : BaseControl<StoryControl>
{
    /// <summary>Plays the story of a place that the player has reached; false when there is none, or it was seen.</summary>
    [Unbuilt]
    public bool PlayHeroArriveStory(uint sceneId, Vector3 pos, Action callBack) => false;

    [Unbuilt]
    public bool PlayEnterSceneStory(uint sceneId, ClosedCallback callBack) => false;

    [Unbuilt]
    public bool PlayStartStageStory(uint mapId, uint mapResouceId, ClosedCallback callBack) => false;

    [Unbuilt]
    public bool PlayFightStageStory(uint mapId, uint mapResouceId, uint monsterId, ClosedCallback callBack) => false;

    [Unbuilt]
    public bool PlayEndStageStory(uint mapId, uint mapResouceId, ClosedCallback callBack) => false;
    [Unbuilt] public bool PlayReceiveTaskStory(uint taskId, ClosedCallback callBack) => false;
    [Unbuilt] public bool PlayFinishTaskStory(uint taskId, ClosedCallback callBack) => false;
    [Unbuilt] public bool PlayHeroHpChangeStory(ClosedCallback callBack) => false;
    /// <summary>
    /// The monster's id is a string here, but an int in PlayMonsterBornStory and a uint in
    /// PlayFightStageStory.
    /// </summary>
    [Unbuilt] public bool PlayMonsterHpChangeStory(string monsterId, ClosedCallback callBack) => false;
    [Unbuilt] public bool PlayMonsterBornStory(uint sceneId, int monsterId, ClosedCallback callBack) => false;
    [Unbuilt] public bool PlayExitSceneStory(uint sceneId, ClosedCallback callBack) => false;
    [Unbuilt] public bool PlayLevelUpStory(ClosedCallback callBack) => false;
}
