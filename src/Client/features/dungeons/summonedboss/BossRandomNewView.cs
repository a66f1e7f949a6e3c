/*
 * Fits the betting panel into a tab: it adds a hint for the time of betting, and moves the rewards
 * to suit the half on show.
 */
using System.Numerics;

namespace com.game.module.SummonedBoss;

/// <summary>The bets as a tab of the boss hub.</summary>
[InTemplate(DungeonBossView.Template, "random")]
public sealed partial class BossRandomNewView : BetPanel<BossRandomNewView>
{
    private static readonly Vector3 BelowCandidates = new(52, -59, 0), BelowBoss = new(52, -110, 0);

    [Child("right/reward")] private SceneObject prizes;
    [Child("right/bottom/Vip")] private Label hint;

    protected override void Init()
    {
        base.Init();
        hint.Text = Word("BossRandomNewView_100");
    }

    /// <summary>So that the next opening begins there.</summary>
    protected override void HandleBeforeCloseView() => Switch(Mode.SelectedBossId());

    protected override void ShowBlocks(bool isGuessing)
    {
        base.ShowBlocks(isGuessing);
        hint.Object.SetActive(isGuessing);
        // The rewards stay on show in both states, so they are placed anew each time: y is -59
        // during betting and -110 afterwards.
        prizes.Transform.LocalPosition = isGuessing ? BelowCandidates : BelowBoss;
    }

    /// <summary>
    /// EnterMap goes over as a delegate and reads the map from the details when it is called.
    /// </summary>
    protected override void IntoBossMap() => MapMode.LeaveFor(EnterMap);
}
