/*
 * Sends the requests of module 98 and routes the answers. Most data goes to GuildSlayMode, which
 * also holds the page counters that the two ranking requests read. Answers to buying,
 * strengthening and claiming pass just their code to Refused, while attacking and starting go
 * through IfGranted on their way to the mode.
 */
namespace com.game.module.GuildSlay;

public sealed partial class GuildSlayControl : BaseControl<GuildSlayControl>
{
    private static GuildSlayMode Mode => GuildSlayMode.Instance;

    public void GetInfo() => Send(Module_98.write_98_2());

    public void GetMyRankInfo() => Send(Module_98.write_98_3());

    public void GetBossHp() => Send(Module_98.write_98_4());

    public void BuyRoundTimes() => SendOnce(Module_98.write_98_5());

    public void GetBattleInfo() => SendOnce(Module_98.write_98_6());

    /// <param name="list">The cells of a link in their order: column and row.</param>
    public void Att(List<PKeyValue> list) => Send(Module_98.write_98_7(list));

    /// <summary>The next page, if there is one.</summary>
    public void GetRankList()
    {
        // With a sum of 0 the request goes out whatever the page, so page 0 asks for page 1. After
        // that, page 2 of 3 asks for 3, and page 3 of 3 sends nothing. Mode.Page does not move
        // here, so a repeated call asks for the same page until the mode moves on.
        if (Mode.PageSum == 0 || Mode.Page < Mode.PageSum) SendOnce(Module_98.write_98_9((byte)(Mode.Page + 1)));
    }

    public void SendStren() => SendOnce(Module_98.write_98_10());

    public void Start() => SendOnce(Module_98.write_98_11());

    /// <inheritdoc cref="GetRankList"/>
    public void GetPersonalRank()
    {
        // Works on its own page and sum, so paging through this ranking leaves the other where it
        // was.
        if (Mode.Personal_PageSum == 0 || Mode.Personal_Page < Mode.Personal_PageSum) SendOnce(Module_98.write_98_12((byte)(Mode.Personal_Page + 1)));
    }

    public void GetReward() => SendOnce(Module_98.write_98_13());

    private void Fun_98_1(INetData data)
    {
        var hunt = data.Read<GuildSlayStateMsg_98_1>();
        Mode.OnState(hunt.state, hunt.restTime);
    }

    private void Fun_98_2(INetData data) => Mode.OnInfo(data.Read<GuildSlayInfoMsg_98_2>());
    private void Fun_98_3(INetData data) => Mode.OnMyRank(data.Read<GuildSlayMyRankInfoMsg_98_3>());
    private void Fun_98_4(INetData data) => Mode.OnBossHp(data.Read<GuildSlayBossHpMsg_98_4>());
    private void Fun_98_5(INetData data) => Refused(data.Read<GuildSlayBuyRoundTimesMsg_98_5>().code);
    private void Fun_98_6(INetData data) => Mode.OnBattleInfo(data.Read<GuildSlayBattleInfoMsg_98_6>());
    /// <summary>
    /// OnHurt is handed over, not called, so IfGranted decides whether the blow reaches the mode.
    /// </summary>
    private void Fun_98_7(INetData data) => IfGranted(data.Read<GuildSlayAttackMsg_98_7>(), Mode.OnHurt);

    /// <summary>
    /// The result goes straight to its window and is not stored in the mode.
    /// </summary>
    private void Fun_98_8(INetData data) => GuildSlayGetRewardView.Instance.OpenView(data.Read<GuildSlayBattleResultMsg_98_8>());
    private void Fun_98_9(INetData data) => Mode.OnRank(data.Read<GuildSlayRankMsg_98_9>());
    private void Fun_98_10(INetData data) => Refused(data.Read<GuildSlayStrenMsg_98_10>().code);
    /// <summary>
    /// OnStart takes no data, so the answer's content is dropped.
    /// </summary>
    private void Fun_98_11(INetData data) => IfGranted(data.Read<GuildSlayStartBattleMsg_98_11>(), _ => Mode.OnStart());
    private void Fun_98_12(INetData data) => Mode.OnPersonalRank(data.Read<GuildSlayPersonalRankMsg_98_12>());
    private void Fun_98_13(INetData data) => Refused(data.Read<GuildSlayGetRewardMsg_98_13>().code);
}
