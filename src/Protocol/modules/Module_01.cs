/*
 * Declares the login messages that the client receives and the requests it sends, both named by
 * module and sub number. The message classes hold typed fields on top of BaseProto, while the
 * methods of Module_1 return a ProtoStream for one request. The two sets do not pair up fully:
 * 1_10 is only a request here, and 1_4, 1_5 and 1_20, among others, are only messages.
 */
namespace Proto;

// Module 1: login

public partial class LoginHeartMsg_1_0 : BaseProto { public uint serverTime; }

public partial class LoginLoginMsg_1_1 : BaseProto
{
    public ushort code;
    public bool spareFlag, paymentOpened, heartCheck;
    public uint serverId;
    public string accname;
    public List<string> channelInfo;
    public uint qqZoneid;
    public List<PLoginInfo> loginInfo;
}

public partial class LoginSelectRoleMsg_1_2 : BaseProto
{
    public ushort code;
    public string version;
    public uint time, cryptoInfo;
    /// <summary>
    /// PRole has sex, level and job in the reverse order of PLoginInfo, which the login reply uses,
    /// so neither can stand in for the other.
    /// </summary>
    public List<PRole> role;
}

public partial class LoginCreateRoleMsg_1_3 : BaseProto { public ushort code; public ulong id; }
public partial class LoginRejectMsg_1_4 : BaseProto { public byte code; }
public partial class LoginStopMsg_1_5 : BaseProto { public uint time; }
public partial class LoginClientInfoMsg_1_6 : BaseProto { public ushort code; }
public partial class LoginStepMsg_1_7 : BaseProto;
public partial class LoginCmAlarmMsg_1_8 : BaseProto { public byte code; }
public partial class LoginKeyIndexMsg_1_9 : BaseProto { public bool needQueue; }

public partial class LoginTimeZoneMsg_1_11 : BaseProto
{
    /// <summary>Hours east of universal time up to 12; above, 12 - zone.</summary>
    public byte zone;
}

public partial class LoginQueueLenMsg_1_20 : BaseProto { public ushort n, max, pos, time; }
public partial class LoginQueueOkMsg_1_21 : BaseProto;

public partial class LoginConfigMsg_1_30 : BaseProto
{
    public List<PKeyString> item;
    public List<PDisplayClose> displayClose;
    public List<ushort> closeFunctions;
}

public static partial class Module_1
{
    public static partial ProtoStream write_1_0();
    public static partial ProtoStream write_1_1(
        string accname, string key, byte fcm, string platform, string token, uint timestamp, List<string> channelInfo,
        ushort serverVersion);
    public static partial ProtoStream write_1_2(ulong id);
    /// <summary>The server expects one more text, which is always empty.</summary>
    public static ProtoStream write_1_3(string name, byte job, byte sex, uint servId)
    {
        var msdata = proto_util.newRequest(1, 3);
        // The order of these calls is the layout of the body, which carries no tags: with job and
        // sex swapped the request would have the same length but the wrong meaning. A name of "Al"
        // takes four bytes, the count 2 and then two bytes of UTF-8.
        proto_util.writeString(msdata, name);
        proto_util.writeUByte(msdata, job);
        proto_util.writeUByte(msdata, sex);
        proto_util.writeUInt(msdata, servId);
        proto_util.writeString(msdata, "");
        return msdata;
    }

    /// <summary>
    /// Eight texts in a row share one type, so the compiler will not notice two swapped arguments.
    /// </summary>
    public static partial ProtoStream write_1_6(
        string os, string osVer, string device, string deviceType, string screen, string mno, string nm,
        string platform, uint servId);
    public static partial ProtoStream write_1_7(ushort step);
    public static partial ProtoStream write_1_9(byte index);
    public static partial ProtoStream write_1_10(ulong id);
}
