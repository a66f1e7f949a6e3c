namespace com.game.module.KingWar;

internal sealed class KingWarButton() : FeatureButton(BarButton.btn_act_122)
{
    protected override bool IsWanted => KingWarMode.Instance.ShowTips;
}

/// <summary>Somebody of the player's world is among the best three. Each click tells of one.</summary>
internal sealed class KingWarNotice() : NoticeButton(Notice.kingwarTips)
{
    protected override bool IsWanted => KingWarMode.Instance.FinalsResult.serverRoles.Count > 0;

    protected override void Open()
    {
        if (KingWarMode.Instance.GetKingWarResultTipsRole() is { } winner) MessageManager.Show(Word("KingWar.Placed", Verbatim(winner.role.name), winner.rank));
    }
}
