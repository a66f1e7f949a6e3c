/*
 * Carries the guild boss messages of module 31 in both directions. The public methods send
 * requests, and each Fun_31 method reads one kind of message and passes it to GuildBossMode or to
 * a window. The sole state kept here is the time of the last ranking request.
 */
namespace com.game.module.GuildBoss;

public sealed partial class GuildBossControl : BaseControl<GuildBossControl>
{
    private const int RankKeepsFor = 60;

    private double rankCdTime;

    private static GuildBossMode Mode => GuildBossMode.Instance;

    /// <summary>One answer comes for each boss.</summary>
    public void RequestGuildBossInfo() => Send(Module_31.write_31_27());

    /// <summary>Not while a fresh ranking of that boss is held.</summary>
    public void RequestGuildBossRank(byte seqId)
    {
        // Boss 2 asked for at 100 is not asked for again at 130 if its ranking has come, but is at
        // 160. Another boss, or no ranking held yet, sends at once. The time counts from the
        // request, not from the answer.
        if (Mode.bossRank?.seqId == seqId && Clock.RealTime - rankCdTime < RankKeepsFor) return;
        rankCdTime = Clock.RealTime;
        Send(Module_31.write_31_28(seqId));
    }

    public void GuildBossOpen(byte seqId) => Send(Module_31.write_31_29(seqId));

    private void Fun_31_27(INetData data) => Mode.UpdateBossInfo(data.Read<GuildBossInfoMsg_31_27>());

    private void Fun_31_28(INetData data) => Mode.UpdateBossRank(data.Read<GuildBossRankInfoMsg_31_28>());

    private void Fun_31_29(INetData data) => Refused(data.Read<GuildBossOpenMsg_31_29>().code);

    private void Fun_31_31(INetData data) => GuildBossRewardView.Instance.OpenView(data.Read<GuildBossRewardMsg_31_31>());

    private void Fun_31_32(INetData data) => GuildBossTipsView.Instance.Over(data.Read<GuildBossEndTypeMsg_31_32>().type);

    private void Fun_31_33(INetData data)
    {
        var cycle = data.Read<GuildBossLoopAndTimeMsg_31_33>();
        Mode.UpdateRestTime(cycle.restTime, cycle.loop);
    }
}
