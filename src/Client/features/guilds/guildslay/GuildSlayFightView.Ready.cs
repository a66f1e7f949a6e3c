/*
 * Sets up the layer shown before a fight: it wires the two buttons, hides the layer and fills the
 * reward tiers from the game's table. OnStart and OnAdd then go through the control, the latter
 * after a question about the price.
 */
namespace com.game.module.GuildSlay;

// A layer for before the fight, where rounds are bought. The game keeps it hidden; scripts may show it.
public sealed partial class GuildSlayFightView
{
    private const int Tiers = 5, BestQuality = 6;

    [Child] private SceneObject ready;
    [Child("ready/hp")] private ProgressBar readyHpBar;
    [Child("ready/btn_add")] private Button btn_add;
    [Child("ready/btn_start")] private Button btn_start;
    [Child("ready/reward/{0}", Tiers)] private Label[] tiers;

    private void InitReady()
    {
        btn_add.onClick = _ => OnAdd();
        btn_start.onClick = _ => OnStart();
        ready.SetActive(false);
        // Zip ends with the shorter side, so labels beyond the table's rows are left as they are.
        // Qualities run from 6 down to 2.
        foreach (var (i, (tier, row)) in tiers.Zip(BaseDataMgr.instance.GetDataListByType<SysGuildSlayRewardVo>()).Index())
        {
            tier.Text = row.hurt + Word("GuildSlayFightView_100");
            ColorUtils.SetEqNameColor(tier, BestQuality - i);
            ColorUtils.SetEqNameColor(tier.Object.Get<Label>("desc")!, BestQuality - i);
        }
    }

    private void OnStart()
    {
        // A map with entries means a round is already there, so help is given instead of a new
        // start.
        if (Mode.Round.map.Count > 0) skillLogic.DoHelp();
        else Control.Start();
    }

    private void OnAdd()
    {
        var (bought, prices) = (Mode.BuyRoundTimes, Price(PriceConst.GuildSlayRound).diam);
        // Past the end of the list the last price holds: with three prices and five rounds bought,
        // the sixth costs prices[2]. The list needs at least one entry.
        var question = Word("GuildSlayFightView_200", bought + 1, prices[Math.Min(bought, prices.Length - 1)]);
        WhileOpen.Ask(question, Control.BuyRoundTimes, tick: ConfirmCommands.GUILD_GUILDSLAY_BUYROUNDTIMES);
    }
}
