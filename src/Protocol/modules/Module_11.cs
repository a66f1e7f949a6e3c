/*
 * Declares the settings messages, where 11_1 returns key and val as two lists to be read by the
 * same position, and 11_2 and 11_4 carry code as a uint.
 */
namespace Proto;

// Module 11: settings

public partial class SettingGetAllMsg_11_1 : BaseProto { public List<uint> key, val; }
public partial class SettingSetOneSettingMsg_11_2 : BaseProto { public uint code, key; }
public partial class SettingProtoForbidMsg_11_3 : BaseProto { public byte section, method; }
public partial class SettingCustomIconMsg_11_4 : BaseProto { public uint code; public string customIcon; }

public static partial class Module_11
{
    public static partial ProtoStream write_11_1();
    public static partial ProtoStream write_11_2(uint key, uint value);
    public static partial ProtoStream write_11_4(string icon);
}
