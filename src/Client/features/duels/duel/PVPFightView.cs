namespace com.game.module.Duel;

/// <summary>The opponent in the ranked duel and in the brave duel. Its opening tells the server that the player is ready.</summary>
[InBattle(BattleNode.Duel), InTemplate(BattleView.Template, "BattleView/" + BattleNodes.Rival)]
public sealed class PVPFightView : DuelPanel<PVPFightView>
{
    protected override bool IsItsMap => MapParser.Instance is { IsPVPMap: true } or { isBraveDuel: true };
    protected override bool IsWaiting => PVPDuelMode.Instance.NeedWaiting;

    protected override void HandleAfterOpenView()
    {
        base.HandleAfterOpenView();
        PVPDuelMode.Instance.ApplyFight();
    }

    protected override void OnFightLeft()
    {
        PVPDuelMode.Instance.NeedWaiting = false;
        PVPDuelView.Existing?.needUpdateInfo = true;
    }
}
