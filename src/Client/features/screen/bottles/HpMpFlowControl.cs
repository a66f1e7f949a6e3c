namespace com.game.module.Bottles;

/// <summary>Hears what the bottles hold, and tells the server what was drunk from them.</summary>
public sealed partial class HpMpFlowControl : BaseControl<HpMpFlowControl>
{
    /// <param name="list">The percents taken, by the type of the bottle.</param>
    public void RoleUseBottle(List<PKeyValue64> list)
    {
        if (list.Count > 0) Send(Module_3.write_3_63(list));
    }

    private void Fun_3_62(INetData data) => HpMpFlowMode.Instance.UpdateRoleUseBottlelist(data.Read<RoleBottleInfoMsg_3_62>().list);

    private void Fun_3_63(INetData data) => data.Read<RoleUseBottleMsg_3_63>();
}
