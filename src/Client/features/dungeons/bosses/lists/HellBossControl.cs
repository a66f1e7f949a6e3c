namespace com.game.module.WildBoss;

public sealed partial class HellBossControl : BaseControl<HellBossControl>
{
    [At(RoleEntered.HellBoss)]
    public void Send_8_65() => Send(Module_8.write_8_65());

    private void Fun_8_65(INetData data) => HellBossMode.Instance.UpdateTimes(data.Read<DungeonVipBossInfoMsg_8_65>());
}
