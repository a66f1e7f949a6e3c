using System.Numerics;

namespace com.world.bases;

// Finding actors and places.
public sealed partial class AppMap
{
    public List<TrapDisplay> trapList { get; } = [];
    public List<MonsterDisplay> monsterList { get; } = [];

    public BaseDisplay? GetDisplay(string? key) => objectList.FindLast(display => display.Key == key);

    public PlayerDisplay? GetPlayer(string? id) => playerList.Find(player => $"{player.Vo?.Id}" == id);

    public MapTransferVo? CheckTransformPos(Vector3 pos) =>
        Array.Find(MapParser.Instance.mapDataVo?.transfers ?? [], transfer => Vector3.Distance(pos, new(transfer.x, 0, transfer.z)) <= 0.7f);
}
