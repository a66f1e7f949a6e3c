namespace com.game.module.ClimbTower;

/// <summary>On a floor of the tower: its name, the power that it asks for, and what it gives.</summary>
[InBattle(BattleNode.Tower), InTemplate(BattleView.Template, "BattleView/ClimbTower")]
public sealed partial class ClimbTowerBattleView : DungeonPanel<ClimbTowerBattleView>
{
    [Child(Body + "tier")] private Label lab_tier;
    [Child(Body + "point")] private Label lab_point;
    [Child(Body + "items")] private RewardStrip items;

    protected override bool IsItsMap => MapParser.Instance.isClimbTower;
    protected override bool ShowsExit => false;

    protected override void HandleAfterOpenView()
    {
        var map = MapParser.Instance.MapVo ?? new();
        lab_tier.Text = map.name;
        lab_point.Text = Word("ClimbTowerBattleView_100", map.fight_capacity);
        FloorPrizes.Show(items, ClimbTowerMode.Instance.Floor ?? new());
    }
}
