/*
 * Declares two pet equipment messages, each paired by number with a static writer that builds the
 * outgoing ProtoStream.
 */
namespace Proto;

// Module 24: pet equipment

public partial class PetEquipOnMsg_24_1 : BaseProto { public ushort code; }
public partial class PetEquipMaterialMsg_24_2 : BaseProto { public ushort code; public uint id; }

public static partial class Module_24
{
    public static partial ProtoStream write_24_1(uint petId, uint equipId, byte pos);
    public static partial ProtoStream write_24_2(uint id);
}
