/*
 * Shows one chosen wheel at a time from the mode's data and keeps its labels, tabs and log in step
 * with the mode's events. Only the wheel's id is held, in shown; pvo looks the wheel up again at
 * each read. Opening sets the listeners, chooses a wheel and hides the window until a log answer
 * arrives. A tab click, or a result for another wheel, goes through Choose and then
 * SelectActivity, which asks for the log and repaints. While the arrow spins, the close button,
 * tab switches, log requests and log repaints are held back.
 */
using static com.game.module.Roulette.GiftLuckyRouletteMode;

namespace com.game.module.Roulette;

/// <summary>A tab for each wheel, its ten prizes and its winners. It shows what is won by itself, so other pop-ups keep still while it is open.</summary>
[Guide(UIGuideConst.UI_XYLP)]
public sealed partial class GiftLuckyRouletteView : WindowView<GiftLuckyRouletteView>
{
    public const int ITEM_NUM = 10;

    private const float LogSeconds = 2;

    [Child] private Button btn_close, btn_openOne, btn_Pay, lab_prompt;
    [Child] private Label lab_surplus;
    [Child] private Toggle ckb_jumpanima;
    [Child] private RowList menu_grid;
    [Child("items/reward_{0}", ITEM_NUM)] private ItemContainer[] fields;
    [Child("right_bottom/lab_activity_time")] private Label period;
    [Child("right_bottom/lab_activity_explain")] private Label explanation;
    [Child("right_up/logGrid")] private RowList logGrid;
    [Child("1_lsxiaohao")] private Label costOne;
    [Child("10_lsxiaohao")] private Label costTen;

    private readonly Dictionary<uint, Toggle> toggleDic = [];

    /// <summary>The wheel that the fields show; 0 for none yet.</summary>
    private uint shown;

    /// <summary>
    /// Set when the window hides itself on opening; the first ShowLog clears it and brings the
    /// window back.
    /// </summary>
    private bool awaitsFirstLog;

    public override string url => "UI/GiftLuckyRoulette/GiftLuckyRoulette.assetbundle";
    public override bool IsShowMoney => true;

    public Toggle Ckb_jumpanima => ckb_jumpanima;

    /// <summary>
    /// Null while shown is 0 or when the mode has no wheel of that id, so callers test it first.
    /// </summary>
    public PLuckyRoulette? pvo => Mode.GetRouletteVOByID(shown);

    private static GiftLuckyRouletteMode Mode => GiftLuckyRouletteMode.Instance;
    private static GiftLuckyRouletteControl Control => GiftLuckyRouletteControl.Instance;

    /// <summary>
    /// Choosing the same wheel again does nothing. The id is stored before ShowWheel runs, because
    /// ShowWheel reads the wheel through pvo.
    /// </summary>
    public void SelectActivity(PLuckyRoulette pvo)
    {
        if (pvo.id == shown) return;
        shown = pvo.id;
        Mode.currRouletteVO = pvo;
        GiftLuckyRouletteGetLog();
        ShowWheel();
    }

    private void ShowWheel()
    {
        if (pvo == null) return;
        // Both times at 0 mean that there is no period to print, so a fixed text stands in for the
        // two dates.
        period.Text = pvo is { startTime: 0, endTime: 0 } ? Word("GiftLuckyRouletteView_100")
            : Word("GiftLuckyRouletteView_200", TimeUtil.GetTimeYyyymmdd2(pvo.startTime), TimeUtil.GetTimeYyyymmdd2(pvo.endTime));
        explanation.Text = pvo.desc;
        updateSurplusLab();
        resetItems(pvo.reward);
    }

    /// <summary>
    /// Fields beyond the list are cleared, so a shorter list leaves nothing of the last wheel: with
    /// eight prizes, fields 8 and 9 are emptied. Prizes past the tenth are not shown.
    /// </summary>
    public void resetItems(List<PGoodsSimple> reward)
    {
        foreach (var (i, slot) in fields.Index())
            if (i < reward.Count) slot.ShowPrize(reward[i].id, reward[i].count, reward[i].bind);
            else slot.Clear();
    }

    public void updateSurplusLab()
    {
        if (pvo == null) return;
        var isPaid = pvo.type == Linshi_LUNPAN;
        // A wheel that is not Linshi_LUNPAN shows its count of draws. For a paid one, free draws
        // come first, then count and sum if it has a limit, then a general text.
        lab_surplus.Text = !isPaid ? Word("GiftLuckyRouletteView_1400", pvo.count)
            : pvo.free > 0 ? $"{Word("GiftLuckyRouletteView_1200")} {pvo.free}"
            : pvo.limit != 0 ? Word("GiftLuckyRouletteView_300", pvo.count, pvo.sum) : Word("GiftLuckyRouletteView_1300");
        btn_openOne.FindChild("hhhd")!.SetActive(isPaid ? pvo.free > 0 : pvo.count != 0);
        // The split at 10 matches OnTurn: a stock of 9 sends a single draw, a stock of 10 or more
        // sends the ten-draw request.
        btn_openOne.label!.Text = Word(isPaid ? "GiftLuckyRouletteView_1000" : pvo.count < 10 ? "GiftLuckyRouletteView_800" : "GiftLuckyRouletteView_700");
        btn_Pay.label!.Text = Word(isPaid ? "GiftLuckyRouletteView_1100" : "GiftLuckyRouletteView_900");
        // The single price is hidden while a free draw is left; the price of ten stays. At a price
        // of 30 they read 30 and 300.
        costOne.Object.SetActive(isPaid && pvo.free == 0);
        costTen.Object.SetActive(isPaid);
        costOne.Text = $"{pvo.price}";
        costTen.Text = $"{pvo.price * 10}";
        UpdateTabRedPoint();
    }

    public void UpdateTabRedPoint()
    {
        foreach (var (id, tab) in toggleDic) tab.FindChild("tips")!.SetActive(Mode.GetRouletteVOByID(id) is { } wheel && HasDraws(wheel));
    }

    /// <summary>
    /// If the mode holds no log for this wheel, the grid keeps the lines it has.
    /// </summary>
    public void UpdateLog()
    {
        if (pvo != null && Mode.dicLog.TryGetValue(pvo.id, out var log))
            logGrid.Show(log.Take(LOG_NUM_MAX), static (RouletteRewardLogItem row, PLuckyRouletteLog line) => row.setInfo(line));
    }

    /// <summary>Not during a spin: it would give the result away.</summary>
    public void GiftLuckyRouletteGetLog()
    {
        if (!isPlaying) Control.GetLog();
    }

    protected override void Init()
    {
        // The wheel must exist before the handlers and listeners run, since isPlaying reads it.
        Wheel = new(arrow, ITEM_NUM, WhileOpen, sound: Whirr);
        btn_close.onClick = _ =>
        {
            if (!isPlaying) CloseView();
        };
        btn_openOne.onClick = _ => OnTurn();
        btn_Pay.onClick = _ => Pay();
        lab_prompt.onClick = _ => OnShowPrompt();
        ckb_jumpanima.Remember(Mode.IsJumpAnima, JumpAnima);
        menu_grid.Show(Mode.infoList, AddTab);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowLog, UPDATE_LOG);
        WhileOpen.Listen(Mode, GiftLuckyRouletteGetLog, UPDATE_REWARD_GET);
        WhileOpen.Listen(Mode, updateSurplusLab, INFO_UPDATE);
        WhileOpen.Listen(Mode, ShowWheel, INFO_LIST_UPDATE);
        WhileOpen.Listen(Mode, ShowNextResult, ROULETTE_OPEN);
        WhileOpen.Listen(Mode, UpdateRewardLog, UPDATE_REWARD_LOG);
        // With no wheels the window stays visible and asks for nothing; hiding it here would leave
        // it waiting for a log that is never requested.
        if (Mode.infoList is not [var first, ..]) return;
        // A wheel that is already chosen and still known is kept.
        if (pvo == null) Choose(first);
        AddRewardListLog();
        WhileOpen.Every(LogSeconds, GiftLuckyRouletteGetLog);
        awaitsFirstLog = true;
        gameObject!.SetActive(false);
        WaitingView.Instance.Hold(this);
    }

    protected override void HandleBeforeCloseView() => Mode.StopRandomLogInterval();

    private void AddTab(ListRow row, PLuckyRoulette wheel)
    {
        var tab = toggleDic[wheel.id] = row.Get<Toggle>("");
        row.Text("label", wheel.name);
        tab.OnChange.Add(() =>
        {
            // Only the tab being switched on acts. During a spin the current wheel is chosen
            // again: SelectActivity returns at once, and Choose puts the mark back on the old tab.
            // Otherwise the mode's present copy is preferred to the one captured when the tab was
            // made.
            if (tab.Value && wheel.id != pvo?.id) Choose(isPlaying ? pvo! : Mode.GetRouletteVOByID(wheel.id) ?? wheel);
        });
    }

    /// <summary>
    /// The order matters: once SelectActivity has stored the id, switching the tab on finds its
    /// wheel already shown, and the tab's handler does not call back in here.
    /// </summary>
    private void Choose(PLuckyRoulette wheel)
    {
        SelectActivity(wheel);
        toggleDic.GetValueOrDefault(wheel.id)?.Value = true;
    }

    private void ShowLog()
    {
        if (awaitsFirstLog)
        {
            awaitsFirstLog = false;
            gameObject!.SetActive(true);
            WaitingView.Instance.Release(this);
        }
        if (!isPlaying) UpdateLog(); // an answer may come after the spin has begun
    }

    private static void JumpAnima(bool state) => Mode.IsJumpAnima = state;

    private void OnShowPrompt()
    {
        if (pvo != null && !isPlaying) RulesView.instance.ShowWindow(Word("GiftLuckyRouletteView_600"), pvo.sweetPrompt);
    }
}
