namespace com.game.module.KingWar;

/// <summary>The opponent in a qualifier.</summary>
[InBattle(BattleNode.KingWar), InTemplate(BattleView.Template, "BattleView/" + BattleNodes.Rival)]
public sealed class KingWarFightView : DuelPanel<KingWarFightView>
{
    protected override bool IsItsMap => MapParser.Instance.IsKingWarRank;
    protected override bool IsWaiting => KingWarMode.Instance.NeedWaiting;

    protected override void OnFightLeft() => KingWarMode.Instance.NeedWaiting = false;
}
