namespace com.game.module.FiveRefine;

/// <summary>The large words at the end of a trial.</summary>
[InBattle(BattleNode.FiveRefine), InTemplate(BattleView.Template, "BattleView/FiveRefineTips")]
public sealed partial class FiveRefineTipsView : BattlePanel<FiveRefineTipsView>
{
    public const byte TimeUp = 1, Fallen = 2, Cleared = 3;

    [Child("over")] private Label labOver;

    protected override bool IsItsMap => FiveRefineMode.Instance.isFiveRedinr;
    protected override TopArea TopArea => TopArea.Kept;

    public override bool TryOpen(BattleView battle)
    {
        if (!base.TryOpen(battle)) return false;
        battle.SetDropItemPos(new(-55, -184.6f, 0));
        battle.SetDropItemIocn($"{GoodsConst.LOW_STREN_GOODS_ID}");
        return true;
    }

    protected override void HandleAfterOpenView() => labOver.Object.SetActive(false);

    public void Over(byte type)
    {
        var key = type switch { TimeUp => "FiveRefineTipsView_300", Fallen => "FiveRefineTipsView_400", Cleared => "FiveRefineTipsView_500", _ => null };
        if (key == null || gameObject == null) return;
        labOver.Text = Word(key);
        FiveRefineRewardView.Drop(labOver.Object);
    }
}
