namespace com.game.module.SummonedBoss;

// Before the birth: candidates, rate and stake.
public abstract partial class BetPanel<T>
{
    [Child("right/guessinfo")] private SceneObject candidates;
    [Child("right/guessinfo/{0}/bossItem(Clone)", 5, From = 1)] private SceneObject[] bossPoints;
    [Child("right/bottom/guessing")] private SceneObject betting;
    [Child("right/bottom/guessing/guessNum/btn_left")] private Button btnBack;
    [Child("right/bottom/guessing/guessNum/btn_right")] private Button btnForward;
    [Child("right/bottom/guessing/guessNum/btn_multiple/label")] private Label rate;
    [Child("right/bottom/guessing/lblxiaohao/num")] private Label stake;
    [Child("right/bottom/guessing/btn_buy")] private Button btnBet;

    /// <summary>Shows what so many candidates cost at a rate.</summary>
    public void SetMoney(byte bitNum, byte bossNum) => stake.Text = $"{bitNum * Mode.rightInfo?.list_betMoney.Take(bossNum).Sum(static price => price) ?? 0}";

    /// <param name="isAutoUpdate">A bet has just been accepted.</param>
    public void SetBossGuessData(bool isAutoUpdate)
    {
        if (Mode is not { CureentRandomBossInfo: { } boss, rightInfo: { } details }) return;
        btnBet.isEnabled = boss.betRate == 0;
        btnBet.label!.Text = Word(boss.betRate == 0 ? "BossRandomView_700" : "BossRandomView_500");
        if (isAutoUpdate) RowOf(boss.id)?.ShowBetPlaced(boss);
        foreach (var (k, point) in bossPoints.Index())
        {
            point.SetActive(k < details.list_boss.Count);
            if (!point.ActiveSelf) continue;
            var candidate = new BossRightItem(point, details.list_boss[k], boss);
            if (isAutoUpdate) candidate.UpdateBetInfo(); else candidate.InitItemData();
            point.Get<Button>()!.onClick = _ =>
            {
                if (candidate.Selected()) ShowStake();
            };
        }
    }

    public void GuessingBuy(SceneObject? go)
    {
        if (Mode.selectBossNum == 0) MessageManager.Show(Word("BossRandomView_900"));
        else WhileOpen.Ask(Word("BossRandomView_800", ColorConst.GreenText(stake.Text)), Mode.RequestBet);
    }

    private void InitBet()
    {
        btnBack.onClick = _ => StepRate(-1);
        btnForward.onClick = _ => StepRate(1);
        btnBet.onClick = GuessingBuy;
    }

    private void ShowBet(PRandomBoss boss)
    {
        Mode.GetRandomBossData(boss.id); // nothing is ticked, so nothing may be chosen
        ShowStake();
        SetBossGuessData(isAutoUpdate: false);
    }

    private void StepRate(int by)
    {
        var rates = BossRandomMode.nums;
        Mode.guessNum = rates[(Array.IndexOf(rates, Mode.guessNum) + by + rates.Length) % rates.Length];
        ShowStake();
    }

    private void ShowStake()
    {
        rate.Text = ColorConst.YellowText($"{Mode.guessNum}");
        SetMoney(Mode.guessNum, Mode.selectBossNum);
    }
}
