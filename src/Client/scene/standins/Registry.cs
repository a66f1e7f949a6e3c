using com.world.bases.consts;

namespace com.world.bases;

public sealed partial class AppMap
{
    public List<NpcDisplay> NpcDisplayList => [.. objectList.OfType<NpcDisplay>()];
    public NpcDisplay? GetNpc(string id) => Find(DisplayType.NPC, id) as NpcDisplay;
    public ServerNpcDisplay? GetServerNpc(string id) => Find(DisplayType.SERVER_NPC, id) as ServerNpcDisplay;
    public TrapDisplay? GetTrapDisplay(ulong id) => Find(DisplayType.Trap, $"{id}") as TrapDisplay;
    public MapTransferVo? GetMapPointByMapid(uint mapId) => Array.Find(MapParser.Instance.mapDataVo?.transfers ?? [], transfer => transfer.tar_Map == mapId);
    private BaseDisplay? Find(int type, string id) => objectList.FindLast(display => display.Key == $"{type}_{id}");

    public void stopRender()
    {
        foreach (var display in objectList) display.IsUsing = false;
    }

    public void dispose()
    {
        while (objectList is [var first, ..]) remove(first, true);
    }
}

public sealed class NpcMgr : Singleton<NpcMgr>
{
    public void CreateNpc(uint id, float x, float y) => DisplayCreater.CreateNpc(new NpcVo { Id = id, X = x, Y = y, Type = DisplayType.NPC });
}

public sealed partial class MapControl
{
    public void FlyToMap(uint mapId, uint x, uint y, bool needRandom) { }
    public void RequestPickItem(uint dropId) => AppNet.gameNet.send(Module_8.write_8_59([dropId]));
}

public sealed partial class MapMode
{
    /// <summary>The player stands on the new map.</summary>
    public const int CHANGE_MAP_OVER = 40010;

    /// <summary>This part of the dungeon is done.</summary>
    public static bool CanGoToNextPhase { get; set; }
}
