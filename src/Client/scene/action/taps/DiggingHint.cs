using com.game.module.Digger;

namespace com.world.bases;

/// <summary>Tells the player to dig as soon as it stands near the place that a treasure map shows.</summary>
internal static class DiggingHint
{
    public static void Check(ActionControler hero)
    {
        var digger = DiggerModle.Instance;
        var (low, high) = (digger.CurRunPathVo_low, digger.CurRunPathVo_High);
        if (low == null && high == null) return;
        var map = hero.IsMoveTarget(low) ? DiggerModle.LowMap : hero.IsMoveTarget(high) ? DiggerModle.HighMap : 0;
        if (map != 0) digger.goodsId = map;
        digger.ShowTips = map != 0;
    }
}
