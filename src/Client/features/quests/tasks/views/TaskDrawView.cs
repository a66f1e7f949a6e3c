namespace com.game.module.Tasks;

/// <summary>Three cards at the end of a loop. The first is free. Whichever is turned, they pay in the order in which the server has sent them.</summary>
public sealed partial class TaskDrawView : WindowView<TaskDrawView>
{
    private const int canDrawCount = 1;
    private const float BeforeDealing = 0.5f;
    private const string CardSound = "3014";

    [Child("cards")] private SceneObject cardsObj;
    [Child("cards/{0}", TaskModel.CardsInADraw, From = 1)] private SceneObject[] cardNodes;
    [Child("win/bottom/btn_close")] private Button btn_ok;
    [Child("win/bottom/btn_turnover")] private Button btn_turnover;

    private readonly List<TaskCard> opened = [];
    private TaskCard[] cards = [];
    private TaskDrawRewardMsg_6_20 awards = new();
    private bool hadShuffle;

    public override string url => "UI/Task/TaskDrawView.assetbundle";
    public override bool IsShowMoney => true;

    public void OpenView(TaskDrawRewardMsg_6_20 msg, bool isTest)
    {
        if (msg.list.Count != TaskModel.CardsInADraw)
        {
            Log.Error($"a draw needs {TaskModel.CardsInADraw} cards, not {msg.list.Count}");
            return;
        }
        if (IsOpened)
        {
            CloseView();
            Instance.OpenView(msg, isTest);
            return;
        }
        ViewManager.CloseAllView(force: false);
        awards = msg;
        AppMap.Hero?.StopWalk(true);
        OpenView();
    }

    /// <summary>Of the next card.</summary>
    public uint GetPrice() =>
        BaseDataMgr.instance.GetSysPriceVos(PriceConst.TaskDraw)?.diam is [_, ..] prices ? prices[Math.Clamp(opened.Count - 1, 0, prices.Length - 1)] : 0;

    protected override void Init()
    {
        cards = Array.ConvertAll(cardNodes, node => new TaskCard(node, CardsOnClick));
        btn_ok.onClick = CloseOnClick;
        btn_turnover.onClick = TurnOverOnClick;
    }

    private void CloseOnClick(SceneObject? go) => CloseView();

    private void TurnOverOnClick(SceneObject? go) => playShuffleCard();

    protected override void HandleAfterOpenView() => WhileOpen.After(BeforeDealing, playCardsAnim);

    private void playCardsAnim()
    {
        int[] order = [0, 1, 2];
        for (var i = TaskModel.CardsInADraw - 1; i > 0; i--)
        {
            var other = Randomizer.Range(0, TaskModel.CardsInADraw);
            (order[i], order[other]) = (order[other], order[i]);
        }
        cardsObj.SetActive(true);
        foreach (var (card, reward) in cards.Zip(order)) card.Deal(awards.list[reward]);
        WhileOpen.After(TaskCard.Slide, () => btn_turnover.SetActive(true));
    }

    private void playShuffleCard()
    {
        btn_turnover.SetActive(false);
        foreach (var card in cards) card.Shuffle(() => hadShuffle = true);
        SoundMgr.Instance.PlayUIAudio(CardSound);
    }

    private void CardsOnClick(TaskCard card)
    {
        if (!hadShuffle || opened.Contains(card)) return;
        var price = GetPrice();
        if (opened.Count < canDrawCount) openOneCards(card);
        else if (MeVo.instance.diamond < price) MessageManager.Show(Word("TaskDrawView_100"));
        else WhileOpen.Choose(Word("TaskDrawView_200", price), () => openOneCards(card), tick: "TaskDraw");
    }

    private void openOneCards(TaskCard card)
    {
        if (!IsOpened || opened.Contains(card)) return;
        card.Open(awards.list[opened.Count]);
        opened.Add(card);
        SoundMgr.Instance.PlayUIAudio(CardSound);
        TaskModel.Instance.RequestGetDrawAward(awards.type, (byte)opened.Count);
        foreach (var other in cards.Except(opened)) other.ShowPrice(GetPrice());
        btn_ok.SetActive(true);
    }
}
