/*
 * Holds the refining place records: PZifuPos for position lists, PZifuAttack for attack lists, and
 * PZifuLog, which nests a PZifuAttack, for the log in 60_12.
 */
namespace PCustomDataType;

// Module 60: what its messages carry

public partial class PZifuPos : BaseProto { public byte pos, type, state; public List<PGoodsSimple> data; }

public partial class PZifuAttack : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public string guildName;
    public List<PTrumpSnapshot> trumpList;
    public List<PGoodsSimple> reward;
}

public partial class PZifuLog : BaseProto
{
    public uint time;
    public byte type;
    public List<PGoodsSimple> robbedReward;
    /// <summary>
    /// Null until something assigns it, and reading roleId or name through it before then throws.
    /// </summary>
    public PZifuAttack attackInfo;
}
