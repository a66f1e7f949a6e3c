/*
 * Returns at once, whatever VIP level is needed, and opens nothing.
 */
namespace com.game.module.Vip;

[Unbuilt]
public sealed partial class VIPControl : BaseControl<VIPControl>
{
    public void OpenVipConfirm(int needVip) { }
}
