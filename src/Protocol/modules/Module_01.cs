namespace Proto;

// Login: heartbeat, checksum key, queue, roles of the account, server settings.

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

public partial class LoginSelectRoleMsg_1_2 : BaseProto { public ushort code; public string version; public uint time, cryptoInfo; public List<PRole> role; }

public static partial class Module_1
{
    public static partial ProtoStream write_1_0();
    public static partial ProtoStream write_1_1(string accname, string key, byte fcm, string platform, string token, uint timestamp, List<string> channelInfo, ushort serverVersion);
}
