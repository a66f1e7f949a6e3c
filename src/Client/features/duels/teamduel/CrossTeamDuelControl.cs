/*
 * Takes the server's messages about the team duel. Those on state, info, coins, match and totals
 * go to CrossTeamDuelMode, which stores them and tells the views. The start time goes straight to
 * DuelFight and a battle's result straight to its window, so the mode keeps neither. The bar
 * button below reads the mode's state.
 */
namespace com.game.module.TeamDuel;

/// <summary>What the server says of the team duel. Nothing is asked here.</summary>
public sealed partial class CrossTeamDuelControl : BaseControl<CrossTeamDuelControl>
{
    private static CrossTeamDuelMode Mode => CrossTeamDuelMode.Instance;

    private void Fun_93_1(INetData data) => Mode.UpdateDuelInfo(data.Read<MultiDuelInfoMsg_93_1>());
    private void Fun_93_2(INetData data) => Mode.UpdateCTDCoin(data.Read<MultiDuelCrossCoinMsg_93_2>().num);
    private void Fun_93_3(INetData data) => Mode.UpdateDuelState(data.Read<MultiDuelStateMsg_93_3>());
    private void Fun_93_6(INetData data) => Mode.UpdateMatchResult(data.Read<MultiDuelMatchResultMsg_93_6>());
    private void Fun_93_7(INetData data) => DuelFight.StartIn(data.Read<MultiDuelStartFightMsg_93_7>().time);
    private void Fun_93_8(INetData data) => CrossTeamDuelResultView.Instance.OpenView(data.Read<MultiDuelBattleResultMsg_93_8>());
    private void Fun_93_9(INetData data) => Mode.OnMultiDuelStatResult(data.Read<MultiDuelStatResultMsg_93_9>());
}

/// <summary>
/// Before the first state message duelState is null, so IsStart is false and the button is not
/// wanted.
/// </summary>
internal sealed class CrossTeamDuelButton() : FeatureButton(BarButton.btn_ctd)
{
    protected override bool IsWanted => CrossTeamDuelMode.Instance.IsStart;
}
