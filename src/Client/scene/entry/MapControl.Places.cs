using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// What others ask of the scene.
public sealed partial class MapControl
{
    /// <summary>How many messages a frame takes from the server. Much happens at once on two kinds of map.</summary>
    public static int MessagesPerFrame => MapType switch { CITY_MAP => 4, COPY_MAP => 1, _ => int.MaxValue };

    /// <summary>A battle map keeps the object hidden, whatever closes over it.</summary>
    public static bool HidesForBattle(SceneObject root) => Existing?.hideList.ContainsKey(root) == true;

    /// <summary>The player drops what it is doing and sets out.</summary>
    public static void WalkToNpc(uint npc)
    {
        AppMap.HeroAi?.SetHalfAi(false);
        AppMap.Hero?.ACTControler?.SetImmediately("idel");
        AutoRoad.MoveToNpc(npc, false);
    }
}
