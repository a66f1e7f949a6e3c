namespace com.game.module.Team;

/// <summary>Somewhere a team may be bound for, or the heading over an activity's several maps.</summary>
public sealed class TeampMap
{
    /// <summary>0 for a heading.</summary>
    public uint mapId;
    public int lvl;
    public string mapName = "";
    public TeampMap? superMap;
    public bool isOpen, is_match, is_inter;

    public bool IsHeading => mapId == 0;

    /// <summary>The target as the server is told it: 0 stands for the player's surroundings.</summary>
    public uint Target => mapId == MapParser.Instance.MapId ? 0 : mapId;
}
