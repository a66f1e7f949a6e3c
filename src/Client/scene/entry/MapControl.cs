using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>
/// Hears what the server tells of the map and carries it out: where the player is, who comes and goes, what falls and what ends. One part
/// of the class a subject; the README beside this file tells the order in which a scene is entered.
/// </summary>
public sealed partial class MapControl : BaseControl<MapControl>
{
    public const string Name = nameof(MapControl);
    public const int AUTO_CHANGE_MAP_RANGE = 3;

    /// <summary>The kind of the present map.</summary>
    public static int MapType { get; private set; }

    public static bool isCityMap => MapType == CITY_MAP;

    /// <summary>The map that the scene shows.</summary>
    public uint curMapId
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            CurMapVo = BaseDataMgr.instance.GetMapVo(value);
        }
    }

    public SysMapVo? CurMapVo { get; private set; }

    /// <summary>The dungeon of the present task: its stories may play.</summary>
    public uint CurTaskCopyMapId { get; set; }

    /// <summary>When the player first saw the world after signing in, in the server's time.</summary>
    public int loginTime { get; set; }

    /// <summary>Where the client's folder is marked for tests, the log tells how far a change of scene has come.</summary>
    public static void TestLog(string tag)
    {
        if (AssetManager.isTest()) Log.Error("error:" + tag);
    }
}
