namespace com.game.module.Arena;

// What diamonds buy: another challenge, and an end to the waiting.
public sealed partial class ArenaMainView
{
    public const uint ADD_ARENA_TIMES = 1901;
    public const uint CLEAR_ARENA_CD = 1902;

    [Child("challenges/times")] private Label times;
    [Child("challenges/btn_add")] private Button btn_add;
    [Child("challenges/btn_refresh")] private Button btn_refresh;
    [Child("challenges/cooldown")] private SceneObject cooldown;
    [Child("challenges/cooldown/time")] private Label cooldownTime;
    [Child("challenges/cooldown/cost")] private Label cooldownCost;
    [Child("challenges/cooldown/btn_clear")] private Button btn_clear;

    /// <summary>Every step of minutes that has begun is paid for.</summary>
    public static uint ClearPrice(int secondsLeft) =>
        PriceRow(CLEAR_ARENA_CD).diam is [> 0 and var minutes, var price, ..] ? price * ((uint)secondsLeft / (minutes * 60) + 1) : 0;

    private static SysPriceVo PriceRow(uint id) => BaseDataMgr.instance.GetDataById<SysPriceVo>(id)!;

    private static string Offer(uint price, uint row) => $"{price} {VoUtils.GetName(PriceRow(row))} {Word("ArenaMainView.payEnsure")}";

    private void AskToBuy()
    {
        var prices = PriceRow(ADD_ARENA_TIMES).diam;
        if (Mine.buyTimes >= prices.Length) MessageManager.Show(Word("ArenaMainView.SoldOut"));
        else WhileOpen.Ask($"{Offer(prices[Mine.buyTimes], ADD_ARENA_TIMES)} {Word("ArenaMainView.addTimesEnsure")}{Word("ArenaMainView_400")}", Mode.ApplyAddTimes);
    }

    private void AskToClear()
    {
        var price = ClearPrice(Mode.CooledDown.SecondsLeft);
        if (price == 0) MessageManager.Show(Word("ArenaMainView.CDCleared"));
        else WhileOpen.Ask($"{Offer(price, CLEAR_ARENA_CD)} {Word("ArenaMainView.clearCDEnsure")}", Mode.ApplyClearCD).While(static () => !Mode.CooledDown.IsOver);
    }

    private void ShowCooldown(int secondsLeft)
    {
        btn_refresh.SetActive(secondsLeft <= 0);
        cooldown.SetActive(secondsLeft > 0);
        cooldownTime.Text = $"{TimeUtil.GetTimeMmss(secondsLeft)} {Word("ArenaMainView.Later")}";
        cooldownCost.Text = Word("ArenaMainView_100", ClearPrice(secondsLeft));
    }
}
