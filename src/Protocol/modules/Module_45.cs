/*
 * Declares the payment messages and writers, paired by number with a jump from 45_7 to 45_30.
 * Several stores share the module, so order identifiers appear under different names: order in
 * 45_6 and 45_7, orderId in 45_30.
 */
namespace Proto;

// Module 45: payment

public partial class PayIosVerifyMsg_45_1 : BaseProto { public ushort code; }
public partial class PayProductInfoMsg_45_2 : BaseProto { public List<string> productId; }
public partial class PayPayGoodsInfoMsg_45_3 : BaseProto { public List<uint> moneyList; public byte monthCardDays; }
public partial class PayPayCodeMsg_45_5 : BaseProto { public List<PKeyString> info1, info2; }
public partial class PayGioneePayOrderMsg_45_6 : BaseProto { public ushort code; public string order, submitTime; }
public partial class PayTwPayOrderMsg_45_7 : BaseProto { public string order; }
public partial class PayTencentPay2Msg_45_30 : BaseProto { public ushort code; public string orderId; }
public partial class PayGpPayMsg_45_31 : BaseProto { public ushort code; public string productId; }
public partial class PayPayResultMsg_45_32 : BaseProto { public uint diam; }

public static partial class Module_45
{
    public static partial ProtoStream write_45_1(string receipt);
    public static partial ProtoStream write_45_2();
    public static partial ProtoStream write_45_3();
    /// <summary>
    /// The one writer here whose number has no message class.
    /// </summary>
    public static partial ProtoStream write_45_4(uint tencentPayTime, bool clientPayFlag);
    public static partial ProtoStream write_45_5();
    public static partial ProtoStream write_45_6(uint pay);
    public static partial ProtoStream write_45_7(string token, string order);
    /// <summary>
    /// PayTencentPay2Msg_45_30 also has an orderId, which can tie a result to its order.
    /// </summary>
    public static partial ProtoStream write_45_30(string orderId, uint money);
    /// <summary>
    /// Takes a plain list without keys, while PayGpPayMsg_45_31 holds a single productId.
    /// </summary>
    public static partial ProtoStream write_45_31(List<string> orderInfo);
    public static partial ProtoStream write_45_32();
}
