using System.Numerics;

namespace com.game.module.Convoy;

// Where a convoy is to be brought.
public sealed partial class ConvoyMode
{
    public const uint TollKeeper = 103002;

    public bool IsConvoying { get; set; }

    /// <summary>The goal on a map, if the map is on the way: the town's east gate, and the toll keeper.</summary>
    public static Vector3? GoalOn(uint mapId) => mapId switch
    {
        MapTypeConst.FirstCityMap => new(67.18f, 0, 73.54f),
        MapTypeConst.CONVOYMAP => new(36.77f, 0, 38.18f),
        _ => null,
    };

    /// <summary>Whoever goes there now brings his convoy along.</summary>
    public bool LeadsTo(uint mapId) => IsConvoying && GoalOn(mapId) != null;
}
