/*
 * Shows the server's game and sends the player's swipes, starts and take-backs. A long enough drag
 * becomes the pending move and goes out through GemRefineMode, which keeps the old board aside.
 * When new game data comes, SetRewardScore slides that old board, and EndSlide then shows the new
 * one. The fields pending and isSliding guard this path: no second swipe is sent while either is
 * set, and no new board is drawn during a slide.
 */
using System.Numerics;
using static com.game.module.GemGame.GemRefineMode;

namespace com.game.module.GemGame;

/// <summary>Where the gem game is played. A move slides the old board, and then the server's new one is shown.</summary>
public sealed partial class GemRefineGameView : WindowView<GemRefineGameView>
{
    private const uint FreeStarts = 1;
    private const float ShortestSwipe = 50, SlideAndRest = 0.15f;

    [Child] private Button btn_close;
    [Child] private Button btn_start;
    [Child] private Button btn_return;
    [Child] private Button btn_back;
    [Child] private SceneObject left;
    [Child] private SceneObject right;
    [Child("left/lab_value")] private Label lab_Score;
    [Child("right/lab_value")] private Label lab_Gem;
    [Child] private Label lab_free;
    [Child] private Label lab_bz;
    [Child("lab_bz/label")] private Sprite backCoin;
    [Child("body/2048/Grid")] private SceneObject m_GameGrid;
    [Child("body/2048/Grid/item")] private SceneObject m_GameItem;
    [Child("body/2048/Grid/bg")] private SceneObject m_GameBgItem;
    [Child("body/Drag")] private SceneObject drag;

    private GemBoard board = null!;
    private GemRewardTrack scoreTrack = null!, gemTrack = null!;

    /// <summary>The move that is sent and not yet answered.</summary>
    private Swipe? pending;
    private bool isSliding;

    public override string url => "UI/Camp/GemRefineGameView.assetbundle";
    public override bool IsShowMoney => true;

    private static GemRefineMode Mode => GemRefineMode.Instance;
    private static SysPriceVo BackPrice => BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.GemGameBack)!;
    private static SysPriceVo StartPrice => BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.GemGameStart)!;
    private static bool IsOver => Mode.m_GemInfo is { isOver: true };
    /// <summary>
    /// The price row holds two amounts: the first applies while the game runs, the second once it
    /// is over.
    /// </summary>
    private static uint PriceOfTakingBack => BackPrice.diam[IsOver ? 1 : 0];

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, DataUpdated);
        // UPGEM_GAME_OVER has two meanings: UpdateGetReward sends it with a claim, which is for
        // OnClaimed, and UpdateGameOver without one, which is for DataUpdated.
        WhileOpen.Listen<GemProduceGetRewardMsg_107_6>(Mode, UPGEM_GAME_OVER, OnClaimed);
    }

    public override void DataUpdated(object sender, int code)
    {
        switch (code)
        {
            case UPGEM_INFO:
                SetRewardScore();
                // A board with no gem at all means that no game is running, so one is started; a
                // free start then goes out without a question.
                if (Mode.m_GemInfo!.gemList.TrueForAll(static level => level == 0)) Start(asksIfFree: false);
                break;
            case UPGEM_GAME_OVER: Lifetimes.Player.Tell(Word("GemRefineGameView_1600")); break;
            // No new board follows a refusal, so the move is dropped here; otherwise Move would
            // turn away each later swipe.
            case UPGEM_MOVE_REFUSED: pending = null; break;
        }
    }

    protected override void Init()
    {
        btn_close.onClick = _ => Leave();
        btn_return.onClick = _ =>
        {
            // Must come before leaving only in the sense that the mode notes the current game now,
            // to announce its unclaimed rewards when the answer comes.
            Mode.Send2048Over();
            Leave();
        };
        btn_start.onClick = _ => Start(asksIfFree: true);
        btn_back.onClick = _ => WhileOpen.Choose(Word(IsOver ? "GemRefineGameView_1300" : "GemRefineGameView_1400", PriceOfTakingBack, MoneyOf(BackPrice)),
            Mode.SendBackout, tick: ConfirmCommands.GEM_REFINE_BACK);
        board = new(m_GameGrid, m_GameBgItem, m_GameItem);
        scoreTrack = new(left, REWARDTYPE.SCORE);
        gemTrack = new(right, REWARDTYPE.GEM);
        backCoin.SpriteName = StoreShopConst.getMoneyIconByMoneyType((StoreShopConst.MoneyType)BackPrice.money);
        drag.GetOrAdd<GemRefineDrag>().OnDragEndDelegate = Move;
    }

    protected override void AskServer() => Mode.SendGameInfo();

    private string MoneyOf(SysPriceVo price) => StoreShopConst.getMoneyNameByMoneyType((StoreShopConst.MoneyType)price.money);

    private void Start(bool asksIfFree)
    {
        if (Mode.m_GemInfo is not { times: var used }) return;
        if (used < FreeStarts && !asksIfFree) Mode.SendStart();
        else if (used < FreeStarts) WhileOpen.Ask(Word("GemRefineGameView_1000"), Mode.SendStart);
        else if (used - FreeStarts >= StartPrice.diam.Length) Lifetimes.Player.Tell(Word("GemRefineGameView_1200"));
        else WhileOpen.Choose(
            Word("GemRefineGameView_1100", StartPrice.diam[used - FreeStarts], MoneyOf(StartPrice)), Mode.SendStart, tick: ConfirmCommands.GEM_REFINE_START);
    }

    private void Leave()
    {
        Mode.SendCampScore();
        Camp2048View.Existing?.IsControl = true;
        Mode.SendGameRankInfo(Today);
        CloseView();
    }

    private void Move(Vector2 dragged)
    {
        // The length must exceed the limit: a drag of (30, 40) is exactly 50 long and does
        // nothing.
        if (isSliding || pending != null || dragged.Length() <= ShortestSwipe) return;
        pending = GemBoard.CacheAngel(dragged);
        Mode.SendMove((byte)pending);
    }

    private void SetRewardScore()
    {
        var game = Mode.m_GemInfo!;
        scoreTrack.Show(game.score, game.scoreReward);
        gemTrack.Show(game.gemLvl, game.gemReward);
        lab_Score.Text = $"{game.score}";
        lab_Gem.Text = game.gemLvl + Word("GemRefineGameView_1700");
        // The subtraction is done in int so that it can go below zero and be cut off there: 0
        // starts used shows 1, 3 used shows 0.
        lab_free.Text = $"{Math.Max((int)FreeStarts - game.times, 0)}";
        lab_bz.Text = $"{PriceOfTakingBack}";
        if (pending is { } way)
        {
            // Cleared before the slide, so that the call from EndSlide takes the other branch and
            // draws the board instead of sliding again.
            pending = null;
            isSliding = true;
            board.Slide(Mode.TemGemList, way);
            WhileOpen.After(SlideAndRest, EndSlide);
        }
        else if (!isSliding) board.Show(game.gemList);
    }

    private void EndSlide()
    {
        // Has to be reset first, or SetRewardScore would skip the board.
        isSliding = false;
        SetRewardScore();
    }

    private void OnClaimed(GemProduceGetRewardMsg_107_6 claim)
    {
        if (GemRewardByIndex(claim.type, claim.index) is { } reward) Announce([reward]);
        // The claim does not carry the new reward states, so the whole game is asked for again,
        // even when no table row matched.
        Mode.SendGameInfo();
    }
}
