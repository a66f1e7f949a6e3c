namespace com.game.module.CardFlip;

/// <summary>Four cards are shown, turned down and shuffled. Whichever the player opens holds the prize, and closing claims it.</summary>
public sealed partial class DrawGiftView : BaseView<DrawGiftView>
{
    public const int cardsCount = 4;

    private const string Riffle = "3014";
    private const float FaceUpSeconds = 2, ShuffleWay = 0.4f, ShuffleRest = 0.2f;
    private const int PickStep = 2, PickSeconds = 5, CloseSeconds = 3;

    [Child("cards")] private SceneObject cardsObj;
    [Child("win/bottom/btn_close")] private Button btn_ok;
    [Child("win/bottom/btn_close/autolabel")] private Label ok_autoLabel;
    [Child("win/autolabel")] private Label fan_autoLabel;
    [Child("win/quit")] private Label quitLabel;

    private AwardCard[] cards = [];
    private bool hadShuffle, hadDraw;

    /// <summary>The one countdown that runs.</summary>
    private Action<int>? autoStepHandler;

    public override string url => "UI/DrawGift/DrawGiftView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static List<PGoodsSimple> Prizes => DrawGiftVo.Instance.cardList;

    public void CloseOnClick(SceneObject? go = null)
    {
        if (CopyAwardView.Existing is { } award) award.WhileOpen.Stop(award.ShowDrogItem);
        CloseView();
    }

    /// <summary>However it closes, the prize is claimed.</summary>
    public override void CloseView()
    {
        if (IsOpened) DrawGiftVo.Instance.Claim();
        base.CloseView();
    }

    public void CardsOnClick(SceneObject back)
    {
        if (hadDraw) return;
        StopCounting();
        fan_autoLabel.Object.SetActive(false);
        if (!hadShuffle || Prizes is not [var prize, ..]) return;
        hadDraw = true;
        cards.First(card => card.Back.Object == back).TurnUp(prize);
        SoundMgr.Instance.PlayUIAudio(Riffle);
        StatisLog.SendNewbieStep(StatisLog.S_10170);
        btn_ok.SetActive(true);
        CountToClosing("DrawGiftView_300", "DrawGiftView_400");
    }

    /// <summary>Counts to the moment when the window acts for the player. In the gold and the experience dungeon it waits.</summary>
    public void doAutoStep(int step, Action callback)
    {
        if (MapParser.Instance is { IsGoldCopy: true } or { IsExpCopy: true }) return;
        if (step != PickStep)
        {
            Count(ok_autoLabel, PickSeconds, static left => Word("CopyAwardView_810", left), callback);
            return;
        }
        Count(fan_autoLabel, PickSeconds, static left => Word("CopyAwardView_820", left), () =>
        {
            callback();
            CountToClosing("DrawGiftView_100", "DrawGiftView_200");
        });
    }

    public int[] getRandomArr()
    {
        int[] order = [0, 1, 2, 3];
        for (var last = cardsCount - 1; last > 0; last--)
        {
            var other = Randomizer.Range(0, cardsCount);
            (order[last], order[other]) = (order[other], order[last]);
        }
        return order;
    }

    protected override void Init()
    {
        btn_ok.onClick = CloseOnClick;
        cards = [.. cardsObj.Children.Select(static card => new AwardCard(card))];
        foreach (var card in cards) card.Back.onClick = _ => CardsOnClick(card.Back.Object);
    }

    protected override void HandleAfterOpenView()
    {
        MapMode.AIPause = true;
        hadShuffle = hadDraw = false;
        StopCounting();
        btn_ok.SetActive(false);
        showDrawItem();
        SoundMgr.Instance.StopAll();
        WhileOpen.After(FaceUpSeconds, playCardsAnim);
    }

    protected override void HandleBeforeCloseView()
    {
        EffectMgr.Instance.RemoveAllUIEffect();
        MapMode.AIPause = false;
    }

    /// <summary>A gift with fewer than four prizes shows some twice.</summary>
    private void showDrawItem()
    {
        if (Prizes.Count == 0) return;
        foreach (var (card, entry) in cards.Zip(getRandomArr())) card.Preview(Prizes[entry % Prizes.Count]);
    }

    private void playCardsAnim()
    {
        doAutoStep(PickStep, () => CardsOnClick(cards[Randomizer.Range(0, cardsCount)].Back.Object));
        foreach (var card in cards) card.Shuffle(ShuffleWay, ShuffleRest);
        WhileOpen.After(2 * ShuffleWay + ShuffleRest, () => hadShuffle = true);
        SoundMgr.Instance.PlayUIAudio(Riffle);
    }

    private void CountToClosing(string first, string later) =>
        Count(quitLabel, CloseSeconds, left => Word(left == CloseSeconds ? first : later, left), () => CloseOnClick());

    private void Count(Label label, int seconds, Func<int, string> text, Action over)
    {
        StopCounting();
        label.Object.SetActive(true);
        WhileOpen.CountDown(autoStepHandler = left => label.Text = text(left), Deadline.In(seconds, ClockKind.Game), over);
    }

    private void StopCounting()
    {
        if (autoStepHandler != null) WhileOpen.Stop(autoStepHandler);
    }
}
