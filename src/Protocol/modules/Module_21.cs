/*
 * Declares the pet messages and the static writers that build the module's outgoing streams. A
 * writer and the message with the same number belong together, as write_21_3 and
 * PetStarUpgradeMsg_21_3 do; 21_6 is declared as a message only. Whole PPet records travel in 21_1
 * and 21_8.
 */
namespace Proto;

// Module 21: pets

public partial class PetListMsg_21_1 : BaseProto { public List<PPet> pet; }
public partial class PetStateMsg_21_2 : BaseProto { public ushort code; public uint id; public byte type; }
public partial class PetStarUpgradeMsg_21_3 : BaseProto { public ushort code; public uint id; }
public partial class PetGradeUpgradeMsg_21_4 : BaseProto { public ushort code; public uint id; }
public partial class PetSkillUpgradeMsg_21_5 : BaseProto { public ushort code; public uint id; public byte pos, lvl; }
public partial class PetItemUpdateMsg_21_6 : BaseProto { public uint id; public List<PItem> info; }
public partial class PetSkillPointInfoMsg_21_7 : BaseProto { public byte point; public uint timestamp; public ushort buyTimes; }
public partial class PetActivateMsg_21_8 : BaseProto { public ushort code; public List<PPet> pet; }
public partial class PetBuySkillPointMsg_21_9 : BaseProto { public ushort code; }
public partial class PetExpUpMsg_21_10 : BaseProto { public ushort code; public uint petId; }

public static partial class Module_21
{
    public static partial ProtoStream write_21_1();
    public static partial ProtoStream write_21_2(uint id, byte type);
    public static partial ProtoStream write_21_3(uint id);
    public static partial ProtoStream write_21_4(uint id);
    /// <summary>
    /// Sends only the pet and the skill position; the level is not an argument, but comes back in
    /// PetSkillUpgradeMsg_21_5.lvl.
    /// </summary>
    public static partial ProtoStream write_21_5(uint id, byte pos);
    public static partial ProtoStream write_21_7();
    /// <summary>
    /// The id is a ushort here, so a uint variable needs a cast, and only values up to 65535
    /// survive it.
    /// </summary>
    public static partial ProtoStream write_21_8(ushort id);
    public static partial ProtoStream write_21_9();
    public static partial ProtoStream write_21_10(uint petId, uint goodsId, byte count);
}
