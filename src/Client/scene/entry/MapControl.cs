using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>
/// Hears what the server tells of the map and carries it out: where the player is, who comes and goes, what falls and what ends. One part
/// of the class a subject; the README beside this file tells the order in which a scene is entered.
/// </summary>
[MadeOnConnect(1)]
public sealed partial class MapControl : BaseControl<MapControl>
{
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
    public int loginTime { get; private set; }

    protected override void NetListener()
    {
        Hear(4,
        [
            (1, Fun_4_1), (2, Fun_4_2), (4, Fun_4_4), (5, Fun_4_5), (7, Fun_4_7), (8, Fun_4_8), (9, Fun_4_9), (10, Fun_4_10), (11, Fun_4_11),
            (41, Fun_4_41), (12, Fun_4_12), (13, Fun_4_13), (15, Fun_4_15), (16, Fun_4_16), (17, Fun_4_17), (18, Fun_4_18), (19, Fun_4_19), (20, Fun_4_20),
            (21, Fun_4_21), (22, Fun_4_22), (23, Fun_4_23), (24, Fun_4_24), (25, Fun_4_25), (26, Fun_4_26), (27, Fun_4_27), (28, Fun_4_28),
            (30, Fun_4_30), (31, Fun_4_31), (35, Fun_4_35), (36, Fun_4_36), (37, Fun_4_37), (38, Fun_4_38), (39, Fun_4_39), (40, Fun_4_40),
            (43, Fun_4_43), (44, Fun_4_44), (46, Fun_4_46), (47, Fun_4_47), (52, Fun_4_52), (48, Fun_4_48), (49, Fun_4_49), (50, Fun_4_50),
            (51, Fun_4_51),
        ]);
        Hear(8, [(58, Fun_8_58), (59, Fun_8_59), (61, Fun_8_61)]);
    }

    /// <summary>Where the client's folder is marked for tests, the log tells how far a change of scene has come.</summary>
    public static void TestLog(string tag)
    {
        if (AssetManager.isTest()) Log.Error("error:" + tag);
    }

    private static void Hear(int module, (int Sub, NetMsgCallback Handler)[] messages)
    {
        foreach (var (sub, handler) in messages) AppNet.main.addCMD(Main.Code(module, sub), handler);
    }
}
