/*
 * Declares the medicine messages and three writers returning a ProtoStream.
 * MedicineUpgradeMsg_39_2 carries one PMedicine, while 39_1 and 39_3 carry a list.
 */
namespace Proto;

// Module 39: medicine

public partial class MedicineInfoMsg_39_1 : BaseProto { public uint fightPoint; public List<PMedicine> list; }

public partial class MedicineUpgradeMsg_39_2 : BaseProto
{
    public ushort code;
    public uint fightPoint;
    public PMedicine medicine;
}

public partial class MedicineOneKeyUpgradeMsg_39_3 : BaseProto { public uint fightPoint; public List<PMedicine> list; }

public static partial class Module_39
{
    public static partial ProtoStream write_39_1();
    /// <summary>
    /// medicineType has the same byte range, 0 to 255, as PMedicine.type.
    /// </summary>
    public static partial ProtoStream write_39_2(byte medicineType);
    public static partial ProtoStream write_39_3();
}
