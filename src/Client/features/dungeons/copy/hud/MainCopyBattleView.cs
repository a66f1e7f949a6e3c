namespace com.game.module.Copy;

/// <summary>In a dungeon of the main story: where the player is, and why.</summary>
[InBattle(BattleNode.MainCopy), InTemplate(BattleView.Template, "BattleView/MainCopy")]
public sealed partial class MainCopyBattleView : DungeonPanel<MainCopyBattleView>
{
    [Child(Body + "name")] private Label name;
    [Child(Body + "info")] private Label desc;

    protected override bool IsItsMap => MapParser.Instance.isMainCopy;
    protected override bool ShowsExit => false;

    protected override void HandleAfterOpenView()
    {
        name.Text = MapParser.Instance.MapVo?.name ?? "";
        desc.Text = MapParser.Instance.MapVo?.desc ?? "";
    }
}
