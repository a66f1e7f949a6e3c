/*
 * Declares the records that chat messages nest in their lists, such as PStranger in 10_22 and
 * 10_23 and PRumor in 10_7. They hold data only and have no link back to the message that carried
 * them.
 */
namespace PCustomDataType;

// Module 10: what its messages carry

public partial class PChatCache : BaseProto
{
    /// <summary>
    /// Mirrors ChatContentPushMsg_10_3 without senderFightpoint and time. The two share no base
    /// class with these fields, so a field added to one must be added to the other by hand.
    /// </summary>
    public byte chatType;
    public ulong senderId;
    public ushort serverId;
    public string senderName;
    public byte senderNation, senderSex, senderJob;
    public ushort senderLvl;
    public byte senderVip;
    public string senderCustomIcon;
    public byte senderCamp;
    public string content, soundId;
    public byte soundLen, chatBeautify;
    public ushort photoFrame, chatBubble;
    public List<PChatPushGoods> goodsList;
    public byte isMuse;
}

public partial class PZoneMomentCommentTips { public PZoneMoment moment; public List<PZoneMomentComment> comments; }
public partial class PRumorGoods { public uint goodsId, uniqueId; }
public partial class PRumorMon { public uint monId; }
public partial class PRumorRole { public ulong userid; public string name; public byte job, lvl, sex; }
public partial class PChatGoods : BaseProto { public uint id; public byte repos; }
public partial class PChatPushGoods : BaseProto { public uint id, goodsId; }
public partial class PRumor : BaseProto { public List<PString> element; }

public partial class PStranger : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public byte sex, vip;
    public ulong fightPoint;
    /// <summary>
    /// A real bool, unlike isMuse below, which is a byte and needs a numeric comparison.
    /// </summary>
    public bool isOnline;
    public string customIcon;
    public ushort photoFrame;
    public byte isMuse;
}

public partial class POfflineWords : BaseProto
{
    public uint sendTime;
    public string words;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}
