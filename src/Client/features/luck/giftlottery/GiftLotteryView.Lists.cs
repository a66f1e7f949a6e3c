namespace com.game.module.GiftLottery;

// The numbers, the winners and those who take part.
public sealed partial class GiftLotteryView
{
    private const int LuckyNumbersShown = 5;

    [Child("left/LeftScrollView/LeftGrid")] private RowList luckyNumbers;
    [Child("left/Grid/surplus_mantime")] private Label numbersLeft;
    [Child("left/Grid/now_mantime")] private Label numbersSold;
    [Child("left/Grid/me_mantime")] private Label numbersOwned;
    [Child("left/mynum/NumScrollView")] private ScrollView myNumbersScroll;
    [Child("left/mynum/NumScrollView/num")] private Label myNumbers;
    [Child("right/RightScrollView/RightGrid")] private RowList winners;
    [Child("right/bottom/bottomrightScrollView/BottomGrid")] private RowList buyers;
    [Child("right/bottom/btn_participant")] private Button btn_participant;
    [Child] private SceneObject playList;
    [Child("playList/btn_hide")] private Button btn_hide;
    [Child("playList/ScrollView/Grid")] private RowList participants;

    /// <summary>The lists go back to their start with the next state.</summary>
    private bool ishuodongUpdate;

    /// <summary>None while it is still that of the other tab.</summary>
    private static GiftLotteryDrawInfoMsg_29_97? State => Mode.GiftLotteryDrawInfoMsg is { } state && state.id == Mode.curId ? state : null;

    private void InitParticipants()
    {
        btn_participant.onClick = _ => ShowParticipants(true);
        btn_hide.onClick = _ => ShowParticipants(false);
    }

    private void ShowState()
    {
        if (State is not { } state) return;
        UpdateLeft(state);
        UpdateRight(state);
        SetTimeValue();
        if (!ishuodongUpdate) return;
        ishuodongUpdate = false;
        winners.ScrollToStartIfNew();
        buyers.ScrollToStartIfNew();
        myNumbersScroll.ResetPosition();
    }

    private void UpdateLeft(GiftLotteryDrawInfoMsg_29_97 state)
    {
        luckyNumbers.ShowLines(state.historyLog.Take(LuckyNumbersShown).Select(static period => Word("GiftLotteryView_100", period.id, period.luckyNum)));
        numbersLeft.Text = Word("GiftLotteryView_200", state.remainDrawTimes);
        numbersSold.Text = Word("GiftLotteryView_300", state.drawTimes);
        numbersOwned.Text = Word("GiftLotteryView_400", state.myDrawTimes);
        myNumbers.Text = state.myNumList.Count == 0 ? Word("GiftLotteryView.NoNumber")
            : string.Join(ColorConst.Color1Text("，"), state.myNumList.Select(static number => ColorConst.RedText($"{number}")));
    }

    private void UpdateRight(GiftLotteryDrawInfoMsg_29_97 state)
    {
        winners.ShowLines(state.historyLog.Select(static period => Word("GiftLotteryView_700", period.id, Verbatim(period.name))));
        buyers.ShowLines(state.drawLog.Select(static buyer => Word("GiftLotteryView_900", Verbatim(buyer.name), buyer.num)));
    }

    private void ShowParticipants(bool isShown)
    {
        Mode.GiftLotteryJoinInfoMsg = null;
        playList.SetActive(isShown);
        participants.Clear();
        if (isShown) AddMore();
    }

    private static void AddMore() => Control.RequestGiftLotteryJoinInfo((byte)((Mode.GiftLotteryJoinInfoMsg?.page ?? 0) + 1));

    private void UpdatePlayList()
    {
        var pages = Mode.GiftLotteryJoinInfoMsg!;
        participants.Show(pages.drawLog, setInfo, more: pages.page < pages.maxPage ? AddMore : null);
        if (pages.page == 1) participants.ScrollToStartIfNew();
    }

    private static void setInfo(ListRow row, PLotteryDrawLog participant)
    {
        row.Text("qufu", $"S{participant.servId}");
        row.Text("name", Verbatim(participant.name));
        row.Text("num", participant.num);
        HeadSpriteIcon.On(row.FindChild("photo")!).SetInfo(participant.id, participant.job, participant.customIcon);
    }
}
