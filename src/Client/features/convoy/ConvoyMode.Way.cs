using System.Numerics;

namespace com.game.module.Convoy;

// Where a convoy is to be brought.
public sealed partial class ConvoyMode
{
    public bool IsConvoying { get; set; }

    /// <summary>The goal on a map, if the map is on the way.</summary>
    public static Vector3? GoalOn(uint mapId) => mapId switch
    {
        MapTypeConst.FirstCityMap => new(86.4933f, 0, 29.245935f),
        MapTypeConst.CONVOYMAP => new(88.982315f, 0, 37.957493f),
        _ => null,
    };
}
