using com.game.module.Digger;

namespace com.world.bases;

/// <summary>Tells the player to dig as soon as it stands near the place that a treasure map shows.</summary>
internal static class DiggingHint
{
    private const uint PlainSpade = 100021, GoodSpade = 100022;

    public static void Check(ActionControler hero)
    {
        var digger = DiggerModle.Instance;
        var (low, high) = (digger.CurRunPathVo_low, digger.CurRunPathVo_High);
        if (low == null && high == null) return;
        var spade = hero.IsMoveTarget(low) ? PlainSpade : hero.IsMoveTarget(high) ? GoodSpade : 0;
        if (spade != 0) digger.goodsId = spade;
        digger.ShowTips = spade != 0;
    }
}
