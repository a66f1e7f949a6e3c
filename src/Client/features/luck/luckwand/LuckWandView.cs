namespace com.game.module.LuckWand;

/// <summary>Glimmers sit in a ring and blink. The player strikes one with the wand, and the server says what falls out.</summary>
public sealed partial class LuckWandView : BaseView<LuckWandView>
{
    private const int Places = 12, Awards = 8, FirstAward = 100110, AwardStep = 100;
    private const int updateRate = 10, animationRate = 4;
    private const uint GoldPrize = 1, DiamondPrize = 2, AnotherStrike = 3;

    [Child("zc")] private PositionTween centerTween;
    [Child("zc/dejiang/dezhu/name")] private Label djName;
    [Child("zc/dejiang/dezhu/value")] private Label djValue;
    [Child("zc/dejiang/huode/grid")] private RowList jlList;
    [Child("zc/mianfu/mfvalue")] private Label mfValue;
    [Child("zc/mianfu/leftvalue")] private Label leftValue;
    [Child("zc/jiangchi/shuzi")] private Label dqjjLabel;
    [Child("zc/topright/btn_close")] private Button closeButton;

    private Button[] hsList = [];
    private int[] randomSequence = [];
    private int updateIndex, animationIndex;

    public override string url => "UI/LuckWand/LuckWandView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool IsShowMoney => true;

    private static LuckWandMode Mode => LuckWandMode.Instance;

    /// <summary>Now and then some of the glimmers open or shut their eyes.</summary>
    public override void Update()
    {
        if (updateIndex++ % updateRate != 0) return;
        if (animationIndex++ % animationRate == 0) randomSequence = MathUtils.RandomRsequence(0, Places, Places);
        foreach (var place in randomSequence)
        {
            var (awake, blinking) = FacesOf(hsList[place]);
            if (string.IsNullOrEmpty(awake.SpriteName)) continue;
            awake.Object.SetActive(blinking.Object.ActiveSelf);
            blinking.Object.SetActive(!awake.Object.ActiveSelf);
        }
    }

    protected override void Init()
    {
        closeButton.onClick = _ => CloseView();
        hsList = [.. Enumerable.Range(1, Places).Select(place => FindInChild<Button>($"zc/yuan/item{place}")!)];
        foreach (var (index, slot) in hsList.Index()) slot.onClick = _ => WandClick((byte)(index + 1));
    }

    protected override void AskServer()
    {
        LuckWandControl.Instance.RequestWandInfo();
        LuckWandControl.Instance.RequestWandCommon();
        LuckWandControl.Instance.RequestWandGrand();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, ShowInfo, LuckWandMode.UPDATE_WAND_INFO);
        WhileOpen.Listen(Mode, ShowCommonPrizes, LuckWandMode.UPDATE_WAND_COMMON);
        WhileOpen.Listen(Mode, ShowGrandPrize, LuckWandMode.UPDATE_WAND_GRAND);
        centerTween.PlayForward();
        for (var i = 0; i < Awards; i++) FindInChild<ItemContainer>($"zc/wupin/wupin/item{i + 1}")!.Show((uint)(FirstAward + AwardStep * i));
    }

    protected override void HandleBeforeCloseView()
    {
        centerTween.ResetToBeginning();
        foreach (var slot in hsList) Sparkle.Stop(slot.FindChild("spark")!);
    }

    private static (Sprite Awake, Sprite Blinking) FacesOf(Button slot) => (slot.Object.Get<Sprite>("icon")!, slot.Object.Get<Sprite>("icon1")!);

    private static PWandType? At(int place) => Mode.WandTypeList.FindLast(glimmer => glimmer.index == place);

    private void ShowInfo()
    {
        mfValue.Text = $"{Mode.Free}";
        leftValue.Text = $"{Mode.CanBuyTimes}/{Mode.CanUseTimes}";
        dqjjLabel.Text = $"{Mode.TotalGold}";
        foreach (var (index, slot) in hsList.Index())
        {
            var (awake, blinking) = FacesOf(slot);
            (awake.SpriteName, blinking.SpriteName) = At(index + 1) is { type: var type } ? ($"xy{type}-1", $"xy{type}-2") : ("", "");
            awake.Object.SetActive(true);
            blinking.Object.SetActive(false);
        }
    }

    private void ShowCommonPrizes() => jlList.ShowLines(Mode.CommonInfoList.Select(static win =>
    {
        var (amount, name) = win.prize switch
        {
            GoldPrize => ($"{win.num}", Word("Money.Gold")),
            DiamondPrize => ($"{win.num}", Word("Money.Diam")),
            AnotherStrike => (Word("Wand.OnceAgain"), ""),
            _ => ($"{win.num}", GoodsNames.Plain(win.prize)),
        };
        return Word("Wand.Common", Verbatim(win.str), amount, name);
    }));

    private void ShowGrandPrize() =>
        (djName.Text, djValue.Text) = Mode.GrandInfoList is [var latest, ..] ? (Verbatim(latest.str), Word("Wand.Grand", latest.num)) : ("", "");

    private void WandClick(byte place)
    {
        if (At(place) == null || WhileOpen.IsAsking) return; // one strike at a time: the next may have its price
        if (Mode.CanUseTimes == 0 || Mode.Free != 0) Strike();
        else WhileOpen.Ask(Word("Wand.BuyTips", Mode.Diam), Strike, Word("Wand.Buy"), null, Word("Wand.Cancel"));

        void Strike()
        {
            var spark = hsList[place - 1].FindChild("spark")!;
            Sparkle.Play(spark, EffectId.UI_LuckWand);
            WhileOpen.After(1, () => Sparkle.Stop(spark));
            LuckWandControl.Instance.StrikeWand(place);
        }
    }
}
