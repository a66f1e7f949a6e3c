/*
 * Draws the hunt's first tab from the news that GuildSlayMode raises. ShowNews hands each kind to
 * its own method: general info, the boss's health, the state of a round, or a single blow. They
 * share damagenum, which the info and the round set and the health message prints as a share of
 * the boss's full health. A timer of one second shows the time left and keeps IsActivity in step
 * with it.
 */
using System.Globalization;

namespace com.game.module.GuildSlay;

/// <summary>The hunt's first tab: the beast, the board, and what the player has done.</summary>
[InTemplate(GuildSlayView.Template, "fight")]
public sealed partial class GuildSlayFightView : BaseView<GuildSlayFightView>
{
    [Child("start/skills")] private SceneObject skills;
    [Child("start/link")] private SceneObject link;
    [Child("start/help")] private SceneObject help;
    [Child("start/none")] private SceneObject idle;
    [Child("start/tips/text")] private Label labTip;
    [Child("start/btn_att")] private Button btn_att;
    [Child("start/btn_att/price")] private Sprite priceIcon;
    [Child("start/btn_stren")] private Button btn_stren;
    [Child("start/btn_reward")] private Button btn_reward;
    [Child("start/btn_rule")] private Button btn_rule;
    [Child("start/hp")] private ProgressBar hpBar;
    [Child("start/rounds/value")] private Label labRounds;
    [Child("start/damage/value")] private Label labDamage;
    [Child("start/earned/value")] private Label labReward;
    [Child("start/earned/icon")] private Sprite rewardIcon;
    [Child("start/countdown")] private Label labCountdown;
    [Child("start/bonus")] private Label labBonus;

    private GuildSlayBattleInfoMsg_98_6 battleInfo = new();
    private GuildSlaySkillLogic skillLogic = null!;
    /// <summary>
    /// The player's damage: the total from the info message, plus that of the current round once a
    /// round message has come.
    /// </summary>
    private uint damagenum;

    /// <summary>The round's time runs; only then is a link sent.</summary>
    public bool IsActivity { get; private set; }

    private static GuildSlayMode Mode => GuildSlayMode.Instance;
    private static GuildSlayControl Control => GuildSlayControl.Instance;
    /// <summary>
    /// Only the first reward entry counts; an empty list gives 0.
    /// </summary>
    private static uint Earned => Mode.GuildSlayInfoMsg.reward is [var first, ..] ? first.val : 0;
    private static ushort GuildLevel => GuildMode.Instance.Own?.info.lvl ?? 0;
    /// <summary>
    /// The row is looked up by guild level, which is 0 without a guild. Null means that no row
    /// fits, and the callers then leave their labels alone.
    /// </summary>
    private static SysGuildSlayRewardVo? Pay => BaseDataMgr.instance.Find<SysGuildSlayRewardVo>(GuildLevel);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowNews);
        // The pay depends on the guild's level, so guild news redraws it as well.
        WhileOpen.Listen(GuildMode.Instance, ShowPay, GuildMode.UPDATE_GUILD_INFO);
    }

    protected override void Init()
    {
        priceIcon.Object.SetActive(false);
        priceIcon.SpriteName = StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)Price(PriceConst.GuildSlayRound).money);
        btn_reward.onClick = static _ => Control.GetReward();
        btn_rule.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_GUILD_SLAY);
        btn_stren.onClick = static _ => Control.SendStren();
        btn_att.onClick = _ => OnAtt();
        skillLogic = new(skills, link, help, OnSelect);
        InitReady();
        InitEffect();
    }

    protected override void HandleAfterOpenView()
    {
        btn_stren.label!.Text = Word("GuildSlayFightView_1200", Price(PriceConst.GuildSlayCheer).diam[0]);
        ShowPay();
        InitBoss();
        StartCountdown(); // the round has gone on behind the other tabs
        GuildSlayView.Instance.ShowBottom(ready.ActiveSelf);
    }

    private static SysPriceVo Price(uint id) => BaseDataMgr.instance.GetDataById<SysPriceVo>(id)!;

    private void OnAtt()
    {
        // With rounds left the hunt starts at once; at zero the player is first asked to agree to
        // the price.
        if (Mode.GuildSlayInfoMsg.roundTimes != 0) Control.Start();
        else WhileOpen.Ask(
            Word("GuildSlayFightView_500", Price(PriceConst.GuildSlayRound).diam[0] + VoUtils.GetName(Price(PriceConst.GuildSlayRound))), Control.Start, tick: ConfirmCommands.GUILDSLAYFIGHT_START);
    }

    /// <summary>
    /// Each strenTimes is worth ten percent, so 3 shows as "30%". The second figure is the value of
    /// the chosen skill, 0 when none is chosen.
    /// </summary>
    private void OnSelect(uint value) => labBonus.Text = Word("GuildSlayFightView_600", $"{battleInfo.strenTimes * 10}%", value);

    private void ShowPay()
    {
        if (Pay is not { } pay) return;
        (labTip.Text, rewardIcon.SpriteName) = (Word("GuildSlayFightView_900", GuildLevel, pay.goods[1]), $"{pay.reward[0][1]}");
    }

    private void ShowNews(object sender, int code, object? param)
    {
        // Info is known by its code and read from the mode; the other news is told apart by the
        // type of its param.
        if (code == GuildSlayMode.UPDATE_INFO) ShowInfo(Mode.GuildSlayInfoMsg);
        else if (param is GuildSlayBossHpMsg_98_4 health) ShowHealth(health);
        else if (param is GuildSlayBattleInfoMsg_98_6 round) ShowRound(round);
        else if (param is GuildSlayAttackMsg_98_7 blow) ShowBlow(blow);
    }

    private void ShowInfo(GuildSlayInfoMsg_98_2 info)
    {
        var isFree = info.roundTimes != 0;
        (labRounds.Text, labReward.Text, damagenum) = ($"{info.roundTimes}/{GuildSlayMode.FreeRounds}", $"{Earned}", info.damage);
        priceIcon.Object.SetActive(!isFree);
        btn_att.label!.Text = isFree ? Word("GuildSlayFightView_1000") : Word("GuildSlayFightView_1100", Price(PriceConst.GuildSlayRound).diam[0]);
        EnableButtons();
        StartCountdown();
    }

    private void ShowHealth(GuildSlayBossHpMsg_98_4 health)
    {
        // The bar on this tab and the one on the ready panel show the same health.
        foreach (var bar in new[] { hpBar, readyHpBar })
        {
            // The cast comes before the division, which keeps the fraction: 250 of 1000 gives 0.25
            // and the text "25%".
            bar.Value = (float)health.hp / health.hpFull;
            bar.FindInChild<Label>("label")!.Text = health.hp == 0 ? Word("GuildSlayFightView_1300") : bar.Value.ToString("0%", CultureInfo.InvariantCulture);
        }
        EnableButtons();
        // Rounding to four places leaves two in the percentage: 1234 of 100000 is 0.01234, becomes
        // 0.0123 and prints as "1234(1.23%)".
        labDamage.Text = string.Create(CultureInfo.InvariantCulture, $"{damagenum}({Math.Round((double)damagenum / health.hpFull, 4) * 100:0.##}%)");
    }

    /// <summary>
    /// The damage is set from the info's total, not added to the last value, so repeated messages
    /// do not pile up: with a total of 500, rounds of 100 and then 150 give 600 and then 650.
    /// </summary>
    private void ShowRound(GuildSlayBattleInfoMsg_98_6 round)
    {
        (battleInfo, damagenum) = (round, Mode.GuildSlayInfoMsg.damage + round.damage);
        // Reads strenTimes from battleInfo, so the new round must be stored first.
        OnSelect(0);
        EnableButtons();
        // The first figure of the pay row is the damage that earns one unit, in whole steps: 20
        // earned before, 950 damage and 100 for one give 29. A zero there adds nothing and avoids
        // dividing by it.
        if (Pay is { reward: [[var harmForOne, ..], ..] }) labReward.Text = $"{Earned + (harmForOne == 0 ? 0 : round.damage / harmForOne)}";
        skillLogic.SetData(round.map);
        idle.SetActive(round.map.Count == 0);
        if (round.map.Count > 0) skillLogic.DoHelp();
    }

    /// <summary>
    /// Cheering needs a live boss and also a GuwuCount of zero.
    /// </summary>
    private void EnableButtons() => (btn_att.isEnabled, btn_stren.isEnabled) = (Mode.BossIsLive, Mode.BossIsLive && Mode.GuwuCount == 0);

    private void StartCountdown()
    {
        // The timer is set before the first call, because that call stops it again when no time is
        // left. The direct call also spares the player a second without a figure.
        WhileOpen.Every(1, SetGuildSlayFightCountDownValue);
        SetGuildSlayFightCountDownValue();
    }

    private void SetGuildSlayFightCountDownValue()
    {
        // The rest is worked out from the deadline at each tick, not counted down, so a late tick
        // does no harm.
        var left = Deadline.At(Mode.CountdownTime).SecondsLeft;
        IsActivity = left > 0;
        labCountdown.Text = IsActivity ? Word("GuildSlayFightView_800", left) : Word("GuildSlayFightView_700");
        if (!IsActivity) WhileOpen.Stop(SetGuildSlayFightCountDownValue);
    }
}
