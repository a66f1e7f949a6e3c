/*
 * Gives the betting panel a window with its own asset and a button for the rules; the list, the
 * bet and the fight come from BetPanel.
 */
namespace com.game.module.SummonedBoss;

/// <summary>The bets in a window of their own, which only scripts open.</summary>
public sealed partial class BossRandomView : BetPanel<BossRandomView>
{
    [Child("title_bg/rule")] private Button rule;

    public override string url => "UI/SummonBoss/BossRandomView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;

    protected override void Init()
    {
        base.Init();
        rule.onPress = (_, _) => RulesView.instance.ShowWindow(panelID);
    }

    protected override void IntoBossMap()
    {
        CloseView();
        // Uses only shared modes, so it does not need the closed window.
        EnterMap();
    }
}
