namespace com.game.consts;

/// <summary>Layers of the scene, by name.</summary>
public static class LayerType
{
    public const string Default = "Default", Mode = "Mode";
}

/// <summary>Drawing order of the ground and what stands on it.</summary>
public static class SortingLayerType
{
    public const string
        BACKGROUND_LAYER = "Background",
        ROAD_BACKGROUND_LAYER = "RoadBackground",
        ROAD_GROUND = "Roadground",
        ROAD_FOR_ROUND_LAYER = "RoadgroundUp",
        FOREGROUND = "Foreground",
        Default = "Default";
}

/// <summary>Kinds of resources, and what they are loaded for.</summary>
public static class PRTypeConst
{
    public const int
        MT_SCENE = 1,
        MT_TASK = 2,
        MT_MODULE = 3,
        ST_SKILL = 1,
        ST_MODULE = 2,
        ST_MUL = 3,
        ST_ICON = 4,
        ST_SOUND = 5;
}

/// <summary>Paths of templates that the client names itself.</summary>
public static class UrlConst
{
    public const string
        UI_ROOT = "zh_CN/prefab/ui/UIRoot",
        EFFECT_HIT = "effect/hit/hit",
        EFFECT_LEVELUP = "effect/other/levelup/levelup",
        EFFECT_ADDHP = "effect/other/addhp/addhp",
        EFFECT_ADDMP = "effect/other/addmp/addmp";
}
