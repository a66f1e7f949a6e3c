/*
 * Declares the chat messages of module 10 and the writers for the requests among them, paired by
 * module and message number. Sending and showing are separate: write_10_1 is answered by a short
 * 10_1 with code and remCd, while displayable text arrives in 10_3. Numbers such as 10_3, 10_7 and
 * 10_40 have no writer, so they come without a request of their own, and 10_11 has a writer but no
 * class. Each message is a passive holder, so its reader has to check code and copy what it keeps.
 */
namespace Proto;

// Module 10: chat

public partial class ChatReqMsg_10_1 : BaseProto { public ushort code; public byte remCd; }

public partial class ChatPrivateChatMsg_10_2 : BaseProto
{
    public ushort code;
    public ulong roleId;
    /// <summary>
    /// Unlike the 10_1 answer, this one carries the text and sound, so a private line can be shown
    /// from this message alone.
    /// </summary>
    public string roleName, content, soundId;
    public byte soundLen, chatBeautify;
    public ushort photoFrame, chatBubble;
    public byte isMuse;
}

public partial class ChatContentPushMsg_10_3 : BaseProto
{
    /// <summary>
    /// The sender's details are repeated in every push, so a line can be drawn without looking up
    /// the role first.
    /// </summary>
    public byte chatType;
    public ulong senderId;
    public ushort serverId;
    public string senderName;
    public byte senderNation, senderSex, senderJob;
    public ushort senderLvl;
    public byte senderVip;
    public string senderCustomIcon;
    public ulong senderFightpoint;
    public byte senderCamp;
    public string content, soundId;
    public byte soundLen;
    /// <summary>
    /// PChatCache has no such field, so a line taken from the cache cannot be sorted by time
    /// together with pushed ones.
    /// </summary>
    public uint time;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
    public List<PChatPushGoods> goodsList;
    public byte isMuse;
}

public partial class ChatShowInfoMsg_10_4 : BaseProto { public ushort code; public byte type; public List<PGoods> goodsInfo; }
public partial class ChatHornLengthMsg_10_5 : BaseProto { public byte length; }
public partial class ChatSysAnounceMsg_10_6 : BaseProto { public string content, httpLink; }

public partial class ChatRumorMsg_10_7 : BaseProto
{
    /// <summary>
    /// Each PRumor in content holds a list of PString elements, so there are two levels to walk:
    /// first the rumors, then the elements of each.
    /// </summary>
    public byte channel;
    public uint typeId;
    public byte showType;
    public List<PRumor> content;
}

public partial class ChatGmAdviceMsg_10_8 : BaseProto { public ushort code; }
public partial class ChatClientCommitErrorMsg_10_9 : BaseProto { public ushort code; }

public partial class ChatBasicInfoReqMsg_10_10 : BaseProto
{
    public ushort code;
    public ulong roleId;
    public string roleName;
    public byte roleJob;
    public ushort roleLvl;
    public byte roleVip;
    /// <summary>
    /// 64-bit here, but a uint in ChatShowMsg_10_50, so shared display code should take a ulong, to
    /// which both convert implicitly.
    /// </summary>
    public ulong fightPoint;
    public string customIcon;
    public bool isOnline;
    public ushort photoFrame;
    public byte isMuse;
}

public partial class ChatSoundConfigMsg_10_20 : BaseProto { public string soundKey, soundUrl; }

public partial class ChatRollDiceMsg_10_21 : BaseProto
{
    public ushort code;
    public byte chatType;
    public ulong roleId;
    public string roleName;
    public byte roleJob;
    public ushort roleLvl;
    /// <summary>
    /// point is one value from 0 to 255 that comes with the message, so show this number and do not
    /// roll one locally.
    /// </summary>
    public byte roleSex, roleVip, roleCamp, point;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
    public byte isMuse;
}

public partial class ChatStangerMsg_10_22 : BaseProto { public List<PStranger> list; }
public partial class ChatOfflineWordsMsg_10_23 : BaseProto { public PStranger player; public List<POfflineWords> list; }
public partial class ChatAddExpMsg_10_24 : BaseProto { public uint n; }
public partial class ChatReportMsg_10_31 : BaseProto { public ushort code; }
public partial class ChatBlockListMsg_10_35 : BaseProto { public List<PUint64String> list; }
public partial class ChatBlockMsg_10_36 : BaseProto { public ushort code; public ulong roleId; }
public partial class ChatBlockCancelMsg_10_37 : BaseProto { public ushort code; public ulong roleId; }
public partial class ChatCustomErrorMsg_10_40 : BaseProto { public string text; }

public partial class ChatShowMsg_10_50 : BaseProto
{
    public ushort code;
    public byte chatType;
    public ulong roleId;
    public string name;
    public uint fightPoint;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// id and goodsId are different numbers of the same type, so mixing them up compiles. The
    /// writers 10_50 to 10_52 take id.
    /// </summary>
    public uint id, goodsId, transLvl;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
    public byte isMuse;
}

public partial class ChatGetShowMsg_10_51 : BaseProto
{
    public ushort code;
    /// <summary>
    /// The answer names neither the role nor the id that was asked for, so the caller of
    /// write_10_51 has to remember them.
    /// </summary>
    public List<PGoods> goodsInfo;
    public List<PEquipPos> equipList;
}

public partial class ChatPraiseMsg_10_52 : BaseProto { public ushort code; public byte type; public uint id; }
public partial class ChatUpdatePraiseMsg_10_53 : BaseProto { public byte type; public uint id, praise; }
public partial class ChatNoticeInfoMsg_10_54 : BaseProto { public List<PMailNotice> list; }
public partial class ChatGetNoticeContentMsg_10_55 : BaseProto { public uint id; public string content; }

public partial class ChatGetAuctionHouseShowMsg_10_56 : BaseProto
{
    /// <summary>
    /// code is a uint here and a ushort in the other chat messages, so a shared error handler must
    /// accept the wider type.
    /// </summary>
    public uint code, goodsId;
    public List<PEquipAppraise> appraiseAttr;
}

public static partial class Module_10
{
    /// <summary>
    /// soundLen is a byte, so a length above 255 must be limited before the cast or it wraps: 256
    /// would become 0.
    /// </summary>
    public static partial ProtoStream write_10_1(byte chatType, string content, string soundId, byte soundLen, List<PChatGoods> goodsList);
    /// <summary>
    /// Takes a target roleId where write_10_1 takes a chatType; the other arguments are the same,
    /// so a change to the shared ones usually concerns both.
    /// </summary>
    public static partial ProtoStream write_10_2(ulong roleId, string content, string soundId, byte soundLen, List<PChatGoods> goodsList);
    public static partial ProtoStream write_10_4(uint id, byte type);
    public static partial ProtoStream write_10_5();
    /// <summary>
    /// title and content are both strings, so swapped arguments compile without a warning.
    /// </summary>
    public static partial ProtoStream write_10_8(string title, string content);
    public static partial ProtoStream write_10_9(string flashver, byte errType, string desc);
    public static partial ProtoStream write_10_10(ulong roleId);
    public static partial ProtoStream write_10_11(byte type);
    public static partial ProtoStream write_10_21(byte chatType);
    public static partial ProtoStream write_10_22();
    public static partial ProtoStream write_10_31(ulong roleId, string text);
    public static partial ProtoStream write_10_35();
    /// <summary>
    /// Needs the name as well as the id, while write_10_37 lifts the block by id alone. Both
    /// answers carry only code and roleId, so keep the name if the block list is updated locally.
    /// </summary>
    public static partial ProtoStream write_10_36(ulong roleId, string roleName);
    public static partial ProtoStream write_10_37(ulong roleId);
    public static partial ProtoStream write_10_50(uint id, byte chatType);
    public static partial ProtoStream write_10_51(ulong roleId, uint id);
    /// <summary>
    /// type and id come back in the 10_52 answer but roleId does not, so the caller must remember
    /// whose item was praised.
    /// </summary>
    public static partial ProtoStream write_10_52(ulong roleId, byte type, uint id);
    public static partial ProtoStream write_10_54();
    /// <summary>
    /// The answer repeats id next to content, so several notices can be requested and each text
    /// matched to its entry.
    /// </summary>
    public static partial ProtoStream write_10_55(uint id);
    public static partial ProtoStream write_10_56(uint id);
}
