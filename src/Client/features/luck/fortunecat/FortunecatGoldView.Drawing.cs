namespace com.game.module.FortuneCat;

// Asking for a draw, and showing what came of it.
public sealed partial class FortunecatGoldView
{
    private const float CurtainSeconds = 0.1f;

    [Child("choujiang/btn_ten")] private Button btn_ten;
    [Child("bgpanel")] private SceneObject m_bgpanel;
    [Child("bgpanel/notTips/ckb_danxuan_gou")] private Toggle neverAgain;

    private bool isPlaying => Wheel.IsSpinning || WhileOpen.IsAsking;

    public void OnDivine(GoldDraw n)
    {
        if (!isPlaying && Mode.Gold is { } cat) WhileOpen.Ask<DivineDrawGoldRouletteMsg_79_6>(Module_79.write_79_6(cat.id, (byte)n));
    }

    protected override void OnRotationEnd()
    {
        UpdateLog();
        if (Mode.m_LuckyGoldRoulette?.reward is [var won]) CommonNewItemsAlertView.Instance.Show([Rewards.One(won.id, won.count)]);
    }

    private void DrawOne()
    {
        if (isPlaying || Mode.Gold is not { } cat) return;
        if (cat.freeTimes > 0) OnDivine(GoldDraw.FreeOrFirst);
        else if (cat.firstTimes > 0) Ask("FortunecatGoldView_3100", cat.FirstTierPrice, cat.firstMoneyType, GoldDraw.FreeOrFirst);
        else if (cat.times > 0) Ask("FortunecatGoldView_3200", cat.PaidPrice, cat.moneyType, GoldDraw.Paid);
        else GoldCat.OfferRecharge("FortunecatGoldView_3300", "FortunecatGoldView_3400");

        void Ask(string key, uint cost, byte money, GoldDraw draw) =>
            WhileOpen.Choose(Word(key, cost, GoldCat.MoneyName(money)), () => OnDivine(draw), tick: $"GoldView{cat.id}{money}");
    }

    private void DrawTen()
    {
        if (isPlaying || Mode.Gold is not { } cat) return;
        if (cat.DrawsLeft == 0) GoldCat.OfferRecharge("FortunecatGoldView_3500", "FortunecatGoldView_3600");
        else cat.AskForTen(WhileOpen, "FortunecatGoldView_3700", "FortunecatGoldView_4000",
            "FortunecatGoldView_4100", "FortunecatGoldView_4200", () => OnDivine(GoldDraw.Ten));
    }

    /// <summary>One prize turns the wheel; several go to the window of prizes, and so does anything while that is open.</summary>
    private void ShowResult()
    {
        var result = Mode.m_LuckyGoldRoulette!;
        var isWindowOpen = FortunecatRewardView.Existing is { IsOpened: true };
        if (result.reward.Count <= 1 && !isWindowOpen)
        {
            TurnToIndex(Math.Max(0, Mode.Gold?.reward.FindIndex(field => field.val == result.multi) ?? 0));
            return;
        }
        UpdateLog();
        if (isWindowOpen || !Mode.IsPlayAnimation)
        {
            FortunecatRewardView.Instance.OpenView(result.reward);
            return;
        }
        m_bgpanel.SetActive(true);
        WhileOpen.After(CurtainSeconds, () =>
        {
            Mode.IsPlayAnimation = !neverAgain.Value;
            m_bgpanel.SetActive(false);
            FortunecatRewardView.Instance.OpenView(result.reward);
        });
    }
}
