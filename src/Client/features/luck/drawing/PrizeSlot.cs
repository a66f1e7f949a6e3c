using System.Numerics;

namespace com.game.module.Drawing;

/// <summary>One of the prizes of a draw: the piece "prize-slot".</summary>
public static class PrizeSlot
{
    public const float Flight = 0.2f;
    private const float RingRadius = 165, RingScale = 0.7f;

    /// <summary>A magic treasure has no count, and a tip of its own.</summary>
    public static void ShowPrize(this ItemContainer slot, uint goodsId, uint count, byte bind = 0, byte element = 0)
    {
        var isTreasure = GoodsConst.IsTrump(goodsId);
        slot.setTipsActive(!isTreasure);
        slot.Show(goodsId, isTreasure ? 0 : count, bind);
        slot.SetElement(GoodsConst.IsEquip(goodsId) ? element : (byte)0);
        slot.SetStar(0);
        slot.Object.Get<Label>("name")?.Text = isTreasure ? BaseDataMgr.instance.GetSysTrump(goodsId)!.name : GoodsNames.Coloured(goodsId);
        if (isTreasure) TipsManager.Instance.regisetTipsByTrump(goodsId, slot, PopupRule.A_AutoRule);
    }

    public static void ShowPrize(this ItemContainer slot, PGift gift) => slot.ShowPrize(gift.id, gift.num, gift.bind, gift.elemType);

    /// <summary>Appears in the middle of its group and flies out.</summary>
    public static void FlyTo(this ItemContainer slot, Vector3 place)
    {
        slot.Object.SetActive(true);
        slot.Transform.LocalPosition = Vector3.Zero;
        Tweens.MoveLocal(slot.Object, place, Flight);
    }

    /// <summary>The last place of a ring is at its top, and the earlier ones follow clockwise.</summary>
    public static void FlyToRing(this ItemContainer slot, int place, int places)
    {
        var (sin, cos) = MathF.SinCos((places - 1 - place) * MathF.Tau / places);
        slot.Transform.LocalScale = new(RingScale, RingScale, 1);
        slot.FlyTo(new(RingRadius * sin, RingRadius * cos, 0));
    }

    public static void Flash(this ItemContainer slot, string? effectId = EffectId.UI_HunXiaItem) => Sparkle.Play(slot.Object.Find("spark")!, effectId);

    public static void HideAll(this IEnumerable<ItemContainer> slots)
    {
        foreach (var slot in slots)
        {
            slot.Flash(null);
            slot.Object.SetActive(false);
        }
    }
}
