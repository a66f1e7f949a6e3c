/*
 * Carries the mount messages, with PMount as the full record and smaller messages for single
 * changes. A write method and the message with the same number belong together; 66_8 has no write
 * method, so new attributes can arrive without a request of that number. Training takes two steps:
 * write_66_5 trains, and write_66_6 saves the result.
 */
namespace Proto;

// Module 66: mounts

public partial class MountInfoMsg_66_1 : BaseProto { public List<PMount> list; }
public partial class MountGetMsg_66_2 : BaseProto { public ushort code; public List<PMount> mount; }
public partial class MountRideMsg_66_3 : BaseProto { public ushort code; public uint id; public byte grade; public uint oldId; }
public partial class MountFeedMsg_66_4 : BaseProto { public ushort code; public uint id; public ushort lvl; public uint exp; }

public partial class MountTrainMsg_66_5 : BaseProto
{
    public ushort code;
    public uint id;
    public bool isAuto;
    /// <summary>
    /// PMount.talentTmp keeps an unsaved training as each change plus 100, so 97 there means minus
    /// 3 and 105 means plus 5.
    /// </summary>
    public List<PKeyValue> value, talent;
}

public partial class MountTrainSaveMsg_66_6 : BaseProto { public ushort code; public uint id; public List<PKeyValue> value; }

public partial class MountEvolveMsg_66_7 : BaseProto
{
    public ushort code;
    public uint id;
    public byte star;
    public uint addRate;
}

public partial class MountAttrUpdateMsg_66_8 : BaseProto { public uint id; public ulong fightPoint; public PBaseAttr attr; }
public partial class MountEvolveAddRateMsg_66_9 : BaseProto { public List<PKeyValue> list; }

public partial class MountTransMsg_66_10 : BaseProto
{
    public ushort code;
    public uint id;
    public byte transLvl;
    public List<PKeyValue> talent;
}

public static partial class Module_66
{
    public static partial ProtoStream write_66_1(uint id);
    public static partial ProtoStream write_66_2(uint mountId);
    public static partial ProtoStream write_66_3(uint id, byte grade);
    public static partial ProtoStream write_66_4(uint id, List<PKeyValue> goods);
    public static partial ProtoStream write_66_5(uint id, bool isAuto);
    /// <summary>
    /// Sends only the mount id, not the trained values, so the caller cannot choose among them.
    /// </summary>
    public static partial ProtoStream write_66_6(uint id);
    public static partial ProtoStream write_66_7(uint id, byte autoBuy, byte useReplace);
    public static partial ProtoStream write_66_9();
    public static partial ProtoStream write_66_10(uint id);
}
