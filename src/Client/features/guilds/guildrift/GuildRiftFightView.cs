/*
 * Shows the points and fights of a rift visit and frames its state in GuildRiftMode. Opening
 * resets the score and the end flag, score updates redraw the label, and closing clears IsStarted
 * so that a later opponent is not created at once.
 */
namespace com.game.module.GuildRift;

/// <summary>In the rift: the points and the fights of this visit.</summary>
[InBattle(BattleNode.GuildRift), InTemplate(BattleView.Template, "BattleView/GuildRiftTips")]
public sealed partial class GuildRiftFightView : BattlePanel<GuildRiftFightView>
{
    [Child("container/point")] private Label labPoint;

    protected override bool IsItsMap => MapParser.Instance.IsGuildRift;

    private static GuildRiftMode Mode => GuildRiftMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, () => Show(Mode.KillNum), GuildRiftMode.UPDATE_SCORE);

    protected override void HandleAfterOpenView()
    {
        Mode.Score = 0;
        // UpdateResult leaves this true, and SendChallengeResult would then report nothing in a
        // second visit.
        Mode.IsBattleEnd = false;
        // Mode.KillNum is reset separately by CountdownArena and may still hold the last visit's
        // count.
        Show(fights: 0);
    }

    protected override void HandleBeforeCloseView() => Mode.IsStarted = false;

    private void Show(uint fights) => labPoint.Text = Word("GuildRiftFightView_100", Mode.Score, fights, GuildRiftMode.MaxKillNum);
}
