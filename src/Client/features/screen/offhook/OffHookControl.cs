namespace com.game.module.OffHook;

/// <summary>Hears what the hero has done while the player was away, and how much time is stored for that.</summary>
public sealed partial class OffHookControl : BaseControl<OffHookControl>
{
    private static OffHookMode Mode => OffHookMode.Instance;

    [At(FirstEntry.OffHook, LevelGained.OffHook)]
    public void RequsetOffHookInfo() => Send(Module_3.write_3_57());

    public void RequestGetGoods() => SendAndWait(Module_3.write_3_60());

    public void OffTimeIsRemind(bool isRemind) => Send(Module_3.write_3_61(isRemind));

    private void Fun_3_56(INetData data) => Mode.UpdateHook(data.Read<RoleOffHookUpdateMsg_3_56>().time);
    private void Fun_3_57(INetData data) => Mode.UpdateInfo(data.Read<RoleOffHookInfoMsg_3_57>());
    private void Fun_3_60(INetData data) => IfGranted(Awaited<RoleGetOffHookRewardMsg_3_60>(data), _ => Mode.DeleteGoods());
}
