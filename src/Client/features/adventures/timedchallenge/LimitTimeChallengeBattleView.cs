namespace com.game.module.TimedChallenge;

/// <summary>In a tier of the challenge: its name, the power for it, and its prize.</summary>
[InBattle(BattleNode.TimedChallenge), InTemplate(BattleView.Template, "BattleView/LimitTimeChallenge")]
public sealed partial class LimitTimeChallengeBattleView : FoldingPanel<LimitTimeChallengeBattleView>
{
    [Child(Body + "tier")] private Label lab_tier;
    [Child(Body + "point")] private Label lab_point;
    [Child(Body + "items/Grid/0")] private ItemContainer item;

    protected override bool IsItsMap => MapParser.Instance.isLimitTimeChallenge;

    protected override void HandleAfterOpenView()
    {
        var map = MapParser.Instance.MapVo;
        lab_tier.Text = map?.name ?? "";
        lab_point.Text = Word("ClimbTowerBattleView_100", map?.fight_capacity);
        var tier = LimitTimeChallengeMode.Tiers.Find(static tier => tier.map == MapParser.Instance.MapId);
        item.SetActive(tier != null);
        if (tier != null) item.Show(LimitTimeChallengeMode.RewardOf(tier));
    }
}
