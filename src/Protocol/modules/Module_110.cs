/*
 * Declares the messages for elves, the camp house and elf adventures in module 110, together with
 * their request writers. Many answers hold only code or a few changed values, so full elf records
 * have to come from messages that carry PElf: 110_1, 110_2 and 110_9. 110_6 and 110_9 have no
 * writer and arrive unasked, naming elves to remove or update. A reader therefore keeps its own
 * elf collection and applies these messages to it by id.
 */
namespace Proto;

// Module 110: elves, camp backyard and elf adventure

public partial class ElfTeamInfoMsg_110_1 : BaseProto { public List<PElf> elfList; }
public partial class ElfStoreInfoMsg_110_2 : BaseProto { public List<PElf> list; public byte qlty; }
public partial class ElfLvlUpMsg_110_3 : BaseProto { public ushort code; public uint id, lvl, exp; }
public partial class ElfAdvanceMsg_110_4 : BaseProto { public ushort code; public uint id; public byte soulNum; }
public partial class ElfUpgradeStarMsg_110_5 : BaseProto { public ushort code; public uint id; public byte star; }
public partial class ElfDeleteMsg_110_6 : BaseProto { public List<uint> ids; }
public partial class ElfActiveMsg_110_7 : BaseProto { public ushort code; public uint id; public byte state, pos; }
public partial class ElfGenerateMsg_110_8 : BaseProto { public ushort code; }
public partial class ElfUpdateMsg_110_9 : BaseProto { public List<PElf> elfList; }
public partial class ElfPutonEquipMsg_110_10 : BaseProto { public ushort code; }
public partial class ElfPutoffEquipMsg_110_11 : BaseProto { public ushort code; }
public partial class ElfDestroyMsg_110_12 : BaseProto { public ushort code; }
public partial class ElfBatchActiveMsg_110_13 : BaseProto { public ushort code; public List<PKeyValue> elfList; }
public partial class ElfEarnListMsg_110_14 : BaseProto { public ushort code; public uint elfId; public List<uint> list; }
public partial class ElfFigureMsg_110_15 : BaseProto { public ushort code; }
public partial class ElfSoulMsg_110_16 : BaseProto { public ushort code; public uint id; public List<PElfSoul> list; }
public partial class ElfCombineMsg_110_17 : BaseProto { public ushort code; public byte isSuccess; }
public partial class ElfSkillListMsg_110_18 : BaseProto { public ushort code; public uint skillId; public List<PKeyValue> list; }
public partial class ElfSkillOnMsg_110_19 : BaseProto { public ushort code; public uint skillId; }
public partial class ElfCampHouseListMsg_110_20 : BaseProto { public List<PKeyValue> list; }
public partial class ElfCampHouseInfoMsg_110_21 : BaseProto { public uint exp; public List<PKeyValue> time; }
public partial class ElfCampHouseSelectMsg_110_22 : BaseProto { public ushort code; }
public partial class ElfCampHouseRewardMsg_110_23 : BaseProto { public ushort code; }
public partial class ElfAdventureLvlMsg_110_30 : BaseProto { public ushort lvl; public uint exp; }
public partial class ElfAdventureTaskMsg_110_31 : BaseProto { public uint refreshTime; public List<PElfAdventureTask> list; }
public partial class ElfAdventureMsg_110_32 : BaseProto { public ushort code; public byte id; public uint time; }
public partial class ElfAdventureTaskRefreshMsg_110_33 : BaseProto { public ushort code; }
public partial class ElfAdventureCancelMsg_110_34 : BaseProto { public ushort code; public byte id; }
public partial class ElfAdventureFinishMsg_110_35 : BaseProto { public ushort code; public byte id; }
public partial class ElfAdventureRobTaskMsg_110_36 : BaseProto { public byte count; public List<PElfAdventureRob> list; }
public partial class ElfAdventureRobMsg_110_37 : BaseProto { public ushort code; public ulong roleId; public byte id; }
public partial class ElfAdventureRobRefreshMsg_110_38 : BaseProto { public ushort code; }
public partial class ElfAdventureRewardMsg_110_39 : BaseProto { public ushort code; public byte id; }
public partial class ElfAdventureRobElfMsg_110_40 : BaseProto { public List<uint> list; }

public static partial class Module_110
{
    public static partial ProtoStream write_110_1();
    /// <summary>
    /// The answer repeats qlty, so a list that arrives after the player has switched quality can be
    /// recognised and ignored.
    /// </summary>
    public static partial ProtoStream write_110_2(byte qlty);
    /// <summary>
    /// The answer gives lvl and exp as values for this id, so store them as they come instead of
    /// adding the exp locally.
    /// </summary>
    public static partial ProtoStream write_110_3(uint id, List<PKeyValue> list);
    /// <summary>
    /// eatList is not repeated in the answer, which holds only the id and its soulNum.
    /// </summary>
    public static partial ProtoStream write_110_4(uint id, List<uint> eatList);
    public static partial ProtoStream write_110_5(uint id);
    /// <summary>
    /// The answer returns state and pos but not opt, so take the elf's condition from state rather
    /// than assuming that opt took effect.
    /// </summary>
    public static partial ProtoStream write_110_7(uint id, byte opt, byte pos);
    /// <summary>
    /// elfId is a ushort here and a uint in the other writers, so a cast is needed and larger
    /// values wrap: 70000 would become 4464.
    /// </summary>
    public static partial ProtoStream write_110_8(ushort elfId);
    /// <summary>
    /// Two uints in a row, so swapped arguments compile. The answer is a code alone; the new
    /// equipment shows in the equipList of a PElf.
    /// </summary>
    public static partial ProtoStream write_110_10(uint elfId, uint goodsId);
    /// <summary>
    /// Removes by slot and not by goods id; pos has the type of PElfEquip.pos.
    /// </summary>
    public static partial ProtoStream write_110_11(uint elfId, byte pos);
    /// <summary>
    /// The answer does not say which elves are gone; ids in 110_6 is the list made for that.
    /// </summary>
    public static partial ProtoStream write_110_12(List<uint> elfList);
    public static partial ProtoStream write_110_13(List<PKeyValue> elfList);
    public static partial ProtoStream write_110_14();
    public static partial ProtoStream write_110_15(uint elfId);
    /// <summary>
    /// The list sent holds PKeyValue pairs, but the answer returns PElfSoul records, so the sent
    /// list cannot stand in for the result.
    /// </summary>
    public static partial ProtoStream write_110_16(uint id, List<PKeyValue> list);
    /// <summary>
    /// The answer has isSuccess besides code, so a combination has two outcomes to check: whether
    /// the request was accepted and whether it succeeded.
    /// </summary>
    public static partial ProtoStream write_110_17(List<uint> list);
    public static partial ProtoStream write_110_18();
    /// <summary>
    /// The answer repeats skillId, so the active skill can be set from the message instead of from
    /// remembered input.
    /// </summary>
    public static partial ProtoStream write_110_19(uint skillId);
    public static partial ProtoStream write_110_20();
    public static partial ProtoStream write_110_21();
    public static partial ProtoStream write_110_22(List<uint> list);
    public static partial ProtoStream write_110_23();
    public static partial ProtoStream write_110_30();
    public static partial ProtoStream write_110_31();
    /// <summary>
    /// id is the byte from PElfAdventureTask, not its uint taskId; passing taskId would need a cast
    /// that drops bits. The answer repeats id with a time, which can update that one task.
    /// </summary>
    public static partial ProtoStream write_110_32(byte id, List<uint> elfList);
    public static partial ProtoStream write_110_33();
    /// <summary>
    /// The answer repeats id, so only the matching task needs changing; the same holds for 110_35
    /// and 110_39.
    /// </summary>
    public static partial ProtoStream write_110_34(byte id);
    public static partial ProtoStream write_110_35(byte id);
    public static partial ProtoStream write_110_36();
    /// <summary>
    /// id is a single byte, so it is sent together with roleId to point at another player's task.
    /// Use both as the key for PElfAdventureRob entries, since two players can have the same id.
    /// </summary>
    public static partial ProtoStream write_110_37(ulong roleId, byte id, List<uint> elfList);
    /// <summary>
    /// Answered by a code only; the list of targets itself is carried by 110_36.
    /// </summary>
    public static partial ProtoStream write_110_38();
    public static partial ProtoStream write_110_39(byte id);
    public static partial ProtoStream write_110_40();
}
