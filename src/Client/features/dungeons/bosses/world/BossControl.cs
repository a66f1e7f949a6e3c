namespace com.game.module.WildBoss;

public sealed partial class BossControl : BaseControl<BossControl>
{
    private static BossMode Mode => BossMode.Instance;

    /// <summary>Asks only for the kills that are not known yet.</summary>
    public void GetBossLog(byte type) => Send(Module_8.write_8_66(type, Mode.lastTime.GetValueOrDefault(type)));

    public void Send114_1() => SendOnce(Module_114.write_114_1());

    public void RequestQuit() => Send(Module_22.write_22_7());

    public void EnterBossScene() => BossWays.Enter(MapTypeConst.WORLD_BOSS);

    public void QuitBossScene()
    {
        if (MeVo.instance.CurHp != 0) CopyMode.Instance.ApplyQuitCopy();
        else RoleMode.Instance.ReLife();
    }

    /// <summary>For scripts to replace; a cheer is bought with <see cref="BossMode.GuWu"/>.</summary>
    public void GuWu(int type) { }

    [At(ExitQuestion.WorldBoss)]
    private bool AskBeforeLeaving()
    {
        if (MapParser.Instance.MapId != MapTypeConst.WORLD_BOSS) return false;
        Lifetimes.Map.Choose(Word("BossTipsView_200"), RequestQuit, Word("BossTipsView_300"), null, Word("BossTipsView_400"), takesEnter: true);
        return true;
    }

    private void Fun_22_1(INetData data) => Mode.BossStart(data.Read<WorldBossActivityInfoMsg_22_1>());
    private void Fun_22_2(INetData data) => Mode.BroadcastRank(data.Read<WorldBossBroadcastRankMsg_22_2>());
    private void Fun_22_3(INetData data) => Mode.HurtRank(data.Read<WorldBossTopRankMsg_22_3>());
    private void Fun_22_4(INetData data) => IfGranted(data.Read<WorldBossGuwuMsg_22_4>(), Mode.GuWuInfo);

    private void Fun_22_5(INetData data)
    {
        var result = data.Read<WorldBossRewardMsg_22_5>();
        if (result.isQuit) BossRewardView.Instance.OpenView(result);
        else Mode.rewardMsg = result;
    }

    private void Fun_22_6(INetData data) => BossTipsView.Instance.Over(data.Read<WorldBossEndTypeMsg_22_6>().type);
    private void Fun_114_1(INetData data) => Mode.UpdateRandEvelInfo(data.Read<RandEvilInfoMsg_114_1>());
    private void Fun_8_66(INetData data) => Mode.UpdateLog(data.Read<DungeonVipBossLogMsg_8_66>());
}
