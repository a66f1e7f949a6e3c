namespace com.game.module.BlackMarket;

internal sealed class BackDoorFunction() : NpcFunction(UIGuideConst.UI_MLACK_MARKET)
{
    public override void Click(uint npcId)
    {
        if (OpenLevelLimitManager.CheckOpenState(Id, isShowTips: true)) base.Click(npcId);
    }
}
