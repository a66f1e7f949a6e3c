/*
 * Registers what stands in the scene, reached through the one Instance. AddDisplay files a display
 * in playerList, objectList and, for single pieces, a field of its own; remove takes it out of the
 * two lists. The own player is known by comparison with me, so me must be set before that player
 * is added.
 */
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>All that is shown in the scene.</summary>
public sealed partial class AppMap
{
    private readonly List<BaseDisplay> objectList = [];

    public static AppMap Instance { get; } = new();

    /// <summary>The player at this client.</summary>
    public MeDisplay? me { get; set; }

    /// <summary>All players, the own one among them.</summary>
    public List<PlayerDisplay> playerList { get; } = [];

    /// <summary>Everybody but the own player.</summary>
    public IReadOnlyList<BaseDisplay> ObjectList => objectList;

    // Each of these stands only once.
    public MonumentDisplay? _MonumentDisplay, _SaltMonumentDisplay, _SugarMonumentDisplay;
    public GuildTemperanceDisplay? GuildTemperance;

    public void AddDisplay(BaseDisplay display)
    {
        if (display.Type == DisplayType.ROLE && display is PlayerDisplay player) playerList.Add(player);
        if (display != me) objectList.Add(display);
        switch (display)
        {
            case GuildTemperanceDisplay beast: GuildTemperance = beast; break;
            case MonumentDisplay { title: 20301 } monument: _MonumentDisplay = monument; break;
            case MonumentDisplay { title: 20420 } monument: _SaltMonumentDisplay = monument; break;
            // Takes a monument of any other title, so it must stay below the two cases that test
            // for one.
            case MonumentDisplay monument: _SugarMonumentDisplay = monument; break;
        }
    }

    public bool remove(BaseDisplay? display, bool dispose)
    {
        if (display == null) return false;
        display.IsUsing = false;
        if (display is PlayerDisplay player) playerList.Remove(player);
        if (dispose) display.Dispose();
        // False for the own player too, as AddDisplay kept it out of objectList.
        return objectList.Remove(display);
    }
}
