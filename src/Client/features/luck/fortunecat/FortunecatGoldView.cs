namespace com.game.module.FortuneCat;

/// <summary>The gold cat: free, cheap and paid draws for gold, and a pool that somebody wins now and then.</summary>
[InTemplate("UI/Fortunecat/Fortunecatview.assetbundle", "gold")]
public sealed partial class FortunecatGoldView : CatPage<FortunecatGoldView>
{
    [Child("choujiang/btn_one")] private Button btn_one;
    [Child("choujiang/btn_one/lab_txt")] private Label drawsLeft;
    [Child("choujiang/btn_one/lab_desc")] private Label price;
    [Child("choujiang/btn_one/lab_desc/sprite")] private Sprite coin;
    [Child("choujiang/btn_one/hhhd")] private SceneObject dot;
    [Child("choujiang/Times/Value")] private Label allowance;
    [Child("bg/Label")] private Label poolLabel;
    [Child("bg/lab_txt")] private Label winner;
    [Child("bg/lab_txt2")] private SceneObject noWinner;

    private PoolCounter pool = null!;

    public override int panelID => UIGuideConst.UI_FORTUNECAT_GOLD;

    public static uint Cost(uint used, PGoldRoulettePrice rule) => GoldCat.Cost(used, rule);
    public static uint Cost1(uint used, PGoldRoulettePrice rule) => GoldCat.Cost1(used, rule);

    protected override void Init()
    {
        base.Init();
        pool = new(poolLabel, WhileOpen);
        btn_one.onClick = _ => DrawOne();
        btn_ten.onClick = _ => DrawTen();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, () => { if (!Wheel.IsSpinning) UpdateLog(); }, FortunecatMode.UPDATE_CODE_5); // it would give the result away
        WhileOpen.Listen(Mode, ShowResult, FortunecatMode.UPDATE_CODE_6);
        WhileOpen.Listen(MeVo.instance, FollowVip);
        m_bgpanel.SetActive(false);
        UpdateLog();
        FortunecatControl.Instance.GiftLuckyGoldInfoMsg();
    }

    protected override void Fill()
    {
        if (Mode.Gold is not { } cat) return;
        ShowRates(cat.reward, "FortunecatGoldView_4500");
        drawsLeft.Text = Word("FortunecatGoldView_5600", cat.DrawsLeft);
        allowance.Text = $"{cat.DrawsLeft}/{cat.curMaxTimes}";

        var (isFree, isFirstTier) = (cat.freeTimes > 0, cat.firstTimes > 0);
        var hasPrice = !isFree && cat.DrawsLeft > 0;
        dot.SetActive(isFree);
        btn_one.label!.Text = hasPrice ? "" : Word(isFree ? "FortunecatGoldView_5700" : "FortunecatGoldView_5800");
        price.Object.SetActive(hasPrice);
        price.Text = $"{(isFirstTier ? cat.FirstTierPrice : cat.PaidPrice)}";
        coin.SpriteName = GoldCat.MoneyIcon(isFirstTier ? cat.firstMoneyType : cat.moneyType);

        noWinner.SetActive(cat.lastWinner is []);
        winner.Text = cat.lastWinner is [var last, ..] ? Word("FortunecatGoldView_5900", Verbatim(last.roleName), last.num) : "";
    }

    /// <summary>The counts that come by themselves do not say how many draws the new level has in all, and the price follows from that.</summary>
    private static void FollowVip(object sender, int code)
    {
        if (code == MeVo.DataVIPLevelUpdate) FortunecatControl.Instance.GiftLuckyGoldInfoMsg();
    }

    private void UpdateLog()
    {
        if (Mode.Gold is not { } cat) return;
        pool.CountTo(cat.pool);
        log.ShowLines(Enumerable.Reverse(cat.logList).Select(static line =>
            LogLine("FortunecatGoldView_4400", line.roleName, line.goodsId + Word("FortunecatGoldView_4300"), line.multi, line.goodsId, line.num)));
        log.ScrollToStartIfNew();
    }
}
