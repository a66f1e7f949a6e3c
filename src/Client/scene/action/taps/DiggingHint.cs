using System.Numerics;
using com.game.module.Digger;

namespace com.world.bases;

/// <summary>Tells the player to dig as soon as it stands near the place that a treasure map shows.</summary>
internal static class DiggingHint
{
    private const uint PlainSpade = 100021, GoodSpade = 100022;
    private const float Near = 5;

    public static void Check(ActionControler hero)
    {
        var digger = DiggerModle.Instance;
        var (low, high) = (digger.CurRunPathVo_low, digger.CurRunPathVo_High);
        if (low == null && high == null) return;
        var spade = IsMoveTarget(hero, low) ? PlainSpade : IsMoveTarget(hero, high) ? GoodSpade : 0;
        if (spade != 0) digger.goodsId = spade;
        digger.ShowTips = spade != 0;
    }

    private static bool IsMoveTarget(ActionControler hero, CurRunPathVo? place)
    {
        if (place == null || place.mapId != MeVo.instance.mapId) return false;
        var at = hero.Transform.Position;
        var tile = new Vector2(at.X + 0.5f, at.Z + 0.5f) * TileConstant.TILE_SIZE3D;
        return Vector2.Distance(tile, new(place.x, place.y)) <= Near;
    }
}
