namespace com.game.module.Copy;

/// <summary>In the gold dungeon: the wave, who has got away, and the gold so far.</summary>
[InBattle(BattleNode.GoldCopy), InTemplate(BattleView.Template, "BattleView/goldCopy")]
public sealed partial class GoldCopyBattleView : DungeonPanel<GoldCopyBattleView>, IShowsTotal
{
    private const int MayGetAway = 10;

    [Child(Body + "wave/wave")] private Label lab_wave;
    [Child(Body + "runtips/wave")] private Label lab_runNum;
    [Child(Body + "award/icon/money")] private Label lab_money;

    protected override bool IsItsMap => MapParser.Instance.IsGoldCopy;

    public void UpdateInfo(int num)
    {
        if (IsItsMap && IsOpened) Pop(lab_money, num);
    }

    /// <summary>For scripts to fill.</summary>
    public void ClearData() { }

    protected override void HandleAfterOpenView()
    {
        lab_wave.Text = "";
        lab_runNum.Text = "";
        lab_money.Text = $"X{BattleView.Instance.Tallies?.Total ?? 0}";
        ShowStars(lost: 0);
        WhileOpen.Listen<DailyDungeonProcessVo>(DailyDungeonMode.Instance, DailyDungeonMode.UPDATE_PROCESS, ShowProgress);
    }

    private void ShowProgress(DailyDungeonProcessVo progress)
    {
        if (progress.type == MapTypeConst.DUNGEON_GOLD)
        {
            lab_wave.Text = $"{progress.wave}/{progress.waveSum}";
            lab_runNum.Text = $"{progress.extraParam}/{MayGetAway}";
        }
    }
}
