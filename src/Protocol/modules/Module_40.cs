/*
 * Declares the adventure messages and one writer for each number from 40_1 to 40_7. All seven
 * messages carry a ushort code.
 */
namespace Proto;

// Module 40: adventure

public partial class AdventureInfoMsg_40_1 : BaseProto
{
    public ushort code;
    /// <summary>
    /// AdventureResetMsg_40_4 holds restTimes as a ushort, so copying it here needs a narrowing
    /// cast: 300 would become 44 in an unchecked one.
    /// </summary>
    public byte restTimes;
    public ushort price;
    public byte adventureState, isFirst;
    public uint adventureTime, hpRate;
    public ushort level;
    public byte canMopUp;
    public List<PAdventureInfo> activeAdventures;
}

[Checksum]
public partial class AdventureDoMsg_40_2 : BaseProto
{
    public ushort code;
    public uint adventureTime;
    /// <summary>
    /// Both messages that carry PRobot, this one and TeamDungeonMirrorMsg_49_19, bear the Checksum
    /// attribute.
    /// </summary>
    public PRobot vsInfo;
}

public partial class AdventureResultMsg_40_3 : BaseProto
{
    public ushort code;
    public byte adventureState, result;
    /// <summary>
    /// Same element type as activeAdventures in 40_1, so adventureId can serve to match entries.
    /// </summary>
    public List<PAdventureInfo> updateAdventures;
}

public partial class AdventureResetMsg_40_4 : BaseProto { public ushort code, restTimes, price; }

public partial class AdventureGetRewardMsg_40_5 : BaseProto
{
    public ushort code;
    public uint adventureId, goldReward, expeditionReward;
    public List<PAdventureReward> betReward;
}

public partial class AdventureMopUpMsg_40_6 : BaseProto { public ushort code; }
public partial class AdventureRecoverHpMsg_40_7 : BaseProto { public ushort code; }

public static partial class Module_40
{
    public static partial ProtoStream write_40_1();
    public static partial ProtoStream write_40_2(uint adventureId, List<PTrumpSet> activeList);
    /// <summary>
    /// time stops at 65535, whereas adventureTime in 40_1 and 40_2 is a uint.
    /// </summary>
    public static partial ProtoStream write_40_3(byte result, ushort time, uint hpRate, List<PAdventurePet> petHpRate);
    public static partial ProtoStream write_40_4();
    public static partial ProtoStream write_40_5(uint adventureId);
    public static partial ProtoStream write_40_6(byte type);
    public static partial ProtoStream write_40_7();
}
