/*
 * Records nested in the task messages: a PTaskDoing is one task in progress and owns its lists of
 * track steps and npcs, so several whole tasks can travel in one message.
 */
namespace PCustomDataType;

// Module 6: what its messages carry

public partial class PTaskDoing : BaseProto
{
    public uint taskId;
    public byte state;
    public List<PTaskTrack> track;
    public List<PTaskNpc> npcInfo;
    public uint remainTime;
    public byte star;
}

public partial class PTaskTrack : BaseProto { public uint id; public byte type; public ushort n, sum; }
public partial class PTaskNpc : BaseProto { public uint id, npcId, mapId; public ushort x, y; }
public partial class PTaskCount : BaseProto { public byte type; public ushort accept, giveup, total; }
public partial class PRecruit : BaseProto { public uint id; public byte color; }
