/*
 * Holds the fields of the map messages that are read and declares the functions that write the map
 * requests. The number pair at the end of a class name matches the writer with the same pair:
 * write_4_30 asks about one map, and MapEmbraveInfoMsg_4_30 carries that map's id and list. Some
 * numbers, such as 4_7, have a class and no writer, so those messages do not answer a request of
 * their own number. Roles are keyed by ulong ids, but monsters, elements and npcs by uint, so an
 * id alone does not say which kind of object it belongs to.
 */
namespace Proto;

// Module 4: map

public partial class MapSwitchMsg_4_1 : BaseProto { public ushort code; public uint mapid; public string name; }
public partial class MapSightMsg_4_2 : BaseProto { public uint mapId; public ushort phase, x, y; public byte camp, lastMonWave; }
public partial class MapEnterConfirmMsg_4_3 : BaseProto;
[Checksum] public partial class MapRoleEnterMsg_4_4 : BaseProto { public List<PMapRole> roles; }
public partial class MapRoleLeaveMsg_4_5 : BaseProto { public List<ulong> roles; }
public partial class MapMoveMsg_4_6 : BaseProto;
[Checksum] public partial class MapMonEnterMsg_4_7 : BaseProto { public List<PMapMon> mons; }
public partial class MapMonLeaveMsg_4_8 : BaseProto { public List<uint> ids; }
public partial class MapMonMoveMsg_4_9 : BaseProto { public uint id; public ushort x, y, speed; }
[Checksum] public partial class MapRoleUpdateMsg_4_10 : BaseProto { public ulong id; public List<PItem> changeList; }
public partial class MapMonUpdateMsg_4_11 : BaseProto { public uint id; public List<PItem> changeList; }

public partial class MapMonDeadMsg_4_12 : BaseProto
{
    /// <summary>
    /// Result of the report that write_4_12 builds. The id, dieType, x and y given there have
    /// fields here too; hp, mp, the role's position and petHp have none, so a handler that needs
    /// them must keep them itself.
    /// </summary>
    public ushort code;
    /// <summary>
    /// Two separate keys: id has the type used by the monster move, update and leave messages, so
    /// look the monster up by id and not by monId.
    /// </summary>
    public uint id, monId;
    public byte dieType;
    public ushort x, y;
    /// <summary>
    /// Entries are item kinds with counts, so their ids cannot be matched against PGoods.id.
    /// </summary>
    public List<PGoodsSimple> goods;
}

public partial class MapRoleDeadMsg_4_13 : BaseProto { public ulong id; public byte reviveCount; }
public partial class MapFinishMsg_4_15 : BaseProto { public ushort code; }
[Checksum] public partial class MapMonAdpatRatioMsg_4_16 : BaseProto { public List<PKeyValue> list; }
public partial class MapEnterReqMsg_4_17 : BaseProto { public uint mapid; public ushort x, y; }
public partial class MapSyncPathMsg_4_18 : BaseProto { public ulong id; public List<PPath> paths; }
public partial class MapSwitchNextPhaseMsg_4_19 : BaseProto { public byte nextPhase; }
public partial class MapMultiBattleMonDeadMsg_4_20 : BaseProto { public uint id; public ulong killer; }

public partial class MapSelfDropMsg_4_21 : BaseProto
{
    /// <summary>
    /// The same pair of ids as in MapMonDeadMsg_4_12, but with no code to check, as no writer
    /// exists for this number.
    /// </summary>
    public uint id, monId;
    public ushort x, y;
    public List<PGoodsSimple> goods;
}

public partial class MapPetDieMsg_4_22 : BaseProto { public ulong roleId; }
public partial class MapPetMoveMsg_4_23 : BaseProto { public ulong id; public bool isJump; public ushort x, y; }
public partial class MapPetActiveUpdateMsg_4_24 : BaseProto { public ulong rid; public List<PMapPet> list; }
public partial class MapUpdateObjHpMsg_4_25 : BaseProto { public List<PMapObjHp> list; }
public partial class MapElemEnterMsg_4_26 : BaseProto { public List<PMapElem> elems; }
public partial class MapElemLeaveMsg_4_27 : BaseProto { public List<uint> ids; }
public partial class MapElemRemoveMsg_4_28 : BaseProto { public ushort code; public uint id; }
public partial class MapEmbraveInfoMsg_4_30 : BaseProto { public uint mapId; public List<PMapEmbrave> list; }
public partial class MapEmbraveMsg_4_31 : BaseProto { public ushort code; public uint mapId; public List<PMapEmbrave> list; }
public partial class MapInstanceInfoMsg_4_32 : BaseProto { public uint myInstance; public List<uint> instanceList; }
public partial class MapSwitchInstanceMsg_4_33 : BaseProto { public ushort code; public uint instance; }

public partial class MapGuildChangeMsg_4_34 : BaseProto
{
    /// <summary>
    /// Says whose guild fields to replace. The three below describe one guild, so apply them
    /// together or a role may show a new name with an old id.
    /// </summary>
    public ulong roleId;
    public uint guildId;
    public string guildName;
    public byte guildPosition;
}

public partial class MapMonumentInfoMsg_4_35 : BaseProto { public List<PMonument> list; }
public partial class MapNpcEnterMsg_4_36 : BaseProto { public List<PMapNpc> npcs; }
public partial class MapNpcLeaveMsg_4_37 : BaseProto { public List<uint> ids; }
public partial class MapUpdateNpcEnterNumMsg_4_38 : BaseProto { public uint id; public byte enterNum; }

public partial class MapKillNoticeMsg_4_39 : BaseProto
{
    /// <summary>
    /// Both sides bring id and name, so the notice can be worded without looking up either role.
    /// </summary>
    public ulong killerId;
    public string killerName;
    public ulong bekilledId;
    public string bekilledName;
}

public partial class MapLoveUpdateMsg_4_40 : BaseProto { public ulong id; public List<PMapLove> loveInfo; }
public partial class MapMonHpChangeMsg_4_41 : BaseProto { public uint id; public byte type; public uint value; }
public partial class MapDungeonResultMsg_4_42 : BaseProto;
public partial class MapFairyEnterMsg_4_43 : BaseProto { public List<PMapFairy> list; }
public partial class MapFairyLeaveMsg_4_44 : BaseProto { public List<ulong> ids; }
public partial class MapFairyMoveMsg_4_45 : BaseProto;
public partial class MapFairySyncPathMsg_4_46 : BaseProto { public ulong id; public List<PPath> paths; }

[Checksum]
public partial class MapAttrUpdateMsg_4_47 : BaseProto
{
    /// <summary>
    /// fightPoint is 64-bit; storing it in a uint would lose anything above 4,294,967,295.
    /// </summary>
    public ulong roleId, fightPoint;
    public List<PAttrPiece> list;
}

public partial class MapFlyShoeMsg_4_48 : BaseProto { public ushort code; }
public partial class MapFlyShoeFreeCountMsg_4_49 : BaseProto { public byte num; }
public partial class MapWhereIsTheEnemyMsg_4_50 : BaseProto { public bool exist; public ushort x, y; }
public partial class MapMonShieldMsg_4_51 : BaseProto { public List<PMonShield> list; }
public partial class MapFightSpiritSyncPathMsg_4_52 : BaseProto { public ulong id; public List<PPath> paths; }

public static partial class Module_4
{
    /// <summary>
    /// Both coordinates are ushort, so swapping x and y compiles without a warning.
    /// </summary>
    public static partial ProtoStream write_4_1(uint mapid, ushort x, ushort y, uint npc);
    public static partial ProtoStream write_4_2();
    public static partial ProtoStream write_4_3();
    public static partial ProtoStream write_4_6(ushort x, ushort y);
    /// <summary>
    /// Four ushort values stand in a row, the x and y pair before the role's pair, so a wrong order
    /// compiles; named arguments help here.
    /// </summary>
    public static partial ProtoStream write_4_12(
        uint id, byte dieType, uint lastKill, ulong hp, uint mp, ushort x, ushort y, ushort roleX, ushort roleY,
        List<PGoodsSimple> goods, List<PKeyValue64> petHp);
    public static partial ProtoStream write_4_13(ulong id);
    /// <summary>
    /// Takes no id, while the message read under this number has one to say whose path it is.
    /// </summary>
    public static partial ProtoStream write_4_18(List<PPath> paths);
    public static partial ProtoStream write_4_19(byte phase);
    public static partial ProtoStream write_4_23(bool isJump, ushort x, ushort y);
    public static partial ProtoStream write_4_28(uint id);
    public static partial ProtoStream write_4_30(uint mapId);
    /// <summary>
    /// The reply brings a list for the map and not just the entry named by id.
    /// </summary>
    public static partial ProtoStream write_4_31(uint mapId, byte id);
    public static partial ProtoStream write_4_32();
    /// <summary>
    /// instance has the type of the entries in MapInstanceInfoMsg_4_32.instanceList. The reply
    /// repeats the instance but not mapId.
    /// </summary>
    public static partial ProtoStream write_4_33(uint mapId, uint instance);
    public static partial ProtoStream write_4_42(byte result);
    public static partial ProtoStream write_4_45(ushort x, ushort y);
    public static partial ProtoStream write_4_46(List<PPath> paths);
    /// <summary>
    /// The reply holds only a code, so the caller must remember the target.
    /// </summary>
    public static partial ProtoStream write_4_48(uint mapid, ushort x, ushort y);
    public static partial ProtoStream write_4_49();
    /// <summary>
    /// Test exist in the reply before using x and y, because a ushort has no spare value for "no
    /// position".
    /// </summary>
    public static partial ProtoStream write_4_50();
    public static partial ProtoStream write_4_52(List<PPath> paths);
}
