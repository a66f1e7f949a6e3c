/*
 * Sends the requests of module 103 and hands the answers to GuildRiftMode. During a visit,
 * SendChallengeResult reports each fight, Fun_103_6 brings in an opponent, and Fun_103_7 ends the
 * visit by way of UpdateResult, which stops further reports.
 */
namespace com.game.module.GuildRift;

public sealed partial class GuildRiftControl : BaseControl<GuildRiftControl>
{
    private static GuildRiftMode Mode => GuildRiftMode.Instance;

    public void RequestState() => Send(Module_103.write_103_1());

    public void RequestRiftInfo() => SendOnce(Module_103.write_103_2());

    public void RequestRankSelf() => Send(Module_103.write_103_3());

    public void RequestRankGuild() => Send(Module_103.write_103_4());

    public void SendChallengeResult(byte result)
    {
        Log.Warning($"sendresult:{result}");
        // A fight that finishes after the end of the visit is logged but neither sent nor counted.
        if (Mode.IsBattleEnd) return;
        Send(Module_103.write_103_7(result));
        MapControl.Instance.CanChangeBody = false;
        // Counts the fight whatever its result. AddKillNum raises no update, so the panel shows
        // the new count with the next score message.
        Mode.AddKillNum();
    }

    private void Fun_103_1(INetData data) => Mode.UpdateActTime(data.Read<GuildRiftStateMsg_103_1>().time);

    private void Fun_103_2(INetData data) => Mode.UpdateRiftInfo(data.Read<GuildRiftInfoMsg_103_2>());

    private void Fun_103_3(INetData data) => Mode.UpdateSelfRank(data.Read<GuildRiftRankSelfMsg_103_3>().list);

    private void Fun_103_4(INetData data) => Mode.UpdateGuildRank(data.Read<GuildRiftRankGuildMsg_103_4>().list);

    private void Fun_103_5(INetData data) => Mode.UpdateScore(data.Read<GuildRiftScoreUpdateMsg_103_5>().score);

    private void Fun_103_6(INetData data)
    {
        // The first entry is the opponent; an empty list leaves the present one in place.
        if (data.Read<GuildRiftEnemyMsg_103_6>().list is [var next, ..]) Mode.UpdateVserAttr(next);
    }

    private void Fun_103_7(INetData data) => Mode.UpdateResult(data.Read<GuildRiftResultMsg_103_7>());
}
