/*
 * Fills the half of the panel that is seen once betting is over, and the two reward slots that
 * serve both halves. InitFight has to run before the first details arrive, because it makes the
 * prize slots that ShowPrizes and UpdateRewardState use. After that, details drive ShowPrizes, and
 * ShowFight too when the boss is no longer being guessed, while a claim refreshes the slots
 * through UpdateRewardState alone.
 */
namespace com.game.module.SummonedBoss;

// After the birth: the boss, the way to it, and what the bet has earned.
public abstract partial class BetPanel<T>
{
    /// <summary>
    /// Brings boss_hp to the bar's range of 0 to 1: 2500 gives 0.25, while the label divides by 100
    /// and reads 25%.
    /// </summary>
    private const float FullHealth = 10000;

    [Child("right/bossinfo")] private SceneObject born;
    [Child("right/bossinfo/juesebg")] private ModelStage stage;
    [Child("right/bossinfo/bossname")] private Label bornName;
    [Child("right/bossinfo/hp_progress")] private ProgressBar health;
    [Child("right/bossinfo/hp_progress/progress_value")] private Label healthLeft;
    [Child("right/bossinfo/isOKsprite")] private SceneObject guessedRight;
    [Child("right/bottom/guessend")] private SceneObject afterBetting;
    [Child("right/bottom/guessend/btn_into")] private Button btnEnter;
    [Child("right/bottom/guessend/btn_history")] private Button btnHistory;
    [Child("right/bottom/guessend/boss_state")] private Label timeLeft;
    [Child("right/reward/lbl_wintxt")] private SceneObject winPlace;
    [Child("right/reward/lbl_failtxt")] private SceneObject comfortPlace;

    private BetPrize win = null!, comfort = null!;

    public void UpdateRewardState()
    {
        // Without a current boss the default pair holds two nulls, so both slots are told that
        // there is nothing to claim.
        var (winText, comfortText) = Mode.CureentRandomBossInfo is { } boss ? BetPrize.Claims(boss) : default;
        win.Offer(winText);
        comfort.Offer(comfortText);
    }

    protected abstract void IntoBossMap();

    /// <summary>
    /// Takes the map from the details that came last, so it must not run before some have arrived.
    /// </summary>
    protected static void EnterMap() => MapMode.Instance.changeScene(Mode.rightInfo!.mapId, toX: 5, toY: 1.5f);

    private void InitFight()
    {
        win = new(winPlace, "reward_win", RewardType.Win, WhileOpen);
        comfort = new(comfortPlace, "reward_fail", RewardType.Fail, WhileOpen);
        btnEnter.onClick = _ => IntoBossMap();
        btnHistory.onClick = _ => BossHistoryView.Instance.OpenView();
    }

    private void ShowPrizes(RightInfo details)
    {
        win.Show(details.win_reward);
        comfort.Show(details.fail_reward);
        UpdateRewardState();
    }

    private void ShowFight(PRandomBoss boss, RightInfo details)
    {
        WhileOpen.CountDown(timeLeft, Deadline.In(details.boss_time, ClockKind.Real), UpdateBossTime);
        btnEnter.isEnabled = boss.restEnterTimes != 0 && boss.bossState != (byte)BossStateType.Over;
        btnHistory.Object.SetActive(Mode.ShowBossHistory());
        if (boss.bornBoss != 0) stage.StandMonster(boss.bornBoss, angle: 160);
        bornName.Text = Mode.bossName;
        health.Value = details.boss_hp / FullHealth;
        // The percentage is rounded to a whole number, so a health of 30 reads 0%; the words are
        // kept for exactly zero.
        healthLeft.Text = details.boss_hp == 0 ? Word("BossRandomView_400") : $"{details.boss_hp / 100f:N0}%";
        guessedRight.SetActive(Mode.IsGuessOK());
    }

    /// <summary>
    /// Shows one second less than is left: at 61 the text stands for 60 seconds and at 1 for none,
    /// and 0 brings the red words.
    /// </summary>
    private static string UpdateBossTime(int left) => left == 0
        ? ColorConst.RedText(Word("BossRandomView_1700"))
        : ColorConst.Color1Text(Word("BossRandomView_1600")) + ColorConst.Color2Text(TimeUtil.GetTimeMmss(left - 1));
}
