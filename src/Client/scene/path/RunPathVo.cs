using com.world.bases.consts;

namespace com.world.bases;

/// <summary>An order to walk somewhere: to a tile of a map, or to an actor there.</summary>
public class RunPathVo(uint mapId, float x = 0, float y = 0, string targetID = "", string type = "", int cut = 1, bool showFly = false)
{
    /// <summary>Whom the target's id names: an NPC of the map, a trap, an NPC that the server sends.</summary>
    public const string TYPE_NPC = "n", TYPE_T = "t", TYPE_TZ_NPC = "tznpc";

    public uint MapId = mapId;

    /// <summary>The tile, for orders without an actor.</summary>
    public float x = x, y = y;

    public string targetID = targetID, type = type;

    /// <summary>How many points of the way to stop short of the tile.</summary>
    public int cut = cut;

    /// <summary>On each new map the player is offered to fly instead.</summary>
    public bool showFly = showFly;

    /// <summary>The hero goes for a task, or for something else that he has begun by himself.</summary>
    public bool isTask;

    /// <summary>It has waited for the way out of a dungeon, which may have led there.</summary>
    internal bool hasWaited;

    /// <summary>What the hero does there, also after the way out of a dungeon.</summary>
    public MoveEndCallback? atEnd;

    public bool IsTZNpc() => type == TYPE_TZ_NPC;

    /// <summary>The actor to walk to, if it is shown.</summary>
    public BaseDisplay? GetDisplay() => string.IsNullOrEmpty(targetID) ? null : type switch
    {
        TYPE_NPC => AppMap.Instance.GetNpc(targetID),
        TYPE_T => ulong.TryParse(targetID, out var id) ? AppMap.Instance.GetTrapDisplay(id) : null,
        TYPE_TZ_NPC => AppMap.Instance.GetServerNpc(targetID),
        _ => null,
    };
}

/// <summary>What the player is offered while it walks by itself: to fly there at once.</summary>
public sealed record FlyData(uint mapId, ushort x, ushort y, bool needRandom, TaskVo? task)
{
    /// <summary>Whom it walks to; 0 for nobody.</summary>
    public uint Npc { get; init; }
}

/// <summary>One step of a way that is told in words.</summary>
public sealed class PathStepVo
{
    public int stepType;
    public string? targetId;

    public string stepDesc() => stepType is >= 1 and <= 5 ? LanguageManager.GetWord($"PathStepVo_{stepType}00") : "";
}
