/*
 * Sends the purchase of a dish, its id narrowed to 16 bits, and passes the reply's code to
 * Refused.
 */
namespace com.game.module.Kitchen;

public sealed partial class FoodShopControl : BaseControl<FoodShopControl>
{
    public void BuyFood(uint id) => SendAndWait(Module_115.write_115_20((ushort)id));

    private void Fun_115_20(INetData data) => Refused(data.Read<CampShopBuyMsg_115_20>().code);
}
