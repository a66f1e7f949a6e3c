namespace com.game.module.Copy;

/// <summary>In a chapter or material dungeon: how long each star is held, and what there is to win.</summary>
[InBattle(BattleNode.MaterialsCopy), InTemplate(BattleView.Template, "BattleView/materialsCopy")]
public sealed partial class MaterialsCopyBattleView : DungeonPanel<MaterialsCopyBattleView>, IShowsTimeLeft
{
    private const int RewardsShown = 3;

    [Child(Body + "time")] private Label lab_time;
    [Child(Body + "fight/fight")] private Label lab_fight;
    [Child(Body + "cards")] private RewardStrip cards;

    private SysMapVo map = new();
    private StarClock limits;

    /// <summary>It never runs back, so that a clock which is set after a pause returns no star.</summary>
    private int useTime;

    protected override bool IsItsMap => MapParser.Instance.isMaterialCopy;

    protected override void HandleAfterOpenView()
    {
        map = MapParser.Instance.MapVo ?? new();
        limits = StarClock.Of(map);
        useTime = 0;
        lab_time.Text = "";
        lab_fight.Text = $"{map.fight_capacity}";
        cards.Show(CopyMode.ShownRewardsOf((uint)map.id).Take(RewardsShown));
        ShowStars(lost: 0);
    }

    public void UpdateTime(int lefttime)
    {
        if (gameObject == null) return;
        useTime = Math.Max(useTime, map.duration - lefttime);
        lab_time.Text = limits.InWords(useTime);
        ShowStars(limits.StarsLost(useTime));
    }
}
