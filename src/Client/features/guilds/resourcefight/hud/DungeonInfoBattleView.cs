namespace com.game.module.ResourceFight;

/// <summary>A plain card for both daily dungeons. They have richer ones, so the fight's screen asks this one only if a script adds it.</summary>
[InTemplate(BattleView.Template, "BattleView/" + Place)]
public sealed partial class DungeonInfoBattleView : FadingCard<DungeonInfoBattleView>, IShowsTotal
{
    public const string Place = "dungeonInfo";

    [Child("container/exp")] private SceneObject exp;
    [Child("container/exp/expboshu")] private Label expboshu;
    [Child("container/exp/expnum")] private Label expnum;
    [Child("container/gold")] private SceneObject gold;
    [Child("container/gold/goldboshu")] private Label goldboshu;
    [Child("container/gold/taopaonum")] private Label taopaonum;
    [Child("container/gold/goldnum")] private Label goldnum;

    protected override bool IsItsMap => IsForGold || MapParser.Instance.IsExpCopy;

    private static bool IsForGold => MapParser.Instance.IsGoldCopy;

    public void UpdateInfo(int num) => (IsForGold ? goldnum : expnum).Text = $"{Word(IsForGold ? "BattleView_2400" : "BattleView_2300")} x {num}";

    public override void RegisterUpdateHandler() => WhileOpen.Listen<DailyDungeonProcessVo>(DailyDungeonMode.Instance, DailyDungeonMode.UPDATE_PROCESS, ShowProgress);

    protected override void HandleAfterOpenView()
    {
        UpdateInfo(0);
        gold.SetActive(IsForGold);
        exp.SetActive(!IsForGold);
    }

    private void ShowProgress(DailyDungeonProcessVo progress)
    {
        var wave = Word("BattleView_1800", progress.wave, progress.waveSum);
        if (progress.type == MapTypeConst.DUNGEON_GOLD)
        {
            goldboshu.Text = wave;
            taopaonum.Text = Word("BattleView_1700", progress.extraParam);
        }
        else expboshu.Text = wave;
    }
}
