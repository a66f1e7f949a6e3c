namespace com.game.module.WildBoss;

/// <summary>Tells for a few seconds of a boss that is back, and leads there. Closing it tells of the next one.</summary>
internal sealed class BossRebornBox() : NoticeBox("WildBossReborn")
{
    private const int Seconds = 5;

    private readonly Queue<ushort> FieldBossList = [];
    private SysWildBossVo? wildBossVo;

    protected internal override void Opened(Lifetime whileOpen) =>
        whileOpen.Listen<List<ushort>>(WildBossMode.Instance, WildBossMode.UPDATE_FIELD_BOSS_BORN, HearReturns);

    protected override void Dismiss()
    {
        while (FieldBossList.TryDequeue(out var id))
        {
            if (BaseDataMgr.instance.GetDataById<SysWildBossVo>(id) is not { } boss) continue;
            wildBossVo = boss;
            Show(Word("WildBossMode_700", boss.name), Seconds);
            return;
        }
        Hide();
    }

    protected override void Go()
    {
        Hide();
        if (wildBossVo is not { group: BossGroup.Field or BossGroup.Home or BossGroup.CrossServer } boss) return;
        var map = (uint)boss.map;
        if (BossWays.IsThere(map)) return;
        if (boss.group == BossGroup.CrossServer) BossWays.AskForTickets(boss.hard, () => BossWays.Enter(map));
        else if (BossWays.IsTooYoungFor(BaseDataMgr.instance.GetMapVo(map))) return;
        else if (boss.group == BossGroup.Field) BossWays.Walk(map);
        else if (!BossWays.Objects(MeVo.instance.vip < boss.type + BossWays.VipAboveLayer, "MainBottomView_1000")) BossWays.EnterHome(map);
    }

    private void HearReturns(List<ushort> reborn)
    {
        if (!IsShown) FieldBossList.Clear();
        reborn.ForEach(FieldBossList.Enqueue);
        if (!IsShown) Dismiss();
    }
}
