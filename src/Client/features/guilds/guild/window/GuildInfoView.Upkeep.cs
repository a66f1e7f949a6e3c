/*
 * Fills the half of the guild page that shows fund, fee, health and posts, and wires its buttons.
 * InitUpkeep runs once from Init, while ShowUpkeep is called by UpdateMyGuildInfo with the guild's
 * data and the table row of its level. Spending goes through a question first, and AfterLevelUp
 * answers the level-up event that HandleAfterOpenView listens for.
 */
namespace com.game.module.Guild;

// The side that tells how the guild is kept, and lets it grow.
public sealed partial class GuildInfoView
{
    [Child("build/vice/value")] private Label labVices;
    [Child("build/elite/value")] private Label labElites;
    [Child("build/fund/value")] private Label labFund;
    [Child("build/maintainfee/value")] private Label labFee;
    [Child("build/health/value")] private Label labHealth;
    [Child("build/active/value")] private Label labActive;
    [Child("build/fund/help")] private Button fundHelp;
    [Child("build/health/help")] private Button healthHelp;
    [Child("build/active/help")] private Button activeHelp;
    [Child("build/maintainfee/add")] private Button btnAddFund;
    [Child("build/btnHiring")] private Button btnHiring;
    [Child("build/btn_upgrade")] private Button btnUpgrade;

    private void InitUpkeep()
    {
        TextTipsView.ExplainAt(fundHelp, Word("GuildInfoView_FundHelp"));
        TextTipsView.ExplainAt(healthHelp, Word("GuildInfoView_HealthHelp"));
        TextTipsView.ExplainAt(activeHelp, Word("GuildInfoView_ActiveHelp"));
        btnAddFund.onClick = _ => OfferFund();
        btnUpgrade.onClick = static _ => GuildUpgradeView.Instance.OpenView();
        btnHiring.onClick = _ =>
        {
            // A cost of zero makes the click do nothing, so no question with an empty price is
            // put.
            if (Mode.hiringCost != 0) WhileOpen.Ask(Word("GuildInfoView_200", Mode.hiringCost, Mode.hiringTimes), Mode.Hiring);
        };
    }

    private void ShowUpkeep(PGuildOtherInfo other, SysGuildLevelVo level)
    {
        labVices.Text = $"{other.secondChairmanNum}/{GuildConst.MAX_VICE_PRESIDENT_NUM}";
        labElites.Text = $"{other.eliteNum}/{level.max_elite}";
        labFund.Text = $"{other.fund}";
        labFee.Text = Word("GuildInfoView_300", level.consume_fund);
        labHealth.Text = $"{other.health}/{GuildConst.MAX_HEALTH}";
        labActive.Text = $"{other.activeValue}";
        btnUpgrade.isEnabled = !Mode.CheckIsMaxLevel(level.unikey);
        // Reads the state set just above, so the two lines must keep their order.
        btnUpgrade.label!.Text = Word(btnUpgrade.isEnabled ? "GuildInfoView_600" : "GuildInfoView_500");
    }

    private void OfferFund()
    {
        // The price row must hold at least two values, the diamonds paid and the fund received. A
        // missing row or a shorter list ends here without a question.
        if (BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.GuildFund)?.diam is not [var diamonds, var fund, ..]) return;
        WhileOpen.Ask(Word("GuildInfoView_100", diamonds, fund), Mode.BuyFund);
    }

    private static void AfterLevelUp()
    {
        GuildUpgradeView.Existing?.CloseView();
        // Asks for the guild's data again, because the limits and the fee shown here depend on its
        // level.
        Mode.GetGuildBaseInfo(MeVo.instance.guildId);
    }
}
