/*
 * Declares the outgoing farm requests, one writer per command number. The caller supplies the
 * ProtoStream and the writers return nothing, unlike the guild and later modules, whose writers
 * hand a stream back. The partial methods are public, so a signature must change together with its
 * body or compilation fails.
 */
namespace Proto;

// Module 30: farm

public static partial class Module_30
{
    public static partial void write_30_1(ProtoStream msdata);
    public static partial void write_30_2(ProtoStream msdata);
    public static partial void write_30_3(ProtoStream msdata);
    public static partial void write_30_4(ProtoStream msdata, uint id);
    public static partial void write_30_5(ProtoStream msdata);
    /// <summary>
    /// pos is a byte, so positions run from 0 to 255, here and in write_30_13 and write_30_15.
    /// </summary>
    public static partial void write_30_8(ProtoStream msdata, byte pos, uint goodsTypeId);
    public static partial void write_30_9(ProtoStream msdata);
    public static partial void write_30_10(ProtoStream msdata);
    public static partial void write_30_11(ProtoStream msdata, byte type);
    public static partial void write_30_12(ProtoStream msdata, byte type, uint goodsTypeId, uint num);
    public static partial void write_30_13(ProtoStream msdata, uint id, byte pos, byte type);
    public static partial void write_30_14(ProtoStream msdata);
    public static partial void write_30_15(ProtoStream msdata, uint seedid, byte pos);
}
