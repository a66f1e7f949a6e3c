namespace com.game.module.Story;

/// <summary>The words of story scripts and of the trigger table.</summary>
public static class StoryConst
{
    public const string SELF_ID = "-1", SELF_PET_ID = "-2", MONSTER = "monster", CONDITION_NAME = "condition";
    public const string LEFT = "1", RIGHT = "2", UP = "3", DOWN = "4";

    public const string
        TRIG_ENTER_SCENE = "enter_scene",
        TRIG_EXIT_SCENE = "exit_scene",
        TRIG_START_STAGE = "start_stage",
        TRIG_FIGHT_STAGE = "fight_stage",
        TRIG_END_STAGE = "end_stage",
        TRIG_QUEST_ADD = "quest_add",
        TRIG_QUEST_FINISHED = "quest_finished",
        TRIG_LEVEL_UP = "level_up",
        TRIG_HP_CHANGE = "hp_change",
        TRIG_BORN = "born",
        TRIG_HERO_ARRIVE_AREA = "hero_arrive_area",
        TRIG_FIRST_PET = "first_pet";

    /// <summary>The kind of wedding follows: 1, 2 or 3.</summary>
    public const string TRIG_MARRIAGE_START = "marriage_start";

    public const string
        ACTION_TALK = "talk",
        ACTION_TALK_HEAD = "talk_head",
        ACTION_EMOTION = "emotion",
        ACTION_ASIDE = "aside",
        ACTION_SUBTITLE = "subtitle",
        ACTION_CREATE = "create",
        ACTION_BORN_MONSTER = "born_monster",
        ACTION_CHANGE = "change",
        ACTION_VISIBLE = "visible",
        ACTION_REMOVE = "remove",
        ACTION_HORSE = "horse",
        ACTION_POSE = "pose",
        ACTION_MOVIE = "movie",
        ACTION_PLAY_AUDIO = "playAudio",
        ACTION_CAM_MOVE = "cam_move",
        ACTION_CAM_SHOCK = "cam_shock",
        ACTION_CAM_ZOOM = "cam_zoom",
        ACTION_MOVE = "move",
        ACTION_JUMP = "jump",
        ACTION_DIRECTION = "direction",
        ACTION_LOOKAT = "lookat",
        ACTION_EFFECT = "effect",
        ACTION_EFFECT_ON = "effectOn",
        ACTION_FULL_EFFECT = "full_effect",
        ACTION_GROUP = "group",
        ACTION_DELAY = "delay",
        ACTION_GUIDE = "guide",
        ACTION_SPELL = "spell",
        ACTION_FIND_MONSTER = "find_monster",
        ACTION_FIND_NPC = "find_npc",
        ACTION_MAP_CHANGE = "mapChange",
        ACTION_LEAVE_DUNGEON = "leaveDungeon",
        ACTION_MODEL_ZOOM = "model_zoom";

    /// <summary>Fills in "[playername]" and, when there is a name for it, "[npcname]".</summary>
    public static string ConvertTalkString(string src, string? npcName)
    {
        var text = src.Replace("[playername]", ColorConst.GreenHighText(Label.Verbatim(MeVo.instance.Name)));
        return string.IsNullOrEmpty(npcName) ? text : text.Replace("[npcname]", ColorConst.YellowText(npcName));
    }
}
