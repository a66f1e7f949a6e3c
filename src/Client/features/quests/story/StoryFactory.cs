using static com.game.module.Story.StoryConst;

namespace com.game.module.Story;

/// <summary>Makes triggers and actions by the names of their types; nothing for an unknown name.</summary>
public static class StoryFactory
{
    public static ScriptBaseEntry? GetEntry(string? type) => type switch
    {
        TRIG_ENTER_SCENE => new ScriptEnterSceneEntry(),
        TRIG_EXIT_SCENE => new ScriptExitSceneEntry(),
        TRIG_START_STAGE => new ScriptStartStageEntry(),
        TRIG_FIGHT_STAGE => new ScriptFightStageEntry(),
        TRIG_END_STAGE => new ScriptEndStageEntry(),
        TRIG_QUEST_ADD => new ScriptReveiveTaskEntry(),
        TRIG_QUEST_FINISHED => new ScriptFinishTaskEntry(),
        TRIG_LEVEL_UP => new ScriptLevelUpEntry(),
        TRIG_HP_CHANGE => new ScriptHpChangeEntry(),
        TRIG_BORN => new ScriptBorn(),
        TRIG_HERO_ARRIVE_AREA => new ScriptHeroArriveAreaEntry(),
        TRIG_FIRST_PET => new ScriptFirstPet(),
        TRIG_MARRIAGE_START + "1" => new ScriptMarry1(),
        TRIG_MARRIAGE_START + "2" => new ScriptMarry2(),
        TRIG_MARRIAGE_START + "3" => new ScriptMarry3(),
        _ => null,
    };

    public static BaseAction? GetAction(string? type) => type switch
    {
        ACTION_TALK => new TalkAction(),
        ACTION_TALK_HEAD => new TalkHeadAction(),
        ACTION_EMOTION => new EmotionAction(),
        ACTION_ASIDE => new AsideAction(),
        ACTION_SUBTITLE => new SubtitleAction(),
        ACTION_CREATE => new CreateAction(),
        ACTION_BORN_MONSTER => new BornMonsterAction(),
        ACTION_CHANGE => new ChangeAction(),
        ACTION_VISIBLE => new VisibleAction(),
        ACTION_REMOVE => new RemoveAction(),
        ACTION_HORSE => new HorseAction(),
        ACTION_POSE => new PoseAction(),
        ACTION_MOVIE => new MovieAction(),
        ACTION_PLAY_AUDIO => new PlayAudioAction(),
        ACTION_MODEL_ZOOM => new ModelZoomAction(),
        ACTION_CAM_MOVE => new CameraMoveAction(),
        ACTION_CAM_SHOCK => new CameraShockAction(),
        ACTION_CAM_ZOOM => new CameraZoomAction(),
        ACTION_MOVE => new MoveAction(),
        ACTION_JUMP => new JumpAction(),
        ACTION_DIRECTION => new DirectionAction(),
        ACTION_LOOKAT => new LookAtAction(),
        ACTION_EFFECT => new EffectAction(),
        ACTION_EFFECT_ON => new EffectOnAction(),
        ACTION_FULL_EFFECT => new FullEffectAction(),
        ACTION_GROUP => new GroupAction(),
        ACTION_DELAY => new DelayAction(),
        ACTION_GUIDE => new GuideAction(),
        ACTION_SPELL => new SpellAction(),
        ACTION_FIND_MONSTER => new FindMonsterAction(),
        ACTION_FIND_NPC => new FindNpcAction(),
        ACTION_MAP_CHANGE => new MapChangeAction(),
        ACTION_LEAVE_DUNGEON => new LeaveDungeonAction(),
        _ => null,
    };
}
