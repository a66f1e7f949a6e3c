namespace com.game.module.DailyDungeon;

/// <summary>The way into the gold dungeon. It is never seen: it only asks, and leads to the first level.</summary>
public sealed partial class DailyDungeonEnterGoldView : BaseView<DailyDungeonEnterGoldView>
{
    private int id;

    public override string url => "UI/DailyDungeon/DailyDungeonEnterView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;
    public override int panelID => id;

    public DailyDungeonMode.Difficulty curFightType { get; private set; }

    public void Open(int panelId)
    {
        id = panelId;
        base.OpenView();
    }

    /// <summary>Without an id it would not know its dungeon.</summary>
    public override void OpenView() { }

    public void onFight(DailyDungeonMode.Difficulty difficulty)
    {
        curFightType = difficulty;
        MapMode.LeaveFor(Enter);
    }

    protected override void HandleAfterOpenView()
    {
        CloseView();
        Lifetimes.Map.Ask(Word("DailyDungeonEnterView_1000"),
            () => onFight(DailyDungeonMode.Difficulty.Normal), Word("DailyDungeonEnterGoldView_100"), null, Word("DailyDungeonEnterGoldView_200"));
    }

    [Guide(UIGuideConst.UI_DAILY_DUNGEON_GOLD)]
    private static void Lead() => Instance.Open(UIGuideConst.UI_DAILY_DUNGEON_GOLD);

    private void Enter()
    {
        if (MeVo.instance.Level < DailyDungeonMode.RowOf(id).need_lvl[(int)curFightType])
        {
            MessageManager.Show(Word("DailyDungeonEnterView_200"));
            return;
        }
        var mode = DailyDungeonMode.Instance;
        MapMode.Instance.changeScene(mode.GetMapId((uint)id, curFightType), toX: 5, toY: 1.8f);
        if (mode.remainGold > 0) mode.remainGold--;
    }
}
