/*
 * Holds two records for module 26: PWoodsPlayer travels in the lists of 26_0 and 26_9, and
 * PWoodsFriendInfo in the list of 26_18 and singly in 26_19.
 */
namespace PCustomDataType;

// Module 26: what its messages carry

public partial class PWoodsPlayer : BaseProto
{
    public ulong id;
    public string name;
    public ushort lvl;
    public byte sex, job;
    public ulong fightPoint;
    public uint remainTime;
    public ulong assistId;
    public string assistName;
    public ushort assistLvl;
    public byte assistJob;
    public ulong assistFightPoint;
    public byte robTimes, grade;
}

public partial class PWoodsFriendInfo : BaseProto
{
    public ulong id;
    public string name;
    public ushort lvl;
    public byte job, remainTimes;
    public ulong fightPoint;
}
