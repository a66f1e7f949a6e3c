/*
 * Turns the server's messages about summoned bosses into changes of BossRandomMode, which then
 * tells its listeners. The reward of a fight opens its window directly, and the damage shares are
 * passed on as a parameter without being stored here.
 */
namespace com.game.module.SummonedBoss;

public sealed partial class BossRandomControl : BaseControl<BossRandomControl>
{
    private static BossRandomMode Mode => BossRandomMode.Instance;

    private void Fun_47_1(INetData data) => Mode.UpdatePrandomBossInfo(data.Read<SummonBossInfoMsg_47_1>());
    private void Fun_47_2(INetData data) => IfGranted(data.Read<SummonBossBetMsg_47_2>(), Mode.SetBossbetData);
    private void Fun_47_3(INetData data) => SummonBossRewardView.Instance.OpenView(data.Read<SummonBossRoundRewardMsg_47_3>());
    private void Fun_47_4(INetData data) => Mode.UpdatePrandomBossInfo(data.Read<SummonBossUpdateMsg_47_4>());

    private void Fun_47_5(INetData data)
    {
        var claim = data.Read<SummonBossGetRewardMsg_47_5>();
        if (Refused(claim.code)) return;
        // Comes before the alert, which counts the comforts with IsGuessOK and so needs the
        // claimed boss to be the current one.
        Mode.GetRewardChangeState(claim);
        Mode.OpenCommonNewItemsAlertView(claim.id, claim.type);
    }

    private void Fun_47_6(INetData data) => Mode.SetRightInfo(data.Read<SummonBossMoreInfoMsg_47_6>());
    private void Fun_47_7(INetData data) => Mode.DataUpdateWithParam(BossRandomMode.UPDATE_DAMAGE, data.Read<SummonBossDamageInfoMsg_47_7>());
}
