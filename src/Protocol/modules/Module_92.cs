/*
 * Pairs a parameterless writer, 92_1, with a message that lists bosses as PCrossBoss entries.
 */
namespace Proto;

// Module 92: cross-server bosses

public partial class CrossBossInfoMsg_92_1 : BaseProto { public List<PCrossBoss> list; }

public static partial class Module_92
{
    public static partial ProtoStream write_92_1();
}
