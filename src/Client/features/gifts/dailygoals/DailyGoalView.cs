namespace com.game.module.DailyGoals;

/// <summary>Today's goals on one tab and the tasks for growing up on the other. At its foot, missed experience can be bought back.</summary>
public sealed partial class DailyGoalView : WindowView<DailyGoalView>
{
    public enum NAVIGATION_TYPE { NAV_DAILY_GOAL = 1, NAV_GROW_GOAL }

    private readonly Dictionary<byte, DailyGoalObj> rows = [];

    [Child("left/ckb_daily")] private Toggle ckb_daily;
    [Child("left/ckb_grow")] private Toggle ckb_grow;
    [Child] private SceneObject daily, grow;
    [Child("daily/list/grid")] private ItemAsynCreater goals;
    [Child("daily/list/grid/pattern")] private SceneObject pattern;
    [Child("daily/none")] private SceneObject none;
    [Child("grow/list/grid")] private RowList tasks;
    [Child("daily/missed")] private Label missed;
    [Child("daily/btn_gold")] private Button btn_gold;
    [Child("daily/btn_diamonds")] private Button btn_diamonds;

    private TabHost tabs = null!;

    public override string url => "UI/DailyGoal/DailyGoalView.assetbundle";
    public override bool IsShowMoney => true;

    private static DailyGoalMode Mode => DailyGoalMode.Instance;

    protected override void Init()
    {
        btn_gold.onClick = static _ => Mode.GetExp(DailyGoalMode.ForGold);
        btn_diamonds.onClick = static _ => Mode.GetExp(DailyGoalMode.ForDiamonds);
        goals.itemTemplete = pattern;
        tabs = new(WhileOpen, null,
            new(ckb_daily, TabPage.Of(daily)) { Dot = static () => Mode.ShowTips && (Mode.ShowTipsDaily || Mode.showExpTips) },
            new(ckb_grow, TabPage.Of(grow)) { Gate = UIGuideConst.UI_GUIDE_DAILY_WELFARE, Dot = static () => Mode.ShowTipsGrow });
    }

    protected override void HandleAfterOpenView()
    {
        tabs.Show(ckb_daily);
        WhileOpen.Every(1, Mode.UpdateTips); // timed goals come and go
    }

    protected override void Fill()
    {
        ShowGoals();
        tasks.Show(Mode.growTaskList?.OrderBy(static task => task.state != ActivityConstant.Claimable).AsEnumerable() ?? [],
            static (GrowGoalObj row, PGrowTask task) => row.Update(task));
    }

    private void ShowGoals()
    {
        foreach (var row in BaseDataMgr.instance.GetDailyGoalVoList())
        {
            if (Mode.GetPDailyGoal(row.id) is not { } goal) continue;
            if (!rows.TryGetValue(goal.id, out var shown))
            {
                shown = rows[goal.id] = new(goals.Add(null), row);
                shown.SetItem(row);
            }
            shown.Update(goal);
        }
        goals.Reposition();
        none.SetActive(!rows.Values.Any(static row => row.item.ActiveSelf));

        missed.Text = Mode.GetExp_Exp == 0 ? Word("DailyGoalView_100") : Word("DailyGoalView_200", Mode.GetExp_Exp);
        btn_gold.label!.Text = Word("DailyGoalView_300", Mode.GetExp_Coin);
        btn_diamonds.label!.Text = Word("DailyGoalView_400", Mode.GetExp_Diam);
        foreach (var button in (Button[])[btn_gold, btn_diamonds]) button.Object.SetActive(Mode.GetExp_Exp != 0);
    }
}
