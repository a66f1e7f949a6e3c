namespace com.game.module.WildBoss;

public sealed partial class BossHomeControl : BaseControl<BossHomeControl>
{
    /// <param name="layer">0 for all.</param>
    public void RequestBossStates(byte layer) => SendOnce(Module_127.write_127_1(layer));

    private void Fun_127_1(INetData data)
    {
        var mode = BossHomeMode.Instance;
        mode.bossStateDic.Clear();
        foreach (var boss in data.Read<BossHomeInfoMsg_127_1>().bossInfo) mode.bossStateDic[boss.bossId] = boss.state;
        mode.DataUpdate(BossHomeMode.UPDATE_BOSS_STATE);
    }
}
