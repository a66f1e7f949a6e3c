namespace com.game.module.Siege;

public sealed partial class SiegeControl : BaseControl<SiegeControl>
{
    private static SiegeMode Mode => SiegeMode.Instance;

    private void Fun_116_1(INetData data) => Mode.UpdateActivityTime(data.Read<GuildSiegeStateMsg_116_1>());

    private void Fun_116_2(INetData data) => Mode.UpdatePGduildSiegeCommitRank(data.Read<GuildSiegeCommitRankMsg_116_2>());

    private void Fun_116_3(INetData data) => BadgesSpent(data.Read<GuildSiegeCommitMsg_116_3>().code, "SiegeControl_100");

    private void Fun_116_4(INetData data) => Mode.UpdateFlagInfo(data.Read<GuildSiegeSiegeGuildMsg_116_4>());

    private void Fun_116_5(INetData data) => Mode.UpdateBadgeInfo(data.Read<GuildSiegeBadgeMsg_116_5>());

    private void Fun_116_6(INetData data) => BadgesSpent(data.Read<GuildSiegeFixFlagMsg_116_6>().code, "SiegeControl_200");

    private void Fun_116_7(INetData data) => Mode.UpdateSiegeInfo(data.Read<GuildSiegeSiegeInfoMsg_116_7>());

    private void Fun_116_8(INetData data) => Mode.UpdateInerNum(data.Read<GuildSiegeInnerNumMsg_116_8>());

    private void Fun_116_9(INetData data) => Mode.UpdateTips(data.Read<GuildSiegeTipsMsg_116_9>());

    private void Fun_116_10(INetData data) => Mode.UpdateGuildSiegeKillDeadMsg(data.Read<GuildSiegeKillDeadMsg_116_10>());

    private static void BadgesSpent(ushort code, string done)
    {
        if (Refused(code)) return;
        MessageManager.Show(Word(done));
        SiegeConfirmView.Existing?.CloseView();
    }
}

internal sealed class SiegeButton() : FeatureButton(BarButton.btn_siege)
{
    protected override bool IsWanted => SiegeMode.Instance.state == SiegeMode.Storm;

    protected override void Open()
    {
        if (MeVo.instance.guildId == 0) MessageManager.Show(Word("MainTopRightView_700"));
        else SiegeReadyView.Instance.OpenView();
    }
}
