using com.world.bases.consts;

namespace com.world.bases;

// The elves of convoys, and what lies on the map.
public sealed partial class MapControl
{
    private readonly MapFairySyncPathMsg_4_46 msg_4_46 = new();

    private void Fun_4_43(INetData data) => MapMode.Instance.AddElfInMap(data.Read<MapFairyEnterMsg_4_43>().list);

    private void Fun_4_44(INetData data) => ElfMgr.Instance.RemoveDisplay(data.Read<MapFairyLeaveMsg_4_44>().ids);

    private void Fun_4_46(INetData data)
    {
        msg_4_46.paths.Clear();
        msg_4_46.read(data.GetMemoryStream());
        if (AppMap.Instance.GetDisplay(Text(msg_4_46.id), DisplayType.ELF) is ElfDisplay { Controller: ActionControler walker }) walker.SetMovePath(msg_4_46.paths, null);
    }

    /// <summary>Traps, and things to gather.</summary>
    public void AddElemList(List<PMapElem> elemList)
    {
        foreach (var element in elemList)
            MapElemsMgr.Instance.AddTrap(new()
            {
                Id = element.id, TrapId = element.elemId, X = TileConstant.ToWorld(element.x), Y = TileConstant.ToWorld(element.y),
            });
    }
}
