using System.Globalization;
using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Finding actors and transfer points. Who is not there is simply not found.
public sealed partial class AppMap
{
    /// <summary>How near one must come to a transfer point: into a dungeon's gate from farther off.</summary>
    private const float GateRadius = 1.26f, PointRadius = 0.7f, TileRadius = 2.1f;

    public int MonsterNumber => _monsterList.Count;

    public List<MonsterDisplay> GetMonster() => _monsterList;

    /// <summary>Of several with the same key the one that came last.</summary>
    public BaseDisplay? GetDisplay(string? key)
    {
        for (var i = objectList.Count - 1; i >= 0 && !string.IsNullOrEmpty(key); i--)
            if (objectList[i].Key == key) return objectList[i];
        return null;
    }

    public BaseDisplay? GetDisplay(string? id, int type) => string.IsNullOrEmpty(id) ? null : GetDisplay($"{type}_{id}");

    public PlayerDisplay? GetPlayer(string? id) =>
        me != null && me.Vo?.Id.ToString(CultureInfo.InvariantCulture) == id ? me : GetDisplay(id, DisplayType.ROLE) as PlayerDisplay;

    /// <summary>Every cast of another player asks this, so no key is written for it.</summary>
    public PlayerDisplay? GetPlayer(ulong id)
    {
        if (me?.Vo?.Id == id) return me;
        for (var i = objectList.Count - 1; i >= 0; i--)
            if (objectList[i] is PlayerDisplay { Vo: { Type: DisplayType.ROLE } vo } player && vo.Id == id) return player;
        return null;
    }

    public FollowDisplay? GetFollow(string? id) => GetDisplay(id, DisplayType.FOLLOW) as FollowDisplay;
    public NpcDisplay? GetNpc(string? id) => GetDisplay(id, DisplayType.NPC) as NpcDisplay;
    public ServerNpcDisplay? GetServerNpc(string? id) => GetDisplay(id, DisplayType.SERVER_NPC) as ServerNpcDisplay;
    public MonsterDisplay? GetMonster(string? id) => GetDisplay(id, DisplayType.MONSTER) as MonsterDisplay;
    public PetDisplay? GetPet(string? id) => GetDisplay(id, DisplayType.PET) as PetDisplay;
    public BaseDisplay? GetMapPoint(string? id) => GetDisplay(id, DisplayType.MAP_POINT);
    public BaseDisplay? GetCopyPoint(string? id) => GetDisplay(id, DisplayType.COPY_POINT);

    public NpcDisplay? GetNpcDisplay(uint npcId) => _npcList.FindLast(npc => npc.Vo?.Id == npcId);

    public TrapDisplay? GetTrapDisplay(ulong id) => _trapDisplayList.Find(trap => trap.Vo?.Id == id);

    /// <summary>The first of a player's pets.</summary>
    public PetDisplay? GetPetByPlayID(ulong id) => GetPlayer(id)?.PetList is [var first, ..] ? first : null;

    public int GetLiveMonsterNum() => _monsterList.Count(static monster => monster.Vo is MonsterVo { CurHp: > 0 });

    // ---- transfer points ---------------------------------------------------------------------------------------------

    public MapTransferVo? GetMapPointByMapid(uint mapId) => Array.Find(TransfersHere, transfer => transfer.tar_Map == mapId);

    /// <summary>The transfer point of this map that one stands on.</summary>
    public MapTransferVo? CheckTransformPos(Vector3 pos)
    {
        foreach (var transfer in TransfersHere)
            if (Vector3.Distance(pos, new(transfer.x, 0, transfer.z)) <= RadiusOf(transfer)) return transfer;
        return null;
    }

    /// <summary>The transfer point of another map near a place there; the place is told in tiles.</summary>
    public MapTransferVo? CheckTransformPos(Vector3 pos, uint mapId) =>
        Array.Find(MapParser.GetMapDataVo(mapId, 1)?.transfers ?? [],
            transfer => Vector3.Distance(pos, new(transfer.tx, 0, transfer.ty)) <= TileRadius);

    private static MapTransferVo[] TransfersHere => MapParser.Instance.mapDataVo?.transfers ?? [];

    private static float RadiusOf(MapTransferVo transfer) =>
        BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)transfer.id)?.type == MapTransformConst.POS_TYPE_COPY ? GateRadius : PointRadius;
}
