using System.Numerics;

namespace com.game.module.Copy;

/// <summary>
/// A won instance: the stars fall into place, the spoils slide in, and cards are drawn if the reward has any. Closing it takes the reward and leaves.
/// </summary>
public sealed partial class CopyAwardView : WindowView<CopyAwardView>, IEndsWithMap
{
    private const string StarSound = "3013";
    private const float
        BetweenStars = 0.3f,
        StarFall = 0.25f,
        SpoilsAStar = 0.2f,
        Slide = 0.35f,
        Breath = 1;
    private const int AutoCloseSeconds = 10, FirstDungeonGuide = 999;
    private static readonly ButtonEffect.Look StarLands = new("30042", Name: "30042");

    [Child("win/top")] private SceneObject top;
    [Child("win/top/stars")] private SceneObject starsRoot;
    [Child("win/top/stars/1")] private SceneObject star1;
    [Child("win/top/title")] private Label title;
    [Child("win/top/time")] private Label time;
    [Child("win/awardItems")] private SceneObject awardItems;
    [Child("win/awardItems/exp/Label")] private Label exp;
    [Child("win/awardItems/gold/Label")] private Label gold;
    [Child("win/awardItems/grid")] private RewardStrip spoils;
    [Child("win/awardItems/none")] private SceneObject none;
    [Child("win/bottom")] private SceneObject bottom;
    [Child("win/bottom/btn_close")] private Button btnClose;
    [Child("win/bottom/btn_double")] private Button btnDouble;
    [Child("win/bottom/btn_double/diamond")] private Label doublePrice;
    [Child("win/autolabel")] private Label autoLabel;
    [Child("win/quit")] private Label quitLabel;

    private AwardVo awards = new();

    /// <summary>The one countdown of the panel: a new one ends the last.</summary>
    private Timer? autoStepHandler;

    public override string url => "UI/Copy/CopyAwardView.assetbundle";
    public override bool IsShowMoney => true;
    public override bool waiting => false;

    private static MapParser Map => MapParser.Instance;
    private bool HasCards => awards.cardList.Count > 0;

    /// <summary>The server has paid by itself, and taken the hero home.</summary>
    public override void OnReConnect() => CloseView();

    public override void OpenView()
    {
        if (IsOpened) return;
        ViewManager.CloseAllView(force: false);
        base.OpenView();
    }

    protected override void Init()
    {
        starsRoot.SetActive(!Map.IsGoldCopy);
        btnClose.onClick = _ => CloseOnClick();
        btnDouble.onClick = _ => onDoubleGet();
        foreach (var (place, card) in Cards.Index()) card.Back.onClick = _ => CardsOnClick(place);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Load<EngineObject>(SoundMgr.GetUISoundAssetPath(StarSound), static _ => { });
        InitAwardUI();
        showTeamCopyRateView();
        showDrawItem();
        if (!HasCards)
        {
            top.Transform.LocalPosition = new(0, 150, 0);
            bottom.Transform.LocalPosition = new(0, 80, 0);
            quitLabel.Transform.LocalPosition = new(0, -110, 0);
        }
        exp.Text = $"{awards.exp}";
        gold.Text = $"{awards.gold}";
        time.Text = Word("CopyAwardView_600") + TimeUtil.GetTimeMmss((int)awards.time);
        SoundMgr.Instance.StopAll();
        if (!Map.IsGoldCopy) ShowStars();
        WhileOpen.After(awards.grade * SpoilsAStar, ShowDrogItem);
        if (!HasCards) AutoCloseOnClick();
    }

    protected override void HandleBeforeCloseView()
    {
        autoStepHandler?.Cancel();
        EffectMgr.Instance.RemoveAllUIEffect();
        if (Map.IsGoldCopy) CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_DAILY_DUNGEON_GOLD, null);
        else if (Map.IsExpCopy) CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_DAILY_DUNGEON_EXP, null);
    }

    private void InitAwardUI()
    {
        awards = AwardMode.Instance.award ?? new();
        title.Text = Word("CopyAwardView_500");
        ShowGoal();
        doublePrice.Text = $"{GetExpDoubleGetCostByMap()}";
        ShowButtons(mayClose: !HasCards && (DailyDungeonMode.Instance.IsDailyDungeon() || Map.isMaterialCopy));
    }

    private void ShowCloseButton() => ShowButtons(mayClose: true);

    /// <summary>One button stands in the middle, two side by side.</summary>
    private void ShowButtons(bool mayClose)
    {
        btnClose.SetActive(mayClose);
        btnDouble.SetActive(Map.isMaterialCopy);
        var apart = mayClose && Map.isMaterialCopy ? 112 : 0;
        btnClose.Transform.LocalPosition = btnClose.Transform.LocalPosition with { X = apart };
        btnDouble.Transform.LocalPosition = btnDouble.Transform.LocalPosition with { X = -apart };
    }

    private void ShowStars()
    {
        Pop(top, from: 0.6f, StarFall);
        for (var i = 1; i <= Math.Min((int)awards.grade, AwardMode.BestGrade); i++)
        {
            var star = starsRoot.Find($"{i}")!;
            var socket = starsRoot.Find($"gray{i}")!;
            var isLater = i > 1;
            WhileOpen.After((i - 1) * BetweenStars, () =>
            {
                SoundMgr.Instance.PlayUIAudio(StarSound, mustPlay: isLater);
                Pop(star, from: 3, StarFall).Then(() => socket.GetOrAdd<ButtonEffect>().Set(true, StarLands));
            });
        }
    }

    /// <summary>What a first clear and the first three stars give comes first, each with its tag.</summary>
    internal void ShowDrogItem()
    {
        List<(PGoodsSimple Goods, string Tag)> firsts = [];
        if (awards is { isFirstPass: true, firstRewardList: [var first, ..] }) firsts.Add((first, "copy_first"));
        if (awards is { isFirstThreeStarPass: true, soul: > 0 }) firsts.Add((Rewards.One(GoodsConst.SKILL_POINT, (uint)awards.soul), "copy_first3"));
        awardItems.SetActive(true);
        spoils.Show([.. firsts.Select(static one => one.Goods), .. awards.dropList]);
        none.SetActive(!spoils.Slots.Any());

        awardItems.Transform.LocalPosition = new(-900, HasCards ? 70 : -20, 0);
        Tweens.MoveLocal(awardItems, new(0, HasCards ? 70 : 10, 0), Slide).Ease(Easing.QuadEaseOut);
        WhileOpen.After(Slide + Breath, HasCards ? DealCards : ShowCloseButton);

        var moment = Slide;
        foreach (var (slot, (_, sprite)) in spoils.Slots.Zip(firsts))
        {
            var tag = slot.Object.Get<Sprite>("first")!;
            tag.SpriteName = sprite;
            WhileOpen.After(moment, () => Pop(tag.Object, from: 3, StarFall));
            moment += StarFall;
        }
        WhileOpen.After(moment, () => bottom.SetActive(true));
    }

    private static Tween Pop(SceneObject thing, float from, float seconds)
    {
        thing.SetActive(true);
        thing.Transform.LocalScale = new(from, from, 1);
        return Tweens.Scale(thing, Vector3.One, seconds).Ease(Easing.QuadEaseIn);
    }

    // ---- taking it -----------------------------------------------------------------------------------------------------

    public uint GetExpDoubleGetCostByMap() =>
        DailyDungeonMode.Instance.IsExpDungeon() ? DailyDungeonMode.Instance.GetExpDoublePrice(RewardConfigVo.ExpPrices, awards.exp)
        : Map.IsGoldCopy ? DailyDungeonMode.Instance.GetExpDoublePrice(RewardConfigVo.GoldPrices, awards.gold)
        : Map.isMaterialCopy ? DungeonTree.PriceOfDouble(Map.MapId) : 0;

    private void onDoubleGet()
    {
        if (awards.canDraw && HasCards && !hadDraw) DrawFirst();
        else if (AwardMode.Instance.isTestMode) CloseView();
        else if (CopyPointMode.CheckDiamondsForDouble(GetExpDoubleGetCostByMap()))
        {
            AwardMode.Instance.GetDoubleReward();
            AwardControl.Instance.AwardEnd();
        }
    }

    public void CloseOnClick()
    {
        StatisLog.SendNewbieStep(StatisLog.S_10160);
        if (AwardMode.Instance.isTestMode)
        {
            CloseView();
            return;
        }
        AwardMode.Instance.getReward();
        AwardControl.Instance.AwardEnd();
        CopyMode.Instance.UpdateCopyTypeTips();
    }

    /// <summary>For scripts: leaves, and comes back to this dungeon's details.</summary>
    public void FightAgainOnClick()
    {
        CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_COPY_DETAILS, awards.copyId);
        CloseOnClick();
    }

    public void CheckGuide()
    {
        if (MeVo.instance.mapId == MapMode.FIRST_MAP_ID && !GuideModel.Instance.IsShowGuide && gameObject is { ActiveInWorld: true })
            GuideScriptManager.Instance.BeginScript(FirstDungeonGuide);
    }

    /// <summary>Its first tick shows the ten once more.</summary>
    private void AutoCloseOnClick()
    {
        labels1.SetActive(false);
        labels2.SetActive(false);
        CountDown(quitLabel, AutoCloseSeconds, "CopyAwardView_2000", "CopyAwardView_2000", CloseOnClick, lag: 1);
    }

    /// <summary>It waits while the player is asked something, or buys diamonds.</summary>
    private void CountDown(Label label, int seconds, string firstKey, string laterKey, Action over, int lag = 0)
    {
        label.Object.SetActive(true);
        label.Text = Word(firstKey, seconds);
        Timers.Replace(ref autoStepHandler, 1, 1, 0, () =>
        {
            if (Questions.Current != null || MallMainView.Existing is { IsOpened: true }) return;
            label.Text = Word(laterKey, --seconds + lag);
            if (seconds > 0) return;
            autoStepHandler!.Cancel();
            over();
        });
    }
}
