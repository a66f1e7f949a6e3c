/*
 * Presents the lottery that GiftLotteryMode holds as current and turns clicks into requests to
 * GiftLotteryControl. Answers are not handled here directly: the mode raises update codes, and
 * HandleAfterOpenView ties them to the methods that redraw or ask again. ShowLottery is the full
 * redraw, while SetTimeValue runs on the countdown and refreshes the clock and the two buttons.
 * The mode's current lottery is the shared state, so a tab changes the mode through SetCurInfo and
 * does not touch the picture itself.
 */
namespace com.game.module.GiftLottery;

/// <summary>A lottery with its prizes and its two buttons. While it runs, its state is asked for every two seconds.</summary>
[Guide(UIGuideConst.UI_GIFTLOTTERY)]
public sealed partial class GiftLotteryView : WindowView<GiftLotteryView>
{
    private const float PollSeconds = 2;

    [Child] private Grid toggle;
    [Child("toggle/0")] private Toggle tog_local;
    [Child("toggle/1")] private Toggle tog_all;
    [Child("left/Grid/time")] private Label time;
    [Child("middle/MiddleScrollView/MiddleGrid")] private RewardStrip prizes;
    [Child("middle/btn_one")] private Button btn_one;
    [Child("middle/btn_ten")] private Button btn_ten;
    [Child("middle/bigGift")] private Label bigGift;
    [Child("middle/ShowTips")] private Button showTips;
    [Child("middle/model")] private ModelStage stage;
    [Child("middle/texture")] private SceneObject picture;

    /// <summary>
    /// The lottery that the stage was last set for. ShowLottery compares it with the current one,
    /// so a repeated update does not load the same model again.
    /// </summary>
    private PLottery? staged;

    public override string url => "UI/GiftLottery/GiftLotteryView.assetbundle";
    public override int panelID => UIGuideConst.UI_GIFTLOTTERY;
    public override bool IsShowMoney => true;

    private static GiftLotteryMode Mode => GiftLotteryMode.Instance;
    private static GiftLotteryControl Control => GiftLotteryControl.Instance;
    private static PLottery Lottery => Mode.GiftLotteryBasicInfoMsg;

    protected override void Init()
    {
        btn_one.onClick = _ => Control.RequestGiftLotteryDraw(1);
        btn_ten.onClick = _ => Control.RequestGiftLotteryDraw(10);
        showTips.onPress = (_, isDown) => OnShowTips(isDown);
        tog_local.OnChange.Add(() => OnStateChange(tog_local, 0));
        tog_all.OnChange.Add(() => OnStateChange(tog_all, 1));
        InitParticipants();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowLottery, GiftLotteryMode.UPDATE_CODE_1);
        WhileOpen.Listen(Mode, ShowState, GiftLotteryMode.UPDATE_CODE_2);
        WhileOpen.Listen(Mode, AskForState, GiftLotteryMode.UPDATE_CODE_3);
        WhileOpen.Listen(Mode, UpdatePlayList, GiftLotteryMode.UPDATE_CODE_4);
        // Comes after the listeners, because it sets the current lottery and an update raised by
        // that would otherwise go unheard.
        SetTog();
    }

    protected override void HandleBeforeCloseView() => Mode.GiftLotteryJoinInfoMsg = null;

    private void SetTog()
    {
        tog_local.SetActive(Mode.IsOpen(0));
        tog_all.SetActive(Mode.IsOpen(1));
        toggle.Reposition();
        // Type 1 is preferred when it is open; type 0 is the fallback, even if neither is open.
        Mode.SetCurInfo(Mode.IsOpen(1) ? (byte)1 : (byte)0);
    }

    /// <summary>
    /// Switching tabs can fire for the tab that goes off too, hence the test of Value. The test of
    /// the type ends the circle with ShowLottery: with type 1 current, it sets tog_all, and this
    /// finds 1 equal to 1 and stops.
    /// </summary>
    private static void OnStateChange(Toggle tab, byte type)
    {
        if (tab.Value && Lottery.type != type) Mode.SetCurInfo(type);
    }

    /// <summary>A new list from the server makes its first lottery current, and the tabs and requests follow.</summary>
    private void ShowLottery()
    {
        Mode.curId = Lottery.id;
        (Lottery.type == 1 ? tog_all : tog_local).Value = true;
        // The value that the countdown passes is dropped, since SetTimeValue has to look at the
        // remaining draws as well as the time.
        WhileOpen.CountDown(_ => SetTimeValue(), Deadline.At(Lottery.expire));
        UpdateMiddle();
        if (staged != Lottery) loadWeaponModel();
        ishuodongUpdate = true;
        AskForState();
    }

    /// <summary>
    /// Asks once at once, so that the state does not have to wait for the first two-second beat.
    /// </summary>
    private void AskForState()
    {
        Control.RequestGiftLotteryDrawInfo();
        WhileOpen.Every(PollSeconds, Poll);
    }

    private static void Poll()
    {
        if (Mode.ShowGiftLottery) Control.RequestGiftLotteryDrawInfo();
    }

    private void SetTimeValue()
    {
        // A state that has not arrived yet is null and does not match the pattern, so it counts as
        // not sold out.
        var (isSoldOut, left) = (State is { remainDrawTimes: 0 }, Deadline.At(Lottery.expire).SecondsLeft);
        btn_one.isEnabled = btn_ten.isEnabled = !isSoldOut;
        // Sold out goes before the time: with no draws left and an hour to go, the sold-out text
        // is shown.
        time.Text = Word("GiftLotteryView_1000", isSoldOut ? Word("GiftLotteryView_1200") : left < 1 ? Word("GiftLotteryView_1100") : TimeUtil.GetTimeDdHhmmss2(left));
    }

    private void UpdateMiddle()
    {
        prizes.Show(Lottery.drawReward);
        // Just the first final reward is named; an empty list leaves the label blank.
        bigGift.Text = Lottery.finalReward is [var big, ..] ? Word("GiftLotteryView_500", $"{GoodsNames.Coloured(big.key)} {ColorConst.GreenText($"x{big.val}")}") : "";
        ShowCost(btn_one, "costone", Lottery.cost.val);
        ShowCost(btn_ten, "costten", Lottery.cost.val * 10);

        static void ShowCost(Button button, string label, uint cost)
        {
            button.Object.Get<Label>(label)!.Text = Word("GiftLotteryView_600", cost);
            button.Object.Get<Sprite>("type")!.SpriteName = StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)Lottery.cost.key);
        }
    }

    private void loadWeaponModel()
    {
        // Set before the early return, so that a lottery without a usable model also counts as
        // done.
        staged = Lottery;
        picture.SetActive(Lottery.model is []);
        // Needs a first model with at least one id and a type from 1 to Effect. Anything else
        // clears the stage, so no model of the previous lottery remains.
        if (Lottery.model is not [{ list: [_, ..], type: >= 1 and <= (byte)ExhibitKind.Effect } model, ..])
        {
            stage.Clear();
            return;
        }
        var kind = (ExhibitKind)model.type;
        var isWorn = kind is ExhibitKind.Wing or ExhibitKind.Fashion;
        // For wings and fashion the list is a choice by job; for other kinds its first id is
        // taken.
        var id = isWorn ? Rewards.ForJob(model.list) : model.list[0];
        stage.Exhibit(kind, id, (isWorn ? new() : Showpieces.PoseOf(kind, id)) with { Scale = model.rate, Height = model.high, Aside = model.high });
    }

    private void OnShowTips(bool pressed)
    {
        var at = showTips.Transform.Position;
        // Existing is used on release so that letting go does not create a tip window just to
        // close it.
        if (!pressed) GoodsTipsView.Existing?.CloseView();
        else if (Lottery.finalReward is [var big, ..]) GoodsTipsView.Instance.openViewByGoodsId(big.key, PopupRule.A_AutoRule, at.X, at.Y);
    }
}
