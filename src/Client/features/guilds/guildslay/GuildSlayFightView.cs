/*
 * Draws the fight tab from the state that GuildSlayMode holds, and turns the player's clicks into
 * requests to GuildSlayControl. Init wires the buttons once and gives the board to a
 * GuildSlaySkillLogic, which reports the harm of a growing link back through OnSelect. News of the
 * battle runs ShowBoard, which lays the cells out afresh, while Fill redraws the figures beside
 * them and leaves the cells alone. Fill hands the pay and the health to ShowPay and ShowHealth.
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

    private GuildSlaySkillLogic skillLogic = null!;

    /// <summary>The round's time runs; only then is a link sent.</summary>
    public bool IsActivity => !RoundEnds.IsOver;

    private static GuildSlayMode Mode => GuildSlayMode.Instance;
    private static GuildSlayControl Control => GuildSlayControl.Instance;
    /// <summary>
    /// Built anew at each read, so it follows the CountdownTime that the latest battle info has
    /// set.
    /// </summary>
    private static Deadline RoundEnds => Deadline.At(Mode.CountdownTime);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowBoard, GuildSlayMode.UPDATE_BATTLEINFO);
        WhileOpen.Listen<GuildSlayAttackMsg_98_7>(Mode, GuildSlayMode.UPDATE_HURT, ShowBlow);
    }

    protected override void Init()
    {
        priceIcon.SpriteName = StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)Price(PriceConst.GuildSlayRound).money);
        btn_stren.label!.Text = Word("GuildSlayFightView_1200", Price(PriceConst.GuildSlayCheer).diam[0]);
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
        InitBoss();
        ShowBoard(); // the round has gone on behind the other tabs
        GuildSlayView.Instance.ShowBottom(ready.ActiveSelf);
    }

    protected override void Fill()
    {
        var today = Mode.GuildSlayInfoMsg;
        var round = Mode.Round;
        // roundTimes counts the free rounds still left, so "2/3" means two more. At 0 the button
        // names a price, and OnAtt asks before it starts.
        var isFree = Mode.GuildSlayInfoMsg.roundTimes != 0;
        labRounds.Text = $"{today.roundTimes}/{GuildSlayMode.FreeRounds}";
        btn_att.label!.Text = isFree ? Word("GuildSlayFightView_1000") : Word("GuildSlayFightView_1100", Price(PriceConst.GuildSlayRound).diam[0]);
        priceIcon.Object.SetActive(!isFree);
        btn_att.isEnabled = Mode.BossIsLive;
        // One cheer a round: the button goes dead as soon as the round's strenTimes is no longer
        // 0.
        btn_stren.isEnabled = Mode.BossIsLive && Mode.GuwuCount == 0;
        idle.SetActive(round.map.Count == 0);
        // The day's first reward entry, or 0 when there is none. ShowPay adds what the running
        // round has earned.
        ShowPay(today.reward is [var earned, ..] ? earned.val : 0, round.damage);
        // The day's harm leaves out the running round, so the two are added. Until a health
        // message has come Beast is null, and the bars stay as they are.
        if (Mode.Beast is { } beast) ShowHealth(beast, today.damage + round.damage);
        WhileOpen.CountDown(labCountdown, RoundEnds, static left => left == 0 ? Word("GuildSlayFightView_700") : Word("GuildSlayFightView_800", left));
    }

    private static SysPriceVo Price(uint id) => BaseDataMgr.instance.GetDataById<SysPriceVo>(id)!;

    private void OnAtt()
    {
        if (Mode.GuildSlayInfoMsg.roundTimes != 0) Control.Start();
        else WhileOpen.Choose(
            Word("GuildSlayFightView_500", Price(PriceConst.GuildSlayRound).diam[0] + VoUtils.GetName(Price(PriceConst.GuildSlayRound))),
            Control.Start, tick: ConfirmCommands.GUILDSLAYFIGHT_START);
    }

    private void OnSelect(uint value) => labBonus.Text = Word("GuildSlayFightView_600", $"{Mode.GuwuCount * 10}%", value);

    /// <summary>Only with news of the round: a link that is being drawn goes with the old board.</summary>
    private void ShowBoard()
    {
        // Needed for an empty board, where SetData returns before it reports a harm of 0.
        OnSelect(0);
        skillLogic.SetData(Mode.Round.map);
        // DoHelp spends its only hint on the first call, found or not, so it must wait for a board
        // with cells, and come after SetData has filled them.
        if (Mode.Round.map.Count > 0) skillLogic.DoHelp();
    }

    private void ShowPay(uint earned, uint harm)
    {
        var level = GuildMode.Instance.Own?.info.lvl ?? 0;
        var pay = BaseDataMgr.instance.Find<SysGuildSlayRewardVo>(level);
        // The first number of the first reward is the harm that earns one unit. Parts of a unit
        // are dropped: with 3 earned, 2500 harm at 1000 a unit shows 3 + 2 = 5. The pattern also
        // keeps a zero or an empty row out of the division.
        labReward.Text = $"{earned + (pay is { reward: [[not 0 and var harmForOne, ..], ..] } ? harm / harmForOne : 0)}";
        if (pay != null)
        {
            labTip.Text = Word("GuildSlayFightView_900", level, pay.goods[1]);
            rewardIcon.SpriteName = $"{pay.reward[0][1]}";
        }
    }

    private void ShowHealth(GuildSlayBossHpMsg_98_4 beast, uint harm)
    {
        foreach (var bar in new[] { hpBar, readyHpBar })
        {
            // The cast keeps the fraction: 1 of 4 gives 0.25, where whole numbers would give 0.
            // hpFull is at least 1, since OnBossHp replaces a 0.
            bar.Value = (float)beast.hp / beast.hpFull;
            // The text for a dead beast hangs on hp itself, because 1 of 1000 also rounds to "0%".
            bar.FindInChild<Label>("label")!.Text = beast.hp == 0 ? Word("GuildSlayFightView_1300") : bar.Value.ToString("0%", CultureInfo.InvariantCulture);
        }
        // Rounding to four places leaves two in the percentage: 1234 of 100000 is 0.01234, then
        // 0.0123, and reads "1234(1.23%)".
        labDamage.Text = string.Create(CultureInfo.InvariantCulture, $"{harm}({Math.Round((double)harm / beast.hpFull, 4) * 100:0.##}%)");
    }
}
