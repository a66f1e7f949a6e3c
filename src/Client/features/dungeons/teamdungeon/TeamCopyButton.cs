namespace com.game.module.TeamDungeon;

/// <summary>On the main screen while rewards are double and the player has entries left.</summary>
internal sealed class TeamCopyButton() : FeatureButton(BarButton.btn_act_62)
{
    protected override bool IsWanted => TeamCopyMode.Instance.ShowTips;
}
