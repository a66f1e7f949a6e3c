namespace com.game.module.CrossBoss;

public sealed partial class CrossBossControl : BaseControl<CrossBossControl>
{
    public void RequestCrossBossInfoMsg() => Send(Module_92.write_92_1());

    private void Fun_92_1(INetData data) => CrossServerBossMode.Instance.UpdateBossInfo(data.Read<CrossBossInfoMsg_92_1>().list);
}
