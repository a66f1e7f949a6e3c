/*
 * Sends the breakfast requests and handles their replies. A granted booking or sign-in changes
 * nothing locally but asks for the whole state again, which BreakfastMode stores and announces.
 */
namespace com.game.module.Kitchen;

public sealed partial class BreakfastControl : BaseControl<BreakfastControl>
{
    public void GetBreakfastInfoMsg() => Send(Module_115.write_115_31());

    public void OrderBreakfast(uint money, uint price) => SendOnce(Module_115.write_115_32(money, price));

    public void SignBreakfast() => Send(Module_115.write_115_33());

    private void Fun_115_31(INetData data) => BreakfastMode.Instance.GetBreakfastInfo(data.Read<CampBreakfastInfoMsg_115_31>());
    private void Fun_115_32(INetData data) => IfGranted(data.Read<CampOrderBreakfastMsg_115_32>(), _ => GetBreakfastInfoMsg());
    private void Fun_115_33(INetData data) => IfGranted(data.Read<CampSignBreakfastMsg_115_33>(), _ => GetBreakfastInfoMsg());
}
