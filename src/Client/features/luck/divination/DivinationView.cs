/*
 * Runs the table around the cards: start and flash buttons, price of the next pick, pot, last
 * winner and log. Opening hides the window, and AskServer requests the state; the first
 * UPDATE_INFO after that lays the cards and shows everything, while later ones refresh just the
 * left side and the price. A turned card and a flash arrive as updates of their own and go
 * straight to the card methods. isPlayStartAnima, set when the dealing starts, is shared with
 * those methods and decides which buttons are seen.
 */
using static com.game.module.Divination.DivinationMode;

namespace com.game.module.Divination;

/// <summary>The fortune-teller's table: its buttons, the pot and the log. The other part of the class has the cards.</summary>
[Guide(UIGuideConst.UI_DIVINATION)]
public sealed partial class DivinationView : WindowView<DivinationView>
{
    private const int LogRows = 10, rowMaxValue = 15;

    [Child("left/num")] private Label lbl_bonous_pool;
    [Child("left/desc")] private Label lbl_log;
    [Child("left/maxRewardBg/desc")] private Label lbl_winner;
    [Child("right/icon")] private SceneObject diamIcon;
    [Child("right/icon/num")] private Label lbl_diamNum;
    [Child("right/desc")] private SceneObject lbl_bottomDesc;
    [Child("right/btn_flash/count")] private Label labl_count;
    [Child("right/btn_start")] private Button btn_start;
    [Child("right/btn_flash")] private Button btn_flash;
    [Child("right/btn_reset")] private Button btn_reset;

    private PoolCounter pot = null!;
    private bool isPlayStartAnima, isFirstUpdate = true;

    public override string url => "UI/Divination/DivinationView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_DIVINATION;
    public override bool IsShowMoney { get => true; set { } }

    private static DivinationMode Mode => DivinationMode.Instance;
    private static DivinationControl Control => DivinationControl.Instance;
    /// <summary>
    /// The number of turned cards is also the index into the price row: with two turned, the third
    /// pick costs entry 2.
    /// </summary>
    private static string NextPrice => Mode.hadDrawCount < FreePicks ? Word("DivinationView_400") : $"{PriceOf(PriceOfPicks, Mode.hadDrawCount)}";

    /// <summary>The leading entries that fit into ten rows, of which a long one takes two; the last of them first.</summary>
    public static IEnumerable<PDivineLog> FittingLog(IEnumerable<PDivineLog> log, Func<uint, string> nameOf)
    {
        var rows = 0;
        // A text of 14 characters makes 15 with the added one and takes two rows; 13 still fit
        // into one. Nine short entries and then a long one would make 11 rows, so the log ends
        // after nine, even if a shorter entry follows. ToList runs the query once, which matters
        // because the lambda adds to rows as it goes.
        return log.TakeWhile(entry => (rows += $"{entry.roleName}{nameOf(entry.goodsId)}{entry.num}".Length + 1 >= rowMaxValue ? 2 : 1) <= LogRows)
            .ToList().AsEnumerable().Reverse();
    }

    public override void OnReConnect() => CloseView();

    protected override void Init()
    {
        pot = new(lbl_bonous_pool, WhileOpen);
        btn_start.onClick = _ => onClickBtnStart();
        btn_flash.onClick = _ =>
            WhileOpen.Ask(Word("DivinationView_1100", PriceOf(PriceOfFlash)), () => WhileOpen.Renew(btn_flash, Control.request_79_3), tick: "DIVINATION_FLASH");
        btn_reset.onClick = _ => WhileOpen.Ask(Word("DivinationView_1200", PriceOf(PriceOfReset)), Control.request_79_4, tick: "DIVINATION_RESET");
        InitCards();
    }

    public override void RegisterUpdateHandler()
    {
        // A flash changes neither pot nor log, so it goes to showAllCardItem alone and not through
        // ShowInfo.
        WhileOpen.Listen(Mode, ShowInfo, UPDATE_INFO);
        WhileOpen.Listen<PDivineItem>(Mode, UPDATE_DIVINATION, card => openOneCard(card.pos, card.goodsId, card.num));
        WhileOpen.Listen(Mode, showAllCardItem, UPDATE_FLASH);
    }

    /// <summary>On a new day the cards lie anew.</summary>
    protected override void AskServer()
    {
        // Set before the request, so that the answer is taken as the first and lays the cards
        // again.
        isFirstUpdate = true;
        Control.request_79_1();
    }

    /// <summary>Nothing is shown until the server has told how the cards lie.</summary>
    protected override void HandleAfterOpenView() => gameObject!.SetActive(false);

    /// <summary>
    /// A missing row, or a row with too few entries, gives 0.
    /// </summary>
    private static uint PriceOf(uint row, int time = 0) => BaseDataMgr.instance.GetDataById<SysPriceVo>(row)?.diam.ElementAtOrDefault(time) ?? 0;

    private static (string Name, string Color) Named(uint goodsId)
    {
        GoodsConst.GetNameColor(goodsId, out var name, out string color);
        return (name, color);
    }

    private void ShowInfo()
    {
        // Skipped for later answers: laying the cards again would break off a card that is just
        // turning. The flag of the dealing is cleared here because updateDiam below reads it, and
        // the window is woken before its slots are filled.
        if (isFirstUpdate)
        {
            isFirstUpdate = false;
            isPlayStartAnima = false;
            btn_start.isEnabled = true;
            btn_flash.isEnabled = true;
            gameObject!.SetActive(true);
            showAllCardItem();
        }
        updateLeftInfo();
        updateDiam();
    }

    private void updateDiam()
    {
        // Three states come out of this. With no card turned and the dealing not begun, start and
        // flash are shown; after that, up to eleven turned cards, the price is shown; with twelve
        // turned, neither.
        var isLookingOn = Mode.hadDrawCount == 0 && !isPlayStartAnima;
        var isPicking = !isLookingOn && Mode.CanDraw;
        btn_start.SetActive(isLookingOn);
        btn_flash.SetActive(isLookingOn);
        btn_reset.SetActive(false);
        diamIcon.SetActive(isPicking);
        lbl_bottomDesc.SetActive(isPicking);
        if (isPicking) lbl_diamNum.Text = NextPrice;
    }

    private void updateLeftInfo()
    {
        pot.CountTo(Mode.bonous_pool);
        // An empty list of winners falls through to the text for none; of several, the first is
        // named.
        lbl_winner.Text = Mode.list_lastWinner is [var winner, ..]
            ? $"[ffffff]{Verbatim(winner.roleName)}{Word("DivinationView_600")}{Word("DivinationView_700")}{winner.num}{Word("DivinationView_800")}"
            : Word("DivinationView_900");
        // FittingLog gets the bare names, since colour tags would count towards the length of a
        // row though they take no room on it.
        lbl_log.Text = string.Join('\n', FittingLog(Mode.list_log, static id => Named(id).Name).Select(static entry =>
            ColorConst.Color1Text(Verbatim(entry.roleName)) + ColorConst.Color4Text(Word("DivinationView_1000"))
            + $"{Named(entry.goodsId).Color}{Named(entry.goodsId).Name} X{entry.num}[-]"));
    }
}
