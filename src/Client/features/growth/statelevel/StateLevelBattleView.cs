using System.Numerics;

namespace com.game.module.StateLevel;

/// <summary>The banner of a trial that has been passed. It takes the player home.</summary>
[InBattle(BattleNode.Tribulation), InTemplate(BattleView.Template, "BattleView/dujieTips")]
public sealed partial class StateLevelBattleView : BattlePanel<StateLevelBattleView>
{
    private const float Lands = 0.2f, Stays = 3;

    [Child] private Label finished;

    /// <summary>Only the victory opens it.</summary>
    protected override bool IsItsMap => false;

    public void openFinishedView() => OpenView();

    protected override void HandleAfterOpenView()
    {
        finished.Object.SetActive(true);
        finished.Transform.LocalScale = new(3);
        ScaleTween.Begin(finished.Object, Lands, Vector3.One);
        WhileOpen.After(Stays, Leave);
    }

    private void Leave()
    {
        CopyMode.Instance.ApplyQuitCopy();
        CloseView();
    }
}
